import type { WrittenLesson } from "./types.ts";

export const negativeNumbers: WrittenLesson = {
  skillId: "negative-numbers",
  title: "Counting below zero",
  objective: "You will find out how far it is from one side of zero to the other.",
  hook: "For a long time, people in Europe called numbers below zero absurd. How can there be less than nothing? In India and China, merchants had used them for centuries: for money that they owed.",
  bigIdea: "Zero is not the end. It is the middle.",
  cycles: [
    {
      shows: "🌡️ −3: cold | 🌡️ −8: colder",
      explain:
        "On a thermometer the numbers go on below zero: −1, −2, −3. The further down you go, the colder it gets. So −8 is less than −3.",
      model:
        "It is −3 °C in Berlin and −8 °C in Oslo. Oslo is colder, because −8 lies further below zero.",
      check: {
        ask: "Which is warmer: −6 °C or −2 °C?",
        answer: "−2 °C",
        why: "It is closer to zero, so it is higher up.",
      },
    },
    {
      shows: "🚶 to zero first | 🚶 then on",
      explain:
        "To go from one side of zero to the other, stop at zero on the way. Walk to zero. Then walk on.",
      model: "From −4 up to 3: it is 4 steps to zero, and 3 more steps to 3. 4 + 3 = 7 steps.",
      check: {
        ask: "It is 5 °C. In the night it gets 8 degrees colder. How cold is it then?",
        answer: "−3 °C",
        why: "5 degrees take you down to zero. 3 are left, and they take you to −3.",
      },
    },
  ],
  representation: {
    kind: "number-line",
    params: {
      min: -5,
      max: 5,
      step: 1,
      jumps: [
        { from: -4, to: 0, label: "4" },
        { from: 0, to: 3, label: "3" },
      ],
    },
    caption: "Two jumps, with a rest at zero",
    says: "From −4 to 3 there are two jumps. The first one lands on zero. Add the two jumps: 7.",
  },
  misconception: {
    error: "−8 is greater than −3.",
    whyTempting: "8 is greater than 3, and the minus sign is easy to overlook.",
    howToCatch: "Think of the thermometer. Would you need a thicker coat at −8?",
  },
  method: {
    rule: "To find the difference between a negative and a positive number, go to zero first. Then add the two parts.",
    concept: "On a number line, zero lies between the two sides. Every way across passes it.",
  },
  exam: {
    commandWord: "Calculate",
    marks: 1,
    markScheme: ["The right number of degrees. A difference needs no minus sign."],
  },
  transfer: {
    ask: "A lift starts in the car park on floor −2 and goes up 6 floors. Where does it stop?",
    answer: "On floor 4.",
    why: "Two floors take it to floor 0. Four more take it to floor 4.",
  },
  recap: "Further down is less. To cross over, stop at zero and add the two parts.",
  nextStep: { skillId: "add-subtract-negative-numbers", says: "Adding and taking away below zero" },
  accessibility: {
    kind: "concrete",
    says: "Find some stairs and put a sock on a step in the middle. That is zero. Steps above it are 1, 2, 3, and steps below it are −1, −2, −3. Now walk from −2 to 3 and count your steps.",
  },
};
