import { anagramsOf, anagramWord, scrambleWord } from "../../../core/facts/anagramWords.ts";
import type { Draw, Question, QuestionDrill } from "../types.ts";

export function anagramQuestion({ tier, random }: Draw): Question {
  const word = anagramWord(tier, random);
  const letters = scrambleWord(word, random).toUpperCase();
  return {
    // Blanks that keep the letters on one line.
    words: [...letters].join("\u00a0"),
    answer: {
      by: "typing",
      right: (typed) => anagramsOf(word).includes(typed.trim().toLowerCase()),
      keys: "text",
      sendable: /\S/,
      placeholder: "your word",
    },
  };
}

export const anagramRace: QuestionDrill = {
  length: { seconds: 40, target: (level) => 4 + level },
  flash: 250,
  staysWhenWrong: true,
  skip: { label: "Skip ⤳", tone: [380, 60] },
  tones: { right: [740, 70] },
  ruleSentence: "Unscramble as many words as you can in 40s. Hit {target} to level up! 🔀",
  header: ["Solved {score}", ""],
  unitWord: "solved",
  ask: anagramQuestion,
};
