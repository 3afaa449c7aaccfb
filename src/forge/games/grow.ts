import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Spot, shown, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { lerp } from "../../core/numbers.ts";
import type { Body } from "./apart.ts";
import { answersFor, firstPick, POWER, placesIn, touchNothing, wrongTry } from "./choosing.ts";
import { lanesOf } from "./lanes.ts";

export interface Pot extends Choice, Body {
  home: number;
  lane: number;
  way: number;
  /** From 0 to 1, where it blooms. */
  growth: number;
  /** How it bounces with each new leaf, from 1 to 0. */
  pop: number;
  /** How well its word can be read. */
  clear: number;
  /** Seconds since it turned out to hold weeds. */
  spent: number | null;
}

export interface GrowScene {
  pots: Pot[];
  /** Where the hero hovers. */
  hero: Spot;
  held: Pot | null;
}

type GrowGame = Game<GrowScene>;

const SHELF = 252;
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 32, most: 112 };
/** How many points a word is below the middle of its pot, and how high a plant grows above that. */
export const WORD_DOWN = 38;
const HIGH = 86;
/** How many points the hero hovers above the highest pots: over the tallest plant. */
const HOVER = 142;
/** Where the app tells what was missed, he would be in the way. */
const HIGHEST = 62;
const GROWS = 0.95;
const SHRINKS = 0.2;
/** Seconds after which weeds show. Until then they look like any sprout, and nobody finds out by trying. */
const WEEDS = 0.4;

function spend(game: GrowGame, pot: Pot): void {
  const { scene, parts } = game;
  pot.spent = 0;
  scene.held = null;
  parts.emoji(pot.x, pot.y - unitsDown(20), "💢", 2);
  const isLast = scene.pots.every(({ correct, spent }) => correct || spent !== null);
  if (isLast) firstPick(game, pot);
  else wrongTry(game, 0.35);
}

function grown(game: GrowGame, pot: Pot): void {
  const { parts, scene, theme } = game;
  const y = pot.y - unitsDown(56);
  pot.growth = 1;
  scene.held = null;
  parts.burst(pot.x, y, theme.burst, 18);
  parts.emoji(pot.x, y, "🌸", 4);
  firstPick(game, pot);
}

function growBy(game: GrowGame, pot: Pot, much: number): void {
  const { parts, speed } = game;
  const before = Math.floor(4 * pot.growth);
  pot.growth += much;
  if (Math.floor(4 * pot.growth) > before) {
    pot.pop = 1;
    sfx.pop();
    parts.burst(pot.x, pot.y - unitsDown(20), ["#86efac", "#4ade80", "#fef08a"], 5);
  }
  if (!pot.correct && pot.growth >= GROWS * speed * WEEDS) spend(game, pot);
  else if (pot.growth >= 1) grown(game, pot);
}

function drift({ tier, speed }: GrowGame, pot: Pot, dt: number): void {
  const { home, lane } = pot;
  if (lane < 2) return;
  pot.x += pot.way * (10 + 4 * tier) * speed * dt;
  if (pot.x <= home - lane) pot.way = 1;
  if (pot.x >= home + lane) pot.way = -1;
}

/** The right pot grows a flower while it is beamed; the others hold weeds. */
export const grow: Mechanic<GrowScene> = {
  ...POWER,
  waits: true,
  pause: 0.6,

  start: () => ({ pots: [], hero: { x: 240, y: 96 }, held: null }),

  deal(game) {
    const { scene } = game;
    scene.held = null;
    scene.pots = answersFor(game).map((choice, k) => ({
      ...choice,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      home: 0,
      lane: 0,
      way: k % 2 === 0 ? -1 : 1,
      growth: 0,
      pop: 0,
      clear: 1,
      spent: null,
    }));
  },

  arrange(game) {
    const { scene } = game;
    const { pots } = scene;
    const body = onStage({ w: 52, h: HIGH + WORD_DOWN + 16 });
    for (const pot of pots) {
      pot.room = { w: Math.max(body.w, labelRoom(pot.o, LABEL).w), h: body.h };
    }
    const step = 340 / Math.max(1, placesIn(game) - 1);
    const wanted = pots.map((_, k) => ({ x: 70 + step * k, y: SHELF }));
    const rooms = pots.map(({ room }) => room);
    const places = lineUp(wanted, rooms, { rise: 1, clear: 10 });
    pots.forEach((pot, k) => void Object.assign(pot, places[k], { home: places[k]!.x }));
    const top = Math.min(...pots.map(({ y }) => y)) - unitsDown(HOVER);
    scene.hero.y = Math.max(top, shown.part.y + unitsDown(HIGHEST));
    const lanes = lanesOf(pots);
    pots.forEach((pot, k) => {
      pot.lane = lanes[k]!;
    });
  },

  move({ scene }, dt) {
    const { hero, held, pots } = scene;
    hero.x = lerp(hero.x, held?.x ?? 240, Math.min(1, 7 * dt));
    for (const pot of pots) {
      pot.pop = decay(pot.pop, dt, 4);
      if (pot.spent !== null) pot.spent += dt;
    }
  },

  step(game, dt) {
    const { scene, stage } = game;
    if (!game.open) return;
    const { held } = scene;
    for (const pot of scene.pots) {
      if (pot === held || pot.spent !== null) continue;
      pot.growth = decay(pot.growth, dt, SHRINKS);
      if (isThinking(game)) continue;
      if (stage >= 2) drift(game, pot, dt);
      if (stage >= 4) pot.clear = Math.max(0.15, pot.clear - 0.28 * dt);
    }
    if (!held) return;
    if (Math.random() < 14 * dt) {
      const x = held.x + randRange(-14, 14);
      game.parts.burst(x, held.y - unitsDown(24), ["#bbf7d0", "#fef08a"], 1);
    }
    growBy(game, held, GROWS * game.speed * dt);
  },

  down(game, x, y) {
    const { scene } = game;
    if (!game.open) return;
    const pots = scene.pots.filter(({ spent }) => spent === null);
    const labelled = pots.map((pot) => {
      return { ...pot, label: { x: pot.x, y: pot.y + unitsDown(WORD_DOWN) }, pot };
    });
    const pot = touched(labelled, { x, y }, { reach: 40, box: LABEL })?.pot;
    if (!pot) return touchNothing(game, x, y);
    scene.held = pot;
    pot.clear = 1;
    sfx.tap();
  },
};
