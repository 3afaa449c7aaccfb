import { seededRandom, shuffled } from "../../src/core/random.ts";
import { fnv1a } from "../../src/core/text.ts";
import { HARDER_QUIZZES } from "../content/harderQuizzes.ts";
import { QUIZZES, type Quiz, type QuizItem } from "../content/quizzes.ts";
import { notFound } from "../core/http.ts";
import { FIRST_SECONDARY_YEAR } from "./bank.ts";

export const PAPER_LENGTH = 8;

interface PaperQuestion extends QuizItem {
  options: string[];
}

/** The quiz of an id as it is asked in a school year. */
export function needQuiz(id: string, year: number): Quiz {
  const quizzes = year >= FIRST_SECONDARY_YEAR ? HARDER_QUIZZES : QUIZZES;
  const quiz = quizzes.find((one) => one.id === id);
  if (!quiz) throw notFound("This quiz");
  return quiz;
}

/** A quiz's questions for a seed: the same seed gives the same paper, and is all that is kept of it. */
export function paperOf({ id, items }: Quiz, seed: number): PaperQuestion[] {
  // Seeds are often times, one close to the next, which would begin alike.
  const random = seededRandom(fnv1a(`${id} ${seed}`));
  return shuffled(items, random)
    .slice(0, PAPER_LENGTH)
    .map((item) => ({ ...item, options: shuffled([item.right, ...item.wrong], random) }));
}
