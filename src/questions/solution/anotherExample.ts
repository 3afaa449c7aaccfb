import { answerInWords } from "../answerInWords.ts";
import type { QuestionRecord, TeachBlock } from "../types.ts";
import { type DisplayStep, teachStepsOf } from "./teachSteps.ts";

/** One more question of the same skill, worked through. */
export interface AnotherExample {
  q: string;
  answer: string;
  steps: DisplayStep[];
  /** The whole question, where its words alone do not tell it: there may be a picture or a text. */
  record: QuestionRecord | null;
}

/** What the back-end replies; the question is a text or a whole record. */
export interface ExampleReply {
  question?: string | QuestionRecord;
  answer?: string | number;
  answerText?: string;
  teach?: TeachBlock | null;
  workingSteps?: string[] | null;
}

const LEVELS = new Map([
  ["easy", 0],
  ["hard", 2],
  ["expert", 2],
]);

/** Where an example of the question's skill is fetched; none when the skill is unknown. */
export function examplePath(q: QuestionRecord): string | null {
  const skill = [q._skillId, q.skillId].find((id) => typeof id === "string");
  if (!skill) return null;
  const level = LEVELS.get(String(q.difficulty).toLowerCase()) ?? 1;
  return `/practice/example/${encodeURIComponent(skill)}?level=${level}`;
}

/** The reply as an example to show; none when it asks nothing. */
export function exampleFrom(reply: ExampleReply): AnotherExample | null {
  const record = typeof reply.question === "object" ? reply.question : null;
  const q = record ? record.question : reply.question;
  if (typeof q !== "string" || q.trim() === "") return null;
  const answer = reply.answer ?? record?.answer ?? "";
  return {
    q,
    answer: reply.answerText || (record ? answerInWords(record, answer) : String(answer)),
    steps: teachStepsOf({
      teach: record?.teach ?? reply.teach,
      workingSteps: reply.workingSteps ?? record?.workingSteps,
    }),
    record,
  };
}
