import type { ReactNode } from "react";
import { COLORS, RADII } from "../../../core/design/tokens.ts";
import { percentOf } from "../../../core/numbers.ts";
import { HEADING, ROW, TEXT } from "./looks.ts";

export interface BarRow {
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
      <h2 style={HEADING}>{title}</h2>
      {rows.map(({ id, name, value, part, total }) => (
        <div key={id} style={{ marginBottom: 12 }}>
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
    </section>
  );
}
