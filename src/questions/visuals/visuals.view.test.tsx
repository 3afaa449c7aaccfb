import { expect, onTestFinished, test } from "vitest";
import { page } from "vitest/browser";
import { SUBJECTS } from "../../../backend/content/subjects.ts";
import { findPictureFaults } from "../../../tests/look/pictureFaults.ts";
import { show } from "../../../tests/view.tsx";
import { seededRandom } from "../../core/random.ts";
import type { VisualSpec } from "../types.ts";
import { hasTeachVisual } from "./hasTeachVisual.ts";
import { lazyPicture } from "./lazyPicture.tsx";
import { TeachVisual } from "./TeachVisual.tsx";
import { pictureOf, TEACH_VISUALS } from "./table.ts";

/** A picture of each kind, and what a child hears of it. */
const EXAMPLES: [kind: string, params: VisualSpec["params"], words: string][] = [
  ["fraction-bar", { parts: 4, shaded: 3 }, "A bar of 4 equal parts, 3 of them shaded"],
  ["percent-grid", { pct: 140 }, "A grid of 100 squares, 100 of them shaded"],
  [
    "bar-model",
    { op: "compare", x: 3, y: 8, sym: "£" },
    "Two bars, £3 and £8: the difference is £5",
  ],
  ["array-grid", { rows: 5000, cols: 4 }, "5000 rows of 4 dots"],
  ["number-line", { min: 5, max: 5, mark: 5 }, "A number line from 5 to 5, with 5 marked"],
  [
    "area-rect",
    { base: 3, height: 6, half: true },
    "A right-angled triangle, half of a rectangle 3 long and 6 high",
  ],
  [
    "formula-triangle",
    { top: "distance", left: "speed", right: "time", topValue: 60, solveFor: "left", unit: "km/h" },
    "distance = speed × time; distance is 60; speed is not known yet; answer in km/h",
  ],
  [
    "text-parts",
    { text: "The cat sat.", spans: ["The cat", "sat"], roles: ["subject", "verb"] },
    "The cat sat.; “The cat”: subject; “sat”: verb",
  ],
  [
    "place-value-chart",
    { value: 3.47, pick: -1 },
    "A place-value chart: 3 ones, 4 tenths, 7 hundredths",
  ],
  ["ten-frame", { counters: 7, add: 5 }, "2 ten frames with 7 counters and 5 more"],
  [
    "part-whole",
    { parts: [7, 8], missing: 1, labels: ["red"] },
    "The whole: unknown. Its parts: 7 (red), unknown",
  ],
];

test.each(EXAMPLES)("%s with %j is told in words", async (kind, params, words) => {
  show(<TeachVisual visual={{ kind, params }} />);
  await expect.element(page.getByRole("img", { name: words, exact: true })).toBeVisible();
});

const BAR: VisualSpec = { kind: "fraction-bar", params: { parts: 4, shaded: 3 } };
const cards = () => [...document.querySelectorAll("figure")];

/** Draws pictures whose modules are here already. */
async function showAll(visuals: VisualSpec[]) {
  await Promise.all(visuals.map(({ kind }) => pictureOf(kind)?.fetch()));
  return show(
    <div style={{ width: 230 }}>
      {visuals.map((visual, i) => (
        <TeachVisual key={i} visual={visual} />
      ))}
    </div>,
  );
}

test("no card without a picture: an unknown kind, wrong fields, a drawing that fails", async () => {
  const { net } = TEACH_VISUALS;
  TEACH_VISUALS.net = lazyPicture(async () => ({ params }) => {
    if (!params.w) throw new Error("No size");
    return <p>A net</p>;
  });
  onTestFinished(() => {
    if (net) TEACH_VISUALS.net = net;
  });
  const wrong = { kind: "fraction-bar", params: { parts: "many" } };
  await showAll([{ kind: "constructor" }, wrong, { kind: "net" }, BAR]);
  await expect.element(page.getByRole("img")).toBeVisible();
  expect(cards()).toHaveLength(1);

  const redraw = show(<TeachVisual visual={{ kind: "net" }} />);
  redraw(<TeachVisual visual={{ kind: "net", params: { w: 3 } }} />);
  await expect.element(page.getByText("A net")).toBeVisible();
});

test("the card has its labels and caption, and moves again for a new scene only", async () => {
  const visual = { ...BAR, labels: ["shaded", "plain"], caption: "Three quarters" };
  const redraw = show(<TeachVisual visual={visual} sceneKey="1" />);
  await expect.element(page.getByText("plain")).toBeVisible();
  await expect.element(page.getByRole("figure", { name: "" })).toHaveTextContent("Three quarters");
  const [first] = cards();
  expect(first?.getAnimations({ subtree: true }).length).toBeGreaterThan(0);
  redraw(<TeachVisual visual={{ ...visual, caption: "3 of 4" }} sceneKey="1" />);
  await expect.element(page.getByText("3 of 4")).toBeVisible();
  expect(cards()).toEqual([first]);
  redraw(<TeachVisual visual={visual} sceneKey="2" />);
  await expect.element(page.getByText("Three quarters")).toBeVisible();
  expect(cards()[0]).not.toBe(first);
});

test("nothing moves for a child who wants it calm", async () => {
  document.documentElement.className = "reduce-motion";
  await showAll([BAR]);
  await expect.element(page.getByRole("img")).toBeVisible();
  expect(document.getAnimations()).toEqual([]);
});

test("all pictures of the questions fit a small phone", async () => {
  document.documentElement.className = "reduce-motion";
  const kinds = EXAMPLES.map(([kind]) => kind);
  const visuals = SUBJECTS.flatMap(({ strands }) => strands)
    .flatMap(({ topics }) => topics)
    .flatMap(({ skills }) => skills)
    .flatMap(({ make }) => [make(0, seededRandom(1)), make(2, seededRandom(2))])
    .flatMap(({ teach }) => teach?.visual ?? [])
    .filter(({ kind }) => kinds.includes(kind));
  await showAll(visuals);
  await expect.poll(() => cards().length).toBe(visuals.length);
  expect(findPictureFaults()).toEqual([]);
});

test("a picture counts when it was written for its item and its kind is known", () => {
  const item = (visual: VisualSpec, promoted = false) => ({
    teachTier: "declared",
    teach: { steps: [{ say: "Count the parts." }], visual, promoted },
  });
  expect(hasTeachVisual(item(BAR))).toBe(true);
  expect(hasTeachVisual(item(BAR, true))).toBe(false);
  expect(hasTeachVisual(item({ kind: "hologram" }))).toBe(false);
  expect(hasTeachVisual(null)).toBe(false);
});
