import { useEffect, useState } from "react";
import { FreshPart } from "../../../core/access/FreshPart.tsx";
import { ActionButton } from "../../../core/design/ActionButton.tsx";
import { MessageBox } from "../../../core/design/MessageBox.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  INK,
  touchPrimaryButton,
} from "../../../core/design/tokens.ts";
import { NarratedText, useNarration } from "../../../core/media/narration.tsx";
import { speak } from "../../../core/media/speech.ts";
import { Failure } from "../Failure.tsx";
import { PASSAGE_STYLE } from "../PassageText.tsx";
import { QuizQuestions } from "../QuizQuestions.tsx";
import { answersTo, isAnswered, type QuizAnswers } from "../quizAnswers.ts";
import { isPassed, type LibraryStory } from "../readingRecords.ts";
import { useGrading } from "../useGrading.ts";
import { verdictOf } from "./verdictOf.ts";

const STORY_QUIZ_SIZE = 4;

/** One story: it is told, and then the child is asked what they have heard. */
export function ToldStory({ story, onClose }: { story: LibraryStory; onClose: () => void }) {
  const { title, text } = story;
  const questions = story.questions.slice(0, STORY_QUIZ_SIZE);
  const hasQuiz = questions.length > 0;
  const { wordAt, playing, tokens, build, narrate, stop } = useNarration();
  /** How often it has been told. */
  const [telling, setTelling] = useState(1);
  const [isHeard, setHeard] = useState(false);
  const [answers, setAnswers] = useState<QuizAnswers>([]);
  const { result, failure, check, forget } = useGrading(story.id);

  useEffect(() => {
    if (isHeard) return undefined;
    build(text);
    const timer = setTimeout(() => narrate(text), telling === 1 ? 350 : 300);
    return () => clearTimeout(timer);
  }, [telling, isHeard]);

  const goToQuiz = () => {
    stop();
    setHeard(true);
  };
  const listenAgain = () => {
    forget();
    setAnswers([]);
    setHeard(false);
    setTelling(telling + 1);
  };

  const speechButton = (
    <button type="button" onClick={() => (playing ? stop() : narrate(text))} style={GHOST_BUTTON}>
      {playing ? "⏸ Stop" : "▶ Read"}
    </button>
  );
  return (
    <ScreenFrame
      title={`🎧 ${title}`}
      theme="story"
      back={onClose}
      right={!isHeard && speechButton}
    >
      {result ? (
        <FreshPart key="done" label="Result" isHeard>
          <MessageBox
            message={{ text: verdictOf(result) }}
            color={isPassed(result) ? COLORS.success : COLORS.warning}
          />
          <ul style={{ ...CARD, display: "grid", gap: 12, margin: 0, listStyle: "none" }}>
            {result.review.map(({ q, correct, answer }) => (
              <li key={q} style={{ lineHeight: 1.45 }}>
                {`${correct ? "✅" : "❌"} ${q}`}
                {!correct && <div style={{ color: INK.muted }}>{`Answer: ${answer}`}</div>}
              </li>
            ))}
          </ul>
          {!isPassed(result) && (
            <button type="button" onClick={listenAgain} style={{ ...GHOST_BUTTON, ...WIDE }}>
              ▶ Listen again
            </button>
          )}
          <button type="button" onClick={onClose} style={{ ...touchPrimaryButton(), ...WIDE }}>
            Pick another story →
          </button>
        </FreshPart>
      ) : isHeard ? (
        <FreshPart key="quiz" label="Listening check">
          <p style={{ margin: "0 0 12px" }}>Quick listen-check — tap the best answer. 👂</p>
          <QuizQuestions
            questions={questions}
            answers={answers}
            onAnswers={setAnswers}
            isAsking
            onHear={({ q, options }) => speak(`${q} ${options.join(". ")}`, "en-GB", 0.9)}
          />
          <ActionButton
            act={() => {
              stop();
              return check(answersTo(questions, answers));
            }}
            disabled={!isAnswered(questions, answers)}
            style={{ ...touchPrimaryButton(COLORS.teal), ...WIDE }}
          >
            Check my answers →
          </ActionButton>
          <Failure text={failure && "Couldn't check just now — try again."} />
        </FreshPart>
      ) : (
        <FreshPart key="listen" label={title}>
          <NarratedText tokens={tokens} wordAt={wordAt} text={text} style={PASSAGE_STYLE} />
          <button
            type="button"
            disabled={!hasQuiz}
            onClick={goToQuiz}
            style={{ ...touchPrimaryButton(), ...WIDE, opacity: hasQuiz ? 1 : 0.6 }}
          >
            {hasQuiz ? "Finished listening — check what you heard ✓" : "Finished listening ✓"}
          </button>
        </FreshPart>
      )}
    </ScreenFrame>
  );
}

const WIDE = { width: "100%", marginTop: 12 } as const;
