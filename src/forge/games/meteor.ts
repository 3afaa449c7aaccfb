import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { unitsAcross, unitsDown } from "../../arcade/kit/shape.ts";
import { clamp } from "../../core/numbers.ts";
import { type Body, pushApart } from "./apart.ts";
import { answersFor, firstPick, POWER } from "./choosing.ts";
import { AFTER_HIT, struckBy } from "./shots.ts";

export interface Plate extends Choice, Body {
  k: number;
  track: number;
  way: -1 | 1;
  pace: number;
  base: number;
  /** Seconds until it goes faster or slower, and until it turns round. */
  changesIn: number;
  turnsIn: number;
  /** Seconds since it was struck; null for one that still slides. */
  struck: number | null;
}

interface Place {
  x: number;
  track: number;
}

export interface MeteorScene {
  plates: Plate[];
  /** Where the finger aims; it stays in sight when that is lifted. */
  mark: Place;
  isAiming: boolean;
  cool: number;
  /** On their way, for `t` seconds. */
  strikes: (Place & { t: number })[];
  craters: (Place & { t: number })[];
}

type MeteorGame = Game<MeteorScene>;

export const CALLER = { x: 84, y: 84 };
/** Plates slide on two tracks: side by side on one, long answers would hide each other. */
export const TRACKS = [282, 202];
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 32, most: 108 };
/** How many points the middle of its word is above a plate's track. */
export const WORD_UP = 22;
export const FALLS = 0.6;
const COOL = 0.45;
export const CRATER = 1.4;
const SIDES = { from: 6, to: 474 };

export const heightOf = (track: number) => TRACKS[track]! - unitsDown(WORD_UP);

const nearestTrack = (y: number) =>
  Math.abs(y - heightOf(0)) <= Math.abs(y - heightOf(1)) ? 0 : 1;

function slide(game: MeteorGame, plate: Plate, dt: number): void {
  const { stage, scene } = game;
  // Once a meteor is called, nobody can change what it was aimed at.
  if (scene.strikes.length === 0) {
    plate.changesIn -= dt;
    plate.turnsIn -= dt;
  }
  if (stage >= 2 && plate.changesIn <= 0) {
    plate.changesIn = randRange(1.4, 3);
    plate.pace = plate.base * randRange(0.45, 1.5);
  }
  if (stage >= 4 && plate.turnsIn <= 0) {
    plate.turnsIn = randRange(1.4, 3.4);
    plate.way = plate.way === 1 ? -1 : 1;
  }
  plate.x += plate.way * plate.pace * dt;
}

function keepOnTrack(plate: Plate): void {
  const half = plate.room.w / 2;
  if (plate.x < SIDES.from + half) plate.way = 1;
  if (plate.x > SIDES.to - half) plate.way = -1;
  plate.x = clamp(plate.x, SIDES.from + half, SIDES.to - half);
  plate.y = heightOf(plate.track);
}

/** Two that meet turn round. */
function turnBack(one: Plate, other: Plate): void {
  const [before, after] = one.x < other.x ? [one, other] : [other, one];
  before.way = -1;
  after.way = 1;
}

function land(game: MeteorGame, { x, track }: Place): void {
  const { scene, parts, theme } = game;
  const y = heightOf(track);
  sfx.boom();
  scene.craters.push({ x, track, t: 0 });
  game.shake = Math.max(game.shake, 0.7);
  game.freeze = 0.06;
  parts.burst(x, y, [...theme.burst, "#fb923c"], 18);
  parts.emoji(x, y, "💥", 2);
  const near = scene.plates.filter((one) => one.track === track && game.open);
  const plate = struckBy(near, { x, y }, 8);
  if (!plate) return;
  plate.struck = 0;
  parts.emoji(plate.x, y - 14, plate.correct ? "⭐" : "💨", plate.correct ? 3 : 2);
  firstPick(game, plate);
}

/** Plates slide to and fro; a meteor comes down where the finger was lifted, a little later. */
export const meteor: Mechanic<MeteorScene> = {
  ...POWER,
  waits: true,
  pause: AFTER_HIT,

  start: () => ({
    plates: [],
    mark: { x: 240, track: 0 },
    isAiming: false,
    cool: 0,
    strikes: [],
    craters: [],
  }),

  deal(game) {
    const { scene, tier, speed } = game;
    const base = (24 + 6 * tier) * speed;
    scene.isAiming = false;
    scene.strikes = [];
    scene.plates = answersFor(game).map((choice, k) => ({
      ...choice,
      k,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      track: k % 2,
      way: k % 2 === 0 ? -1 : 1,
      base,
      pace: base * randRange(0.85, 1.15),
      changesIn: randRange(1.5, 3),
      turnsIn: randRange(1.6, 3.6),
      struck: null,
    }));
  },

  arrange(game) {
    const { plates } = game.scene;
    for (const plate of plates) {
      const { w, h } = labelRoom(plate.o, LABEL);
      plate.room = { w: Math.max(w, unitsAcross(58)) + unitsAcross(6), h };
    }
    if (!isThinking(game)) return;
    TRACKS.forEach((_, track) => {
      const here = plates.filter((plate) => plate.track === track);
      if (here.length === 0) return;
      const wanted = here.map((_plate, i) => {
        return { x: (480 * (i + 0.5)) / here.length + (track ? 34 : -34), y: heightOf(track) };
      });
      const places = lineUp(
        wanted,
        here.map(({ room }) => room),
      );
      here.forEach((plate, i) => void Object.assign(plate, places[i], { y: heightOf(track) }));
    });
  },

  move({ scene }, dt) {
    scene.cool = decay(scene.cool, dt, 1);
    for (const crater of scene.craters) crater.t += dt;
    scene.craters = scene.craters.filter(({ t }) => t < CRATER);
    for (const plate of scene.plates) if (plate.struck !== null) plate.struck += dt;
  },

  step(game, dt) {
    const { scene } = game;
    if (!isThinking(game)) {
      const sliding = scene.plates.filter(({ struck }) => struck === null);
      for (const plate of sliding) slide(game, plate, dt);
      for (const track of [0, 1]) {
        pushApart(
          sliding.filter((plate) => plate.track === track),
          turnBack,
        );
      }
      for (const plate of sliding) keepOnTrack(plate);
    }
    for (const strike of scene.strikes) strike.t += dt;
    const landed = scene.strikes.filter(({ t }) => t >= FALLS);
    scene.strikes = scene.strikes.filter(({ t }) => t < FALLS);
    for (const strike of landed) land(game, strike);
  },

  down({ scene, open }, x, y) {
    if (!open) return;
    scene.isAiming = true;
    scene.mark = { x: clamp(x, 20, 460), track: nearestTrack(y) };
  },

  drag({ scene }, x, y) {
    if (scene.isAiming) scene.mark = { x: clamp(x, 20, 460), track: nearestTrack(y) };
  },

  up({ scene, parts, open }) {
    const calls = scene.isAiming && open && scene.cool <= 0;
    scene.isAiming = false;
    if (!calls) return;
    scene.cool = COOL;
    scene.strikes.push({ ...scene.mark, t: 0 });
    parts.emoji(CALLER.x, CALLER.y, "✨", 1);
    sfx.whoosh();
  },
};
