import { COLORS } from "../../../core/design/tokens.ts";
import { diagramText } from "../drawing.tsx";
import { DIAGRAM_PALETTE } from "../palette.ts";
import { textWidth } from "../texts.ts";
import { axisNumber, NUMBER_SIZE, numbered, type PlotArea } from "./plotArea.ts";

const { axis: faint, stroke, mark } = DIAGRAM_PALETTE;

interface AxesProps {
  area: PlotArea;
  yLabel: string;
  /** Without numbers and lines for x, where something else stands under the graph. */
  onlyY?: boolean;
  /** Values that are read off: their numbers are marked, and always there. */
  marked?: { x?: number; y?: number };
}

/** The grid of a graph with the numbers and names of its axes. */
export function Axes({ area, yLabel, onlyY, marked = {} }: AxesProps) {
  const { left, right, top, bottom, x, y } = area;
  const columns = onlyY ? [] : x.lines;
  const widest = Math.max(...columns.map((value) => textWidth(axisNumber(value), NUMBER_SIZE))) + 5;
  const numbers = (axis: PlotArea["x"], size: number, readOff: number | undefined) => {
    const free = numbered(axis, size).filter(
      (value) => readOff === undefined || Math.abs(axis.at(value) - axis.at(readOff)) >= size,
    );
    return readOff === undefined ? free : [...free, readOff];
  };
  // An axis stands at 0, or at the edge of a grid without a 0.
  const upright = onlyY || !columns.includes(0) ? left : x.at(0);
  const level = y.lines.includes(0) ? y.at(0) : bottom;
  return (
    <>
      <g stroke={faint} strokeWidth={0.7} opacity={0.4}>
        {columns.map((value) => (
          <line key={`x${value}`} x1={x.at(value)} y1={top} x2={x.at(value)} y2={bottom} />
        ))}
        {y.lines.map((value) => (
          <line key={`y${value}`} x1={left} y1={y.at(value)} x2={right} y2={y.at(value)} />
        ))}
      </g>
      <path
        d={`M${upright} ${top} V${bottom} M${left} ${level} H${right}`}
        stroke={stroke}
        strokeWidth={2}
      />
      {!onlyY &&
        numbers(x, widest, marked.x).map((value) => (
          <g key={`x${value}`}>
            {diagramText(
              x.at(value),
              bottom + 10,
              axisNumber(value),
              NUMBER_SIZE,
              value === marked.x ? mark : COLORS.muted,
            )}
          </g>
        ))}
      {numbers(y, NUMBER_SIZE + 2, marked.y).map((value) => (
        <g key={`y${value}`}>
          {diagramText(
            left - 4,
            y.at(value),
            axisNumber(value),
            NUMBER_SIZE,
            value === marked.y ? mark : COLORS.muted,
            "end",
          )}
        </g>
      ))}
      {diagramText(2, 7, yLabel, 12, COLORS.text, "start")}
    </>
  );
}
