import { type KeyboardEvent, useEffect, useRef, useState } from "react";
import { Sketch } from "../../core/canvas/Sketch.tsx";
import { useFrames } from "../../core/canvas/useFrames.ts";
import { COLORS, INK, TYPE_SCALE } from "../../core/design/tokens.ts";
import { clamp } from "../../core/numbers.ts";
import { Bench, Choice, Panel, Press, Row, Slider } from "../frame/parts.tsx";
import { TaskPanel } from "../frame/TaskPanel.tsx";
import { useWork } from "../frame/useWork.ts";
import {
  addThing,
  emptyBench,
  HALF_WIDTH,
  planOf,
  pull,
  release,
  run,
  type ThingPlan,
} from "./bench.ts";
import { EXPERIMENTS, type ExperimentName, PLANETS, type PlanetName } from "./experiments.ts";
import { METRE, onBench, paintBench } from "./paintBench.ts";
import { TASKS } from "./tasks.ts";
import { applyTool, TOOLS, type Tool } from "./tools.ts";

const NAMES = Object.entries(EXPERIMENTS).map(
  ([id, { name }]) => [id as ExperimentName, name] as const,
);

const PLACES = [
  ["earth", "Earth"],
  ["moon", "Moon"],
  ["jupiter", "Jupiter"],
  ["space", "Space"],
] as const;

const PACES = [
  [1, "Real time"],
  [0.25, "Slow"],
] as const;

const ARROWS = new Map([
  ["ArrowLeft", [-0.1, 0]],
  ["ArrowRight", [0.1, 0]],
  ["ArrowUp", [0, 0.1]],
  ["ArrowDown", [0, -0.1]],
]);

interface Setting {
  name: ExperimentName;
  planet: PlanetName;
  dials: readonly number[];
}

const startOf = (name: ExperimentName) => EXPERIMENTS[name].dials.map(({ start }) => start);

/** Sets an experiment up, or the things that a child had built. */
function open({ name, planet, dials }: Setting, halfWidth: number, built: readonly ThingPlan[]) {
  const bench = emptyBench(PLANETS[planet], halfWidth);
  if (built.length === 0) EXPERIMENTS[name].build(bench, dials);
  // What was built on a desktop has to fit between a phone's walls.
  const [least, most] = [0.2 - halfWidth, halfWidth - 0.2];
  for (const plan of built) addThing(bench, { ...plan, x: clamp(plan.x, least, most) });
  return bench;
}

/** A bench on which things fall, roll, swing and crash as they do. */
export function PhysicsBench() {
  const [isWide] = useState(innerWidth > 900);
  const stage = { width: isWide ? 760 : METRE * 2 * HALF_WIDTH, height: isWide ? 430 : 400 };
  const halfWidth = stage.width / 2 / METRE;
  const [setting, setSetting] = useState<Setting>({ name: "falling", planet: "earth", dials: [] });
  const [bench, setBench] = useState(() => open(setting, halfWidth, []));
  const [built, keepBuilt] = useWork<readonly ThingPlan[]>("physicslab own", [], Array.isArray);
  const [isRunning, setRunning] = useState(false);
  const [pace, setPace] = useState(1);
  const [tool, setTool] = useState<Tool>("drag");
  const [cursor, setCursor] = useState<readonly [number, number] | null>(null);
  const [, show] = useState(0);
  const shown = useRef(0);

  const { name, planet, dials } = setting;
  const experiment = EXPERIMENTS[name];

  useFrames(isRunning, (seconds) => {
    run(bench, pace * seconds);
    // The picture draws itself; the numbers are read five times a second.
    show(Math.floor(bench.time * 5));
  });
  // What was built is kept as it is when the child leaves it.
  useEffect(() => {
    if (name !== "own") return;
    const keep = () => keepBuilt(bench.things.map(planOf));
    addEventListener("pagehide", keep);
    return () => {
      removeEventListener("pagehide", keep);
      keep();
    };
  }, [bench]);
  const redraw = () => show(--shown.current);
  const begin = (next: Setting, things: readonly ThingPlan[] = []) => {
    setSetting(next);
    setBench(open(next, halfWidth, things));
    setRunning(false);
  };
  const travel = (to: PlanetName) => {
    if (name !== "own") return begin({ ...setting, planet: to });
    // What the child has built comes along.
    setSetting({ ...setting, planet: to });
    bench.world.setGravity({ x: 0, y: -PLANETS[to] });
    for (const { body } of bench.things) body.setAwake(true);
  };
  const use = (x: number, y: number, now: number) => {
    if (applyTool(tool, bench, x, y, now)) setRunning(true);
    redraw();
  };
  const onKey = (event: KeyboardEvent) => {
    const [x, y] = cursor ?? [0, 1];
    const way = ARROWS.get(event.key);
    if (way) {
      const [dx = 0, dy = 0] = way;
      const next = [clamp(x + dx, -halfWidth, halfWidth), clamp(y + dy, 0, 4)] as const;
      setCursor(next);
      pull(bench, ...next, event.timeStamp);
    } else if (event.key === "Enter" || event.key === " ") {
      if (bench.held) release(bench, event.timeStamp);
      else use(x, y, event.timeStamp);
    } else return;
    event.preventDefault();
  };
  return (
    <Bench
      stage={
        <Panel style={{ padding: 10, gap: 10 }}>
          <Choice
            label="Experiment"
            options={NAMES}
            value={name}
            set={(next) => {
              if (next === name) return;
              begin({ ...setting, name: next, dials: startOf(next) }, next === "own" ? built : []);
            }}
          />
          <p style={{ margin: 0, fontSize: 14.5, lineHeight: 1.4, color: INK.muted }}>
            {experiment.about}
          </p>
          <div
            role="application"
            aria-label="Bench: arrow keys move, Enter uses the tool"
            // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys work here
            tabIndex={0}
            onKeyDown={onKey}
            onBlur={() => setCursor(null)}
          >
            <Sketch
              {...stage}
              label={`${experiment.name}: ${bench.things.length} things`}
              isMoving={isRunning}
              draw={(pen) => paintBench(pen, bench, stage, cursor)}
              onPointerDown={(x, y, event) => use(...onBench(stage, x, y), event.timeStamp)}
              onPointerMove={(x, y, event) => pull(bench, ...onBench(stage, x, y), event.timeStamp)}
              onPointerUp={(_x, _y, event) => release(bench, event.timeStamp)}
            />
          </div>
          <Row>
            <Press isMain onClick={() => setRunning(!isRunning)} style={{ minWidth: 104 }}>
              {isRunning ? "❚❚ Pause" : "▶ Start"}
            </Press>
            <Press onClick={() => begin(setting)}>↺ Again</Press>
            <span style={{ ...TYPE_SCALE.num, marginLeft: "auto", fontWeight: 700 }}>
              {bench.time.toFixed(1)} s
            </span>
          </Row>
          <ReadingLine readings={experiment.readings(bench.facts)} />
          <Dials name={name} values={dials} turn={(next) => begin({ ...setting, dials: next })} />
          <Choice label="Tool" options={TOOLS} value={tool} set={setTool} />
          <Choice label="Where" options={PLACES} value={planet} set={travel} />
          <Choice label="Pace" options={PACES} value={pace} set={setPace} />
        </Panel>
      }
    >
      <TaskPanel tasks={TASKS} state={{ ...setting, bench }} />
    </Bench>
  );
}

/** What is measured while it runs. */
function ReadingLine({ readings }: { readings: readonly [name: string, value: string][] }) {
  return (
    <div style={{ display: "flex", flexWrap: "wrap", gap: "4px 18px", fontSize: 14.5 }}>
      {readings.map(([what, value]) => (
        <span key={what} style={{ ...TYPE_SCALE.num, color: INK.muted }}>
          {what} <strong style={{ color: COLORS.text }}>{value}</strong>
        </span>
      ))}
    </div>
  );
}

interface DialsProps {
  name: ExperimentName;
  values: readonly number[];
  turn: (values: number[]) => void;
}

/** What can be set before an experiment, such as a weight or a slope. */
function Dials({ name, values, turn }: DialsProps) {
  return EXPERIMENTS[name].dials.map(({ name: what, unit, start, ...range }, i) => (
    <Slider
      key={what}
      label={what}
      {...range}
      value={values[i] ?? start}
      shown={unit === "°" ? `${values[i]}°` : `${values[i]} ${unit}`}
      set={(value) => turn(values.map((old, n) => (n === i ? value : old)))}
    />
  ));
}
