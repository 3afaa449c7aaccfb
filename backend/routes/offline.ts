import { applyReviews, type SrsReview, type SrsState } from "../../src/core/srs.ts";
import { packQuestions } from "../content/packQuestions.ts";
import type { Level } from "../content/types.ts";
import { fields, flag, list, optionalText, text } from "../core/check.ts";
import { badRequest } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { childRecords, keepLast } from "../core/store.ts";
import { countAnswer } from "../learner/days.ts";
import { recordAnswer } from "../learner/learning.ts";
import { findSkill, LEVEL_NAMES, subjectsOf } from "../questions/bank.ts";

const USUAL_PACK = 40;
const MOST_IN_PACK = 100;
const ATTEMPTS_KEPT = 500;
const MOST_REVIEWS = 200;
/** More than a child meets in years: nobody fills the disk with cards. */
const CARDS_KEPT = 5000;
const MOST_DECKS = 10;

/** One answer that no practice session has graded. */
interface Attempt {
  /** When it arrived: games are judged by what has been heard since the last one. */
  at: number;
  subject: string | null;
  topic: string;
  difficulty: string | null;
  correct: boolean;
  format: string | null;
  question: string | null;
  given: string | null;
}

export const attempts = childRecords("attempts", (): Attempt[] => []);
export const cardDecks = childRecords("srs", (): Record<string, SrsState> => ({}));

function deckName({ deck }: Record<string, string>): string {
  if (!/^[\w-]{1,60}$/.test(deck ?? "") || deck === "__proto__") {
    throw badRequest("This is not a deck's name");
  }
  return deck as string;
}

const stateOf = (all: Record<string, SrsState>, deck: string) =>
  Object.hasOwn(all, deck) ? (all[deck] as SrsState) : {};

/** The offline pack, queued attempts and spaced repetition. */
export const offlineRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/offline-pack",
    answer: ({ child, region, query, random }) => {
      const wanted = Math.floor(Number(query.get("count") ?? USUAL_PACK)) || 0;
      const count = Math.min(Math.max(wanted, 1), MOST_IN_PACK);
      const year = child.yearGroup;
      const items = packQuestions(region, year, count, random, subjectsOf(region));
      return { items, subject: null, year };
    },
  },
  {
    method: "POST",
    path: "/study/attempt",
    answer: ({ child, body, now, doneAt }) => {
      const given = fields(body);
      const kept = attempts(child);
      kept.push({
        at: now,
        subject: optionalText(given, "subject"),
        topic: text(given, "topic"),
        difficulty: optionalText(given, "difficulty"),
        correct: flag(given, "correct"),
        format: optionalText(given, "questionFormat"),
        question: optionalText(given, "questionText"),
        given: optionalText(given, "answerGiven"),
      });
      keepLast(kept, ATTEMPTS_KEPT);
      const { topic, difficulty, correct } = kept.at(-1) as Attempt;
      if (!findSkill(topic)) {
        // Two skills share its name, so it says nothing about either. The child has learnt all the same.
        if (topic === "offline-pack") countAnswer(child, correct, doneAt);
        return;
      }
      const level = Math.max(0, LEVEL_NAMES.indexOf(difficulty as "easy")) as Level;
      recordAnswer(child, { skillId: topic, correct, level, now: doneAt, selfMarked: true });
    },
  },
  {
    method: "GET",
    path: "/kid/srs/:deck",
    answer: ({ child, params }) => ({ state: stateOf(cardDecks(child), deckName(params)) }),
  },
  {
    method: "POST",
    path: "/kid/srs/:deck",
    answer: ({ child, params, body, doneAt }) => {
      const deck = deckName(params);
      const reviews = list(fields(body), "reviews", MOST_REVIEWS).map((review): SrsReview => {
        const given = fields(review);
        return { cardId: text(given, "cardId", 200), correct: flag(given, "correct") };
      });
      const all = cardDecks(child);
      if (!Object.hasOwn(all, deck) && Object.keys(all).length >= MOST_DECKS) {
        throw badRequest("There are too many decks");
      }
      const cards = Object.entries(applyReviews(stateOf(all, deck), reviews, doneAt));
      all[deck] = Object.fromEntries(cards.slice(-CARDS_KEPT));
    },
  },
];
