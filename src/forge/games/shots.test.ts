import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { tryOut } from "../../arcade/kit/hands/gear.ts";
import { finger, type Mechanic, tap } from "../../arcade/kit/play.ts";
import { hideStage, type Spot, showStage } from "../../arcade/kit/shape.ts";
import { seededRandom } from "../../core/random.ts";
import { archer, arrowAfter, shotOf } from "./archer.ts";
import { dart, labelsOn, sectorAtTop } from "./dart.ts";
import { type LobScene, landsAt, lob } from "./lob.ts";
import { type PunchbagScene, punchbag } from "./punchbag.ts";
import { podAt, type SplatScene, splat } from "./splat.ts";

const isRight = ({ correct }: { correct: boolean }) => correct;

function placeOfRightPod(scene: SplatScene): Spot {
  const { x, y } = podAt(scene, scene.pods.find(isRight)!);
  return { x: scene.hub.x + x, y: scene.hub.y + y };
}

beforeEach(() => {
  vi.spyOn(Math, "random").mockImplementation(seededRandom(3));
});

afterEach(() => {
  vi.restoreAllMocks();
  hideStage();
});

test("goo lands where its mark was at the tap, also on a phone", () => {
  for (const screen of [
    { w: 480, h: 320 },
    { w: 360, h: 560 },
  ]) {
    showStage(screen, {});
    const { game, scene, pass } = tryOut(lob);
    pass(1);
    const marked = landsAt(scene);
    tap(game, 240, 200);
    pass(1.2);
    expect(Math.abs(scene.splats[0]!.x - marked)).toBeLessThan(5);
  }
});

test("an answer that is touched before it is at the mark is hit when it comes there, and no other", () => {
  const { game, scene, pass } = tryOut(dart);
  pass(1);
  const touch = (k: number) => {
    const { x, y } = labelsOn(scene)[k]!;
    tap(game, scene.board.x + x, scene.board.y + y);
  };
  const atTop = sectorAtTop(scene);
  const meant = (atTop + 2) % scene.sectors.length;
  touch(meant);
  expect(scene.dart).toBeNull();
  touch(atTop);
  for (let n = 0; n < 60 && !scene.dart; n++) pass(0.1);
  expect(scene.dart?.answer).toBe(scene.sectors[meant]);
});

test("a child who touches the right answer all the time hits it, and nothing else", () => {
  for (const [rules, at] of [
    [lob, ({ pads }: LobScene) => pads.find(isRight)!],
    [punchbag, ({ blocks, front }: PunchbagScene) => ({ ...blocks.find(isRight)!, x: front })],
    [splat, placeOfRightPod],
  ] as [Mechanic<unknown>, (scene: unknown) => Spot][]) {
    const { game, scene, pass } = tryOut(rules);
    for (let n = 0; n < 300 && game.open; n++) {
      pass(0.05);
      const { x, y } = at(scene);
      if (game.open) tap(game, x, y);
    }
    expect(game).toMatchObject({ score: 1, wrongs: 0 });
  }
});

test("an arrow flies along its dots, in any wind", () => {
  const { game, scene, pass } = tryOut(archer, { stage: 5, tier: 8 });
  expect(scene.wind).not.toBe(0);
  pass(1);
  finger(game, "down", 300, 200);
  finger(game, "drag", 170, 250);
  const shot = shotOf(scene.pull)!;
  scene.banners = [];
  finger(game, "up", 170, 250);
  pass(0.8);
  const expected = arrowAfter(shot, scene.wind, 0.8);
  expect(scene.arrows[0]!.x).toBeCloseTo(expected.x, 3);
  expect(scene.arrows[0]!.y).toBeCloseTo(expected.y, 3);
});

test("blocks that rise never lie on each other", () => {
  for (const options of [3, 4]) {
    const { game, scene, pass } = tryOut(punchbag, { stage: 4, twist: { options } });
    game.reading = 0;
    for (let n = 0; n < 60; n++) {
      pass(0.5);
      const heights = scene.blocks.map(({ y }) => y).toSorted((one, other) => one - other);
      const gaps = heights.slice(1).map((y, k) => y - heights[k]!);
      expect(Math.min(...gaps)).toBeGreaterThan(50);
    }
  }
});
