import { UNSEEN } from "../../core/access/Unseen.tsx";
import { alpha, readableInk } from "../../core/design/colour.ts";
import { RADII } from "../../core/design/tokens.ts";

interface MarkSchemeListProps {
  /** One line a mark. */
  marks?: string[] | null;
  col: string;
}

/** What each mark of a question is given for. */
export function MarkSchemeList({ marks, col }: MarkSchemeListProps) {
  if (!Array.isArray(marks) || marks.length === 0) return null;
  return (
    <ol style={{ listStyle: "none", margin: 0, padding: 0, display: "grid", gap: 8 }}>
      {marks.map((line, i) => (
        <li
          key={i}
          style={{
            position: "relative",
            display: "flex",
            alignItems: "baseline",
            gap: 10,
            padding: "9px 12px",
            background: alpha(col, 0.07),
            border: `1px solid ${alpha(col, 0.18)}`,
            borderLeft: `3px solid ${col}`,
            borderRadius: RADII.sm,
            lineHeight: 1.45,
          }}
        >
          <span
            aria-hidden="true"
            style={{
              background: readableInk(col),
              color: "#ffffff",
              borderRadius: RADII.pill,
              padding: "1px 8px",
              fontSize: 13,
              fontWeight: 800,
            }}
          >
            {i + 1}
          </span>
          <span style={{ minWidth: 0, overflowWrap: "anywhere" }}>
            <span style={UNSEEN}>Mark {i + 1}: </span>
            {line}
          </span>
        </li>
      ))}
    </ol>
  );
}
