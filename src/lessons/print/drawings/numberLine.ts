import { clamp } from "../../../core/numbers.ts";
import { scaleOf, valuesFrom } from "../../../questions/interactions/graph/scale.ts";
import { numberOf, textList } from "../../../questions/interactions/payload.ts";
import { textOf } from "../../../questions/marking/fields.ts";
import { axisNumber, roundStep } from "../../../questions/visuals/plotArea.ts";
import { textWidth } from "../../../questions/visuals/texts.ts";
import { drawing, INK, line, MOST_MARKS, polygon, words } from "./ink.ts";
import type { PaperPicture } from "./types.ts";

const [LEFT, WIDTH, LINE] = [26, 388, 44];
const SIZE = 11;
const MOST_STEPS = 24;

export const numberLine: PaperPicture = ({ min, max, step, mark }) => {
  const [start, end] = [numberOf(min), numberOf(max)];
  if (Number.isNaN(start + end)) return null;
  const span = end - start || 1;
  const at = (value: number) => LEFT + WIDTH * clamp((value - start) / span, 0, 1);
  const length = Math.abs(span);
  const asked = numberOf(step);
  const each = asked > 0 && length / asked <= MOST_STEPS + 1e-6 ? asked : roundStep(length, 10);
  const ticks = Array.from(
    { length: Math.floor(length / each + 1e-6) + 1 },
    (_, k) => start + Math.sign(span) * k * each,
  );
  const widest = Math.max(...ticks.map((value) => textWidth(axisNumber(value), SIZE)));
  const every = Math.ceil((widest + 4) / ((WIDTH * each) / length));
  const marked = numberOf(mark);
  const x = at(marked);
  return drawing(
    { w: LEFT + WIDTH + LEFT, h: 74, label: "Number line" },
    line(
      [
        [LEFT, LINE],
        [LEFT + WIDTH, LINE],
      ],
      { width: 2 },
    ),
    ticks.map((value) =>
      line([
        [at(value), LINE - 6],
        [at(value), LINE + 6],
      ]),
    ),
    ticks.flatMap((value, k) =>
      k % every === 0 ? words([at(value), LINE + 18], axisNumber(value), { size: SIZE }) : [],
    ),
    Number.isNaN(marked)
      ? []
      : [
          polygon(
            [
              [x - 7, LINE - 17],
              [x + 7, LINE - 17],
              [x, LINE - 3],
            ],
            INK,
          ),
          words([x, LINE - 28], axisNumber(marked), { size: 14, weight: 800 }),
        ],
  );
};

/** With more steps than this, only the marked ones have their value: the others are read off. */
const MOST_VALUES = 11;

/** A line to mark an answer on, with the ticks that the app's line has. */
export const openNumberLine: PaperPicture = (params) => {
  const [min, max, step] = [numberOf(params.min), numberOf(params.max), numberOf(params.step)];
  const steps = (max - min) / step;
  if (!(step > 0 && steps > 0 && steps < MOST_MARKS)) return null;
  const scale = scaleOf({ min, max, step }, LEFT, LEFT + WIDTH);
  const ticks = valuesFrom(min, { min, max, step });
  const marks = textList(params.marks).map(Number);
  const hasValue = (value: number) =>
    ticks.length <= MOST_VALUES || marks.some((mark) => Math.abs(mark - value) < 1e-6);
  return drawing(
    { w: LEFT + WIDTH + LEFT, h: 74, label: "Number line" },
    words([0, 10], textOf(params.leftLabel), { anchor: "start" }),
    words([LEFT + WIDTH + LEFT, 10], textOf(params.rightLabel), { anchor: "end" }),
    line(
      [
        [LEFT, LINE],
        [LEFT + WIDTH, LINE],
      ],
      { width: 2 },
    ),
    ticks.map((value) => {
      const [x, reach] = [scale.at(value), hasValue(value) ? 8 : 5];
      return line([
        [x, LINE - reach],
        [x, LINE + reach],
      ]);
    }),
    ticks.filter(hasValue).map((value) => words([scale.at(value), LINE + 20], axisNumber(value))),
  );
};
