import type { Paper } from "./types.ts";

export const IN_PAPERS: Paper[] = [
  {
    id: "in-navodaya",
    group: "Navodaya & NMMS",
    emoji: "🏫",
    label: "Navodaya entrance",
    sublabel: "Class 5",
    subject: "11plus",
    years: [5, 6],
    durationMin: 35,
    standardised: true,
    sections: [
      {
        name: "Mental ability",
        skills:
          "non-verbal-odd-one-out non-verbal-series-one-change non-verbal-reflection non-verbal-matrices non-verbal-fold-and-punch",
        questions: 15,
        marks: 1,
      },
      {
        name: "Arithmetic",
        skills:
          "factors-and-multiples fractions-of-amounts percentages-of-amounts time-gaps rectangle-area",
        questions: 10,
        marks: 1,
      },
      {
        name: "Language",
        skills: "reading-facts reading-word-meanings reading-between-the-lines",
        questions: 5,
        marks: 1,
      },
    ],
  },
  {
    id: "in-nmms",
    group: "Navodaya & NMMS",
    emoji: "🎓",
    label: "Merit scholarship",
    sublabel: "Class 8",
    subject: "11plus",
    years: [8, 9],
    durationMin: 35,
    standardised: true,
    sections: [
      {
        name: "Mental ability",
        skills:
          "verbal-letter-codes verbal-word-analogies numerical-number-sequences non-verbal-matrices verbal-logic-must-be-true",
        questions: 15,
        marks: 1,
      },
      {
        name: "Scholastic aptitude",
        skills:
          "solving-equations acids-and-alkalis expanding-brackets density-and-floating citizenship-indian-elections photosynthesis",
        questions: 15,
        marks: 1,
      },
    ],
  },
  {
    id: "in-olympiad-maths",
    group: "Olympiads",
    emoji: "🏅",
    label: "Maths Olympiad",
    sublabel: "Classes 5 to 7",
    subject: "maths",
    years: [6, 8],
    durationMin: 20,
    perWrong: -0.25,
    note: "A wrong answer takes a quarter of a mark away; a blank takes nothing.",
    sections: [
      {
        name: "Logical reasoning",
        skills: "numerical-related-numbers numerical-letter-sums verbal-logic-must-be-true",
        questions: 6,
        marks: 1,
      },
      {
        name: "Mathematics",
        skills: "order-of-operations prime-factors add-fractions angles-in-triangles mean",
        questions: 10,
        marks: 1,
      },
      {
        name: "Achievers",
        skills: "numerical-counting-ways hcf-and-lcm share-in-a-ratio",
        questions: 4,
        marks: 3,
      },
    ],
  },
  {
    id: "in-class-10-maths",
    group: "Board exams",
    emoji: "📐",
    label: "Maths",
    sublabel: "Class 10",
    subject: "maths",
    years: [10, 11],
    durationMin: 45,
    scale: "indianBoard",
    sections: [
      {
        name: "Section A",
        skills:
          "prime-factors factorising-quadratics similar-shapes trigonometry-sides combined-events",
        questions: 10,
        marks: 1,
      },
      {
        name: "Section B",
        skills: "solving-quadratics simultaneous-equations circle-theorems mean-from-a-table",
        questions: 6,
        marks: 2,
        written: "short",
      },
      {
        name: "Section C",
        skills: "sectors trigonometry-angles prism-volume",
        questions: 6,
        marks: 3,
        written: "short",
      },
    ],
  },
  {
    id: "in-hindi",
    group: "School exams",
    emoji: "🕉️",
    label: "हिन्दी",
    sublabel: "Classes 3 to 6",
    subject: "hindi",
    years: [4, 7],
    durationMin: 20,
    sections: [
      {
        name: "व्याकरण",
        skills: "hindi-gender hindi-number hindi-word-kinds hindi-tenses",
        questions: 8,
        marks: 1,
        written: "short",
      },
      {
        name: "शब्द भंडार",
        skills: "hindi-opposites hindi-synonyms hindi-one-word",
        questions: 6,
        marks: 1,
        written: "short",
      },
      {
        name: "पठन",
        skills: "hindi-reading-facts hindi-reading-clues",
        questions: 4,
        marks: 1,
      },
      {
        name: "अपने शब्दों में",
        skills: "hindi-reading-clues",
        questions: 2,
        marks: 2,
        written: "long",
      },
    ],
  },
];
