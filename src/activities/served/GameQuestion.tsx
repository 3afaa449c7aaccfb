import {
  type KeyboardEvent,
  type ReactNode,
  type RefObject,
  useEffect,
  useLayoutEffect,
} from "react";
import { themeFor } from "../../core/design/themes.ts";
import { QuestionCard } from "../../questions/card/QuestionCard.tsx";
import { explained } from "../../questions/sessions/practice/AnswerCard.tsx";
import type { GradeResult } from "../../questions/sessions/practice/types.ts";
import { useVerdictInSight } from "../../questions/sessions/practice/useVerdictInSight.ts";
import type { QuestionRecord, QuestionResponse } from "../../questions/types.ts";

interface GameQuestionProps {
  question: QuestionRecord;
  practiceId?: string;
  /** The id of the game's theme and of the card's look. */
  theme: string;
  response: QuestionResponse;
  onChange: (response: QuestionResponse) => void;
  /** What is shown of the answer's grading; null while the question is open. */
  verdict: GradeResult | null;
  /** The child has typed an answer and pressed Enter. */
  onEnter: () => void;
  /** The next question is on its way. Paler, the old one does not pass for it. */
  isOld?: boolean;
  /** The button that goes on from a verdict. */
  button?: RefObject<HTMLElement | null>;
  /** What stands under the card. */
  children: ReactNode;
}

/** A question as games show it: the next one can be answered at once, with finger or keys. */
export function GameQuestion(props: GameQuestionProps) {
  const { question, practiceId, theme, response, onChange, verdict, onEnter, button } = props;
  const { isOld = false } = props;
  const place = useVerdictInSight<HTMLElement>(verdict);

  // Who types goes on typing; who uses the keyboard begins at the new question.
  useLayoutEffect(() => {
    const field = place.current?.querySelector<HTMLElement>("input[type=text]");
    (field ?? place.current)?.focus({ preventScroll: true });
    window.scrollTo(0, 0);
  }, [question]);
  // Out of the answer box: the on-screen keyboard would hide the verdict.
  useEffect(() => {
    const isTyping = document.activeElement instanceof HTMLInputElement;
    if (verdict && isTyping) (button?.current ?? place.current)?.focus({ preventScroll: true });
  }, [verdict]);

  const hearEnter = (event: KeyboardEvent) => {
    const isTyped = question.type === "fill" && event.target instanceof HTMLInputElement;
    const isPressed = event.key === "Enter" && !event.repeat && !event.isComposing;
    if (isTyped && isPressed && !verdict) onEnter();
  };
  return (
    <section ref={place} tabIndex={-1} aria-label="Question">
      {/* biome-ignore lint/a11y/noStaticElementInteractions: it hears the keys of the answer box */}
      <div onKeyDown={hearEnter} aria-busy={isOld} style={isOld ? OLD : undefined}>
        <QuestionCard
          q={verdict ? explained(question, verdict) : question}
          value={response}
          onChange={onChange}
          revealed={!!verdict}
          correctAnswer={verdict?.answer ?? null}
          accent={themeFor(theme).accent}
          flavor={theme}
          practiceId={practiceId}
        />
      </div>
      {props.children}
    </section>
  );
}

/** After a moment: most questions are there before anybody sees it. */
const OLD = { opacity: 0.35, transition: "opacity 200ms 150ms" };
