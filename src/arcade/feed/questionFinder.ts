import { readKid } from "../../core/session.ts";
import {
  type ArcadeQuestion,
  type ArcadeSkill,
  asArcadeQuestion,
  letterQuestion,
} from "./arcadeQuestion.ts";
import { askHoneQuestion } from "./honeQuestion.ts";
import { profileTest } from "./profiles.ts";
import { type ArcadeFitMap, isArcadeFit } from "./skillLanes.ts";

/** A skill repeats itself: so often a question of another kind is asked for. */
const TRIES = 6;
/** The profile of questions whose options can ride as letters. */
const LETTERED = "lettered";

/** Whether a skill has no question that a game can ask. */
export const hasNone = (error: unknown) => /arcade-friendly|noMcq/i.test(String(error));
const noneOnly = (error: unknown): null => {
  if (hasNone(error)) return null;
  throw error;
};

export const logFeed = (words: string) => console.info(`[arcade] ${words}`);

interface FinderOptions {
  profile: string;
  /** Whether options that are too long may ride as the letters A to D. */
  letters: boolean;
  fit?: ArcadeFitMap | null;
  /** Nobody waits for a question any more. */
  isDead: () => boolean;
}

/** Finds questions for a game, each unlike those before it. */
export function makeQuestionFinder({ profile, letters, fit, isDead }: FinderOptions) {
  // A shorter one comes only where the skill has no long ones: asking again would find none.
  const fits = profileTest(profile === "detailed" ? "any" : profile);
  /** Skills may share their questions. */
  const shapes = new Set<string>();
  let letteredCount = 0;
  let lastLettered: string | null = null;

  /** A question unlike those before it, if the skill has one; null when it has none at all. */
  const find = async (id: string, wanted: string): Promise<ArcadeQuestion | null> => {
    const isKnown = (shape?: string) => !!shape && shapes.has(shape);
    const spares: { question: ArcadeQuestion; shape?: string }[] = [];
    for (let n = 0; n < TRIES && !isDead(); n++) {
      const reply = await askHoneQuestion(id, wanted);
      const made = asArcadeQuestion(reply, id, readKid()?.yearGroup);
      const question = made && wanted === LETTERED ? letterQuestion(made) : made;
      if (!question) continue;
      const { shape } = reply;
      spares.push({ question, shape });
      if (isKnown(shape) || (wanted === profile && !fits(reply))) continue;
      if (shape) shapes.add(shape);
      return question;
    }
    // Others may have been handed out while these came.
    const fresh = spares.findLast(({ shape }) => !isKnown(shape));
    if (fresh?.shape) shapes.add(fresh.shape);
    const last = spares.at(-1);
    return fresh?.question ?? (last ? { ...last.question, _again: true } : null);
  };

  return {
    /** A question of a skill; fails with "noMcq" where there is none for this game. */
    async ask({ id }: ArcadeSkill): Promise<ArcadeQuestion> {
      const isShort = lastLettered !== id && isArcadeFit(fit?.get(id));
      const short = isShort && (await find(id, profile).catch(noneOnly));
      if (short) return short;
      const lettered = letters && (await find(id, LETTERED));
      if (!lettered) throw new Error("noMcq");
      if (lastLettered !== id) logFeed(`${id} lettered: its options ride as A–D`);
      lastLettered = id;
      letteredCount += 1;
      return lettered;
    },
    /** How many questions came as letters. */
    lettered: () => letteredCount,
  };
}
