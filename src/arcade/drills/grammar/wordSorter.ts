import {
  WORD_CLASS_COLOURS,
  WORD_CLASS_LABELS,
  wordClassesForTier,
  wordClassQuestion,
} from "../../../core/facts/wordClasses.ts";
import type { Draw, Question, QuestionDrill } from "../types.ts";

function wordAsked({ tier, random }: Draw): Question {
  const { word, pos, options } = wordClassQuestion(wordClassesForTier(tier), random);
  return {
    lead: "What is this word?",
    words: word,
    answer: {
      by: "choosing",
      right: pos,
      from: options.map((key) => ({
        key,
        label: WORD_CLASS_LABELS[key],
        colour: WORD_CLASS_COLOURS[key],
      })),
      columns: options.length > 4 ? 2 : 1,
      // "Conjunction" has to fit into half a phone.
      fontSize: options.length > 4 ? 15 : undefined,
      optionLook: "fadedWithRed",
    },
  };
}

export const wordSorter: QuestionDrill = {
  length: { rounds: 12, base: 9 },
  delay: 650,
  feedbackBorder: false,
  tones: { wrong: [200, 130] },
  ruleSentence: "Tap each word's job in a sentence. Get {target} of {rounds} right to level up!",
  header: ["Score {score}", "*Word {round}/{rounds}*"],
  scoreStyle: "smallTight",
  ask: wordAsked,
};
