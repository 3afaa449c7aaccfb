import { QUOTED } from "./quotations.ts";
import { findWay, wordsOf } from "./ways.ts";

const SENTENCES = /[^.!?।\n]+(?:[.!?।\n]+["”'’]?|$)/g;

const CONDITION = /\b(?:if|unless|otherwise|without)\b/i;
const IMAGINED = /\b(?:would|could)(?:n['’]?t)?\b|\b(?:I|it|they|you|we|there|everyone)['’]d\b/i;

/** "If the seeds fell under the plant, they would be crowded" does not say that they fall there. */
const isImagined = (sentence: string) => CONDITION.test(sentence) && IMAGINED.test(sentence);

/** "It looks as if the Sun went round us, but the Earth turns": what stands before the "but" is only granted. */
const withoutGranted = (sentence: string) => sentence.replace(/^.*\bbut\b/is, "");

/**
 * What is left of an answer without the sentences that say what is not so. One slip costs the marks of
 * its own sentence: a false cause takes its effect along, and the rest still counts.
 */
export function withoutFalse(answer: string, wrong: string): string {
  // Whoever quotes says what somebody else said.
  const isFalse = (text: string) =>
    findWay(wordsOf(text.replace(QUOTED, " ")), wrong, "clause") !== null;
  if (!wrong || !isFalse(answer)) return answer;
  return answer.replace(SENTENCES, (sentence) =>
    !isImagined(sentence) && isFalse(withoutGranted(sentence)) ? " " : sentence,
  );
}
