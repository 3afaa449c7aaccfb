import { profileTest } from "../../src/arcade/feed/profiles.ts";
import { fitsStage } from "../../src/arcade/kit/fitLabel.ts";
import { pick } from "../../src/core/random.ts";
import { fnv1a } from "../../src/core/text.ts";
import { thinkingSeconds } from "../../src/core/thinkingTime.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { IN_WORDS } from "../content/inWords/allInWords.ts";
import { nameless } from "../content/maths/numberTools/words.ts";
import type { Level } from "../content/types.ts";
import type { Call } from "../core/router.ts";
import type { Child } from "../core/store.ts";
import { standing } from "../learner/learning.ts";
import { among, asChoice, type Choice } from "./asChoice.ts";
import { LEVEL_NAMES, type TaughtSkill } from "./bank.ts";
import { draw } from "./servings.ts";

/** Other questions of a skill may be longer, or need a picture. */
const TRIES = 30;
/** Letters stand for at most four options. */
const MOST_LETTERED = 4;
/** Questions of these kinds are asked against the clock: none may take longer, in seconds. */
const HURRIED = ["numeric", "short", "quick", "lettered"];
const MOST_HURRIED = 16;
/** So many questions of a skill go by before one may come again: a game asks about as often. */
const UNLIKE_THE_LAST = 12;

export interface GameQuestion extends Choice {
  band: string;
  /** The same for questions that a child would call the same. */
  shape: string;
}

/** Whether a game has room and time for the question: without a profile, a mini-game on its small stage. */
export function hasRoom(
  profile: string | null,
  { prompt, options, correct }: Choice,
  { isWritten, year: taught }: Pick<TaughtSkill, "isWritten" | "year">,
  year = taught,
): boolean {
  if (profile === null) return fitsStage({ prompt, options, answer: options[correct]! }, year);
  const isShort =
    profile === "lettered"
      ? options.length <= MOST_LETTERED
      : profileTest(profile)({ prompt, options });
  if (!isShort || !HURRIED.includes(profile)) return isShort;
  return !isWritten && thinkingSeconds({ prompt, opts: options }, year) <= MOST_HURRIED;
}

/** One of the questions that were written for a skill that has few or none without a picture. */
function writtenChoice(
  { region, random }: Pick<Call, "region" | "random">,
  { id }: TaughtSkill,
): Choice | null {
  const questions = IN_WORDS.get(id);
  if (!questions) return null;
  const { question, answer, wrong } = pick(questions, random);
  const told = inWordsOf(region, { skillId: id, question, options: [answer, ...wrong] });
  const [right = "", ...others] = told.options;
  return among(told.question, right, others, random);
}

/** A question of a skill as something to choose from; null when this one can't be asked so. */
export function drawChoice(
  { region, random }: Pick<Call, "region" | "random">,
  skill: TaughtSkill,
  level: Level,
  attempt: number,
): Choice | null {
  const written = attempt % 2 === 0 ? writtenChoice({ region, random }, skill) : null;
  return written ?? asChoice(draw(region, skill, level, random).question, region, random);
}

/** The same for questions that a child would call the same. That of the whole task can ask about each of its things. */
export const shapeOf = ({ prompt, options, correct }: Choice): string =>
  String(fnv1a(nameless(prompt + options[correct])));

/**
 * A question that a game can ask, at the child's level if there is one; null when the skill has none. What was
 * asked `lately`, the oldest first, comes again only when the skill has nothing else.
 */
export function gameQuestion(
  call: Pick<Call, "region" | "random">,
  skill: TaughtSkill,
  level: Level,
  profile: string | null = null,
  year?: number,
  lately: readonly string[] = [],
): GameQuestion | null {
  const away = (other: Level) => Math.abs(other - level);
  const levels = ([0, 1, 2] as const).toSorted((one, other) => away(one) - away(other));
  // Few skills have long questions: a story can carry an ordinary one as well.
  const profiles = profile === "detailed" ? [profile, "any"] : [profile];
  let oldest: GameQuestion | null = null;
  let place = lately.length;
  for (const wanted of profiles) {
    for (const each of levels) {
      for (let i = 0; i < TRIES; i++) {
        const choice = drawChoice(call, skill, each, i);
        if (!choice || !hasRoom(wanted, choice, skill, year)) continue;
        const question = { ...choice, band: LEVEL_NAMES[each], shape: shapeOf(choice) };
        const at = lately.indexOf(question.shape);
        if (at < 0) return question;
        if (at >= place) continue;
        oldest = question;
        place = at;
      }
    }
  }
  return oldest;
}

/** By child and skill, what games have asked last. Nobody misses it when the back-end starts anew. */
const asked = new WeakMap<Child, Map<string, string[]>>();

/** The next question of a skill for this child's game. */
export function nextGameQuestion(
  { child, region, random }: Pick<Call, "child" | "region" | "random">,
  skill: TaughtSkill,
  profile: string | null,
): GameQuestion | null {
  const own = asked.get(child) ?? new Map<string, string[]>();
  asked.set(child, own);
  const lately = own.get(skill.id) ?? [];
  const { level } = standing(child, skill.id);
  const call = { region, random };
  const question = gameQuestion(call, skill, level, profile, child.yearGroup, lately);
  if (question) {
    const others = lately.filter((shape) => shape !== question.shape);
    own.set(skill.id, [...others, question.shape].slice(-UNLIKE_THE_LAST));
  }
  return question;
}
