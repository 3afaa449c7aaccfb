import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange, wave } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp, lerp } from "../../core/numbers.ts";
import type { Body } from "./apart.ts";
import { answersFor, firstPick, POWER, placesIn } from "./choosing.ts";
import { lanesOf } from "./lanes.ts";

export interface Sign extends Choice, Body {
  /** The middle of its way, and how far it sways from there. */
  home: number;
  lane: number;
  phase: number;
  /** From 0 to 1, where it has burnt through. */
  heat: number;
  burnt: boolean;
}

export interface GazeScene {
  signs: Sign[];
  aim: Spot;
  isGazing: boolean;
  /** The sign that was touched only shortly: the gaze stays on it. */
  watched: Sign | null;
  /** Seconds of swaying. */
  swayed: number;
  /** How hot the hero's head is after wrong signs: at 1 it is too much. */
  overheat: number;
  /** Seconds to the next spark and tick. */
  sparksIn: number;
  scorches: (Spot & { t: number })[];
}

type GazeGame = Game<GazeScene>;

export const EYES = { x: 240, y: 284 };
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 38, most: 112 };
/** How many points its picture rises above a sign's middle, and its pole reaches below. */
export const PICTURE = 32;
export const POLE = 40;
const ROW = 132;
const BURNS = 0.8;
const SCORCHED = 2.5;

export const underGaze = ({ signs, aim }: GazeScene) =>
  touched(
    signs.filter(({ burnt }) => !burnt).map((sign) => ({ ...sign, label: sign, sign })),
    aim,
    { reach: 34, box: LABEL },
  )?.sign;

function sway({ scene, tier, speed }: GazeGame, dt: number): void {
  scene.swayed += dt;
  // Where there is room for it.
  const reach = ((14 + 4 * tier) * speed) / 1.5;
  for (const sign of scene.signs) {
    const x = sign.home + wave(scene.swayed + sign.phase, 0.22, Math.min(reach, sign.lane));
    sign.x = lerp(sign.x, x, Math.min(1, 6 * dt));
  }
}

function burnThrough(game: GazeGame, sign: Sign): void {
  const { scene, parts, theme } = game;
  const { x, y, correct } = sign;
  sign.burnt = true;
  sfx.poof();
  scene.isGazing = false;
  scene.scorches.push({ x, y, t: 0 });
  parts.burst(x, y, correct ? theme.burst : ["#f97316", "#475569"], 14);
  parts.emoji(x, y, "💨", 3);
  if (correct) parts.emoji(x, y - 12, "⭐", 3);
  firstPick(game, sign);
}

function heatUp(game: GazeGame, sign: Sign, dt: number): void {
  const { scene, parts, tier, stage } = game;
  sign.heat += dt / BURNS;
  if (!sign.correct) scene.overheat += (0.42 + 0.04 * tier) * (stage >= 4 ? 1.6 : 1) * dt;
  scene.sparksIn -= dt;
  if (scene.sparksIn <= 0) {
    // It crackles faster as it gets hotter.
    scene.sparksIn = lerp(0.16, 0.05, sign.heat);
    parts.burst(sign.x + randRange(-24, 24), sign.y - unitsDown(14), ["#fb923c", "#fde047"], 2);
    sfx.tick();
  }
  if (sign.heat >= 1) burnThrough(game, sign);
  else if (scene.overheat >= 1) {
    scene.isGazing = false;
    parts.emoji(EYES.x, EYES.y - unitsDown(40), "💥", 3);
    firstPick(game, sign);
  }
}

/** The hero's hot gaze burns the sign through on which it is held. */
export const gaze: Mechanic<GazeScene> = {
  ...POWER,
  waits: true,
  pause: 0.6,

  start: () => ({
    signs: [],
    aim: { x: 240, y: 220 },
    isGazing: false,
    watched: null,
    swayed: 0,
    overheat: 0,
    sparksIn: 0,
    scorches: [],
  }),

  deal(game) {
    const { scene } = game;
    scene.signs = answersFor(game).map((choice) => ({
      ...choice,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      home: 0,
      lane: 0,
      phase: randRange(0, 6.3),
      heat: 0,
      burnt: false,
    }));
    Object.assign(scene, { isGazing: false, watched: null, swayed: 0, overheat: 0 });
  },

  arrange(game) {
    const { signs } = game.scene;
    const frame = onStage({ w: 8, h: PICTURE + 14 + POLE });
    for (const sign of signs) {
      sign.room = { w: labelRoom(sign.o, LABEL).w + frame.w, h: frame.h };
    }
    const step = 340 / Math.max(1, placesIn(game) - 1);
    const wanted = signs.map((_, k) => ({ x: 70 + step * k, y: ROW }));
    const rooms = signs.map(({ room }) => room);
    const places = lineUp(wanted, rooms, { rise: 0.4, clear: 14 });
    const isRow = places.every(({ y }) => y === ROW);
    signs.forEach((sign, k) => {
      const { x, y } = places[k]!;
      Object.assign(sign, { x, y: isRow && k % 2 === 1 ? y + unitsDown(34) : y, home: x });
    });
    const lanes = lanesOf(signs);
    signs.forEach((sign, k) => {
      sign.lane = lanes[k]!;
    });
  },

  move({ scene }, dt) {
    for (const scorch of scene.scorches) scorch.t += dt / SCORCHED;
    scene.scorches = scene.scorches.filter(({ t }) => t < 1);
  },

  step(game, dt) {
    const { scene, stage } = game;
    if (!game.open) return;
    if (stage >= 2 && !isThinking(game)) sway(game, dt);
    const { watched } = scene;
    if (watched) scene.aim = { x: watched.x, y: watched.y };
    const sign = scene.isGazing ? underGaze(scene) : undefined;
    if (stage >= 4) {
      for (const one of scene.signs) if (one !== sign) one.heat = decay(one.heat, dt, 0.9);
    }
    if (sign) heatUp(game, sign, dt);
  },

  down({ scene }, x, y) {
    scene.isGazing = true;
    scene.watched = null;
    scene.aim = { x, y: clamp(y, 40, 300) };
    sfx.tap();
  },

  drag({ scene }, x, y) {
    scene.aim = { x, y: clamp(y, 40, 300) };
  },

  up({ scene }) {
    scene.watched = (scene.isGazing && underGaze(scene)) || null;
    scene.isGazing = scene.watched !== null;
  },
};
