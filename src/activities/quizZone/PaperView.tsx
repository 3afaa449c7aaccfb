import { type CSSProperties, useEffect, useState } from "react";
import { useFreshStart } from "../../core/access/useFreshStart.ts";
import { apiRequest, errorText } from "../../core/api.ts";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { IconButton } from "../../core/design/Icon.tsx";
import { MessageBox } from "../../core/design/MessageBox.tsx";
import { PillToggle } from "../../core/design/PillToggle.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, touchPrimaryButton } from "../../core/design/tokens.ts";
import { audioFirstOn } from "../../core/media/audioFirst.ts";
import { speak, stopSpeaking } from "../../core/media/speech.ts";
import { GradeView } from "./GradeView.tsx";
import type { QuizGrade, ServerQuiz } from "./types.ts";

const QUESTION: CSSProperties = {
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  gap: 8,
  marginBottom: 12,
  fontSize: 16,
  fontWeight: 750,
  lineHeight: 1.4,
};

interface PaperViewProps {
  paper: ServerQuiz;
  back: () => void;
}

/** One paper: all its questions on a page, then what the back-end says of the answers. */
export function PaperView({ paper, back }: PaperViewProps) {
  const { id, emoji, topic, seed, questions } = paper;
  /** By question, the position of the chosen option. */
  const [chosen, setChosen] = useState<(number | null)[]>(() => questions.map(() => null));
  const [grade, setGrade] = useState<QuizGrade | null>(null);
  const [error, setError] = useState<string | null>(null);
  const start = useFreshStart<HTMLDivElement>();
  // Eight questions stand here at once, so that a child who cannot read yet chooses which to hear.
  const isHeard = audioFirstOn();
  useEffect(() => stopSpeaking, []);

  const check = async () => {
    setError(null);
    try {
      const body = { answers: chosen, seed };
      const path = `/quizzes/${encodeURIComponent(id)}/grade`;
      setGrade(await apiRequest<QuizGrade>("POST", path, body));
    } catch (failure) {
      setError(errorText(failure));
    }
  };

  const choose = (question: number, option: number) =>
    setChosen((before) => before.map((old, i) => (i === question ? option : old)));

  return (
    <ScreenFrame title={`${emoji} ${topic}`} theme="quiz" back={back}>
      {grade ? (
        <GradeView grade={grade} back={back} />
      ) : (
        <div ref={start} tabIndex={-1}>
          {questions.map(({ q, options }, i) => (
            <div
              key={i}
              role="group"
              aria-labelledby={`quiz-question-${i}`}
              style={{ ...CARD, marginBottom: 12, padding: 16 }}
            >
              <div style={QUESTION}>
                <span id={`quiz-question-${i}`}>
                  {i + 1}. {q}
                </span>
                {isHeard && (
                  <IconButton
                    name="volume"
                    size={44}
                    iconSize={18}
                    label={`Read question ${i + 1} aloud`}
                    onClick={() => speak(q, "en-GB", 0.9)}
                  />
                )}
              </div>
              <div style={{ display: "flex", flexWrap: "wrap", gap: 8 }}>
                {options.map((option, position) => (
                  <PillToggle
                    key={position}
                    on={chosen[i] === position}
                    onClick={() => choose(i, position)}
                  >
                    {option}
                  </PillToggle>
                ))}
              </div>
            </div>
          ))}
          <ActionButton
            act={check}
            disabled={chosen.includes(null)}
            style={{ ...touchPrimaryButton(), width: "100%", minHeight: 50, marginBottom: 14 }}
          >
            Check answers ✓
          </ActionButton>
          <MessageBox message={error === null ? null : { text: error, failed: true }} />
        </div>
      )}
    </ScreenFrame>
  );
}
