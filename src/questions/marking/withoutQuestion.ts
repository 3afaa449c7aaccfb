import { isOwnWord } from "./faultIn.ts";
import { type Word, wordsOf } from "./ways.ts";

/** Words in a row that are the same by chance hold hardly anything: "I am writing to ask for a …". */
const LEAST_REPEATED = 4;
const LEAST_SAID = 2;

interface Asked {
  stems: ReadonlySet<string>;
  /** The stretches of the question that say something. */
  runs: ReadonlySet<string>;
}

const runAt = (words: Word[], at: number) =>
  words
    .slice(at, at + LEAST_REPEATED)
    .map(({ stem }) => stem)
    .join(" ");

function read(question: string): Asked {
  const words = wordsOf(question);
  const starts = words
    .map((_, at) => at)
    .filter((at) => words.slice(at, at + LEAST_REPEATED).filter(isOwnWord).length >= LEAST_SAID);
  return {
    stems: new Set(words.map(({ stem }) => stem)),
    runs: new Set(starts.map((at) => runAt(words, at))),
  };
}

let last = { question: "", asked: read("") };

/** The words of a question. It is read once, however many answers it gets. */
export function askedIn(question: string): Asked {
  if (last.question !== question) last = { question, asked: read(question) };
  return last.asked;
}

/**
 * The words of an answer, with those marked that only repeat the question: "I agree, because people should
 * not eat animals" gives no reason.
 */
export function withoutQuestion(words: Word[], question: string): Word[] {
  const { stems, runs } = askedIn(question);
  const repeated = new Set<number>();
  let inARow = 0;
  words.forEach(({ stem }, at) => {
    inARow = stems.has(stem) ? inARow + 1 : 0;
    const start = at + 1 - LEAST_REPEATED;
    if (inARow < LEAST_REPEATED || !runs.has(runAt(words, start))) return;
    for (let i = start; i <= at; i++) repeated.add(i);
  });
  return repeated.size === 0
    ? words
    : words.map((word, i) => (repeated.has(i) ? { ...word, isRepeated: true } : word));
}
