import type { Chapter } from "../types.ts";

export const EXAMS: Record<string, Chapter> = {
  "mock-exam": {
    title: "How to sit a paper",
    overview: [
      "A mock exam does not count. That is what it is for: here you may run out of time, misread a question and find out what to practise next.",
      "Sit it as you would the real one: a quiet place, a pencil, paper for your working, nothing else.",
    ],
    sections: [
      {
        heading: "Before you start",
        body: [
          "Work out how long you have for each question. Write down at what time you want to be half-way through, and look at the clock only then.",
        ],
      },
      {
        heading: "While you write",
        body: [
          "Answer the easy questions first. If one takes twice as long as it should, mark it and go on: the marks at the end are worth just as much.",
          "Underline what is asked. Many marks are lost by people who can do the maths and answer another question.",
          "Write down your working. It can earn marks even when the answer is wrong.",
        ],
      },
      {
        heading: "The last five minutes",
        body: [
          "Go back to what you marked. Then look for answers that cannot be true: a child of 300 kg, a discount that makes things dearer. Leave no gap, unless wrong answers cost marks.",
        ],
      },
      {
        heading: "Afterwards",
        body: [
          "Have a break. Then take each wrong answer and ask: did I not know it, did I misread it, or was I in a hurry? Practise the first kind. For the other two, change how you work.",
        ],
      },
    ],
    examples: [
      {
        problem:
          "A paper has 50 questions and lasts 50 minutes. You want 5 minutes to check. When should you be half-way?",
        working: ["50 − 5 = 45 minutes are left for the questions.", "45 ÷ 2 = 22.5"],
        answer: "after about 22 minutes",
      },
    ],
    keyIdeas: [
      "Easy questions first.",
      "Know when you want to be half-way.",
      "Read the question again after you have answered it.",
      "A wrong answer in a mock is a present: it tells you what to practise.",
    ],
    misconceptions: [
      {
        error: "Staying with a hard question until it is solved",
        whyTempting: "You have already put so much time into it.",
        howToCatch: "Ask how many easy questions you could answer in the same time.",
      },
    ],
  },
};
