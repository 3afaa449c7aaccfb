import { makeSpring, type Spring } from "../../core/canvas/spring.ts";
import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import type {
  AnswerMechanic,
  MechanicArgs,
  Rules,
  StoryEnding,
  StoryMechanicContext,
} from "./types.ts";

/** Somebody who goes up a step with each right answer, and down with each wrong one. */
export interface Ascent {
  steps: number;
  height: number;
  /** Where it is drawn: it follows `height`. */
  shown: Spring;
  answered: number;
}

interface Way {
  steps: number;
  spring: Spring;
  pill: string;
  body: string;
  emoji: string;
}

function makeAscent(context: StoryMechanicContext, way: Way): Rules<Ascent, AnswerMechanic> {
  const { steps, spring, pill, body, emoji } = way;
  const ascent: Ascent = { steps, height: 0, shown: spring, answered: 0 };
  let right = 0;
  let ending: StoryEnding | null = null;
  return {
    state: ascent,
    sim: (dt) => void spring.step(dt),
    onAnswer(ok) {
      if (ending) return;
      ascent.answered += 1;
      if (ok) {
        right += 1;
        ascent.height += 1;
        arcadeSfx.hit(right);
        context.camera.kick(4);
      } else {
        ascent.height = Math.max(0, ascent.height - 1);
        arcadeSfx.miss();
      }
      spring.set(ascent.height);
      if (ascent.height < steps) return;
      ending = { title: context.story.win, body: `${right}/${ascent.answered} — ${body}.`, emoji };
      arcadeSfx.fanfare();
    },
    hud: () => [`${pill} ${ascent.height}/${steps}`],
    // The last step is seen before the card lies over it.
    done: () => (ending && Math.abs(spring.v - steps) < 0.08 ? ending : null),
  };
}

export const makeClimb = (context: StoryMechanicContext, { rungs = 10 }: MechanicArgs) =>
  makeAscent(context, {
    steps: rungs,
    spring: makeSpring(0, 60, 10),
    pill: "height",
    body: "to the very top",
    emoji: "🗼",
  });

export const makeBalloon = (context: StoryMechanicContext, { target = 8 }: MechanicArgs) =>
  makeAscent(context, {
    steps: target,
    spring: makeSpring(0, 40, 9),
    pill: "altitude",
    body: "above the clouds",
    emoji: "🎈",
  });
