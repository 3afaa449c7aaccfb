import type { CSSProperties } from "react";

/** Columns as wide as the page has room for; on a phone narrower than one, a single column. */
export function columns(width: number): CSSProperties {
  return {
    display: "grid",
    gridTemplateColumns: `repeat(auto-fill, minmax(min(${width}px, 100%), 1fr))`,
    gap: 12,
  };
}
