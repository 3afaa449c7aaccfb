import type { RegionId } from "../../../src/core/region.ts";
import type { Course, CourseUnit, Preparation } from "./types.ts";

type Told = "id" | "emoji" | "title" | "blurb" | "subject" | "suits" | "year" | "source";

/** A course that leads to an exam. Its last unit is a paper as long as the real one. */
export interface ExamPlan extends Pick<Course, Told> {
  for: string;
  exam: Preparation["exam"];
  domains: {
    name: string;
    /** In percent of the exam. */
    weight: number;
    /** Ids of topics. */
    topics: string;
    /** Parts of the syllabus that no question practises yet. */
    toCome?: Pick<CourseUnit, "id" | "title" | "aim">[];
  }[];
  /** The last school year whose skills it takes in. */
  upTo?: number;
}

const REASONING: Omit<ExamPlan, "title" | "for"> = {
  id: "entrance-exam",
  emoji: "🎓",
  blurb:
    "Puzzles with words, shapes and numbers that school never quite teaches. Learn how each kind works, and none of them will surprise you.",
  subject: "11plus",
  suits: [3, 6],
  exam: {
    questions: 50,
    minutes: 50,
    format: "mostly multiple choice, though every school sets its own papers",
  },
  domains: [
    {
      name: "Verbal reasoning",
      weight: 34,
      topics: `verbal-words-inside-words verbal-word-meanings verbal-codes-and-sequences
        verbal-links-and-logic`,
    },
    {
      name: "Non-verbal reasoning",
      weight: 33,
      topics: `non-verbal-series-and-sets non-verbal-grids-and-codes non-verbal-turns-and-mirrors
        non-verbal-paper-and-cubes`,
    },
    {
      name: "Numerical reasoning",
      weight: 33,
      topics: "numerical-patterns numerical-missing-numbers numerical-thinking-in-steps",
    },
  ],
};

const CONSTRUCTIONS = {
  id: "constructions-and-loci",
  title: "Constructions and loci",
  aim: "With a pair of compasses and a ruler you can halve any angle and find every point that keeps a rule.",
};

export const EXAM_PLANS: Record<RegionId, ExamPlan[]> = {
  uk: [
    {
      ...REASONING,
      title: "11 Plus reasoning",
      for: "The entrance exams of grammar schools and independent schools, mostly sat early in Year 6",
    },
    {
      id: "sats-maths",
      emoji: "📝",
      title: "Year 6 SATs maths",
      blurb: "All that the maths papers at the end of primary school can ask.",
      subject: "maths",
      suits: [5, 6],
      year: 6,
      source: "the national curriculum in England, Key Stage 2",
      for: "The national tests in maths in May of Year 6",
      exam: {
        questions: 36,
        minutes: 30,
        format: "arithmetic, followed by two reasoning papers of 40 minutes each",
        passMark: "a scaled score of 100",
      },
      domains: [
        {
          name: "Number, ratio and algebra",
          weight: 80,
          topics: `big-numbers-and-rounding below-zero written-multiplication-and-division
            factors-multiples-and-primes rules-for-calculating decimals using-fractions
            calculating-with-fractions percentages proportion-every-day balance-and-machines`,
        },
        {
          name: "Measurement, geometry and statistics",
          weight: 20,
          topics: `metric-units perimeter-and-area volume-and-surface angles coordinates
            reading-charts`,
        },
      ],
      upTo: 6,
    },
    {
      id: "gcse-maths",
      emoji: "🧠",
      title: "GCSE maths, Higher",
      blurb: "The whole Higher tier, from powers to the rules for any triangle.",
      subject: "maths",
      suits: [9, 11],
      year: 11,
      source: "the national subject content of GCSE mathematics",
      for: "GCSE mathematics, Higher tier, at the end of Year 11",
      exam: {
        questions: 25,
        minutes: 90,
        format: "one of three papers like this; the first is done without a calculator",
        passMark: "grade 4",
      },
      domains: [
        {
          name: "Number",
          weight: 15,
          topics: "powers-and-standard-form how-accurate indices-and-surds",
        },
        {
          name: "Algebra",
          weight: 30,
          topics: `expressions equations-and-inequalities sequences-and-lines
            quadratics-and-simultaneous-equations`,
        },
        {
          name: "Ratio, proportion and rates of change",
          weight: 20,
          topics: "ratio percentage-change direct-and-inverse-proportion speed-and-density",
        },
        {
          name: "Geometry and measures",
          weight: 20,
          topics: `volume-and-surface circles lines-polygons-similarity right-angled-triangles
            circle-theorems-and-vectors`,
          toCome: [CONSTRUCTIONS],
        },
        {
          name: "Probability and statistics",
          weight: 15,
          topics: "averages probability comparing-data",
        },
      ],
    },
  ],
  us: [
    {
      ...REASONING,
      title: "Gifted & Talented reasoning",
      for: "Tests for gifted programs, and the entrance tests of private schools",
    },
  ],
  in: [
    {
      ...REASONING,
      title: "Navodaya & scholarship reasoning",
      for: "The mental ability papers of school entrance and scholarship tests",
    },
    {
      id: "class-10-board-maths",
      emoji: "🧠",
      title: "Class 10 board maths",
      blurb: "Every part of the board paper, from prime factors to probability.",
      subject: "maths",
      suits: [10, 11],
      year: 11,
      source: "the national syllabus for Class 10",
      for: "The board examination in mathematics at the end of Class 10",
      exam: {
        questions: 38,
        minutes: 180,
        format: "five sections, from one mark to five marks a question",
        passMark: "33%",
      },
      domains: [
        {
          name: "Number and algebra",
          weight: 33,
          topics: `factors-multiples-and-primes equations-and-inequalities sequences-and-lines
            quadratics-and-simultaneous-equations`,
        },
        {
          name: "Geometry and trigonometry",
          weight: 41,
          topics: `lines-polygons-similarity right-angled-triangles circle-theorems-and-vectors`,
          toCome: [CONSTRUCTIONS],
        },
        { name: "Areas and volumes", weight: 12, topics: "circles volume-and-surface" },
        {
          name: "Statistics and probability",
          weight: 14,
          topics: "averages comparing-data probability",
        },
      ],
    },
  ],
};
