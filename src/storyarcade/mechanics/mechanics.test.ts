import { expect, test } from "vitest";
import { ALL_MECHANICS, type Child, playGame } from "./children.ts";
import { handPlace, padPlace } from "./hop.ts";
import type { MechanicId } from "./mechanics.ts";

const GAMES = 30;
/** Who sleeps does the same in every game. */
const NIGHTS = 5;

const winsOf = (id: MechanicId, child: Child, most: number, length = GAMES) =>
  Array.from({ length }, (_, n) => playGame(id, child, most, 7919 * (n + 1))).filter(
    ({ isWon }) => isWon,
  ).length / length;

test("who knows the answers wins every kind of game, who presses anything or sleeps does not", () => {
  for (const id of ALL_MECHANICS) {
    const isEndless = id.startsWith("defend");
    const wins = {
      thinks: winsOf(id, { thinks: 5 }, 240),
      hammers: winsOf(id, {}, 120),
      sleeps: winsOf(id, { sleeps: true }, 120, NIGHTS),
    };
    const asHoped = (isEndless || wins.thinks > 0.9) && wins.hammers < 0.1 && wins.sleeps === 0;
    expect(asHoped, `${id}: ${JSON.stringify(wins)}`).toBe(true);
  }
});

test("a shield lasts three waves for who thinks, and never the first for who hammers", () => {
  const waves = (child: Child) =>
    Array.from({ length: GAMES }, (_, n) => playGame("defend-city", child, 600, n + 1))
      .map(({ pills }) => Number(pills[0]!.split(" ")[1]))
      .sort((a, b) => a - b);
  expect(waves({ thinks: 5 })[GAMES / 2]).toBeGreaterThanOrEqual(3);
  expect(waves({}).at(-1)).toBe(1);
});

test.each([260, 320, 400, 800])("on a picture %i wide no hand stands on a pad", (W) => {
  const { x, y } = handPlace(W, 450);
  const pads = [0, 1, 2].map((slot) => padPlace(slot, W, 450));
  expect(pads.filter((pad) => Math.abs(pad[0] - x) < 44 && Math.abs(pad[1] - y) < 20)).toEqual([]);
});
