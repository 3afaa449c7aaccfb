import { capitalise } from "../../src/core/facts/capitalise.ts";
import type { RegionId } from "../../src/core/region.ts";
import { reviewCode } from "./codeReview.ts";
import { markText } from "./marking.ts";

/** Picks one of a list; how freely, the temperature decides. */
export type Choose = <T>(list: T[]) => T;

/** One sentence that begins or ends like a question. */
export function isQuestion(prompt: string): boolean {
  return /^\s*((why|how|what|explain|tell|describe|teach)\b[^.!?]*\??|[^.!?]*\?)\s*$/i.test(prompt);
}

const CODE = /[=<>]|\w\(|^\s*(def|else|import|print|return)\b/m;

const LAST_STEPS = [
  "Check that everything is done",
  "Ask somebody to look it all over",
  "Say thank you to everybody who helped",
];

/** Notes as numbered steps; what comes first is the goal. */
function makePlan(notes: string, choose: Choose): string {
  const [goal = "", ...tasks] = notes
    .split(/[,;\n]+|\band\b/)
    .map((note) => note.trim().replace(/^(we )?(need|needs|have to|must) /i, ""))
    .filter(Boolean);
  const steps = [...tasks, choose(LAST_STEPS)].map(
    (task, i) => `${i + 1}. ${capitalise(task)} (owner: TODO, date: TODO)`,
  );
  return [`Goal: ${capitalise(goal)}`, ...steps].join("\n");
}

interface Role {
  /** What the system prompt says of it. */
  named: RegExp;
  /** Whether it can do its work on a prompt: asked why ice floats, an examiner has nothing to mark. */
  fits: (prompt: string) => boolean;
  answer: (prompt: string, choose: Choose, region: RegionId) => string;
  /** What it asks for when it gets something else. */
  wants: string;
}

export const MARKING: Role = {
  named: /\b(examiner|marks?|grades?|out of (10|ten))\b/,
  fits: (prompt) => !isQuestion(prompt) && !CODE.test(prompt),
  answer: markText,
  wants: "I mark texts. Write me two or three sentences as the prompt.",
};

/** What the system prompt can make of the model, the first that fits. */
export const ROLES: Role[] = [
  {
    named: /\b(python|code|coder|program\w*|bugs?)\b/,
    fits: (prompt) => CODE.test(prompt),
    answer: reviewCode,
    wants: "I look for bugs. Put a few lines of Python into the prompt.",
  },
  MARKING,
  {
    named: /\b(plans?|planner|checklist|to-?do list)\b/,
    fits: (prompt) => !isQuestion(prompt) && /[,;\n]|\band\b/.test(prompt),
    answer: makePlan,
    wants:
      "I make plans out of notes. Write them with commas: party on Friday, bake a cake, find music.",
  },
];
