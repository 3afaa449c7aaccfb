import { useCallback, useEffect, useRef, useState } from "react";
import type { QuestionRecord, QuestionResponse } from "../../types.ts";
import { answerChanged, pageSeen, startClock, timingOf } from "./questionClock.ts";
import type { AnswerTiming } from "./types.ts";

interface GivenAnswer extends AnswerTiming {
  response: QuestionResponse;
}

function isGiven(response: QuestionResponse): boolean {
  return response !== null && response !== "";
}

/**
 * Holds the child's answer to one question, and the time since the question arrived. The answer
 * changes at every key, so only the card keeps it as something to be drawn.
 */
export function useAnswer(question: QuestionRecord) {
  const [hasAnswer, setHasAnswer] = useState(false);
  const [arrival] = useState(() => startClock(Date.now(), document.hidden));
  const clock = useRef(arrival);
  const response = useRef<QuestionResponse>(null);
  const isHandedIn = useRef(false);

  useEffect(() => {
    const look = () => {
      clock.current = pageSeen(clock.current, Date.now(), document.hidden);
    };
    look();
    document.addEventListener("visibilitychange", look);
    return () => document.removeEventListener("visibilitychange", look);
  }, []);

  /** Takes a changed answer. False once it is handed in: the verdict will be about that one. */
  const take = useCallback(
    (next: QuestionResponse): boolean => {
      if (isHandedIn.current) return false;
      clock.current = answerChanged(clock.current, Date.now(), question, next);
      response.current = next;
      setHasAnswer(isGiven(next));
      return true;
    },
    [question],
  );

  /** Sends the answer, once at a time; when that fails, the child can change it and try again. */
  const handIn = async (send: (given: GivenAnswer) => Promise<void>) => {
    if (isHandedIn.current) return;
    isHandedIn.current = true;
    const timing = timingOf(clock.current, Date.now(), question);
    await send({ response: response.current, ...timing });
    isHandedIn.current = false;
  };

  return { hasAnswer, take, handIn };
}
