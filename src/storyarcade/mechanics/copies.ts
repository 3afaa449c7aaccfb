import type { CastMember } from "../../toyworld/cast/cast.ts";
import type { Look } from "../../toyworld/cast/figure.ts";

type Coat = Pick<Look, "coat" | "coatLight" | "coatDark"> & Partial<Look>;

const RIVALS: Coat[] = [
  { coat: "#8B93B8", coatLight: "#A5ACC9", coatDark: "#6A7295" },
  { coat: "#B98A9A", coatLight: "#CFA9B6", coatDark: "#8F6475" },
  { coat: "#7FA890", coatLight: "#A0C2AE", coatDark: "#5B8069" },
];

const GUARDIAN = { coat: "#6E7F62", coatLight: "#8DA079", coatDark: "#55644C", belly: "#8DA079" };

const made = new Map<string, CastMember>();

/** The same figure in other colours. Its pictures are kept under the new id. */
function copyOf(one: CastMember, ending: string, coat: Coat): CastMember {
  const id = `${one.id}-${ending}`;
  const copy = made.get(id) ?? { ...one, id, pal: { ...one.pal, ...coat, id } };
  made.set(id, copy);
  return copy;
}

/** Who else plays, and how large: to be painted before the game starts. */
export function companyOf(fam: string, hero: CastMember): [who: CastMember, scale: number][] {
  if (fam === "race") return [0, 1, 2].map((n) => [rivalOf(hero, n), 0.8]);
  if (fam === "tug of war") return [[rivalOf(hero), 0.85]];
  if (fam === "defend") return [[rivalOf(hero), 0.5]];
  return [];
}

export const rivalOf = (one: CastMember, n = 0) => copyOf(one, n === 0 ? "r" : `r${n}`, RIVALS[n]!);
export const guardianOf = (one: CastMember) => copyOf(one, "boss", GUARDIAN);
