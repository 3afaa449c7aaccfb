import type { WrittenLesson } from "./types.ts";

export const timesTable6: WrittenLesson = {
  skillId: "times-table-6",
  title: "Six is five and one more",
  objective: "You will work out any fact of the 6 times table from one that you know already.",
  hook: "Eggs come in sixes, ants walk on six legs, and a honeycomb is made of cells with six sides. Sixes are everywhere, so it pays to count them fast.",
  bigIdea: "You do not have to learn a new table. Take the 5 times table and add one more group.",
  cycles: [
    {
      shows: { kind: "array-grid", params: { rows: 5, cols: 7 } },
      explain:
        "6 × 7 means six rows of seven. Put your arm across below the fifth row. Above it are five rows of seven. Below it is one more row.",
      model: "5 × 7 = 35. One more row of 7 makes 35 + 7 = 42. So 6 × 7 = 42.",
      check: {
        ask: "What is 6 × 8?",
        answer: "48",
        why: "5 × 8 = 40, and one more 8 makes 48.",
      },
    },
    {
      shows: { kind: "array-grid", params: { rows: 3, cols: 7 } },
      explain:
        "Here is a second way, and you can use it to check. Six is twice three. So multiply by 3 and double.",
      model: "3 × 7 = 21. Double 21 is 42. It is the same answer as before, so you can trust it.",
      check: {
        ask: "Check 6 × 9 in two ways.",
        answer: "54, both times.",
        why: "5 × 9 + 9 = 54, and double 3 × 9 = 27 is 54 as well.",
      },
    },
  ],
  representation: {
    kind: "array-grid",
    params: { rows: 6, cols: 7 },
    caption: "Five rows of 7, and one more",
    says: "Cover the bottom row with your finger. You see five rows of seven: 35. Lift your finger, and 7 more appear.",
  },
  misconception: {
    error: "6 × 7 is 35 + 6 = 41.",
    whyTempting: "The question begins with a 6, so a 6 seems to be what is missing.",
    howToCatch: "Ask what is in one row. The rows are sevens, so one more row is 7.",
  },
  method: {
    rule: "To multiply by 6, multiply by 5 and add one more group. The product is the same.",
    concept: "An array of six rows can be cut into five rows and one row. No dot gets lost.",
  },
  exam: {
    commandWord: "Work out",
    marks: 1,
    markScheme: ["The right product. There is no mark for the way, so use the one you trust."],
  },
  transfer: {
    ask: "A minibus has 6 rows with 4 seats in each. 25 children want to ride. Is there room?",
    answer: "No, there are 24 seats.",
    why: "5 × 4 = 20, and 4 more make 24. One child has to wait.",
  },
  recap: "Times 6 is times 5 and one more. Double your times 3 to check.",
  nextStep: { skillId: "times-table-7", says: "The 7 times table: five and two more" },
  accessibility: {
    kind: "spatial",
    says: "Picture a chocolate bar with six rows. Snap off the last row. You know how many pieces the five rows have. Now put the last row back.",
  },
};
