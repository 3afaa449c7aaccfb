import { type KeyboardEvent, useCallback, useMemo, useState } from "react";
import { QuestionCard } from "../../card/QuestionCard.tsx";
import type { QuestionRecord, QuestionResponse } from "../../types.ts";
import type { CardLook } from "./practiceTheme.ts";
import type { GradeResult } from "./types.ts";
import { useVerdictInSight } from "./useVerdictInSight.ts";

interface AnswerCardProps {
  question: QuestionRecord;
  /** Null until it is graded. */
  result: GradeResult | null;
  look: CardLook;
  /** Takes a changed answer, or refuses it. */
  take: (response: QuestionResponse) => boolean;
  /** The child has typed an answer and pressed Enter. */
  onEnter: () => void;
}

/** The question with what its grading adds to it. */
export function explained(question: QuestionRecord, result: GradeResult): QuestionRecord {
  const { workingSteps, hint, feedback, teach } = result;
  const added = Object.entries({ workingSteps, hint, feedback, teach });
  return { ...question, ...Object.fromEntries(added.filter(([, value]) => value != null)) };
}

/** The question card with the child's answer: a key that is typed draws this alone. */
export function AnswerCard({ question, result, look, take, onEnter }: AnswerCardProps) {
  const [response, setResponse] = useState<QuestionResponse>(null);
  const change = useCallback(
    (next: QuestionResponse) => {
      if (take(next)) setResponse(next);
    },
    [take],
  );

  const card = useMemo(
    () => (
      <QuestionCard
        q={result ? explained(question, result) : question}
        value={response}
        onChange={change}
        revealed={!!result}
        correctAnswer={result?.answer ?? null}
        {...look}
      />
    ),
    [question, response, change, result, look],
  );

  const hearEnter = (event: KeyboardEvent) => {
    const isTyped = question.type === "fill" && event.target instanceof HTMLInputElement;
    if (event.key === "Enter" && isTyped && !event.isComposing && !result) onEnter();
  };

  const box = useVerdictInSight<HTMLDivElement>(result);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it hears the keys of the answer box
    <div ref={box} onKeyDown={hearEnter}>
      {card}
    </div>
  );
}
