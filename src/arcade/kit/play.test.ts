import { expect, test, vi } from "vitest";
import { fingersOn, tryOut } from "./hands/gear.ts";
import { flip } from "./mechanics/flip.ts";
import {
  choices,
  choose,
  finger,
  frame,
  goOn,
  isThinking,
  type Mechanic,
  right,
  slip,
  tap,
  wrong,
} from "./play.ts";

/** A touch on the right half is the right answer. */
const halves = {
  finishMs: 0,
  settling: 0.25,
  start: () => ({ dragged: 0, letGo: 0 }),
  deal() {},
  tap: (game, x) => (x > 240 ? right(game) : slip(game, 1)),
  choose: (game, index) => (index === 0 ? right(game) : wrong(game)),
  drag({ scene }) {
    scene.dragged += 1;
  },
  up({ scene }) {
    scene.letGo += 1;
  },
} satisfies Mechanic<{ dragged: number; letGo: number }>;

test("the first answer chosen counts, however the round ends", () => {
  const { game, heard } = tryOut({ ...halves, settling: 0 });
  tap(game, 0, 0);
  tap(game, 300, 0);
  tap(game, 300, 0);
  expect(game).toMatchObject({ round: 2, score: 1, streak: 1 });
  expect(heard.map(({ correct, endedRight }) => [correct, endedRight])).toEqual([
    [false, true],
    [true, true],
  ]);
});

test("a new question takes no press at first, nor what is still held from the last one", () => {
  const { game, scene, pass } = tryOut(halves);
  const { hold, letGo } = fingersOn(game);
  hold(300, 0);
  tap(game, 300, 0);
  choose(game, 0);
  expect(game.round, "the second half of a double tap").toBe(1);
  pass(0.5);
  hold(310, 0);
  letGo(310, 0);
  expect(scene).toEqual({ dragged: 0, letGo: 0 });
  finger(game, "down", 300, 0);
  finger(game, "drag", 310, 0);
  finger(game, "up", 310, 0);
  expect(scene).toEqual({ dragged: 1, letGo: 1 });
});

test("a game stands still while it is paused, and until a late question is there", () => {
  const { game, content, given, pass } = tryOut({ ...halves, settling: 0 });
  game.isPaused = true;
  pass(1);
  tap(game, 300, 0);
  expect(game).toMatchObject({ t: 0, round: 0 });
  game.isPaused = false;
  content.isReady = vi.fn(() => false);
  tap(game, 300, 0);
  const { t } = game;
  pass(1);
  expect([game.t, given.length]).toEqual([t, 1]);
  content.isReady = () => true;
  frame(game, 1 / 60);
  expect(given).toHaveLength(2);
});

test("what covers the game brings the next question at once", () => {
  const { game, given, pass } = tryOut({ ...halves, settling: 0, pause: 1 });
  goOn(game);
  expect(given).toHaveLength(1);
  tap(game, 300, 0);
  pass(0.4);
  goOn(game);
  expect([given.length, game.open]).toEqual([2, true]);
});

test("the host decides how many answers there are, and may tell the right one itself", () => {
  const { game } = tryOut(halves, { twist: { options: 3 }, hostTells: true });
  expect(choices(game, 4)).toHaveLength(3);
  expect(choices(game, 2)).toHaveLength(2);
  wrong(game);
  expect(game.missed?.t).toBe(0);
});

test("who touches the stage is ready, but nobody has read a long question after a second", () => {
  for (const [thinking, reads] of [
    [5, 1.1],
    [25, 6.1],
  ]) {
    const { game, pass } = tryOut(halves);
    Object.assign(game, { thinking, reading: thinking });
    pass(1);
    tap(game, 0, 0);
    pass(reads! - 1.2);
    expect(isThinking(game)).toBe(thinking === 25);
    pass(0.2);
    expect(isThinking(game)).toBe(false);
  }
});

test("cards that are to be remembered turn as soon as the child touches the table", () => {
  const { game, scene, pass } = tryOut(flip);
  pass(1.5);
  expect(scene.phase).toBe("peek");
  tap(game, 10, 10);
  pass(0.1);
  expect(scene.phase).toBe("down");
});
