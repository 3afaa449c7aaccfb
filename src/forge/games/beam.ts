import { labelRoom } from "../../arcade/kit/fitLabel.ts";
import { randRange, wave } from "../../arcade/kit/motion.ts";
import type { Choice, Game, Mechanic } from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import {
  pointsAcross,
  pointsDown,
  type Size,
  type Spot,
  stageSize,
  unitsAcross,
  unitsDown,
} from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp } from "../../core/numbers.ts";
import { answersFor, firstPick, POWER, placesIn } from "./choosing.ts";
import { below, rowBox } from "./room.ts";

export interface Lamp extends Choice, Spot {
  room: Size;
  /** Where it hangs when it does not swing, and how far it can. */
  home: Spot;
  swing: number;
  phase: number;
  /** It hangs from above, and not at the side. */
  isAbove: boolean;
  /** From 0 to 1. */
  heat: number;
}

export interface BeamScene {
  lamps: Lamp[];
  /** Where the light leaves the mirror for, and is to: as angles on the screen. */
  ray: number;
  aim: number;
  /** The light is only as strong as it must be while a finger is down. */
  isHeld: boolean;
  /** The light's way in points from the stage's corner. */
  path: Spot[];
  lit: Lamp | null;
  /** The lamp that the finger touches: the edge of another does not keep the light from it. */
  meant: Lamp | null;
  /** A lamp that was lit up rises into the sky. */
  rises: (Spot & { t: number }) | null;
}

type BeamGame = Game<BeamScene>;

export const HERO = { x: 46, y: 274 };
export const MIRROR = { x: 122, y: 186 };
const LOWEST = 262;
const HEATS = 0.6;
/** So many points beside a lamp the light still finds it. */
const NEAR = 4;
const FAR = 2000;
export const RISES = 1.1;

const inPoints = ({ x, y }: Spot): Spot => ({ x: pointsAcross(x), y: pointsDown(y) });
const angleTo = (from: Spot, to: Spot) => Math.atan2(to.y - from.y, to.x - from.x);

/** The direction in which the hero's light comes to the mirror. */
const comesAt = () => angleTo(inPoints(HERO), inPoints(MIRROR));
/** Light that comes and light that goes lean alike against the mirror. */
export const mirrorAngle = ({ ray }: Pick<BeamScene, "ray">) => (ray + comesAt()) / 2;
export const rayFrom = (mirror: number) => 2 * mirror - comesAt();

/** From the fourth stage on a second mirror throws light on at the lamp above. */
export const secondMirror = (): Spot => ({ x: 336, y: below(22) });
const hasSecond = ({ stage }: BeamGame) => stage >= 4;
const lampAbove = (): Spot => ({ x: 128, y: below(22) });

export function secondAngle(): number {
  const [from, at, to] = [MIRROR, secondMirror(), lampAbove()].map(inPoints) as [Spot, Spot, Spot];
  return (angleTo(from, at) + angleTo(at, to)) / 2;
}

/** How far the light goes to a box, or null where it passes by. */
function wayTo(from: Spot, angle: number, lamp: Lamp): number | null {
  const middle = inPoints(lamp);
  const half = {
    x: pointsAcross(lamp.room.w) / 2 + NEAR,
    y: pointsDown(lamp.room.h) / 2 + NEAR,
  };
  let [enters, leaves] = [0, FAR];
  for (const [way, step] of [
    ["x", Math.cos(angle)],
    ["y", Math.sin(angle)],
  ] as const) {
    const sides = [-1, 1].map((side) => (middle[way] + side * half[way] - from[way]) / step);
    enters = Math.max(enters, Math.min(...sides));
    leaves = Math.min(leaves, Math.max(...sides));
  }
  return enters < leaves ? enters : null;
}

const along = ({ x, y }: Spot, angle: number, way: number): Spot => ({
  x: x + way * Math.cos(angle),
  y: y + way * Math.sin(angle),
});

/** Follows the light from the hero to the first lamp that it meets. */
function shine(game: BeamGame): void {
  const { scene } = game;
  let from = inPoints(MIRROR);
  let angle = scene.ray;
  scene.path = [inPoints({ x: HERO.x, y: HERO.y }), from];
  if (hasSecond(game)) {
    const second = inPoints(secondMirror());
    const off = angleTo(from, second) - angle;
    const away = Math.hypot(second.x - from.x, second.y - from.y);
    if (Math.cos(off) > 0 && Math.abs(Math.sin(off)) * away < 16) {
      scene.path.push(second);
      angle = 2 * secondAngle() - angleTo(from, second);
      from = second;
    }
  }
  const met = scene.lamps
    .map((lamp) => ({ lamp, way: wayTo(from, angle, lamp) ?? FAR }))
    .filter(({ way }) => way < FAR)
    .toSorted((one, other) => one.way - other.way);
  const end = met.find(({ lamp }) => lamp === scene.meant) ?? met[0];
  scene.lit = end?.lamp ?? null;
  scene.path.push(along(from, angle, end ? end.way + NEAR : FAR));
}

/** The mirror turns until its light goes to the finger; one that touches a lamp means its middle. */
function aim(scene: BeamScene, at: Spot): void {
  const lamps = scene.lamps.map((lamp) => ({ ...lamp, label: lamp, lamp }));
  scene.meant = touched(lamps, at, { reach: 0, box: rowBox() })?.lamp ?? null;
  scene.aim = angleTo(inPoints(MIRROR), inPoints(scene.meant ?? at));
}

function sparkle({ scene, parts }: BeamGame): void {
  const k = Math.floor(randRange(1, scene.path.length));
  const [from, to] = [scene.path[k - 1]!, scene.path[k]!];
  const way = Math.min(randRange(0, 1), 300 / Math.hypot(to.x - from.x, to.y - from.y));
  parts.list.push({
    x: unitsAcross(from.x + way * (to.x - from.x)),
    y: unitsDown(from.y + way * (to.y - from.y)),
    vx: randRange(-8, 8),
    vy: randRange(-50, -30),
    life: 0,
    ttl: 0.5,
    color: "#fef9c3",
    size: 2.4,
  });
}

function lightUp(game: BeamGame, lamp: Lamp): void {
  const { scene, parts, theme } = game;
  const { x, y, correct } = lamp;
  parts.burst(x, y, correct ? ["#fde047", "#fef9c3", ...theme.burst] : ["#94a3b8"], 14);
  parts.emoji(x, y - 12, correct ? "⭐" : "💨", correct ? 3 : 2);
  if (correct) scene.rises = { x, y, t: 0 };
  else {
    scene.isHeld = false;
    sfx.poof();
  }
  firstPick(game, lamp);
}

/** A mirror bends light; the lamp on which it stays lights up. */
export const beam: Mechanic<BeamScene> = {
  ...POWER,
  waits: true,
  pause: 0.3,

  start: () => ({
    lamps: [],
    ray: -2.3,
    aim: -2.3,
    isHeld: false,
    path: [],
    lit: null,
    meant: null,
    rises: null,
  }),

  deal(game) {
    const { scene } = game;
    scene.isHeld = false;
    scene.lit = null;
    scene.meant = null;
    scene.lamps = answersFor(game).map((choice, k) => ({
      ...choice,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      home: { x: 0, y: 0 },
      swing: 0,
      phase: randRange(0, 6.3),
      isAbove: k === 0 && hasSecond(game),
      heat: 0,
    }));
  },

  arrange(game) {
    const { scene, tier, speed } = game;
    const top = below(22);
    const step = (LOWEST - top) / Math.max(1, placesIn(game) - 1);
    scene.lamps.forEach((lamp, k) => {
      lamp.room = labelRoom(lamp.o, rowBox());
      const { w, h } = lamp.room;
      lamp.home = lamp.isAbove
        ? { x: Math.max(lampAbove().x, w / 2 + 6), y: top }
        : { x: stageSize.w - w / 2 - 6, y: top + k * step };
      // No lamp swings so far that it would touch the next.
      const room = lamp.isAbove ? 30 : (step - h) / 2 - unitsDown(7);
      lamp.swing = clamp(2.4 * (10 + 3 * tier) * speed, 0, Math.max(0, room));
      Object.assign(lamp, lamp.home);
    });
    shine(game);
  },

  move({ scene }, dt) {
    const turn = scene.aim - scene.ray;
    scene.ray += Math.atan2(Math.sin(turn), Math.cos(turn)) * Math.min(1, 11 * dt);
    if (scene.rises) scene.rises.t += dt;
    if (scene.rises && scene.rises.t > RISES) scene.rises = null;
  },

  step(game, dt) {
    const { scene, stage, t, open } = game;
    for (const lamp of scene.lamps) {
      const off = stage >= 2 ? wave(0.4 * t + lamp.phase, 0.5, lamp.swing) : 0;
      if (lamp.isAbove) lamp.x = Math.max(lamp.home.x + off, lamp.room.w / 2 + 4);
      else lamp.y = lamp.home.y + off;
    }
    if (scene.isHeld && scene.meant) aim(scene, scene.meant);
    shine(game);
    if (!open) return;
    const lit = scene.isHeld ? scene.lit : null;
    for (const lamp of scene.lamps) {
      if (lamp !== lit) lamp.heat = Math.max(0, lamp.heat - 1.5 * dt);
    }
    if (Math.random() < (scene.isHeld ? 30 : 6) * dt) sparkle(game);
    if (!lit) return;
    const before = lit.heat;
    lit.heat += dt / HEATS;
    if (Math.floor(5 * before) < Math.floor(5 * lit.heat)) sfx.tick();
    if (lit.heat >= 1) lightUp(game, lit);
  },

  lasts: ({ scene }) => !!scene.rises,

  down({ scene }, x, y) {
    scene.isHeld = true;
    aim(scene, { x, y });
    sfx.tap();
  },

  drag({ scene }, x, y) {
    aim(scene, { x, y });
  },

  up({ scene }) {
    // The light stays on a lamp that was touched.
    scene.isHeld = scene.isHeld && scene.meant !== null;
  },
};
