import { Arrived } from "../../core/access/Arrived.tsx";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, INK, INPUT, TYPE_SCALE, touchPrimaryButton } from "../../core/design/tokens.ts";
import { ReportQuestion } from "../../questions/card/ReportQuestion.tsx";
import { countWords } from "./countWords.ts";
import { ExamMarks } from "./ExamMarks.tsx";
import { NotKept } from "./NotKept.tsx";
import { useExam } from "./useExam.ts";

const FEWEST_WORDS = 5;

/** A written question as in an exam, marked point by point. */
export function ExamQuestion({ back }: { back: () => void }) {
  const exam = useExam();
  const { served, error } = exam;
  const marks = served?.question.marks;
  return (
    <ScreenFrame
      title="📄 Exam-style question"
      theme="story"
      back={back}
      right={marks && <b>{`${marks} marks`}</b>}
    >
      {served ? (
        <FreshPart key={served.practiceId} label="Question">
          <AskedQuestion {...exam} served={served} />
        </FreshPart>
      ) : error ? (
        <div role="alert" style={CARD}>
          <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.heading, margin: "0 0 8px" }}>
            Nothing to write about just yet
          </div>
          <p style={{ margin: 0, lineHeight: 1.5 }}>{error}</p>
        </div>
      ) : (
        <p role="status" style={{ margin: "32px 2px", textAlign: "center", color: INK.muted }}>
          Finding a question…
        </p>
      )}
    </ScreenFrame>
  );
}

type AskedProps = ReturnType<typeof useExam> & {
  served: NonNullable<ReturnType<typeof useExam>["served"]>;
};

function AskedQuestion({
  served,
  answer,
  isKept,
  setAnswer,
  grade,
  error,
  busy,
  load,
  submit,
}: AskedProps) {
  const { passage, question, guidance, marks, minWords, skillId } = served.question;
  const words = countWords(answer);
  const isReady = !busy && words >= FEWEST_WORDS;
  return (
    <>
      {passage && (
        <div style={{ ...CARD, ...READING, marginBottom: 12, whiteSpace: "pre-wrap" }}>
          {passage}
        </div>
      )}
      <div style={{ ...CARD, ...READING, fontWeight: 750 }}>{question}</div>
      {guidance && <p style={{ margin: "10px 2px 0", lineHeight: 1.5 }}>{`💡 ${guidance}`}</p>}
      <div style={{ marginTop: 12 }}>
        <NotKept isKept={isKept} />
      </div>
      <textarea
        aria-label="Your answer"
        placeholder="Write your answer here…"
        rows={12}
        value={answer}
        readOnly={grade !== null || busy}
        onChange={({ currentTarget }) => setAnswer(currentTarget.value)}
        style={{ ...INPUT, fontSize: 17, lineHeight: 1.6, resize: "vertical" }}
      />
      <div style={COUNTS}>
        <span>{`${words} words${minWords ? ` · aim for at least ${minWords}` : ""}`}</span>
        {marks && <span>{`${marks}-mark question`}</span>}
      </div>
      {!grade && (
        <button
          type="button"
          // Not disabled while it is marked, which would lose the focus.
          disabled={!busy && !isReady}
          aria-busy={busy}
          onClick={() => isReady && submit()}
          style={{
            ...touchPrimaryButton(),
            width: "100%",
            ...(!isReady && { opacity: 0.55, cursor: "default" }),
          }}
        >
          {busy && words > 0 ? "Marking…" : "Submit my answer ✓"}
        </button>
      )}
      <Arrived answer={error}>
        <p role="alert" style={{ margin: error ? "12px 2px" : 0, color: INK.danger }}>
          {error}
        </p>
      </Arrived>
      {grade && <ExamMarks grade={grade} busy={busy} onNext={load} />}
      <ReportQuestion
        q={{ question, _skillId: skillId }}
        practiceId={served.practiceId}
        answer={answer}
        surface="free-text"
      />
    </>
  );
}

const READING = { fontSize: 17, lineHeight: 1.6 } as const;

const COUNTS = {
  display: "flex",
  flexWrap: "wrap",
  justifyContent: "space-between",
  gap: "2px 12px",
  margin: "6px 2px 12px",
  color: INK.muted,
  fontSize: 14,
} as const;
