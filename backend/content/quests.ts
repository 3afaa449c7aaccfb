import type { Deeds } from "../learner/deeds.ts";

/** A count for each age: up to Year 2, up to Year 6, older. */
type Targets = [young: number, middle: number, older: number];

interface Quest {
  id: string;
  emoji: string;
  label: (target: number) => string;
  count: keyof Deeds;
  targets: Targets;
  reward: number;
}

/** Every day brings one quest of each row. */
// biome-ignore format: a table reads best with one row a line
export const QUESTS: Quest[][] = [
  [
    { id: "answer", emoji: "✏️", label: (n) => `Answer ${n} questions`, count: "answered", targets: [5, 10, 15], reward: 10 },
    { id: "right", emoji: "🎯", label: (n) => `Get ${n} answers right`, count: "correct", targets: [4, 8, 12], reward: 12 },
  ],
  [
    { id: "skills", emoji: "🧩", label: (n) => `Have a go at ${n} different skills`, count: "skills", targets: [2, 2, 3], reward: 12 },
    { id: "subjects", emoji: "🌍", label: (n) => `Learn in ${n} subjects`, count: "subjects", targets: [2, 2, 2], reward: 12 },
  ],
  [
    { id: "glow", emoji: "⭐", label: (n) => `Earn ${n} Glowbits`, count: "points", targets: [8, 20, 30], reward: 8 },
    { id: "minutes", emoji: "⏳", label: (n) => `Learn for ${n} minutes`, count: "minutes", targets: [5, 10, 20], reward: 10 },
  ],
];

interface Challenge extends Omit<Quest, "id" | "label"> {
  title: string;
  detail: (target: number) => string;
}

/** One for each week, in turn. */
// biome-ignore format: a table reads best with one row a line
export const CHALLENGES: Challenge[] = [
  { emoji: "🚀", title: "Lift-off", detail: (n) => `Answer ${n} questions by Sunday`, count: "answered", targets: [20, 50, 80], reward: 40 },
  { emoji: "🗓️", title: "Week explorer", detail: (n) => `Learn something on ${n} days by Sunday`, count: "days", targets: [3, 5, 5], reward: 40 },
  { emoji: "🎯", title: "On target", detail: (n) => `Get ${n} answers right by Sunday`, count: "correct", targets: [15, 40, 60], reward: 45 },
  { emoji: "🧭", title: "Skill hopper", detail: (n) => `Have a go at ${n} different skills by Sunday`, count: "skills", targets: [4, 7, 9], reward: 45 },
];

/** What a family does together, one for each week, in turn; the target counts for each member. */
export const FAMILY_CHALLENGES: {
  emoji: string;
  title: string;
  count: keyof Deeds;
  each: number;
}[] = [
  {
    emoji: "🍕",
    title: "Pizza-night quiz: right answers from everyone",
    count: "correct",
    each: 25,
  },
  { emoji: "🏔️", title: "Climb the question mountain together", count: "answered", each: 30 },
  { emoji: "🌈", title: "A rainbow of skills, from all of you", count: "skills", each: 4 },
];
