import type { CSSProperties } from "react";

/**
 * As many columns of at least a width as fit, and never less than two. With "auto-fit" the cards of a
 * single short row share its whole width.
 */
export function cardGrid(
  least: number,
  columns: "auto-fill" | "auto-fit" = "auto-fill",
): CSSProperties {
  return {
    display: "grid",
    gridTemplateColumns: `repeat(${columns}, minmax(min(${least}px, 44%), 1fr))`,
    gap: 10,
  };
}
