import { type KeyboardEvent, type PointerEvent, useState } from "react";
import { placeIn } from "../../core/canvas/Sketch.tsx";
import { HAIRLINE_STRONG, INK, RADII } from "../../core/design/tokens.ts";
import type { Point } from "../../core/points.ts";
import { Bench, Choice, Panel, Press, Readings, Row } from "../frame/parts.tsx";
import { TaskPanel } from "../frame/TaskPanel.tsx";
import { useWork } from "../frame/useWork.ts";
import {
  FIRST_ITEMS,
  HEIGHT,
  type Item,
  isItems,
  move,
  namesOf,
  onGrid,
  placesOf,
  pointAt,
  press,
  type Tool,
  WIDTH,
} from "./board.ts";
import { Figures, Points, SQUARE, short } from "./Figures.tsx";
import { type Measures, measure } from "./measure.ts";
import { TASKS } from "./tasks.ts";

const TOOLS = [
  ["move", "Move"],
  ["point", "Point"],
  ["line", "Line"],
  ["circle", "Circle"],
  ["angle", "Angle"],
] as const;

/** What to press next, by how many points are chosen. */
const HINTS: Record<Tool, readonly string[]> = {
  move: ["Drag a red point. Grey ones lie where lines cross, and follow."],
  point: ["Press where the point should be."],
  line: ["Press where the line begins.", "Press where it ends."],
  circle: ["Press the middle of the circle.", "Press a place on its edge."],
  angle: ["Press a point on one arm.", "Press the corner.", "Press a point on the other arm."],
};

const ARROWS = new Map<string, Point>([
  ["ArrowLeft", [-0.5, 0]],
  ["ArrowRight", [0.5, 0]],
  ["ArrowUp", [0, -0.5]],
  ["ArrowDown", [0, 0.5]],
]);

/** Points, lines, circles and angles on squared paper, measured while they move. */
export function GeoBoard() {
  const [items, setItems] = useWork<readonly Item[]>("geoboard items", FIRST_ITEMS, isItems);
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const [past, setPast] = useState<readonly (readonly Item[])[]>([]);
  const [tool, setTool] = useState<Tool>("move");
  /** The point that is being moved, and how the board was before. */
  const [held, setHeld] = useState<{ id: number; before: readonly Item[] } | null>(null);
  /** Where the keyboard's cross is; null until an arrow is pressed. */
  const [cross, setCross] = useState<Point | null>(null);

  const places = placesOf(items);
  const names = namesOf(items);
  const measures = measure(items);
  const board = { items, chosen };

  const take = (at: Point) => {
    const id = pointAt(items, at);
    if (id !== null && items[id]?.kind === "point") setHeld({ id, before: items });
  };
  const drag = (at: Point) => {
    const next = held ? move(items, held.id, at) : items;
    if (next !== items) setItems(next);
  };
  const drop = () => {
    if (held && held.before !== items) setPast([...past, held.before]);
    setHeld(null);
  };
  const pressAt = (at: Point) => {
    if (tool === "move") return take(at);
    const next = press(board, tool, at);
    if (next.items !== items) setPast([...past, items]);
    setItems(next.items);
    setChosen(next.chosen);
  };
  const change = (next: readonly Item[], before: readonly (readonly Item[])[]) => {
    setItems(next);
    setPast(before);
    setChosen([]);
  };
  const pointerAt = (event: PointerEvent) => placeIn(event, WIDTH, HEIGHT);
  const onKeyDown = (event: KeyboardEvent) => {
    const step = ARROWS.get(event.key);
    const from = cross ?? [WIDTH / 2, HEIGHT / 2];
    if (step) {
      const to = onGrid([from[0] + step[0], from[1] + step[1]]);
      setCross(to);
      drag(to);
    } else if (event.key === "Enter" || event.key === " ") {
      if (held) drop();
      else pressAt(from);
    } else return;
    event.preventDefault();
  };
  const under = cross && pointAt(items, cross);
  const spoken = cross
    ? `${cross[0]} across, ${cross[1]} down${under === null ? "" : `: point ${names.get(under)}`}`
    : "";
  return (
    <Bench
      stage={
        <Panel>
          <Choice
            label="Tool"
            options={TOOLS}
            value={tool}
            set={(next) => {
              setTool(next);
              setChosen([]);
              setHeld(null);
            }}
          />
          <p role="status" style={{ margin: 0, fontSize: 14, color: INK.muted }}>
            {HINTS[tool][chosen.length]}
          </p>
          <div
            role="application"
            aria-label="Board. Arrow keys move the cross, Enter presses where it is."
            // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys draw here
            tabIndex={0}
            onKeyDown={onKeyDown}
            onPointerDown={(event) => {
              event.currentTarget.setPointerCapture(event.pointerId);
              setCross(null);
              pressAt(pointerAt(event));
            }}
            onPointerMove={(event) => drag(pointerAt(event))}
            onPointerUp={drop}
            onPointerCancel={drop}
            style={BOARD}
          >
            <svg
              viewBox={`0 0 ${WIDTH * SQUARE} ${HEIGHT * SQUARE}`}
              aria-hidden="true"
              style={{ display: "block" }}
            >
              <path d={GRID} stroke="#adc2e6" strokeWidth={1} />
              <Figures measures={measures} />
              <Points places={places} names={names} board={board} />
              {cross && <Cross at={cross} />}
            </svg>
          </div>
          <span aria-live="polite" style={{ fontSize: 13, color: INK.muted }}>
            {spoken}
          </span>
          <Row>
            <Press
              disabled={past.length === 0}
              onClick={() => change(past.at(-1) ?? items, past.slice(0, -1))}
            >
              ↩ Undo
            </Press>
            <Press disabled={items.length === 0} onClick={() => change([], [...past, items])}>
              Clear
            </Press>
          </Row>
        </Panel>
      }
    >
      <TaskPanel tasks={TASKS} state={measures} />
      <MeasurePanel measures={measures} />
    </Bench>
  );
}

const Cross = ({ at: [x, y] }: { at: Point }) => (
  <path
    d={`M ${x * SQUARE - 14} ${y * SQUARE} h 28 m -14 -14 v 28`}
    stroke="#111827"
    strokeWidth={3}
  />
);

/** How long, how wide and how large everything is. */
function MeasurePanel({ measures }: { measures: Measures }) {
  return (
    <Panel title="Measures">
      <Readings
        rows={[
          ...measures.lines.map(
            ({ name, length }) => [`Line ${name}`, `${short(length)} cm`] as const,
          ),
          ...measures.angles.map(
            ({ name, degrees }) => [`Angle ${name}`, `${short(degrees)}°`] as const,
          ),
          ...measures.shapes.map(
            ({ name, area }) => [`Area of ${name}`, `${short(area)} cm²`] as const,
          ),
          ...measures.circles.flatMap(({ name, radius }) => [
            [`Circle ${name}: radius`, `${short(radius)} cm`] as const,
            [`Circle ${name}: once round`, `${short(2 * Math.PI * radius)} cm`] as const,
            [`Circle ${name}: area`, `${short(Math.PI * radius ** 2)} cm²`] as const,
          ]),
        ]}
      />
    </Panel>
  );
}

const GRID = [
  ...Array.from({ length: WIDTH + 1 }, (_, x) => `M ${x * SQUARE} 0 v ${HEIGHT * SQUARE}`),
  ...Array.from({ length: HEIGHT + 1 }, (_, y) => `M 0 ${y * SQUARE} h ${WIDTH * SQUARE}`),
].join(" ");

const BOARD = {
  overflow: "hidden",
  border: `1px solid ${HAIRLINE_STRONG}`,
  borderRadius: RADII.md,
  background: "#fbfdff",
  // A finger that draws must not scroll the page.
  touchAction: "none",
  cursor: "crosshair",
  userSelect: "none",
} as const;
