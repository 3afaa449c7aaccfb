import { expect, test } from "vitest";
import { READING_BANDS } from "../../../src/core/readingBand.ts";
import { markExam, recordOf } from "../../writing/examAnswers.ts";
import { EXAM_ANSWERS } from "../childrensAnswers/examQuestions.ts";
import { EXAM_QUESTIONS } from "./examQuestions.ts";

test("every band has written questions, each with an id of its own", () => {
  const bands = new Set(EXAM_QUESTIONS.map(({ band }) => band));
  expect(READING_BANDS.filter((band) => !bands.has(band))).toEqual([]);
  expect(new Set(EXAM_QUESTIONS.map(({ id }) => id)).size).toBe(EXAM_QUESTIONS.length);
});

test("good answers in other words earn every mark; copied, listed and reversed ones hardly any", () => {
  const answers = EXAM_QUESTIONS.flatMap((exam) => {
    const others = EXAM_ANSWERS.filter(({ skill }) => skill === exam.id);
    const mark = (answer: string) => ({ answer, ...markExam(recordOf(exam), answer) });
    return [
      ...[exam.model, ...exam.good, ...others.flatMap(({ good }) => good)].map((answer) => ({
        isGood: true,
        ...mark(answer),
      })),
      ...[exam.question, ...exam.bad, ...others.flatMap(({ bad }) => bad)].map((answer) => ({
        isGood: false,
        ...mark(answer),
      })),
    ];
  });
  expect(answers.flatMap(({ schemeErrors }) => schemeErrors ?? [])).toEqual([]);
  const good = answers.filter(({ isGood }) => isGood);
  const bad = answers.filter(({ isGood }) => !isGood);
  const lost = good.filter(({ awarded, marks }) => awarded < marks);
  const gained = bad.filter(({ awarded }) => awarded > 0);
  const texts = (list: typeof answers) => list.map(({ answer }) => answer);
  expect(texts(lost).slice(Math.floor(good.length * 0.03))).toEqual([]);
  expect(texts(gained).slice(Math.floor(bad.length * 0.03))).toEqual([]);
});
