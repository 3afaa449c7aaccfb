import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange, triangleWave } from "../../arcade/kit/motion.ts";
import {
  type Choice,
  type Game,
  isThinking,
  type Mechanic,
  waitFor,
} from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { type Spot, unitsAcross } from "../../arcade/kit/shape.ts";
import { lerp } from "../../core/numbers.ts";
import { pick } from "../../core/random.ts";
import { answersFor, firstPick, POWER, placesIn } from "./choosing.ts";
import { AFTER_HIT } from "./shots.ts";

export interface Block extends Choice {
  y: number;
  k: number;
}

interface Flung extends Block, Spot {
  vx: number;
  vy: number;
  deg: number;
  spin: number;
  t: number;
}

export interface PunchbagScene {
  blocks: Block[];
  /** Where the faces of the blocks are. */
  front: number;
  meter: number;
  /** Seconds until the fist sets out; null when none is drawn back. */
  windUp: number | null;
  /** The block that was touched before the marker is there. */
  meant: Block | null;
  fist: (Spot & { v: number }) | null;
  kick: number;
  /** What was punched flies off. */
  flung: Flung[];
}

type PunchbagGame = Game<PunchbagScene>;

export const TRACK = { x: 34, top: 84, bottom: 294 };
export const HERO_X = 84;
export const LABEL: LabelBox = { ...ANSWER_BOX, most: 112 };
export const WIND_UP = 0.12;
const FLINGS = 0.8;
const FIRST = 104;
const LAST = 278;
const REACH = 24;
const GONE_ABOVE = 98;
/** The marker is so fast at the most, in units a second: a finger is a tenth of a second late. */
const FASTEST = 260;
const FLAMES = ["#fb923c", "#fbbf24", "#f87171"];

export const markerY = ({ meter }: PunchbagScene) =>
  lerp(TRACK.top, TRACK.bottom, triangleWave(meter));

const gapIn = (game: Game) => (LAST - FIRST) / Math.max(1, placesIn(game) - 1);

export const blockAt = ({ blocks }: PunchbagScene, y: number) =>
  blocks.find((block) => Math.abs(block.y - y) < REACH);

function punch(game: PunchbagGame, block: Block): void {
  const { scene, parts, theme } = game;
  scene.fist = null;
  scene.blocks = scene.blocks.filter((one) => one !== block);
  scene.flung.push({
    ...block,
    x: scene.front,
    vx: randRange(200, 300),
    vy: randRange(-270, -150),
    deg: 0,
    spin: randRange(280, 470),
    t: 0,
  });
  parts.burst(scene.front, block.y, theme.burst, 14);
  sfx.thud();
  parts.emoji(scene.front, block.y, "💥", 1);
  if (block.correct) parts.emoji(scene.front, block.y - 14, "⭐", 3);
  firstPick(game, block);
}

function fly(game: PunchbagGame, fist: NonNullable<PunchbagScene["fist"]>, dt: number): void {
  const { scene, parts } = game;
  fist.x += fist.v * dt;
  // A rocket grows faster on its way.
  fist.v += 900 * dt;
  parts.list.push({
    x: fist.x - unitsAcross(20),
    y: fist.y,
    vx: randRange(-130, -60),
    vy: randRange(-40, 10),
    life: 0,
    ttl: 0.35,
    color: pick(FLAMES),
    size: randRange(3, 6),
  });
  const block = fist.x > scene.front - unitsAcross(16) ? blockAt(scene, fist.y) : undefined;
  if (block) punch(game, block);
  if (block || fist.x < 510) return;
  scene.fist = null;
  sfx.drop();
  parts.emoji(440, fist.y, "💨", 2);
}

/** Blocks wear out of sight at the top, and come back one place below the last. */
function rise(game: PunchbagGame, dt: number): void {
  const { blocks } = game.scene;
  for (const block of blocks) block.y -= 24 * game.speed * dt;
  for (const block of blocks) {
    if (block.y >= GONE_ABOVE) continue;
    block.y = Math.max(...blocks.map(({ y }) => y)) + Math.min(58, gapIn(game));
  }
}

function drawBack({ scene }: PunchbagGame): void {
  scene.windUp = WIND_UP;
  scene.meant = null;
  sfx.tap();
}

/** A marker runs up and down; the fist flies at the height where it is stopped. */
export const punchbag: Mechanic<PunchbagScene> = {
  ...POWER,
  waits: true,
  pause: AFTER_HIT,

  start: () => ({
    blocks: [],
    front: 0,
    meter: randRange(0, 1),
    windUp: null,
    meant: null,
    fist: null,
    kick: 0,
    flung: [],
  }),

  deal(game) {
    const { scene } = game;
    scene.windUp = null;
    scene.meant = null;
    scene.fist = null;
    scene.blocks = answersFor(game).map((choice, k) => {
      return { ...choice, k, y: FIRST + k * gapIn(game) };
    });
  },

  arrange({ scene }) {
    const widest = Math.max(...scene.blocks.map(({ o }) => labelRoom(o, LABEL).w));
    scene.front = Math.min(360, 476 - widest - unitsAcross(30));
  },

  move({ scene }, dt) {
    scene.kick = decay(scene.kick, dt, 4);
    for (const one of scene.flung) {
      one.t += dt;
      one.x += one.vx * dt;
      one.y += one.vy * dt;
      one.vy += 420 * dt;
      one.deg += one.spin * dt;
    }
    scene.flung = scene.flung.filter(({ t }) => t < FLINGS);
  },

  lasts: ({ scene }) => scene.flung.length > 0,

  step(game, dt) {
    const { scene, tier, speed, stage } = game;
    if (scene.fist) return fly(game, scene.fist, dt);
    if (scene.windUp === null) {
      // What a punch was aimed at stays where it was.
      if (stage >= 4 && !isThinking(game)) rise(game, dt);
      const pace = (0.5 + 0.07 * tier) * speed * (stage >= 2 ? 1.3 + 0.04 * tier : 1);
      scene.meter += Math.min(pace, FASTEST / (2 * (TRACK.bottom - TRACK.top))) * dt;
      if (scene.meant && scene.meant === blockAt(scene, markerY(scene))) drawBack(game);
      return;
    }
    scene.windUp -= dt;
    if (scene.windUp > 0) return;
    scene.windUp = null;
    scene.fist = { x: HERO_X + unitsAcross(40), y: markerY(scene), v: (430 + 12 * tier) * speed };
    scene.kick = 1;
    game.shake = Math.max(game.shake, 0.15);
    sfx.whoosh();
  },

  tap(game, x, y) {
    const { scene } = game;
    if (scene.fist || scene.windUp !== null || scene.meant) return;
    const touched = x > scene.front - unitsAcross(20) ? blockAt(scene, y) : undefined;
    if (!touched || touched === blockAt(scene, markerY(scene))) return drawBack(game);
    scene.meant = touched;
    waitFor(game, { x, y });
  },
};
