import type { WrittenLesson } from "./types.ts";

export const numberBonds: WrittenLesson = {
  skillId: "number-bonds",
  title: "Two parts make a whole",
  objective: "You will find the part that is hiding.",
  hook: "Hold up ten fingers. Now fold some down. However many you fold, the ones still up and the ones folded down always make ten. You carry this sum with you all day!",
  bigIdea: "If you know the whole and one part, you can find the other part.",
  cycles: [
    {
      shows: "✋ in my hand | 👜 in the bag",
      explain:
        "Think of a bag with 10 grapes. You take some out. The grapes in your hand are one part. The grapes in the bag are the other part.",
      model:
        "3 grapes are in my hand. Count on from 3 up to 10: four, five, six, seven, eight, nine, ten. That is 7 more. So 7 grapes are in the bag.",
      check: {
        ask: "6 ducks. 4 are on the pond. How many are in the grass?",
        answer: "2 ducks.",
        why: "Start at 4 and count on: five, six. That is 2 more.",
      },
    },
    {
      shows: { kind: "part-whole", params: { parts: [7, 3], whole: 10 } },
      explain:
        "The parts can swap places and the whole stays the same. When you know one bond, you get another one free.",
      model: "3 + 7 = 10, so 7 + 3 = 10 as well.",
      check: {
        ask: "You know that 8 + 2 = 10. What is 2 + 8?",
        answer: "10 again!",
        why: "The same two parts are there. They only changed seats.",
      },
    },
  ],
  representation: {
    kind: "part-whole",
    params: { parts: [3, 7], whole: 10, labels: ["in my hand", "in the bag"] },
    caption: "3 and 7 make 10.",
    says: "The whole is at the top. Its two parts hang below. Push them together and you get the whole back.",
  },
  misconception: {
    error: "2 + ☐ = 10, and somebody writes 12.",
    whyTempting: "There is a plus, so it looks as if you should add the numbers you see.",
    howToCatch:
      "Ask: is my part smaller than the whole? A part can never be bigger than all of it.",
  },
  method: {
    rule: "Two parts make the whole. Start at the part you know and count on until you reach the total.",
    concept: "When one part gets one bigger, the other gets one smaller. The total stays the same.",
  },
  transfer: {
    ask: "You have 10 minutes before bed. A story takes 6 minutes. How long can you still play?",
    answer: "4 minutes.",
    why: "6 and 4 make 10. Time has parts, too.",
  },
  recap: "Find the whole. Find the part you know. Count on to the other one.",
  nextStep: { skillId: "add-within-20", says: "Adding up to 20" },
  accessibility: {
    kind: "concrete",
    says: "Put 10 pieces of pasta on the table and cover some with a cup. Count the ones you see. How many are under the cup? Lift it and look!",
  },
};
