import { isOwnWord } from "./faultIn.ts";
import { stemOf } from "./spelling.ts";
import type { Word } from "./ways.ts";

/** Words by which people talk about any text, any argument and any answer. They say nothing about this one. */
const TALK = new Set(
  (
    "agree disagree right wrong true false fair good bad well think believe say argue opinion view side hand point reason " +
    "conclusion conclude overall extent however therefore important interesting effective powerful strong deep technique " +
    "method feature language structure vocabulary writer author poet reader text story poem quotation quote word phrase " +
    "sentence paragraph image picture mind head describe create show suggest use make let help effect feel feeling impact " +
    "example evidence support different similar way thing people person someone everyone others some many lots lot range " +
    "always never same begin end middle start question answer statement claim argument yes no difficult clear matter " +
    "mean meaning understanding connotation simile metaphor adjective verb personification religion religious belief " +
    "balance choose pick term rhyme stanza line"
  )
    .split(" ")
    .map(stemOf),
);

/** The different things that an answer brings along, by their stems: neither the question's words nor mere talk. */
export function ideasIn(words: Word[], asked: ReadonlySet<string>): Map<string, string> {
  const ideas = words.filter(
    (word) => isOwnWord(word) && !word.isRepeated && !asked.has(word.stem) && !TALK.has(word.stem),
  );
  return new Map(ideas.map(({ stem, text }) => [stem, text]));
}
