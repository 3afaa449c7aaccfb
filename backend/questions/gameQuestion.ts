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
  const isHurried = profile !== null && HURRIED.includes(profile);
  if (isHurried && (isWritten || thinkingSeconds({ prompt, opts: options }, year) > MOST_HURRIED))
    return false;
  if (profile === null) return fitsStage({ prompt, options, answer: options[correct]! }, year);
  if (profile === "lettered") return options.length <= MOST_LETTERED;
  return profileTest(profile)({ prompt, options });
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

function drawFor(
  { region, random }: Pick<Call, "region" | "random">,
  skill: TaughtSkill,
  level: Level,
  profile: string | null,
  year?: number,
): GameQuestion | null {
  for (let i = 0; i < TRIES; i++) {
    const choice = drawChoice({ region, random }, skill, level, i);
    if (!choice) continue;
    // Not that of the whole task: it can ask about each of its things.
    const shape = String(fnv1a(nameless(choice.prompt + choice.options[choice.correct])));
    const question = { ...choice, band: LEVEL_NAMES[level], shape };
    if (hasRoom(profile, question, skill, year)) return question;
  }
  return null;
}

/** A question that a game can ask, at the child's level if there is one; null when the skill has none. */
export function gameQuestion(
  call: Pick<Call, "region" | "random">,
  skill: TaughtSkill,
  level: Level,
  profile: string | null = null,
  year?: number,
): GameQuestion | null {
  const levels = [level, ...([0, 1, 2] as const).filter((other) => other !== level)];
  // Few skills have long questions: a story can carry an ordinary one as well.
  const profiles = profile === "detailed" ? [profile, "any"] : [profile];
  for (const wanted of profiles) {
    for (const each of levels) {
      const question = drawFor(call, skill, each, wanted, year);
      if (question) return question;
    }
  }
  return null;
}
