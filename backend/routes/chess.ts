import type { ChessRating } from "../../src/clubs/chess/ladder/useChessRating.ts";
import { fields, flag } from "../core/check.ts";
import type { Route } from "../core/router.ts";
import { childRecords } from "../core/store.ts";
import { markActive } from "../learner/days.ts";

const chessRating = childRecords("chessRating", () => ({ rating: 600 }));

/** Who solves half of the puzzles comes to stand here. */
const PUZZLE_RATING = 1000;
const MOST_CHANGE = 32;
const LEAST_RATING = 100;

/**
 * As among chess players: a right answer lifts a beginner a lot and a master a little, a wrong one the
 * other way round.
 */
export function nextRating(rating: number, correct: boolean): number {
  const expected = 1 / (1 + 10 ** ((PUZZLE_RATING - rating) / 400));
  const change = MOST_CHANGE * ((correct ? 1 : 0) - expected);
  // Every answer counts for something.
  const whole = correct ? Math.max(1, Math.round(change)) : Math.min(-1, Math.round(change));
  return Math.max(LEAST_RATING, rating + whole);
}

/** The child's rating in chess puzzles. */
export const chessRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/chess/rating",
    answer: ({ child }): ChessRating => chessRating(child),
  },
  {
    method: "POST",
    path: "/kid/chess/rating",
    answer: ({ child, body, doneAt }): ChessRating => {
      const correct = flag(fields(body), "correct");
      markActive(child, doneAt);
      const record = chessRating(child);
      record.rating = nextRating(record.rating, correct);
      return record;
    },
  },
];
