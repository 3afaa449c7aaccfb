import { pick } from "../../../src/core/random.ts";
import { choice, taught, typed } from "../make.ts";
import type { MadeQuestion, Random } from "../types.ts";
import { clickWords, type Rule, sentenceParts } from "./forms.ts";

/** A word that has to be learned by heart. */
export type WordToLearn = readonly [
  word: string,
  /** Has ___ where the word belongs. */
  sentence: string,
  /** How children write it. */
  slips: readonly string[],
  /** The letters that go wrong; they are left out when the child has to write the word. */
  part: string,
  tip?: string,
];

const LEARN_BY_HEART: Rule = {
  ruleId: "tricky-words",
  rule: "A tricky word is a word with a part you cannot sound out. Learn that part by heart.",
  concept: "These words are very old. We changed how we say them, but not how we write them.",
};

type Form = "choose" | "write" | "find";

/** Asks for the spelling of a word in one of the given ways. */
export function spellWord(
  [word, sentence, slips, part, tip = `The tricky part is “${part}”.`]: WordToLearn,
  forms: readonly Form[],
  random: Random,
): MadeQuestion {
  const teaching = taught({
    ...LEARN_BY_HEART,
    steps: [
      { say: "Say the word and write the parts you can hear." },
      { say: tip, why: "A trick that makes you smile is hard to forget." },
      { say: "Cover the word, write it from memory and check it.", value: word },
    ],
    visual: sentenceParts(word, [[part, "tricky part"]], 0),
  });
  switch (pick(forms, random)) {
    case "write":
      return typed(
        `${sentence.replace("___", word.replace(part, "_".repeat(part.length)))}\nWrite the whole word.`,
        word,
        {
          hint: `It has ${word.length} letters. Write it on paper first. Does it look right?`,
          ...teaching,
        },
      );
    case "find": {
      const slip = pick(slips, random);
      return clickWords(
        "One word is spelled wrong. Click it.",
        sentence.replace("___", `*${slip}`),
        { hint: "Read one word at a time, from the end to the start.", ...teaching },
      );
    }
    default:
      return choice(
        `${sentence}\nWhich spelling is right?`,
        word,
        slips.map((slip) => [slip, `It is not “${slip}”. ${tip}`]),
        random,
        { hint: "Picture the word in a book. Which one looks right?", ...teaching },
      );
  }
}
