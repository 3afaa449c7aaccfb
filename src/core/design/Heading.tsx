import type { CSSProperties, ReactNode } from "react";

/** Stands over a shelf of cards. */
export function Heading({ color, children }: { color: string; children: ReactNode }) {
  // Pages of text set an <h2> larger on phones.
  return (
    <div role="heading" aria-level={2} style={{ ...HEADING, color }}>
      {children}
    </div>
  );
}

const HEADING: CSSProperties = {
  margin: "22px 2px 10px",
  fontSize: 13,
  fontWeight: 800,
  letterSpacing: "0.04em",
  lineHeight: 1.4,
  textTransform: "uppercase",
};
