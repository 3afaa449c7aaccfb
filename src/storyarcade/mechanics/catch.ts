import type { ArcadeQuestion } from "../../arcade/feed/arcadeQuestion.ts";
import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import { clamp } from "../../core/numbers.ts";
import { pick } from "../../core/random.ts";
import { freePlace } from "./freePlace.ts";
import type {
  MechanicArgs,
  PointerMechanic,
  Rules,
  StoryEnding,
  StoryMechanicContext,
} from "./types.ts";

const MOST_CHIPS = 4;
const CHIPS_PER_S = 0.9;
const RIGHT_SHARE = 0.4;
const REACH = 52;
const CAUGHT_AT = 0.74;
const WAITS_AT = 0.6;
const ROW = 0.14;
/** How fast the arrow keys move the basket. */
const KEYS_PER_S = 460;

export interface Chip {
  value: string;
  question: ArcadeQuestion;
  isRight: boolean;
  x: number;
  y: number;
  speed: number;
  wobble: number;
}

export interface Catch {
  target: number;
  chips: Chip[];
  /** Null until somebody moves it: then it stands in the middle. */
  basket: number | null;
  /** 1 to the right, −1 to the left, 0 while it stands. */
  going: number;
  caught: number;
  clock: number;
  /** Falls from 1 after a catch. */
  joy: number;
  /** Falls from 1 after a wrong catch. */
  woe: number;
}

/** Answers fall from the sky; only the right ones belong in the basket. */
export function makeCatch(
  context: StoryMechanicContext,
  { target = 8 }: MechanicArgs,
): Rules<Catch, PointerMechanic> {
  const { random = Math.random, particles } = context;
  const state: Catch = {
    target,
    chips: [],
    basket: null,
    going: 0,
    caught: 0,
    clock: 0,
    joy: 0,
    woe: 0,
  };
  let question = context.nextQuestion();
  let missed = 0;
  let ending: StoryEnding | null = null;

  function drop() {
    const { W } = context.size();
    const { opts, ans } = question;
    const wrong = opts.filter((option) => option !== ans);
    // Who waits for the right one need not wait in vain.
    const isMissing = !state.chips.some((chip) => chip.isRight);
    const isRight = random() < RIGHT_SHARE || (isMissing && state.chips.length === MOST_CHIPS - 1);
    state.chips.push({
      value: isRight ? ans : pick(wrong, random),
      question,
      isRight,
      x: freePlace(Math.min(60, 0.18 * W), W, state.chips, random),
      y: -30,
      speed: 60 + 40 * random(),
      wobble: 6.3 * random(),
    });
  }
  function take(chip: Chip, x: number, y: number) {
    context.onTouched(chip.value);
    context.onResult(chip.isRight, chip.question);
    if (!chip.isRight) {
      state.caught = Math.max(0, state.caught - 1);
      state.woe = 1;
      arcadeSfx.miss();
      particles.burst(x, y, "#FF5A6E", 12, 3);
      return;
    }
    state.caught += 1;
    state.joy = 1;
    arcadeSfx.hit(state.caught);
    particles.burst(x, y, "#3DDC84", 18, 4);
    question = context.nextQuestion();
    state.chips = [];
    if (state.caught < target) return;
    const body = `${state.caught} true catches, ${missed} slip-throughs.`;
    ending = { title: context.story.win, body, emoji: "🧺" };
    arcadeSfx.fanfare();
  }

  return {
    state,
    pointerMove: true,
    question: () => question,
    sim(dt) {
      if (ending) return;
      const { W, H } = context.size();
      state.clock += dt;
      state.joy = Math.max(0, state.joy - 2 * dt);
      state.woe = Math.max(0, state.woe - 2 * dt);
      const basket = clamp((state.basket ?? W / 2) + state.going * KEYS_PER_S * dt, 30, W - 30);
      if (state.going !== 0) state.basket = basket;
      if (state.chips.length < MOST_CHIPS && random() < CHIPS_PER_S * dt) drop();
      // Until a hand is on the basket the answers wait in sight, one over the other, above the hand that
      // shows how it is done.
      const isWaiting = state.basket === null;
      for (const [i, chip] of [...state.chips].entries()) {
        const lowest = isWaiting ? (WAITS_AT - ROW * i) * H : Number.POSITIVE_INFINITY;
        chip.y = Math.min(chip.y + chip.speed * dt, lowest);
        chip.x += 18 * Math.sin(2 * state.clock + chip.wobble) * dt;
        const isDown = chip.y > CAUGHT_AT * H;
        // A basket that nobody holds catches nothing.
        const isHeld = state.basket !== null;
        if (isHeld && isDown && chip.y < 0.9 * H && Math.abs(chip.x - basket) < REACH) {
          state.chips = state.chips.filter((one) => one !== chip);
          take(chip, basket, CAUGHT_AT * H);
          // What fell for the last question is gone.
          if (chip.isRight) return;
        } else if (chip.y > H + 30) {
          state.chips = state.chips.filter((one) => one !== chip);
          if (chip.isRight) missed += 1;
        }
      }
    },
    onMove(x) {
      state.basket = x;
    },
    steer(direction) {
      state.going = direction;
    },
    hud: () => [`caught ${state.caught}/${target}`],
    done: () => ending,
  };
}
