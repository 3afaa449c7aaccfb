import fc from "fast-check";
import { expect, test } from "vitest";
import { TEACH_VISUALS } from "../../../questions/visuals/table.ts";
import { printVisual } from "./printVisual.ts";
import { PAPER_VISUALS } from "./table.ts";

const drawn = (kind: string, params: Record<string, unknown>) =>
  printVisual({ kind, params })?.source ?? "";
const count = (source: string, part: string) => source.split(part).length - 1;

/** Every field that any kind reads a text from, and numbers enough to draw them all. */
function fields(text: string, kind: string): Record<string, unknown> {
  const texts = [text, `${text}2`];
  const isCounted = ["fraction-bar", "part-whole"].includes(kind);
  return {
    title: text,
    label: text,
    caption: text,
    unit: text,
    sym: text,
    symbol: text,
    era: text,
    scale: text,
    cellLabel: text,
    xLabel: text,
    yLabel: text,
    unknownLabel: text,
    a: text,
    b: text,
    top: text,
    left: text,
    right: text,
    topValue: text,
    bandLabel: text,
    text: `so ${text} it`,
    spans: [text],
    roles: texts,
    labels: texts,
    arrowLabels: texts,
    places: texts,
    events: texts,
    stages: texts,
    items: texts,
    categories: texts,
    components: texts,
    parts: isCounted ? [3, 4] : texts,
    xs: [20, 70],
    ys: [30, 60],
    op: text,
    shape: text,
    solid: text,
    kind: text,
    solveFor: text,
    on: text,
    x: 3,
    y: 5,
    rows: 2,
    cols: 3,
    min: 0,
    max: 9,
    mark: 4,
    base: 4,
    height: 3,
    value: 47,
    counters: 3,
    start: 1900,
    end: 2000,
    years: [1910, 1950],
    bandFrom: 1920,
    bandTo: 1930,
    hour: 3,
    degrees: 40,
    counts: [2, 3],
    whole: 7,
    pct: 30,
    w: 2,
    d: 3,
    h: 4,
    shaded: 1,
    ...(kind === "fraction-bar" && { parts: 4 }),
  };
}

/** As long as the dangerous characters, and as little of a word or a number. */
const HARMLESS: Record<string, string> = { "<": "(", ">": ")", '"': "*", "'": "~", "&": "=" };

test.each([...PAPER_VISUALS.keys()])("no text becomes markup in a %s", (kind) => {
  const dangerous = fc.string({ unit: fc.constantFrom(..."<>\"'&/"), minLength: 1, maxLength: 9 });
  fc.assert(
    fc.property(dangerous, (text) => {
      const source = drawn(kind, fields(text, kind));
      const plain = drawn(
        kind,
        fields(
          text.replace(/[<>"'&]/g, (one) => HARMLESS[one]!),
          kind,
        ),
      );
      expect(source).not.toBe("");
      for (const part of ["<", ">", '"']) expect(count(source, part)).toBe(count(plain, part));
    }),
  );
});

test.each([
  [
    ["cat", "the cat"],
    ["noun", "subject"],
    "<u>the <u>cat</u> <sup>noun</sup></u> <sup>subject</sup> saw a <u>cat</u> <sup>noun</sup> in a catalogue",
  ],
  [["saw a", "a cat"], [], "the cat <u>saw a</u> cat in a catalogue"],
  [
    ["at"],
    ["rhyme"],
    "the c<u>at</u> <sup>rhyme</sup> saw a c<u>at</u> <sup>rhyme</sup> in a c<u>at</u>alogue",
  ],
])("%j are marked each time, also inside one another", (spans, roles, marked) => {
  const text = "the cat saw a cat in a catalogue";
  expect(drawn("text-parts", { text, spans, roles })).toContain(`<p class="pp-text">${marked}</p>`);
});

test("every picture that a screen shows can be printed, and an unknown one is left out", () => {
  expect([...PAPER_VISUALS.keys()].sort()).toEqual(Object.keys(TEACH_VISUALS).sort());
  expect(printVisual({ kind: "constructor" })).toBeNull();
  expect(printVisual({ kind: "graph", params: { xs: "many" } })).toBeNull();
});

test.each<[kind: string, params: Record<string, unknown>, mark: string, times: number]>([
  ["fraction-bar", { parts: 4, shaded: 3 }, 'fill="#111" stroke-width="0"', 3],
  ["fraction-bar", { parts: 1e9, shaded: 0 }, "<rect", 400],
  ["ten-frame", { counters: 7, add: 5 }, "<circle", 12],
  ["ten-frame", { counters: 1e9 }, "<circle", 400],
  ["percent-grid", { pct: 37.6 }, 'height="20" fill="#111"', 38],
  ["pictogram", { categories: ["cats"], counts: [3], each: 0 }, "<span>", 3],
  ["number-line", { min: 0, max: 10, mark: 4 }, "<polygon", 1],
  ["number-line", { min: 0, max: 10 }, "<polygon", 0],
  ["map", { places: ["A", "B"], xs: [0, 9], ys: [0, 9], routes: [0, 1, 1, 7] }, "<polyline", 1],
  ["angle", { degrees: 40, others: [65], on: "line" }, "stroke-dasharray", 1],
])("a %s of %j has its marks", (kind, params, mark, times) => {
  expect(count(drawn(kind, params), mark)).toBe(times);
});

test("a graph with values below 0 has its axis at 0, inside the grid", () => {
  const graph = drawn("graph", { kind: "bar", xs: [1, 2], ys: [-4, 4] });
  const [axis] = [...graph.matchAll(/points="[\d.]+,([\d.]+) [\d.]+,\1"[^>]*stroke-width="1.8"/g)];
  const bars = [
    ...graph.matchAll(/<rect x="[\d.]+" y="([\d.]+)" width="[\d.]+" height="([\d.]+)"/g),
  ];
  const [below, above] = bars.map(([, y, height]) => ({ top: Number(y), height: Number(height) }));
  expect(below!.top).toBeCloseTo(Number(axis![1]));
  expect(above!.top + above!.height).toBeCloseTo(Number(axis![1]));
});
