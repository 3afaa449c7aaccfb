import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import {
  type Choice,
  choices,
  type Game,
  isThinking,
  type Mechanic,
} from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Size, type Spot } from "../../arcade/kit/shape.ts";
import { lerp } from "../../core/numbers.ts";
import { pick, shuffled } from "../../core/random.ts";
import { firstPick, POWER } from "./choosing.ts";

export interface Plate extends Choice, Spot {
  slot: number;
  /** How deep it is pressed in, from 1 to 0. */
  press: number;
}

/** A character of code that falls from a plate: so many points from where that stands. */
export interface Drop {
  from: Spot;
  dx: number;
  dy: number;
  falls: number;
  char: string;
  left: number;
}

export interface DecodeScene {
  plates: Plate[];
  slots: Spot[];
  /** The room that each plate takes on the stage. */
  plate: Size;
  /** How far the firewall stands open, from 0 to 1. */
  open: number;
  /** Seconds until the plates change places, and since they did. */
  shiftsIn: number;
  shifted: number;
  /** Which plate is scrambled, for how long, and what is read there. */
  scrambled: { at: number; t: number; text: string; fresh: number };
  /** What runs from the hacker to a plate, and stays there until the next question. */
  pulse: { plate: Plate; t: number } | null;
  rain: Drop[];
}

type DecodeGame = Game<DecodeScene>;

export const HACKER = { x: 34, y: 288 };
export const LABEL: LabelBox = { ...ANSWER_BOX, most: 122 };
const PLATE: Size = { w: 122, h: 66 };
const GRID = [
  { x: 130, y: 162 },
  { x: 350, y: 162 },
  { x: 130, y: 244 },
  { x: 350, y: 244 },
];
export const PULSE = 0.16;
/** A plate jitters before it moves, so that no finger is on its way to another one. */
export const WARNING = 0.45;
const MOVING = 0.4;
const CLEARS = 1.4;
const SCRAMBLES = 2.6;
const CODE = [..."01<>#$%&*+=?"];
/** Among the digits of an answer these would read like another one. */
const NO_DIGITS = CODE.slice(2);

const scramble = (text: string) => text.replace(/\S/g, () => pick(NO_DIGITS));

/** What is read on the k-th plate. */
export function shownOn(game: DecodeGame, k: number): string {
  const { plates, scrambled } = game.scene;
  const words = String(plates[k]!.o);
  if (game.stage < 4 || k !== scrambled.at || !game.open || isThinking(game)) return words;
  const clear = Math.floor((words.length * scrambled.t) / CLEARS);
  return words.slice(0, clear) + scrambled.text.slice(clear);
}

const nextShift = ({ tier, speed }: DecodeGame) =>
  randRange(2.6, 4.2) / ((1 + 0.06 * tier) * speed);

function changePlaces(game: DecodeGame): void {
  const { scene } = game;
  const slots = shuffled(scene.plates.map(({ slot }) => slot));
  scene.plates.forEach((plate, k) => {
    plate.slot = slots[k]!;
  });
  scene.shiftsIn = nextShift(game) + WARNING;
  scene.shifted = 0;
  sfx.tick();
}

function scrambleOn({ scene, tier, speed }: DecodeGame, dt: number): void {
  const { scrambled, plates } = scene;
  scrambled.t += dt * (1 + 0.05 * tier) * speed;
  scrambled.fresh -= dt;
  const isOver = scrambled.t > SCRAMBLES;
  if (isOver) Object.assign(scrambled, { at: (scrambled.at + 1) % plates.length, t: 0 });
  if (scrambled.fresh > 0 && !isOver) return;
  scrambled.text = scramble(String(plates[scrambled.at]!.o));
  scrambled.fresh = 0.09;
}

/** The pulse has reached its plate. */
function crack(game: DecodeGame, plate: Plate): void {
  const { scene, parts } = game;
  const { x, y, correct } = plate;
  if (correct) {
    for (let n = 0; n < 26; n++) {
      scene.rain.push({
        from: { x, y },
        dx: randRange(-58, 58),
        dy: randRange(-70, -30),
        falls: randRange(90, 190),
        char: pick(CODE),
        left: randRange(0.4, 0.7),
      });
    }
    parts.burst(x, y, ["#4ade80", "#22c55e", "#bbf7d0"], 12);
  } else {
    parts.emoji(x, y, "🚨", 2);
    game.shake = 0.6;
  }
  firstPick(game, plate);
}

/** Answers stand on the plates of a machine, which change places and are scrambled. */
export const decode: Mechanic<DecodeScene> = {
  ...POWER,
  waits: true,
  pause: 0.5,

  start: () => ({
    plates: [],
    slots: [],
    plate: PLATE,
    open: 0,
    shiftsIn: 0,
    shifted: MOVING,
    scrambled: { at: 0, t: 0, text: "", fresh: 0 },
    pulse: null,
    rain: [],
  }),

  deal(game) {
    const { scene } = game;
    scene.plates = choices(game, GRID.length).map((choice, slot) => {
      return { ...choice, x: 0, y: 0, slot, press: 0 };
    });
    scene.pulse = null;
    scene.rain = [];
    scene.shiftsIn = nextShift(game);
    scene.shifted = MOVING;
    scene.scrambled = { at: 0, t: 0, text: "", fresh: 0 };
  },

  arrange({ scene }) {
    const { plates } = scene;
    const edge = onStage({ w: 16, h: 20 });
    const least = onStage(PLATE);
    const rooms = plates.map(({ o }) => labelRoom(o, LABEL));
    scene.plate = {
      w: Math.max(least.w, ...rooms.map(({ w }) => w + edge.w)),
      h: Math.max(least.h, ...rooms.map(({ h }) => h + edge.h)),
    };
    const row = plates.map((_, k) => ({ x: 240 + 148 * (k - (plates.length - 1) / 2), y: 200 }));
    const sizes = row.map(() => scene.plate);
    scene.slots = plates.length > 3 ? GRID : lineUp(row, sizes, { rise: 0.5, clear: 24 });
    for (const plate of plates) Object.assign(plate, scene.slots[plate.slot]);
  },

  move({ scene, score, rounds, over }, dt) {
    if (!over) scene.open = lerp(scene.open, score / rounds, Math.min(1, 6 * dt));
    for (const plate of scene.plates) plate.press = decay(plate.press, dt, 5);
    for (const drop of scene.rain) {
      drop.dy += drop.falls * dt;
      drop.left -= dt;
    }
    scene.rain = scene.rain.filter(({ left }) => left > 0);
  },

  lasts: ({ scene }) => scene.rain.length > 0,

  step(game, dt) {
    const { scene, stage } = game;
    scene.shifted += dt;
    for (const plate of scene.plates) {
      const slot = scene.slots[plate.slot]!;
      const ease = Math.min(1, 12 * dt);
      Object.assign(plate, { x: lerp(plate.x, slot.x, ease), y: lerp(plate.y, slot.y, ease) });
    }
    const { pulse } = scene;
    if (pulse) {
      pulse.t += dt;
      if (pulse.t >= PULSE && game.open) crack(game, pulse.plate);
      return;
    }
    if (!game.open || isThinking(game)) return;
    if (stage >= 2) scene.shiftsIn -= dt;
    if (scene.shiftsIn <= 0) changePlaces(game);
    if (stage >= 4) scrambleOn(game, dt);
  },

  choose({ scene }, index) {
    const plate = scene.plates[index];
    if (!plate || scene.pulse || scene.shifted < MOVING) return;
    plate.press = 1;
    scene.pulse = { plate, t: 0 };
    sfx.whoosh();
  },
};
