import { clamp, lerp } from "../../../core/numbers.ts";
import { shuffled } from "../../../core/random.ts";
import { easeInOutCubic } from "../motion.ts";
import {
  type Choice,
  choices,
  type Game,
  isThinking,
  type Mechanic,
  right,
  slip,
  wrong,
} from "../play.ts";
import { sfx } from "../sfx.ts";

export interface Card extends Choice {
  x: number;
  y: number;
  /** Its face: 1 up, −1 down, and between them while it turns. */
  f: number;
  fTo: 1 | -1;
  /** Picked, and wrong. */
  dead: boolean;
}

interface Swap {
  cards: [Card, Card];
  /** Where the two began. */
  places: [Place, Place];
}

interface Place {
  x: number;
  y: number;
}

type Phase = "deal" | "peek" | "down" | "shuffle" | "guess" | "reveal" | "lose";

export interface FlipScene {
  cards: Card[];
  phase: Phase;
  /** Seconds in this phase. */
  pt: number;
  misses: number;
  /** Swaps still to come, with the present one. */
  nSwaps: number;
  swapDur: number;
  peekT: number;
  swap: Swap | null;
  picked: Card | null;
  /** The last question's answer, still seen as it floats away; `t` grows from 0 to 1. */
  won: { card: Card; t: number } | null;
}

type FlipGame = Game<FlipScene>;

/** Cards in rows of three, or of four when there are more than six; four lie in a square. */
function places(n: number): Place[] {
  const columns = n > 6 ? 4 : n === 4 ? 2 : 3;
  const rows = Math.ceil(n / columns);
  const pitch = columns === 4 ? 112 : 128;
  return Array.from({ length: n }, (_, i) => {
    const row = Math.floor(i / columns);
    const inRow = Math.min(columns, n - row * columns);
    return {
      x: 240 + ((i % columns) - (inRow - 1) / 2) * pitch,
      y: 170 - 42 * (rows - 1) + 84 * row,
    };
  });
}

function enter(scene: FlipScene, phase: Phase): void {
  scene.phase = phase;
  scene.pt = 0;
}

function startSwap(scene: FlipScene): void {
  const [a, b] = shuffled(scene.cards);
  scene.pt = 0;
  scene.swap = null;
  if (a && b && scene.nSwaps > 0) {
    const at = ({ x, y }: Card) => ({ x, y });
    scene.swap = { cards: [a, b], places: [at(a), at(b)] };
    sfx.tick();
    return;
  }
  // From now on a card's number tells where it lies, and not which one it was.
  scene.cards.sort((one, other) => one.y - other.y || one.x - other.x);
  enter(scene, "guess");
  sfx.tap();
}

function moveSwap(scene: FlipScene, { cards: [a, b], places: [from, to] }: Swap): void {
  const share = clamp(scene.pt / scene.swapDur, 0, 1);
  const way = easeInOutCubic(share);
  const lift = share < 1 ? 24 * Math.sin(Math.PI * share) : 0;
  a.x = lerp(from.x, to.x, way);
  a.y = lerp(from.y, to.y, way) - lift;
  b.x = lerp(to.x, from.x, way);
  b.y = lerp(to.y, from.y, way) + lift;
  if (share < 1) return;
  scene.nSwaps -= 1;
  startSwap(scene);
}

/** Of so many cards a child may mix up two. Of fewer, the second try would be won by guessing. */
const MANY = 6;

function reveal(game: FlipGame, card: Card): void {
  const { scene, parts, theme } = game;
  if (card.correct) {
    scene.won = { card, t: 0 };
    parts.burst(card.x, card.y, theme.burst, 18);
    parts.emoji(card.x, card.y, "⭐", 3);
    right(game, { freeze: 0.12 });
    return;
  }
  card.dead = true;
  scene.misses += 1;
  slip(game, 0.6, { keepsStreak: true, isTouched: scene.cards.length < MANY });
  // With the last wrong card out of the way there is nothing left to find.
  const isLost = scene.misses === 2 || scene.cards.every(({ dead, correct }) => dead || correct);
  if (isLost) scene.cards.find(({ correct }) => correct)!.fTo = 1;
  enter(scene, isLost ? "lose" : "guess");
}

const PHASES: Partial<Record<Phase, (game: FlipGame) => void>> = {
  deal({ scene }) {
    if (scene.pt >= 0.4 + 0.07 * scene.cards.length) enter(scene, "peek");
  },
  peek(game) {
    const { scene } = game;
    if (isThinking(game)) scene.pt = 0;
    // Who touches the table has seen enough.
    const isDone = game.isReady && !isThinking(game);
    if (scene.pt < scene.peekT && !isDone) return;
    for (const card of scene.cards) card.fTo = -1;
    sfx.whoosh();
    enter(scene, "down");
  },
  down({ scene }) {
    if (scene.cards.some(({ f }) => f >= -0.9)) return;
    enter(scene, "shuffle");
    startSwap(scene);
  },
  shuffle({ scene }) {
    if (scene.swap) moveSwap(scene, scene.swap);
  },
  reveal(game) {
    const { picked } = game.scene;
    if (picked && picked.f > 0.92) reveal(game, picked);
  },
  lose(game) {
    // Both misses were seen and heard.
    if (game.scene.pt >= 0.9) wrong(game, { sound: null, shake: 0 });
  },
};

/** Answers are seen, then turned over and shuffled; the child finds the right one. */
export const flip: Mechanic<FlipScene> = {
  finishMs: 500,
  waits: true,
  forgives: 1,
  looksOn: ({ scene }) => scene.phase !== "guess",

  start: () => ({
    cards: [],
    phase: "deal",
    pt: 0,
    misses: 0,
    nSwaps: 0,
    swapDur: 0,
    peekT: 0,
    swap: null,
    picked: null,
    won: null,
  }),

  deal(game) {
    const { scene, tier, stage, speed } = game;
    const isQuick = stage >= 3;
    const options = choices(game, stage >= 5 ? 8 : 6);
    const table = places(options.length);
    scene.cards = options.map((choice, i) => ({
      ...choice,
      ...table[i]!,
      f: 1,
      fTo: 1,
      dead: false,
    }));
    scene.misses = 0;
    scene.nSwaps = clamp(3 + Math.floor(tier / 3) + (isQuick ? 2 : 0), 3, 7);
    scene.swapDur = (isQuick ? 0.3 : 0.42) / speed;
    scene.peekT = Math.max(1.3, 2.6 - 0.1 * tier) / speed;
    scene.swap = null;
    scene.picked = null;
    enter(scene, "deal");
  },

  move({ scene }, dt) {
    if (!scene.won) return;
    scene.won.t += 1.4 * dt;
    if (scene.won.t >= 1) scene.won = null;
  },

  step(game, dt) {
    const { scene } = game;
    scene.pt += dt;
    for (const card of scene.cards) {
      card.f += clamp(card.fTo - card.f, -8 * dt, 8 * dt);
    }
    PHASES[scene.phase]?.(game);
  },

  choose({ scene }, index) {
    const card = scene.cards[index];
    if (scene.phase !== "guess" || !card || card.dead) return;
    card.fTo = 1;
    scene.picked = card;
    sfx.tap();
    enter(scene, "reveal");
  },
};
