import { useEffect, useRef } from "react";
import { Arrived } from "../../core/access/Arrived.tsx";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS, INPUT, TYPE_SCALE, touchPrimaryButton } from "../../core/design/tokens.ts";
import { countWords, FEWEST_WORDS } from "./countWords.ts";
import { FeedbackPanel } from "./FeedbackPanel.tsx";
import { NotKept } from "./NotKept.tsx";
import { NEW_PIECE, type Piece, revised, withTick } from "./pieces.ts";
import { WRITING_CHECKLIST } from "./writingPrompts.ts";

interface WritingEditorProps {
  prompt: string;
  piece: Piece;
  isKept: boolean;
  onChange: (next: (piece: Piece) => Piece) => void;
  onCheck: () => Promise<void>;
  /** Back to the prompts. */
  onClose: () => void;
}

export function WritingEditor(props: WritingEditorProps) {
  const { prompt, piece, isKept, onChange, onCheck, onClose } = props;
  const { text, ticks, message, isChecking, feedback, previousScore, drafts } = piece;
  const box = useRef<HTMLTextAreaElement>(null);
  useEffect(() => {
    window.scrollTo(0, 0);
    box.current?.focus({ preventScroll: true });
  }, []);
  const words = countWords(text);

  const revise = () => {
    onChange(revised);
    box.current?.focus();
  };
  const startAfresh = () => {
    onChange(() => NEW_PIECE);
    onClose();
  };

  return (
    <ScreenFrame
      title="✍️ Writing studio"
      theme="story"
      back={onClose}
      right={
        <b style={{ color: words >= FEWEST_WORDS ? "#bbf7d0" : "#ffffff" }}>{`${words} words`}</b>
      }
    >
      <div style={{ ...CARD, marginBottom: 12, ...TYPE_SCALE.heading }}>{prompt}</div>
      <NotKept isKept={isKept} />
      <textarea
        ref={box}
        aria-label="Your writing"
        placeholder="Start writing here…"
        rows={10}
        value={text}
        onChange={({ currentTarget: { value } }) => onChange((now) => ({ ...now, text: value }))}
        style={{ ...INPUT, fontSize: 17, lineHeight: 1.6, resize: "vertical" }}
      />
      <div
        role="group"
        aria-label="Check your work"
        style={{ ...CARD, margin: "12px 0", padding: "14px 16px 8px" }}
      >
        <b>Before you finish, check your work:</b>
        {WRITING_CHECKLIST.map((item) => (
          <label key={item} style={TICK}>
            <input
              type="checkbox"
              checked={ticks.includes(item)}
              onChange={() => onChange((now) => withTick(now, item))}
              style={{ width: 22, height: 22, flexShrink: 0, accentColor: COLORS.primary }}
            />
            {item}
          </label>
        ))}
      </div>
      <ActionButton
        act={onCheck}
        disabled={words < FEWEST_WORDS || isChecking || feedback !== null}
        style={{ ...touchPrimaryButton(), width: "100%" }}
      >
        Submit my writing ✓
      </ActionButton>
      <Arrived answer={message}>
        <p role="status" style={{ margin: message ? "12px 2px" : 0, fontWeight: 700 }}>
          {message}
        </p>
        {feedback && (
          <FeedbackPanel
            marks={feedback}
            previousScore={previousScore}
            drafts={drafts}
            onRevise={revise}
            onNewPiece={startAfresh}
          />
        )}
      </Arrived>
    </ScreenFrame>
  );
}

const TICK = {
  display: "flex",
  alignItems: "center",
  gap: 12,
  minHeight: 44,
  padding: "4px 0",
  lineHeight: 1.4,
  cursor: "pointer",
} as const;
