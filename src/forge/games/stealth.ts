import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { easeInOutCubic, randRange } from "../../arcade/kit/motion.ts";
import {
  type Choice,
  type Game,
  isThinking,
  type Mechanic,
  notYet,
} from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Size, type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { lerp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import { answersFor, firstPick, POWER, placesIn } from "./choosing.ts";

export interface Scroll extends Choice, Spot {
  slot: number;
  /** Seconds since it was unrolled again; null while it is not. */
  revealed: number | null;
}

interface Swap {
  one: Scroll;
  other: Scroll;
  t: number;
}

interface Puff extends Spot {
  r: number;
  /** Seconds since it came; below 0 it is still to come. */
  t: number;
}

export interface StealthScene {
  scrolls: Scroll[];
  slots: Spot[];
  /** All scrolls are as wide, or their smoke would tell which is which. */
  scroll: Size;
  phase: "show" | "bomb" | "smoke" | "sneak" | "guess";
  /** Seconds left of this phase, or until a pick counts. */
  left: number;
  swap: Swap | null;
  hasSwapped: boolean;
  smoke: Puff[];
  picked: Scroll | null;
}

type StealthGame = Game<StealthScene>;

export const NINJA = { x: 240, y: 288 };
export const MIDDLE = { x: 240, y: 168 };
export const LABEL: LabelBox = { ...ANSWER_BOX, most: 116 };
/** How many points its picture rises above a scroll. */
const PICTURE = 26;
const SMOKE = 0.7;
const SNEAK = 1;
const SWAPS = 1 / 1.8;
const FLIES = 1 / 2.6;
const UNROLLS = 0.3;
export const PUFF = 0.74;
const GREYS = ["#cbd5e1", "#94a3b8", "#ffffff"];
/** The scrolls change places when so much of the look is left. */
const SWAPS_AT = 0.45;

const lookTime = ({ tier, speed }: StealthGame) => Math.max(1.4, 2.5 - 0.12 * tier) / speed;

export const areCovered = ({ phase }: StealthScene) => phase !== "show" && phase !== "bomb";

function startSwap({ scene }: StealthGame): void {
  const [one, other] = shuffled(scene.scrolls);
  if (one && other) scene.swap = { one, other, t: 0 };
}

/** One passes above the other, so that an eye can follow both. */
function stepSwap({ scene, parts }: StealthGame, swap: Swap, dt: number): void {
  const { one, other } = swap;
  swap.t += dt;
  const way = easeInOutCubic(Math.min(1, swap.t / SWAPS));
  const arc = unitsDown(30) * Math.sin(Math.PI * way);
  const [from, to] = [scene.slots[one.slot]!, scene.slots[other.slot]!];
  Object.assign(one, { x: lerp(from.x, to.x, way), y: lerp(from.y, to.y, way) - arc });
  Object.assign(other, { x: lerp(to.x, from.x, way), y: lerp(to.y, from.y, way) + arc });
  if (areCovered(scene) && Math.random() < 33 * dt) {
    for (const { x, y } of [one, other]) parts.burst(x, y + unitsDown(14), GREYS, 1);
  }
  if (way < 1) return;
  [one.slot, other.slot] = [other.slot, one.slot];
  scene.swap = null;
}

function explode({ scene, parts }: StealthGame): void {
  scene.phase = "smoke";
  scene.left = SMOKE;
  scene.smoke = Array.from({ length: 7 }, (_, k) => ({
    x: randRange(70, 410),
    y: randRange(142, 194),
    r: randRange(18, 34),
    t: -0.05 * k,
  }));
  parts.emoji(MIDDLE.x, MIDDLE.y, "💨", 4);
  sfx.poof();
}

/** The look lasts while the child still reads; then the bomb flies, and what it covers may move. */
function stepPhase(game: StealthGame, dt: number): void {
  const { scene, stage } = game;
  const waits = scene.phase === "show" ? SWAPS_AT * lookTime(game) : 0;
  if (isThinking(game) && scene.left - dt < waits) return;
  scene.left -= dt;
  if (scene.phase === "show" && stage >= 2 && !scene.hasSwapped && scene.left <= waits) {
    scene.hasSwapped = true;
    sfx.tick();
    startSwap(game);
    return;
  }
  if (scene.left > 0) return;
  if (scene.phase === "show") {
    scene.phase = "bomb";
    scene.left = FLIES;
    sfx.whoosh();
  } else if (scene.phase === "bomb") {
    explode(game);
  } else if (scene.phase === "smoke" && stage >= 4) {
    scene.phase = "sneak";
    scene.left = SNEAK - SWAPS;
    startSwap(game);
  } else {
    scene.phase = "guess";
    sfx.tick();
  }
}

/** Scrolls are to be remembered: smoke covers them before the question is asked. */
export const stealth: Mechanic<StealthScene> = {
  ...POWER,
  waits: true,
  pause: 0.8,
  looksOn: ({ scene }) => scene.phase !== "guess",

  start: () => ({
    scrolls: [],
    slots: [],
    scroll: { w: 0, h: 0 },
    phase: "show",
    left: 0,
    swap: null,
    hasSwapped: false,
    smoke: [],
    picked: null,
  }),

  deal(game) {
    const { scene } = game;
    scene.scrolls = answersFor(game).map((choice, slot) => {
      return { ...choice, x: 0, y: 0, slot, revealed: null };
    });
    Object.assign(scene, { phase: "show", swap: null, hasSwapped: false, picked: null });
    scene.left = lookTime(game);
  },

  arrange(game) {
    const { scene } = game;
    const { scrolls } = scene;
    const rooms = scrolls.map(({ o }) => labelRoom(o, LABEL));
    const least = onStage({ w: 74, h: 46 });
    const edge = onStage({ w: 14, h: 12 });
    scene.scroll = {
      w: Math.max(least.w, ...rooms.map(({ w }) => w + edge.w)),
      h: Math.max(least.h, ...rooms.map(({ h }) => h + edge.h)),
    };
    const step = 288 / Math.max(1, placesIn(game) - 1);
    const wanted = scrolls.map((_, k) => ({ x: 96 + step * k, y: MIDDLE.y }));
    const sizes = scrolls.map(() => scene.scroll);
    scene.slots = lineUp(wanted, sizes, { rise: 0.5, clear: PICTURE + 12 });
    if (scene.swap) return;
    for (const scroll of scrolls) Object.assign(scroll, scene.slots[scroll.slot]);
  },

  prompt: ({ scene, over }) =>
    scene.phase === "guess" || over ? null : "🧠 Memorise the scrolls…",

  move({ scene }, dt) {
    for (const puff of scene.smoke) puff.t += dt;
    scene.smoke = scene.smoke.filter(({ t }) => t < PUFF);
    for (const scroll of scene.scrolls) {
      if (scroll.revealed !== null) scroll.revealed += dt;
    }
  },

  step(game, dt) {
    const { scene } = game;
    if (scene.picked) {
      scene.left -= dt;
      if (scene.left <= 0) firstPick(game, scene.picked);
    } else if (scene.swap) stepSwap(game, scene.swap, dt);
    else if (scene.phase !== "guess") stepPhase(game, dt);
  },

  /** Who touches the answer that is still in sight has seen enough, and need not wait for the smoke. */
  tap(game, x, y) {
    const { scene, stage } = game;
    const { w, h } = scene.scroll;
    const isOnOne = scene.scrolls.some(
      (one) => Math.abs(one.x - x) <= w / 2 && Math.abs(one.y - y) <= h / 2 + 10,
    );
    if (scene.phase !== "show" || !isOnOne) return;
    scene.left = Math.min(scene.left, stage < 2 ? 0 : SWAPS_AT * lookTime(game));
  },

  choose(game, index) {
    const { scene, parts, theme } = game;
    const scroll = scene.scrolls[index];
    if (!scroll || scene.picked) return;
    if (scene.phase !== "guess") return notYet(game, scroll);
    const { x, y, correct } = scroll;
    scene.picked = scroll;
    scene.left = UNROLLS;
    for (const one of scene.scrolls) if (one === scroll || one.correct) one.revealed = 0;
    sfx.pop();
    parts.burst(x, y, correct ? theme.burst : GREYS, 10);
    parts.emoji(x, y, correct ? "⭐" : "💨", 3);
  },
};
