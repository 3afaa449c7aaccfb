import { randomUUID } from "node:crypto";
import { randInt } from "../../src/core/random.ts";
import type { RegionId } from "../../src/core/region.ts";
import { fnv1a } from "../../src/core/text.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type { QuestionRecord } from "../../src/questions/types.ts";
import { hasClearOptions } from "../content/make.ts";
import type { Level, MadeQuestion, Random } from "../content/types.ts";
import { notFound } from "../core/http.ts";
import type { Call } from "../core/router.ts";
import { type Child, childRecords } from "../core/store.ts";
import { lovedBy } from "../learner/interests.ts";
import { asked, markedByRule } from "./asking.ts";
import { asTyped } from "./asTyped.ts";
import { findSkill, makeQuestion, type TaughtSkill } from "./bank.ts";

/** What a graded answer got. What there is to learn from the question is made again each time. */
export interface Verdict {
  correct: boolean;
  /** Neither right nor wrong: a written answer that only a person can judge. */
  undecided?: boolean;
  awarded: number;
  /** The right answer, as the card compares it. */
  answer: string;
  /** Words for this very answer, in place of the question's hint. */
  hint?: string;
  mastery: { score: number; limitedBy?: string };
  /** True for the answer that mastered the skill. */
  mastered: boolean;
  level: Level;
  /** The answer came faster than the question can be read. */
  rushed: boolean;
  /** A skill to build first. */
  prereq?: { skillId: string; label: string; year: number };
}

/** A question that a child was given. The question itself is made again from its skill and seed. */
export interface Serving {
  skillId: string;
  level: Level;
  seed: number;
  /** What the question looked like: newer content may make another one from the same seed. */
  print: number;
  /** It was asked with nothing to choose from, where that is possible. */
  isTyped?: true;
  /** Practice is graded answer by answer; a question of a test only with its test. */
  use: "practice" | "test";
  at: number;
  /** When it was graded: from then on its solution is no secret. */
  gradedAt?: number;
  /** What a practice answer got: the same answer, sent again, gets the same. */
  verdict?: Verdict;
}

const SERVINGS_KEPT = 300;
/** So many questions of a skill go by before one may come again: a set and a bit. */
const UNLIKE_THE_LAST = 11;

/** By id, the oldest first. */
export const servings = childRecords("servings", (): Record<string, Serving> => ({}));

/** The same for questions that a child would call the same. */
export function printOf({ question, answer, passage, figure }: MadeQuestion): number {
  return fnv1a(JSON.stringify([question, answer, passage?.title, figure]));
}

/** A question in the words of a region, as it is asked there. */
function shownAs(region: RegionId, made: MadeQuestion, isTyped?: boolean): MadeQuestion {
  return inWordsOf(region, markedByRule(isTyped ? asTyped(made) : made));
}

interface Drawn {
  question: MadeQuestion;
  seed: number;
  print: number;
  /** 0 when it meets every wish. */
  faults: number;
}

const TRIES = 12;
/** Of a skill's questions, one in thirty may be one to write about. */
const TRIES_FOR_LONG = 300;

/**
 * Where the answer is the place of an option, another option may read just like it: when the third
 * one is right, stored as 2, the card would take an option "2" for right as well.
 */
function hasDouble({ type, payload, answer }: MadeQuestion): boolean {
  const options = type === "multi-select" ? [] : ((payload?.options ?? []) as unknown[]);
  return options.some((option, i) => String(option) === String(answer) && i !== Number(answer));
}

export interface Wishes {
  /** Questions that the child knows already. */
  known?: ReadonlySet<number>;
  /** Nothing to write at length. */
  isQuick?: boolean;
  /** Something to write at length, worth so many marks. */
  longFor?: number;
  /** An answer to type or to build: nothing that a press on any option might get right. */
  isTyped?: boolean;
  /** Questions that the child would like best. */
  isLoved?: ((question: MadeQuestion) => boolean) | null;
}

/** Whether pressing anything is right every now and then. */
function isGuessable({ type, options, payload }: QuestionRecord): boolean {
  return !!options || type === "hotspot" || (!!payload?.options && type !== "multi-select");
}

/** Makes a question of a skill that meets the wishes, if there is one. */
export function draw(
  region: RegionId,
  skill: TaughtSkill,
  level: Level,
  random: Random,
  { known, isQuick, longFor, isTyped, isLoved }: Wishes = {},
): Drawn {
  let best: Drawn | null = null;
  const tries = longFor ? TRIES_FOR_LONG : TRIES;
  for (let i = 0; i < tries && best?.faults !== 0; i++) {
    const seed = randInt(0, 2 ** 32 - 1, random);
    const made = makeQuestion(region, skill, level, seed);
    const question = shownAs(region, made, isTyped);
    const print = printOf(made);
    const isLong = question.type === "free-text";
    const isOfLength = longFor ? question._markScheme?.marks === longFor : !(isLong && isQuick);
    // Words that differ in British spelling only are the same choice in American spelling.
    const isUnclear = !hasClearOptions(question) || hasDouble(question);
    const isDull = isLoved ? !isLoved(made) : false;
    const faults =
      (isDull ? 1 : 0) +
      (isTyped && isGuessable(question) ? 2 : 0) +
      (known?.has(print) ? 4 : 0) +
      (isOfLength ? 0 : 8) +
      (isUnclear ? 16 : 0);
    if (!best || faults < best.faults) best = { question, seed, print, faults };
  }
  return best as Drawn;
}

function remember(child: Child, serving: Serving): string {
  const all = servings(child);
  const id = randomUUID();
  all[id] = serving;
  const ids = Object.keys(all);
  for (const old of ids.slice(0, Math.max(0, ids.length - SERVINGS_KEPT))) delete all[old];
  return id;
}

/** Gives a child a question, without its answer, and remembers it under the id. */
export function serve(
  { child, region, random, now }: Call,
  skill: TaughtSkill,
  level: Level,
  use: Serving["use"],
  wishes?: Wishes,
): { id: string; question: QuestionRecord } {
  const known = Object.values(servings(child))
    .filter(({ skillId }) => skillId === skill.id)
    .slice(-UNLIKE_THE_LAST)
    .map(({ print }) => print);
  const loved = use === "practice" ? lovedBy(child) : null;
  const { question, seed, print } = draw(region, skill, level, random, {
    // Not always: of some skills, only one kind of question is ever about it.
    isLoved: loved && random() < 0.5 ? loved : null,
    ...wishes,
    known: new Set([...known, ...(wishes?.known ?? [])]),
  });
  const isTyped = wishes?.isTyped ? ({ isTyped: true } as const) : {};
  const id = remember(child, { skillId: skill.id, level, seed, print, ...isTyped, use, at: now });
  return { id, question: { ...asked(question), questionId: id, _skillId: skill.id } };
}

/** A question that this child was given, or a refusal. */
export function needServing(child: Child, id: string, use: Serving["use"]): Serving {
  const all = servings(child);
  const serving = Object.hasOwn(all, id) ? all[id] : undefined;
  if (serving?.use !== use) throw notFound("This question");
  return serving;
}

/** The whole question of a serving, with its answer; null when newer content no longer makes it. */
export function questionOf(region: RegionId, serving: Serving): MadeQuestion | null {
  const skill = findSkill(serving.skillId);
  const made = skill && makeQuestion(region, skill, serving.level, serving.seed);
  if (!made || printOf(made) !== serving.print) return null;
  return shownAs(region, made, serving.isTyped);
}
