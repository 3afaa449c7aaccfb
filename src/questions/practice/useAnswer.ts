import { useCallback, useEffect, useRef, useState } from "react";
import type { QuestionRecord, QuestionResponse } from "../types.ts";
import { answerChanged, pageSeen, startClock, timingOf } from "./questionClock.ts";
import type { AnswerTiming } from "./types.ts";

export interface GivenAnswer extends AnswerTiming {
  response: QuestionResponse;
}

/** The child's answer to one question, and the time since the question arrived. */
export function useAnswer(question: QuestionRecord) {
  const [response, setResponse] = useState<QuestionResponse>(null);
  const [arrival] = useState(() => startClock(Date.now(), document.hidden));
  const clock = useRef(arrival);
  const isHandedIn = useRef(false);

  useEffect(() => {
    const look = () => {
      clock.current = pageSeen(clock.current, Date.now(), document.hidden);
    };
    look();
    document.addEventListener("visibilitychange", look);
    return () => document.removeEventListener("visibilitychange", look);
  }, []);

  const change = useCallback(
    (next: QuestionResponse) => {
      // The verdict will be about the answer that was handed in.
      if (isHandedIn.current) return;
      clock.current = answerChanged(clock.current, Date.now(), question, next);
      setResponse(next);
    },
    [question],
  );

  /** Sends the answer, once at a time; when that fails, the child can change it and try again. */
  const handIn = async (send: (given: GivenAnswer) => Promise<void>) => {
    if (isHandedIn.current) return;
    isHandedIn.current = true;
    await send({ response, ...timingOf(clock.current, Date.now(), question) });
    isHandedIn.current = false;
  };

  return { response, change, handIn };
}
