import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { onStage, type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { clamp, lerp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import { answersFor, firstPick, POWER, placesIn } from "./choosing.ts";

export interface Creature extends Choice, Spot {
  /** Which place it spins in from, and for how many seconds it still does. */
  from: number;
  spin: number;
  phase: number;
}

export interface MorphScene {
  creatures: Creature[];
  places: Spot[];
  /** The creature into which the hero changes, how far it has, from 0 to 1, and the seconds after that. */
  shift: { into: Creature; done: number; after: number } | null;
}

type MorphGame = Game<MorphScene>;

export const HOME = { x: 240, y: 286 };
export const LABEL: LabelBox = { ...ANSWER_BOX, most: 108 };
/** How many points a creature stands above its word, and how large its frame is. */
export const BODY_UP = 49;
export const FRAME = 60;
const SPINS = 0.6;

/** At the highest stages a word now and then hides, but not before it was read once. */
export const isMasked = (game: MorphGame, { phase }: Creature) =>
  game.stage >= 4 &&
  game.scene.shift === null &&
  !isThinking(game) &&
  (game.t * (0.26 + 0.03 * game.tier) * game.speed + phase) % 1 > 0.72;

function arrive(game: MorphGame, into: Creature): void {
  const { parts, theme } = game;
  const { x, correct } = into;
  const y = into.y - unitsDown(BODY_UP);
  if (correct) parts.burst(x, y, theme.burst, 16);
  else sfx.thud();
  parts.emoji(x, y - unitsDown(20), correct ? "⭐" : "💫", correct ? 3 : 2);
  firstPick(game, into);
}

/** The hero changes into the creature that holds an answer, and leaps to it. */
export const morph: Mechanic<MorphScene> = {
  ...POWER,
  waits: true,
  pause: 1,

  start: () => ({ creatures: [], places: [], shift: null }),

  deal(game) {
    const { scene, stage } = game;
    const answers = answersFor(game);
    const from = shuffled(answers.map((_, k) => k));
    scene.creatures = answers.map((choice, k) => ({
      ...choice,
      x: 0,
      y: 0,
      from: from[k]!,
      spin: stage >= 2 ? 0.55 + 0.05 * k : 0,
      phase: randRange(0, 1),
    }));
    scene.shift = null;
  },

  arrange(game) {
    const { scene } = game;
    const { creatures } = scene;
    const frame = onStage({ w: FRAME + 8, h: BODY_UP + FRAME / 2 });
    const rooms = creatures.map(({ o }) => {
      const { w, h } = labelRoom(o, LABEL);
      return { w: Math.max(w, frame.w), h: frame.h + h / 2 };
    });
    const step = 340 / Math.max(1, placesIn(game) - 1);
    const wanted = creatures.map((_, k) => ({ x: 70 + step * k, y: 190 }));
    scene.places = lineUp(wanted, rooms, { rise: 0.75, clear: 10 });
    creatures.forEach((creature, k) => void Object.assign(creature, scene.places[k]));
  },

  step(game, dt) {
    const { scene, tier, speed } = game;
    scene.creatures.forEach((creature, k) => {
      creature.spin = decay(creature.spin, dt, 1);
      const [to, from] = [scene.places[k]!, scene.places[creature.from]!];
      const way = clamp(creature.spin / SPINS, 0, 1);
      creature.x = lerp(to.x, from.x, way);
      creature.y = lerp(to.y, from.y, way);
    });
    const { shift } = scene;
    if (!shift) return;
    if (shift.done >= 1) {
      shift.after += dt;
      return;
    }
    shift.done += (dt * speed * (1 + 0.03 * (tier - 1))) / 0.7;
    if (shift.done >= 1) arrive(game, shift.into);
  },

  choose({ scene }, index) {
    const into = scene.creatures[index];
    if (!into || scene.shift || into.spin > 0.1) return;
    scene.shift = { into, done: 0, after: 0 };
    sfx.whoosh();
  },
};
