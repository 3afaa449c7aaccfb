import type { Needs } from "../../src/shell/rewards/types.ts";

interface Rung {
  id: string;
  /** Most ranks have two steps. */
  rank: string;
  name: string;
  need: Needs;
  /** The id of an item for the avatar. */
  gift: string;
}

/** The ladder from the bottom up. Everybody stands on its first rung; no count ever falls. */
// biome-ignore format: a table reads best with one row a line
export const LADDER: Rung[] = [
  { id: "novice-1", rank: "Novice", name: "Novice I", need: {}, gift: "cap" },
  { id: "novice-2", rank: "Novice", name: "Novice II", need: { mastered: 3 }, gift: "sunrise" },
  { id: "cadet-1", rank: "Cadet", name: "Cadet I", need: { mastered: 8, subjects: 2 }, gift: "owl" },
  { id: "cadet-2", rank: "Cadet", name: "Cadet II", need: { mastered: 15, subjects: 2, streak: 3 }, gift: "scholar" },
  { id: "hero-1", rank: "Hero", name: "Hero I", need: { mastered: 25, deep: 10, subjects: 3, streak: 5 }, gift: "wizard" },
  { id: "hero-2", rank: "Hero", name: "Hero II", need: { mastered: 40, deep: 20, subjects: 3, streak: 7 }, gift: "fireworks" },
  { id: "champion-1", rank: "Champion", name: "Champion I", need: { mastered: 60, deep: 35, subjects: 3, streak: 10 }, gift: "medal" },
  { id: "champion-2", rank: "Champion", name: "Champion II", need: { mastered: 85, deep: 50, subjects: 4, streak: 14 }, gift: "peacock" },
  { id: "master-1", rank: "Master", name: "Master I", need: { mastered: 115, deep: 75, subjects: 4, years: 2, streak: 21 }, gift: "genie" },
  { id: "master-2", rank: "Master", name: "Master II", need: { mastered: 150, deep: 100, subjects: 4, years: 2, streak: 30 }, gift: "halo" },
  { id: "legendary", rank: "Legendary", name: "Legendary", need: { mastered: 200, deep: 140, subjects: 4, years: 3, streak: 45 }, gift: "dragon" },
];
