import { mixColor } from "../../core/design/colour.ts";
import { ageAt, type Cell, neighboursOf, type Rule, type World } from "./world.ts";

/** What part of the grid is on view. */
export interface Frame {
  left: number;
  top: number;
  columns: number;
  rows: number;
}

export const frameOf = ({ width, height }: World, isClose: boolean): Frame =>
  isClose
    ? { left: width / 4, top: height / 4, columns: width / 2, rows: height / 2 }
    : { left: 0, top: 0, columns: width, rows: height };

const GROUND = "#06211f";
const YOUNG = "#f4ffb8";
const AGES = ["#5eead4", "#2dd4bf", "#38bdf8", "#6d8bff", "#a78bfa"];

/** From bright to deep, as a cell grows older; it takes a hundred generations. */
const COLOURS = Array.from({ length: 41 }, (_, i) => {
  const place = (i / 40) * AGES.length;
  const at = Math.min(AGES.length - 1, Math.floor(place));
  return mixColor(AGES[at - 1] ?? YOUNG, AGES[at] as string, Math.min(1, place - at));
});

const colourOfAge = (age: number) =>
  COLOURS[Math.min(40, Math.round(8.7 * Math.log(age)))] as string;

interface Picture {
  world: World;
  frame: Frame;
  /** The size of the picture, which the frame fills. */
  width: number;
  /** Tells of each cell what the next generation brings, by these rules. */
  rule: Rule | null;
  /** Cells that a press would bring to life. */
  preview: readonly Cell[];
}

export function paintWorld(pen: CanvasRenderingContext2D, picture: Picture) {
  const { world, frame, width, rule, preview } = picture;
  const { left, top, columns, rows } = frame;
  const size = width / columns;
  pen.fillStyle = GROUND;
  pen.fillRect(0, 0, width, size * rows);
  pen.fillStyle = "rgba(94, 234, 212, 0.1)";
  for (let x = 1; x < columns; x++) pen.fillRect(x * size - 0.5, 0, 1, size * rows);
  for (let y = 1; y < rows; y++) pen.fillRect(0, y * size - 0.5, width, 1);

  pen.textAlign = "center";
  pen.textBaseline = "middle";
  pen.font = `800 ${size * 0.62}px system-ui, sans-serif`;
  for (let y = 0; y < rows; y++) {
    for (let x = 0; x < columns; x++) {
      const age = ageAt(world, x + left, y + top);
      if (rule)
        paintNext(
          pen,
          [x * size, y * size],
          size,
          age,
          neighboursOf(world, x + left, y + top),
          rule,
        );
      else if (age !== 0) {
        pen.fillStyle = age > 0 ? colourOfAge(age) : `rgba(94, 120, 234, ${-age * 0.07})`;
        pen.fillRect(x * size + 0.6, y * size + 0.6, size - 1.2, size - 1.2);
      }
    }
  }
  pen.strokeStyle = "#ffffff";
  pen.lineWidth = 1.6;
  for (const [x, y] of preview)
    pen.strokeRect((x - left) * size + 1, (y - top) * size + 1, size - 2, size - 2);
}

/** A cell with its number of neighbours, and what they do to it. */
function paintNext(
  pen: CanvasRenderingContext2D,
  [x, y]: Cell,
  size: number,
  age: number,
  count: number,
  { born, stays }: Rule,
) {
  if (age > 0) {
    pen.fillStyle = stays.includes(count) ? "#a7f3d0" : "#ffb38a";
    pen.fillRect(x + 0.8, y + 0.8, size - 1.6, size - 1.6);
    pen.fillStyle = GROUND;
  } else if (born.includes(count)) {
    pen.strokeStyle = "#a7f3d0";
    pen.lineWidth = 1.4;
    pen.setLineDash([3, 2.4]);
    pen.strokeRect(x + 2, y + 2, size - 4, size - 4);
    pen.setLineDash([]);
    pen.fillStyle = "#a7f3d0";
  } else return;
  pen.fillText(String(count), x + size / 2, y + size / 2 + size * 0.05);
}
