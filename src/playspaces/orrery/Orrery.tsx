import { type KeyboardEvent, useRef, useState } from "react";
import { prefersReducedMotion } from "../../core/access/motion.ts";
import { Sketch } from "../../core/canvas/Sketch.tsx";
import { useFrames } from "../../core/canvas/useFrames.ts";
import { INK } from "../../core/design/tokens.ts";
import { clamp } from "../../core/numbers.ts";
import { regionLocale } from "../../core/region.ts";
import { Bench, Choice, Panel, Press, Row, Slider } from "../frame/parts.tsx";
import { TaskPanel } from "../frame/TaskPanel.tsx";
import { useWork } from "../frame/useWork.ts";
import { cameraFor, moveCamera } from "./camera.ts";
import { KeplerTable } from "./KeplerTable.tsx";
import { OwnPlanet } from "./OwnPlanet.tsx";
import { type Body, dayAtAngle, dayOf, PLANETS, placeAt, timeOf } from "./orbits.ts";
import { PlanetPanel } from "./PlanetPanel.tsx";
import { paintSky, pointOf } from "./paintSky.ts";
import { STORIES } from "./stories.ts";
import { TASKS } from "./tasks.ts";

const SPEEDS = [
  [1, "1 day a second"],
  [7, "1 week a second"],
  [30.44, "1 month a second"],
  [182.6, "half a year a second"],
  [730.5, "2 years a second"],
  [3652.5, "10 years a second"],
] as const;

const DISTANCES = [
  ["even", "Even gaps"],
  ["true", "True distances"],
] as const;

type Distances = (typeof DISTANCES)[number][0];

const ARROWS = new Map<string, readonly [outwards: number, along: number]>([
  ["ArrowUp", [1, 0]],
  ["ArrowDown", [-1, 0]],
  ["ArrowLeft", [0, -1]],
  ["ArrowRight", [0, 1]],
]);

/** Years that a date can name. */
const FIRST_DAY = dayOf(Date.UTC(1000, 0, 1));
const LAST_DAY = dayOf(Date.UTC(9999, 0, 1));

/** How close a finger has to come to a planet, in the picture's units. */
const GRASP = 34;

const isBody = (kept: unknown) => Number((kept as Body).distance) > 0;

/** The day in the sky, which can be turned to any other. So many pass in a second. */
function useDay(today: number, pace: number) {
  const day = useRef(today);
  const [, showDay] = useState(today);
  const turnTo = (next: number) => {
    day.current = clamp(next, FIRST_DAY, LAST_DAY);
    showDay(day.current);
  };
  const lastShown = useRef(0);
  useFrames(pace > 0, (seconds) => {
    day.current = clamp(day.current + seconds * pace, FIRST_DAY, LAST_DAY);
    // The picture draws itself; numbers that change sixty times a second cannot be read.
    lastShown.current += seconds;
    if (lastShown.current < 0.2) return;
    lastShown.current = 0;
    showDay(day.current);
  });
  return [day, turnTo] as const;
}

/** The planets where they are today, and on any other day: the time runs, or a planet is pulled. */
export function Orrery() {
  const [today] = useState(() => dayOf(Date.now()));
  const [isRunning, setIsRunning] = useState(() => !prefersReducedMotion());
  const [speed, setSpeed] = useState(1);
  const [distances, setDistances] = useState<Distances>("even");
  const [name, setName] = useState("Earth");
  const [own, setOwn] = useWork<Body | null>("orrery planet", null, isBody);
  const [held, setHeld] = useState<Body | null>(null);

  const bodies = own ? [...PLANETS, own] : PLANETS;
  const place = Math.max(
    0,
    bodies.findIndex((body) => body.name === name),
  );
  const chosen = bodies[place] as Body;

  const goal = cameraFor(distances === "true", chosen);
  const [camera, setCamera] = useState(goal);
  const isSettled = camera.truth === goal.truth && camera.reach === goal.reach;
  useFrames(!isSettled, (seconds) =>
    setCamera(prefersReducedMotion() ? goal : moveCamera(camera, goal, seconds)),
  );

  const [day, turnTo] = useDay(today, isRunning && !held ? (SPEEDS[speed]?.[0] ?? 1) : 0);

  const isWide = innerWidth > 900;
  const size = isWide ? { width: 800, height: 560 } : { width: 400, height: 350 };
  const sky = () => ({ ...size, day: day.current, bodies, chosen, camera });

  const take = (x: number, y: number) => {
    const reach = (body: Body) => {
      const [bodyX, bodyY] = pointOf(placeAt(body, day.current), sky());
      return Math.hypot(bodyX - x, bodyY - y);
    };
    const nearest = bodies.reduce((a, b) => (reach(b) < reach(a) ? b : a));
    if (reach(nearest) > GRASP) return;
    setName(nearest.name);
    setHeld(nearest);
  };
  const pull = (x: number, y: number) => {
    if (!held) return;
    const angle = Math.atan2(size.height / 2 - y, x - size.width / 2);
    turnTo(dayAtAngle(held, angle, day.current));
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const [outwards, along] = ARROWS.get(event.key) ?? [0, 0];
    if (along) turnTo(day.current + (along * chosen.year * 365.25) / 48);
    else if (outwards) setName(bodies[place + outwards]?.name ?? name);
    else if (event.key === "Enter" || event.key === " ") setIsRunning(!isRunning);
    else return;
    event.preventDefault();
  };

  const date = new Date(timeOf(day.current));
  const controls = (
    <SkyControls
      isRunning={isRunning}
      setIsRunning={setIsRunning}
      goToToday={() => turnTo(today)}
      distances={distances}
      setDistances={setDistances}
      speed={speed}
      setSpeed={setSpeed}
    />
  );
  const thinking = (
    <OwnPlanet
      own={own}
      set={(next) => {
        setOwn(next);
        setName(next?.name ?? "Earth");
      }}
    />
  );
  return (
    <Bench
      staysInSight
      stage={
        <div style={{ display: "grid", gap: 12 }}>
          <Panel style={{ padding: 10, gap: 8 }}>
            <div
              role="application"
              aria-label="Planets. Arrows up and down choose one, left and right pull it along its path."
              // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys pull planets here
              tabIndex={0}
              onKeyDown={onKeyDown}
              onPointerCancel={() => setHeld(null)}
              // A low screen needs room beside the sky, or a finger could not scroll past it.
              style={{ position: "relative", width: "100%", maxWidth: "105vh", margin: "0 auto" }}
            >
              <Sketch
                {...size}
                label={`The Sun and its planets, with ${chosen.name} chosen`}
                isMoving={isRunning}
                draw={(pen) => paintSky(pen, sky())}
                onPointerDown={take}
                onPointerMove={pull}
                onPointerUp={() => setHeld(null)}
                style={{ cursor: held ? "grabbing" : "grab" }}
              />
              <time dateTime={date.toISOString().slice(0, 10)} style={DATE}>
                {date.toLocaleDateString(regionLocale(), { day: "numeric", month: "short" })}
                <br />
                <strong>{date.getFullYear()}</strong>
              </time>
            </div>
            {isWide && controls}
          </Panel>
          {isWide && thinking}
        </div>
      }
    >
      {/* The sky stays on view while the rest of a phone's page is used: it has to be low. */}
      {!isWide && <Panel style={{ padding: 10, gap: 8 }}>{controls}</Panel>}
      <TaskPanel
        tasks={TASKS}
        state={{
          day: day.current,
          today,
          isRunning,
          isTrue: distances === "true",
          chosen: chosen.name,
          own,
        }}
      />
      <PlanetPanel
        planet={chosen}
        story={STORIES[place]}
        day={day.current}
        today={today}
        isTrue={distances === "true"}
      />
      <KeplerTable bodies={bodies} day={day.current} chosen={chosen} choose={setName} />
      {!isWide && thinking}
    </Bench>
  );
}

interface SkyControlsProps {
  isRunning: boolean;
  setIsRunning: (isRunning: boolean) => void;
  goToToday: () => void;
  distances: Distances;
  setDistances: (distances: Distances) => void;
  /** Its place in the list of speeds. */
  speed: number;
  setSpeed: (speed: number) => void;
}

function SkyControls(props: SkyControlsProps) {
  const { isRunning, setIsRunning, goToToday, distances, setDistances, speed, setSpeed } = props;
  return (
    <>
      <Row>
        <Press isMain onClick={() => setIsRunning(!isRunning)} style={{ minWidth: 104 }}>
          {isRunning ? "❚❚ Pause" : "▶ Play"}
        </Press>
        <Press onClick={goToToday}>Today</Press>
        <Choice label="Distances" options={DISTANCES} value={distances} set={setDistances} />
      </Row>
      <Slider
        label="Speed"
        value={speed}
        set={setSpeed}
        min={0}
        max={SPEEDS.length - 1}
        shown={SPEEDS[speed]?.[1]}
      />
      <p style={{ margin: 0, fontSize: 14, color: INK.muted }}>
        Pull a planet along its path: the others follow.
      </p>
    </>
  );
}

const DATE = {
  position: "absolute",
  top: 8,
  left: 12,
  fontSize: 15,
  lineHeight: 1.2,
  color: "#ffffff",
  pointerEvents: "none",
} as const;
