import { ANSWER_BOX, fitLabel, type LabelBox } from "../../arcade/kit/fitLabel.ts";
import { randRange } from "../../arcade/kit/motion.ts";
import {
  type Choice,
  type Game,
  heed,
  isTap,
  isThinking,
  type Mechanic,
} from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import {
  onStage,
  type Size,
  type Spot,
  seenAt,
  unitsAcross,
  unitsDown,
} from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp } from "../../core/numbers.ts";
import { pick, shuffled } from "../../core/random.ts";
import { answersFor, firstPick, POWER } from "./choosing.ts";
import { type Hideout, hidden, hideouts } from "./hiding.ts";

export interface Mound extends Choice, Spot {
  /** Which heaps of sand still lie on it. */
  sand: boolean[];
  /** Seconds until the next one is blown back. */
  growsIn: number;
  /** Seconds since its word could last be taken for the first time; null while it cannot. */
  bare: number | null;
}

export interface SandcarveScene {
  mounds: Mound[];
  places: Hideout[];
  /** In points: all mounds are as large, or their size would tell what lies below. */
  size: Size;
  /** Where the sand is blown away, and for how many seconds no more. */
  aim: (Spot & { t: number }) | null;
  /** What the finger came down on. */
  touched: Mound | undefined;
  taken: Mound | null;
  /** Seconds until blown sand is heard again. */
  hushed: number;
  /** Where a sandstorm has got to. */
  storm: number;
}

type SandGame = Game<SandcarveScene>;

export const HERO = { x: 36, y: 292 };
export const LABEL: LabelBox = { ...ANSWER_BOX, most: 110 };
const SANDS = ["#ecd08a", "#d9b35c", "#f4dfa6"];
const [COLUMNS, ROWS] = [4, 3];
const HEAPS = COLUMNS * ROWS;
/** A mound with less sand than this share can be taken. */
const BARE = 0.25;
/** So many points around the finger are blown free. */
const BLAST = 21;
/** A tap blows away so many heaps at once, the nearest: two uncover a word. */
const TAPPED = HEAPS / 2;
/** After so many seconds a finger starts anew somewhere else. */
const PAUSES = 0.15;
const STORM = 46;

/** The heaps on a mound of this size, in points from its middle. */
export function heapsOn({ w, h }: Size): { r: number; at: Spot[] } {
  const [dx, dy] = [w / COLUMNS, h / ROWS];
  const at = Array.from({ length: HEAPS }, (_, i) => {
    const row = Math.floor(i / COLUMNS);
    // It is wide at its foot.
    const x = ((i % COLUMNS) - (COLUMNS - 1) / 2) * dx * (0.8 + 0.14 * row);
    return { x: x + ((i * 7) % 5) - 2, y: (row - (ROWS - 1) / 2) * dy + ((i * 5) % 4) - 1 };
  });
  return { r: 0.6 * Math.hypot(dx, dy), at };
}

const cover = ({ sand }: Mound) => sand.filter(Boolean).length / HEAPS;

/** How far a place is from the way between two others. */
function awayFrom(at: Spot, from: Spot, to: Spot): number {
  const [w, h] = [to.x - from.x, to.y - from.y];
  const along = clamp(
    ((at.x - from.x) * w + (at.y - from.y) * h) / Math.max(1, w * w + h * h),
    0,
    1,
  );
  return Math.hypot(at.x - from.x - along * w, at.y - from.y - along * h);
}

function blowOff(game: SandGame, mound: Mound, i: number, way: Spot): void {
  const { scene, parts } = game;
  heed(game);
  mound.sand[i] = false;
  const { x, y } = heapsOn(scene.size).at[i]!;
  for (let n = 0; n < 3; n++) {
    parts.list.push({
      x: mound.x + unitsAcross(x),
      y: mound.y + unitsDown(y),
      vx: randRange(-70, 70) + 5 * way.x,
      vy: randRange(-170, -50) + 3 * way.y,
      life: 0,
      ttl: randRange(0.35, 0.65),
      color: pick(SANDS),
      size: randRange(3, 6),
    });
  }
}

/** Blows away what lies on the finger's way. */
function blast(game: SandGame, x: number, y: number): void {
  const { scene } = game;
  const to = seenAt({ x, y });
  const from = scene.aim && scene.aim.t < PAUSES ? seenAt(scene.aim) : to;
  scene.aim = { x, y, t: 0 };
  if (!game.open) return;
  const way = { x: clamp(to.x - from.x, -40, 40), y: clamp(to.y - from.y, -40, 40) };
  const { at } = heapsOn(scene.size);
  let isBlown = false;
  for (const mound of scene.mounds) {
    const middle = seenAt(mound);
    at.forEach((heap, i) => {
      if (!mound.sand[i]) return;
      const place = { x: middle.x + heap.x, y: middle.y + heap.y };
      if (awayFrom(place, from, to) > BLAST) return;
      blowOff(game, mound, i, way);
      isBlown = true;
    });
  }
  if (!isBlown || scene.hushed > 0) return;
  scene.hushed = 0.09;
  sfx.tap();
}

/** A tap on a mound: who does not sweep gets there, too. */
function dig(game: SandGame, x: number, y: number): void {
  const { scene } = game;
  const finger = seenAt({ x, y });
  const { w, h } = scene.size;
  const mound = scene.mounds.find((one) => {
    const { x, y } = seenAt(one);
    return Math.abs(finger.x - x) <= w / 2 + 6 && Math.abs(finger.y - y) <= h / 2 + 10;
  });
  if (!mound) return;
  const middle = seenAt(mound);
  const away = ({ x, y }: Spot) => Math.hypot(middle.x + x - finger.x, middle.y + y - finger.y);
  heapsOn(scene.size)
    .at.map((heap, i) => ({ i, far: away(heap) }))
    .filter(({ i }) => mound.sand[i])
    .toSorted((one, other) => one.far - other.far)
    .slice(0, TAPPED)
    .forEach(({ i }) => void blowOff(game, mound, i, { x: 0, y: 0 }));
}

const isInStorm = ({ scene, stage }: SandGame, { x }: Mound) =>
  stage >= 4 && Math.abs(scene.storm - x) < STORM;

function grow(game: SandGame, mound: Mound, dt: number): void {
  const { tier, speed } = game;
  mound.growsIn -= (0.55 + 0.07 * tier) * speed * (isInStorm(game, mound) ? 5 : 1) * dt;
  if (mound.growsIn > 0) return;
  mound.growsIn = randRange(0.7, 1.3);
  const free = mound.sand.flatMap((isOn, i) => (isOn ? [] : [i]));
  if (free.length > 0) mound.sand[pick(free)] = true;
}

function take(game: SandGame, mound: Mound): void {
  const { scene, parts, theme } = game;
  const { x, y, correct } = mound;
  scene.taken = mound;
  parts.burst(x, y, correct ? theme.burst : SANDS, 14);
  parts.emoji(x, y - unitsDown(14), correct ? "⭐" : "💨", correct ? 3 : 2);
  for (const one of scene.mounds) {
    if (!one.correct) continue;
    one.sand.forEach((isOn, i) => void (isOn && blowOff(game, one, i, { x: 0, y: 0 })));
  }
  firstPick(game, mound);
}

/** Answers lie under sand, which is swept away, and comes back. */
export const sandcarve: Mechanic<SandcarveScene> = {
  ...POWER,
  // A finger may go on sweeping: it takes nothing that it did not come down on.
  settling: undefined,
  waits: true,
  pause: 0.7,

  start: () => ({
    mounds: [],
    places: [],
    size: { w: 0, h: 0 },
    aim: null,
    touched: undefined,
    taken: null,
    hushed: 0,
    storm: -70,
  }),

  deal(game) {
    const { scene, stage } = game;
    const answers = answersFor(game);
    // Any answer may lie there twice: if only wrong ones did, that would tell.
    const again = stage >= 2 && answers.length > 1 ? shuffled(answers).slice(0, 2) : [];
    scene.mounds = [...answers, ...again].map((choice) => ({
      ...choice,
      x: 0,
      y: 0,
      sand: Array.from({ length: HEAPS }, () => true),
      growsIn: randRange(0.8, 1.6),
      bare: null,
    }));
    scene.places = hideouts(scene.mounds.length);
    scene.touched = undefined;
    scene.aim = null;
  },

  arrange({ scene }) {
    const words = scene.mounds.map(({ o }) => fitLabel(String(o), LABEL));
    scene.size = {
      w: Math.max(70, ...words.map(({ w }) => w)) + 8,
      h: Math.max(40, ...words.map(({ h }) => h)) + 4,
    };
    const { w, h } = scene.size;
    const places = hidden(scene.places, onStage({ w: w + 18, h: h + 20 }));
    scene.mounds.forEach((mound, k) => void Object.assign(mound, places[k]));
  },

  move({ scene }, dt) {
    if (scene.aim) scene.aim.t += dt;
    scene.hushed -= dt;
    for (const mound of scene.mounds) if (mound.bare !== null) mound.bare += dt;
  },

  step(game, dt) {
    const { scene, tier, speed } = game;
    scene.storm += (110 + 8 * tier) * speed * dt;
    if (scene.storm > 550) scene.storm = -70 - randRange(0, 160);
    if (!game.open) return;
    for (const mound of scene.mounds) {
      if (!isThinking(game)) grow(game, mound, dt);
      if (cover(mound) >= BARE) mound.bare = null;
      else mound.bare ??= 0;
    }
  },

  down(game, x, y) {
    const { scene } = game;
    const bare = scene.mounds
      .filter((mound) => mound.bare !== null)
      .map((mound) => ({ ...mound, label: mound, mound }));
    scene.touched = touched(bare, { x, y }, { reach: 26, box: LABEL })?.mound;
    if (game.open) dig(game, x, y);
    blast(game, x, y);
  },

  drag: blast,

  up(game) {
    const { touched: mound } = game.scene;
    if (game.open && mound && isTap(game)) take(game, mound);
  },
};
