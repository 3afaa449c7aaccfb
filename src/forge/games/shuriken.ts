import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange, wave } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { type Spot, unitsAcross, unitsDown } from "../../arcade/kit/shape.ts";
import type { Body } from "./apart.ts";
import { answersFor, firstPick, POWER } from "./choosing.ts";
import { AFTER_HIT, struckBy } from "./shots.ts";

export interface Banner extends Choice, Body {
  lane: number;
  phase: number;
  /** Seconds since it was struck down; null for one that flies. */
  fell: number | null;
}

/** What hangs in a lane flies at one pace, or one answer would hide another. */
interface Lane {
  way: -1 | 1;
  pace: number;
  turnsIn: number;
}

interface Star extends Spot {
  vx: number;
  vy: number;
  /** The lane that it was thrown at; it passes over the other. */
  lane: number;
  trail: Spot[];
}

export interface ShurikenScene {
  banners: Banner[];
  lanes: Lane[];
  stars: Star[];
  /** Seconds until the next throw. */
  cool: number;
}

type ShurikenGame = Game<ShurikenScene>;

export const THROWER = { x: 240, y: 284 };
export const LANES = [96, 166];
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 32, most: 112 };
export const COOL = 0.28;
/** Units a second: on its way to the upper lane the answer flies on by less than half of its width. */
const FLIES = 780;
const TRAIL = 7;

const laneAt = (y: number) => (y > (LANES[0]! + LANES[1]!) / 2 ? 1 : 0);

function flutter(game: ShurikenGame, dt: number): void {
  const { scene, stage, t } = game;
  scene.lanes.forEach((lane, k) => {
    if (stage >= 4) lane.turnsIn -= dt;
    if (lane.turnsIn <= 0) {
      lane.way = lane.way === 1 ? -1 : 1;
      lane.turnsIn = randRange(1.6, 3.4);
    }
    const inLane = scene.banners.filter(({ lane, fell }) => lane === k && fell === null);
    // Out of sight at one side, and back at the other.
    const half = Math.max(...inLane.map(({ room }) => room.w)) / 2 + 4;
    for (const banner of inLane) {
      banner.x += lane.way * lane.pace * dt;
      if (banner.x < -half) banner.x += 480 + 2 * half;
      if (banner.x > 480 + half) banner.x -= 480 + 2 * half;
      banner.y = LANES[k]! + (stage >= 2 ? wave(t + banner.phase, 0.6, 5) : 0);
    }
  });
}

function strike(game: ShurikenGame, banner: Banner): void {
  const { scene, parts, theme } = game;
  const { x, y, correct } = banner;
  scene.stars = [];
  banner.fell = 0;
  sfx.thud();
  parts.burst(x, y, theme.burst, 12);
  parts.emoji(x, y - 10, correct ? "⭐" : "💨", correct ? 3 : 2);
  firstPick(game, banner);
}

function fly(game: ShurikenGame, star: Star, dt: number): void {
  star.trail = [{ x: star.x, y: star.y }, ...star.trail].slice(0, TRAIL);
  star.x += star.vx * dt;
  star.y += star.vy * dt;
  const inLane = game.scene.banners.filter(({ lane }) => lane === star.lane);
  const banner = struckBy(inLane, star, 8);
  if (banner) strike(game, banner);
}

const isOnStage = ({ x, y }: Spot) => y > -30 && x > -30 && x < 510;

/** Banners with answers fly past in two lanes; a star is thrown ahead of the right one. */
export const shuriken: Mechanic<ShurikenScene> = {
  ...POWER,
  waits: true,
  pause: AFTER_HIT,

  start: () => ({ banners: [], lanes: [], stars: [], cool: 0 }),

  deal(game) {
    const { scene, tier, speed } = game;
    scene.stars = [];
    scene.lanes = LANES.map((_, k) => ({
      way: k === 0 ? -1 : 1,
      pace: (34 + 8 * tier) * speed * randRange(0.85, 1.2),
      turnsIn: randRange(2, 5),
    }));
    scene.banners = answersFor(game).map((choice, k) => {
      const room = { w: 0, h: 0 };
      return { ...choice, x: 0, y: 0, room, lane: k % 2, phase: randRange(0, 6.3), fell: null };
    });
  },

  arrange(game) {
    const { banners } = game.scene;
    for (const banner of banners) banner.room = labelRoom(banner.o, LABEL);
    if (!isThinking(game)) return;
    LANES.forEach((y, lane) => {
      const inLane = banners.filter((banner) => banner.lane === lane);
      if (inLane.length === 0) return;
      const wanted = inLane.map((_, k) => {
        return { x: (480 * (k + 0.5)) / inLane.length + (lane ? 30 : -30), y };
      });
      const places = lineUp(
        wanted,
        inLane.map(({ room }) => room),
      );
      inLane.forEach((banner, k) => void Object.assign(banner, places[k], { y }));
    });
  },

  move({ scene }, dt) {
    scene.cool = decay(scene.cool, dt, 1);
    for (const banner of scene.banners) if (banner.fell !== null) banner.fell += dt;
  },

  step(game, dt) {
    const { scene } = game;
    if (!isThinking(game)) flutter(game, dt);
    for (const star of scene.stars) {
      if (game.open) fly(game, star, dt);
    }
    scene.stars = scene.stars.filter(isOnStage);
  },

  tap({ scene }, x, y) {
    if (scene.cool > 0) return;
    scene.cool = COOL;
    const from = { x: THROWER.x, y: THROWER.y - unitsDown(22) };
    const [dx, dy] = [x - from.x, Math.min(y - from.y, -unitsAcross(12))];
    const away = Math.hypot(dx, dy);
    scene.stars.push({
      ...from,
      vx: (dx / away) * FLIES,
      vy: (dy / away) * FLIES,
      lane: laneAt(y),
      trail: [],
    });
    sfx.whoosh();
  },
};
