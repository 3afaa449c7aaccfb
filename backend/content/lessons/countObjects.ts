import type { WrittenLesson } from "./types.ts";

export const countObjects: WrittenLesson = {
  skillId: "count-objects",
  title: "How many are there?",
  objective: "You will count things and not miss a single one.",
  hook: "Long ago, a shepherd put one pebble in a pot for every sheep that went out. In the evening, one pebble came out for every sheep that came home. A pebble left over? Then a sheep was missing!",
  bigIdea: "One thing, one touch, one number.",
  cycles: [
    {
      shows: "👟 one | 👟 two",
      explain:
        "Here are two shoes: 👟 👟\nPut your finger on the first one and say “one”. Put it on the next and say “two”.",
      model:
        "Look: 🦆 🦆 🦆 🦆\nTouch and say: one, two, three, four. The last number is four. There are 4 ducks!",
      check: {
        ask: "Your turn: 🍎 🍎 🍎\nHow many apples?",
        answer: "3 apples.",
        why: "One, two, three. The last number you say tells you how many.",
      },
    },
  ],
  representation: {
    kind: "ten-frame",
    params: { counters: 7 },
    caption: "5 on top and 2 below",
    says: "Here are ten little boxes. The top row is full: that is 5. Then come 2 more. Five, six, seven!",
  },
  misconception: {
    error: "Saying a number when your finger has not touched anything.",
    whyTempting: "The numbers are like a song, and a song likes to run.",
    howToCatch: "Go slowly. Your finger and your voice jump together.",
  },
  method: {
    rule: "Touch each thing once and say one number. The last number is how many there are altogether.",
    concept: "It does not matter where you start. Nothing is added and nothing goes away.",
  },
  transfer: {
    ask: "How many steps do your stairs have? Count them with your feet!",
    answer: "One step, one number.",
    why: "Your feet do the touching for you.",
  },
  recap: "Touch it, say it, move on. The last number tells you how many.",
  nextStep: { skillId: "one-more-one-less", says: "One more and one less: what comes next?" },
  accessibility: {
    kind: "concrete",
    says: "Take an egg box and some buttons. Drop one button into each hole and count as it lands. Plop, one. Plop, two.",
  },
};
