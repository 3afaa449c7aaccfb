import type { WrittenLesson } from "./types.ts";

export const fractionsOfAmounts: WrittenLesson = {
  skillId: "fractions-of-amounts",
  title: "A fraction of something",
  objective: "You will find three quarters of anything: of minutes, of sweets or of money.",
  hook: "“I'll be ready in three quarters of an hour.” “The tank is two thirds full.” People say fractions all day long. But three quarters of an hour is no number of minutes yet. You can make it one.",
  bigIdea: "The bottom number cuts. The top number takes.",
  cycles: [
    {
      shows:
        "👧🍬🍬🍬🍬🍬 a quarter | 👦🍬🍬🍬🍬🍬 a quarter | 👩🍬🍬🍬🍬🍬 a quarter | 👨🍬🍬🍬🍬🍬 a quarter",
      explain:
        "First share the amount into equal parts. The bottom number tells you how many parts there are.",
      model:
        "To find 1/4 of 20 sweets, share them between 4 friends. 20 ÷ 4 = 5. One quarter is 5 sweets.",
      check: {
        ask: "What is 1/3 of 18?",
        answer: "6",
        why: "18 shared into 3 equal parts gives 6 in each.",
      },
    },
    {
      shows: { kind: "fraction-bar", params: { parts: 4, shaded: 3 } },
      explain: "Then take as many parts as the top number says.",
      model: "3/4 of 20 sweets is three of those parts. 3 × 5 = 15 sweets.",
      check: {
        ask: "What is 2/3 of 18?",
        answer: "12",
        why: "One third is 6, and two of them are 12.",
      },
    },
  ],
  representation: {
    kind: "bar-model",
    params: { op: "parts", parts: 4, shaded: 3, total: 20 },
    caption: "3/4 of 20",
    says: "The long bar is all 20 sweets. It is cut into four equal parts with 5 in each. Three parts are coloured.",
  },
  misconception: {
    error: "3/4 of 20: divide by 3, because the 3 comes first.",
    whyTempting: "We read the top number first, so we want to use it first.",
    howToCatch:
      "Ask: how many parts is the whole cut into? That number always stands at the bottom.",
  },
  method: {
    rule: "Divide the amount by the denominator to find one part. Then multiply by the numerator.",
    concept:
      "The denominator says how many equal parts make the whole. The numerator says how many you take.",
  },
  exam: {
    commandWord: "Find",
    marks: 2,
    markScheme: [
      "You divide by the bottom number.",
      "You multiply by the top number and get the right amount.",
    ],
  },
  transfer: {
    ask: "How many minutes are three quarters of an hour?",
    answer: "45 minutes.",
    why: "An hour has 60 minutes. 60 ÷ 4 = 15, and 3 × 15 = 45.",
  },
  recap: "Divide by the bottom, multiply by the top.",
  nextStep: { skillId: "mixed-numbers", says: "Mixed numbers: fractions bigger than one" },
  accessibility: {
    kind: "concrete",
    says: "Cut a strip of paper and fold it into four equal parts. Deal 20 beans on to the parts, one at a time, until all are gone. Now pick up three of the parts with their beans.",
  },
};
