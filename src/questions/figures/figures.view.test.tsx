import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { SUBJECTS } from "../../../backend/content/subjects.ts";
import { findPictureFaults } from "../../../tests/look/pictureFaults.ts";
import { show } from "../../../tests/view.tsx";
import { seededRandom } from "../../core/random.ts";
import type { FigureSpec } from "../types.ts";
import { GeometryFigure } from "./GeometryFigure.tsx";
import { FIGURES } from "./table.ts";

/** A figure of each type, and what a child hears of it. */
const EXAMPLES: [figure: FigureSpec, words: string][] = [
  [
    { type: "right-triangle", base: 3, height: 4, labels: { base: "3 cm", hyp: "?" } },
    "A right-angled triangle: base 3 cm, longest side ?",
  ],
  [
    { type: "rectangle", diagonal: true, labels: { w: "8 m", diagonal: "x" } },
    "A rectangle: width 8 m, diagonal x",
  ],
  [
    { type: "triangle", labels: { A: "x", a: "6" }, marks: { A: "40°", B: "60°" } },
    "A triangle: A x, B 60°, a 6",
  ],
  [{ type: "sector", angle: 400, labels: { r: "5 cm" } }, "A sector of a circle: radius 5 cm"],
  [
    {
      type: "plot",
      curves: [
        {
          points: [
            [0, 0],
            [1, 1],
          ],
          label: "y = x",
        },
      ],
      points: [{ x: -1, y: 2, label: "P" }],
    },
    "Graph of y against x: y = x, P (−1, 2)",
  ],
  [
    {
      type: "coord",
      points: [
        { x: 2, y: -3, label: "A" },
        { x: 5, label: "k" },
      ],
    },
    "Points on axes: A (2, −3), k",
  ],
  [
    { type: "angles-point", line: true, angles: [{ value: 65 }, { value: 115, label: "x" }] },
    "Angles on a straight line: 65°, x",
  ],
  [
    { type: "circle", centreAngle: "110°", circAngle: "x" },
    "A circle with centre O: angle at the centre 110°, angle at the edge x",
  ],
  [{ type: "circuit" }, "Series circuit: cell, bulb"],
  [{ type: "food-chain" }, "Food chain: grass, eaten by rabbit, eaten by fox"],
  [{ type: "cell" }, "Animal cell: nucleus"],
  [
    { type: "ten-frame", counters: 4, pair: { counters: 7, add: 2 }, names: ["Mia"] },
    "Ten frame: Mia 4 counters, B 7 counters and 2 more",
  ],
  [{ type: "array", rows: 3, cols: 5 }, "Array of counters: 3 rows of 5"],
  [
    {
      type: "bar-model",
      whole: "20",
      parts: [
        { v: 12, label: "12" },
        { v: 8, unknown: true },
      ],
    },
    "Bar model: 12, ?, whole 20",
  ],
  [{ type: "area-model", rowParts: [4], colParts: [20, 7] }, "Area model: 4 by 20 + 7"],
  [{ type: "array", rows: 2, alt: "Two rows of ducks" }, "Two rows of ducks"],
];

test("every type has an example", () => {
  expect(new Set(EXAMPLES.map(([{ type }]) => type))).toEqual(new Set(Object.keys(FIGURES)));
});

test.each(EXAMPLES)("%j is told in words", async (figure, words) => {
  show(<GeometryFigure figure={figure} />);
  await expect.element(page.getByRole("img", { name: words, exact: true })).toBeVisible();
});

const figures = () => [...document.querySelectorAll("figure")];

test("nothing stands where there is nothing to draw", async () => {
  const nothing = [null, { type: "constructor" }, { type: "bar-model" }, { type: "area-model" }];
  show(
    <div>
      {[...nothing, { type: "circuit" }].map((figure, i) => (
        <GeometryFigure key={i} figure={figure} />
      ))}
    </div>,
  );
  await expect.element(page.getByRole("img", { name: "Series circuit" })).toBeVisible();
  expect(figures()).toHaveLength(1);
});

test("a full circle is drawn all the way round", async () => {
  show(<GeometryFigure figure={{ type: "sector", angle: 360, alt: "All of it" }} />);
  await expect.element(page.getByRole("img", { name: "All of it" })).toBeVisible();
  const [outline] = document.querySelectorAll("path");
  const { width, height } = outline!.getBBox();
  expect(width).toBeCloseTo(height);
  expect(outline!.getTotalLength()).toBeGreaterThan(Math.PI * width);
});

test("all figures of the questions fit a small phone", async () => {
  const skills = SUBJECTS.flatMap(({ strands }) => strands)
    .flatMap(({ topics }) => topics)
    .flatMap((topic) => topic.skills);
  const all = skills
    .flatMap(({ make }) => [make(0, seededRandom(1)), make(1, seededRandom(2))])
    .flatMap(({ figure }) => figure ?? []);
  await Promise.all(all.map(({ type }) => FIGURES[type]?.fetch()));
  show(
    <div style={{ width: 250 }}>
      {all.map((figure, i) => (
        <GeometryFigure key={i} figure={figure} />
      ))}
    </div>,
  );
  await expect.poll(() => figures().length).toBe(all.length);
  expect(findPictureFaults()).toEqual([]);
});
