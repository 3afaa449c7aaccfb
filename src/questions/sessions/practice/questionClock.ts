import { initialResponse } from "../../answers.ts";
import type { QuestionRecord, QuestionResponse } from "../../types.ts";
import type { AnswerTiming } from "./types.ts";

/** What is known about the time that a child spends on one question. */
interface QuestionClock {
  arrivedAt: number;
  /** Time that the page spent hidden, up to the last time that it was shown again. */
  hiddenMs: number;
  hiddenSince: number | null;
  firstActionMs: number | null;
  revisions: number;
}

export function startClock(now: number, isHidden: boolean): QuestionClock {
  return {
    arrivedAt: now,
    hiddenMs: 0,
    hiddenSince: isHidden ? now : null,
    firstActionMs: null,
    revisions: 0,
  };
}

function hiddenTime({ hiddenMs, hiddenSince }: QuestionClock, now: number): number {
  return hiddenMs + (hiddenSince === null ? 0 : now - hiddenSince);
}

/** Takes note that the page is hidden or shown. */
export function pageSeen(clock: QuestionClock, now: number, isHidden: boolean): QuestionClock {
  if (isHidden === (clock.hiddenSince !== null)) return clock;
  return { ...clock, hiddenMs: hiddenTime(clock, now), hiddenSince: isHidden ? now : null };
}

/** Milliseconds that the child could see the question. */
function visibleElapsed(clock: QuestionClock, now: number): number {
  return Math.max(0, Math.round(now - clock.arrivedAt - hiddenTime(clock, now)));
}

/** Takes note of a changed answer. */
export function answerChanged(
  clock: QuestionClock,
  now: number,
  question: QuestionRecord,
  response: QuestionResponse,
): QuestionClock {
  if (clock.firstActionMs !== null) return { ...clock, revisions: clock.revisions + 1 };
  // A view puts its empty answer in place by itself: the child has done nothing yet.
  if (JSON.stringify(response) === JSON.stringify(initialResponse(question))) return clock;
  return { ...clock, firstActionMs: visibleElapsed(clock, now) };
}

/** The timing of an answer that is given now. Typing changes an answer at every key: not counted. */
export function timingOf(
  clock: QuestionClock,
  now: number,
  { options }: QuestionRecord,
): AnswerTiming {
  return {
    elapsedMs: visibleElapsed(clock, now),
    ...(clock.firstActionMs === null ? {} : { firstActionMs: clock.firstActionMs }),
    ...(options?.length ? { revisions: clock.revisions } : {}),
  };
}
