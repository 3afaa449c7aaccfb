import { type RealManifest, realModelPath } from "../../stage3d/kit/models.ts";
import { AVATARS } from "../data/companions.ts";
import type { TownSettings } from "../data/settings.ts";

type Townspeople = Pick<RealManifest, "characters"> | null;

/** Who lives in the towns, those whom most children like to be first. */
const AVATAR_NAME_ORDER = [
  "Remy",
  "Kaya",
  "Timmy",
  "Megan",
  "Sophie",
  "Pete",
  "Louise",
  "Leonard",
  "Malcolm",
  "Regina",
  "Stefani",
  "Brian",
  "David",
  "Michelle",
  "Josh",
  "Kate",
  "Liam",
  "Jackie",
  "Shae",
  "Lola",
  "Suzie",
  "Amy",
  "Ely",
  "Eve",
  "Jasper",
  "Alex",
];

const isCalled = (name: string) => {
  const wanted = name.toLowerCase();
  return (one: { name: string }) => one.name.toLowerCase().includes(wanted);
};

/** The first that there is of these, else anybody; null where nobody lives. */
export function findRealCharacter(people: Townspeople, ...names: string[]): string | null {
  const { characters = [] } = people ?? {};
  const found = names.map((name) => characters.find(isCalled(name))).find(Boolean);
  const somebody = found ?? characters[0];
  return somebody ? realModelPath(somebody) : null;
}

const placeOf = (one: { name: string }) => {
  const at = AVATAR_NAME_ORDER.findIndex((name) => isCalled(name)(one));
  return at < 0 ? AVATAR_NAME_ORDER.length : at;
};

/** Whom the child can be in a town: the people who live there, then everybody else. */
export function avatarsOf(people: Townspeople): (readonly [model: string, label: string])[] {
  const { characters = [] } = people ?? {};
  const real = characters.toSorted((a, b) => placeOf(a) - placeOf(b));
  return [...real.map((one) => [realModelPath(one), one.name] as const), ...AVATARS];
}

/** Who was wanted, if there is such a one. */
export function chooseAvatar(
  people: Townspeople,
  { avatar }: Pick<TownSettings, "avatar">,
  wanted: string | null | undefined,
): string {
  const all = avatarsOf(people);
  if (all.some(([model]) => model === wanted)) return wanted!;
  return people?.characters.length ? all[0]![0] : avatar;
}
