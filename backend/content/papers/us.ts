import type { Paper } from "./types.ts";

export const US_PAPERS: Paper[] = [
  {
    id: "us-gifted-verbal",
    group: "Gifted & Talented",
    emoji: "🔤",
    label: "Verbal battery",
    subject: "11plus",
    years: [3, 6],
    durationMin: 15,
    standardised: true,
    sections: [
      {
        name: "Word links",
        skills: "verbal-word-analogies verbal-compound-words verbal-odd-words-out",
        questions: 9,
        marks: 1,
      },
      {
        name: "Word meanings",
        skills: "verbal-closest-meaning verbal-opposite-meaning verbal-double-meanings",
        questions: 9,
        marks: 1,
      },
    ],
  },
  {
    id: "us-gifted-non-verbal",
    group: "Gifted & Talented",
    emoji: "🔷",
    label: "Nonverbal battery",
    subject: "11plus",
    years: [3, 6],
    durationMin: 15,
    standardised: true,
    sections: [
      {
        name: "Figure series",
        skills:
          "non-verbal-series-one-change non-verbal-odd-one-out non-verbal-series-several-changes",
        questions: 6,
        marks: 1,
      },
      {
        name: "Figure matrices",
        skills: "non-verbal-shape-analogies non-verbal-matrices",
        questions: 6,
        marks: 1,
      },
      { name: "Paper folding", skills: "non-verbal-fold-and-punch", questions: 4, marks: 1 },
    ],
  },
  {
    id: "us-private-school-entrance",
    group: "Private school entrance",
    emoji: "🎯",
    label: "Middle level entrance test",
    sublabel: "Quantitative and verbal",
    subject: "11plus",
    years: [6, 9],
    durationMin: 25,
    standardised: true,
    perWrong: -0.25,
    note: "A wrong answer takes a quarter of a point away; a blank takes nothing.",
    sections: [
      {
        name: "Quantitative",
        skills:
          "percentages-of-amounts solving-equations mean scale-a-recipe rectangle-area add-fractions",
        questions: 12,
        marks: 1,
      },
      {
        name: "Synonyms and analogies",
        skills: "verbal-closest-meaning verbal-word-analogies verbal-double-meanings",
        questions: 12,
        marks: 1,
      },
    ],
  },
  {
    id: "us-elementary-math",
    group: "State tests",
    emoji: "🔢",
    label: "Elementary math",
    sublabel: "Grades 3 to 5",
    subject: "maths",
    years: [4, 6],
    durationMin: 30,
    sections: [
      {
        name: "Operations",
        skills:
          "times-table-6 column-subtraction short-multiplication short-division two-step-problems",
        questions: 10,
        marks: 1,
      },
      {
        name: "Fractions and decimals",
        skills:
          "equivalent-fractions add-fractions-same-denominator compare-fractions tenths-and-hundredths",
        questions: 8,
        marks: 1,
      },
      {
        name: "Measurement and geometry",
        skills: "rectangle-perimeter rectangle-area types-of-angle plotting-points",
        questions: 4,
        marks: 2,
      },
    ],
  },
  {
    id: "us-middle-school-math",
    group: "State tests",
    emoji: "📐",
    label: "Middle school math",
    sublabel: "Grades 6 to 8",
    subject: "maths",
    years: [7, 9],
    durationMin: 35,
    calc: true,
    sections: [
      {
        name: "Ratios and numbers",
        skills: "simplify-ratios add-subtract-negative-numbers divide-fractions best-buys",
        questions: 8,
        marks: 1,
      },
      {
        name: "Expressions and equations",
        skills: "like-terms solving-equations x-on-both-sides substitution",
        questions: 6,
        marks: 2,
      },
      {
        name: "Geometry and statistics",
        skills: "circle-area pythagoras chances median-mode-range",
        questions: 6,
        marks: 2,
      },
    ],
  },
  {
    id: "us-college-entrance-math",
    group: "College entrance",
    emoji: "🎓",
    label: "Math section",
    subject: "maths",
    years: [11, 13],
    durationMin: 35,
    calc: true,
    sections: [
      {
        name: "Algebra",
        skills: "x-on-both-sides simultaneous-equations inequalities gradients",
        questions: 8,
        marks: 1,
      },
      {
        name: "Advanced math",
        skills: "solving-quadratics quadratic-graphs negative-and-fractional-indices",
        questions: 7,
        marks: 1,
      },
      {
        name: "Problem solving and geometry",
        skills: "find-the-percentage-change scatter-graphs trigonometry-sides similar-shapes",
        questions: 7,
        marks: 1,
      },
    ],
  },
];
