import type { ReactNode } from "react";
import { INK } from "../../core/design/tokens.ts";
import { LabFrame } from "./LabFrame.tsx";
import { labTopic, useLabAttempt } from "./useLabAttempt.ts";

interface ShellProps {
  title: string;
  /** States the goal. */
  prompt: string;
  children?: ReactNode;
  status: string;
  /** Checked and right. */
  correct: boolean;
  checked: boolean;
  onCheck: () => void;
  onNew: () => void;
  back: () => void;
  subject?: string;
}

/** The frame of a lab: what to reach, the experiment, how it stands, and the way on. */
export function Shell({ children, status, subject = "science", ...frame }: ShellProps) {
  useLabAttempt(frame.checked, frame.correct, subject, labTopic(subject, frame.title));
  return (
    <LabFrame {...frame} isLocked={frame.checked && !frame.correct} words={WORDS}>
      {children}
      <p style={STATUS}>{status}</p>
    </LabFrame>
  );
}

const WORDS = {
  right: "✅ Correct! +2⭐",
  wrong: "❌ Not yet — adjust and try again.",
  next: "New challenge →",
  again: "Reset",
};

const STATUS = {
  margin: "10px 0 0",
  textAlign: "center",
  fontSize: 14.5,
  lineHeight: 1.45,
  whiteSpace: "pre-wrap",
  color: INK.muted,
} as const;
