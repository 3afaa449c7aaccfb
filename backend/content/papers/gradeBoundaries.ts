/** Letters or numbers, each from a share of the marks on. */
export interface GradeScale {
  kind: "grade";
  label: string;
  /** From the lowest grade up, with the percentage that it starts at. */
  grades: [grade: string, from: number][];
  /** The lowest grade that passes. */
  pass: string;
  note: string;
  /** The paper goes no further than its highest grade. */
  hasCeiling?: boolean;
}

/** A scale of scores with marks along it that children are measured against. */
export interface ScoreScale {
  kind: "scaled";
  label: string;
  /**
   * Percentages of the marks and their scores; between them it runs straight. The first marks lift no
   * score: luck alone brings as many.
   */
  points: [percent: number, score: number][];
  /** What a score stands for, the first to be reached first. */
  benchmarks: [score: number, label: string][];
  note: string;
}

const ESTIMATE = "An estimate: the real boundaries are set anew every year.";

export const SCALES = {
  ks1: {
    kind: "scaled",
    label: "Scaled score",
    points: [
      [0, 85],
      [15, 85],
      [58, 100],
      [100, 115],
    ],
    benchmarks: [[100, "the expected standard"]],
    note: ESTIMATE,
  },
  ks2: {
    kind: "scaled",
    label: "Scaled score",
    points: [
      [0, 80],
      [25, 80],
      [52, 100],
      [82, 110],
      [100, 120],
    ],
    benchmarks: [
      [100, "the expected standard"],
      [110, "the higher standard"],
    ],
    note: ESTIMATE,
  },
  gcseFoundation: {
    kind: "grade",
    label: "GCSE grade",
    grades: [
      ["U", 0],
      ["1", 13],
      ["2", 27],
      ["3", 42],
      ["4", 57],
      ["5", 71],
    ],
    pass: "4",
    note: ESTIMATE,
    hasCeiling: true,
  },
  gcseHigher: {
    kind: "grade",
    label: "GCSE grade",
    grades: [
      ["U", 0],
      ["3", 15],
      ["4", 21],
      ["5", 33],
      ["6", 46],
      ["7", 58],
      ["8", 71],
      ["9", 84],
    ],
    pass: "4",
    note: ESTIMATE,
  },
  aLevel: {
    kind: "grade",
    label: "A-level grade",
    grades: [
      ["U", 0],
      ["E", 22],
      ["D", 34],
      ["C", 46],
      ["B", 58],
      ["A", 70],
      ["A*", 84],
    ],
    pass: "E",
    note: ESTIMATE,
  },
  indianBoard: {
    kind: "grade",
    label: "Board grade",
    grades: [
      ["E", 0],
      ["D", 33],
      ["C2", 41],
      ["C1", 51],
      ["B2", 61],
      ["B1", 71],
      ["A2", 81],
      ["A1", 91],
    ],
    pass: "D",
    note: "Going by fixed percentages; the board itself grades by rank.",
  },
} satisfies Record<string, GradeScale | ScoreScale>;

export type ScaleId = keyof typeof SCALES;
