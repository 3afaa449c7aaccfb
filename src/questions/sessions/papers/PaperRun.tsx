import { type CSSProperties, useEffect, useRef } from "react";
import { isDoubleTap } from "../../../core/access/doubleTap.ts";
import { Icon } from "../../../core/design/Icon.tsx";
import { ScreenFrame } from "../../../core/design/ScreenFrame.tsx";
import { themeFor } from "../../../core/design/themes.ts";
import { COLORS, GHOST_BUTTON, INK, primaryButton, RADII } from "../../../core/design/tokens.ts";
import { useNoReload } from "../../../core/lazyScreen.tsx";
import { percentOf } from "../../../core/numbers.ts";
import { fetchAhead } from "../../card/fetchAhead.ts";
import { QuestionCard } from "../../card/QuestionCard.tsx";
import { PINNED } from "../practice/MainButton.tsx";
import { Countdown } from "./Countdown.tsx";
import { NegativeMarkingNote } from "./NegativeMarkingNote.tsx";
import { QuestionMap } from "./QuestionMap.tsx";
import { isAnswered, type Sitting } from "./session.ts";
import { TimeUp } from "./TimeUp.tsx";
import type { TestMode, TestReport } from "./types.ts";
import { usePaper } from "./usePaper.ts";
import { WorkingBox } from "./WorkingBox.tsx";
import { marksLabel } from "./words.ts";

/** The names of papers are long, and the time stands beside them. */
const TITLE: CSSProperties = { whiteSpace: "normal", hyphens: "auto", fontSize: 17 };
const BUTTONS: CSSProperties = { ...PINNED, display: "flex", gap: 10 };
const BUTTON: CSSProperties = { flex: 1, minHeight: 52, fontSize: 16 };

interface PaperRunProps {
  sitting: Sitting;
  mode: TestMode;
  back: () => void;
  onMarked: (report: TestReport) => void;
  onLost: (error: string) => void;
}

/** What there is to see to before the paper goes. */
function reviewWords(open: number, costsMarks: boolean): string {
  if (open === 0) return "Every question has an answer. Look back at any of them, or submit.";
  const words = `Before you submit: ${open} ${open === 1 ? "question has" : "questions have"} no answer yet.`;
  return costsMarks ? `${words} A blank costs you nothing.` : words;
}

/** The paper while it is being sat. */
export function PaperRun({ sitting, mode, back, onMarked, onLost }: PaperRunProps) {
  useNoReload();
  const sat = usePaper({ sitting, onMarked, onLost });
  const { paper, place, answers, question, isTimeUp, busy, error } = sat;
  const { questions, label, negative } = paper;
  const { accent } = themeFor(mode);
  const start = useRef<HTMLElement>(null);

  useEffect(() => fetchAhead(questions), [paper.examId]);

  useEffect(() => {
    // The next question begins at its top, for the eye as for the keyboard.
    start.current?.focus({ preventScroll: true });
    window.scrollTo(0, 0);
  }, [place]);

  const isLast = place === questions.length - 1;
  const answered = questions.map((each) => isAnswered(each, answers));
  const open = answered.filter((isDone) => !isDone).length;
  const map = (title: string) => (
    <QuestionMap answered={answered} place={place} onGo={sat.goTo} accent={accent} title={title} />
  );
  return (
    <ScreenFrame
      theme={mode}
      title={<span style={TITLE}>{label || "Test in progress"}</span>}
      subtitle="All saved"
      back={back}
      right={
        <Countdown
          deadline={sat.deadline}
          onTimeUp={sat.endTime}
          question={place + 1}
          questions={questions.length}
        />
      }
    >
      {isTimeUp ? (
        <TimeUp busy={busy} error={error} onHandIn={sat.handIn} />
      ) : (
        <section
          ref={start}
          tabIndex={-1}
          aria-label={`Question ${place + 1} of ${questions.length}`}
        >
          <Progress percent={percentOf(place + 1, questions.length)} color={accent} />
          {question.section && (
            <p style={{ margin: "0 0 10px", textAlign: "right", fontSize: 14, color: INK.muted }}>
              {question.section}
              {question.marks ? ` · ${marksLabel(question.marks)}` : ""}
            </p>
          )}
          <NegativeMarkingNote neg={negative} compact />
          <QuestionCard
            q={question}
            value={answers[question.questionId] ?? null}
            onChange={sat.answer}
            revealed={false}
            accent={accent}
            flavor={mode}
          />
          {(question.marks ?? 0) >= 2 && (
            <WorkingBox
              key={question.questionId}
              start={sat.working[question.questionId] ?? ""}
              onWrite={sat.write}
              onLeave={sat.tellWorking}
            />
          )}
          {isLast && map(reviewWords(open, !!negative))}
          <PaperButtons
            isFirst={place === 0}
            isLast={isLast}
            busy={busy}
            accent={accent}
            goBack={() => sat.goTo(place - 1)}
            goOn={() => (isLast ? sat.handIn() : sat.goTo(place + 1))}
          />
          {error && (
            <p role="alert" style={{ margin: "12px 0 0", textAlign: "center", color: INK.danger }}>
              {error} Your answers are safe on this device.
            </p>
          )}
          {!isLast && map(`${questions.length - open} of ${questions.length} answered`)}
        </section>
      )}
    </ScreenFrame>
  );
}

interface PaperButtonsProps {
  isFirst: boolean;
  isLast: boolean;
  busy: boolean;
  accent: string;
  goBack: () => void;
  /** To the next question; from the last one the paper is handed in. */
  goOn: () => void;
}

function PaperButtons({ isFirst, isLast, busy, accent, goBack, goOn }: PaperButtonsProps) {
  return (
    // Nobody submits past the word on what is still open.
    <div
      className={isLast ? undefined : "zq-pinned"}
      style={{ ...BUTTONS, position: isLast ? "static" : "sticky" }}
    >
      {!isFirst && (
        <button type="button" onClick={goBack} style={{ ...GHOST_BUTTON, ...BUTTON }}>
          <Icon name="arrowLeft" />
          Back
        </button>
      )}
      <button
        type="button"
        aria-busy={busy}
        onClick={(press) => {
          if (!isDoubleTap(press)) goOn();
        }}
        style={{
          ...primaryButton(isLast ? COLORS.success : accent),
          ...BUTTON,
          flex: 2,
          opacity: busy ? 0.7 : 1,
        }}
      >
        {isLast ? (
          <>
            <Icon name="check" />
            Submit test
          </>
        ) : (
          <>
            Next
            <Icon name="arrowRight" />
          </>
        )}
      </button>
    </div>
  );
}

function Progress({ percent, color }: { percent: number; color: string }) {
  return (
    <div
      aria-hidden="true"
      style={{
        height: 6,
        marginBottom: 14,
        overflow: "hidden",
        borderRadius: RADII.pill,
        background: COLORS.border,
      }}
    >
      <div style={{ width: `${percent}%`, height: "100%", background: color }} />
    </div>
  );
}
