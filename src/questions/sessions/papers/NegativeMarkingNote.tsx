import { alpha } from "../../../core/design/colour.ts";
import { COLORS, INK, RADII } from "../../../core/design/tokens.ts";
import { SOFT } from "../../card/softGrounds.ts";
import type { NegativeRule } from "./types.ts";
import { signedMarks } from "./words.ts";

interface NegativeMarkingNoteProps {
  neg?: NegativeRule | null;
  /** One line, above a question. */
  compact?: boolean;
}

/** Warns that a wrong answer costs marks. */
export function NegativeMarkingNote({ neg, compact = false }: NegativeMarkingNoteProps) {
  if (!neg) return null;
  return (
    <div
      style={{
        padding: compact ? "8px 12px" : "12px 14px",
        marginBottom: 14,
        borderRadius: RADII.md,
        border: `1px solid ${alpha(COLORS.warning, 0.35)}`,
        background: SOFT.warning,
        fontSize: compact ? 14 : 14.5,
        lineHeight: 1.45,
      }}
    >
      <strong style={{ color: INK.warning }}>
        ⚠️ Negative marking · {signedMarks(neg.perWrong ?? neg.wrong ?? 0)} per wrong answer
      </strong>
      {compact ? (
        <span style={{ color: INK.muted }}> — a blank costs you nothing.</span>
      ) : (
        <div style={{ marginTop: 4 }}>
          {neg.note ||
            "A wrong answer loses marks. Leaving a question blank costs you nothing, so skip anything you cannot narrow down."}
        </div>
      )}
    </div>
  );
}
