import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { clamp, easeOutBack } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import { answersFor, firstPick, POWER, placesIn } from "./choosing.ts";

export interface Bush extends Spot {
  /** Who hides in it, with an answer. */
  animal: Choice & { k: number };
  /** Seconds for which the animal stays out, and since it came; both 0 while it hides. */
  stays: number;
  out: number;
  /** How hard it rustles, from 1 to 0. */
  rustle: number;
  phase: number;
}

interface Call {
  bush: Bush;
  /** From 0 to 1. */
  t: number;
}

export interface EchoScene {
  bushes: Bush[];
  calls: Call[];
  /** Seconds until two hidden animals trade bushes. */
  tradesIn: number;
  /** Seconds since the last call. */
  called: number;
  picked: Bush | null;
}

type EchoGame = Game<EchoScene>;

export const CALLER = { x: 40, y: 294 };
const GROUND = 250;
export const LABEL: LabelBox = { ...ANSWER_BOX, most: 112 };
/** How many points an animal rises above its bush, and its word above that. */
export const RISES = 64;
export const WORD_UP = 36;
/** From the foot of a bush to the top of the word. */
const HIGH = 126;
const COMES = 0.22;
const GOES = 0.15;
const FLIES = 1 / 3.4;

/** How long a called animal stays out: enough to read its word, and to touch it. */
function stayTime({ tier, speed, stage }: EchoGame): number {
  return clamp(((stage >= 4 ? 2.3 : 2.6) - 0.06 * tier) / speed, 1.6, 2.6);
}

export const isOut = ({ stays }: Bush) => stays > 0;

/** How far out an animal is: 1 when it stands. */
export function heightOf({ stays, out }: Bush): number {
  return easeOutBack(clamp(out / COMES, 0, 1)) * clamp(stays / GOES, 0, 1);
}

const hide = (bush: Bush) => void Object.assign(bush, { stays: 0, out: 0 });

/** The call has reached the bush: who is out too long makes room. */
function answer(game: EchoGame, bush: Bush): void {
  const { scene, stage, parts } = game;
  const others = scene.bushes.filter(isOut).sort((a, b) => a.stays - b.stays);
  if (others.length >= (stage >= 4 ? 2 : 1)) hide(others[0]!);
  Object.assign(bush, { stays: stayTime(game), out: 0, rustle: 1 });
  sfx.pop();
  parts.emoji(bush.x, bush.y - unitsDown(24), "🍃", 3);
}

/** Two that nobody sees change places; their bushes tell it. */
function trade({ scene, speed, parts }: EchoGame): void {
  scene.tradesIn = randRange(2, 3.4) / speed;
  const isCalled = (bush: Bush) => scene.calls.some((call) => call.bush === bush);
  const [one, other] = shuffled(scene.bushes.filter((bush) => !isOut(bush) && !isCalled(bush)));
  if (!one || !other) return;
  [one.animal, other.animal] = [other.animal, one.animal];
  for (const bush of [one, other]) {
    bush.rustle = 0.9;
    parts.emoji(bush.x, bush.y - unitsDown(20), "💨", 1);
  }
}

function call({ scene }: EchoGame, bush: Bush): void {
  if (isOut(bush) || scene.calls.some((one) => one.bush === bush)) return;
  scene.calls.push({ bush, t: 0 });
  scene.called = 0;
  bush.rustle = Math.max(bush.rustle, 0.5);
  sfx.whoosh();
}

/** A second tap on a bush is no answer yet: the animal has to be out first. */
export const canBePicked = ({ stays, out }: Bush) => stays > 0.12 && out > 0.3;

/** Animals hide in bushes with the answers. They come when they are called, and go again. */
export const echo: Mechanic<EchoScene> = {
  ...POWER,
  waits: true,
  pause: 0.55,

  start: () => ({ bushes: [], calls: [], tradesIn: 0, called: 9, picked: null }),

  deal(game) {
    const { scene } = game;
    scene.bushes = answersFor(game).map((choice, k) => ({
      x: 0,
      y: 0,
      animal: { ...choice, k },
      stays: 0,
      out: 0,
      rustle: 0.6,
      phase: randRange(0, 6.3),
    }));
    scene.calls = [];
    scene.tradesIn = randRange(1.8, 3);
    scene.picked = null;
  },

  arrange(game) {
    const { bushes } = game.scene;
    const rooms = bushes.map(({ animal }) => labelRoom(animal.o, LABEL));
    const body = onStage({ w: 84, h: HIGH });
    const w = Math.max(body.w, ...rooms.map((room) => room.w));
    const step = 330 / Math.max(1, placesIn(game) - 1);
    const wanted = bushes.map((_, k) => ({ x: 75 + step * k, y: GROUND }));
    const sizes = bushes.map(() => ({ w, h: body.h }));
    const places = lineUp(wanted, sizes, { rise: 1, clear: 22 });
    bushes.forEach((bush, k) => void Object.assign(bush, places[k]));
  },

  move({ scene }, dt) {
    scene.called += dt;
    for (const bush of scene.bushes) {
      bush.rustle = decay(bush.rustle, dt, 1.2);
      if (isOut(bush)) bush.out += dt;
    }
  },

  step(game, dt) {
    const { scene, stage } = game;
    if (!game.open) return;
    for (const bush of scene.bushes.filter(isOut)) {
      bush.stays -= dt;
      if (bush.stays <= 0) hide(bush);
    }
    for (const one of scene.calls) one.t += dt / FLIES;
    const arrived = scene.calls.filter(({ t }) => t >= 1);
    scene.calls = scene.calls.filter(({ t }) => t < 1);
    for (const { bush } of arrived) answer(game, bush);
    if (stage < 2 || isThinking(game)) return;
    scene.tradesIn -= dt;
    if (scene.tradesIn <= 0) trade(game);
  },

  /** The bushes come first, then the animals in them. */
  choose(game, index) {
    const { scene, parts, theme } = game;
    const { bushes } = scene;
    const bush = bushes[index % bushes.length];
    if (!bush || index < 0) return;
    if (index < bushes.length) return call(game, bush);
    if (!canBePicked(bush)) return;
    scene.picked = bush;
    const y = bush.y - unitsDown(RISES);
    parts.burst(bush.x, y, theme.burst, 12);
    parts.emoji(bush.x, y, bush.animal.correct ? "⭐" : "💨", 2);
    firstPick(game, bush.animal);
  },
};
