import { expect, test } from "vitest";
import type { FrameQuestion } from "../core/frameMessages.ts";
import { mechanicRegistry } from "../forge/registry.ts";
import { HERO_POWERS, INSTRUMENT_CATEGORIES } from "../town/data/heroes.ts";
import { HERO_GAMES } from "./heroGames.ts";
import { asLettered, letterSource } from "./heroQuestions.ts";

test("every dojo and every workshop has a game of its own", () => {
  const wanted = [...HERO_POWERS, ...INSTRUMENT_CATEGORIES];
  expect([...HERO_GAMES].map(([id, { title }]) => [id, title])).toEqual(
    wanted.map(({ game, gameName }) => [game, gameName]),
  );
  const played = [...HERO_GAMES.values()].map(({ plays }) => plays);
  expect(new Set(played).size).toBe(wanted.length);
  expect(played.filter((id) => !mechanicRegistry[id])).toEqual([]);
});

const question = (prompt: string, ans = "200"): FrameQuestion => {
  return { prompt, opts: ["150", "180", "225", "200"], ans };
};

test("letters stand for what is shown, also where a game has room for three", () => {
  expect(asLettered(question("4/5 of 250?"), 4)).toMatchObject({ right: 3 });
  expect(asLettered(question("4/5 of 250?"), 3)).toMatchObject({
    opts: ["150", "180", "200"],
    right: 2,
  });
  const lettered = { ...question("?", "B"), opts: ["A", "B"], optsFull: ["a cat", "a dog"] };
  expect(asLettered(lettered, 4)).toMatchObject({ opts: ["a cat", "a dog"], right: 1 });
});

test("an answer is told once, and looked at before the next question comes", () => {
  const stock = [question("one"), question("two")];
  const told: [string, boolean][] = [];
  let now = 0;
  const line = {
    nextQuestion: () => stock.shift() ?? null,
    report: ({ prompt }: { prompt: string }, ok: boolean) => void told.push([prompt, ok]),
  };
  const source = letterSource(line, { pieces: 4, now: () => now });
  expect(source.isReady()).toBe(true);
  const first = source.gen();
  expect(first).toMatchObject({ options: ["A", "B", "C", "D"], answer: "D" });
  source.report(first, false);
  source.report(first, true);
  expect(told).toEqual([["one", false]]);
  expect(source.state()).toMatchObject({ isRight: false, answered: 1, score: 0 });
  expect(source.isReady()).toBe(false);
  now = 5000;
  expect(source.isReady()).toBe(true);
  source.report(source.gen(), true);
  expect(source.state()).toMatchObject({ asked: { prompt: "two" }, answered: 2, score: 1 });
  now = 10_000;
  expect(source.isReady()).toBe(false);
});
