import { expect, test } from "vitest";
import { padShortForm } from "../../arcade/feed/arcadeQuestion.ts";
import { CAST } from "../../toyworld/cast/cast.ts";
import { ALL_MECHANICS, type Child, playGame } from "./children.ts";
import { makeDefend } from "./defend.ts";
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

test.each([
  ["What is the 3 worth in 837?", false],
  ["Shade the answer: 40 − 10", false],
  ["What is 81 to the power 3/4?", false],
  ["Which is even?", false],
  ["What is 6 × 5?", true],
  ["6 × 5 = ?", true],
  ["Half of sixty?", true],
])("only who can be read is hit from afar: %s", (prompt, isHit) => {
  const asked = ["What is the 4 worth in 432?", prompt].map((one) => ({
    q: padShortForm(one),
    ans: one === prompt ? "30" : "400",
    full: { prompt: one, opts: ["30", "400"], ans: one === prompt ? "30" : "400" },
  }));
  const heard: unknown[] = [];
  const [theme] = CAST;
  const game = makeDefend(
    {
      theme: theme!,
      story: theme!.story,
      random: () => 0.5,
      particles: { burst() {}, draw() {} },
      camera: { kick() {} },
      size: () => ({ W: 320, H: 450, top: 28 }),
      nextQuestion: () => asked[0]!.full,
      nextPadQuestion: () => asked.shift()!,
      onResult: (ok, { prompt: answered }) => heard.push([ok, answered]),
      onTouched() {},
    },
    {},
  );
  while (asked.length > 0) game.sim(0.1);
  game.onPad("30");
  expect(heard).toEqual([isHit ? [true, prompt] : [false, "What is the 4 worth in 432?"]]);
});

test.each([260, 320, 400, 800])("on a picture %i wide no hand stands on a pad", (W) => {
  const { x, y } = handPlace(W, 450);
  const pads = [0, 1, 2].map((slot) => padPlace(slot, W, 450));
  expect(pads.filter((pad) => Math.abs(pad[0] - x) < 44 && Math.abs(pad[1] - y) < 20)).toEqual([]);
});
