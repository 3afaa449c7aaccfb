import { BoxGeometry, Group, Mesh, MeshStandardMaterial } from "three";
import { expect, test } from "vitest";
import { fitLines } from "./lettering.ts";
import { keptOnce } from "./models.ts";
import { worldLevel } from "./openWorld.ts";
import { layAlong } from "./scenery.ts";
import { Sharpness } from "./sharpness.ts";
import { answerOptions } from "./signs.ts";
import { mergeToys } from "./toys.ts";

test("levels are whole numbers from 1 to 12", () => {
  expect([0, -3, "x", undefined, 12.9, 99, 7.5].map(worldLevel)).toEqual([1, 1, 1, 1, 12, 12, 7]);
});

test("the answer is among its choices once, and known by its place", () => {
  const question = { ans: 56, opts: [54, 56, 63, 48] };
  const { values, correctIndex } = answerOptions(question);
  expect(values.toSorted()).toEqual(["54", "56", "63"]);
  expect(values[correctIndex]).toBe("56");
  expect(answerOptions(question, 1).values).toEqual(["56"]);
  expect(answerOptions({ ans: 2 }, 4).values).toEqual(["2"]);
  const lettered = answerOptions({ ans: "C", opts: ["A", "B", "C", "D"] }, 4);
  expect([lettered.values.join(""), lettered.correctIndex]).toEqual(["ABCD", 2]);
});

test("a long question is broken where its letters come out largest", () => {
  expect(fitLines("56", 4, 2).lines).toEqual(["56"]);
  const { lines, size } = fitLines("Which of these words is a verb?", 12, 6);
  expect(lines.length).toBeGreaterThan(1);
  expect(size).toBeGreaterThan(1);
});

test("what failed to load is asked for again, what came is kept", async () => {
  let asked = 0;
  const load = keptOnce(async (name) => {
    asked += 1;
    if (asked === 1) throw new Error(name);
    return asked;
  });
  await expect(load("fox")).rejects.toThrow("fox");
  expect([await load("fox"), await load("fox")]).toEqual([2, 2]);
});

test("toys and plain shapes melt into one mesh, with their colours", () => {
  const box = new Mesh(new BoxGeometry(), new MeshStandardMaterial({ color: 0xff0000 }));
  const ball = new Mesh(new BoxGeometry().toNonIndexed(), new MeshStandardMaterial());
  ball.position.x = 3;
  const { attributes, index } = mergeToys([{ model: new Group().add(box, ball) }]);
  expect(index!.count).toBe(72);
  expect([attributes.color!.getX(0), attributes.color!.getY(0)]).toEqual([1, 0]);
  expect(attributes.position!.getX(24)).toBeGreaterThan(2);
});

test("a landscape has no end and no gap", () => {
  const pieces = [0, 1, 2].map(() => new Group());
  for (const x of [-500, 0, 59, 61, 4321]) {
    layAlong(pieces, 100, x);
    const starts = pieces.map(({ position }) => position.x).sort((a, b) => a - b);
    expect(starts[0]).toBeLessThanOrEqual(x - 60);
    expect(starts[0]! + 300).toBeGreaterThanOrEqual(x + 140);
    expect(starts[2]! - starts[0]!).toBe(200);
  }
});

test("a phone that cannot keep up gets fewer points, a pause changes nothing", () => {
  const sharpness = new Sharpness();
  const draw = (seconds: number, pictures: number) => {
    for (let i = 0; i < pictures; i++) sharpness.drew(seconds);
    return sharpness.share;
  };
  expect(draw(1 / 30, 200)).toBe(1);
  expect(draw(2, 200)).toBe(1);
  expect(draw(0.05, 50)).toBe(0.8);
  expect(draw(0.05, 500)).toBe(0.5);
});
