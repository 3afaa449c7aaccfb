import fc from "fast-check";
import { expect, test } from "vitest";
import type { Point } from "../interactions/points.ts";
import { diagramLabels } from "./diagramLabels.ts";
import { graphOf } from "./graph.ts";
import { labelPlaces, pointsAlong } from "./labelPlaces.ts";
import { loopLayout } from "./loop.ts";
import { numbered, plotArea, roundRange, roundStep } from "./plotArea.ts";
import { spread } from "./spread.ts";
import { symbolsFor } from "./symbols.ts";
import { timelineLayout } from "./timeline.ts";

const label = fc.record({
  at: fc.integer({ min: 0, max: 200 }),
  size: fc.integer({ min: 1, max: 40 }),
});

test("labels in a row keep their order and never cover one another", () => {
  fc.assert(
    fc.property(fc.array(label, { minLength: 1, maxLength: 8 }), (labels) => {
      labels.sort((a, b) => a.at - b.at);
      const places = spread(labels, 0, 200);
      const edges = labels.map(({ size }, i) => [places[i]! - size / 2, places[i]! + size / 2]);
      const room = Math.max(
        200,
        labels.reduce((sum, { size }) => sum + size, 0),
      );
      edges.forEach(([start], i) => {
        expect(start).toBeGreaterThanOrEqual((edges[i - 1]?.[1] ?? 0) - 1e-6);
      });
      expect(edges.at(-1)![1]).toBeLessThanOrEqual(room + 1e-6);
    }),
  );
});

test("a label with room around it stays where it belongs", () => {
  const labels = [20, 100, 104].map((at) => ({ at, size: 10 }));
  expect(spread(labels, 0, 200)).toEqual([20, 100, 110]);
});

test("events lie on a timeline as far apart as they are in time", () => {
  const entries = [0, 0.25, 1].map((share) => ({ share, height: 20 }));
  const { start, end, dots } = timelineLayout(entries);
  expect(dots).toEqual([start, start + (end - start) / 4, end]);
});

const FRAME = { x: 100, y: 100, w: 200, h: 200 };

test.each<[string, Point, Point[], string]>([
  ["alone", [100, 100], [], "above"],
  ["with a way to the north-east", [100, 100], [[170, 30]], "below"],
  ["at the top edge", [100, 5], [], "below"],
  [
    "at the left edge, with ways up and down",
    [10, 100],
    [
      [10, 0],
      [10, 200],
    ],
    "right",
  ],
])("the name of a place %s stands %s", (_, at, ends, side) => {
  const busy = ends.flatMap((end) => pointsAlong([at, end]));
  const [[x, y]] = labelPlaces([{ at, size: { w: 40, h: 12 } }], {
    frame: FRAME,
    gap: 5,
    busy,
  }) as [Point];
  const sides = { above: y < at[1], below: y > at[1], right: y === at[1] && x > at[0] };
  expect(sides).toMatchObject({ [side]: true });
});

test("the parts of a diagram are named on their own sides, from top to bottom", () => {
  const parts = [
    [10, 80],
    [90, 20],
    [50, 50],
    [95, 10],
  ].map((at) => ({ at: at as Point, height: 20 }));
  const labels = diagramLabels(parts, { middle: 50, top: 0, bottom: 100 });
  // The one in the middle goes where there are fewer.
  expect(labels.map(({ side }) => side)).toEqual(["left", "right", "left", "right"]);
  expect(labels[3]!.y).toBeLessThan(labels[1]!.y);
  expect(labels[2]!.y).toBeLessThan(labels[0]!.y);
});

test("four stages stand at the top, the right, the bottom and the left", () => {
  const { stops, ways } = loopLayout(Array(4).fill({ w: 60, h: 30 }), 240);
  const [top, right, bottom, left] = stops.map(({ at }) => at) as [Point, Point, Point, Point];
  expect([top[0], bottom[0]]).toEqual([120, 120]);
  expect(right[1]).toBe(left[1]);
  expect(right[0]).toBeGreaterThan(left[0]);
  expect(bottom[1]).toBeGreaterThan(right[1]);
  // Each arrow begins and ends outside the boxes.
  for (const point of ways.flatMap(([from, , to]) => [from, to])) {
    const covered = stops.filter(
      ({ at, w, h }) => Math.abs(point[0] - at[0]) < w / 2 && Math.abs(point[1] - at[1]) < h / 2,
    );
    expect(covered).toEqual([]);
  }
});

test.each([
  [100, 5, 0, 20],
  [7, 5, 0, 2],
  [0.3, 3, 0, 0.1],
  [2, 5, 1, 1],
  [0, 5, 0, 1],
])(
  "a length of %s in at most %s parts, none below %s, has steps of %s",
  (length, most, least, step) => {
    expect(roundStep(length, most, least)).toBeCloseTo(step);
  },
);

test("values lie on their scale, and only numbers with room are written", () => {
  const x = { min: -4, max: 4, step: 1 };
  const area = plotArea(x, roundRange(-3, 11, 5), { w: 256, h: 200, over: 10, under: 20 });
  expect(area.y.lines).toEqual([-5, 0, 5, 10, 15]);
  expect([area.y.at(15), area.y.at(5), area.y.at(-5)]).toEqual([10, 95, 180]);
  expect(numbered(area.x, 20)).toEqual([-4, -3, -2, -1, 0, 1, 2, 3, 4]);
  expect(numbered(area.x, 40)).toEqual([-4, -2, 0, 2, 4]);
});

test("bars stand in a row whatever their x; the points of a curve lie where they belong", () => {
  const fields = { xs: [2020, 2021, 2030], ys: [0, 0, 0], markX: 2030, markY: 0 };
  const bars = graphOf({ ...fields, kind: "bar" })!;
  expect(bars.entries.map(({ place, name }) => [place, name])).toEqual([
    [0, "2020"],
    [1, "2021"],
    [2, "2030"],
  ]);
  expect(bars).toMatchObject({ x: { min: -0.5, max: 2.5 }, y: { min: 0, max: 1 } });
  expect(bars.mark?.place).toBe(2);
  const curve = graphOf({ ...fields, kind: "line" })!;
  expect(curve.entries.map(({ place }) => place)).toEqual([2020, 2021, 2030]);
  expect(curve.x).toMatchObject({ min: 2020, max: 2030 });
  expect(graphOf({ xs: [1], ys: ["many"] })).toBeNull();
});

test.each([
  [5, 2, 2, 0.5],
  [4.4, 2, 2, 0],
  [0.3, 0.1, 3, 0],
  [1e9, 1, 40, 0],
  [-3, 1, 0, 0],
])("%s, with %s to a symbol, are %s symbols and %s of one", (count, each, whole, part) => {
  expect(symbolsFor(count, each)).toEqual({ whole, part });
});
