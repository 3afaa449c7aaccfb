import { isCount, textOf } from "../../../core/fields.ts";
import { QUOTED, quoteTokens } from "../quotations.ts";
import type { AnswerAnalysis, DetectFields, DetectorVerdict } from "../types.ts";
import { met, missed, partial } from "../verdicts.ts";
import { findWay, wordsOf } from "../ways.ts";

const LONGEST_QUOTATION = 16;
/** Whoever quotes one of these alone has quoted nothing. */
const SMALL = new Set(
  "the and was were had has her his him she they them for not but with that this you".split(" "),
);

/** Whether a quotation holds one of the words in `of`: from elsewhere in the text it would prove nothing. */
export function isOf(detect: DetectFields, words: readonly string[]): boolean {
  return !detect.of || findWay(wordsOf(words.join(" ")), `~${textOf(detect.of)}`) !== null;
}

/** Words of the text stand in quotation marks. One telling word is enough. */
export function quoted(detect: DetectFields, answer: AnswerAnalysis): DetectorVerdict {
  const count = isCount(detect.count) ? detect.count : 1;
  const source = ` ${quoteTokens(answer.source).join(" ")} `;
  const found = [...answer.text.matchAll(QUOTED)]
    .map(([, double, single]) => quoteTokens(double ?? single ?? ""))
    .filter(
      (words) =>
        words.length <= LONGEST_QUOTATION &&
        words.some((word) => word.length > 2 && !SMALL.has(word)) &&
        source.includes(` ${words.join(" ")} `) &&
        isOf(detect, words),
    )
    .map((words) => `"${words.join(" ")}"`);
  const shown = found.slice(0, 2).join(" · ");
  if (found.length >= count) return met(shown);
  if (found.length > 0) return partial(found.length, count, shown, []);
  return missed("no words of the text stand in quotation marks");
}

const DAYS_AND_MONTHS =
  /^(?:I|(?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)days?|January|February|March|April|May|June|July|August|September|October|November|December)\b/;

/** Somebody or something is called by name: an author, a title, a school of critics. */
export function named(_: DetectFields, { text }: AnswerAnalysis): DetectorVerdict {
  const names = [...text.matchAll(/(?<=[\p{L},;:]['’]?\p{L}*[,;:]? ["“]?)\p{Lu}[\p{L}'’-]+/gu)]
    .map(([name]) => name)
    .filter((name) => !DAYS_AND_MONTHS.test(name));
  return names.length > 0 ? met(names.slice(0, 4).join(", ")) : missed("nobody is named");
}
