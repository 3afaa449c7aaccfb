import type { SpaceTask } from "../frame/tasks.ts";
import type { Drawn } from "../turtle/drawing.ts";
import { isNear, isRegular, sidesOf } from "../turtle/shapes.ts";

/** What a program did, once it has ended. */
interface Done {
  hasEnded: boolean;
  output: string;
  drawn: readonly Drawn[];
}

const linesOf = ({ output }: Done) =>
  output
    .split("\n")
    .map((line) => line.trim())
    .filter(Boolean);
const numbersIn = (text: string) => (text.match(/-?\d+(\.\d+)?/g) ?? []).map(Number);

type Check = (done: Done) => true | string;

/** Only a program that has run to its end shows what it can do. */
const task = (prompt: string, check: Check): SpaceTask<Done> => ({
  prompt,
  check: (done) => (done.hasEnded ? check(done) : "Run your program to its end first."),
});

const countTo =
  (wanted: number[]): Check =>
  (done) => {
    const found = numbersIn(done.output);
    if (found.join() === wanted.join()) return true;
    return found.length === 0
      ? "No numbers were printed."
      : `Your program printed ${found.length} numbers, from ${found[0]} to ${found.at(-1)}.`;
  };

export const TASKS: readonly SpaceTask<Done>[] = [
  task("Print the same word three times, each on a line of its own.", (done) => {
    const lines = linesOf(done);
    if (lines.length !== 3) return `Your program printed ${lines.length} lines.`;
    return new Set(lines).size === 1 || "The three lines are not the same.";
  }),
  task("Draw a square with sides of 100.", ({ drawn }) => {
    const sides = sidesOf(drawn);
    if (!isRegular(sides, 4))
      return `A square has four equal sides. The turtle drew ${sides.length}.`;
    return isNear(sides[0]!.length, 100) || `Its sides are ${Math.round(sides[0]!.length)} long.`;
  }),
  task("Print the even numbers from 2 to 20.", countTo([2, 4, 6, 8, 10, 12, 14, 16, 18, 20])),
  task("Draw a triangle with three equal sides.", ({ drawn }) => {
    const sides = sidesOf(drawn);
    if (isRegular(sides, 3)) return true;
    return sides.length === 3
      ? "Three lines, but not a triangle with equal sides. How far must the turtle turn?"
      : `The turtle drew ${sides.length} lines.`;
  }),
  task("Add up all whole numbers from 1 to 100, and print the sum.", (done) => {
    const found = numbersIn(done.output);
    return found.at(-1) === 5050 || "The last number that was printed is not the sum.";
  }),
  task("Draw three dots or circles, each in a colour of its own.", ({ drawn }) => {
    const dots = drawn.flatMap((mark) => (mark[0] === "dot" ? [mark[6]] : []));
    const rounds = sidesOf(drawn).map(({ pen }) => pen);
    const isRound = rounds.length >= 3 * 8;
    const colours = new Set(isRound ? [...dots, ...rounds] : dots);
    return colours.size >= 3 || `The turtle made round things in ${colours.size} colours.`;
  }),
  task("Draw a star with five points, without lifting the pen.", ({ drawn }) => {
    const sides = sidesOf(drawn);
    if (isRegular(sides, 5, 2)) return true;
    return isRegular(sides, 5)
      ? "That has five corners, but no points. Turn further."
      : "A star has five equal lines. The turtle looks round twice while it draws them.";
  }),
  task(
    "Print the first ten square numbers: 1, 4, 9 and so on.",
    countTo([1, 4, 9, 16, 25, 36, 49, 64, 81, 100]),
  ),
  task("Draw at least ten squares in one picture. A loop in a loop does it.", ({ drawn }) => {
    const sides = sidesOf(drawn);
    let squares = 0;
    for (let i = 0; i + 4 <= sides.length; i++) {
      if (!isRegular(sides.slice(i, i + 4), 4)) continue;
      squares += 1;
      i += 3;
    }
    return squares >= 10 || `There are ${squares} squares.`;
  }),
  task(
    "Print all prime numbers below 50. They can be divided by 1 and themselves only.",
    countTo([2, 3, 5, 7, 11, 13, 17, 19, 23, 29, 31, 37, 41, 43, 47]),
  ),
];
