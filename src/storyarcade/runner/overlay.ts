import type { ArcadeQuestion } from "../../arcade/feed/arcadeQuestion.ts";
import type { Fields } from "./types.ts";

/** What stands on the question panel. */
export interface ShownQuestion {
  prompt: string;
  /** The marker of an option, and its text. */
  options: { mark: string; text: string }[];
  isWarmup: boolean;
  skillId?: string;
}

const LETTERS = "ABCD";

/** What a letter stands for; any other option stands for itself. */
export function meaningOf(option: string, question: ArcadeQuestion | undefined): string {
  return question?.lettered ? (question.optsFull?.[LETTERS.indexOf(option)] ?? option) : option;
}

/** There is no height for a question of several lines: run together, "x + y = 7 x − y = 5" says something else. */
export const inOneLine = (prompt: string): string =>
  prompt
    .trim()
    // What has an end of its own, in quotation marks or not, gets no second one.
    .replace(/([.:;,?!❓]["'”’]*)\s*\n\s*/g, "$1 ")
    .replace(/\s*\n\s*(?=.*\?$)/, ". ")
    .replace(/\s*\n\s*/g, "; ");

/**
 * The question in play. The world tells which; `served` are the last ones it was given, of which it may
 * hold some back for later.
 */
export function questionInPlay(
  status: Fields,
  served: readonly ArcadeQuestion[],
): ShownQuestion | null {
  const prompt = status.prompt ? String(status.prompt) : null;
  if (!prompt) return null;
  // Several may ask in the same words, and differ in what their letters mean.
  const question =
    served.find(({ n }) => n !== undefined && n === status.n) ??
    served.findLast((one) => one.prompt === prompt);
  const told = status.opts ?? status.options ?? question?.opts ?? [];
  return {
    prompt: inOneLine(prompt),
    options: (Array.isArray(told) ? told.map(String) : []).map((option, i) => ({
      mark: question?.lettered ? option : String(i + 1),
      text: meaningOf(option, question),
    })),
    isWarmup: !!question?._fb,
    skillId: question?.skillId,
  };
}

/** How a world is played, told to who has no space bar but a button with `action` on it. */
export const keysForThumbs = (keys: string, action: string): string =>
  keys
    .replace("arrow keys or W A S D", "arrows")
    .replace("Shift runs", "Run is faster")
    .replace("E or Space", action)
    .replace(/\bSPACE\b( [a-z]+\b)?/g, (_, does = "") =>
      does.trim().toUpperCase() === action ? action : action + does,
    );

const MOST_LINES = 7;
const DEEPEST = 3;
const SHORTEST = 13;
const TOLD = "rule concept say explain bigIdea hook steps text hint blocks".split(" ");

/** What a lesson has to say, wherever in its record it stands. */
export function lessonLines(lesson: unknown): string[] {
  const lines: string[] = [];
  const walk = (part: unknown, depth: number): void => {
    if (lines.length >= MOST_LINES || depth > DEEPEST || !part) return;
    if (typeof part === "string") {
      if (part.length >= SHORTEST) lines.push(part);
    } else if (Array.isArray(part)) {
      for (const each of part) walk(each, depth + 1);
    } else if (typeof part === "object") {
      for (const field of TOLD) walk((part as Fields)[field], depth + 1);
    }
  };
  walk(lesson, 0);
  return lines;
}
