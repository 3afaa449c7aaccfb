import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, heed, isTap, type Mechanic } from "../../arcade/kit/play.ts";
import { inside } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Spot, unitsAcross, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import type { Body } from "./apart.ts";
import { answersFor, knockOut, POWER, placesIn } from "./choosing.ts";
import { AFTER_HIT, struckBy } from "./shots.ts";

/** A cloth on a pole, with its answer across it. `room` is the cloth: long words stand out at its sides. */
export interface Banner extends Choice, Body {
  /** The top of its pole, and where it hangs when no wind is in it. */
  pole: Spot;
  rest: Spot;
  /** Its turn in the random order of heights. */
  turn: number;
  phase: number;
  isHit: boolean;
}

export interface Arrow extends Spot {
  vx: number;
  vy: number;
  /** What it sticks in, and where in that. */
  stuckIn: { banner: Banner | null; dx: number; dy: number } | null;
  /** From 1 down to 0, while it still trembles. */
  trembles: number;
}

export interface ArcherScene {
  banners: Banner[];
  arrows: Arrow[];
  /** Where the finger came down, and where it is. */
  pull: { from: Spot; to: Spot } | null;
  /** Units a second, each second. */
  wind: number;
  gustIn: number;
  kick: number;
}

type ArcherGame = Game<ArcherScene>;

export const ARCHER = { x: 42, y: 272 };
export const NOCK = { x: 74, y: 264 };
export const GROUND = 306;
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 30, most: 104 };
const [FIRST, LAST] = [186, 430];
/** The farther, the higher: a banner must not bar the way to the next. These only make them uneven. */
const UNEVEN = [-12, 10, -4, 14, 4];
/** In points: the cloth, and how far its word is below the middle. */
export const CLOTH = { w: 42, h: 62 };
export const WORD_DOWN = 16;
const POLE_UP = 36;
const GRAVITY = 360;
const STRENGTH = 3.4;
const SHORTEST = 14;
const MOST_ARROWS = 5;
const SWAYS = 11;

/** How an arrow leaves the bow: the farther the finger was pulled back, the faster. */
export function shotOf(pull: ArcherScene["pull"]): { vx: number; vy: number; d: number } | null {
  if (!pull) return null;
  const [dx, dy] = [pull.from.x - pull.to.x, pull.from.y - pull.to.y];
  const d = Math.hypot(dx, dy);
  if (d < SHORTEST) return null;
  const speed = clamp(STRENGTH * d, 140, 500);
  return { vx: (dx / d) * speed, vy: (dy / d) * speed, d };
}

/** Where an arrow is after `t` seconds. */
export const arrowAfter = ({ vx, vy }: { vx: number; vy: number }, wind: number, t: number) => ({
  x: NOCK.x + vx * t + (wind / 2) * t * t,
  y: NOCK.y + vy * t + (GRAVITY / 2) * t * t,
});

/** How far the air moves the banners: all alike, or one would get in another's way. */
function swayAt({ tier, speed, stage, t }: ArcherGame, later = 0): Spot {
  if (stage < 2) return { x: 0, y: 0 };
  const turn = Math.PI * (0.4 + 0.04 * tier) * speed * (t + later);
  return { x: SWAYS * Math.sin(turn), y: 4 * Math.sin(0.7 * turn) };
}

const struckIn = ({ banners }: ArcherScene, at: Spot) =>
  struckBy(
    banners.filter(({ isHit }) => !isHit),
    at,
    4,
  );

/** So far the banners will have moved by then. */
function movedIn(game: ArcherGame, seconds: number): Spot {
  const [now, then] = [swayAt(game), swayAt(game, seconds)];
  return { x: then.x - now.x, y: then.y - now.y };
}

/** The banner that an arrow would meet first. */
function metBy(game: ArcherGame, pull: ArcherScene["pull"]): Banner | undefined {
  const { scene } = game;
  const shot = shotOf(pull);
  if (!shot) return undefined;
  for (let t = 0.1; t < 3; t += 0.01) {
    const at = arrowAfter(shot, scene.wind, t);
    if (at.y > GROUND) return undefined;
    const sway = movedIn(game, t);
    const banner = struckIn(scene, { x: at.x - sway.x, y: at.y - sway.y });
    if (banner) return banner;
  }
  return undefined;
}

/** A finger is never quite still. */
const SLIPS = [
  [0, 0],
  [3, 0],
  [-3, 0],
  [0, 3],
  [0, -3],
] as const;

/** Seconds that an arrow may fly. */
const FLIGHTS = Array.from({ length: 21 }, (_, n) => 0.5 + 0.1 * n);

/** How to draw the bow for an arrow to this banner, past the others: flat, or else in a high arc. */
export function pullAt(game: ArcherGame, banner: Banner, from: Spot): ArcherScene["pull"] {
  const { wind } = game.scene;
  const pulls = FLIGHTS.map((seconds) => {
    const sway = movedIn(game, seconds);
    const [dx, dy] = [banner.x + sway.x - NOCK.x, banner.y + sway.y - NOCK.y];
    const x = from.x - (dx / seconds - (wind / 2) * seconds) / STRENGTH;
    const y = from.y - (dy / seconds - (GRAVITY / 2) * seconds) / STRENGTH;
    return { from, to: { x, y } };
  });
  const isSure = ({ to }: { to: Spot }) =>
    SLIPS.every(([x, y]) => metBy(game, { from, to: { x: to.x + x, y: to.y + y } }) === banner);
  return pulls.find(isSure) ?? pulls.find((pull) => metBy(game, pull) === banner) ?? null;
}

/** A banner that was only touched: the arrow finds its way there by itself. */
function touchedBanner({ scene }: ArcherGame, at: Spot): Banner | undefined {
  const banners = scene.banners
    .filter(({ isHit }) => !isHit)
    .map((banner) => {
      return { ...banner, label: { x: banner.x, y: banner.y + unitsDown(WORD_DOWN) }, banner };
    });
  return touched(banners, at, { reach: 34, box: LABEL })?.banner;
}

function hit(game: ArcherGame, arrow: Arrow, banner: Banner): void {
  const { parts, theme } = game;
  arrow.stuckIn = { banner, dx: arrow.x - banner.x, dy: arrow.y - banner.y };
  arrow.trembles = 1;
  banner.isHit = true;
  sfx.thud();
  parts.burst(banner.x, banner.y, theme.burst, 10);
  parts.emoji(banner.x, banner.y - 12, banner.correct ? "⭐" : "💨", banner.correct ? 3 : 2);
  knockOut(game, banner);
}

function fly(game: ArcherGame, arrow: Arrow, dt: number): void {
  const { scene, parts } = game;
  arrow.x += (arrow.vx + (scene.wind / 2) * dt) * dt;
  arrow.y += (arrow.vy + (GRAVITY / 2) * dt) * dt;
  arrow.vx += scene.wind * dt;
  arrow.vy += GRAVITY * dt;
  const banner = game.open ? struckIn(scene, arrow) : undefined;
  if (banner) hit(game, arrow, banner);
  if (banner || arrow.y < GROUND) return;
  arrow.y = GROUND;
  arrow.stuckIn = { banner: null, dx: 0, dy: 0 };
  arrow.trembles = 1;
  sfx.tap();
  parts.emoji(arrow.x, GROUND, "💨", 1);
}

/** Streaks that show which way the wind blows. */
function blow({ scene, parts }: ArcherGame, dt: number): void {
  scene.gustIn -= dt;
  if (scene.wind === 0 || scene.gustIn > 0) return;
  scene.gustIn = 0.22;
  const way = Math.sign(scene.wind);
  parts.list.push({
    x: way > 0 ? randRange(-30, 192) : randRange(288, 510),
    y: randRange(70, 260),
    vx: way * randRange(130, 210),
    vy: -60,
    life: 0,
    ttl: 0.7,
    color: "#ffffff",
    size: 3,
  });
}

/** An arrow is drawn back and let go; it flies in an arc to banners on poles. */
export const archer: Mechanic<ArcherScene> = {
  ...POWER,
  waits: true,
  pause: AFTER_HIT,

  start: () => ({ banners: [], arrows: [], pull: null, wind: 0, gustIn: 0, kick: 0 }),

  deal(game) {
    const { scene, tier, speed, stage } = game;
    scene.pull = null;
    scene.arrows = [];
    scene.wind = stage >= 4 ? (26 + 5 * tier) * speed * (Math.random() < 0.5 ? -1 : 1) : 0;
    const turns = shuffled(UNEVEN.map((_, k) => k));
    scene.banners = answersFor(game).map((choice, k) => ({
      ...choice,
      x: 0,
      y: 0,
      room: { w: 0, h: 0 },
      pole: { x: 0, y: 0 },
      rest: { x: 0, y: 0 },
      turn: turns[k % turns.length]!,
      phase: randRange(0, 6.3),
      isHit: false,
    }));
  },

  arrange(game) {
    const { banners } = game.scene;
    const step = (LAST - FIRST) / Math.max(1, placesIn(game) - 1);
    const widths = banners.map(({ o }) => labelRoom(o, LABEL).w);
    const xs = banners.map((_, k) => inside(FIRST + step * k, widths[k]! + 2 * SWAYS));
    const isTight = Math.max(...widths) > step;
    // As high as the word alone where it is beside the next cloth, else as high as all of a banner.
    const isBeside = Math.max(...widths) / 2 + unitsAcross(CLOTH.w / 2) < step;
    const stair = unitsDown(isBeside ? 42 : 76);
    banners.forEach((banner, k) => {
      const y = isTight ? 238 - stair * k : 226 - 34 * k + UNEVEN[banner.turn]!;
      banner.rest = { x: xs[k]!, y };
      banner.pole = { x: xs[k]!, y: y - unitsDown(POLE_UP) };
      Object.assign(banner, banner.rest, { room: onStage(CLOTH) });
    });
  },

  move({ scene }, dt) {
    scene.kick = decay(scene.kick, dt, 5);
    for (const arrow of scene.arrows) arrow.trembles = decay(arrow.trembles, dt, 2);
  },

  step(game, dt) {
    const { scene } = game;
    const sway = swayAt(game);
    for (const banner of scene.banners) {
      banner.x = banner.rest.x + sway.x;
      banner.y = banner.rest.y + sway.y;
    }
    blow(game, dt);
    for (const arrow of scene.arrows) {
      if (!arrow.stuckIn) fly(game, arrow, dt);
      const { stuckIn } = arrow;
      if (!stuckIn?.banner) continue;
      arrow.x = stuckIn.banner.x + stuckIn.dx;
      arrow.y = stuckIn.banner.y + stuckIn.dy;
    }
    scene.arrows = scene.arrows.filter(({ x, y }) => x > -40 && x < 520 && y > -400);
  },

  down({ scene, open }, x, y) {
    if (!open) return;
    scene.pull = { from: { x, y }, to: { x, y } };
    sfx.tap();
  },

  drag({ scene }, x, y) {
    if (scene.pull) scene.pull.to = { x, y };
  },

  up(game, x, y) {
    const { scene, open, over } = game;
    const banner = isTap(game) ? touchedBanner(game, { x, y }) : undefined;
    const shot = shotOf(banner ? pullAt(game, banner, { x, y }) : scene.pull);
    scene.pull = null;
    // The first one that was touched is hit first.
    if (banner && scene.arrows.some(({ stuckIn }) => !stuckIn)) return;
    // Hardly drawn, the string only twangs.
    scene.kick = 0.45;
    if (!shot || !open || over) return;
    const { vx, vy } = shot;
    const arrow = { ...NOCK, vx, vy, stuckIn: null, trembles: 0 };
    scene.arrows = [...scene.arrows, arrow].slice(-MOST_ARROWS);
    scene.kick = 1;
    heed(game);
    sfx.whoosh();
  },
};
