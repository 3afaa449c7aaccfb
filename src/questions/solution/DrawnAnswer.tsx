import { COLORS } from "../../core/design/tokens.ts";
import { answerAsResponse } from "../answers.ts";
import { Drawable } from "../card/Drawable.tsx";
import { isInteractive } from "../interactions/payload.ts";
import { QuestionInteraction } from "../interactions/QuestionInteraction.tsx";
import type { QuestionRecord, QuestionResponse } from "../types.ts";

interface DrawnAnswerProps {
  /** With its answer. */
  q: QuestionRecord;
  /** What the child answered; without it the right answer is drawn. */
  given?: QuestionResponse;
}

function rightAnswer(q: QuestionRecord): QuestionResponse {
  // The line shows by itself where the answer is, and would call this one the child's.
  if (q.type === "number-line") return null;
  return q.type === "hottext" ? String(q.answer).split("|") : answerAsResponse(q);
}

/** Words to click, shapes to shade, things to sort: such an answer says little unless it is seen. */
export function DrawnAnswer({ q, given = null }: DrawnAnswerProps) {
  if (q.answer === undefined || !isInteractive(q.type) || q.type === "free-text") return null;
  return (
    <Drawable otherwise={null}>
      <QuestionInteraction
        q={q}
        selected={given ?? rightAnswer(q)}
        setSelected={() => {}}
        revealed
        colors={COLORS}
      />
    </Drawable>
  );
}
