import { type CSSProperties, memo, type ReactNode } from "react";
import type { Palette } from "../../core/design/tokens.ts";
import { withMinus } from "../../core/numbers.ts";
import type { ChartEntry, QuestionChart } from "../types.ts";
import { PICTURE_FONT, textWidth } from "../visuals/texts.ts";
import { chartNumber, chartScale, pieAngles, slicePath } from "./chartScale.ts";

interface PlotProps {
  data: ChartEntry[];
  colors: Palette;
}

const LEFT = 32;
const RIGHT = 294;
const BOTTOM = 156;

/** Long words are drawn narrower rather than over their neighbours. */
function narrowed(text: string, size: number, room: number) {
  return textWidth(text, size) > room
    ? { textLength: room, lengthAdjust: "spacingAndGlyphs" as const }
    : {};
}

interface WordsProps {
  x: number;
  y: number;
  size: number;
  fill: string;
  room?: number;
  bold?: boolean;
  anchor?: "start" | "middle" | "end";
  children: string;
}

function Words({ x, y, size, fill, room = 300, bold, anchor = "middle", children }: WordsProps) {
  return (
    <text
      x={x}
      y={y}
      fontSize={size}
      fill={fill}
      fontWeight={bold ? 700 : 500}
      textAnchor={anchor}
      {...narrowed(children, size, room)}
    >
      {children}
    </text>
  );
}

interface AxesProps {
  scale: ReturnType<typeof chartScale>;
  colors: Palette;
  upright?: boolean;
}

function Axes({ scale: { hasNegative, zeroY }, colors, upright }: AxesProps) {
  return (
    <>
      <path
        d={`M${RIGHT} ${BOTTOM}H${LEFT}${upright ? "V20" : ""}`}
        fill="none"
        stroke={colors.border}
      />
      {hasNegative && (
        <>
          <path d={`M${LEFT} ${zeroY}H${RIGHT}`} stroke={colors.text} strokeDasharray="3 3" />
          <Words x={28} y={zeroY + 3} size={10} fill={colors.muted} anchor="end">
            0
          </Words>
        </>
      )}
    </>
  );
}

function Bars({ data, colors }: PlotProps) {
  const scale = chartScale(data.map((entry) => entry.value));
  const slot = 260 / data.length;
  return (
    <>
      <Axes scale={scale} colors={colors} />
      {data.map((entry, i) => {
        const value = chartNumber(entry.value);
        const x = 36 + (i + 0.15) * slot;
        const middle = x + 0.35 * slot;
        const end = scale.py(value ?? 0);
        const below = (value ?? 0) < 0;
        return (
          <g key={i}>
            <rect
              x={x}
              y={Math.min(end, scale.zeroY)}
              width={0.7 * slot}
              height={Math.abs(end - scale.zeroY)}
              rx={3}
              opacity={0.85}
              fill={below ? colors.danger : colors.primary}
            />
            {value !== null && (
              <Words
                x={middle}
                y={below ? end + 11 : end - 4}
                size={11}
                fill={colors.text}
                room={slot}
                bold
              >
                {withMinus(entry.value)}
              </Words>
            )}
            <Words
              x={middle}
              y={scale.hasNegative ? 182 : 171}
              size={10.5}
              fill={colors.muted}
              room={0.94 * slot}
            >
              {String(entry.label ?? "")}
            </Words>
          </g>
        );
      })}
    </>
  );
}

function Line({ data, colors }: PlotProps) {
  const scale = chartScale(data.map((entry) => entry.y));
  const step = 250 / Math.max(1, data.length - 1);
  const points = data.flatMap((entry, i) => {
    const y = chartNumber(entry.y);
    return y === null ? [] : [{ entry, x: 36 + i * step, y: scale.py(y) }];
  });
  return (
    <>
      <Axes scale={scale} colors={colors} upright />
      <polyline
        points={points.map(({ x, y }) => `${x},${y}`).join(" ")}
        fill="none"
        stroke={colors.primary}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      {points.map(({ entry, x, y }, i) => (
        <g key={i}>
          <circle cx={x} cy={y} r={3.5} fill={colors.primary} />
          <Words x={x} y={y - 7} size={10.5} fill={colors.text} room={step} bold>
            {withMinus(entry.y)}
          </Words>
          <Words x={x} y={171} size={10.5} fill={colors.muted} room={0.94 * step}>
            {String(entry.xLabel ?? entry.x ?? "")}
          </Words>
        </g>
      ))}
    </>
  );
}

function Pie({ data, colors }: PlotProps) {
  const fills = [colors.primary, colors.warning, colors.success, colors.teal, colors.danger];
  const angles = pieAngles(data);
  let from = 0;
  return (
    <>
      {data.map((entry, i) => {
        const angle = angles[i] ?? 0;
        const start = from;
        from += angle;
        const fill = fills[i % fills.length];
        return (
          <g key={i}>
            <path
              d={slicePath([90, 90, 64], start, angle)}
              fill={fill}
              opacity={0.88}
              stroke={colors.surface}
            />
            <rect x={185} y={28 + 22 * i} width={12} height={12} rx={3} fill={fill} />
            <Words x={202} y={38 + 22 * i} size={11} fill={colors.text} room={90} anchor="start">
              {`${entry.label ?? ""} (${entry.value ?? ""})`}
            </Words>
          </g>
        );
      })}
    </>
  );
}

const PLOTS = new Map<string, (props: PlotProps) => ReactNode>([
  ["bar", Bars],
  ["line", Line],
  ["pie", Pie],
  ["pictogram", Bars],
]);

/** A wide card does not make a chart so tall that the question leaves the screen. */
const FRAME: CSSProperties = {
  display: "block",
  width: "100%",
  maxWidth: 460,
  margin: "0 auto 14px",
  borderRadius: 12,
  fontFamily: PICTURE_FONT,
};

function inWords({ kind, caption }: QuestionChart, data: ChartEntry[]): string {
  const entries = data.map(({ label, value, x, xLabel, y }) =>
    kind === "line" ? `${xLabel ?? x} ${withMinus(y)}` : `${label} ${withMinus(value)}`,
  );
  return `${caption ? `${caption}: ` : ""}${entries.join(", ")}`;
}

interface ChartDiagramProps {
  diagram?: QuestionChart | null;
  colors: Palette;
}

/** The chart that a question asks about. */
export const ChartDiagram = memo(function ChartDiagram({ diagram, colors }: ChartDiagramProps) {
  const Plot = diagram && PLOTS.get(diagram.kind);
  const data = diagram?.data;
  if (!Plot || !Array.isArray(data) || data.length === 0) return null;
  const isPie = diagram.kind === "pie";
  // Room above for the caption, over the number on the highest bar.
  const frame = isPie ? [0, Math.max(180, 36 + 22 * data.length)] : [-10, 200];
  return (
    <svg
      viewBox={`0 ${frame[0]} 300 ${frame[1]}`}
      role="img"
      aria-label={inWords(diagram, data)}
      style={{ ...FRAME, background: colors.surface }}
    >
      {diagram.caption && !isPie && (
        <Words x={150} y={6} size={11.5} fill={colors.muted} room={280} bold>
          {diagram.caption}
        </Words>
      )}
      <Plot data={data} colors={colors} />
    </svg>
  );
});
