import { ownKey } from "../../core/ownKey.ts";
import { writeText } from "../../core/storage.ts";
import type { TownContext } from "../context.ts";
import { loadTownCharacter, sendAway } from "./person.ts";
import { avatarsOf } from "./roster.ts";

export const avatarKey = () => ownKey("zq_avatar");

/** The child can be somebody else, here and on every later visit. */
export function avatarChanger(town: TownContext) {
  const { player } = town;
  const all = avatarsOf(town.manifest);
  const placeNow = () => all.findIndex(([model]) => model === town.avatar);
  /** Two quick presses: the later one counts, whichever model arrives first. */
  let latest = 0;

  async function switchAvatar(wanted: string): Promise<boolean> {
    if (!all.some(([model]) => model === wanted)) return false;
    latest += 1;
    const own = latest;
    const coming = await loadTownCharacter(town, wanted, 1.78).catch(() => null);
    if (!coming) return false;
    if (own !== latest || town.disposed) {
      sendAway(town, coming.ch);
      return false;
    }
    if (player.body) sendAway(town, player.body);
    player.body = coming.ch.put(player);
    town.avatar = wanted;
    writeText("local", avatarKey(), wanted);
    return true;
  }
  return {
    switchAvatar,
    label: () => all[placeNow()]?.[1] ?? "avatar",
    next: () => switchAvatar(all[(placeNow() + 1) % all.length]![0]),
  };
}
