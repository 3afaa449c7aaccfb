import { COLORS } from "../../../core/design/tokens.ts";
import { ClockFace } from "../../../core/figure/ClockFace.tsx";
import { handsAt } from "../../../core/figure/clockHands.ts";
import { pick, randInt, shuffle } from "../../../core/random.ts";
import type { Draw, PictureProps, Question, QuestionDrill } from "../types.ts";
import { timeInWords } from "./timeTexts.ts";

interface ClockTask extends Question {
  h: number;
  m: number;
}

/** The minutes that the hands point at are multiples of this. */
const MINUTE_STEPS = [30, 15, 5, 5];

function clockTask({ tier, random }: Draw): ClockTask {
  const step = MINUTE_STEPS[tier - 1] ?? 1;
  const minutes = Array.from({ length: 60 / step }, (_, i) => i * step);
  const time = () => ({ h: randInt(1, 12, random), m: pick(minutes, random) });
  const { h, m } = time();
  const right = timeInWords(h, m);
  const options = new Set([right]);
  while (options.size < 4) {
    const other = time();
    options.add(timeInWords(other.h, other.m));
  }
  return {
    h,
    m,
    hint: {
      label: "🔊 hear a hint",
      says: "Look at where the short hand and the long hand point, then pick the time.",
    },
    answer: { by: "choosing", right, from: shuffle([...options], random), fontSize: 17 },
  };
}

function markOf(minute: number) {
  if (minute % 5 !== 0) return null;
  return { from: 39, to: 44, width: minute % 15 === 0 ? 2.5 : 1.2, colour: COLORS.text };
}

function Clock({ question }: PictureProps<ClockTask>) {
  const { hour, minute } = handsAt(question);
  return (
    <svg
      viewBox="0 0 100 100"
      role="img"
      aria-label="A clock face with a short and a long hand"
      style={{ display: "block", width: 200, margin: "0 auto 14px" }}
    >
      <ClockFace
        centre={50}
        radius={47}
        fill={COLORS.surface}
        rim={COLORS.primary}
        numbers={{ distance: 32, size: 7.5, colour: COLORS.text }}
        markOf={markOf}
        hands={[
          { degrees: hour, length: 24, width: 4, colour: COLORS.text },
          { degrees: minute, length: 34, width: 2.6, colour: COLORS.primary },
        ]}
        hub={{ radius: 3, colour: COLORS.text }}
      />
    </svg>
  );
}

export const clockMatch: QuestionDrill<ClockTask> = {
  length: { rounds: 8, base: 6 },
  delay: 700,
  tones: { right: [740, 70], wrong: [200, 130] },
  ruleSentence: "Read the clock and pick the time in words. Score {target}/{rounds} to level up!",
  header: ["Score {score}", "*Q {round}/{rounds}*"],
  feedbackBorder: false,
  scoreStyle: "inline",
  ask: clockTask,
  Picture: Clock,
};
