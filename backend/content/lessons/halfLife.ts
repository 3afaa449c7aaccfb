import { curveOf } from "../curve.ts";
import type { WrittenLesson } from "./types.ts";

export const halfLife: WrittenLesson = {
  skillId: "half-life",
  title: "Half of what is left",
  objective:
    "You will work out how much of a radioactive sample is left, and read its half-life from a graph.",
  hook: "In 1991, hikers found a man frozen in the ice of the Alps. He had been dead for more than 5,000 years. How do we know? There was a clock in his bones: carbon that decays at a rate which never changes.",
  bigIdea:
    "In every half-life, half of what is left decays. Never half of what was there at the start.",
  cycles: [
    {
      shows: "☢️ 80 | ☢️ 40 | ☢️ 20",
      explain:
        "Nobody can say when one particular nucleus will decay. But a sample has billions of them, and each has the same chance. So after a certain time about half have gone. That time is the half-life.",
      model:
        "A sample has an activity of 80 Bq, and its half-life is 3 days. After 3 days it is 40 Bq. After 6 days it is 20 Bq. After 9 days it is 10 Bq.",
      check: {
        ask: "What fraction is left after four half-lives?",
        answer: "1/16",
        why: "Halve four times: 1/2, 1/4, 1/8, 1/16.",
      },
    },
    {
      explain:
        "On a graph, choose a value on the curve and find the point where it has halved. The time between the two is the half-life. It is the same wherever you start.",
      model:
        "The curve falls from 80 to 40 in 3 days. It also falls from 40 to 20 in 3 days. So the half-life is 3 days.",
      check: {
        ask: "An activity falls from 120 Bq to 15 Bq in 24 hours. What is the half-life?",
        answer: "8 hours.",
        why: "120 → 60 → 30 → 15 is three halvings. 24 ÷ 3 = 8.",
      },
    },
  ],
  representation: {
    kind: "graph",
    params: {
      ...curveOf(0, 12, (days) => 80 / 2 ** (days / 3)),
      xLabel: "days",
      yLabel: "activity in Bq",
      markX: 3,
      markY: 40,
    },
    caption: "Every 3 days the activity halves.",
    says: "The curve is steep at first and then flattens. Less is left, so less can decay. Half of something is never nothing, so it only comes closer and closer to zero.",
  },
  misconception: {
    error: "After two half-lives everything has gone.",
    whyTempting: "Two halves make a whole, so it sounds like simple adding.",
    howToCatch: "Draw the arrows: 80 → 40 → 20. The second half is half of the 40.",
  },
  method: {
    rule: "Count the half-lives in the time. Then halve the activity that many times.",
    concept:
      "Atoms do not grow old. Each nucleus has the same chance to decay at any time, so the same fraction of them goes each time.",
  },
  exam: {
    commandWord: "Determine",
    marks: 2,
    markScheme: [
      "You count the half-lives correctly.",
      "You halve that many times and give the unit.",
    ],
  },
  transfer: {
    ask: "Carbon-14 has a half-life of about 5,700 years. A piece of charcoal has a quarter of the carbon-14 of fresh wood. How old is it?",
    answer: "About 11,400 years.",
    why: "A quarter is left after two half-lives. 2 × 5,700 = 11,400.",
  },
  recap: "Count the half-lives, then halve that many times. It is always half of what is left.",
  nextStep: {
    skillId: "equations-of-motion",
    says: "Equations of motion: predict where things will be",
  },
  accessibility: {
    kind: "concrete",
    says: "Throw 40 coins and take away all the heads. Throw the rest and take away the heads again. Write down how many are left each time. You never know which coin goes, but about half of them do.",
  },
};
