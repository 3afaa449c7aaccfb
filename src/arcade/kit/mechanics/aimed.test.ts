import { beforeEach, expect, test, vi } from "vitest";
import { seededRandom } from "../../../core/random.ts";
import { hand } from "../hands/bounce.ts";
import { fingersOn, tryOut } from "../hands/gear.ts";
import { choose, type Game } from "../play.ts";
import { bounce, LAUNCHER } from "./bounce.ts";
import { merge } from "./merge.ts";
import { PAD, tracer } from "./tracer.ts";
import { waves } from "./waves.ts";

beforeEach(() => {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(5));
});

// biome-ignore lint/suspicious/noExplicitAny: scenes differ from game to game
function drag(game: Game<any>, from: { x: number; y: number }, to: { x: number; y: number }) {
  const { hold, letGo } = fingersOn(game);
  hold(from.x, from.y);
  hold(to.x, to.y);
  letGo(to.x, to.y);
}

test("tracing: only a line to a station answers, wherever the finger began", () => {
  const { game, scene, heard, pass } = tryOut(tracer);
  const right = scene.stations.find(({ correct }) => correct)!;
  game.streak = 2;
  drag(game, PAD, { x: 470, y: 300 });
  expect(scene.fizzle?.left).toBeGreaterThan(0);
  expect(heard).toEqual([]);
  expect(game.streak).toBe(2);
  drag(game, { x: 240, y: 260 }, right);
  expect(scene.done?.points[0]).toEqual(PAD);
  expect(heard.map(({ correct }) => correct)).toEqual([true]);
  pass(0.8);
  drag(game, PAD, right);
  expect(heard.length, "before the next question is there").toBe(1);
});

test("tracing: what roams about breaks a line, and another may be drawn", () => {
  const { game, scene, heard, pass } = tryOut(tracer, { stage: 5 });
  pass(0.1);
  const { hold } = fingersOn(game);
  hold(PAD.x, PAD.y);
  hold(scene.hazard!.x, scene.hazard!.y);
  pass(0.05);
  expect(scene.trace).toBeNull();
  expect(heard).toEqual([]);
  drag(game, PAD, scene.stations.find(({ correct }) => correct)!);
  expect(game.score).toBe(1);
});

test("the magnet: a wrong answer is thrown out, and only time runs out on the right one", () => {
  const { game, scene, heard, pass } = tryOut(merge);
  pass(1);
  game.streak = 2;
  const wrong = scene.chips.find(({ correct }) => !correct)!;
  drag(game, wrong, scene.ring);
  expect(wrong.state).toBe("repel");
  pass(0.6);
  expect(wrong.state).toBe("orbit");
  expect(game).toMatchObject({ open: true, streak: 2 });
  scene.timeLeft = 0.1;
  drag(game, scene.chips.find(({ correct }) => correct)!, scene.ring);
  pass(0.4);
  expect(heard.map(({ correct }) => correct)).toEqual([false]);
});

test("bouncing: every answer can be struck, at the hardest level, too", () => {
  for (let n = 0; n < 40; n++) {
    const { game, pass } = tryOut(bounce, { tier: 8, stage: 5, rounds: 1 });
    while (!game.over) {
      hand.play(game, true, fingersOn(game));
      pass(0.5);
    }
    expect(game.score).toBe(1);
  }
});

test("bouncing: a pull that is too short or downward costs no ball", () => {
  const { game, scene } = tryOut(bounce);
  for (const [x, y] of [
    [LAUNCHER.x, LAUNCHER.y - 20],
    [LAUNCHER.x + 100, LAUNCHER.y],
    [LAUNCHER.x, 318],
  ] as const) {
    drag(game, LAUNCHER, { x, y });
    expect(scene, `let go at ${x}, ${y}`).toMatchObject({ balls: 3, ball: null });
  }
  drag(game, LAUNCHER, { x: LAUNCHER.x, y: LAUNCHER.y - 25 });
  expect(scene.balls).toBe(2);
});

test("the fort: wrong walkers may be tapped, and a late shot changes nothing", () => {
  const { game, scene, heard, pass } = tryOut(waves);
  const right = scene.walkers.findIndex(({ correct }) => correct);
  game.streak = 2;
  for (const walker of scene.walkers) Object.assign(walker, { x: 300, late: 0 });
  choose(game, (right + 1) % 3);
  expect(game).toMatchObject({ streak: 2, shake: 0, flash: null });
  scene.walkers[right]!.x = 102;
  choose(game, right);
  scene.walkers[right]!.x = 100;
  pass(0.7);
  expect(heard.map(({ correct }) => correct)).toEqual([false]);
  expect(game.score).toBe(0);
});
