import { labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, isCalm, randRange, wave } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { type Spot, seenAt, stageSize, unitsAcross, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp, lerp } from "../../core/numbers.ts";
import { pick } from "../../core/random.ts";
import type { Body } from "./apart.ts";
import { answersFor, POWER, placesIn, spoil, touchNothing } from "./choosing.ts";
import { below, rowBox } from "./room.ts";

export interface Cloud extends Choice, Body {
  /** All in a row meet each other, and none from other rows. */
  row: number;
  /** Units a second, below 0 to the left. */
  vx: number;
  phase: number;
  isSmall: boolean;
  isGone: boolean;
}

export interface StormScene {
  clouds: Cloud[];
  /** The cloud that is being charged, and for how long. */
  charge: { cloud: Cloud; t: number } | null;
  /** Lightning: its corners in points from the top of the screen, and seconds that it still shows. */
  bolt: { corners: Spot[]; t: number } | null;
  /** Over the right cloud. */
  rainbow: (Spot & { t: number }) | null;
  /** How hard the wind blows, and the seconds to the next gust. */
  gust: number;
  gustIn: number;
  splitsIn: number;
  /** The hero stretches up to call it. */
  call: number;
}

type StormGame = Game<StormScene>;

export const HERO = { x: 240, y: 294 };
export const CHARGES = 0.18;
export const STRIKES = 0.32;
const FLOOR = 244;
/** How many points of a cloud are to be seen on each side of its word. */
export const FLUFF = 16;
const MOST_SMALL = 3;

const isThere = ({ isGone }: Cloud) => !isGone;

/** Two in a row that meet drift apart again. */
function meet(clouds: readonly Cloud[]): void {
  clouds.forEach((one, i) => {
    for (const other of clouds.slice(i + 1)) {
      if (one.row !== other.row) continue;
      const dx = other.x - one.x;
      if (Math.abs(dx) > (one.room.w + other.room.w) / 2) continue;
      const [before, after] = dx > 0 ? [one, other] : [other, one];
      before.vx = -Math.abs(before.vx);
      after.vx = Math.abs(after.vx);
    }
  });
}

/** How near to the side a cloud's middle can come: all of its word is always to be read. */
const edgeOf = ({ room }: Cloud) => room.w / 2 + 3;

function drift({ scene, t }: StormGame, dt: number): void {
  const clouds = scene.clouds.filter(isThere);
  meet(clouds);
  for (const cloud of clouds) {
    const edge = edgeOf(cloud);
    cloud.x += cloud.vx * (1 + 1.6 * scene.gust) * dt;
    if (cloud.x < edge) cloud.vx = Math.abs(cloud.vx);
    else if (cloud.x > stageSize.w - edge) cloud.vx = -Math.abs(cloud.vx);
    cloud.x = clamp(cloud.x, edge, stageSize.w - edge);
    cloud.y += wave(t + cloud.phase, 0.5, 5) * dt;
  }
}

function blow({ scene, parts }: StormGame, dt: number): void {
  scene.gust = decay(scene.gust, dt, 0.7);
  scene.gustIn -= dt;
  if (scene.gustIn <= 0) {
    scene.gustIn = randRange(2.5, 5);
    scene.gust = 1;
    sfx.whoosh();
  }
  if (scene.gust < 0.2 || Math.random() > 16 * dt) return;
  parts.list.push({
    x: randRange(-20, 240),
    y: randRange(60, 230),
    vx: randRange(200, 320),
    vy: -40,
    life: 0,
    ttl: 0.5,
    color: "#ffffff",
    size: 4,
  });
}

/** Any cloud may split: if only wrong ones did, that would tell. */
function split({ scene, parts }: StormGame, dt: number): void {
  scene.splitsIn -= dt;
  if (scene.splitsIn > 0) return;
  scene.splitsIn = randRange(3, 5);
  const there = scene.clouds.filter(isThere);
  const large = there.filter(({ isSmall }) => !isSmall);
  if (large.length === 0 || there.length - large.length >= MOST_SMALL) return;
  const cloud = pick(large);
  const x = cloud.x + cloud.room.w * (cloud.x > stageSize.w / 2 ? -1 : 1);
  const isTaken = there.some(
    (other) => other.row === cloud.row && other !== cloud && Math.abs(other.x - x) < cloud.room.w,
  );
  // It would hide a word, or its own could not be read.
  if (isTaken || clamp(x, edgeOf(cloud), stageSize.w - edgeOf(cloud)) !== x) return;
  scene.clouds.push({
    ...cloud,
    x,
    vx: 1.35 * Math.abs(cloud.vx) * (x > cloud.x ? 1 : -1),
    phase: randRange(0, 6.3),
    isSmall: true,
  });
  cloud.vx = Math.abs(cloud.vx) * (x > cloud.x ? -1 : 1);
  parts.emoji(x, cloud.y, "💨", 1);
}

function boltTo(cloud: Cloud): Spot[] {
  const end = seenAt({ x: cloud.x, y: cloud.y - unitsDown(16) });
  const steps = Math.max(2, Math.round(end.y / 30));
  return Array.from({ length: steps + 1 }, (_, k) => {
    const aside = k === steps ? 0 : randRange(-17, 17);
    return { x: end.x + aside, y: lerp(-10, end.y, k / steps) };
  });
}

function strike(game: StormGame, cloud: Cloud): void {
  const { scene, parts, theme } = game;
  const { x, y, correct } = cloud;
  scene.charge = null;
  scene.bolt = { corners: boltTo(cloud), t: STRIKES };
  cloud.isGone = true;
  sfx.boom();
  game.shake = Math.max(game.shake, 0.7);
  parts.burst(x, y, ["#ffffff", theme.accent], 12);
  if (correct) {
    scene.rainbow = { x, y, t: 0 };
  } else {
    parts.emoji(x, y - unitsDown(10), "😾", 1);
    for (let n = isCalm() ? 4 : 14; n > 0; n--) {
      parts.list.push({
        x: x + unitsAcross(randRange(-40, 40)),
        y: y + unitsDown(randRange(0, 14)),
        vx: 0,
        vy: randRange(60, 160),
        life: 0,
        ttl: randRange(0.6, 1),
        color: "#3b82f6",
        size: 5,
      });
    }
  }
  spoil(game, cloud, 0.7);
}

/** Clouds carry the answers across the sky, and lightning is called through one. */
export const storm: Mechanic<StormScene> = {
  ...POWER,
  waits: true,
  pause: 1,

  start: () => ({
    clouds: [],
    charge: null,
    bolt: null,
    rainbow: null,
    gust: 0,
    gustIn: randRange(2, 4),
    splitsIn: 0,
    call: 0,
  }),

  deal(game) {
    const { scene, tier, speed, stage } = game;
    const pace = (24 + 6 * tier) * speed * (stage >= 2 ? 1.25 : 1);
    scene.clouds = answersFor(game).map((choice, row) => ({
      ...choice,
      x: randRange(0.2, 0.8) * stageSize.w,
      y: 0,
      room: { w: 0, h: 0 },
      row,
      vx: pace * randRange(0.8, 1.2) * (row % 2 === 0 ? -1 : 1),
      phase: randRange(0, 6.3),
      isSmall: false,
      isGone: false,
    }));
    scene.charge = null;
    scene.rainbow = null;
    scene.gust = 0;
    scene.splitsIn = randRange(2.5, 4.5);
  },

  arrange(game) {
    const { scene } = game;
    const top = below(20);
    const way = (FLOOR - top) / Math.max(1, placesIn(game) - 1);
    for (const cloud of scene.clouds) {
      const { w, h } = labelRoom(cloud.o, rowBox());
      cloud.room = { w: w + unitsAcross(2 * FLUFF), h };
      cloud.y = top + way * cloud.row;
      cloud.x = clamp(cloud.x, edgeOf(cloud), stageSize.w - edgeOf(cloud));
    }
  },

  move({ scene }, dt) {
    scene.call = decay(scene.call, dt, 2.2);
    if (scene.bolt) scene.bolt.t -= dt;
    if (scene.bolt && scene.bolt.t <= 0) scene.bolt = null;
    if (scene.rainbow) scene.rainbow.t += dt;
  },

  step(game, dt) {
    const { scene, stage } = game;
    if (!game.open) return;
    if (!isThinking(game)) {
      drift(game, dt);
      if (stage >= 2) blow(game, dt);
      if (stage >= 4) split(game, dt);
    }
    const { charge } = scene;
    if (!charge) return;
    charge.t += dt;
    if (charge.t >= CHARGES) strike(game, charge.cloud);
  },

  lasts: ({ scene }) => !!scene.bolt,

  tap(game, x, y) {
    const { scene } = game;
    if (scene.charge || scene.bolt) return;
    const clouds = scene.clouds.filter(isThere).map((cloud) => ({ ...cloud, label: cloud, cloud }));
    const cloud = touched(clouds, { x, y }, { reach: 36, box: rowBox() })?.cloud;
    scene.call = 1;
    if (!cloud) return touchNothing(game, x, y);
    sfx.tick();
    scene.charge = { cloud, t: 0 };
  },
};
