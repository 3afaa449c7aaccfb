import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, isThinking, type Mechanic, slip } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, shown, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp, lerp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import { type Body, pushApart } from "./apart.ts";
import { answersFor, firstPick, POWER, placesIn, touchNothing } from "./choosing.ts";
import { below } from "./room.ts";

export interface Ghost extends Choice, Body {
  vx: number;
  vy: number;
  /** Seconds from one appearance to the next, the share in which it is seen, and where it is in that. */
  period: number;
  share: number;
  clock: number;
  /** It has exchanged its answer; falls from 1. */
  glow: number;
}

export interface TrapScene {
  ghosts: Ghost[];
  snap: { ghost: Ghost; t: number } | null;
  swapIn: number;
  /** Where the trapper is. */
  x: number;
}

export const HERO_Y = 290;
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 30, most: 108 };
/** How many points its word is below a ghost. */
export const WORD_DOWN = 34;
export const SNAPS = 0.55;
/** Its jaws are shut a little before it is told whom they hold. */
const SHUTS = 0.42;
const LOWEST = 250;
/** Shorter looks would only do for those who know where to wait. */
const SEEN = 1;

/** How much of a ghost is seen, from 0 to 1. */
export function visibility({ clock, period, share }: Ghost): number {
  const part = (clock % period) / period;
  return part >= share ? 0 : clamp(Math.min(part, share - part) / (0.22 * share), 0, 1);
}

function exchange({ ghosts }: TrapScene): void {
  const [one, other] = shuffled(ghosts.filter((ghost) => visibility(ghost) < 0.02));
  if (!one || !other) return;
  const { o, correct } = one;
  Object.assign(one, { o: other.o, correct: other.correct, glow: 1, room: other.room });
  Object.assign(other, { o, correct, glow: 1 });
}

function drift(ghost: Ghost, dt: number): void {
  ghost.x += ghost.vx * dt;
  ghost.y += ghost.vy * dt;
}

function keepInSight(ghost: Ghost): void {
  const { w, h } = ghost.room;
  const [left, right] = [4 + w / 2, 476 - w / 2];
  const [top, bottom] = [below(32), LOWEST - h / 2];
  if (ghost.x < left) ghost.vx = Math.abs(ghost.vx);
  if (ghost.x > right) ghost.vx = -Math.abs(ghost.vx);
  if (ghost.y < top) ghost.vy = Math.abs(ghost.vy);
  if (ghost.y > bottom) ghost.vy = -Math.abs(ghost.vy);
  ghost.x = clamp(ghost.x, left, right);
  ghost.y = clamp(ghost.y, top, bottom);
}

function measure(ghost: Ghost): void {
  const { w, h } = labelRoom(ghost.o, LABEL);
  const body = onStage({ w: 48, h: 22 + WORD_DOWN });
  ghost.room = { w: Math.max(w, body.w) + 6, h: body.h + h / 2 };
}

/** Ghosts with answers come and go; a trap takes the one that is in sight. */
export const trap: Mechanic<TrapScene> = {
  ...POWER,
  waits: true,
  pause: 0.8,

  start: () => ({ ghosts: [], snap: null, swapIn: randRange(2, 3), x: 240 }),

  deal(game) {
    const { scene, tier, speed, stage } = game;
    scene.snap = null;
    const usual = 3.4 / ((1 + 0.04 * tier) * speed);
    const share = stage >= 2 ? clamp(0.42 - 0.015 * tier, 0.24, 0.5) : 0.6;
    scene.ghosts = answersFor(game).map((choice) => {
      const period = usual * (stage >= 2 ? randRange(0.85, 1.15) : 1);
      const way = randRange(0, 2 * Math.PI);
      const pace = (16 + 3.5 * tier) * speed;
      const seen = Math.max(share, SEEN / period);
      return {
        ...choice,
        x: 0,
        y: 0,
        room: { w: 0, h: 0 },
        vx: pace * Math.cos(way),
        vy: 0.6 * pace * Math.sin(way),
        period,
        share: seen,
        // It is in sight when the child begins; then each fades at a time of its own.
        clock: period * seen * (stage >= 2 ? randRange(0.25, 0.6) : 0.4),
        glow: 0,
      };
    });
  },

  arrange(game) {
    const { ghosts } = game.scene;
    for (const ghost of ghosts) measure(ghost);
    if (!isThinking(game)) return;
    const step = 340 / Math.max(1, placesIn(game) - 1);
    const places = lineUp(
      ghosts.map((_, k) => ({ x: 70 + step * k, y: below(32) })),
      ghosts.map(({ room }) => room),
      { clear: Math.max(10, 0.1 * shown.h) },
    );
    const isRow = places.every(({ y }) => y === places[0]!.y);
    ghosts.forEach((ghost, k) => {
      Object.assign(ghost, places[k]);
      if (isRow && k % 2 === 1) ghost.y += unitsDown(0.17 * shown.h);
    });
  },

  move({ scene }, dt) {
    for (const ghost of scene.ghosts) ghost.glow = decay(ghost.glow, dt, 0.8);
    scene.x = lerp(scene.x, scene.snap?.ghost.x ?? 240, Math.min(1, 6 * dt));
  },

  step(game, dt) {
    const { scene, stage, parts } = game;
    const { snap } = scene;
    if (snap) {
      const wasOpen = snap.t < SHUTS;
      snap.t += dt;
      if (wasOpen && snap.t >= SHUTS) sfx.clank();
      if (snap.t < SNAPS || !game.open) return;
      const { x, y, correct } = snap.ghost;
      parts.emoji(x, y, correct ? "⭐" : "💨", correct ? 3 : 2);
      return firstPick(game, snap.ghost);
    }
    if (isThinking(game)) return;
    for (const ghost of scene.ghosts) {
      ghost.clock += dt;
      drift(ghost, dt);
    }
    pushApart(scene.ghosts);
    for (const ghost of scene.ghosts) keepInSight(ghost);
    if (stage < 4) return;
    scene.swapIn -= dt;
    if (scene.swapIn > 0) return;
    scene.swapIn = randRange(2.2, 3.8);
    exchange(scene);
    for (const ghost of scene.ghosts) measure(ghost);
  },

  tap(game, x, y) {
    const { scene, parts } = game;
    if (scene.snap) return;
    const seen = scene.ghosts
      .filter((ghost) => visibility(ghost) > 0.02)
      .map((ghost) => {
        const label = { x: ghost.x, y: ghost.y + unitsDown(WORD_DOWN) };
        return { x: ghost.x, y: ghost.y, o: ghost.o, label, ghost };
      });
    const ghost = touched(seen, { x, y }, { reach: 42, box: LABEL })?.ghost;
    if (!ghost) return touchNothing(game, x, y);
    if (visibility(ghost) <= 0.5) {
      // It slipped through; that says nothing about what the child knows.
      parts.emoji(x, y, "💨", 2);
      slip(game, 0.6, { sound: "drop", shake: 0.35, keepsStreak: true, isAnswer: false });
      return;
    }
    scene.snap = { ghost, t: 0 };
    sfx.whoosh();
    parts.burst(ghost.x, ghost.y, ["#ffffff", "#e0e7ff", game.theme.accent], 8);
  },
};
