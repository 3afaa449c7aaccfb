import { clamp } from "../../src/core/numbers.ts";
import type { TestGrading } from "../../src/questions/sessions/papers/types.ts";
import { type GradeScale, SCALES, type ScoreScale } from "../content/papers/gradeBoundaries.ts";
import type { Paper } from "../content/papers/types.ts";

const marksAt = (percent: number, total: number) => Math.ceil((percent * total) / 100);

/** How many whole marks are missing. */
const missing = (wanted: number, earned: number) => Math.ceil(wanted - earned);

function byGrade(scale: GradeScale, tier: string | undefined, earned: number, total: number) {
  const from = scale.grades.map(([, percent]) => marksAt(percent, total));
  const at = from.findLastIndex((marks) => earned >= marks);
  const passAt = scale.grades.findIndex(([grade]) => grade === scale.pass);
  const next = scale.grades[at + 1];
  return {
    kind: scale.kind,
    scaleLabel: scale.label,
    grade: scale.grades[Math.max(0, at)]?.[0],
    tier,
    passed: at >= passAt,
    passPct: scale.grades[passAt]?.[1],
    nextGrade: next && {
      grade: next[0],
      marksNeeded: missing(from[at + 1] as number, earned),
    },
    tierCeiling: scale.hasCeiling ? `grade ${scale.grades.at(-1)?.[0]}` : undefined,
    note: scale.note,
  };
}

function byScore(scale: ScoreScale, earned: number, total: number) {
  const percent = clamp((100 * earned) / total, 0, 100);
  const after = Math.max(
    1,
    scale.points.findIndex(([from]) => from >= percent),
  );
  const [[p1, s1], [p2, s2]] = scale.points.slice(after - 1, after + 1) as [
    [number, number],
    [number, number],
  ];
  const score = Math.floor(s1 + ((percent - p1) / (p2 - p1)) * (s2 - s1));
  const [benchmark, benchmarkLabel] = scale.benchmarks[0] as [number, string];
  const next = scale.benchmarks.find(([wanted]) => score < wanted);
  const nextFrom = scale.points.find(([, wanted]) => wanted === next?.[0])?.[0];
  return {
    kind: scale.kind,
    scaleLabel: scale.label,
    grade: String(score),
    metBenchmark: score >= benchmark,
    benchmark,
    benchmarkLabel,
    nextGrade:
      next && nextFrom !== undefined
        ? {
            grade: String(next[0]),
            label: next[1],
            marksNeeded: missing(marksAt(nextFrom, total), earned),
          }
        : undefined,
    note: scale.note,
  };
}

/** What a board would make of the marks on a paper. */
export function gradingOf(paper: Paper, earned: number, total: number): TestGrading | undefined {
  const scale: GradeScale | ScoreScale | undefined = paper.scale && SCALES[paper.scale];
  if (!scale) return undefined;
  return scale.kind === "grade"
    ? byGrade(scale, paper.tier, earned, total)
    : byScore(scale, earned, total);
}

const LOWEST = "Room to grow";
const WORDS: [from: number, word: string][] = [
  [85, "Excellent"],
  [65, "Strong"],
  [45, "Getting there"],
];

/**
 * A plain word where no board has a scale. None for much that luck alone may have brought: praise would
 * flatter, and the lowest word would hurt whoever knew it.
 */
export function gradeWord(percent: number, isWithinLuck = false): string | undefined {
  const better = WORDS.find(([from]) => percent >= from)?.[1];
  return better && isWithinLuck ? undefined : (better ?? LOWEST);
}

const FEWEST_OTHERS = 30;
/** What children who sit a paper usually get, until enough of them have. */
const USUAL = { mean: 60, spread: 20 };

function spreadOf(values: number[]) {
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
  const variance = values.reduce((sum, value) => sum + (value - mean) ** 2, 0) / values.length;
  // Where all have got the same, one mark more is no feat.
  return { mean, spread: Math.max(5, Math.sqrt(variance)) };
}

/** Sets a result beside those of others: 100 is average, and two in three lie from 85 to 115. */
export function compare(percent: number, others: number[]) {
  const isCohort = others.length >= FEWEST_OTHERS;
  const { mean, spread } = isCohort ? spreadOf(others) : USUAL;
  const distance = (percent - mean) / spread;
  const below = 1 / (1 + Math.exp(-1.702 * distance));
  return {
    sas: clamp(Math.round(100 + 15 * distance), 70, 140),
    percentile: clamp(Math.round(100 * below), 1, 99),
    sasBasis: isCohort ? "cohort" : "estimate",
    cohortSize: others.length,
  };
}
