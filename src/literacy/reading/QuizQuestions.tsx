import { IconButton } from "../../core/design/Icon.tsx";
import { CARD, COLORS, GHOST_BUTTON, primaryButton } from "../../core/design/tokens.ts";
import { audioFirstOn, readOut, SAYS_TOUCHED } from "../../core/media/audioFirst.ts";
import { useTold } from "../../core/media/useTold.ts";
import { type QuizAnswers, withAnswer } from "./quizAnswers.ts";
import type { LibraryQuestion } from "./readingRecords.ts";

interface QuizQuestionsProps {
  questions: LibraryQuestion[];
  answers: QuizAnswers;
  onAnswers: (answers: QuizAnswers) => void;
  /** The ground of a chosen option. */
  color?: string;
  /** Says a question, for children who listen rather than read. */
  onHear?: (question: LibraryQuestion) => void;
  /** Nothing else is on the page: who cannot read yet hears the questions, one after each answer. */
  isAsking?: boolean;
}

const inWords = ({ q, options }: LibraryQuestion) => [q, ...options].join(". ");
const readQuestion = (question: LibraryQuestion) => readOut(inWords(question));

/** Questions with their options; a choice can be changed until the answers are sent. */
export function QuizQuestions(props: QuizQuestionsProps) {
  const { questions, answers, onAnswers, color = COLORS.teal } = props;
  const { onHear = audioFirstOn() ? readQuestion : undefined, isAsking = false } = props;
  const open = questions.find((_, i) => (answers[i] ?? null) === null);
  useTold(isAsking && open ? inWords(open) : undefined);
  return (
    <div style={{ display: "grid", gap: 12 }}>
      {questions.map((question, i) => {
        const { q, options } = question;
        return (
          <div key={q} role="group" aria-label={q} style={{ ...CARD, padding: 16 }}>
            <div style={{ display: "flex", gap: 10, marginBottom: 10 }}>
              <div style={{ flex: 1, fontSize: 17, fontWeight: 700, lineHeight: 1.4 }}>
                {`${i + 1}. ${q}`}
              </div>
              {onHear && (
                <IconButton
                  name="volume"
                  size={44}
                  label="Read the question aloud"
                  onClick={() => onHear(question)}
                />
              )}
            </div>
            <div {...(isAsking && SAYS_TOUCHED)} style={{ display: "grid", gap: 8 }}>
              {options.map((option, at) => {
                const isChosen = answers[i] === at;
                return (
                  <button
                    key={option}
                    type="button"
                    aria-pressed={isChosen}
                    onClick={() => onAnswers(withAnswer(answers, i, at))}
                    style={{
                      ...GHOST_BUTTON,
                      ...(isChosen && primaryButton(color)),
                      ...OPTION,
                      border: isChosen ? "1px solid transparent" : GHOST_BUTTON.border,
                    }}
                  >
                    {option}
                  </button>
                );
              })}
            </div>
          </div>
        );
      })}
    </div>
  );
}

/** The same size chosen or not, so that nothing moves under the finger. */
const OPTION = {
  justifyContent: "flex-start",
  minHeight: 48,
  padding: "10px 14px",
  textAlign: "left",
  fontSize: 16,
  fontWeight: 600,
  lineHeight: 1.4,
} as const;
