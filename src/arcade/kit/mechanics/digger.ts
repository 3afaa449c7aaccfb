import { pick, randInt, shuffled } from "../../../core/random.ts";
import { decay } from "../motion.ts";
import {
  type Choice,
  choices,
  type Game,
  isThinking,
  type Mechanic,
  mark,
  next,
  slip,
} from "../play.ts";
import { sfx } from "../sfx.ts";

export interface Tile {
  /** Its middle. */
  x: number;
  y: number;
  w: number;
  h: number;
  deg: number;
  /** Soil, cracked, open. */
  stage: 0 | 1 | 2;
  load: Choice | null;
  /** Lies there where no answer does. */
  dud: string;
  /** A wrong answer was dug up. */
  fizz: boolean;
  /** Seconds since it opened. */
  pop: number;
  /** Seconds for which it still wobbles. */
  shake: number;
  armored: boolean;
  dent: boolean;
}

export interface DiggerScene {
  tiles: Tile[];
  /** Pickaxes left. */
  budget: number;
  /** The answer was dug up. */
  found: boolean;
  /** Seconds to the next question, once this one is decided. */
  lock: number;
  /** Seconds until the mole comes; null when it has been, or never comes. */
  moleIn: number | null;
  /** It hops from one tile to another, with `t` from 0 to 1. */
  mole: { from: Tile; to: Tile; t: number } | null;
}

type DiggerGame = Game<DiggerScene>;

const COLUMNS = 5;
const TILES = 15;
export const TILE = { w: 86, h: 60 };

function soil({ theme }: DiggerGame, i: number): Tile {
  return {
    x: 67 + 90 * (i % COLUMNS),
    y: 150 + 66 * Math.floor(i / COLUMNS),
    w: TILE.w - randInt(0, 7),
    h: TILE.h - randInt(0, 6),
    deg: randInt(-2, 2),
    stage: 0,
    load: null,
    dud: pick(["🪨", "🍂", theme.collect]),
    fizz: false,
    pop: 0,
    shake: 0,
    armored: false,
    dent: false,
  };
}

function runOut(game: DiggerGame): void {
  const { scene } = game;
  mark(game, false, { sound: "drop" });
  scene.lock = 1.1;
  const answer = scene.tiles.find(({ load }) => load?.correct)!;
  if (answer.stage < 2) Object.assign(answer, { stage: 2, pop: 0 });
}

function open(game: DiggerGame, tile: Tile): void {
  const { scene, parts, theme } = game;
  const { x, y, load } = tile;
  tile.stage = 2;
  tile.pop = 0;
  sfx.thud();
  parts.burst(x, y, ["#a8845c", "#7c5f3f", theme.ground], 10);
  parts.emoji(x, y, "🪨", 2);
  if (load?.correct) {
    scene.found = true;
    scene.lock = 0.6;
    parts.burst(x, y, theme.burst, 18);
    parts.emoji(x, y, "💎", 3);
    mark(game, true);
  } else if (load) {
    tile.fizz = true;
    slip(game, 0.7);
  }
}

/** The mole swaps what lies in two tiles that are still closed. */
function swapLoads({ scene, parts }: DiggerGame): void {
  const [from, to] = shuffled(scene.tiles.filter(({ stage }) => stage < 2));
  if (!from || !to) return;
  [from.load, to.load] = [to.load, from.load];
  [from.dud, to.dud] = [to.dud, from.dud];
  for (const tile of [from, to]) {
    tile.shake = 0.4;
    parts.emoji(tile.x, tile.y, "💨", 2);
  }
  sfx.pop();
  scene.mole = { from, to, t: 0 };
}

/** Answers lie under the soil where it glints; pickaxes are few. */
export const digger: Mechanic<DiggerScene> = {
  finishMs: 500,
  waits: true,

  start: () => ({ tiles: [], budget: 0, found: false, lock: 0, moleIn: null, mole: null }),

  deal(game) {
    const { scene, tier, stage } = game;
    scene.tiles = Array.from({ length: TILES }, (_, i) => soil(game, i));
    const places = shuffled(scene.tiles);
    choices(game, 4).forEach((choice, i) => {
      places[i]!.load = choice;
    });
    if (stage >= 2) pick(scene.tiles).armored = true;
    scene.budget = Math.max(8, 15 - tier);
    scene.found = false;
    scene.moleIn = stage >= 4 ? 2.5 + randInt(0, 2) : null;
    scene.mole = null;
  },

  move({ scene, speed }, dt) {
    for (const tile of scene.tiles) {
      if (tile.stage === 2) tile.pop += dt * speed;
      tile.shake = decay(tile.shake, dt, 1);
    }
    if (!scene.mole) return;
    scene.mole.t += dt;
    if (scene.mole.t >= 1) scene.mole = null;
  },

  step(game, dt) {
    const { scene } = game;
    if (!game.open) {
      scene.lock -= dt;
      if (scene.lock <= 0) next(game);
      return;
    }
    if (scene.moleIn === null || isThinking(game)) return;
    scene.moleIn -= dt;
    if (scene.moleIn > 0) return;
    scene.moleIn = null;
    swapLoads(game);
  },

  choose(game, index) {
    const { scene, parts } = game;
    const tile = scene.tiles[index];
    // The second half of a double tap was meant for the soil, not for what came up in it.
    if (!tile || tile.stage === 2 || tile.shake > 0) return;
    scene.budget -= 1;
    tile.shake = 0.3;
    if (tile.armored && !tile.dent) {
      tile.dent = true;
      sfx.tick();
      parts.burst(tile.x, tile.y, ["#cbd5e1", "#94a3b8"], 4);
    } else if (tile.stage === 0 && tile.load) {
      tile.stage = 1;
      sfx.tap();
      parts.burst(tile.x, tile.y, ["#a8845c", "#8a6d4a"], 5);
    } else {
      // Where nothing lies, one blow shows it: who has not seen the glints yet has enough left for them.
      open(game, tile);
    }
    if (scene.budget === 0 && game.open) runOut(game);
  },
};
