import { type CSSProperties, useEffect, useState } from "react";
import { Arrived } from "../../../core/access/Arrived.tsx";
import { isDoubleTap } from "../../../core/access/doubleTap.ts";
import { apiRequest, errorText } from "../../../core/api.ts";
import { mixColor } from "../../../core/design/colour.ts";
import { COLORS, INK, RADII, touchPrimaryButton } from "../../../core/design/tokens.ts";
import { translate } from "../../../core/language.ts";
import { audioFirstOn, readOut } from "../../../core/media/audioFirst.ts";
import { useBusy } from "../../../core/useBusy.ts";
import { answerInWords } from "../../../questions/answerInWords.ts";
import { QuestionCard } from "../../../questions/card/QuestionCard.tsx";
import { READ_BY_A_PERSON } from "../../../questions/card/verdict.ts";
import { type MentorContext, WorkedSolution } from "../../../questions/solution/WorkedSolution.tsx";
import type { QuestionRecord, QuestionResponse } from "../../../questions/types.ts";
import type { AccessibilityNote } from "../../record/accessibilityNote.ts";
import { QUIET, STACK, TEXT } from "../slideStyles.ts";
import { useTakeOver } from "../useTakeOver.ts";
import { changed, gradedQuestion, isReady, type LessonGrade, OPEN } from "./checkAnswer.ts";
import { ScaffoldNote } from "./ScaffoldNote.tsx";

/** In sight as soon as there is an answer, however long the question is: a small child looks no further. */
const PINNED: CSSProperties = {
  position: "sticky",
  bottom: 0,
  zIndex: 5,
  padding: "10px 0 2px",
  background: `linear-gradient(transparent, ${COLORS.surface} 10px)`,
};

async function askWhy(context: MentorContext): Promise<string> {
  const { reply } = await apiRequest<{ reply?: string }>("POST", "/kid/mentor", { context });
  return reply ?? "";
}

function verdictBox(colour: string): CSSProperties {
  return {
    ...TEXT,
    padding: "12px 14px",
    background: mixColor(COLORS.surface, colour, 0.08),
    border: `1px solid ${mixColor(COLORS.surface, colour, 0.32)}`,
    borderRadius: RADII.md,
  };
}

function Verdict({ q, grade }: { q: QuestionRecord; grade: LessonGrade }) {
  const { correct, answer, awarded = 0 } = grade;
  const words = answerInWords(q, answer);
  const place = useTakeOver<HTMLDivElement>();
  useEffect(() => {
    if (audioFirstOn()) readOut(place.current?.textContent ?? "");
  }, []);
  return (
    <div ref={place} tabIndex={-1} style={verdictBox(correct ? COLORS.success : COLORS.warning)}>
      {correct ? (
        <b style={{ color: INK.success }}>✓ Correct — you've got it!</b>
      ) : (
        <>
          <b>{grade.undecided ? READ_BY_A_PERSON : "Not quite this time."}</b>
          {words && (
            <div>
              {grade.undecided ? "One good answer is" : "The answer was"} <b>{words}</b>.
            </div>
          )}
        </>
      )}
      {awarded > 0 && (
        <div style={{ fontWeight: 800, color: INK.warning }}>+{awarded} Glowbits ⭐</div>
      )}
    </div>
  );
}

interface CheckStepProps {
  check: QuestionRecord;
  /** What it is graded under; without it, it can only be thought about. */
  practiceId?: string;
  accent: string;
  flavor: string;
  onGraded: (correct: boolean) => void;
  /** Shown after a wrong answer. */
  scaffold: AccessibilityNote | null;
}

/** The question at the end of a lesson. */
export function CheckStep(props: CheckStepProps) {
  const { check, practiceId, accent, flavor, onGraded, scaffold } = props;
  const [answer, setAnswer] = useState(OPEN);
  const [grade, setGrade] = useState<LessonGrade | null>(null);
  const [error, setError] = useState("");
  const [checking, run] = useBusy();
  const q = grade ? gradedQuestion(check, grade) : check;
  const ready = isReady(answer);

  const change = (value: QuestionResponse) => {
    // What was sent stays as it is.
    if (!grade && !checking) setAnswer((before) => changed(before, value, check));
  };

  const submit = () =>
    run(async () => {
      setError("");
      try {
        const body = { practiceId, answer: answer.value };
        const reply = await apiRequest<LessonGrade>("POST", "/practice/grade", body);
        setGrade(reply);
        onGraded(!!reply.correct);
      } catch (failure) {
        setError(errorText(failure, "Couldn't check that just now."));
      }
    });

  return (
    <div style={STACK}>
      {/* A card inside the lesson's own: on a phone it needs the room beside the text. */}
      <div style={{ margin: "0 -10px" }}>
        <QuestionCard
          q={q}
          value={answer.value}
          onChange={change}
          revealed={false}
          accent={accent}
          flavor={flavor}
          practiceId={practiceId}
        />
      </div>
      {!practiceId && (
        <div style={QUIET}>Have a think — you'll meet one just like this in practice.</div>
      )}
      {practiceId && !grade && (
        <div style={ready ? PINNED : undefined}>
          <button
            type="button"
            disabled={checking || !ready}
            // It comes up where the child may have touched an option twice.
            onClick={(press) => void (isDoubleTap(press) || submit())}
            style={{
              ...touchPrimaryButton(accent),
              width: "100%",
              minHeight: 48,
              opacity: checking || !ready ? 0.55 : 1,
            }}
          >
            {checking ? "Checking…" : translate("check")}
          </button>
          {!ready && !checking && (
            <div style={{ ...QUIET, marginTop: 8, textAlign: "center" }}>
              Give your answer above, then check it.
            </div>
          )}
        </div>
      )}
      {grade && <Verdict q={check} grade={grade} />}
      <div aria-live="polite">
        <Arrived answer={error}>
          {error && <div style={{ ...TEXT, color: INK.danger }}>{error}</div>}
        </Arrived>
      </div>
      {grade && !grade.correct && (
        <>
          {scaffold && <ScaffoldNote note={scaffold} accent={accent} />}
          <WorkedSolution
            q={q}
            wrong={!grade.undecided}
            chosen={answer.value}
            practiceId={practiceId}
            askWhy={askWhy}
          />
        </>
      )}
    </div>
  );
}
