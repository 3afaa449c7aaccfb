import { writeText } from "../../core/storage.ts";
import type { TownContext } from "../context.ts";
import { THEMES, TOWN_LOOKS, themeKey } from "../data/townLooks.ts";
import { avatarChanger } from "../people/avatar.ts";
import { type Talk, VOICE_KEY } from "../people/talk.ts";
import type { PanelButton } from "./panel.ts";

/** The town's own buttons: its voices, who the child is, how it looks next time, and its map. */
export function townButtons(town: TownContext, talk: Talk, refresh: () => void) {
  const { options, subject, year, theme } = town;
  const avatar = avatarChanger(town);
  let look = theme;
  const buttons: PanelButton[] = [
    {
      label: "toggle the voices",
      text: () => (talk.voice ? "🔊 voice" : "🔇 voice"),
      press() {
        talk.voice = !talk.voice;
        writeText("local", VOICE_KEY, talk.voice ? "on" : "off");
      },
    },
    {
      label: "change your avatar",
      text: () => `👤 ${avatar.label()}`,
      press: () => void avatar.next().then(refresh),
    },
    {
      label: "change the town's theme on your next visit",
      text: () => `${THEMES[look].emoji} ${look}${look === theme ? "" : " (next visit)"}`,
      press() {
        look = TOWN_LOOKS[(TOWN_LOOKS.indexOf(look) + 1) % TOWN_LOOKS.length]!;
        writeText("local", themeKey(options.subject ?? subject, year), look);
      },
    },
    {
      label: "see the whole town from above",
      text: () => "🗺 map",
      press() {
        town.isMapOpen = !town.isMapOpen && !town.isInside;
      },
    },
  ];
  const switchAvatar = async (id: string) => {
    const isChanged = await avatar.switchAvatar(id);
    refresh();
    return isChanged;
  };
  return { buttons, switchAvatar };
}
