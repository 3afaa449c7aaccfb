import type { Strand } from "../types.ts";
import {
  bestSummary,
  findClues,
  findFacts,
  orderEvents,
  wordMeanings,
  writeAboutText,
} from "./readText.ts";
import { FIRST_TEXTS } from "./texts/first.ts";
import { MIDDLE_TEXTS } from "./texts/middle.ts";
import { UPPER_TEXTS } from "./texts/upper.ts";

export const readingStrand: Strand = {
  strand: "Reading comprehension",
  standard: "National curriculum in England: comprehension",
  topics: [
    {
      id: "first-texts",
      title: "Little texts",
      year: 2,
      emoji: "🐭",
      intro: "You can read the words. Now find out what they tell you, and what they only whisper.",
      skills: [
        {
          id: "reading-find-it",
          label: "Find it in the text",
          year: 1,
          emoji: "🔎",
          standardCode: "Key Stage 1 reading · 1b",
          needs: ["phonics-tricky-words"],
          make: (level, random) => findFacts(FIRST_TEXTS, level, random),
        },
        {
          id: "reading-what-happened-when",
          label: "What happened when?",
          year: 2,
          emoji: "🐸",
          standardCode: "Key Stage 1 reading · 1c",
          needs: ["reading-find-it"],
          make: (level, random) => orderEvents(FIRST_TEXTS, level, random),
        },
        {
          id: "reading-first-clues",
          label: "Read the clues",
          year: 2,
          emoji: "👣",
          standardCode: "Key Stage 1 reading · 1d",
          needs: ["reading-find-it"],
          make: (level, random) => findClues(FIRST_TEXTS, level, random),
        },
      ],
    },
    {
      id: "growing-readers",
      title: "Growing readers",
      year: 4,
      emoji: "🦉",
      intro: "Stories, poems and true texts each hide their treasure in a different place.",
      skills: [
        {
          id: "reading-facts",
          label: "Finding facts",
          year: 3,
          emoji: "🐙",
          standardCode: "Key Stage 2 reading · 2b",
          needs: ["reading-find-it"],
          make: (level, random) => findFacts(MIDDLE_TEXTS, level, random),
        },
        {
          id: "reading-word-meanings",
          label: "New words in a text",
          year: 4,
          emoji: "💡",
          standardCode: "Key Stage 2 reading · 2a",
          needs: ["reading-facts"],
          make: (level, random) => wordMeanings(MIDDLE_TEXTS, level, random),
        },
        {
          id: "reading-between-the-lines",
          label: "Between the lines",
          year: 4,
          emoji: "🕵️",
          standardCode: "Key Stage 2 reading · 2d",
          needs: ["reading-first-clues"],
          make: (level, random) =>
            level === 2 && random() < 0.5
              ? writeAboutText(MIDDLE_TEXTS, random)
              : findClues(MIDDLE_TEXTS, level, random),
        },
      ],
    },
    {
      id: "reading-like-a-writer",
      title: "Reading like a writer",
      year: 6,
      emoji: "🗼",
      intro: "Every word in a good text was chosen. Ask why, and you start to read like a writer.",
      skills: [
        {
          id: "reading-exact-words",
          label: "The exact meaning of a word",
          year: 5,
          emoji: "🎯",
          standardCode: "Key Stage 2 reading · 2a",
          needs: ["reading-word-meanings"],
          make: (level, random) => wordMeanings(UPPER_TEXTS, level, random),
        },
        {
          id: "reading-summaries",
          label: "The main idea",
          year: 6,
          emoji: "🧵",
          standardCode: "Key Stage 2 reading · 2c",
          needs: ["reading-between-the-lines"],
          make: (level, random) =>
            random() < 0.4
              ? bestSummary(UPPER_TEXTS, random)
              : orderEvents(UPPER_TEXTS, level, random),
        },
        {
          id: "reading-proof",
          label: "Prove it from the text",
          year: 6,
          emoji: "⚖️",
          standardCode: "Key Stage 2 reading · 2d",
          needs: ["reading-between-the-lines"],
          make: (level, random) =>
            level === 2 && random() < 0.6
              ? writeAboutText(UPPER_TEXTS, random)
              : findClues(UPPER_TEXTS, level, random),
        },
      ],
    },
  ],
};
