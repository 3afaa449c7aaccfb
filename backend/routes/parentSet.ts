import type { DeckEntry, FlashDeck } from "../../src/activities/flashcards/types.ts";
import type { ReadingLogEntry } from "../../src/activities/readingLog/types.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { decksFor } from "../content/decks.ts";
import { fields, optionalText, text, whole } from "../core/check.ts";
import { notFound } from "../core/http.ts";
import type { Call, Route } from "../core/router.ts";
import { choreList, completeChore } from "../learner/chores.ts";
import { letParentsAnswer } from "../learner/parentsAnswer.ts";
import { logReading, readingLog } from "../learner/readingLog.ts";
import { earnBestOfDay } from "../rewards/bestOfDay.ts";
import { isOwnPhoto } from "./uploads.ts";

const POINTS_A_DECK = 8;

function needDeck({ child, region, params }: Call): FlashDeck {
  const deck = decksFor(child.yearGroup).find(({ id }) => id === params.id);
  if (!deck) throw notFound("This deck");
  return inWordsOf(region, deck);
}

/** What parents and teachers set for a child: chores, the reading log and decks of flashcards. */
export const parentSetRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/chores",
    answer: ({ child, region, now }) => {
      letParentsAnswer(child, now);
      return inWordsOf(region, choreList(child, now));
    },
  },
  {
    method: "POST",
    path: "/kid/chores/:id/complete",
    answer: ({ child, params, body, now }) => {
      const photoUrl = optionalText(fields(body), "photoUrl");
      if (photoUrl && !isOwnPhoto(child, photoUrl)) throw notFound("This photo");
      letParentsAnswer(child, now);
      return completeChore(child, params.id as string, photoUrl, now);
    },
  },
  {
    method: "GET",
    path: "/kid/reading",
    answer: ({ child, now }): ReadingLogEntry[] => {
      letParentsAnswer(child, now);
      return readingLog(child).map(({ id, title, minutes, promised, status }) => ({
        id,
        title,
        minutes,
        points: promised,
        status,
      }));
    },
  },
  {
    method: "POST",
    path: "/kid/reading",
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      logReading(child, text(given, "title", 400), whole(given, "minutes", 0, 24 * 60), doneAt);
    },
  },
  {
    method: "GET",
    path: "/kid/decks",
    answer: ({ child, region }): DeckEntry[] =>
      inWordsOf(
        region,
        decksFor(child.yearGroup).map(({ id, title, cards }) => ({
          id,
          title,
          cards: cards.length,
        })),
      ),
  },
  {
    method: "GET",
    path: "/kid/decks/:id",
    answer: needDeck,
  },
  {
    method: "POST",
    path: "/kid/decks/:id/complete",
    answer: (call) => {
      const { id, title } = needDeck(call);
      const reward = { what: `deck ${id}`, points: POINTS_A_DECK, reason: title };
      return { awarded: earnBestOfDay(call.child, reward, call.doneAt) };
    },
  },
];
