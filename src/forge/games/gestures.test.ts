import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { tryOut } from "../../arcade/kit/hands/gear.ts";
import { type AssembleScene, assemble } from "../../arcade/kit/mechanics/assemble.ts";
import { type BounceScene, bounce } from "../../arcade/kit/mechanics/bounce.ts";
import { type CannonScene, cannon } from "../../arcade/kit/mechanics/cannon.ts";
import { type MergeScene, merge } from "../../arcade/kit/mechanics/merge.ts";
import { type Choice, finger, type Game, type Mechanic, tap } from "../../arcade/kit/play.ts";
import type { Spot } from "../../arcade/kit/shape.ts";
import { seededRandom } from "../../core/random.ts";
import { type ArcherScene, archer } from "./archer.ts";
import { beam } from "./beam.ts";
import { gaze } from "./gaze.ts";
import { type GrowScene, grow } from "./grow.ts";
import { type LobScene, lob } from "./lob.ts";
import { type OrbitScene, orbit } from "./orbit.ts";
import { type ParryScene, parry } from "./parry.ts";
import { phase } from "./phase.ts";
import { type PunchbagScene, punchbag } from "./punchbag.ts";
import { rescue } from "./rescue.ts";
import { type SandcarveScene, sandcarve } from "./sandcarve.ts";
import { slash } from "./slash.ts";
import { type SoakScene, soak } from "./soak.ts";
import { type TelekinesisScene, telekinesis } from "./telekinesis.ts";
import { tractor } from "./tractor.ts";
import { vanish } from "./vanish.ts";

beforeEach(() => {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(3));
});

afterEach(() => {
  vi.restoreAllMocks();
});

/** A finger that comes down at the first place, passes the others and is lifted at the last one. */
function stroke<Scene>(game: Game<Scene>, ...[first, ...others]: [Spot, ...Spot[]]): void {
  tap(game, first.x, first.y);
  finger(game, "down", first.x, first.y);
  for (const { x, y } of others) finger(game, "drag", x, y);
  const last = others.at(-1) ?? first;
  finger(game, "up", last.x, last.y);
}

const beside = ({ x, y }: Spot, dx: number, dy = 0): Spot => ({ x: x + dx, y: y + dy });

test("what is found is taken by a tap, not by a finger that goes on searching", () => {
  const { game, scene, pass } = tryOut(sandcarve);
  const mound = scene.mounds.find(({ correct }) => correct)!;
  stroke(game, mound);
  pass(0.1);
  expect([mound.bare, game.open]).toEqual([null, true]);
  for (const dy of [-14, 0, 14]) stroke(game, beside(mound, -60, dy), beside(mound, 60, dy));
  pass(0.1);
  expect(mound.bare).not.toBeNull();
  stroke(game, mound, beside(mound, 70));
  expect(game.open).toBe(true);
  stroke(game, mound, beside(mound, 3));
  expect([game.open, game.score]).toEqual([false, 1]);
});

test.each([
  ["sand", sandcarve, ({ mounds }: SandcarveScene) => mounds],
  ["a soaker", soak, ({ targets }: SoakScene) => targets],
  ["light", grow, ({ pots }: GrowScene) => pots],
] as [string, Mechanic<unknown>, (scene: unknown) => (Choice & Spot)[]][])(
  "who neither rubs nor holds, but taps on the answer, gets there too: %s",
  (_, rules, answersOf) => {
    for (const wantsRight of [true, false]) {
      const { game, scene, heard, pass } = tryOut(rules, { rounds: 1 });
      const wanted = answersOf(scene).find(({ correct }) => correct === wantsRight)!;
      for (let taps = 0; taps < 8 && game.open && game.wrongs === 0; taps++) {
        stroke(game, wanted);
        pass(0.45);
      }
      pass(3);
      const isWrong = game.wrongs > 0 || heard[0]?.correct === false;
      expect([heard[0]?.correct === true, isWrong]).toEqual([wantsRight, !wantsRight]);
    }
  },
);

test.each([
  ["a magnet", merge, ({ chips }: MergeScene) => chips],
  ["a machine", assemble, ({ parts3 }: AssembleScene) => parts3],
  ["a cannon", cannon, ({ chips }: CannonScene) => chips],
  ["a ball", bounce, ({ chips }: BounceScene) => chips],
  ["a bow", archer, ({ banners }: ArcherScene) => banners],
  ["a constellation", orbit, ({ stars }: OrbitScene) => stars],
  ["a pedestal", telekinesis, ({ relics }: TelekinesisScene) => relics],
  ["goo", lob, ({ pads }: LobScene) => pads],
  [
    "a fist",
    punchbag,
    ({ blocks, front }: PunchbagScene) => blocks.map((one) => ({ ...one, x: front })),
  ],
  ["batons", parry, ({ rushers }: ParryScene) => rushers],
] as [string, Mechanic<unknown>, (scene: unknown) => (Choice & Spot)[]][])(
  "who only touches an answer has chosen it, whatever is touched after it: %s",
  (_, rules, answersOf) => {
    for (const wantsRight of [true, false]) {
      const { game, scene, heard, pass } = tryOut(rules);
      pass(1.5);
      const find = (isRight: boolean) =>
        answersOf(scene).find(({ correct }) => correct === isRight)!;
      stroke(game, find(wantsRight));
      pass(0.1);
      if (game.open) stroke(game, find(!wantsRight));
      for (let n = 0; n < 100 && !heard.length && game.wrongs === 0; n++) pass(0.1);
      expect(heard[0]?.correct ?? false).toBe(wantsRight);
    }
  },
);

test("a lens that is still held when the next question comes goes on searching", () => {
  const { game, scene, pass } = tryOut(vanish);
  finger(game, "down", 100, 100);
  finger(game, "drag", 200, 200);
  pass(0.5);
  const card = scene.cards.find(({ correct }) => correct)!;
  card.seen = 1;
  stroke(game, card);
  finger(game, "down", card.x, card.y);
  pass(1);
  expect([game.round, game.open]).toEqual([1, true]);
  finger(game, "drag", 300, 240);
  pass(0.6);
  expect(scene.lens.x).toBeCloseTo(300, 0);
});

test("who touches an answer need not hold it", () => {
  const light = tryOut(beam);
  const eyes = tryOut(gaze);
  const drone = tryOut(rescue);
  const saucer = tryOut(tractor);
  const plays = [
    { ...light, answers: light.scene.lamps },
    { ...eyes, answers: eyes.scene.signs },
    { ...drone, answers: drone.scene.robots },
    { ...saucer, answers: saucer.scene.rocks },
  ];
  for (const { game, answers, pass } of plays) {
    const one = answers.find(({ correct }) => correct)!;
    pass(1);
    // As the finger comes down with a press, and goes.
    stroke<unknown>(game as Game, one);
    pass(3);
    expect(game.score).toBe(1);
  }
});

test("a blade cuts one rune with a stroke, and one with a touch", () => {
  const { game, scene } = tryOut(slash);
  const [one, other, last] = scene.runes.filter(({ correct }) => !correct);
  stroke(game, beside(one!, 0, -30), one!, beside(one!, 0, 30), other!);
  expect(scene.runes.filter(({ isCut }) => isCut)).toEqual([one]);
  stroke(game, last!);
  expect(scene.runes.filter(({ isCut }) => isCut)).toEqual([one, last]);
  expect(game.wrongs).toBe(2);
});

test("words never change places in front of a hero who runs", () => {
  for (let seed = 1; seed <= 20; seed++) {
    vi.mocked(Math.random).mockImplementation(seededRandom(seed));
    const { game, scene, pass } = tryOut(phase, { stage: 5 });
    game.reading = 0;
    pass(0.2 * seed);
    while (!scene.run) {
      game.rules.choose!(
        game,
        scene.panels.findIndex(({ correct }) => correct),
      );
      pass(0.1);
    }
    const { o } = scene.run!;
    expect(o).toBe(game.q.answer);
    pass(1);
    expect(game.score).toBe(1);
  }
});
