import type { Paper } from "./types.ts";

const LEAVE_BLANKS = "A wrong answer takes a quarter of a mark away; a blank takes nothing.";

export const UK_PAPERS: Paper[] = [
  {
    id: "uk-11plus-verbal",
    group: "11 Plus",
    emoji: "🔤",
    label: "Verbal reasoning",
    sublabel: "Words, codes and logic",
    subject: "11plus",
    years: [4, 6],
    durationMin: 25,
    standardised: true,
    sections: [
      {
        name: "Words and their meanings",
        skills:
          "verbal-closest-meaning verbal-opposite-meaning verbal-odd-words-out verbal-double-meanings verbal-word-analogies",
        questions: 12,
        marks: 1,
      },
      {
        name: "Letters and codes",
        skills:
          "verbal-shared-letter verbal-hidden-words verbal-letter-sequences verbal-number-codes verbal-letter-codes",
        questions: 12,
        marks: 1,
      },
      {
        name: "Logic",
        skills: "verbal-logic-in-order verbal-logic-who-has-what verbal-logic-must-be-true",
        questions: 6,
        marks: 1,
      },
    ],
  },
  {
    id: "uk-11plus-non-verbal",
    group: "11 Plus",
    emoji: "🔷",
    label: "Non-verbal reasoning",
    sublabel: "Shapes, patterns and cubes",
    subject: "11plus",
    years: [4, 6],
    durationMin: 20,
    standardised: true,
    sections: [
      {
        name: "Series and odd ones out",
        skills:
          "non-verbal-series-one-change non-verbal-odd-one-out non-verbal-series-several-changes non-verbal-turned-or-flipped",
        questions: 8,
        marks: 1,
      },
      {
        name: "Grids, pairs and codes",
        skills:
          "non-verbal-shape-analogies non-verbal-rotation non-verbal-reflection non-verbal-matrices non-verbal-shape-codes",
        questions: 10,
        marks: 1,
      },
      {
        name: "Paper and cubes",
        skills: "non-verbal-counting-cubes non-verbal-fold-and-punch non-verbal-completing-blocks",
        questions: 6,
        marks: 1,
      },
    ],
  },
  {
    id: "uk-11plus-maths",
    group: "11 Plus",
    emoji: "🧮",
    label: "Maths",
    sublabel: "Number puzzles and school maths",
    subject: "11plus",
    years: [4, 6],
    durationMin: 30,
    standardised: true,
    sections: [
      {
        name: "Number puzzles",
        skills:
          "numerical-number-sequences numerical-balanced-sums numerical-related-numbers numerical-two-sequences numerical-letter-sums numerical-think-of-a-number",
        questions: 12,
        marks: 1,
      },
      {
        name: "School maths",
        skills:
          "fractions-of-amounts factors-and-multiples rectangle-area angles-on-a-line what-per-cent-means mean order-of-operations",
        questions: 14,
        marks: 1,
      },
      {
        name: "Problems in several steps",
        skills: "two-step-problems numerical-share-puzzles scale-a-recipe",
        questions: 4,
        marks: 2,
      },
    ],
  },
  {
    id: "uk-selective-mixed",
    group: "11 Plus",
    emoji: "🎯",
    label: "Mixed reasoning",
    sublabel: "Selective schools, against the clock",
    subject: "11plus",
    years: [5, 6],
    durationMin: 15,
    standardised: true,
    perWrong: -0.25,
    note: LEAVE_BLANKS,
    sections: [
      {
        name: "Verbal",
        skills:
          "verbal-closest-meaning verbal-word-analogies verbal-letter-codes verbal-double-meanings",
        questions: 8,
        marks: 1,
      },
      {
        name: "Numerical",
        skills:
          "numerical-number-sequences numerical-related-numbers numerical-letter-sums numerical-counting-ways",
        questions: 8,
        marks: 1,
      },
      {
        name: "Non-verbal",
        skills: "non-verbal-matrices non-verbal-odd-one-out non-verbal-shape-codes",
        questions: 4,
        marks: 1,
      },
    ],
  },
  {
    id: "uk-ks1-maths",
    group: "SATs",
    emoji: "🔢",
    label: "Maths",
    sublabel: "Key Stage 1",
    subject: "maths",
    years: [1, 2],
    durationMin: 20,
    scale: "ks1",
    sections: [
      {
        name: "Sums",
        skills:
          "add-within-20 subtract-within-20 times-table-2 add-two-digit-numbers times-table-10 subtract-two-digit-numbers times-table-5 missing-numbers",
        questions: 10,
        marks: 1,
        written: "short",
      },
      {
        name: "Thinking about numbers and shapes",
        skills:
          "compare-numbers-to-100 halves-and-quarters-of-amounts clock-minutes coin-totals pictograms",
        questions: 10,
        marks: 1,
        written: "short",
      },
    ],
  },
  {
    id: "uk-ks2-arithmetic",
    group: "SATs",
    emoji: "➗",
    label: "Maths: arithmetic",
    sublabel: "Key Stage 2, paper 1",
    subject: "maths",
    years: [5, 6],
    durationMin: 30,
    scale: "ks2",
    sections: [
      {
        name: "Adding and taking away",
        skills: "column-addition column-subtraction add-subtract-decimals",
        questions: 9,
        marks: 1,
        written: "short",
      },
      {
        name: "Multiplying and dividing",
        skills:
          "multiply-divide-by-10-100-1000 short-multiplication order-of-operations multiply-decimals",
        questions: 12,
        marks: 1,
        written: "short",
      },
      {
        name: "Fractions and percentages",
        skills:
          "fractions-of-amounts add-fractions-same-denominator add-fractions multiply-fractions percentages-of-amounts",
        questions: 11,
        marks: 1,
        written: "short",
      },
      {
        name: "Long calculations",
        skills: "long-multiplication short-division",
        questions: 4,
        marks: 2,
        written: "short",
      },
    ],
  },
  {
    id: "uk-ks2-reasoning",
    group: "SATs",
    emoji: "🤔",
    label: "Maths: reasoning",
    sublabel: "Key Stage 2, paper 2",
    subject: "maths",
    years: [5, 6],
    durationMin: 40,
    scale: "ks2",
    sections: [
      {
        name: "Number",
        skills:
          "numbers-to-ten-million round-whole-numbers negative-numbers prime-numbers order-decimals fractions-decimals-percentages",
        questions: 9,
        marks: 1,
        written: "short",
      },
      {
        name: "Shape and space",
        skills:
          "quadrilaterals angles-in-triangles four-quadrants nets radius-and-diameter reflecting-shapes",
        questions: 6,
        marks: 1,
      },
      {
        name: "Measuring and charts",
        skills: "rectangle-area cuboid-volume line-graphs mean length-units",
        questions: 5,
        marks: 2,
        written: "short",
      },
      {
        name: "Problems in several steps",
        skills: "two-step-problems scale-a-recipe letters-for-numbers",
        questions: 5,
        marks: 2,
        written: "short",
      },
    ],
  },
  {
    id: "uk-ks2-grammar",
    group: "SATs",
    emoji: "✏️",
    label: "Grammar and spelling",
    sublabel: "Key Stage 2",
    subject: "english",
    years: [5, 6],
    durationMin: 30,
    scale: "ks2",
    sections: [
      {
        name: "Grammar",
        skills:
          "grammar-adverbs-prepositions grammar-small-words grammar-verb-forms grammar-modal-verbs grammar-relative-clauses grammar-active-passive",
        questions: 12,
        marks: 1,
        written: "short",
      },
      {
        name: "Punctuation",
        skills:
          "punctuation-commas punctuation-possession punctuation-speech punctuation-parenthesis punctuation-colons",
        questions: 10,
        marks: 1,
        written: "short",
      },
      {
        name: "Words and spelling",
        skills:
          "vocabulary-synonyms spelling-prefixes spelling-silent-letters spelling-longer-words vocabulary-word-roots",
        questions: 10,
        marks: 1,
        written: "short",
      },
    ],
  },
  {
    id: "uk-ks2-reading",
    group: "SATs",
    emoji: "📖",
    label: "Reading",
    sublabel: "Key Stage 2",
    subject: "english",
    years: [5, 6],
    durationMin: 40,
    scale: "ks2",
    sections: [
      {
        name: "Find it and know the words",
        skills: "reading-facts reading-word-meanings reading-exact-words",
        questions: 10,
        marks: 1,
        written: "short",
      },
      {
        name: "Between the lines",
        skills: "reading-between-the-lines reading-summaries reading-proof",
        questions: 4,
        marks: 1,
      },
      {
        name: "Explain it",
        skills: "reading-between-the-lines",
        questions: 2,
        marks: 2,
        written: "long",
      },
      {
        name: "Prove it from the text",
        skills: "reading-proof",
        questions: 2,
        marks: 3,
        written: "long",
      },
    ],
  },
  {
    id: "uk-times-tables",
    group: "Checks",
    emoji: "✖️",
    label: "Times tables check",
    sublabel: "Against the clock",
    subject: "maths",
    years: [3, 5],
    durationMin: 5,
    sections: [
      {
        name: "Times tables",
        skills:
          "times-table-3 times-table-4 times-table-6 times-table-8 times-table-7 times-table-9 times-table-11 times-table-12",
        questions: 25,
        marks: 1,
        written: "short",
      },
    ],
  },
  {
    id: "uk-ks3-maths",
    group: "Key Stage 3",
    emoji: "📐",
    label: "Maths",
    sublabel: "Years 7 to 9",
    subject: "maths",
    years: [7, 9],
    durationMin: 40,
    sections: [
      {
        name: "Number",
        skills:
          "add-subtract-negative-numbers squares-cubes-and-roots prime-factors divide-fractions standard-form percentage-increase-decrease",
        questions: 8,
        marks: 1,
        written: "short",
      },
      {
        name: "Algebra",
        skills: "like-terms substitution solving-equations expanding-brackets nth-term",
        questions: 6,
        marks: 2,
        written: "short",
      },
      {
        name: "Shape and data",
        skills: "parallelogram-area circle-area median-mode-range chances pythagoras",
        questions: 6,
        marks: 2,
        written: "short",
      },
    ],
  },
  {
    id: "uk-ks3-science",
    group: "Key Stage 3",
    emoji: "🔬",
    label: "Science",
    sublabel: "Years 7 to 9",
    subject: "science",
    years: [7, 9],
    durationMin: 30,
    sections: [
      {
        name: "Biology",
        skills: "animal-and-plant-cells food-webs photosynthesis breathing",
        questions: 8,
        marks: 1,
      },
      {
        name: "Chemistry",
        skills: "acids-and-alkalis elements-and-compounds inside-the-atom the-rock-cycle",
        questions: 8,
        marks: 1,
        written: "short",
      },
      {
        name: "Physics",
        skills: "measuring-speed density-and-floating series-and-parallel using-formulas",
        questions: 6,
        marks: 2,
        written: "short",
      },
    ],
  },
  {
    id: "uk-gcse-maths-foundation",
    group: "GCSE",
    emoji: "📐",
    label: "Maths",
    tier: "Foundation",
    sublabel: "Without a calculator",
    subject: "maths",
    years: [10, 11],
    durationMin: 45,
    scale: "gcseFoundation",
    sections: [
      {
        name: "One step",
        skills:
          "add-subtract-negative-numbers fractions-decimals-percentages simplify-ratios like-terms squares-cubes-and-roots median-mode-range",
        questions: 12,
        marks: 1,
        written: "short",
      },
      {
        name: "Show your method",
        skills:
          "percentages-of-amounts share-in-a-ratio solving-equations angles-in-triangles hcf-and-lcm substitution direct-proportion",
        questions: 9,
        marks: 2,
        written: "short",
      },
      {
        name: "Longer problems",
        skills: "parallelogram-area x-on-both-sides mean-from-a-table percentage-increase-decrease",
        questions: 5,
        marks: 3,
        written: "short",
      },
    ],
  },
  {
    id: "uk-gcse-maths-higher",
    group: "GCSE",
    emoji: "📐",
    label: "Maths",
    tier: "Higher",
    sublabel: "With a calculator",
    subject: "maths",
    years: [10, 11],
    durationMin: 45,
    calc: true,
    scale: "gcseHigher",
    sections: [
      {
        name: "One step",
        skills:
          "vectors quadratic-graphs error-intervals gradients inequalities negative-and-fractional-indices standard-form factorising",
        questions: 8,
        marks: 1,
        written: "short",
      },
      {
        name: "Show your method",
        skills:
          "pythagoras trigonometry-sides reverse-percentages solving-quadratics circle-theorems simplify-surds similar-shapes polygon-angles",
        questions: 8,
        marks: 2,
        written: "short",
      },
      {
        name: "Longer problems",
        skills:
          "simultaneous-equations compound-percentage-change combined-events sine-and-cosine-rules sectors",
        questions: 5,
        marks: 4,
        written: "short",
      },
    ],
  },
  {
    id: "uk-gcse-science",
    group: "GCSE",
    emoji: "🧪",
    label: "Combined science",
    tier: "Higher",
    subject: "science",
    years: [10, 11],
    durationMin: 40,
    calc: true,
    scale: "gcseHigher",
    sections: [
      {
        name: "Biology",
        skills:
          "punnett-squares heart-as-a-pump fighting-disease nerves-and-hormones photosynthesis animal-and-plant-cells",
        questions: 8,
        marks: 1,
      },
      {
        name: "Chemistry",
        skills:
          "balancing-equations counting-in-moles inside-the-atom climate-change acids-and-alkalis elements-and-compounds",
        questions: 8,
        marks: 2,
        written: "short",
      },
      {
        name: "Physics",
        skills: "energy-and-power waves half-life resistance series-and-parallel using-formulas",
        questions: 8,
        marks: 2,
        written: "short",
      },
      {
        name: "Explain it",
        skills: "breathing fighting-disease nerves-and-hormones energy-and-power",
        questions: 3,
        marks: 3,
        written: "long",
      },
    ],
  },
  {
    id: "uk-a-level-maths",
    group: "A-level",
    emoji: "∫",
    label: "Maths",
    sublabel: "Pure maths and statistics",
    subject: "maths",
    years: [12, 13],
    durationMin: 50,
    calc: true,
    scale: "aLevel",
    sections: [
      {
        name: "Pure maths",
        skills:
          "differentiate-powers integrate-powers logarithms binomial-expansion trigonometric-identities radians",
        questions: 10,
        marks: 3,
        written: "short",
      },
      {
        name: "Using calculus",
        skills: "stationary-points area-under-a-curve chain-and-product-rules",
        questions: 4,
        marks: 5,
        written: "short",
      },
      {
        name: "Statistics",
        skills: "binomial-distribution normal-distribution",
        questions: 4,
        marks: 4,
        written: "short",
      },
    ],
  },
];
