import type { FrameQuestion } from "../../core/frameMessages.ts";
import { type Random, randInt, shuffled } from "../../core/random.ts";
import { thinkingSeconds } from "../../core/thinkingTime.ts";
import type { HoneQuestion } from "./honeQuestion.ts";

/** A skill as the arcades and towns use it. */
export interface ArcadeSkill {
  id: string;
  label: string;
  subject: string;
  /** Where it came from: a list of the child's advice, the rest of the curriculum, or one subject. */
  lane: "focus" | "review" | "levelUp" | "stretch" | "explore" | "subject";
}

/** A question as worlds and game pages get it. */
export interface ArcadeQuestion extends Omit<FrameQuestion, "passage"> {
  passage?: string | null;
  /** The options are letters, which `optsFull` explains. */
  lettered?: true;
  /** Its number among all that were served: by it an answer that comes back from a page finds its question. */
  n?: number;
  /** The warm-up, which counts for nothing. */
  _fb?: true;
  /** Asked before, as its skill has no other: it counts for nothing, too. */
  _again?: true;
}

export const WARMUP_QUESTION: ArcadeQuestion = {
  prompt: "Warm-up: 2 + 2 = ?",
  opts: ["3", "4", "5", "6"],
  ans: "4",
  _fb: true,
};

/** From this year on children know their tables. */
const KNOWS_TABLES = 4;

/** Another warm-up, for who plays on without a network: the same sum ten times is no game. */
export function nextWarmup(year = 0, random: Random = Math.random): ArcadeQuestion {
  const isTimes = year >= KNOWS_TABLES;
  const [a, b] = [0, 1].map(() => randInt(isTimes ? 3 : 1, isTimes ? 9 : 5, random)) as [
    number,
    number,
  ];
  const right = isTimes ? a * b : a + b;
  const near = isTimes ? [a, -a, b, -b, 1, 2] : [1, -1, 2, 3];
  const wrong = new Set(near.map((step) => right + step).filter((n) => n !== right));
  return {
    prompt: `Warm-up: ${a} ${isTimes ? "×" : "+"} ${b} = ?`,
    opts: shuffled([right, ...[...wrong].slice(0, 3)], random).map(String),
    ans: String(right),
    _fb: true,
  };
}

/** What a reply asks, for games; null when there is nothing to choose, or nothing right among it. */
export function asArcadeQuestion(
  { prompt = "", options, correct, band, passage }: Partial<HoneQuestion>,
  skillId: string,
  year?: number,
): ArcadeQuestion | null {
  const opts = (Array.isArray(options) ? options : []).map(String);
  const ans = opts[correct ?? -1];
  if (opts.length < 2 || ans === undefined) return null;
  const text = typeof passage === "string" && passage ? passage : null;
  const thinking = thinkingSeconds({ prompt, opts, passage: text }, year);
  return { prompt, opts, ans, ...(band ? { band } : {}), skillId, passage: text, thinking };
}

const LETTERS = ["A", "B", "C", "D"];

/** The question with letters to choose from, for games whose things carry no words; null when it can't be. */
export function letterQuestion(question: ArcadeQuestion): ArcadeQuestion | null {
  const { opts, ans } = question;
  const place = opts.indexOf(ans);
  if (opts.length < 2 || opts.length > LETTERS.length || place < 0) return null;
  return {
    ...question,
    opts: LETTERS.slice(0, opts.length),
    ans: LETTERS[place]!,
    optsFull: opts,
    passage: null,
    lettered: true,
  };
}

const LONGEST_SUM = 12;
const LONGEST_PAD = 14;
/** Digits and signs up to the end of the text. */
const SUM = /(\d(?:[\d +\-×x*÷/=.,%()]*[\d?%])?)\s*\??$/;

/** What of a question fits on a small pad: its sum, or its beginning. */
export function padShortForm(prompt: string): string {
  const text = prompt.replace(/\s+/g, " ").trim();
  const sum = SUM.exec(text)?.[1];
  if (sum && sum.length <= LONGEST_SUM) return sum.replace(/\s*=\s*\??$/, "");
  return text.length <= LONGEST_PAD ? text : `${text.slice(0, 12)}…`;
}
