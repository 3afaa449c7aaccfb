import { isCount, textsOf } from "../../../core/fields.ts";
import { counted } from "../../../core/text.ts";
import type { AnswerAnalysis, DetectFields, DetectorVerdict } from "../types.ts";
import { met, missed } from "../verdicts.ts";
import { findWay, type Word } from "../ways.ts";

const wordSet = (words: string) => new Set(words.split(" "));

/** What may stand before the verb: "After that, you have to carefully …". */
const LEAD_IN = wordSet(
  "first firstly next then after that afterwards finally lastly last of all now second secondly third step and also but so one two three four five six " +
    "1 2 3 4 5 6 7 8 9 10 please always never do not dont carefully gently slowly quickly just you your need must should can will have to got make sure remember start by begin the thing is",
);

/** A sentence that begins with one of these tells what somebody or something is or does. */
const NO_VERBS = wordSet(
  "i he she it we they my his her its our their this these those there here a an some many most all every everybody everyone nobody people mum mummy dad daddy " +
    "in on at with from for to because if when while as is are was were has had what who where how why yes no even only very too small big",
);

/** Behind a command stands what to do it with, or where to. */
const FOLLOWS = wordSet(
  "the a an your it them him her yourself some any all both each every one two three this these those up down out off on in into over under away back round around " +
    "to with at for from until till between behind as well fast slowly gently carefully still quiet together about again somewhere",
);

/** Commands that children give without any of those words: "Use soap." */
const COMMANDS = wordSet(
  "use get put wash brush eat have drink pack rub rinse dry wet feed give clean change count run stay wait shout find choose close open add turn say stop go wake dress " +
    "comb check look hold pull let shake sing buy take fill keep play pick scrub smooth straighten cuddle stroke",
);

function isCommand(words: Word[]): boolean {
  const at = words.findIndex(({ text }) => !LEAD_IN.has(text));
  const verb = words[at]?.text ?? "";
  if (at < 0 || NO_VERBS.has(verb) || /(?:[^s]s|ing|ed)$/.test(verb)) return false;
  const next = words[at + 1]?.text;
  return COMMANDS.has(verb)
    ? !/^(?:is|are|was|has|can)$/.test(next ?? "")
    : !!next && FOLLOWS.has(next);
}

/** How many clauses tell the reader to do something. */
function commandsIn(said: Word[]): number {
  const clauses = new Map<number, Word[]>();
  for (const word of said) clauses.set(word.clause, [...(clauses.get(word.clause) ?? []), word]);
  let wasCommand = false;
  const commands = [...clauses.values()].filter((words) => {
    // "He has hay and water in his hutch" tells nobody to water anything.
    const goesOn = words[0]?.text === "and" && !wasCommand;
    wasCommand = !goesOn && isCommand(words);
    return wasCommand;
  });
  return commands.length;
}

/**
 * The answer tells the reader what to do, in `min` steps or, with `terms`, with `min` of these things. Whoever
 * tells what they did once, or what a thing is, gives no instructions.
 */
export function commands(detect: DetectFields, answer: AnswerAnalysis): DetectorVerdict {
  const { min } = detect;
  if (!isCount(min)) throw new Error("commands: declare min");
  // Somebody else may do the other steps: "That person counts to twenty."
  const given = commandsIn(answer.said);
  if (given === 0) return missed("the reader is not told what to do");
  const terms = textsOf(detect.terms);
  if (terms.length > 0) {
    const found = terms.flatMap((term) => findWay(answer.said, term) ?? []);
    return found.length >= min
      ? met(found.slice(0, 4).join("; "))
      : missed("hardly anything that belongs to the task is told");
  }
  const lines = answer.text.split("\n").filter((line) => line.trim() !== "").length;
  const numbered = answer.text.match(/(?<![\w.])\d[.)]?(?= +\p{L})/gu)?.length ?? 0;
  const steps = Math.max(answer.sentences.length, lines, given, numbered);
  const found = counted(steps, "step");
  return steps >= min ? met(found) : missed(`${found}, needs ${min}`);
}
