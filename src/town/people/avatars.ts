import { ownKey } from "../../core/ownKey.ts";
import { readText, writeText } from "../../core/storage.ts";
import { loadRealManifest, realModelPath } from "../../stage3d/kit/models.ts";
import type { TownContext } from "../context.ts";
import { AVATARS } from "../data/companions.ts";
import { loadTownCharacter, sendAway } from "./person.ts";

const ORDER = [
  ...["Remy", "Kaya", "Timmy", "Megan", "Sophie", "Pete", "Louise", "Leonard", "Malcolm"],
  ...["Regina", "Stefani", "Brian", "David", "Michelle", "Josh", "Kate", "Liam", "Jackie"],
  ...["Shae", "Lola", "Suzie", "Amy", "Ely", "Eve", "Jasper", "Alex"],
];

const placeOf = (name: string) => {
  const at = ORDER.findIndex((known) => name.toLowerCase().includes(known.toLowerCase()));
  return at < 0 ? 99 : at;
};

/** Whom the child can be in a town: the people who live there, then everybody else. */
export async function avatarsOf(town: TownContext) {
  const characters = (await loadRealManifest())?.characters ?? [];
  const people = [...characters]
    .sort((a, b) => placeOf(a.name) - placeOf(b.name))
    .map((one) => [realModelPath(one), one.name] as const);
  const all = [...people, ...AVATARS];
  const chosen = town.options.avatar ?? readText("local", ownKey("zq_avatar")) ?? "";
  let id = all.some(([known]) => known === chosen) ? chosen : all[0]![0];
  /** Two quick presses: the later one counts, whichever model arrives first. */
  let latest = 0;

  async function change(wanted: string): Promise<boolean> {
    if (!all.some(([known]) => known === wanted)) return false;
    latest += 1;
    const own = latest;
    const coming = await loadTownCharacter(town, wanted, 1.78).catch(() => null);
    if (!coming) return false;
    if (own !== latest || town.disposed) {
      sendAway(town, coming.ch);
      return false;
    }
    if (town.player.body) sendAway(town, town.player.body);
    town.player.body = coming.ch.put(town.player);
    id = wanted;
    writeText("local", ownKey("zq_avatar"), id);
    return true;
  }

  return {
    change,
    label: () => all.find(([known]) => known === id)?.[1] ?? "avatar",
    next: () => change(all[(all.findIndex(([known]) => known === id) + 1) % all.length]![0]),
  };
}
