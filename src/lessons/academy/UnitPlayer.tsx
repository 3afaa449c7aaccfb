import { useEffect, useState } from "react";
import type { AcademyCourse } from "../../core/dataFiles.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import {
  CARD,
  GHOST_BUTTON,
  INK,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import type { LearnAttemptItem } from "../../core/progress.ts";
import { courseTheme, isPassed, unitQuestions } from "./courseRules.ts";
import { QuizRun } from "./QuizRun.tsx";

interface UnitPlayerProps {
  course: AcademyCourse;
  position: number;
  /** Back to the list of units. */
  back: () => void;
  openUnit: (position: number) => void;
  /** Logs the answers and keeps a pass; settles once that is sent. */
  onFinish: (log: LearnAttemptItem[], passed: boolean) => Promise<void>;
}

type Phase = "cards" | "quiz" | { right: number; passed: boolean };

/** One unit: its cards, its quiz, its result. */
export function UnitPlayer({ course, position, back, openUnit, onFinish }: UnitPlayerProps) {
  const unit = course.units[position]!;
  const [phase, setPhase] = useState<Phase>("cards");
  const theme = courseTheme(course);
  const title = `${unit.emoji} ${unit.title}`;

  const finish = async (log: LearnAttemptItem[]) => {
    const right = log.filter((item) => item.correct).length;
    const passed = isPassed(right, unit.quiz.length);
    await onFinish(log, passed);
    setPhase({ right, passed });
  };

  if (phase === "cards") {
    const toQuiz = () => (unit.quiz.length > 0 ? setPhase("quiz") : finish([]));
    return <Cards title={title} theme={theme} cards={unit.cards} back={back} toQuiz={toQuiz} />;
  }
  if (phase === "quiz") {
    return (
      <QuizRun
        title={`${unit.emoji} Quiz`}
        theme={theme}
        questions={unitQuestions(unit)}
        finishLabel="Finish unit"
        back={back}
        onFinish={finish}
      />
    );
  }
  const score = `${phase.right}/${unit.quiz.length}`;
  const hasNext = position + 1 < course.units.length;
  return (
    <ScreenFrame title={title} theme={theme} back={back}>
      <div role="status" style={{ ...CARD, textAlign: "center", padding: "32px 20px" }}>
        <div aria-hidden="true" style={{ fontSize: 56 }}>
          {phase.passed ? "🎉" : "💪"}
        </div>
        <p
          style={{
            ...TYPE_SCALE.title,
            margin: "10px 0",
            color: phase.passed ? INK.success : INK.warning,
          }}
        >
          {phase.passed ? `Unit mastered! ${score}` : `Keep practising! ${score}`}
        </p>
        {!phase.passed && <p>Score 60%+ to master this unit. Review the lessons and try again.</p>}
        <div style={BUTTONS}>
          {phase.passed && (
            <button type="button" onClick={back} style={GHOST_BUTTON}>
              Back to units
            </button>
          )}
          {phase.passed && hasNext && (
            <button
              type="button"
              onClick={() => openUnit(position + 1)}
              style={touchPrimaryButton()}
            >
              Next unit →
            </button>
          )}
          {!phase.passed && (
            <button type="button" onClick={() => setPhase("cards")} style={touchPrimaryButton()}>
              Try again →
            </button>
          )}
        </div>
      </div>
    </ScreenFrame>
  );
}

const BUTTONS = { display: "flex", flexWrap: "wrap", justifyContent: "center", gap: 10 } as const;

interface CardsProps {
  title: string;
  theme: string;
  cards: { heading: string; text: string }[];
  back: () => void;
  toQuiz: () => void;
}

function Cards({ title, theme, cards, back, toQuiz }: CardsProps) {
  const [at, setAt] = useState(0);
  // "Next" stands below the words: the page would show the end of the next card first.
  useEffect(() => window.scrollTo(0, 0), [at]);
  const card = cards[at];
  const isLast = at + 1 >= cards.length;
  return (
    <ScreenFrame
      title={title}
      theme={theme}
      back={back}
      right={cards.length > 0 && <strong>{`${at + 1}/${cards.length}`}</strong>}
    >
      {card && (
        <section key={at} className="fade-up" aria-live="polite" style={{ ...CARD, padding: 24 }}>
          <h2 style={{ ...TYPE_SCALE.title, margin: "0 0 12px" }}>{card.heading}</h2>
          <p style={{ margin: 0, fontSize: 17, lineHeight: 1.65 }}>{card.text}</p>
        </section>
      )}
      <div style={{ display: "flex", gap: 10, marginTop: 16 }}>
        {at > 0 && (
          <button type="button" onClick={() => setAt(at - 1)} style={GHOST_BUTTON}>
            ← Back
          </button>
        )}
        <button
          type="button"
          onClick={() => (isLast ? toQuiz() : setAt(at + 1))}
          style={{ ...touchPrimaryButton(), flex: 1 }}
        >
          {isLast ? "Take the quiz →" : "Next →"}
        </button>
      </div>
    </ScreenFrame>
  );
}
