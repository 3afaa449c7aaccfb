import { expect, test } from "vitest";
import { describeFigure } from "./describeFigure.ts";
import { formatFigureAmount, formatFigureNumber } from "./figureNumbers.ts";
import { validateFigure } from "./validateFigure.ts";

type Case = [kind: string, params: Record<string, unknown>];

const LINE = { min: 0, max: 10 };
const YEARS = { start: 1000, end: 1100, years: [1066], events: ["Battle of Hastings"] };
const STAGES = ["egg", "caterpillar", "butterfly"];
const POINTS = { xs: [1, 2, 3], ys: [4, 5, 6] };

test.each<Case>([
  ["number-line", { ...LINE, step: 2 }],
  ["number-line", { min: "0", max: "10", mark: "3.5" }],
  ["number-line", { ...LINE, band: { from: 12, to: 15 } }],
  ["bar-model", { op: "parts", parts: 4, shaded: 4 }],
  ["bar-model", { op: "add", x: "5", y: 2 }],
  ["bar-model", { op: "sub", x: 5, y: 5 }],
  ["array-grid", { rows: 12, cols: 1 }],
  ["fraction-bar", { parts: 3, shaded: 0, of: null }],
  ["ten-frame", { counters: 7, add: 5 }],
  ["part-whole", { parts: [3, 4] }],
  ["part-whole", { parts: [3, 0], missing: 1, whole: 8 }],
  ["timeline", { ...YEARS, bandFrom: 1050, bandTo: 1050 }],
  ["cycle", { stages: STAGES, pick: 2 }],
  ["graph", { ...POINTS, markX: 2, markY: 99 }],
])("draws a sound %s: %j", (kind, params) => {
  expect(validateFigure({ kind, params })).toBe(true);
});

test.each<Case>([
  ["pie", { parts: 2 }],
  ["constructor", {}],
  ["number-line", LINE],
  ["number-line", { min: 10, max: 10, step: 1 }],
  ["number-line", { ...LINE, mark: 11 }],
  ["number-line", { ...LINE, marks: [{ at: 3 }, null] }],
  ["number-line", { ...LINE, step: 0 }],
  ["bar-model", { op: "parts", parts: "4", shaded: 1 }],
  ["bar-model", { op: "sub", x: 5, y: 6 }],
  ["bar-model", { op: "times", x: 5, y: 6 }],
  ["array-grid", { rows: 13, cols: 2 }],
  ["fraction-bar", { parts: 3, shaded: 4 }],
  ["ten-frame", { counters: 41 }],
  ["ten-frame", { counters: 0 }],
  ["part-whole", { parts: [3, 4], whole: 8 }],
  ["part-whole", { parts: [3, 9], missing: 0, whole: 8 }],
  ["timeline", { ...YEARS, bandFrom: 1050 }],
  ["timeline", { ...YEARS, events: [" "] }],
  ["timeline", { ...YEARS, years: Array(11).fill(1066), events: Array(11).fill("x") }],
  ["cycle", { stages: STAGES.slice(1) }],
  ["cycle", { stages: [...STAGES, "x".repeat(91)] }],
  ["graph", { ...POINTS, kind: "bar" }],
  ["graph", { ...POINTS, markX: 4, markY: 5 }],
  ["graph", { ...POINTS, markY: 5 }],
])("refuses a faulty %s: %j", (kind, params) => {
  expect(validateFigure({ kind, params })).toBe(false);
});

test.each<[...Case, title: string, desc: string]>([
  [
    "number-line",
    { min: 0, max: 2000, mark: 1500, band: { from: 5, to: 9, openFrom: true, label: "here" } },
    "Number line from 0 to 2,000",
    "A number line from 0 to 2,000. A point is marked at 1,500. The stretch from just above 5 to 9 is shaded, labelled here.",
  ],
  [
    "bar-model",
    { op: "parts", parts: 4, shaded: 3, total: 20, sym: "£" },
    "Bar model: 3 out of 4 equal parts",
    "A bar worth £20 cut into 4 equal parts, with 3 of them shaded. Each part is £5, so the shaded part is £15.",
  ],
  [
    "bar-model",
    { op: "sub", x: 9, y: 4, unknown: "rem", sym: "cm" },
    "Bar model: 4 cm taken from 9 cm",
    "A whole bar of 9 cm. A part of 4 cm is cut off it, leaving the amount being asked for.",
  ],
  [
    "array-grid",
    { rows: 1, cols: 5 },
    "Array of 1 row by 5 columns",
    "1 row of counters with 5 in every row, 5 altogether.",
  ],
  [
    "fraction-bar",
    { parts: 4, shaded: 1 },
    "Fraction bar: 1 of 4 parts shaded",
    "A bar cut into 4 equal parts, with 1 of them shaded — 1 out of 4.",
  ],
  [
    "ten-frame",
    { counters: 7, add: 5 },
    "Ten frame showing 12",
    "2 frames of ten squares, 7 of them filled with a counter, then 5 more counters added in a second colour, making 12 in all. 8 squares are still empty.",
  ],
  [
    "part-whole",
    { parts: [3, 0], labels: ["red", "blue"], missing: 1, whole: 8 },
    "Part–whole model of 8",
    "A whole of 8 sits above its 2 parts: 3 (red), an unknown part (blue). The blank part is what the question asks for — 5.",
  ],
  [
    "timeline",
    { start: -500, end: 100, years: [43], events: ["Romans invade"], era: "BCE/CE" },
    "Timeline from 500 BCE to 100 CE",
    "A dated line running from 500 BCE to 100 CE, with 1 event plotted on it: 43 CE, Romans invade.",
  ],
  [
    "cycle",
    { stages: STAGES, pick: 0 },
    "Cycle of 3 stages",
    "3 stages arranged in a ring, each with an arrow to the next: egg → caterpillar → butterfly, and then back to egg. The stage being asked about, egg, is highlighted.",
  ],
  [
    "graph",
    { ...POINTS, xLabel: "hours", markX: 2, markY: 5 },
    "line graph of y against hours",
    "A line graph with hours across the bottom and y up the side. The points are (1, 4), (2, 5), (3, 6). A reading is marked at 2 on the hours axis, giving 5.",
  ],
  ["pie", {}, "Figure", ""],
])("says what a %s shows: %j", (kind, params, title, desc) => {
  expect(describeFigure(kind, params)).toEqual({ title, desc });
});

test.each([
  [2.5, "£", "£2.50"],
  [3, "cm", "3 cm"],
  [1234, "$", "$1,234"],
  [-3, "£", "-£3"],
  [-0.05, "£", "-£0.05"],
  [-0.001, "£", "£0.00"],
  [-0.001, "", "0"],
  [-12000.5, "", "-12,000.5"],
  [999.999, "", "1000"],
  ["some", "€", "€some"],
])("writes %s with %j as %s", (value, sym, text) => {
  expect(formatFigureAmount(value, sym)).toBe(text);
});

test("leaves the thousands together when asked to", () => {
  expect(formatFigureNumber(12345, false)).toBe("12345");
});
