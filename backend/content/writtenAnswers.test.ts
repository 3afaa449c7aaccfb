import { expect, test } from "vitest";
import { seededRandom } from "../../src/core/random.ts";
import { markFreeText } from "../../src/questions/marking/markFreeText.ts";
import { markedByRule } from "../questions/asking.ts";
import { BOLD_ANSWERS } from "./childrensAnswers/bold.ts";
import { HINDI_ANSWERS } from "./childrensAnswers/hindi.ts";
import { HUMANITIES_ANSWERS } from "./childrensAnswers/humanities.ts";
import { READING_ANSWERS } from "./childrensAnswers/reading.ts";
import { SCIENCE_ANSWERS } from "./childrensAnswers/science.ts";
import type { AnsweredQuestion } from "./childrensAnswers/types.ts";
import { UNTOUCHED_ANSWERS } from "./childrensAnswers/untouched.ts";
import { WRITING_ANSWERS } from "./childrensAnswers/writing.ts";
import { SUBJECTS } from "./subjects.ts";
import type { MadeQuestion } from "./types.ts";

const skills = SUBJECTS.flatMap(({ strands }) =>
  strands.flatMap(({ topics }) => topics.flatMap((topic) => topic.skills)),
);

function written(skillId: string, start: string): MadeQuestion {
  const skill = skills.find(({ id }) => id === skillId);
  for (let seed = 1; skill && seed < 500; seed++) {
    for (const level of [0, 1, 2] as const) {
      const question = skill.make(level, seededRandom(seed * 7919 + level));
      if (question.type === "free-text" && question.question.startsWith(start)) return question;
    }
  }
  throw new Error(`${skillId} does not ask “${start}…”`);
}

/** Right in a child's own words, which differ from those of the model answer. */
const RIGHT: [skill: string, question: string, answer: string][] = [
  [
    "food-webs",
    "In a wood",
    "The caterpillars will go up because there are not as many birds eating them. The oak leaves will go down.",
  ],
  [
    "food-webs",
    "Explain why a field",
    "Only 10% of the energy is passed on, the rest goes as heat.",
  ],
  [
    "changes-that-last",
    "Explain why melting",
    "You can put the chocolate in the fridge to make it solid but you can't get the ingredients of the cake back.",
  ],
  ["brighter-bulbs", "You want", "Add another battery and take one bulb away."],
  [
    "sun-earth-and-moon",
    "Explain why we",
    "Because the Earth rotates and half of it is in the light.",
  ],
  [
    "history-explaining-causes",
    "Explain one reason why some women",
    "The suffragettes protested, which meant the government had to listen.",
  ],
  [
    "geography-climate-change",
    "Explain one reason why the Earth",
    "Factories produce greenhouse gases, so the heat is trapped.",
  ],
];

const WRONG: typeof RIGHT = [
  ["food-webs", "In a wood", "The hawks will be hungry, and nothing else will change."],
  ["changes-that-last", "Explain why melting", "Because cake is nicer and takes longer to make."],
  ["sun-earth-and-moon", "Explain why we", "The moon covers the sun at night."],
  ["history-explaining-causes", "Explain one reason why war", "Because Hitler invaded Poland."],
];

test("a right answer earns its marks in other words than the model's, and a wrong one does not", () => {
  const earned = (rows: typeof RIGHT) =>
    rows.map(([skill, start, answer]) => {
      const { awarded, markable } = markFreeText(written(skill, start), answer);
      return `${answer} ${awarded > 0 && awarded === markable ? "all marks" : "not all marks"}`;
    });
  expect(earned(RIGHT)).toEqual(RIGHT.map(([, , answer]) => `${answer} all marks`));
  expect(earned(WRONG)).toEqual(WRONG.map(([, , answer]) => `${answer} not all marks`));
});

/** Every collected answer with what it earned. */
function marksFor(rows: readonly AnsweredQuestion[]) {
  return rows.flatMap(({ skill, question, good, bad }) => {
    const asked = markedByRule(written(skill, question));
    const mark = (answer: string) => ({ answer, ...markFreeText(asked, answer) });
    return [
      ...good.map((answer) => ({ isGood: true, ...mark(answer) })),
      ...[question, ...bad].map((answer) => ({ isGood: false, ...mark(answer) })),
    ];
  });
}

test.each([
  ["science", SCIENCE_ANSWERS, 0.03, 0.03],
  ["humanities", HUMANITIES_ANSWERS, 0.03, 0.03],
  ["reading", READING_ANSWERS, 0.03, 0.03],
  ["writing", WRITING_ANSWERS, 0.03, 0.03],
  ["Hindi", HINDI_ANSWERS, 0.03, 0.03],
  // Nobody has learned from these: so many answers of other children are marked wrong.
  ["untouched", UNTOUCHED_ANSWERS, 0.08, 0.08],
])(
  "hardly a good answer loses a mark, and hardly a bad one gains one: %s",
  (_, rows, most, mostBad) => {
    const marks = marksFor(rows);
    const good = marks.filter(({ isGood }) => isGood);
    const lost = good.filter(({ awarded, marks: all }) => awarded < all);
    const bad = marks.filter(({ isGood }) => !isGood);
    const gained = bad.filter(({ awarded }) => awarded > 0);
    const texts = (list: typeof marks) => list.map(({ answer }) => answer);
    expect(texts(lost).slice(Math.floor(good.length * most))).toEqual([]);
    expect(texts(gained).slice(Math.floor(bad.length * mostBad))).toEqual([]);
  },
);

test("hardly a good answer earns anything for another question", () => {
  const all = [...SCIENCE_ANSWERS, ...HUMANITIES_ANSWERS];
  const others = all.map(({ skill, question }, at) => {
    const elsewhere = all.filter((row) => row.skill !== skill);
    const good = elsewhere.flatMap((row, i) =>
      row.good[at % 9] && i % 2 ? row.good[at % 9]! : [],
    );
    return { skill, question, good: [], bad: good };
  });
  const marks = marksFor(others);
  const gained = marks.filter(({ awarded }) => awarded > 0);
  expect(gained.map(({ answer }) => answer).slice(Math.floor(marks.length * 0.04))).toEqual([]);
});

test("a good answer in words that no scheme knows is never called wrong, and nonsense never gets all", () => {
  const marks = marksFor(BOLD_ANSWERS);
  const isWrong = (mark: (typeof marks)[number]) =>
    mark.unresolved === 0 && mark.awarded * 2 < mark.marks;
  expect(marks.filter((mark) => mark.isGood && isWrong(mark))).toEqual([]);
  expect(marks.filter((mark) => !mark.isGood && mark.awarded === mark.marks)).toEqual([]);
});
