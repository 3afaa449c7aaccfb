import { ANSWER_BOX, fitLabel, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, wave } from "../../arcade/kit/motion.ts";
import type { Choice, Game, Mechanic } from "../../arcade/kit/play.ts";
import { inside } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { type Spot, stageSize, unitsAcross, unitsDown } from "../../arcade/kit/shape.ts";
import { lerp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import { answersFor, knockOut, POWER, placesIn } from "./choosing.ts";
import { AFTER_HIT, floorsFor } from "./shots.ts";

/** It stands on a shelf; its word hangs below that. */
export interface Target extends Choice, Spot {
  k: number;
  slot: number;
  /** How wide its word is. */
  w: number;
  /** Seconds since it was hit; null for one that stands. */
  fell: number | null;
}

export interface SoakScene {
  targets: Target[];
  slots: Spot[];
  charge: number;
  isCharging: boolean;
  /** The target that a finger is on: water is let go as soon as it would reach that, held or not. */
  meant: Target | null;
  /** Water on its way: how hard it was shot, and how long ago. */
  jet: { charge: number; t: number } | null;
  kick: number;
}

type SoakGame = Game<SoakScene>;

export const SOAKER = { x: 34, y: 280 };
export const NOZZLE = { x: 76, y: 256 };
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 30, most: 104 };
/** How many points the top of its word is below the middle of a target. */
export const WORD_DOWN = 19;
export const DROPS = 7;
export const APART = 0.04;
export const FALLS = 0.8;
const LOWEST = 254;
const BOB = 9;
const [FIRST, LAST] = [158, 414];
/** Steep, so that water comes down behind a target that stands before another. */
export const ANGLE = (70 * Math.PI) / 180;
const [NEAREST, FARTHEST] = [40, 436];
const GRAVITY = 1200;
/** Units a second by which the jet reaches farther, at the most. */
const FASTEST = 290;
const BLUES = ["#38bdf8", "#7dd3fc", "#e0f2fe"];

/** Where water is that left the nozzle `t` seconds ago. */
export function waterAfter(charge: number, t: number): Spot {
  const speed = Math.sqrt((lerp(NEAREST, FARTHEST, charge) * GRAVITY) / Math.sin(2 * ANGLE));
  return {
    x: NOZZLE.x + speed * Math.cos(ANGLE) * t,
    y: NOZZLE.y - speed * Math.sin(ANGLE) * t + (GRAVITY / 2) * t * t,
  };
}

const targetAt = ({ targets }: SoakScene, { x, y }: Spot) =>
  targets.find(
    (one) => one.fell === null && Math.abs(one.x - x) < 31 && Math.abs(one.y - y) < unitsDown(24),
  );

/** The target that a jet would meet. */
export function metBy(scene: SoakScene, charge: number): Target | undefined {
  for (let t = 0.3; t < 1.6; t += 0.02) {
    const at = waterAfter(charge, t);
    if (at.y > 314) return undefined;
    const target = targetAt(scene, at);
    if (target) return target;
  }
  return undefined;
}

/** The jet has ended without the right answer. */
function missed(game: SoakGame): void {
  const { scene, stage } = game;
  scene.jet = null;
  if (stage < 4) return;
  sfx.tick();
  const slots = shuffled(scene.slots.map((_, slot) => slot));
  scene.targets.forEach((one, k) => {
    one.slot = slots[k]!;
  });
}

function stepJet(game: SoakGame, jet: NonNullable<SoakScene["jet"]>, dt: number): void {
  const { scene, parts } = game;
  jet.t += dt;
  const lead = waterAfter(jet.charge, jet.t);
  const target = targetAt(scene, lead);
  if (target) {
    const { x, y, correct } = target;
    target.fell = 0;
    parts.burst(x, y, BLUES, correct ? 18 : 9);
    parts.emoji(x, y, "💦", correct ? 3 : 2);
    sfx.splash();
    if (correct) scene.jet = null;
    else missed(game);
    knockOut(game, target, 0.35);
    return;
  }
  if (lead.y < 314 && lead.x < 500) return;
  parts.burst(Math.min(470, lead.x), 308, BLUES, 5);
  sfx.splash();
  missed(game);
}

function letGo({ scene }: SoakGame): void {
  scene.jet = { charge: scene.charge, t: 0 };
  Object.assign(scene, { isCharging: false, charge: 0, meant: null, kick: 1 });
  sfx.whoosh();
}

/** The target that a finger is on, or its word. */
const touchedTarget = ({ targets }: SoakScene, x: number, y: number) =>
  targets.find(
    (one) =>
      one.fell === null &&
      Math.abs(one.x - x) <= Math.max(one.w / 2, unitsAcross(24)) &&
      y >= one.y - unitsDown(26) &&
      y <= one.y + unitsDown(WORD_DOWN + LABEL.h + 8),
  );

/** How much harder or softer water may be shot, and still meets what it is meant for. */
const SLIPS = [-0.02, 0, 0.02];

/** Water reaches the farther the longer it was held back. */
export const soak: Mechanic<SoakScene> = {
  ...POWER,
  waits: true,
  pause: AFTER_HIT,

  start: () => ({
    targets: [],
    slots: [],
    charge: 0,
    isCharging: false,
    meant: null,
    jet: null,
    kick: 0,
  }),

  deal(game) {
    const { scene } = game;
    scene.jet = null;
    scene.isCharging = false;
    scene.meant = null;
    scene.charge = 0;
    scene.targets = answersFor(game).map((choice, k) => {
      return { ...choice, k, slot: k, x: 0, y: 0, w: 0, fell: null };
    });
  },

  arrange(game) {
    const { scene } = game;
    const count = placesIn(game);
    // They may change places, so each has room for the longest.
    const widest = Math.max(...scene.targets.map(({ o }) => labelRoom(o, LABEL).w));
    const highest = Math.max(...scene.targets.map(({ o }) => fitLabel(String(o), LABEL).h));
    const xs = Array.from(
      { length: count },
      (_, k) => FIRST + ((LAST - FIRST) * k) / Math.max(1, count - 1),
    );
    const floors = floorsFor(
      xs.map((x) => inside(x, widest)),
      xs.map(() => widest),
    );
    const isFlat = floors.every((floor) => floor === 0);
    // As high as the word alone where it is beside the next target, else as high as both.
    const isBeside = widest / 2 + unitsAcross(22) < (LAST - FIRST) / Math.max(1, count - 1);
    const rise = unitsDown(highest + (isBeside ? 10 : 44));
    // Long words on a small phone need more room below.
    const lowest = Math.min(LOWEST, stageSize.h - BOB - unitsDown(WORD_DOWN + highest + 4));
    scene.slots = xs.map((x, k) => {
      const floor = isFlat ? k % 2 : floors[k]!;
      return { x, y: lowest - floor * rise };
    });
    for (const target of scene.targets) {
      target.w = labelRoom(target.o, LABEL).w;
      const { x, y } = scene.slots[target.slot]!;
      Object.assign(target, { x, y });
    }
  },

  move({ scene }, dt) {
    scene.kick = decay(scene.kick, dt, 4);
    for (const target of scene.targets) if (target.fell !== null) target.fell += dt;
  },

  step(game, dt) {
    const { scene, tier, speed, stage, t } = game;
    const ease = Math.min(1, 6 * dt);
    // All alike, so that no word rises over the target above it.
    const bob = stage >= 2 ? wave(t, 0.55, BOB) : 0;
    for (const target of scene.targets) {
      const slot = scene.slots[target.slot]!;
      target.x = lerp(target.x, slot.x, ease);
      target.y = lerp(target.y, slot.y + bob, ease);
    }
    if (scene.isCharging) {
      const pace = Math.min((0.55 + 0.07 * tier) * speed, FASTEST / (FARTHEST - NEAREST));
      scene.charge = Math.min(1, scene.charge + pace * dt);
      const { meant, charge } = scene;
      const isReached = SLIPS.every((slip) => metBy(scene, charge + slip) === meant);
      if (meant && (isReached || charge === 1)) letGo(game);
    }
    if (scene.jet && game.open) stepJet(game, scene.jet, dt);
  },

  down({ scene, open }, x, y) {
    if (!open || scene.jet) return;
    const touched = touchedTarget(scene, x, y) ?? null;
    if (scene.isCharging && (!touched || touched === scene.meant)) return;
    scene.meant = touched;
    scene.isCharging = true;
    scene.charge = 0;
    sfx.tap();
  },

  up(game) {
    const { scene, open } = game;
    if (scene.isCharging && scene.meant) return;
    if (scene.isCharging && open) return letGo(game);
    scene.isCharging = false;
    scene.charge = 0;
  },
};
