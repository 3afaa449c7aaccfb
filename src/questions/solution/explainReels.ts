import { apiRequest } from "../../core/api.ts";
import { getLang } from "../../core/language.ts";
import type { LessonReel } from "../reel/LessonReel.tsx";
import { hasDeclaredTeach } from "../teach.ts";
import type { QuestionRecord, QuestionResponse } from "../types.ts";

export type ReelManifest = Parameters<typeof LessonReel>[0]["manifest"];

/** Hints that only send the child back to work are no rule to make a film of. */
const NO_RULE =
  /\b(work out (each answer )?yourself|work (it|the answer) out yourself|check it against the one|compare it with the one)\b|^that is correct\.?$/i;

/** Whether there is enough to say about a question for a narrated reel. */
export function hasReelSource(q: QuestionRecord): boolean {
  const isFilled = (text: unknown) => typeof text === "string" && text.trim() !== "";
  if (!isFilled(q.question)) return false;
  if (hasDeclaredTeach(q)) return isFilled(q.teach?.rule);
  const { hint, workingSteps } = q;
  return (
    Array.isArray(workingSteps) &&
    workingSteps.some(isFilled) &&
    typeof hint === "string" &&
    isFilled(hint) &&
    !NO_RULE.test(hint.trim())
  );
}

interface ExplainOptions {
  lang?: string;
  /** The wrong answer that the reel should speak to. */
  chosen?: QuestionResponse;
}

function chosenText(chosen: QuestionResponse | undefined): string {
  if (chosen === null || chosen === undefined) return "";
  if (typeof chosen !== "object") return String(chosen);
  return Object.keys(chosen).length > 0 ? JSON.stringify(chosen) : "";
}

async function fetchReel(
  path: string,
  { lang, chosen }: ExplainOptions,
): Promise<ReelManifest | null> {
  const query = new URLSearchParams({ lang: lang?.trim() || getLang() || "en" });
  const answer = chosenText(chosen);
  if (answer) query.set("chosen", answer);
  return apiRequest<ReelManifest>("GET", `${path}?${query}`).catch(() => null);
}

/** The reel that explains a practice question; null when there is none to be had. */
export async function fetchPracticeExplain(
  practiceId: string | null | undefined,
  options: ExplainOptions = {},
): Promise<ReelManifest | null> {
  if (!practiceId) return null;
  return fetchReel(`/practice/explain/${encodeURIComponent(practiceId)}`, options);
}

/** The reel that explains a question of a test or a mock paper. */
export async function fetchExamExplain(
  examQuestionId: string | null | undefined,
  options: ExplainOptions = {},
): Promise<ReelManifest | null> {
  if (!examQuestionId) return null;
  return fetchReel(`/exam-question/${encodeURIComponent(examQuestionId)}/explain`, options);
}
