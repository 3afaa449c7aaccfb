import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { randRange, wave } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic, wrong } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp, lerp } from "../../core/numbers.ts";
import { type Body, pushApart } from "./apart.ts";
import { answersFor, POWER, placesIn, spoil, touchNothing } from "./choosing.ts";

export interface Rock extends Choice, Body {
  vx: number;
  vy: number;
  phase: number;
  angle: number;
  spin: number;
  home: boolean;
}

export interface TractorScene {
  rocks: Rock[];
  wells: Spot[];
  /** Seconds that there are for a round, and that are left. */
  most: number;
  left: number;
  held: Rock | null;
  /** Seconds for which it was pulled, and to the next tick of the winch. */
  pulled: number;
  ticksIn: number;
  /** How the saucer dips when something lands in it, from 1 to 0. */
  dip: number;
}

type TractorGame = Game<TractorScene>;

export const SAUCER = { x: 240, y: 268 };
const HATCH = { x: 240, y: 252 };
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 32, most: 108 };
/** How many points the rock is above the middle, and its word below. */
export const ROCK_UP = 20;
export const WORD_DOWN = 20;
const HIGH = 82;
const SKY = { left: 4, right: 476, top: 70, bottom: 236 };
const WELLS = [
  { x: 134.4, y: 148 },
  { x: 350.4, y: 118 },
];
const FASTEST = 90;

function drift(game: TractorGame, rock: Rock, dt: number): void {
  for (const well of game.scene.wells) {
    const [dx, dy] = [well.x - rock.x, well.y - rock.y];
    const away = Math.hypot(dx, dy);
    if (away <= 8) continue;
    const pull = ((2600 * 22) / away ** 2) * dt;
    rock.vx += (dx / away) * pull;
    rock.vy += (dy / away) * pull;
  }
  rock.vx = clamp(rock.vx, -FASTEST, FASTEST);
  rock.vy = clamp(lerp(rock.vy, 0, Math.min(1, 0.9 * dt)), -FASTEST, FASTEST);
  rock.x += rock.vx * dt;
  rock.y += (rock.vy + wave(game.t + rock.phase, 0.7, 8)) * dt;
}

function stayInSky(rock: Rock): void {
  const { w, h } = rock.room;
  const [left, right] = [SKY.left + w / 2, SKY.right - w / 2];
  const [top, bottom] = [SKY.top + h / 2, SKY.bottom - h / 2];
  if (rock.x < left) rock.vx = Math.abs(rock.vx);
  if (rock.x > right) rock.vx = -Math.abs(rock.vx);
  if (rock.y < top) rock.vy = Math.abs(rock.vy);
  if (rock.y > bottom) rock.vy = -Math.abs(rock.vy);
  rock.x = clamp(rock.x, left, right);
  rock.y = clamp(rock.y, top, bottom);
}

/** It starts heavily and comes faster. True when it has arrived. */
function reel(game: TractorGame, rock: Rock, dt: number): boolean {
  const { scene, parts } = game;
  scene.pulled += dt;
  const ease = Math.min(1, (0.6 + 4.4 * scene.pulled) * dt);
  rock.x = lerp(rock.x, HATCH.x, ease);
  rock.y = lerp(rock.y, HATCH.y, ease);
  scene.ticksIn -= dt;
  if (scene.ticksIn <= 0) {
    scene.ticksIn = 0.11;
    sfx.tick();
    if (parts.list.length < 60) parts.burst(rock.x, rock.y, ["#fde047", "#ffffff"], 2);
  }
  return Math.hypot(rock.x - HATCH.x, rock.y - HATCH.y) < 26;
}

function dock(game: TractorGame, rock: Rock): void {
  const { scene, parts, theme } = game;
  scene.held = null;
  scene.dip = 1;
  sfx.clank();
  if (rock.correct) {
    rock.home = true;
    parts.burst(HATCH.x, HATCH.y, theme.burst, 16);
    parts.emoji(HATCH.x, HATCH.y - 10, "⭐", 3);
  } else {
    rock.vx = randRange(70, 120) * (Math.random() < 0.5 ? -1 : 1);
    rock.vy = -randRange(160, 220);
    parts.emoji(HATCH.x, HATCH.y - 10, "💨", 2);
  }
  spoil(game, rock, 0.35);
}

/** Asteroids drift about with the answers; the one that is touched is reeled in. */
export const tractor: Mechanic<TractorScene> = {
  ...POWER,
  pause: 0.6,

  start: () => ({
    rocks: [],
    wells: [],
    most: 1,
    left: 1,
    held: null,
    pulled: 0,
    ticksIn: 0,
    dip: 0,
  }),

  deal(game) {
    const { scene, tier, speed, stage } = game;
    scene.rocks = answersFor(game).map((choice, k) => ({
      ...choice,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      vx: (15 + 4 * tier) * speed * randRange(0.7, 1.2) * (k % 2 === 0 ? -1 : 1),
      vy: randRange(-8, 8),
      phase: randRange(0, 6.3),
      angle: 0,
      spin: randRange(-35, 35),
      home: false,
    }));
    scene.wells = stage >= 4 ? WELLS : [];
    scene.most = Math.max(7, 11.5 - 0.4 * tier);
    scene.left = scene.most;
    scene.held = null;
  },

  arrange(game) {
    const { rocks } = game.scene;
    for (const rock of rocks) {
      const body = onStage({ w: 44, h: HIGH });
      rock.room = { w: Math.max(body.w, labelRoom(rock.o, LABEL).w) + 4, h: body.h };
    }
    if (!isThinking(game)) return;
    const step = 356 / Math.max(1, placesIn(game) - 1);
    const top = SKY.top + unitsDown(HIGH / 2);
    const wanted = rocks.map((_, k) => ({ x: 62 + step * k, y: top }));
    const rooms = rocks.map(({ room }) => room);
    const places = lineUp(wanted, rooms, { clear: 6 });
    const isRow = places.every(({ y }) => y === top);
    rocks.forEach((rock, k) => {
      Object.assign(rock, places[k]);
      if (isRow && k % 2 === 1) rock.y += unitsDown(40);
    });
  },

  move({ scene }, dt) {
    scene.dip = Math.max(0, scene.dip - 3 * dt);
    for (const rock of scene.rocks) rock.angle += rock.spin * dt;
  },

  step(game, dt) {
    const { scene } = game;
    if (!game.open) return;
    const { held } = scene;
    if (held && reel(game, held, dt)) return dock(game, held);
    if (isThinking(game)) return;
    const loose = scene.rocks.filter((rock) => rock !== held);
    for (const rock of loose) drift(game, rock, dt);
    // What is pulled goes its way, and the others make room.
    const way = held && { x: held.x, y: held.y };
    pushApart(scene.rocks);
    if (held) Object.assign(held, way);
    for (const rock of loose) stayInSky(rock);
    scene.left -= dt;
    if (scene.left <= 0) wrong(game);
  },

  down(game, x, y) {
    const { scene } = game;
    if (!game.open) return;
    const rocks = scene.rocks.map((rock) => {
      return { ...rock, label: { x: rock.x, y: rock.y + unitsDown(WORD_DOWN) }, rock };
    });
    const rock = touched(rocks, { x, y }, { reach: 40, box: LABEL })?.rock;
    if (!rock) return touchNothing(game, x, y);
    Object.assign(scene, { held: rock, pulled: 0, ticksIn: 0 });
    sfx.whoosh();
  },
};
