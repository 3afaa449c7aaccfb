import type { WrittenLesson } from "./types.ts";

export const addFractions: WrittenLesson = {
  skillId: "add-fractions",
  title: "Adding fractions that do not match",
  objective: "You will add a half and a third, and know why the answer is not two fifths.",
  hook: "You have half a pizza left, and your friend has a third of one. How much pizza is that? You cannot say “two pieces”, because the pieces are not the same size. First, cut them so that they match.",
  bigIdea: "You can only count pieces together when they are the same size.",
  cycles: [
    {
      shows: { kind: "fraction-bar", params: { parts: 8, shaded: 5 } },
      explain:
        "The bottom number tells you the size of the pieces. When both bottoms are the same, just add the tops. The pieces do not change their size.",
      model: "2/8 + 3/8 is two eighths and three eighths. That is five eighths: 5/8.",
      check: {
        ask: "What is 1/5 + 3/5?",
        answer: "4/5",
        why: "One fifth and three fifths are four fifths. They are still fifths.",
      },
    },
    {
      shows: { kind: "fraction-bar", params: { parts: 6, shaded: 5 } },
      explain:
        "When the bottoms differ, look for a number that is in both times tables. Cut both fractions into pieces of that size.",
      model:
        "1/2 + 1/3: 6 is in the 2 times table and in the 3 times table. 1/2 is 3/6, and 1/3 is 2/6. Together that is 5/6.",
      check: {
        ask: "What is 1/2 + 1/4?",
        answer: "3/4",
        why: "A half is two quarters. One more quarter makes three.",
      },
    },
  ],
  representation: {
    kind: "fraction-bar",
    params: { parts: 6, shaded: 5 },
    caption: "3/6 and 2/6 make 5/6.",
    says: "The pizza is cut into six equal pieces. Half of it is three pieces, and a third of it is two. Five pieces are coloured, and one is gone.",
  },
  misconception: {
    error: "1/2 + 1/3 = 2/5",
    whyTempting: "With whole numbers you add everything you see, so you add the bottoms, too.",
    howToCatch: "2/5 is less than a half. But you started with a half and got more!",
  },
  method: {
    rule: "Write both fractions with the same denominator. Then add the numerators and keep the denominator.",
    concept:
      "Halves and thirds are pieces of different sizes. Equivalent fractions cut them into pieces that match.",
  },
  archetype: "walkthrough",
  exam: {
    commandWord: "Work out",
    marks: 2,
    markScheme: ["Both fractions are written with the same denominator.", "The answer is right."],
  },
  transfer: {
    ask: "You read 1/4 of a book on Saturday and 2/3 of it on Sunday. How much is left?",
    answer: "1/12 of the book.",
    why: "3/12 and 8/12 are 11/12. One twelfth is left for Monday.",
  },
  recap: "Same bottom first. Then add the tops. Check: did your answer get bigger?",
  nextStep: {
    skillId: "multiply-fractions",
    says: "Multiplying fractions: what is half of a half?",
  },
  accessibility: {
    kind: "concrete",
    says: "Draw a chocolate bar with two rows of three pieces. Colour half of it: three pieces. Colour a third of it in another colour: two pieces. Count the coloured pieces.",
  },
};
