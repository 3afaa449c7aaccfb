import { alpha } from "../../core/design/colour.ts";
import { COLORS } from "../../core/design/tokens.ts";
import { clamp } from "../../core/numbers.ts";
import {
  DiagramFrame,
  diagramText,
  edged,
  WrappedLabel,
} from "../../questions/visuals/drawing.tsx";
import { popAfter } from "../../questions/visuals/motion.ts";
import { DIAGRAM_PALETTE } from "../../questions/visuals/palette.ts";
import { spread } from "../../questions/visuals/spread.ts";
import { LINE_PITCH, textWidth, wrapLabel } from "../../questions/visuals/texts.ts";
import type { PictureProps } from "../../questions/visuals/types.ts";
import { type Jump, lineTicks, numberLineOf } from "./numberLine.ts";

const WIDTH = 256;
const [LEFT, RIGHT] = [24, WIDTH - 24];
const SIZE = 13;
const LABEL = { size: SIZE, longest: 13, most: 3 };
/** The highest that a jump flies, and the room for its label. */
const HOP = 22;
const HOP_LABEL = 18;

/** Where the labels over some places stand, none on the next; the places go from left to right. */
function labelCentres(labels: { x: number; text: string }[]): number[] {
  const sizes = labels.map(({ x, text }) => {
    const lines = wrapLabel(text, LABEL.longest, LABEL.most);
    return { at: x, size: Math.max(...lines.map((line) => textWidth(line, SIZE))) + 6 };
  });
  return spread(sizes, 0, WIDTH);
}

interface HopsProps {
  jumps: Jump[];
  /** Where they take off and land. */
  ground: number;
  /** 1 for jumps over the line, -1 for those that hang under it. */
  up: 1 | -1;
  at: (value: number) => number;
  accent: string;
}

function Hops({ jumps, ground, up, at, accent }: HopsProps) {
  const hops = jumps
    .map(({ from, to, label }) => ({ from: at(from), to: at(to), text: label }))
    .map((hop) => ({ ...hop, x: (hop.from + hop.to) / 2 }))
    .sort((a, b) => a.x - b.x);
  const centres = labelCentres(hops);
  return hops.map(({ from, to, text }, i) => {
    const reach = Math.abs(to - from) / 2;
    const height = clamp(reach, 10, HOP);
    return (
      <g key={i} {...popAfter(0.3 + 0.4 * i)}>
        <path
          d={`M${from} ${ground} A${reach} ${height} 0 0 1 ${to} ${ground}`}
          fill="none"
          stroke={accent}
          strokeWidth={2.2}
        />
        <path d={`M${to} ${ground} l-4 ${-8 * up} h8z`} fill={accent} />
        {/* The line from a mark to its label may run behind it. */}
        <g {...edged(COLORS.surfaceHi)}>
          {diagramText(centres[i]!, ground - up * (height + 10), text, SIZE, accent, "middle", 800)}
        </g>
      </g>
    );
  });
}

export function NumberLineFigure({ params, accent }: PictureProps) {
  const line = numberLineOf(params);
  const { min, max, marks, jumps, band, write } = line;
  const at = (value: number) =>
    LEFT + ((clamp(value, min, max) - min) / (max - min)) * (RIGHT - LEFT);
  const ahead = jumps.filter(({ from, to }) => to >= from);
  const back = jumps.filter(({ from, to }) => to < from);

  const labels = marks.map((mark) => ({ x: at(mark.at), text: mark.label }));
  const centres = labelCentres(labels);
  const rows = Math.max(
    0,
    ...labels.map(({ text }) => wrapLabel(text, LABEL.longest, LABEL.most).length),
  );
  const over = rows * LINE_PITCH * SIZE;
  const level = over + (ahead.length > 0 ? HOP + HOP_LABEL + 10 : marks.length > 0 ? 24 : 10);
  const under = level + 28 + (back.length > 0 ? HOP + HOP_LABEL : 0);
  const height = under + (band?.label ? 16 : 0);
  return (
    <DiagramFrame w={WIDTH} h={height} label="">
      {band && (
        <rect
          x={at(band.from)}
          y={level - 8}
          width={Math.max(3, at(band.to) - at(band.from))}
          height={16}
          rx={3}
          fill={alpha(accent, 0.25)}
          stroke={accent}
          strokeWidth={1.5}
        />
      )}
      <path d={`M6 ${level} H${WIDTH - 6}`} stroke={DIAGRAM_PALETTE.stroke} strokeWidth={2} />
      <path
        d={`M0 ${level} l8 -4.5 v9z M${WIDTH} ${level} l-8 -4.5 v9z`}
        fill={DIAGRAM_PALETTE.stroke}
      />
      {lineTicks(line, RIGHT - LEFT, SIZE).map(({ value, major }, i) => {
        const text = major ? write(value) : "";
        const half = textWidth(text, SIZE) / 2;
        return (
          <g key={i}>
            <path
              d={`M${at(value)} ${level - (major ? 7 : 4)} v${major ? 14 : 8}`}
              stroke={DIAGRAM_PALETTE.stroke}
              strokeWidth={major ? 1.8 : 1}
            />
            {diagramText(
              clamp(at(value), half, WIDTH - half),
              level + 18,
              text,
              SIZE,
              COLORS.muted,
            )}
          </g>
        );
      })}
      <path
        d={labels.map(({ x }, i) => `M${x} ${level} L${centres[i]} ${over + 1}`).join("")}
        stroke={accent}
        strokeWidth={1.4}
        strokeDasharray="3 3"
      />
      <Hops jumps={ahead} ground={level - 9} up={1} at={at} accent={accent} />
      <Hops jumps={back} ground={level + 28} up={-1} at={at} accent={accent} />
      {marks.map(({ open, label }, i) => {
        const { x } = labels[i]!;
        return (
          <g key={i} {...popAfter(0.2 + 0.15 * i)}>
            <circle
              cx={x}
              cy={level}
              r={5.5}
              fill={open ? COLORS.surface : accent}
              stroke={accent}
              strokeWidth={2.2}
            />
            <WrappedLabel x={centres[i]!} y={over / 2} text={label} colour={accent} {...LABEL} />
          </g>
        );
      })}
      {band?.label &&
        diagramText(
          clamp(
            (at(band.from) + at(band.to)) / 2,
            textWidth(band.label, SIZE) / 2,
            WIDTH - textWidth(band.label, SIZE) / 2,
          ),
          under + 6,
          band.label,
          SIZE,
          accent,
        )}
    </DiagramFrame>
  );
}
