import { ENGLISH_IN_WORDS } from "./english.ts";
import { MATHS_IN_WORDS } from "./maths.ts";
import { OTHERS_IN_WORDS } from "./others.ts";
import { SHORT_IN_WORDS } from "./short.ts";

/** A question to choose from that needs nothing but its words. The right answer comes first. */
interface InWords {
  question: string;
  answer: string;
  wrong: readonly string[];
}

/** Things that are counted or measured stay in one row: broken in two, nobody could compare them. */
const inOneRow = (text: string) => text.replace(/(\p{Extended_Pictographic})(?=\1)/gu, "$1\u2060");

/** Each skill's id stands alone; below it a question a line: what is asked, the answer, what is wrong. */
export function readInWords(tables: string): Map<string, InWords[]> {
  const found = new Map<string, InWords[]>();
  let questions: InWords[] = [];
  for (const line of tables.split("\n").filter((text) => text.trim())) {
    if (line.startsWith(" ")) {
      const [question = "", answer = "", ...wrong] = line.trim().split(" | ");
      questions.push({ question: inOneRow(question), answer, wrong });
    } else {
      questions = [];
      found.set(line.trim(), questions);
    }
  }
  return found;
}

/**
 * Games have no room for a clock, a map or a story: here are questions for skills that live from one.
 * Practice does not ask them.
 */
export const IN_WORDS = readInWords(
  MATHS_IN_WORDS + ENGLISH_IN_WORDS + OTHERS_IN_WORDS + SHORT_IN_WORDS,
);
