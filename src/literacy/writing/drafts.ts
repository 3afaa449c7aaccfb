import { errorText } from "../../core/api.ts";
import { ownKey } from "../../core/ownKey.ts";
import { readJson, readText, writeJson, writeText } from "../../core/storage.ts";
import type { FreeTextQuestion } from "./writingRecords.ts";

/** What a child has begun to write, on the device: a tab, a reload or an empty battery costs no story. */
export interface Drafts {
  /** The text begun for a prompt; empty without one. */
  read(prompt: string): string;
  /** Keeps the text of a prompt. False on a full device: it lasts only as long as the page. */
  keep(prompt: string, text: string): boolean;
}

/** The signed-in child's drafts, each by itself. They stay theirs when somebody else has signed in. */
export function openDrafts(): Drafts {
  const key = ownKey("writing_drafts");
  const place = (prompt: string) => `${key} ${prompt}`;
  return {
    read(prompt) {
      // Older versions kept all in one.
      const old = () => readJson<Record<string, string>>("local", key)?.[prompt];
      return readText("local", place(prompt)) ?? old() ?? "";
    },
    keep: (prompt, text) => writeText("local", place(prompt), text),
  };
}

/** Why a text was not marked. Without a reply it is there all the same, also tomorrow. */
export const whyUnmarked = (failure: unknown, isKept: boolean, otherwise?: string) =>
  errorText(failure, otherwise) +
  (failure instanceof TypeError && isKept ? " Your writing is safe on this device." : "");

/** An answer to a written question, with the question: the next one would be another. */
interface ExamDraft {
  served: FreeTextQuestion;
  answer: string;
}

/** Another tab may be at another question. */
const MOST_EXAMS = 3;

const examKey = () => ownKey("exam_draft");

/** Older versions kept the last one alone. */
const readExamDrafts = () => [readJson<ExamDraft | ExamDraft[]>("local", examKey()) ?? []].flat();

/** The answer that was written to last, or that to one question. */
export const readExamDraft = (practiceId?: string): ExamDraft | undefined =>
  readExamDrafts().find(({ served }) => !practiceId || served.practiceId === practiceId);

/** Keeps an answer; an empty one is forgotten. False when it lasts only as long as the page. */
export function keepExamDraft(draft: ExamDraft): boolean {
  const { practiceId } = draft.served;
  const others = readExamDrafts().filter(({ served }) => served.practiceId !== practiceId);
  const all = draft.answer.trim() ? [draft, ...others] : others;
  return writeJson("local", examKey(), all.slice(0, MOST_EXAMS));
}
