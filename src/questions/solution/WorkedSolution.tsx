import { type CSSProperties, useMemo, useState } from "react";
import { COLORS, INK } from "../../core/design/tokens.ts";
import { SOFT } from "../card/softGrounds.ts";
import { useQuestionKey } from "../card/useQuestionKey.ts";
import type { QuestionRecord, QuestionResponse } from "../types.ts";
import { TeachVisual } from "../visuals/TeachVisual.tsx";
import { examplePath } from "./anotherExample.ts";
import { CalcChip } from "./CalcChip.tsx";
import { CoachOffer } from "./CoachOffer.tsx";
import { ExamNotes } from "./ExamNotes.tsx";
import { ExampleOffer } from "./ExampleOffer.tsx";
import { hasReelSource } from "./explainReels.ts";
import { ReelOffer } from "./ReelOffer.tsx";
import { SolutionSteps } from "./SolutionSteps.tsx";
import { StepMotion } from "./StepMotion.tsx";
import { solutionOf } from "./solution.ts";
import { BOX, HEADING, LABEL, MAIN_BUTTON, PAGE, STACK } from "./solutionStyles.ts";
import type { DisplayStep } from "./teachSteps.ts";

/** What the Coach is told about a wrong answer. */
export interface MentorContext {
  questionText: string;
  yourAnswer: unknown;
  correctAnswer: unknown;
  feedback: string | null;
  workingSteps: string[];
  misconceptionId: string | null;
  subject: string | null;
  skillLabel: string | null;
  topicLabel: string | null;
}

interface WorkedSolutionProps {
  q: QuestionRecord;
  wrong: boolean;
  chosen: QuestionResponse;
  /** Posts to the Coach and gives the reply's text; offers the Coach when given. */
  askWhy?: (context: MentorContext) => Promise<string>;
  practiceId?: string;
  examQuestionId?: string;
  struggling?: boolean;
}

function mentorContext(
  q: QuestionRecord,
  chosen: QuestionResponse,
  feedback: string | null,
): MentorContext {
  return {
    questionText: typeof q.question === "string" ? q.question : "",
    yourAnswer: chosen,
    correctAnswer: q.correctAnswer ?? q.answer,
    feedback,
    workingSteps: Array.isArray(q.workingSteps) ? q.workingSteps : [],
    misconceptionId: q.misconceptionId ?? null,
    subject: q.subject ?? null,
    skillLabel: q.skillLabel ?? q.label ?? null,
    topicLabel: q.topicLabel ?? null,
  };
}

const SOLUTION: CSSProperties = { ...STACK, marginTop: 14 };

/** The method, one step at a time: each waits until the child asks for it. */
function StepByStep(props: { steps: DisplayStep[]; shown: number; onNext: () => void }) {
  const { steps, shown, onNext } = props;
  return (
    <div style={PAGE}>
      <div aria-live="polite" style={STACK}>
        <h3 style={HEADING}>Worked solution</h3>
        {shown > 0 && (
          <>
            <StepMotion />
            <SolutionSteps
              steps={steps.slice(0, shown)}
              calc={(text, newest) => <CalcChip calc={text} fresh={newest} />}
            />
          </>
        )}
      </div>
      {shown < steps.length && (
        <button type="button" onClick={onNext} style={MAIN_BUTTON}>
          {shown === 0 ? "Show me how →" : `Next step (${shown}/${steps.length}) →`}
        </button>
      )}
    </div>
  );
}

/** What a child sees under a graded question. */
export function WorkedSolution(props: WorkedSolutionProps) {
  // The next question starts with no step shown, and replies for the last one find nobody home.
  return <Solution key={useQuestionKey(props.q)} {...props} />;
}

function Solution(props: WorkedSolutionProps) {
  const { q, wrong, chosen, askWhy, practiceId, examQuestionId, struggling = false } = props;
  const [shown, setShown] = useState(0);
  const { hint, rule, concept, visual, steps, exam } = useMemo(
    () => solutionOf(q, wrong, chosen),
    [q, wrong, chosen],
  );
  const allShown = shown >= steps.length;
  const example = examplePath(q);
  const hasReel = !!(practiceId || examQuestionId) && hasReelSource(q);
  const coach = wrong && askWhy;
  const teaches = steps.length > 0 || rule || concept || visual || coach;
  // The hint is only said after a wrong answer; after a right one it can still stand for an offer.
  if (!teaches && !(hint && (wrong || hasReel || example || exam))) return null;

  return (
    <section aria-label="Explanation" style={SOLUTION}>
      {wrong && hint && <div style={{ ...BOX, background: SOFT.warning }}>💡 {hint}</div>}
      {hasReel && (
        <ReelOffer
          practiceId={practiceId}
          examQuestionId={examQuestionId}
          chosen={wrong ? chosen : null}
        />
      )}
      {coach && (
        <CoachOffer ask={() => coach(mentorContext(q, chosen, hint))} struggling={struggling} />
      )}
      {rule && (
        <div style={{ ...BOX, background: SOFT.teal }}>
          <div style={{ ...LABEL, color: INK.teal }}>Rule</div>
          {rule}
        </div>
      )}
      {concept && (
        <div style={{ ...BOX, background: SOFT.primary }}>
          <div style={{ ...LABEL, color: INK.primary }}>Why</div>
          {concept}
        </div>
      )}
      {visual && <TeachVisual visual={visual} accent={COLORS.teal} />}
      {steps.length > 0 && (
        <StepByStep steps={steps} shown={shown} onNext={() => setShown(shown + 1)} />
      )}
      {allShown && example && <ExampleOffer path={example} />}
      {allShown && exam && <ExamNotes exam={exam} />}
    </section>
  );
}
