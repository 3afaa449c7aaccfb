import { inWordsOf } from "../../src/core/wording.ts";
import { WRITING_TASKS } from "../content/writing/writingTasks.ts";
import { fields, text } from "../core/check.ts";
import { badRequest } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { askExamQuestion, markExamAnswer } from "../writing/examAnswers.ts";
import { keepWriting } from "../writing/keepWriting.ts";

/** Room for a long story. */
const LONGEST_PIECE = 20_000;

function pieceIn(from: Record<string, unknown>, name: string): string {
  const piece = from[name];
  if (typeof piece === "string" && piece.length > LONGEST_PIECE) {
    throw badRequest("This is too long to check in one go. Send me one part of it.");
  }
  return text(from, name, LONGEST_PIECE);
}

/** Free writing, and written questions as in an exam. */
export const writingRoutes: Route[] = [
  {
    method: "POST",
    path: "/kid/writing",
    answer: ({ child, region, body, now }) => {
      const given = fields(body);
      const prompt = text(given, "prompt", 200);
      // The prompt comes back in the words in which the child has read it.
      const task = [...WRITING_TASKS].find(
        ([written]) => prompt === written || prompt === inWordsOf(region, written),
      )?.[1];
      if (!task) throw badRequest("This prompt is not one of ours");
      const reply = keepWriting(child, { prompt, task, body: pieceIn(given, "body") }, now);
      // What the child wrote is quoted as it stands, and mended without another word in its place.
      const fixes = reply.feedback?.fixes?.map(({ quote, suggestion }) => ({
        quote,
        suggestion: inWordsOf(region, { skillId: "spelling", suggestion }).suggestion,
      }));
      return { ...reply, feedback: { ...reply.feedback, ...(fixes ? { fixes } : {}) } };
    },
  },
  {
    method: "POST",
    path: "/free-text/next",
    repeatable: true,
    answer: ({ child, region, random }) => inWordsOf(region, askExamQuestion(child, random)),
  },
  {
    method: "POST",
    path: "/free-text/grade",
    repeatable: true,
    answer: (call) => {
      const given = fields(call.body);
      const answer = pieceIn(given, "response");
      return inWordsOf(call.region, markExamAnswer(call, text(given, "practiceId", 100), answer));
    },
  },
];
