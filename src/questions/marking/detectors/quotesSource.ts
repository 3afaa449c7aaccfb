import { isCount } from "../../../core/fields.ts";
import { plainText } from "../plainText.ts";
import { copiedRuns, quoteTokens } from "../quotations.ts";
import type { AnswerAnalysis, DetectFields, DetectorVerdict } from "../types.ts";
import { met, missed, needsHuman } from "../verdicts.ts";
import { isOf } from "./proof.ts";

/** Whether anything is put in quotation marks; the apostrophe of "don't" is none. */
function hasQuotationMarks(text: string): boolean {
  return /"|(?<![\p{L}\p{N}])'/u.test(plainText(text));
}

/** Short phrases of the source are quoted; with `of`, only those that hold one of these words. */
export function quotesSource(detect: DetectFields, answer: AnswerAnalysis): DetectorVerdict {
  const minWords = isCount(detect.minWords) && detect.minWords >= 2 ? detect.minWords : 3;
  const count = isCount(detect.count) ? detect.count : 1;
  const maxQuoteWords =
    isCount(detect.maxQuoteWords) && detect.maxQuoteWords >= minWords ? detect.maxQuoteWords : 30;

  const source = quoteTokens(answer.source);
  if (source.length === 0) {
    return needsHuman(
      "no source text was declared on this question, so a quotation cannot be checked",
    );
  }
  if (source.length < minWords) {
    return needsHuman(
      `the declared source is only ${source.length} words — too short to check a ${minWords}-word quotation`,
    );
  }

  const runs = copiedRuns(quoteTokens(answer.text), source, minWords).filter((run) =>
    isOf(detect, run),
  );
  const quotations = runs.filter((run) => run.length <= maxQuoteWords);
  if (quotations.length >= count) {
    return detect.requireMarks && !hasQuotationMarks(answer.text)
      ? missed("the words are the source's but they are not inside quotation marks")
      : met(
          quotations
            .slice(0, 2)
            .map((run) => `"${run.join(" ")}"`)
            .join(" · "),
        );
  }
  if (runs.length > quotations.length) {
    return missed(
      `a ${maxQuoteWords}+ word stretch is copied straight from the source — quote a short phrase instead`,
    );
  }
  return missed(
    count === 1
      ? "no phrase from the source appears in the answer"
      : `${quotations.length} of ${count} quotations from the source`,
  );
}
