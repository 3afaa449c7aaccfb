import type { WrittenLesson } from "./types.ts";

export const lakhsAndCrores: WrittenLesson = {
  skillId: "numbers-to-ten-million",
  regions: ["in"],
  title: "Lakhs and crores",
  objective: "You will read a number with seven digits and say what each digit is worth.",
  hook: "One lakh seconds last a little longer than a day. One crore seconds last almost four months. Two more zeros, and a day turns into a whole season. So it matters where a digit stands.",
  bigIdea: "There are only ten digits. What a digit is worth depends on its place.",
  cycles: [
    {
      shows: { kind: "place-value-chart", params: { value: 2_305_060 } },
      explain:
        "Start from the right. The first comma stands after three digits, and every further comma after two. The commas show you where to breathe: crores, lakhs, thousands, and the rest.",
      model: "2,305,060 has three pieces. Twenty-three lakh. Five thousand. And sixty.",
      check: {
        ask: "Read this aloud: 4,070,900",
        answer: "Forty lakh, seventy thousand, nine hundred.",
        why: "The middle piece is 70, and it counts thousands.",
      },
    },
    {
      explain:
        "Each place is worth ten times as much as the place on its right. So the same digit can be worth a little or a lot.",
      model:
        "In 5,050, the left 5 is worth 5,000 and the right 5 is worth 50. They look the same, but one is worth a hundred times the other.",
      check: {
        ask: "What is the 3 worth in 2,305,060?",
        answer: "300,000",
        why: "It stands in the lakhs.",
      },
    },
  ],
  representation: {
    kind: "part-whole",
    params: { parts: [2000000, 300000, 5000, 60], whole: 2305060 },
    caption: "A big number is a sum of simple ones.",
    says: "Take the number apart. Every digit that is not 0 has a part of its own. Put the parts together and you get the number back.",
  },
  misconception: {
    error: "Writing “three lakh and forty” as 3,40.",
    whyTempting: "You hear only a 3 and a 40, so you write only a 3 and a 40.",
    howToCatch:
      "A lakh has five zeros, so five digits follow the 3. Fill the empty places with zeros: 300,040.",
  },
  method: {
    rule: "A digit is worth the digit times its place value: a 4 in the hundreds is worth 400.",
    concept:
      "Each place is ten times the one on its right. A zero keeps a place open when it is empty.",
  },
  exam: {
    commandWord: "Write",
    marks: 1,
    markScheme: ["The whole number in digits, with every zero in its place."],
  },
  transfer: {
    ask: "In other countries the commas stand after every three digits, and 10 lakh is called a million. How many lakh are 3 million?",
    answer: "30 lakh",
    why: "One million is 10 lakh, so 3 million are 3 × 10 lakh. The number is the same; only its commas move.",
  },
  recap:
    "Three digits, then two and two. The place decides what a digit is worth. Zeros keep the places open.",
  nextStep: { skillId: "round-whole-numbers", says: "Rounding: saying a big number simply" },
  accessibility: {
    kind: "verbal",
    says: "Cover the number with your hand and uncover it up to the first comma. Read what you see and say “lakh”. Go on to the next comma and say “thousand”. Then read the rest.",
  },
};
