import type { CSSProperties } from "react";
import { COLORS } from "../../../core/design/tokens.ts";
import { popAfter } from "../motion.ts";
import type { DrawingProps } from "../types.ts";

function dot(colour: string): CSSProperties {
  return { aspectRatio: "1", borderRadius: "50%", background: colour };
}

const MOST_HEIGHT = 320;

export function DotArray({ picture: { r, c } }: DrawingProps<"array">) {
  const gap = Math.max(r, c) > 20 ? 2 : 6;
  // Many rows have smaller dots and stay on one screen; long rows shrink with the card.
  const size = Math.min(18, MOST_HEIGHT / r - gap);
  return (
    <div
      style={{
        display: "grid",
        gridTemplateColumns: `repeat(${c}, minmax(0, ${size}px))`,
        gap,
        justifyContent: "center",
      }}
    >
      {Array.from({ length: r * c }, (_, i) => (
        <div
          key={i}
          {...popAfter(Math.floor(i / c) * 0.25 + (i % c) * 0.03, dot(COLORS.primary))}
        />
      ))}
    </div>
  );
}

const GROUP_COLOURS = [
  "#2563eb",
  "#0d9488",
  "#7c3aed",
  "#ea580c",
  "#e11d48",
  "#65a30d",
  "#0284c7",
  "#9333ea",
];

export function SharedGroups({ picture: { total, groups } }: DrawingProps<"divide">) {
  const each = total / groups;
  return (
    <div style={{ display: "flex", flexWrap: "wrap", justifyContent: "center", gap: 8 }}>
      {Array.from({ length: groups }, (_, i) => {
        const colour = GROUP_COLOURS[i % GROUP_COLOURS.length] as string;
        return (
          <div
            key={i}
            style={{
              display: "grid",
              gridTemplateColumns: `repeat(${Math.min(each, 4)}, 12px)`,
              alignContent: "start",
              gap: 4,
              padding: 7,
              borderRadius: 10,
              border: `2px dashed ${colour}`,
            }}
          >
            {Array.from({ length: each }, (_, l) => (
              <div key={l} {...popAfter(i * 0.35 + l * 0.05, dot(colour))} />
            ))}
          </div>
        );
      })}
    </div>
  );
}
