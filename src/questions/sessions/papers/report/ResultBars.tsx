import type { ReactNode } from "react";
import { COLORS, HAIRLINE, RADII } from "../../../../core/design/tokens.ts";
import { percentOf } from "../../../../core/numbers.ts";
import { HEADING, ROW, SHEET, TEXT } from "./reportStyles.ts";

interface BarRow {
  id: string;
  name: string;
  value: ReactNode;
  part: number;
  total: number;
}

/** Results under each other, each with a bar; full ones are green. */
export function ResultBars({ title, rows }: { title: string; rows: BarRow[] }) {
  return (
    <section aria-label={title}>
      <div role="heading" aria-level={2} style={HEADING}>
        {title}
      </div>
      <div style={{ ...SHEET, display: "grid", gap: 12 }}>
        {rows.map(({ id, name, value, part, total }) => (
          <div key={id}>
            <div style={{ ...ROW, ...TEXT }}>
              <span>{name}</span>
              <span style={{ fontWeight: 700, whiteSpace: "nowrap" }}>{value}</span>
            </div>
            <div
              aria-hidden="true"
              style={{
                height: 8,
                marginTop: 5,
                overflow: "hidden",
                borderRadius: RADII.pill,
                // In high contrast, the ground of an empty bar is gone.
                border: `1px solid ${HAIRLINE}`,
                background: COLORS.border,
              }}
            >
              <div
                style={{
                  width: `${percentOf(part, total)}%`,
                  height: "100%",
                  background: total > 0 && part >= total ? COLORS.success : COLORS.warning,
                }}
              />
            </div>
          </div>
        ))}
      </div>
    </section>
  );
}
