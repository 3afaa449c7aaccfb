import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp, lerp } from "../../core/numbers.ts";
import { type Body, pushApart } from "./apart.ts";
import { answersFor, POWER, placesIn, spoil } from "./choosing.ts";

export interface Robot extends Choice, Body {
  /** Where it is going. */
  goal: Spot;
  phase: number;
  /** From 0 to 1. */
  heal: number;
  /** Seconds until it hides, and for which it still does. */
  hidesIn: number;
  hides: number;
  state: "walks" | "healed" | "leaves" | "gone";
}

export interface RescueScene {
  robots: Robot[];
  drone: Spot;
  goal: Spot;
  isHolding: boolean;
  /** The robot that was touched only shortly: the drone stays with it. */
  patient: Robot | null;
}

type RescueGame = Game<RescueScene>;

export const CRATES = [
  { x: 108, y: 152 },
  { x: 372, y: 218 },
];
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 28, most: 108 };
/** How many points its word is below a robot. */
export const WORD_DOWN = 32;
const FIELD = { left: 8, right: 472, bottom: 262 };
/** The drone hovers so many points above the finger that steers it. */
export const HOVERS = 46;
/** The drone is in sight above the highest robot. */
const highest = () => 24 + unitsDown(HOVERS + 26);
const HEALS = 0.8;

const isHere = ({ state }: Robot) => state === "walks";
const crateOf = ({ x }: Spot) => CRATES[x < 240 ? 0 : 1]!;
export const isBehindCrate = (robot: Robot) =>
  robot.hides > 0 && Math.hypot(robot.x - crateOf(robot).x, robot.y - crateOf(robot).y) < 40;

const somewhere = (): Spot => ({ x: randRange(50, 430), y: randRange(96, 250) });

function walk(game: RescueGame, robot: Robot, dt: number): void {
  const { tier, speed, stage } = game;
  const pace = (16 + 2.5 * tier) * speed * (stage >= 2 ? 1.7 : 1);
  if (robot.state === "leaves") {
    robot.x += 2.4 * pace * (robot.x < 240 ? -1 : 1) * dt;
    if (robot.x < -60 || robot.x > 540) robot.state = "gone";
    return;
  }
  if (robot.hides > 0) {
    robot.hides -= dt;
    robot.goal = crateOf(robot);
  } else if (stage >= 4) {
    robot.hidesIn -= dt;
    if (robot.hidesIn <= 0) {
      robot.hidesIn = randRange(3, 6);
      robot.hides = randRange(1.3, 2.2);
    }
  }
  const { goal } = robot;
  const away = Math.hypot(goal.x - robot.x, goal.y - robot.y);
  if (away < 6) {
    if (robot.hides <= 0) robot.goal = somewhere();
    return;
  }
  const way = Math.min(away, pace * (robot.hides > 0 ? 2 : 1) * dt);
  robot.x += ((goal.x - robot.x) / away) * way;
  robot.y += ((goal.y - robot.y) / away) * way;
}

function keepInField(robot: Robot): void {
  const { w } = robot.room;
  robot.x = clamp(robot.x, FIELD.left + w / 2, FIELD.right - w / 2);
  robot.y = clamp(robot.y, highest(), FIELD.bottom);
}

/** The robot that the drone is over, or over whose word. */
export const underDrone = ({ robots, drone }: RescueScene) => robotAt(robots, drone);

function robotAt(robots: Robot[], at: Spot): Robot | undefined {
  const near = robots.filter(isHere).map((robot) => {
    const { x, y, o } = robot;
    return { x, y, o, label: { x, y: y + unitsDown(WORD_DOWN) }, robot };
  });
  return touched(near, at, { reach: 34, box: LABEL })?.robot;
}

function repaired(game: RescueGame, robot: Robot): void {
  const { parts, theme } = game;
  const { x, y, correct } = robot;
  if (correct) {
    robot.state = "healed";
    parts.burst(x, y, ["#22c55e", ...theme.burst], 16);
    parts.emoji(x, y - 18, "🎉", 3);
  } else {
    Object.assign(robot, { state: "leaves", heal: 0 });
    parts.emoji(x, y - 14, "🔧", 2);
  }
  spoil(game, robot, 0);
}

/** Robots with answers want repair; a drone is held over the right one. */
export const rescue: Mechanic<RescueScene> = {
  ...POWER,
  waits: true,
  pause: 0.9,

  start: () => ({
    robots: [],
    drone: { x: 240, y: 280 },
    goal: { x: 240, y: 280 },
    isHolding: false,
    patient: null,
  }),

  deal(game) {
    const { scene } = game;
    scene.isHolding = false;
    scene.patient = null;
    scene.robots = answersFor(game).map((choice) => ({
      ...choice,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      goal: somewhere(),
      phase: randRange(0, 6.3),
      heal: 0,
      hidesIn: randRange(2.5, 6),
      hides: 0,
      state: "walks",
    }));
  },

  arrange(game) {
    const { robots } = game.scene;
    for (const robot of robots) {
      const { w, h } = labelRoom(robot.o, LABEL);
      const body = onStage({ w: 44, h: WORD_DOWN + 22 });
      robot.room = { w: Math.max(w, body.w) + 6, h: body.h + h / 2 };
    }
    if (!isThinking(game)) return;
    const step = 340 / Math.max(1, placesIn(game) - 1);
    const wanted = robots.map((_, k) => ({ x: 70 + step * k, y: highest() }));
    const places = lineUp(
      wanted,
      robots.map(({ room }) => room),
      { clear: 10 },
    );
    const isRow = places.every(({ y }) => y === highest());
    robots.forEach((robot, k) => {
      Object.assign(robot, places[k]);
      if (isRow && k % 2 === 1) robot.y += 76;
    });
  },

  move({ scene }, dt) {
    const { drone, goal } = scene;
    const ease = Math.min(1, 8 * dt);
    scene.drone = { x: lerp(drone.x, goal.x, ease), y: lerp(drone.y, goal.y, ease) };
  },

  step(game, dt) {
    const { scene, parts } = game;
    if (!game.open) return;
    const { patient } = scene;
    if (patient) scene.goal = { x: patient.x, y: patient.y };
    const under = scene.isHolding ? underDrone(scene) : undefined;
    for (const robot of scene.robots) {
      if (robot === under) continue;
      robot.heal = decay(robot.heal, dt, 2.5);
      if (!isThinking(game)) walk(game, robot, dt);
    }
    const here = scene.robots.filter(isHere);
    pushApart(here);
    for (const robot of here) keepInField(robot);
    if (!under) return;
    const before = under.heal;
    under.heal += dt / HEALS;
    if (Math.floor(5 * before) < Math.floor(5 * under.heal)) sfx.tick();
    if (Math.random() < 18 * dt) {
      parts.emoji(under.x + randRange(-14, 14), under.y + randRange(-16, 4), "✨", 1);
    }
    if (under.heal >= 1) repaired(game, under);
  },

  down({ scene }, x, y) {
    scene.isHolding = true;
    scene.patient = null;
    scene.goal = { x: clamp(x, 20, 460), y: clamp(y, 60, 300) };
    sfx.tap();
  },

  drag({ scene }, x, y) {
    if (scene.isHolding) scene.goal = { x: clamp(x, 20, 460), y: clamp(y, 60, 300) };
  },

  up({ scene }) {
    scene.patient = (scene.isHolding && robotAt(scene.robots, scene.goal)) || null;
    scene.isHolding = scene.patient !== null;
  },
};
