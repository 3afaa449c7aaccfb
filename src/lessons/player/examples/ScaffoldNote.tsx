import { alpha } from "../../../core/design/colour.ts";
import { RADII, TYPE_SCALE, textInk } from "../../../core/design/tokens.ts";
import type { AccessibilityNote } from "../../record/accessibilityNote.ts";
import { QUIET, TEXT } from "../slideStyles.ts";

interface ScaffoldNoteProps {
  note: AccessibilityNote;
  accent: string;
}

/** The same idea another way, after a wrong answer. */
export function ScaffoldNote({ note, accent }: ScaffoldNoteProps) {
  return (
    <div
      role="note"
      style={{
        padding: "12px 14px",
        background: alpha(accent, 0.07),
        border: `1px solid ${alpha(accent, 0.3)}`,
        borderRadius: RADII.md,
      }}
    >
      <div style={{ ...TYPE_SCALE.eyebrow, fontSize: 12, color: textInk(accent) }}>
        <span aria-hidden="true">✋ </span>
        {note.head}
      </div>
      <div style={{ ...QUIET, margin: "6px 0" }}>{note.lead}</div>
      <div style={TEXT}>{note.says}</div>
    </div>
  );
}
