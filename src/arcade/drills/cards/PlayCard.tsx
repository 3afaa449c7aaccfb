import type { ReactNode } from "react";
import { useFreshStart } from "../../../core/access/useFreshStart.ts";
import { CARD, COLORS, INK } from "../../../core/design/tokens.ts";
import { Heard } from "../../../core/media/Heard.tsx";
import type { Outcome } from "../types.ts";

interface PlayCardProps {
  left: ReactNode;
  right: ReactNode;
  /** Colours the border as long as it shows. */
  outcome?: Outcome | null;
  /** What is asked: another question is read out, too. */
  asked?: unknown;
  children?: ReactNode;
}

/** The card of the game itself, with its header line. */
export function PlayCard({ left, right, outcome, asked, children }: PlayCardProps) {
  const judged = outcome?.right ? COLORS.success : COLORS.danger;
  const border = `2px solid ${outcome ? judged : COLORS.border}`;
  const start = useFreshStart<HTMLElement>();
  return (
    <section
      ref={start}
      tabIndex={-1}
      className={outcome?.right === false ? "zq-shake" : undefined}
      style={{ ...CARD, border, padding: "14px 16px 18px", textAlign: "center" }}
    >
      <div
        style={{
          display: "flex",
          justifyContent: "space-between",
          gap: 12,
          marginBottom: 12,
          fontSize: 14,
          color: INK.muted,
          fontVariantNumeric: "tabular-nums",
        }}
      >
        <span>{left}</span>
        <span>{right}</span>
      </div>
      <Heard turn={asked}>{children}</Heard>
    </section>
  );
}
