import type { SpaceTask } from "../frame/tasks.ts";
import { type Fraction, isEqual, type Lit, lengthOf } from "./fraction.ts";

interface Wall {
  lit: Lit;
  /** The fractions on the number line, the latest at the end. */
  placed: readonly Fraction[];
}

const light =
  (top: number, bottom: number, hint: string) =>
  ({ lit }: Wall): true | string => {
    if (lit.top === 0) return "No brick is lit.";
    if (isEqual(lit, { top, bottom })) return true;
    const isLonger = lengthOf(lit) > top / bottom;
    return `That is too ${isLonger ? "long" : "short"}. ${hint}`;
  };

/** Looks at the fraction that was placed last. */
const place =
  (check: (value: number, fraction: Fraction) => true | string) =>
  ({ placed }: Wall): true | string => {
    const last = placed.at(-1);
    if (!last) return "Type a fraction and press Place.";
    if (!last.words.includes("/"))
      return "Write it as a fraction, with a line between two numbers.";
    return check(lengthOf(last), last);
  };

const between = (low: [number, number], high: [number, number]) =>
  place((value) => {
    if (value <= low[0] / low[1]) return `It is not more than ${low.join("/")}.`;
    return value < high[0] / high[1] || `It is not less than ${high.join("/")}.`;
  });

export const TASKS: readonly SpaceTask<Wall>[] = [
  {
    prompt: "Light bricks that are together as long as a half, but not the half itself.",
    check(wall) {
      const isHalf = light(1, 2, "Compare it with the half.")(wall);
      return isHalf === true && wall.lit.bottom === 2 ? "Take smaller bricks." : isHalf;
    },
  },
  {
    prompt: "How many twelfths are as long as two thirds? Light them in the lowest row.",
    check: (wall) =>
      wall.lit.bottom === 12
        ? light(2, 3, "Look where the second third ends.")(wall)
        : "Press a brick of the lowest row.",
  },
  {
    prompt: "Place a fraction on the line that is more than 1/4 and less than 1/2.",
    check: between([1, 4], [1, 2]),
  },
  {
    prompt: "How long are a half and a quarter together? Light it in one row.",
    check: light(3, 4, "How many quarters is a half?"),
  },
  {
    prompt: "Write 0.6 as a fraction, and place it.",
    check: place((_, fraction) => isEqual(fraction, { top: 6, bottom: 10 }) || "That is not 0.6."),
  },
  {
    prompt: "Place one and a half, written in quarters.",
    check: place((value, { words }) => {
      if (!words.endsWith("/4")) return "Quarters have a 4 below the line.";
      return value === 1.5 || "That is not one and a half.";
    }),
  },
  {
    prompt: "How long are a third and a quarter together? Light it in one row.",
    check: light(7, 12, "Which row can show both thirds and quarters?"),
  },
  {
    prompt: "Place three different fractions that all stand on the same spot.",
    check: ({ placed }) =>
      placed.some((one) => placed.filter((other) => isEqual(one, other)).length >= 3) ||
      "Multiply top and bottom by the same number: the spot stays the same.",
  },
  {
    prompt: "Take a quarter away from two thirds. Light what is left.",
    check: light(5, 12, "Write both in twelfths."),
  },
  {
    prompt: "Place a fraction that lies between 3/5 and 2/3.",
    check: between([3, 5], [2, 3]),
  },
];
