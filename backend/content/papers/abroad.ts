import { gradeName } from "../../../src/core/region.ts";

type Years = [
  usa: number | null,
  india: number | null,
  singapore: number | null,
  japan: number | null,
];

/**
 * When schools elsewhere teach a skill: the school year, counted as in the catalogue (a child turns
 * 10 in Year 5), in which the national curriculum asks for it. Null where it does not say. A skill
 * that nobody has looked up is not here, and is compared with nobody.
 */
// biome-ignore format: a table reads best with one row a line
const TAUGHT_ABROAD = new Map<string, Years>(Object.entries({
  "number-bonds": [1, 2, 2, 2],
  "add-within-20": [2, 2, 2, 2],
  "subtract-within-20": [2, 2, 2, 2],
  "count-in-steps": [3, 3, null, 2],
  "tens-and-ones": [2, 2, 2, 2],
  "share-equally": [4, 4, null, 4],
  "halves-and-quarters-of-shapes": [2, 5, 3, 3],
  "clock-hours": [2, null, 2, 2],
  "compare-numbers-to-100": [2, 3, 2, 2],
  "add-two-digit-numbers": [3, 3, 2, 3],
  "subtract-two-digit-numbers": [3, 3, 2, 3],
  "times-table-2": [4, 4, 3, 3],
  "times-table-5": [4, 4, 3, 3],
  "times-table-10": [4, 4, 3, 3],
  "clock-minutes": [3, null, 3, 2],
  "ruler-lengths": [3, null, null, 3],
  "coin-totals": [3, null, 2, null],
  "pictograms": [3, null, 2, null],
  "value-of-a-digit": [3, 4, 3, 3],
  "times-table-3": [4, 4, 3, 3],
  "times-table-4": [4, 4, 3, 3],
  "times-table-8": [4, null, 4, 3],
  "column-addition": [5, 4, 3, 4],
  "name-fractions": [4, 5, 3, 4],
  "bar-charts": [4, null, 4, 4],
  "times-table-6": [4, null, 4, 3],
  "times-table-7": [4, null, 4, 3],
  "times-table-9": [4, null, 4, 3],
  "round-whole-numbers": [4, null, 5, 5],
  "short-multiplication": [5, null, 4, 4],
  "equivalent-fractions": [5, 7, 4, 6],
  "add-fractions-same-denominator": [5, 7, 3, 4],
  "tenths-and-hundredths": [5, 6, 5, 4],
  "lines-of-symmetry": [5, 7, 5, 7],
  "types-of-angle": [5, 6, null, 5],
  "plotting-points": [6, 10, 8, 8],
  "rectangle-perimeter": [4, null, 4, null],
  "24-hour-clock": [null, 5, 5, null],
  "long-multiplication": [6, null, 5, 4],
  "short-division": [5, null, 4, 5],
  "factors-and-multiples": [5, 6, 5, 6],
  "prime-numbers": [5, 7, 8, 8],
  "negative-numbers": [7, 7, 8, 8],
  "mixed-numbers": [5, 7, 5, 5],
  "add-subtract-decimals": [6, 7, 5, 5],
  "what-per-cent-means": [7, 8, 6, 6],
  "angles-on-a-line": [8, 8, 6, null],
  "rectangle-area": [4, 6, 4, 5],
  "line-graphs": [null, null, 5, 5],
  "order-of-operations": [6, null, 6, 5],
  "add-fractions": [6, 7, 6, 6],
  "multiply-fractions": [6, 8, 6, 7],
  "multiply-decimals": [6, 8, null, 6],
  "percentages-of-amounts": [7, 8, 6, 6],
  "scale-a-recipe": [7, 7, null, 7],
  "letters-for-numbers": [7, 7, 7, 7],
  "angles-in-triangles": [9, 8, 6, 6],
  "four-quadrants": [7, 10, 8, 8],
  "triangle-area": [7, 8, 6, 6],
  "cuboid-volume": [6, 9, 6, 6],
  "mean": [7, 8, null, 6],
  "add-subtract-negative-numbers": [8, 7, 8, 8],
  "prime-factors": [null, 7, 8, 8],
  "hcf-and-lcm": [7, 7, 8, 6],
  "divide-fractions": [7, 8, 7, 7],
  "solving-equations": [7, 8, 8, 8],
  "parallelogram-area": [7, 8, 8, 6],
  "median-mode-range": [7, 8, null, 7],
  "pie-charts": [null, 9, 7, 6],
  "chances": [8, null, 9, 9],
  "index-laws": [9, 8, 10, 11],
  "standard-form": [9, 8, 10, null],
  "expanding-brackets": [8, 9, 8, 8],
  "x-on-both-sides": [9, 9, 8, 8],
  "parallel-line-angles": [9, 8, 8, 9],
  "circumference": [8, 8, 7, 6],
  "circle-area": [8, 8, 7, 7],
  "inequalities": [8, 12, null, 11],
  "direct-proportion": [8, 9, 9, 7],
  "inverse-proportion": [null, 9, 9, 7],
  "gradients": [9, 12, 9, 9],
  "polygon-angles": [null, 9, 8, 9],
  "similar-shapes": [9, 11, 9, 10],
  "pythagoras": [9, 8, 9, 10],
  "trigonometry-sides": [11, 11, 9, 11],
  "prism-volume": [9, 9, 8, 7],
  "simplify-surds": [null, 10, null, 10],
  "factorising-quadratics": [10, 10, 9, 10],
  "solving-quadratics": [10, 11, 9, 10],
  "simultaneous-equations": [9, 11, 9, 9],
  "trigonometry-angles": [11, 11, 9, 11],
  "circle-theorems": [11, 10, 10, 10],
  "combined-events": [8, null, null, 9],
  "rationalise-denominators": [null, 10, null, 10],
  "sine-and-cosine-rules": [11, null, 10, 11],
}));

export interface SchoolSystem {
  id: string;
  name: string;
  /** The name within a sentence, where it is another one. */
  place?: string;
  /** What children there call a school year. */
  stage: (year: number) => string;
  /** When a skill of our own year is taught there; null when that is not known. */
  taughtIn: (skillId: string, ownYear: number) => number | null;
}

/** The stages of a school that goes on under another name, and counts from 1 again. */
function stages(...parts: [name: string, firstYear: number][]) {
  return (year: number) => {
    const [name, first] = parts.findLast(([, from]) => year >= from) ?? parts[0]!;
    return `${name} ${Math.max(1, year - first + 1)}`;
  };
}

const column = (index: 0 | 1 | 2 | 3) => (skillId: string) =>
  TAUGHT_ABROAD.get(skillId)?.[index] ?? null;

export const SCHOOL_SYSTEMS: SchoolSystem[] = [
  {
    id: "uk",
    name: "England",
    stage: (year) => gradeName("uk", year),
    // The catalogue follows the English years; only skills that were looked up are compared.
    taughtIn: (skillId, ownYear) => (TAUGHT_ABROAD.has(skillId) ? ownYear : null),
  },
  {
    id: "us",
    name: "United States",
    place: "the United States",
    stage: (year) => gradeName("us", year),
    taughtIn: column(0),
  },
  { id: "in", name: "India", stage: (year) => gradeName("in", year), taughtIn: column(1) },
  {
    id: "singapore",
    name: "Singapore",
    stage: stages(["Primary", 2], ["Secondary", 8]),
    taughtIn: column(2),
  },
  {
    id: "japan",
    name: "Japan",
    stage: stages(["Grade", 2], ["Junior high", 8], ["High school", 11]),
    taughtIn: column(3),
  },
];
