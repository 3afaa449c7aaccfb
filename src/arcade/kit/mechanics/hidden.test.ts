import { beforeEach, expect, test, vi } from "vitest";
import { seededRandom } from "../../../core/random.ts";
import { hand } from "../hands/digger.ts";
import { fingersOn, tryOut } from "../hands/gear.ts";
import { choose } from "../play.ts";
import { digger } from "./digger.ts";
import { flip } from "./flip.ts";

beforeEach(() => {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(5));
});

test("digging: who follows the glints has pickaxes enough, wherever the mole carries them", () => {
  for (let n = 0; n < 60; n++) {
    const { game, heard, pass } = tryOut(digger, { tier: 8, stage: 5, rounds: 1 });
    while (!game.over) {
      hand.play(game, true, fingersOn(game));
      pass(0.9);
    }
    expect(heard.map(({ correct }) => correct)).toEqual([true]);
  }
});

test("digging: the last pickaxe on a wrong answer ends the question and shows the right one", () => {
  const { game, scene, heard, pass } = tryOut(digger, { tier: 1 });
  const wrong = scene.tiles.findIndex(({ load }) => load && !load.correct);
  const right = scene.tiles.find(({ load }) => load?.correct)!;
  scene.budget = 2;
  choose(game, wrong);
  // The second half of a double tap digs up nothing.
  choose(game, wrong);
  expect([scene.tiles[wrong]!.stage, scene.budget]).toEqual([1, 1]);
  pass(0.4);
  choose(game, wrong);
  expect(heard.map(({ correct }) => correct)).toEqual([false]);
  expect(right.stage).toBe(2);
  expect(scene.found).toBe(false);
  pass(1);
  expect(game.round).toBe(0);
  pass(0.2);
  expect(game.round).toBe(1);
});

test("digging: an open tile costs no pickaxe", () => {
  const { game, scene } = tryOut(digger);
  const dud = scene.tiles.findIndex(({ load }) => !load);
  choose(game, dud);
  choose(game, dud);
  const left = scene.budget;
  choose(game, dud);
  expect(scene.budget).toBe(left);
});

test("cards: none can be turned before they lie still, and two misses lose", () => {
  const { game, scene, heard, pass } = tryOut(flip, { tier: 8, stage: 5 });
  const places = scene.cards.map(({ x, y }) => `${x} ${y}`);
  while (scene.phase !== "guess") {
    choose(game, 0);
    expect(scene.picked).toBeNull();
    pass(0.05);
  }
  expect(scene.cards.map(({ x, y }) => `${x} ${y}`)).toEqual(places);
  const [first, second] = [...scene.cards.keys()].filter((i) => !scene.cards[i]!.correct);
  game.streak = 2;
  choose(game, first!);
  pass(0.5);
  choose(game, first!);
  expect(scene, "a miss is out of the game").toMatchObject({ phase: "guess", misses: 1 });
  expect(game.streak).toBe(2);
  choose(game, second!);
  pass(0.5);
  expect(scene.phase).toBe("lose");
  expect(heard).toEqual([]);
  pass(1);
  expect(heard.map(({ correct }) => correct)).toEqual([false]);
  expect(game).toMatchObject({ round: 1, streak: 0 });
});
