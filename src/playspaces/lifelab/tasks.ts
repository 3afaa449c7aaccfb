import type { SpaceTask } from "../frame/tasks.ts";
import { countOf, type Destiny, destinyOf, groupsOf } from "./destiny.ts";
import { PATTERNS } from "./patterns.ts";
import { livingCells, makeWorld, RULES, type RuleName, step, type World } from "./world.ts";

interface LifeState {
  rule: RuleName;
  /** What the child set down last, before time went on. */
  seed: World;
  now: World;
}

function tell(destiny: Destiny): string {
  switch (destiny.kind) {
    case "empty":
      return "There is nothing on the grid yet.";
    case "dies":
      return `What you set down is gone after ${destiny.after === 1 ? "1 generation" : `${destiny.after} generations`}.`;
    case "returns":
      return destiny.period === 1
        ? "What you set down never changes."
        : `What you set down looks the same again after ${destiny.period} generations.`;
    case "flies":
      return "What you set down flies away.";
    case "restless":
      return "What you set down becomes something else. Clear the grid and try fewer cells.";
  }
}

const LIFE_FIRST = "Go back to the rules of Life.";

/** Asks for what becomes of the cells that were set down, by the rules of Life. */
const becomes =
  (isRight: (destiny: Destiny) => boolean) =>
  ({ rule, seed }: LifeState): true | string => {
    if (rule !== "life") return LIFE_FIRST;
    const destiny = destinyOf(seed, RULES.life);
    return isRight(destiny) || tell(destiny);
  };

const COPIES = 4;
/** After so many generations the copier is whole again. */
const COPYING = 12;

export const TASKS: readonly SpaceTask<LifeState>[] = [
  {
    prompt: "Clear the grid. Then paint a few cells that never change, however long time goes on.",
    check: becomes((destiny) => destiny.kind === "returns" && destiny.period === 1),
  },
  {
    prompt: "Paint cells that blink: they change, and then look the same again in the same place.",
    check: becomes((destiny) => destiny.kind === "returns" && destiny.period > 1),
  },
  {
    prompt: "Set down something that flies over the grid and keeps its shape, and nothing else.",
    check: becomes(({ kind }) => kind === "flies"),
  },
  {
    prompt: "Change to the rules of Maze, and let a labyrinth of 400 living cells grow.",
    check({ rule, now }) {
      if (rule !== "maze") return "These are not the rules of Maze.";
      const count = livingCells(now).length;
      return count >= 400 || `There are ${count} living cells so far.`;
    },
  },
  {
    prompt: "By the rules of Life: set down something that looks the same every 3 generations.",
    check: becomes((destiny) => destiny.kind === "returns" && destiny.period === 3),
  },
  {
    prompt:
      "Paint cells that live for exactly 5 generations: after the fifth step the grid is empty. A slanting line is a good start.",
    check: becomes((destiny) => destiny.kind === "dies" && destiny.after === 5),
  },
  {
    prompt:
      "In HighLife the copier makes copies of itself. Set one down, and let time run until there are 4 of it.",
    check({ rule, now }) {
      if (rule !== "highlife") return "These are not the rules of HighLife.";
      let world = now;
      let most = 0;
      for (let i = 0; i < COPYING; i++) {
        most = Math.max(most, countOf(world, PATTERNS.replicator.cells));
        world = step(world, RULES.highlife);
      }
      return most >= COPIES || `There ${most === 1 ? "is" : "are"} ${most} of it now.`;
    },
  },
  {
    prompt:
      "Paint at most 6 cells that are still not at rest after 100 generations of Life. Acorns are too large.",
    check({ rule, seed }) {
      if (rule !== "life") return LIFE_FIRST;
      const count = livingCells(seed).length;
      if (count === 0 || count > 6) return `You have set down ${count} cells.`;
      let world = seed;
      for (let i = 0; i < 100; i++) world = step(world, RULES.life);
      // What blinks looks the same again within a few generations.
      return destinyOf(world, RULES.life, 15).kind === "restless" || "By then nothing new happens.";
    },
  },
  {
    prompt:
      "Let gliders crash so that nothing is left of them. Turn them, or switch on the mirror, and try different places.",
    check({ rule, seed }) {
      if (rule !== "life") return LIFE_FIRST;
      const flyers = groupsOf(seed);
      const areGliders = flyers.every(
        (cells) =>
          cells.length === 5 &&
          destinyOf(makeWorld(seed.width, seed.height, cells), RULES.life, 4).kind === "flies",
      );
      if (flyers.length < 2 || !areGliders)
        return "Start with two gliders or more, apart from each other, and nothing else.";
      let world = seed;
      for (let i = 0; i < 250; i++) {
        world = step(world, RULES.life);
        const living = livingCells(world);
        if (living.length === 0) return true;
        if (living.some(([x, y]) => x < 0 || y < 0 || x >= seed.width || y >= seed.height))
          return "Something flew off the grid.";
      }
      return "They crash, but something is left.";
    },
  },
];
