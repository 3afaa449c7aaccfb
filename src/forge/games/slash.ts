import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isTap, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import {
  inPoints,
  onStage,
  pointsBetween,
  type Spot,
  seenAt,
  unitsDown,
} from "../../arcade/kit/shape.ts";
import { lerp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import { pushApart } from "./apart.ts";
import { answersFor, knockOut, POWER, touchNothing } from "./choosing.ts";
import { type Drifter, drift, turnBack } from "./drifting.ts";
import { below } from "./room.ts";

export interface Rune extends Choice, Drifter {
  /** Its place on the ring on which they fly. */
  place: number;
  phase: number;
  isCut: boolean;
}

/** One half of a rune that was cut, in the time since then. */
export interface Half {
  rune: Rune;
  from: Spot;
  /** Which side of the blade it was on, and how the blade went, in degrees. */
  side: 1 | -1;
  deg: number;
  /** Points a second, and degrees. */
  vx: number;
  vy: number;
  spin: number;
  t: number;
}

export interface SlashScene {
  runes: Rune[];
  /** The blade's way, in the seconds since it was there. */
  trail: (Spot & { t: number })[];
  /** Points that this stroke has gone; null while there is none. */
  stroke: number | null;
  /** A stroke cuts once. */
  isBlunt: boolean;
  halves: Half[];
  /** How far the ring has turned. */
  turned: number;
  /** Two runes vanish, and are back in each other's place. */
  hop: { one: Rune; other: Rune; t: number } | null;
  hopsIn: number;
}

type SlashGame = Game<SlashScene>;

export const HERO = { x: 34, y: 292 };
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 36, most: 104 };
export const FADES = 0.35;
export const HOPS = 0.7;
/** How many points its picture rises above a rune's word. */
const PICTURE = 26;
const FLOOR = 266;
const MOST_POINTS = 16;
/** A finger that only touches does not cut. */
const SHORTEST = 22;
const fieldNow = () => {
  const top = below(4);
  return { x: 4, y: top, w: 472, h: FLOOR - top };
};

/** Where a rune of this place is on the ring. */
function onRing({ scene }: SlashGame, { place }: Rune): Spot {
  const { runes, turned } = scene;
  const { x, y, w, h } = fieldNow();
  const widest = Math.max(...runes.map(({ room }) => room.w));
  const highest = Math.max(...runes.map(({ room }) => room.h));
  const angle = turned + (2 * Math.PI * place) / runes.length;
  return {
    x: x + w / 2 + Math.cos(angle) * Math.min(190, (w - widest) / 2),
    y: y + h / 2 + Math.sin(angle) * ((h - highest) / 2),
  };
}

function circle(game: SlashGame, runes: Rune[], dt: number): void {
  const { scene, tier, speed } = game;
  scene.turned += (0.42 + 0.035 * tier) * speed * dt;
  for (const rune of runes) {
    const goal = onRing(game, rune);
    rune.x = lerp(rune.x, goal.x, Math.min(1, 7 * dt));
    rune.y = lerp(rune.y, goal.y, Math.min(1, 7 * dt));
  }
  pushApart(runes);
  for (const rune of runes) turnBack(rune, fieldNow());
}

/** Never under a blade: what is about to be cut stays where it is. */
function hop({ scene, parts }: SlashGame, runes: Rune[], dt: number): void {
  const { hop: now } = scene;
  if (now) {
    const isHalf = now.t < HOPS / 2 && now.t + dt >= HOPS / 2;
    now.t += dt;
    if (isHalf) {
      const { one, other } = now;
      for (const { x, y } of [one, other]) parts.emoji(x, y, "✨", 1);
      [one.place, other.place] = [other.place, one.place];
      [one.x, other.x] = [other.x, one.x];
      [one.y, other.y] = [other.y, one.y];
    }
    if (now.t >= HOPS) scene.hop = null;
    return;
  }
  scene.hopsIn -= dt;
  if (scene.hopsIn > 0 || scene.stroke !== null) return;
  scene.hopsIn = randRange(2.2, 4.2);
  const [one, other] = shuffled(runes);
  if (one && other) scene.hop = { one, other, t: 0 };
}

export const isHopping = ({ hop: now }: SlashScene, rune: Rune) =>
  now?.one === rune || now?.other === rune;

/** The rune whose word is at this place, seen in points. */
function runeAt({ runes, ...scene }: SlashScene, at: Spot): Rune | undefined {
  return runes.find((rune) => {
    if (rune.isCut || isHopping({ runes, ...scene }, rune)) return false;
    const middle = seenAt(rune);
    const { w, h } = inPoints(labelRoom(rune.o, LABEL));
    return Math.abs(at.x - middle.x) < w / 2 && Math.abs(at.y - middle.y) < Math.max(22, h / 2);
  });
}

function cut(game: SlashGame, rune: Rune, way: Spot): void {
  const { scene, parts, theme } = game;
  const { x, y, correct } = rune;
  rune.isCut = true;
  scene.isBlunt = true;
  const deg = (Math.atan2(way.y, way.x) * 180) / Math.PI;
  const length = Math.max(1, Math.hypot(way.x, way.y));
  for (const side of [1, -1] as const) {
    const push = side * randRange(70, 110);
    scene.halves.push({
      rune,
      side,
      deg,
      from: { x, y },
      vx: (-way.y / length) * push + (40 * way.x) / length,
      vy: (way.x / length) * push - 90,
      spin: side * randRange(60, 130),
      t: 0,
    });
  }
  scene.halves = scene.halves.slice(-8);
  sfx.whoosh();
  parts.burst(x, y, theme.burst, 12);
  parts.emoji(x, y - unitsDown(12), correct ? "⭐" : "💨", correct ? 3 : 2);
  knockOut(game, rune);
}

/** Follows the blade from its last place to this one, and cuts what it meets first. */
function slice(game: SlashGame, x: number, y: number): void {
  const { scene } = game;
  const last = scene.trail.at(-1);
  if (!last || scene.stroke === null) return;
  const way = pointsBetween(last, { x, y });
  if (way < 5) return;
  scene.trail = [...scene.trail, { x, y, t: 0 }].slice(-MOST_POINTS);
  const before = scene.stroke;
  scene.stroke += way;
  if (!game.open || scene.isBlunt) return;
  const [from, to] = [seenAt(last), seenAt({ x, y })];
  const steps = Math.ceil(way / 6);
  for (let n = 1; n <= steps; n++) {
    if (before + (way * n) / steps < SHORTEST) continue;
    const at = { x: lerp(from.x, to.x, n / steps), y: lerp(from.y, to.y, n / steps) };
    const rune = runeAt(scene, at);
    if (!rune) continue;
    cut(game, rune, { x: to.x - from.x, y: to.y - from.y });
    return;
  }
}

/** Runes fly about with the answers; a blade cuts through one with every stroke. */
export const slash: Mechanic<SlashScene> = {
  ...POWER,
  waits: true,
  pause: 0.6,

  start: () => ({
    runes: [],
    trail: [],
    stroke: null,
    isBlunt: false,
    halves: [],
    turned: 0,
    hop: null,
    hopsIn: 3,
  }),

  deal(game) {
    const { scene } = game;
    scene.runes = answersFor(game).map((choice, k) => ({
      ...choice,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      vx: randRange(14, 26) * (k % 2 === 0 ? -1 : 1),
      vy: randRange(10, 20) * (k % 2 === 0 ? 1 : -1),
      place: k,
      phase: randRange(0, 6.3),
      isCut: false,
    }));
    Object.assign(scene, { trail: [], stroke: null, hop: null, hopsIn: randRange(2.2, 4.2) });
  },

  arrange(game) {
    const { runes } = game.scene;
    const frame = onStage({ w: 28, h: PICTURE + 10 });
    for (const rune of runes) {
      const { w, h } = labelRoom(rune.o, LABEL);
      rune.room = { w: w + frame.w, h: h + frame.h };
    }
    if (!isThinking(game)) return;
    game.scene.turned = 0;
    for (const rune of runes) Object.assign(rune, onRing(game, rune));
  },

  move({ scene }, dt) {
    for (const point of scene.trail) point.t += dt;
    scene.trail = scene.trail.filter(({ t }, i) => t < FADES || i === scene.trail.length - 1);
    for (const half of scene.halves) half.t += dt;
    scene.halves = scene.halves.filter(({ t }) => t < 1.1);
  },

  step(game, dt) {
    const { scene, stage, tier, speed } = game;
    if (!game.open || isThinking(game)) return;
    const runes = scene.runes.filter(({ isCut }) => !isCut);
    if (stage >= 2) circle(game, runes, dt);
    else drift(runes, fieldNow(), (0.8 + 0.07 * tier) * speed * dt);
    if (stage >= 4) hop(game, runes, dt);
  },

  lasts: ({ scene }) => scene.halves.length > 0,

  down(game, x, y) {
    const { scene } = game;
    scene.trail = [{ x, y, t: 0 }];
    scene.stroke = 0;
    scene.isBlunt = false;
    touchNothing(game, x, y);
  },

  drag: slice,

  up(game, x, y) {
    const { scene, open } = game;
    scene.stroke = null;
    // Who only touches a rune means it, too.
    const rune = open && isTap(game) ? runeAt(scene, seenAt({ x, y })) : undefined;
    if (rune) cut(game, rune, { x: 1, y: 1 });
  },
};
