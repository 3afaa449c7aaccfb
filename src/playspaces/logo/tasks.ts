import type { SpaceTask } from "../frame/tasks.ts";
import { isNear, isRegular, type Side, sidesOf, turnOf } from "../turtle/shapes.ts";
import type { Mark } from "../turtle/types.ts";
import type { UsedWord } from "./runLogo.ts";

/** What a program did, once it has ended. */
interface Walked {
  hasEnded: boolean;
  drawn: readonly Mark[];
  used: ReadonlyMap<string, UsedWord>;
}

const task = (
  prompt: string,
  check: (sides: Side[], used: Walked["used"]) => true | string,
): SpaceTask<Walked> => ({
  prompt,
  check: ({ hasEnded, drawn, used }) =>
    hasEnded ? check(sidesOf(drawn), used) : "Run your program to its end first.",
});

/** A shape with equal sides and equal corners. */
const regular =
  (corners: number, name: string) =>
  (sides: Side[]): true | string => {
    if (isRegular(sides, corners)) return true;
    return sides.length === corners
      ? `That has ${corners} lines, but it is no ${name} yet. How far must the turtle turn?`
      : `The turtle drew ${sides.length} lines.`;
  };

/** The shapes with as many corners that were drawn one after the other. */
function regularShapes(sides: readonly Side[], corners: number): Side[][] {
  const found: Side[][] = [];
  for (let at = 0; at + corners <= sides.length; ) {
    const shape = sides.slice(at, at + corners);
    if (isRegular(shape, corners)) found.push(shape);
    at += isRegular(shape, corners) ? corners : 1;
  }
  return found;
}

/** Whether the turtle went round at the end of a line to the right, and to the left at the next. */
function isStair(sides: readonly Side[]): boolean {
  return sides.every((side, i) => {
    const next = sides[i + 1];
    if (!next) return true;
    const turn = turnOf(side, next);
    const after = sides[i + 2];
    return (
      (isNear(turn, 90) || isNear(turn, 270)) && (!after || isNear(turn + turnOf(next, after), 360))
    );
  });
}

export const TASKS: readonly SpaceTask<Walked>[] = [
  task("Draw a square with sides of 100.", (sides) => {
    const isSquare = regular(4, "square")(sides);
    const length = Math.round(sides[0]?.length ?? 0);
    return isSquare === true ? length === 100 || `Its sides are ${length} long.` : isSquare;
  }),
  task("Draw a triangle with three equal sides.", regular(3, "equal triangle")),
  task("Draw a hexagon: six equal sides and six equal corners.", regular(6, "hexagon")),
  task("Draw stairs with five steps: up, along, up, along…", (sides) => {
    if (sides.length < 10) return `Five steps have ten lines. There are ${sides.length}.`;
    return isStair(sides) || "Each corner is a right angle, once to the right, once to the left.";
  }),
  task("Draw two squares that don't touch. Lift the pen between them.", (sides) => {
    const squares = regularShapes(sides, 4);
    if (squares.length !== 2 || sides.length !== 8)
      return `There are ${squares.length} squares and ${sides.length} lines.`;
    const [a, b] = squares.map((square) => ({
      x: square.map(({ from }) => from[0]),
      y: square.map(({ from }) => from[1]),
    })) as [Record<"x" | "y", number[]>, Record<"x" | "y", number[]>];
    const isApart = (["x", "y"] as const).some(
      (axis) =>
        Math.max(...a[axis]) < Math.min(...b[axis]) || Math.max(...b[axis]) < Math.min(...a[axis]),
    );
    return isApart || "They touch. Walk further with the pen up.";
  }),
  task(
    "Teach the turtle a word with an input, such as “square :size”. Draw three squares of different sizes with it.",
    (sides, used) => {
      const sizes = new Set(regularShapes(sides, 4).map(([side]) => Math.round(side?.length ?? 0)));
      if (![...used.values()].some(({ inputs }) => inputs > 0))
        return "The program uses no word of yours that has an input.";
      return sizes.size >= 3 || `There are squares in ${sizes.size} sizes.`;
    },
  ),
  task("Draw a star with five points, without lifting the pen.", (sides) => {
    if (isRegular(sides, 5, 2)) return true;
    return isRegular(sides, 5)
      ? "That has five corners, but no points. Turn further."
      : "A star has five equal lines. The turtle looks round twice while it draws them.";
  }),
  task("Draw a spiral of at least 20 lines, each longer than the one before.", (sides) => {
    const longer = sides.findIndex((side, i) => i > 0 && side.length <= sides[i - 1]!.length);
    if (longer > 0) return `Line ${longer + 1} is not longer than the one before.`;
    return sides.length >= 20 || `There are ${sides.length} lines.`;
  }),
  task(
    "Draw a tree: a word that draws a branch and calls itself for the smaller ones. 30 lines or more.",
    (sides, used) => {
      if (![...used.values()].some(({ callsItself }) => callsItself))
        return "No word of yours calls itself yet.";
      const starts = new Map<string, Set<number>>();
      for (const { from, heading } of sides) {
        const place = from.map(Math.round).join();
        starts.set(place, (starts.get(place) ?? new Set()).add(Math.round(heading)));
      }
      const forks = [...starts.values()].filter((headings) => headings.size > 1).length;
      if (forks < 7) return `There are ${forks} places where it forks.`;
      return sides.length >= 30 || `There are ${sides.length} lines.`;
    },
  ),
];
