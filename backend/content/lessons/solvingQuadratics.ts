import { curveOf } from "../curve.ts";
import type { WrittenLesson } from "./types.ts";

export const solvingQuadratics: WrittenLesson = {
  skillId: "solving-quadratics",
  title: "One equation, two answers",
  objective: "You will solve a quadratic by factorising, and know why there are two solutions.",
  hook: "Throw a ball high into the air. When is it exactly 3 metres above the ground? Twice: once on the way up, and once on the way down. An equation for such a path has to give both answers.",
  bigIdea: "If two things multiply to 0, one of them must be 0.",
  cycles: [
    {
      shows: {
        kind: "number-line",
        params: { min: 0, max: 7, step: 1, marks: [{ at: 2 }, { at: 5 }] },
      },
      explain:
        "Look at (x − 2)(x − 5) = 0. You need no tricks. Ask what makes the first bracket 0, and then what makes the second bracket 0.",
      model:
        "x − 2 is 0 when x = 2. x − 5 is 0 when x = 5. Either one will do, so both are solutions.",
      check: {
        ask: "Solve (x + 3)(x − 1) = 0.",
        answer: "x = −3 or x = 1",
        why: "−3 + 3 = 0, and 1 − 1 = 0.",
      },
    },
    {
      explain:
        "Most quadratics do not come with brackets. Bring everything to one side, so that the other side is 0. Then look for two numbers that multiply to the last number and add to the middle one.",
      model:
        "x² − 7x + 10 = 0. Which numbers multiply to 10 and add to −7? −2 and −5. So (x − 2)(x − 5) = 0, and x = 2 or x = 5.",
      check: {
        ask: "Solve x² + 5x + 6 = 0.",
        answer: "x = −2 or x = −3",
        why: "2 × 3 = 6 and 2 + 3 = 5, so it is (x + 2)(x + 3) = 0.",
      },
    },
  ],
  representation: {
    kind: "graph",
    params: {
      ...curveOf(0, 7, (x) => (x - 2) * (x - 5)),
      xLabel: "x",
      yLabel: "y",
      title: "y = x² − 7x + 10",
    },
    caption: "The curve is at 0 twice: at 2 and at 5.",
    says: "Solving the equation means asking where the curve meets the x-axis. It dips below the axis and comes back up, so it meets it twice.",
  },
  misconception: {
    error: "(x − 2)(x − 5) = 4, so x − 2 = 4 or x − 5 = 4.",
    whyTempting: "It worked with 0, so it looks like a rule for every number.",
    howToCatch:
      "4 can be 1 × 4, or 2 × 2, or 8 × a half. Only 0 forces one of the factors to be 0.",
  },
  method: {
    rule: "Get 0 on one side and factorise. Then one bracket or the other must be 0.",
    concept: "A product is 0 only if one of its factors is 0. No other number has this power.",
  },
  archetype: "walkthrough",
  exam: {
    commandWord: "Solve",
    marks: 3,
    markScheme: [
      "All terms stand on one side, with 0 on the other.",
      "The brackets are right.",
      "Both solutions are given.",
    ],
  },
  transfer: {
    ask: "A rectangle is 3 cm longer than it is wide, and its area is 40 cm². How wide is it?",
    answer: "5 cm",
    why: "x(x + 3) = 40 gives (x + 8)(x − 5) = 0. A width cannot be −8, so it is 5.",
  },
  recap:
    "Make it 0, factorise, and ask each bracket when it is 0. Put both answers back in to check.",
  nextStep: { skillId: "quadratic-graphs", says: "Quadratic graphs: draw the curve" },
  accessibility: {
    kind: "verbal",
    says: "Read the brackets as a question: “What number takes away 2 and leaves nothing?” Two. “What number takes away 5 and leaves nothing?” Five. You have just solved it.",
  },
};
