import type { WrittenLesson } from "./types.ts";

export const letterCodes: WrittenLesson = {
  skillId: "verbal-letter-codes",
  title: "Crack the letter code",
  objective: "You will find the rule behind a secret word, and use it to read and write others.",
  hook: "Julius Caesar wrote to his generals in code. He moved every letter three places along the alphabet. To his enemies it was nonsense. To you it will be easy.",
  bigIdea:
    "A code is a rule. Find the rule in the example, and do exactly the same with the new word.",
  cycles: [
    {
      shows: "🔒 two steps forward",
      explain:
        "Write the code word under the real word, letter under letter. Now look at one pair at a time. How many steps along the alphabet is it, and which way?",
      model:
        "CAT is written ECV. From C to E it is 2 forward. From A to C it is 2 forward. From T to V it is 2 forward. The rule is: 2 forward.",
      check: {
        ask: "In the same code, how do you write DOG?",
        answer: "FQI",
        why: "D → F, O → Q, G → I. Each letter moves 2 forward.",
      },
    },
    {
      shows: "🔓 two steps back",
      explain: "To read a secret word, go the other way. What went forward must go back.",
      model: "Which word is JCV? Go 2 back each time: J → H, C → A, V → T. It says HAT.",
      check: {
        ask: "The code is 1 forward. What does TVO say?",
        answer: "SUN",
        why: "Go 1 back: T → S, V → U, O → N.",
      },
    },
  ],
  representation: {
    kind: "number-line",
    params: {
      min: 1,
      max: 8,
      step: 1,
      marks: [
        { at: 1, label: "A" },
        { at: 2, label: "B" },
        { at: 3, label: "C" },
        { at: 4, label: "D" },
        { at: 5, label: "E" },
        { at: 6, label: "F" },
        { at: 7, label: "G" },
        { at: 8, label: "H" },
      ],
    },
    caption: "Every letter has its place in the alphabet.",
    says: "Put your finger on C and jump 2 forward. You land on E. Count the jumps, not the letters that you touch.",
  },
  misconception: {
    error: "From C to E it is 3, because C, D, E are three letters.",
    whyTempting: "When you count things, you say one for the first of them.",
    howToCatch: "You stand on C already. Say “one” when you land on D.",
  },
  method: {
    rule: "Compare the example letter by letter to find the rule. To read a code, do the opposite.",
    concept: "Every step can be undone. That is why your friends can read what you hide.",
  },
  exam: {
    commandWord: "Work out",
    marks: 1,
    markScheme: [
      "Every letter is right. One wrong letter, and the mark is gone, so check the last one.",
    ],
  },
  transfer: {
    ask: "In a code, BED is AFC. Careful, it is a tricky one! What is the rule?",
    answer: "1 back, 1 forward, 1 back.",
    why: "B → A goes back, E → F goes forward, D → C goes back. Always look at every pair.",
  },
  recap: "Letter under letter. Count the jumps. Forward to hide, back to read.",
  nextStep: { skillId: "verbal-number-codes", says: "Codes made of numbers" },
  accessibility: {
    kind: "concrete",
    says: "Write the alphabet on two strips of paper. Lay one under the other and slide it along until the letters of the example match. Now read off the rest.",
  },
};
