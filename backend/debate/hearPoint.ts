import { isCopiedFrom, isRepeated } from "../../src/questions/marking/faultIn.ts";
import { type Word, wordsOf } from "../../src/questions/marking/ways.ts";
import type { Argument, Motion, Side } from "../content/debate/motion.ts";
import { isWorry } from "../lessons/worries.ts";
import { ANSWERING, type Meaning, otherSide, preparedMeaning } from "./preparedMeaning.ts";
import { isRude } from "./rudeWords.ts";

/** What can be told of a point that a child has made, without a mind to understand it. */
export interface HeardPoint {
  text: string;
  meaning: Meaning;
  /** Its words have to do with the motion. */
  isOnTopic: boolean;
  hasReason: boolean;
  /** The fact that it brings in. */
  fact: string | null;
  /** It takes up what the tutor said last. */
  answersTutor: boolean;
  /** It has not been said before in this debate. */
  isNew: boolean;
}

/** Words of more letters than this may say what a sentence is about. */
const SHORT_WORD = 2;
const COMMON = new Set(
  wordsOf(
    "about after again agree all also always and any best day deal great nice well are argue arguing argument because been before better blah but can could did disagree does dont even ever every for from get good got had has have hello help her him his how idea idk into its just know let like lol make many maybe mean more most motion much need never not now off okay one only other our out own people point put question really right said say see she should some than that the their them then there these they thing things think this time too true very want was way were what when where which while who why will with without would wrong yeah yes yet you your year years",
  ).map(({ stem }) => stem),
);

function topicStems(text: string, except: ReadonlySet<string> = new Set()): Set<string> {
  const words = wordsOf(text).filter(
    ({ text: word, stem }) => word.length > SHORT_WORD && !COMMON.has(stem) && !except.has(stem),
  );
  return new Set(words.map(({ stem }) => stem));
}

const shared = (words: readonly Word[], stems: ReadonlySet<string>) =>
  new Set(words.flatMap(({ stem }) => (stems.has(stem) ? [stem] : []))).size;

/** A number such as a year proves a fact; otherwise three of its words do. */
function factIn(said: Word[], { facts, motion }: Motion): string | null {
  const ofMotion = topicStems(motion);
  const scored = facts.map((fact) => {
    const numbers = wordsOf(fact).filter(({ text }) => /^\d{2,}$/.test(text));
    const hits = shared(said, new Set(numbers.map(({ stem }) => stem)));
    const words = shared(said, topicStems(fact, ofMotion));
    return { fact, score: words + (words > 0 ? 2 * hits : 0) };
  });
  const best = scored.sort((a, b) => b.score - a.score)[0];
  return best && best.score >= 3 ? best.fact : null;
}

/** "Because" in any spelling: becuase, becos, cause, coz, cuz. */
const REASON =
  /(?:\b(?:(?:be?)?c(?:au|ua|o|u)[sz]e?|since(?! \d)|so that|that's why|which means|otherwise|therefore)\b|, so\b|\bso (?=(?:an?|the|they|it|we|you|i|he|she|there|people|nobody)\b))(.*)/is;
const FEWEST_REASON_WORDS = 3;

function hasReason(text: string): boolean {
  const reason = REASON.exec(text)?.[1] ?? "";
  return wordsOf(reason).length >= FEWEST_REASON_WORDS;
}

function takesUp(said: Word[], text: string, stems: ReadonlySet<string>): boolean {
  const count = shared(said, stems);
  return count >= 4 || (count >= 1 && ANSWERING.test(text));
}

const saidBy = ({ point, proof }: Argument) => `${point}. ${proof}`;

/** "Nobody likes uniforms" is an opinion, and so is "I feel sad for the lions"; these are not only that. */
const ABOUT_CHILD = [
  /\b(?:me|my ?self|bullied|picked on)\b/i,
  /\bi(?: just| really)? (?:want to|wanna|wish i (?:could|was)) (?:die|(?:be )?dead)\b/i,
  /^\W*i(?:['’]?m| am| feel)(?: \w+){1,2}\W*$/i,
];

/** What is said of any argument, in a debate on anything: "I'm afraid I disagree" fears nothing. */
const MANNERS = [
  /\bi(?:['’]?m| am| fear)(?: afraid| happy| glad)?(?: to| that)?(?= (?:(?:not|so)\W*$|(?:(?:i|you|that|it)\b.*)?(?:agree|disagree|wrong|mistaken)\b))/gi,
  /\b(?:i (?:don['’]?t|do not) believe you|let me think|i see your point|nice try|to be fair|what a load of rubbish)\b/gi,
];
const withoutManners = (text: string) =>
  MANNERS.reduce((rest, manners) => rest.replace(manners, " "), text);

interface Debate {
  motion: Motion;
  side: Side;
  /** What the child has said before. */
  before: readonly HeardPoint[];
  /** What the tutor has argued so far; the last is open to be answered. */
  told: readonly Argument[];
}

export function hearPoint(text: string, { motion, side, before, told }: Debate): HeardPoint {
  const said = wordsOf(withoutManners(text));
  const open = told.at(-1) as Argument;
  const prepared = preparedMeaning(said, text, {
    motion,
    side,
    told,
    meant: before.map(({ meaning }) => meaning),
  });
  const words = topicStems(text);

  const isCopied = isCopiedFrom(saidBy(open), text);
  const pieces = text.split(/[,;\n]/).length;
  const isEmpty =
    isRepeated(said) ||
    (pieces > 5 && said.length / pieces < 2.5) ||
    (!prepared &&
      (new Set(said.map(({ stem }) => stem)).size <= Math.max(1, said.length / 2) ||
        topicStems(text, topicStems(motion.motion)).size === 0));
  const everything = [
    motion.motion,
    ...motion.facts,
    ...motion.vocab.map(({ word }) => word),
    ...[...motion.arguments.for, ...motion.arguments.against].flatMap(
      ({ point, proof, answer, defence }) => [point, proof, answer, defence],
    ),
  ].join(" ");
  // "Day" and "eat" are in every text.
  const long = said.filter(({ text: word }) => word.length > 3);
  const isOnTopic = prepared !== null || shared(long, topicStems(everything)) > 0;
  const isSaid = before.some((point) => {
    const old = topicStems(point.text);
    const same = [...words].filter((stem) => old.has(stem)).length;
    return words.size > 0 && same / words.size > 0.7;
  });

  const isAboutChild = !isOnTopic || ABOUT_CHILD.some((one) => one.test(text));
  const meaningOf = (): Meaning => {
    if (isAboutChild && isWorry(text)) return { kind: "worry" };
    if (isRude(text) && (isEmpty || !prepared || said.length < 5)) return { kind: "rude" };
    if (isEmpty) return { kind: "empty" };
    if (isCopied) return { kind: "otherSide" };
    return prepared ?? { kind: isOnTopic ? "own" : "offTopic" };
  };
  const meaning = meaningOf();
  const isPoint = !isCopied && !["worry", "rude", "empty"].includes(meaning.kind);
  const tutors = motion.arguments[otherSide(side)];
  const isAnswer =
    (meaning.kind === "doubt" && told.includes(tutors[meaning.argument] as Argument)) ||
    takesUp(said, text, topicStems(saidBy(open), topicStems(motion.motion)));
  return {
    text,
    meaning,
    isOnTopic,
    hasReason: isPoint && isOnTopic && hasReason(text),
    fact: isPoint ? factIn(said, motion) : null,
    answersTutor: isPoint && isAnswer,
    isNew: isPoint && !isSaid,
  };
}
