import { FreshPart } from "../../core/access/FreshPart.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS, GHOST_BUTTON, INK, TYPE_SCALE } from "../../core/design/tokens.ts";
import { WRITING_PROMPTS } from "./writingPrompts.ts";

interface WritingMenuProps {
  back: () => void;
  onPrompt: (prompt: string) => void;
  onExam: () => void;
}

export function WritingMenu({ back, onPrompt, onExam }: WritingMenuProps) {
  return (
    <ScreenFrame title="✍️ Writing studio" theme="story" back={back}>
      <FreshPart label="What to write">
        <p style={{ margin: "0 2px 14px", lineHeight: 1.5 }}>
          Pick a prompt and write your own piece — a story, a description, an argument. A grown-up
          can read it later. ✨
        </p>
        <button type="button" onClick={onExam} style={EXAM_CARD}>
          <span style={TYPE_SCALE.heading}>📄 Answer an exam-style question</span>
          <span style={{ color: INK.muted, fontSize: 14.5, lineHeight: 1.5 }}>
            Read a short extract and write an answer. Marked against the real mark scheme, point by
            point — part marks count.
          </span>
        </button>
        {WRITING_PROMPTS.map(({ label, prompts }) => (
          <section key={label} aria-label={label}>
            <div role="heading" aria-level={2} style={BAND_LABEL}>
              {label}
            </div>
            <div style={{ display: "grid", gap: 8 }}>
              {prompts.map((prompt) => (
                <button key={prompt} type="button" onClick={() => onPrompt(prompt)} style={PROMPT}>
                  {prompt}
                </button>
              ))}
            </div>
          </section>
        ))}
      </FreshPart>
    </ScreenFrame>
  );
}

const EXAM_CARD = {
  ...CARD,
  display: "grid",
  gap: 6,
  width: "100%",
  textAlign: "left",
  color: COLORS.text,
  cursor: "pointer",
} as const;

const BAND_LABEL = {
  ...TYPE_SCALE.eyebrow,
  margin: "22px 2px 8px",
  fontSize: 12,
  color: INK.muted,
} as const;

const PROMPT = {
  ...GHOST_BUTTON,
  justifyContent: "flex-start",
  width: "100%",
  minHeight: 52,
  textAlign: "left",
  fontSize: 15.5,
  lineHeight: 1.4,
} as const;
