import { fitLabel } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic, wrong } from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Size, type Spot, stageSize, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { pick } from "../../core/random.ts";
import { answersFor, firstPick, POWER, placesIn, touchNothing, wrongTry } from "./choosing.ts";
import { below, rowBox } from "./room.ts";

export interface Block extends Choice, Spot {
  /** In points, before it grows. */
  size: Size;
  speed: number;
  phase: number;
  /** It has grown to so many times its size, and may grow so far. */
  scale: number;
  most: number;
  /** From 0 to 1 while it is shrunk away. */
  zap: number | null;
  state: "slides" | "bounces" | "gone";
  /** It was zapped in vain. */
  dented: boolean;
}

export interface ShrinkScene {
  blocks: Block[];
  /** Where blocks have left their marks on the wall: so far down it, and how large. */
  dents: { y: number; r: number }[];
  beam: (Spot & { t: number }) | null;
  recoil: number;
  growsIn: number;
}

type ShrinkGame = Game<ShrinkScene>;

export const WALL = { x: 56, w: 18 };
export const HERO = { x: 28, y: 262 };
/** A block's picture has so many points beside its word, and its rim so many above and below. */
export const PICTURE = 28;
const RIM = 5;
const LOWEST = 302;

export const wordBox = () => rowBox(32);

const halfOf = ({ size, scale }: Block) => onStage({ w: (size.w * scale) / 2, h: 0 }).w;

function shrinkAway(game: ShrinkGame, block: Block, dt: number): void {
  const { parts, theme } = game;
  block.zap = Math.min(1, block.zap! + 2.2 * dt);
  if (Math.random() < 24 * dt) {
    parts.burst(block.x + randRange(-20, 20), block.y + randRange(-12, 12), theme.burst, 1);
  }
  if (block.zap < 1) return;
  block.state = "gone";
  parts.emoji(block.x, block.y, "✨", 3);
  parts.burst(block.x, block.y, theme.burst, 12);
  firstPick(game, block);
}

function slide(game: ShrinkGame, block: Block, dt: number): void {
  if (block.state === "bounces") {
    block.x += 2.4 * block.speed * dt;
    if (block.x - halfOf(block) > stageSize.w) block.state = "gone";
    return;
  }
  const { scene, parts } = game;
  block.x -= block.speed * dt;
  const face = WALL.x + WALL.w;
  if (block.x - halfOf(block) > face) return;
  block.x = face + halfOf(block);
  block.state = "bounces";
  parts.emoji(face + 14, block.y, "💨", 2);
  if (!block.correct) {
    sfx.tap();
    return;
  }
  scene.dents.push({ y: block.y, r: 12 });
  wrong(game, { shake: 0.9 });
}

function grow({ scene, parts }: ShrinkGame): void {
  const growing = scene.blocks.filter(({ state, zap }) => state === "slides" && zap === null);
  if (growing.length === 0) return;
  const block = pick(growing);
  block.scale = Math.min(block.most, block.scale + 0.18);
  sfx.tick();
  parts.emoji(block.x, block.y - unitsDown(28), "💢", 1);
}

function zapInVain(game: ShrinkGame, block: Block): void {
  if (block.dented) return;
  block.dented = true;
  game.scene.dents.push({ y: block.y + randRange(-10, 10), r: randRange(5, 8) });
  game.parts.emoji(WALL.x + WALL.w, block.y, "💥", 2);
  wrongTry(game);
}

/** Blocks slide at the hero's wall; the right one is shrunk away in time. */
export const shrink: Mechanic<ShrinkScene> = {
  ...POWER,
  pause: 0.3,

  start: () => ({ blocks: [], dents: [], beam: null, recoil: 0, growsIn: randRange(2, 3.5) }),

  deal(game) {
    const { scene, tier, speed, stage } = game;
    scene.blocks = answersFor(game).map((choice) => ({
      ...choice,
      x: 0,
      y: 0,
      size: { w: 0, h: 0 },
      speed: (26 + 5 * tier) * speed * (stage >= 2 ? randRange(0.7, 1.1) : 0.9),
      phase: randRange(0, 6.3),
      scale: 1,
      most: 1,
      zap: null,
      state: "slides",
      dented: false,
    }));
  },

  arrange(game) {
    const { blocks } = game.scene;
    for (const block of blocks) {
      const { w, h } = fitLabel(String(block.o), wordBox());
      block.size = { w: w + PICTURE + 3 * RIM, h: h + 2 * RIM };
    }
    // Each has a way of its own: no word comes to lie on another.
    const [top, n] = [below(0), placesIn(game)];
    const way = (LOWEST - top) / n;
    blocks.forEach((block, k) => {
      const h = unitsDown(block.size.h + 4);
      block.most = Math.max(1, Math.min(1.35, way / h));
      block.y = top + way * (k + 0.5);
      if (isThinking(game)) block.x = stageSize.w - halfOf(block) - 4;
    });
  },

  move({ scene }, dt) {
    scene.recoil = decay(scene.recoil, dt, 4);
    if (scene.beam) scene.beam.t -= 4 * dt;
    if (scene.beam && scene.beam.t <= 0) scene.beam = null;
  },

  step(game, dt) {
    const { scene, stage } = game;
    const shrinking = scene.blocks.find(({ zap, state }) => zap !== null && state === "slides");
    if (shrinking) return shrinkAway(game, shrinking, dt);
    if (isThinking(game)) return;
    for (const block of scene.blocks) {
      if (game.open && block.state !== "gone") slide(game, block, dt);
    }
    if (stage < 4 || !game.open) return;
    scene.growsIn -= dt;
    if (scene.growsIn > 0) return;
    scene.growsIn = randRange(2.2, 3.8);
    grow(game);
  },

  tap(game, x, y) {
    const { scene } = game;
    if (scene.blocks.some(({ zap }) => zap !== null)) return;
    const sliding = scene.blocks
      .filter(({ state }) => state === "slides")
      .map((block) => ({ ...block, label: block, block }));
    const block = touched(sliding, { x, y }, { reach: 40, box: wordBox() })?.block;
    scene.beam = { x: block?.x ?? x, y: block?.y ?? y, t: 1 };
    scene.recoil = 1;
    if (!block) return touchNothing(game, x, y);
    if (!block.correct) return zapInVain(game, block);
    block.zap = 0;
    sfx.pop();
  },
};
