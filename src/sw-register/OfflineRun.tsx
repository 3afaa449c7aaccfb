import { type CSSProperties, useEffect, useRef, useState } from "react";
import {
  COLORS,
  GHOST_BUTTON,
  INK,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../core/design/tokens.ts";
import { skillForLabel } from "./offlinePack.ts";
import { queueOfflineAttempt, queueOfflineComplete } from "./queue.ts";
import { useOfflineStatus } from "./status.ts";
import type { PackItem } from "./types.ts";
import { answers } from "./words.ts";

const newRunId = () =>
  `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 8).padEnd(6, "0")}`;

/** Keeps an answer until it can be sent. */
async function keepAnswer(item: PackItem, correct: boolean, answerGiven: string): Promise<void> {
  const { topic, subject } = await skillForLabel(item.skill);
  const { question, type: format } = item;
  const difficulty = "easy";
  await queueOfflineAttempt({ topic, subject, question, correct, difficulty, format, answerGiven });
}

interface OfflineRunProps {
  items: PackItem[];
  onDone: () => void;
}

/** One go through the pack. */
export function OfflineRun({ items, onDone }: OfflineRunProps) {
  const { online, queued } = useOfflineStatus();
  const [runId] = useState(newRunId);
  const [position, setPosition] = useState(0);
  const [revealed, setRevealed] = useState(false);
  const [score, setScore] = useState(0);
  const [given, setGiven] = useState("");
  const [notKept, setNotKept] = useState(0);
  const top = useRef<HTMLDivElement>(null);
  const item = items[position];

  // The button that brought the child here is gone: the keyboard goes on from the new question.
  useEffect(() => top.current?.focus(), [position]);

  const warning = notKept > 0 && (
    <p role="alert" style={{ margin: "10px 0 0", color: INK.danger }}>
      {answers(notKept)} could not be saved. This device may be full.
    </p>
  );

  if (!item) {
    const finish = () => {
      queueOfflineComplete(runId).catch(() => {});
      onDone();
    };
    return (
      <div ref={top} tabIndex={-1} style={{ textAlign: "center" }}>
        <div style={CAPTION}>Offline practice</div>
        <div aria-hidden="true" style={{ fontSize: 44 }}>
          🎉
        </div>
        <div style={{ ...TYPE_SCALE.display, color: INK.success }}>
          {score}/{items.length}
        </div>
        <p style={{ margin: "8px 0 14px" }}>
          {online
            ? "Sending your work now…"
            : `Saved on this device — ${answers(queued)} will send when you're back online.`}
        </p>
        {warning}
        <button type="button" onClick={finish} style={{ ...touchPrimaryButton(), width: "100%" }}>
          Done
        </button>
      </div>
    );
  }

  const options = item.options?.map(String) ?? null;
  const right = String(item.answer);
  const isChoice = !!options && (item.type === "mcq" || item.type === "binary");

  const answer = (correct: boolean, text: string) => {
    if (correct) setScore(score + 1);
    setRevealed(true);
    setGiven(text);
    keepAnswer(item, correct, text).catch(() => setNotKept((count) => count + 1));
  };
  const next = () => {
    setRevealed(false);
    setPosition(position + 1);
  };
  const mark = (correct: boolean) => {
    answer(correct, correct ? "self:right" : "self:wrong");
    next();
  };

  return (
    <div ref={top} tabIndex={-1}>
      <div style={CAPTION}>
        Offline practice · {position + 1}/{items.length}
        {!online && <span style={{ color: INK.warning }}> · offline, saving</span>}
      </div>
      <div style={{ marginTop: 8, fontSize: 12.5, color: INK.muted }}>{item.skill}</div>
      <div style={{ ...TYPE_SCALE.heading, margin: "2px 0 12px", whiteSpace: "pre-line" }}>
        {item.question}
      </div>
      {options?.map((option) => {
        const isGiven = isChoice && option === given;
        const shown = revealed && (option === right ? RIGHT : isGiven && WRONG);
        const tap = () => (isChoice ? answer(option === right, option) : setRevealed(true));
        return (
          <button
            key={option}
            type="button"
            disabled={revealed}
            onClick={tap}
            style={{ ...OPTION, ...(PICTURE.test(option) && { fontSize: 30 }), ...shown }}
          >
            {option}
          </button>
        );
      })}
      <div role="status" style={{ margin: "4px 0 12px" }}>
        {revealed &&
          isChoice &&
          (given === right ? "Right!" : `Not quite. The answer is ${right}.`)}
        {revealed && !isChoice && `Answer: ${right}`}
        {!revealed && !options && "Type-in question — work it out, then tap Reveal."}
      </div>
      <div style={{ display: "flex", flexWrap: "wrap", gap: 10 }}>
        {!revealed && !isChoice && (
          <button type="button" onClick={() => setRevealed(true)} style={GHOST}>
            Reveal answer
          </button>
        )}
        {revealed && isChoice && (
          <button type="button" onClick={next} style={touchPrimaryButton()}>
            Next →
          </button>
        )}
        {revealed && !isChoice && (
          <>
            <button type="button" onClick={() => mark(true)} style={touchPrimaryButton()}>
              I got it right
            </button>
            <button type="button" onClick={() => mark(false)} style={GHOST}>
              Not this time
            </button>
          </>
        )}
      </div>
      {warning}
    </div>
  );
}

const CAPTION: CSSProperties = { ...TYPE_SCALE.eyebrow, color: INK.muted };
const GHOST: CSSProperties = GHOST_BUTTON;
const OPTION: CSSProperties = { ...GHOST, width: "100%", marginBottom: 8, fontSize: 17 };
/** An option without a word: small, a pen and a carrot look alike. */
const PICTURE = /^(\p{Extended_Pictographic}|\u200d|\ufe0f)+$/u;
const RIGHT: CSSProperties = {
  outline: `2px solid ${COLORS.success}`,
  background: "#e9f9ef",
  color: INK.success,
};
const WRONG: CSSProperties = {
  outline: `2px solid ${COLORS.danger}`,
  background: "#fdecef",
  color: INK.danger,
};
