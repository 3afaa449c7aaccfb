import { READING_BANDS } from "../../src/core/readingBand.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { placementPassages } from "../content/reading/placementPassages.ts";
import { fields, list, whole } from "../core/check.ts";
import { badRequest } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { askedQuestions, labelOfBand, libraryFor, needPassage } from "../reading/library.ts";
import { placedBand } from "../reading/placement.ts";
import { grade, progressOf } from "../reading/progress.ts";
import { keepReading } from "../reading/readAloud.ts";

const MOST_QUESTIONS = 50;

/** The numbers of the chosen options; null stands for a question left open. */
function answersIn(given: Record<string, unknown>, name: string): unknown[] {
  const answers = list(given, name, MOST_QUESTIONS);
  if (!answers.every((answer) => answer === null || Number.isInteger(answer)))
    throw badRequest(`"${name}" must hold the numbers of options`);
  return answers;
}

const wordCount = (text: string) => text.split(/\s+/).length;

/** Passages with questions about them, the way to the right level, and reading aloud. */
export const readingRoutes: Route[] = [
  {
    method: "GET",
    path: "/reading-library",
    answer: ({ child, region }) =>
      libraryFor(child.yearGroup).map(({ id, title, band, text, questions }) => ({
        id,
        title: inWordsOf(region, title),
        band,
        bandLabel: labelOfBand(band),
        words: wordCount(text),
        questions: questions.length,
      })),
  },
  {
    method: "GET",
    path: "/reading-library/:id",
    answer: ({ params, region }) => {
      const passage = needPassage(params.id);
      const { id, title, text } = passage;
      return inWordsOf(region, { id, title, text, questions: askedQuestions(passage) });
    },
  },
  {
    method: "POST",
    path: "/reading-library/:id/grade",
    answer: ({ child, params, region, body, now }) => {
      const passage = needPassage(params.id);
      return inWordsOf(region, grade(child, passage, answersIn(fields(body), "answers"), now));
    },
  },
  {
    method: "GET",
    path: "/kid/reading-progress",
    answer: ({ child }) => progressOf(child),
  },
  {
    method: "GET",
    path: "/kid/reading-placement",
    answer: ({ region }) =>
      placementPassages.map((passage, i) => ({
        id: passage.id,
        bandLabel: labelOfBand(READING_BANDS[i]!),
        text: inWordsOf(region, passage.text),
        questions: inWordsOf(region, askedQuestions(passage)),
      })),
  },
  {
    method: "POST",
    path: "/kid/reading-placement/grade",
    answer: ({ body }) => {
      const answers = fields(fields(body).answers);
      const answersTo = (id: number) =>
        Object.hasOwn(answers, id) ? answersIn(answers, String(id)) : [];
      return { bandLabel: placedBand(answersTo) };
    },
  },
  {
    method: "POST",
    path: "/kid/read-aloud",
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      const result = {
        passageId: needPassage(given.passageId).id,
        wpm: whole(given, "wpm", 0, 100_000),
        accuracy: whole(given, "accuracy", 0, 100),
        words: whole(given, "words", 0, 10_000),
        seconds: whole(given, "seconds", 1, 24 * 3600),
      };
      return { awarded: keepReading(child, result, doneAt) };
    },
  },
];
