import { type CSSProperties, useEffect, useMemo, useRef, useState } from "react";
import { Icon } from "../../core/design/Icon.tsx";
import { CARD, COLORS, INK, RADII } from "../../core/design/tokens.ts";
import { audioFirstOn, readOut, SAYS_TOUCHED } from "../../core/media/audioFirst.ts";
import { answerInWords } from "../answerInWords.ts";
import { solutionOf } from "../solution/solution.ts";
import { WorkedSolution } from "../solution/WorkedSolution.tsx";
import type { QuestionRecord, QuestionResponse } from "../types.ts";
import { AnswerArea } from "./AnswerArea.tsx";
import { cardFlavour } from "./flavours.ts";
import { QuestionStem } from "./QuestionStem.tsx";
import { ReportQuestion } from "./ReportQuestion.tsx";
import { rem } from "./rem.ts";
import { SOFT } from "./softGrounds.ts";
import { useQuestionKey } from "./useQuestionKey.ts";
import { READ_BY_A_PERSON, verdictOn } from "./verdict.ts";

export interface QuestionCardProps {
  /** The question; once graded, with the grade reply's fields laid over it. */
  q: QuestionRecord;
  value: QuestionResponse;
  onChange: (response: QuestionResponse) => void;
  revealed: boolean;
  /** The answer to show; without one there is no verdict line. */
  correctAnswer?: string | null;
  accent?: string;
  flavor?: string;
  report?: boolean;
  practiceId?: string;
  surface?: string;
}

const SHAPE: CSSProperties = { position: "relative", overflow: "hidden" };

const VERDICT: CSSProperties = {
  display: "flex",
  alignItems: "flex-start",
  gap: 10,
  marginTop: 14,
  padding: "12px 14px",
  borderRadius: RADII.md,
  fontSize: rem(15),
  fontWeight: 600,
  lineHeight: 1.45,
  whiteSpace: "pre-line",
  overflowWrap: "anywhere",
};
const RIGHT: CSSProperties = { ...VERDICT, color: INK.success, background: SOFT.success };
const WRONG: CSSProperties = { ...VERDICT, color: INK.danger, background: SOFT.danger };

const OPEN: CSSProperties = { ...VERDICT, color: INK.primary, background: SOFT.primary };

const ANSWER: CSSProperties = { color: COLORS.text };
const LINES: CSSProperties = { ...ANSWER, display: "block" };

const LINE = {
  right: { style: RIGHT, icon: "check" },
  wrong: { style: WRONG, icon: "x" },
  part: { style: OPEN, icon: "pencil" },
  open: { style: OPEN, icon: "pencil" },
} as const;

function VerdictLine({ verdict, answer }: { verdict: keyof typeof LINE; answer: string }) {
  const { style, icon } = LINE[verdict];
  const shown = <b style={answer.includes("\n") ? LINES : ANSWER}>{answer}</b>;
  return (
    <div role="status" className={verdict === "right" ? "zq-pop" : undefined} style={style}>
      <Icon name={icon} size={20} stroke={2.6} />
      {verdict === "right" && "Correct! Nice one."}
      {verdict === "wrong" && <span>Correct answer: {shown}</span>}
      {verdict === "part" && <span>Good start! A full answer is: {shown}</span>}
      {verdict === "open" && (
        <span>
          {READ_BY_A_PERSON} Here is one good answer: {shown}
        </span>
      )}
    </div>
  );
}

/** Draws a question wherever a child answers one. */
export function QuestionCard(props: QuestionCardProps) {
  // The next question is a new card: its pieces, its report link and its entrance start afresh.
  return <Card key={useQuestionKey(props.q)} {...props} />;
}

/** Also while the question is still being read: who has found the answer need not hear it out. */
const SPOKEN = { ...SAYS_TOUCHED, style: { display: "contents" } };

function Card(props: QuestionCardProps) {
  const { q, value, onChange, revealed, correctAnswer, flavor, report = true } = props;
  const { accent = COLORS.primary, practiceId, surface = flavor ?? "practice" } = props;
  const flavour = cardFlavour(flavor);
  const style = useMemo(() => ({ ...CARD, ...SHAPE, ...flavour.card }), [flavour]);
  const verdict = revealed ? verdictOn(q, value, correctAnswer) : null;
  // The explanation is drawn a frame later: on a cheap phone the verdict is there sooner.
  const [explains, setExplains] = useState(false);
  useEffect(() => setExplains(revealed), [revealed]);
  const told = useRef<HTMLDivElement>(null);
  const wasOpen = useRef(!revealed);
  useEffect(() => {
    // In a list of answered questions all would speak at once.
    if (!verdict || !wasOpen.current || !audioFirstOn()) return;
    const isWrong = verdict !== "right";
    const hint = isWrong ? solutionOf(q, isWrong, value).hint : null;
    readOut([told.current?.textContent, hint].filter(Boolean).join(". "));
  }, [verdict]);
  return (
    <div className="zq-qcard" style={style}>
      <QuestionStem q={q} accent={accent} flavor={flavor} />
      <div {...SPOKEN}>
        <AnswerArea
          q={q}
          value={value}
          onChange={onChange}
          revealed={revealed}
          correctAnswer={correctAnswer}
          verdict={verdict}
          accent={accent}
          flavour={flavour}
        />
      </div>
      {/* Screen readers speak only what changes inside a region that was there before. */}
      <div ref={told} aria-live="polite" aria-atomic="true">
        {verdict && (
          <VerdictLine verdict={verdict} answer={answerInWords(q, correctAnswer ?? "", "\n")} />
        )}
      </div>
      {revealed && explains && (
        <WorkedSolution q={q} wrong={!!verdict && verdict !== "right"} chosen={value} />
      )}
      {report && (
        <ReportQuestion
          q={q}
          practiceId={practiceId}
          answer={value}
          surface={surface}
          ink={flavour.quietInk}
        />
      )}
    </div>
  );
}
