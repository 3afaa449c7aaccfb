import { type ReactNode, useEffect, useRef } from "react";
import { IN_SIGHT } from "../../core/access/Arrived.tsx";
import { prefersReducedMotion } from "../../core/access/motion.ts";
import { COLORS, HAIRLINE, INK, PAPER, RADII } from "../../core/design/tokens.ts";
import type { DebateLine } from "./debateRules.ts";

/** All that was said, the newest at the foot. */
export function Transcript({ lines, busy }: { lines: readonly DebateLine[]; busy: boolean }) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const { current } = box;
    const last = current?.lastElementChild;
    if (!current || !last) return;
    const behavior = prefersReducedMotion() ? "instant" : "smooth";
    const isAnswered = !busy && lines.length > 1;
    // On a phone the text box has pushed the debate out of sight, and the reply is to be read first.
    if (isAnswered) {
      const isTall = last.clientHeight > current.clientHeight;
      last.scrollIntoView({ block: isTall ? "start" : "nearest", behavior });
    } else current.scrollTo({ top: current.scrollHeight, behavior });
  }, [lines, busy]);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, also without a mouse
    <div ref={box} role="log" aria-label="The debate" aria-live="polite" tabIndex={0} style={BOX}>
      {lines.map(({ who, text, coach }, i) => (
        <Bubble key={i} who={who} text={text}>
          {coach?.good.map((note) => (
            <div key={note} style={NOTE}>{`✅ ${note}`}</div>
          ))}
          {coach?.better.map((note) => (
            <div key={note} style={NOTE}>{`💡 ${note}`}</div>
          ))}
        </Bubble>
      ))}
      {busy && <Bubble who="tutor" text="The tutor is thinking…" />}
    </div>
  );
}

interface BubbleProps {
  who: DebateLine["who"];
  text: string;
  children?: ReactNode;
}

function Bubble({ who, text, children }: BubbleProps) {
  const isChild = who === "child";
  return (
    <div style={{ ...IN_SIGHT, alignSelf: isChild ? "flex-end" : "flex-start", maxWidth: "88%" }}>
      <div style={{ ...LABEL, textAlign: isChild ? "right" : "left" }}>
        {isChild ? "You" : "Tutor"}
      </div>
      <div
        translate={!isChild}
        style={{ ...SPOKEN, background: isChild ? "#dff1ff" : COLORS.surface }}
      >
        {text}
      </div>
      {children}
    </div>
  );
}

const BOX = {
  display: "flex",
  flexDirection: "column",
  gap: 12,
  maxHeight: "min(60vh, 560px)",
  overflowY: "auto",
  margin: "8px 0 12px",
  padding: 12,
  border: `1px solid ${HAIRLINE}`,
  borderRadius: RADII.lg,
  background: PAPER.sunken,
} as const;

const LABEL = { margin: "0 4px 2px", color: INK.muted, fontSize: 12.5, fontWeight: 700 } as const;

const SPOKEN = {
  padding: "10px 14px",
  border: `1px solid ${HAIRLINE}`,
  borderRadius: RADII.lg,
  fontSize: 16,
  lineHeight: 1.5,
  overflowWrap: "anywhere",
  whiteSpace: "pre-line",
} as const;

const NOTE = { margin: "6px 4px 0", fontSize: 14.5, lineHeight: 1.45 } as const;
