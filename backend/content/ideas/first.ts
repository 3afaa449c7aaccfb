import type { VisualSpec } from "../../../src/questions/types.ts";

/** A whole lesson for children who cannot read yet: one sentence, and one about its picture. */
interface FirstIdea {
  idea: string;
  says: string;
  /** Where the skill's own picture is none, or tells another story. */
  picture?: VisualSpec;
}

const words = (text: string, named: Readonly<Record<string, string>>): VisualSpec => ({
  kind: "text-parts",
  params: { text, spans: Object.keys(named), roles: Object.values(named) },
});

/** By the id of each skill of Reception. */
export const FIRST_IDEAS: ReadonlyMap<string, FirstIdea> = new Map([
  ["count-objects", { idea: "One thing, one touch, one number.", says: "Count the dots: 7!" }],
  ["one-more-one-less", { idea: "One more is the next number.", says: "3, and one more is 4." }],
  [
    "compare-amounts",
    { idea: "Make pairs: who has some left over has more.", says: "Here some are left over." },
  ],
  [
    "repeating-patterns",
    {
      idea: "A pattern says the same thing again and again.",
      says: "Red, blue. Red, blue.",
      picture: { kind: "cycle", params: { stages: ["🔴", "🔵", "🔴", "🔵"], linear: true } },
    },
  ],
  [
    "flat-shapes",
    { idea: "Count the sides, and you know the shape.", says: "It has 3 sides: a triangle." },
  ],
  [
    "compare-lengths",
    {
      idea: "Start at the same line: the longer one goes further.",
      says: "The snake is longer than the worm.",
      picture: words("🐍🐍🐍🐍  🪱🪱", { "🐍🐍🐍🐍": "longer", "🪱🪱": "shorter" }),
    },
  ],
  [
    "compare-weights",
    {
      idea: "The heavy one pulls your hand down.",
      says: "The elephant is heavy. The mouse is light.",
      picture: words("🐘  🐁", { "🐘": "heavy", "🐁": "light" }),
    },
  ],
  [
    "animals-and-their-babies",
    { idea: "A baby animal grows up to be like its mum and dad.", says: "From an egg to a hen." },
  ],
  [
    "floating-and-sinking",
    { idea: "Some things float, and some things sink.", says: "Floating is up. Sinking is down." },
  ],
  [
    "pushes-and-pulls",
    { idea: "Away is a push, and to you is a pull.", says: "Push! It goes away." },
  ],
  [
    "weather-and-clothes",
    { idea: "First look out, then get dressed.", says: "Sun, rain and clouds in one week." },
  ],
  [
    "body-parts-and-senses",
    { idea: "You see, hear, smell, taste and feel.", says: "Look: each has its own place." },
  ],
  [
    "phonics-first-sound",
    {
      idea: "Every word starts with a sound.",
      says: "Say “dog”. It starts with d.",
      picture: words("🐶 dog", { d: "first sound" }),
    },
  ],
  [
    "phonics-blending",
    { idea: "Say the sounds. Push them together!", says: "Three sounds make one word." },
  ],
  [
    "phonics-rhymes",
    {
      idea: "Rhymes sound the same at the end.",
      says: "Cat. Hat. Can you hear it?",
      picture: words("🐱 cat  🎩 hat", { cat: "… at", hat: "… at" }),
    },
  ],
  [
    "phonics-consonant-teams",
    {
      idea: "Two letters can make one sound.",
      says: "s and h together say “sh”.",
      picture: words("🚢 ship", { sh: "one sound" }),
    },
  ],
]);
