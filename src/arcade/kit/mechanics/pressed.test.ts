import { beforeEach, expect, test, vi } from "vitest";
import { seededRandom } from "../../../core/random.ts";
import { tryOut } from "../hands/gear.ts";
import { choose, type Game, type Mechanic } from "../play.ts";
import { balloonist } from "./balloonist.ts";
import { garden, PEST } from "./garden.ts";
import { jumper } from "./jumper.ts";
import { racer } from "./racer.ts";
import { rocket } from "./rocket.ts";

beforeEach(() => {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(5));
});

const answer = (game: Game, options: { correct: boolean }[], isRight: boolean) =>
  choose(
    game,
    options.findIndex(({ correct }) => correct === isRight),
  );

test("jumping: the platform pressed first counts, and not before it is reached", () => {
  const { game, scene, heard, pass } = tryOut(jumper, { stage: 5 });
  expect(scene.plats.find(({ cracked }) => cracked)?.correct).toBe(false);
  answer(game, scene.plats, true);
  pass(0.3);
  answer(game, scene.plats, false);
  expect(heard).toEqual([]);
  pass(0.4);
  expect(heard.map(({ correct }) => correct)).toEqual([true]);
  expect(scene.phase).toBe("scroll");
  pass(0.6);
  expect(scene.phase).toBe("stand");
  expect(scene.baseX).toBeCloseTo(scene.to.x);
});

test("racing: eight right answers of ten win, and are worth nine", () => {
  const { game, scene, pass } = tryOut(racer);
  for (let n = 1; n <= 8; n++) {
    expect(game.over, `after ${n - 1} answers`).toBe(false);
    answer(game, scene.opts, true);
    answer(game, scene.opts, false);
    pass(0.7);
  }
  expect(game).toMatchObject({ over: true, score: 8, result: 9 });
});

test("racing: who knows eight of ten wins, however long it takes, and who knows seven does not", () => {
  for (const [rounds, wrongs, thinks, won] of [
    [10, [0, 1], 12, true],
    [10, [8, 7], 1, true],
    [10, [0, 4, 8], 5, false],
    [5, [0, 2], 12, true],
    [5, [0, 2, 4], 5, false],
  ] as const) {
    const { game, scene, pass } = tryOut(racer, { rounds, stage: 5 });
    let passes = 0;
    for (let n = 0; n < rounds && !game.over; n++) {
      pass(thinks);
      const before = scene.rivals.some(({ x }) => x > scene.player.x);
      answer(game, scene.opts, !(wrongs as readonly number[]).includes(n));
      pass(0.9);
      if (before && scene.rivals.every(({ x }) => x < scene.player.x)) passes += 1;
    }
    pass(1);
    const seen = `${rounds} questions, wrong at ${wrongs}, ${thinks} s each`;
    expect([game.over, scene.won], seen).toEqual([true, won]);
    expect(game.result, seen).toBe(rounds - wrongs.length + (won ? 1 : 0));
    // A race is felt: who takes time to think is passed, and passes the rivals again.
    if (won && thinks >= 5) expect(passes, seen).toBeGreaterThan(0);
  }
});

test("ballooning: no answer is taken while the bird flies, and the last bird still pecks", () => {
  const { game, scene, heard, pass } = tryOut(balloonist, { rounds: 2 });
  answer(game, scene.clouds, false);
  pass(0.5);
  answer(game, scene.clouds, true);
  expect(heard.length).toBe(1);
  pass(3);
  answer(game, scene.clouds, false);
  expect(game.over).toBe(true);
  pass(1.3);
  expect(scene.bird?.pecked).toBe(true);
  expect(scene.dip).toBeGreaterThan(0);
});

test("gardening: nothing is answered before the pest is gone", () => {
  const { game, scene, heard, pass } = tryOut(garden);
  answer(game, scene.opts, false);
  pass(0.5);
  answer(game, scene.opts, true);
  expect(heard.length).toBe(1);
  choose(game, PEST);
  pass(0.5);
  answer(game, scene.opts, true);
  expect(heard.length).toBe(2);
  expect(scene.grow.length).toBe(1);
});

test("the rocket lifts off without any fuel, also from an answer that still hung in the air", () => {
  const { game, scene, pass } = tryOut(rocket, { rounds: 1 });
  answer(game, scene.crates, false);
  expect(scene.phase).toBe("count");
  pass(2.3);
  expect(scene.phase).toBe("launch");
  pass(4);
  expect(game).toMatchObject({ over: true, result: 0 });
});

// biome-ignore lint/suspicious/noExplicitAny: scenes differ from game to game
test.each<[string, Mechanic<any>, string]>([
  ["balloonist", balloonist, "clouds"],
  ["garden", garden, "opts"],
])("%s: the second half of a double tap answers nothing", (_id, rules, options) => {
  const { game, heard, pass } = tryOut(rules);
  answer(game, game.scene[options], true);
  pass(0.15);
  answer(game, game.scene[options], true);
  expect(heard.length).toBe(1);
  pass(0.4);
  answer(game, game.scene[options], true);
  expect(heard.length).toBe(2);
});
