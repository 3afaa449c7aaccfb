import { pick, type Random, randInt } from "../../core/random.ts";
import { colourOf, type LogoTurtle } from "./turtle.ts";
import {
  type Inputs,
  isSame,
  joined,
  LogoError,
  LogoList,
  numberIn,
  shownIn,
  textOf,
  type Value,
} from "./values.ts";

/** What words work with. */
export interface Desk {
  turtle: LogoTurtle;
  random: Random;
  print(text: string): void;
}

interface Word {
  inputs: number;
  /** Takes any number of inputs in round brackets: (sum 1 2 3). */
  takesMore: boolean;
  // biome-ignore lint/suspicious/noConfusingVoidType: a word that moves the turtle gives no value
  run(inputs: Inputs, desk: Desk): Value | void;
}

type Row = [names: string, inputs: number, run: Word["run"]];

const degrees = (radians: number) => (radians * 180) / Math.PI;
const radians = (angle: number) => (angle * Math.PI) / 180;

function divided(over: number, under: number): number {
  if (under === 0) throw new LogoError("Nothing can be divided by 0.");
  return over / under;
}

const remainder = (a: number, b: number) => a - b * Math.trunc(divided(a, b));

/** Part of a word or a list, as a word or a list. */
function part(inputs: Inputs, from: number, to?: number): Value {
  const parts = inputs.parts(0).slice(from, to);
  return inputs.value(0) instanceof LogoList ? new LogoList(parts) : parts.join("");
}

const itemsIn = (value: Value) => (value instanceof LogoList ? value.items : [value]);

const MOVES: Row[] = [
  ["forward fd", 1, (given, { turtle }) => turtle.forward(given.number(0))],
  ["back bk backward", 1, (given, { turtle }) => turtle.forward(-given.number(0))],
  ["right rt", 1, (given, { turtle }) => turtle.turnTo(turtle.heading + given.number(0))],
  ["left lt", 1, (given, { turtle }) => turtle.turnTo(turtle.heading - given.number(0))],
  ["setheading seth", 1, (given, { turtle }) => turtle.turnTo(given.number(0))],
  ["setxy", 2, (given, { turtle }) => turtle.goTo(given.number(0), given.number(1))],
  ["setx", 1, (given, { turtle }) => turtle.goTo(given.number(0), turtle.y)],
  ["sety", 1, (given, { turtle }) => turtle.goTo(turtle.x, given.number(0))],
  ["arc", 2, (given, { turtle }) => turtle.arc(given.number(0), given.number(1))],
  ["circle", 1, (given, { turtle }) => turtle.arc(360, given.number(0))],
  [
    "home",
    0,
    (_, { turtle }) => {
      turtle.goTo(0, 0);
      turtle.turnTo(0);
    },
  ],
  [
    "clearscreen cs",
    0,
    (_, { turtle }) => {
      const { isDown } = turtle;
      turtle.isDown = false;
      turtle.goTo(0, 0);
      turtle.isDown = isDown;
      turtle.turnTo(0);
      turtle.wipe();
    },
  ],
  ["clean", 0, (_, { turtle }) => turtle.wipe()],
  ["xcor", 0, (_, { turtle }) => turtle.x],
  ["ycor", 0, (_, { turtle }) => turtle.y],
  ["heading", 0, (_, { turtle }) => turtle.heading],
];

const PENS: Row[] = [
  ["penup pu", 0, (_, { turtle }) => turtle.change({ isDown: false })],
  ["pendown pd", 0, (_, { turtle }) => turtle.change({ isDown: true })],
  ["hideturtle ht", 0, (_, { turtle }) => turtle.change({ isVisible: false })],
  ["showturtle st", 0, (_, { turtle }) => turtle.change({ isVisible: true })],
  [
    "setpencolor setpencolour setpc setcolor setcolour",
    1,
    (given, { turtle }) => turtle.change({ colour: colourOf(textOf(given.value(0))) }),
  ],
  [
    "setpensize setwidth",
    1,
    (given, { turtle }) => turtle.change({ width: Math.min(100, Math.max(0.5, given.number(0))) }),
  ],
  [
    "setbackground setbg",
    1,
    (given, { turtle }) => turtle.paintGround(colourOf(textOf(given.value(0)))),
  ],
  ["label", 1, (given, { turtle }) => turtle.write(textOf(given.value(0)))],
];

const NUMBERS: Row[] = [
  ["sum +", 2, (given) => given.numbers().reduce((a, b) => a + b, 0)],
  ["product +", 2, (given) => given.numbers().reduce((a, b) => a * b, 1)],
  ["difference", 2, (given) => given.number(0) - given.number(1)],
  ["quotient", 2, (given) => divided(given.number(0), given.number(1))],
  ["remainder", 2, (given) => remainder(given.number(0), given.number(1))],
  [
    "modulo",
    2,
    (given) => {
      const [a, b] = [given.number(0), given.number(1)];
      return a - b * Math.floor(divided(a, b));
    },
  ],
  ["minus", 1, (given) => -given.number(0)],
  ["abs", 1, (given) => Math.abs(given.number(0))],
  ["int", 1, (given) => Math.trunc(given.number(0))],
  ["round", 1, (given) => Math.round(given.number(0))],
  ["power", 2, (given) => finite(given.number(0) ** given.number(1))],
  ["sqrt", 1, (given) => finite(Math.sqrt(given.number(0)))],
  ["sin", 1, (given) => Math.sin(radians(given.number(0)))],
  ["cos", 1, (given) => Math.cos(radians(given.number(0)))],
  ["tan", 1, (given) => Math.tan(radians(given.number(0)))],
  ["arctan", 1, (given) => degrees(Math.atan(given.number(0)))],
  [
    "random",
    1,
    (given, { random }) => randInt(0, Math.max(1, Math.trunc(given.number(0))) - 1, random),
  ],
];

function finite(result: number): number {
  if (Number.isFinite(result)) return result;
  throw new LogoError("There is no such number.");
}

const TRUTHS: Row[] = [
  ["true", 0, () => true],
  ["false", 0, () => false],
  ["and +", 2, (given) => given.all.every((_, i) => given.truth(i))],
  ["or +", 2, (given) => given.all.some((_, i) => given.truth(i))],
  ["not", 1, (given) => !given.truth(0)],
  ["equal? equalp", 2, (given) => isSame(given.value(0), given.value(1))],
  ["less? lessp", 2, (given) => given.number(0) < given.number(1)],
  ["greater? greaterp", 2, (given) => given.number(0) > given.number(1)],
  ["number? numberp", 1, (given) => !Number.isNaN(numberIn(given.value(0)))],
  ["empty? emptyp", 1, (given) => given.parts(0, 0).length === 0],
  ["member? memberp", 2, (given) => given.parts(1, 0).some((item) => isSame(item, given.value(0)))],
];

const TEXTS: Row[] = [
  ["print pr +", 1, (given, desk) => desk.print(`${given.all.map(textOf).join(" ")}\n`)],
  ["show +", 1, (given, desk) => desk.print(`${given.all.map(shownIn).join(" ")}\n`)],
  ["type +", 1, (given, desk) => desk.print(given.all.map(textOf).join(""))],
  ["word +", 2, (given) => joined(given.all)],
  ["sentence se +", 2, (given) => new LogoList(given.all.flatMap(itemsIn))],
  ["list +", 2, (given) => new LogoList(given.all)],
  ["fput", 2, (given) => new LogoList([given.value(0), ...given.list(1).items])],
  ["lput", 2, (given) => new LogoList([...given.list(1).items, given.value(0)])],
  ["first", 1, (given) => given.parts(0)[0]],
  ["last", 1, (given) => given.parts(0).at(-1)],
  ["butfirst bf", 1, (given) => part(given, 1)],
  ["butlast bl", 1, (given) => part(given, 0, -1)],
  ["count", 1, (given) => given.parts(0, 0).length],
  ["pick", 1, (given, { random }) => pick(given.parts(0), random)],
  [
    "item",
    2,
    (given) => {
      const found = given.parts(1)[given.number(0) - 1];
      if (found !== undefined) return found;
      throw new LogoError(`${shownIn(given.value(1))} has no item ${given.number(0)}.`);
    },
  ],
];

/** All words but those that run commands of others. */
export const WORDS: ReadonlyMap<string, Word> = new Map(
  [...MOVES, ...PENS, ...NUMBERS, ...TRUTHS, ...TEXTS].flatMap(([names, inputs, run]) => {
    const takesMore = names.endsWith(" +");
    return names
      .replace(" +", "")
      .split(" ")
      .map((name): [string, Word] => [name, { inputs, takesMore, run }]);
  }),
);
