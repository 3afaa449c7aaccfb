import type { ExamHistoryEntry, ResumedExam } from "../../src/questions/sessions/papers/types.ts";
import { fields, flag, list, response, text, whole } from "../core/check.ts";
import { badRequest, conflict } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { reportOf } from "../exams/examReport.ts";
import {
  type ExamItem,
  exams,
  needExam,
  planPaper,
  planReadiness,
  planTest,
  sessionOf,
  startExam,
  statusOf,
  timeLeftOf,
} from "../exams/exams.ts";
import { handIn } from "../exams/handIn.ts";
import { markActive, today } from "../learner/days.ts";

const LONGEST_WORKING = 2000;

function needItem(items: ExamItem[], id: string): ExamItem {
  const item = items.find((candidate) => candidate.id === id);
  if (!item) throw badRequest("This question is not on the paper");
  return item;
}

/** Tests, mock papers and readiness checks. */
export const examsRoutes: Route[] = [
  {
    method: "POST",
    path: "/exams",
    repeatable: true,
    answer: (call) => {
      const { child, region, random } = call;
      const given = fields(call.body);
      if (given.paperId !== undefined) {
        return startExam(call, planPaper(region, text(given, "paperId", 100), random));
      }
      const wishes = {
        subject: text(given, "subject", 40),
        // The entrance exam belongs to no school year.
        year: (given.year ?? null) === null ? child.yearGroup : whole(given, "year", 0, 13),
        count: whole(given, "count", 1, 50),
        durationMin: whole(given, "durationMin", 1, 180),
      };
      return startExam(call, planTest(region, wishes, random));
    },
  },
  {
    method: "POST",
    path: "/readiness/:year",
    repeatable: true,
    answer: (call) => {
      const year = whole({ year: Number(call.params.year) }, "year", 0, 13);
      return startExam(call, planReadiness(call.region, year, call.random));
    },
  },
  {
    method: "GET",
    path: "/exams/history",
    answer: ({ child }): ExamHistoryEntry[] =>
      exams(child)
        .flatMap(({ subject, paperId = null, result }) =>
          result ? [{ subject, paperId, pct: result.pct }] : [],
        )
        .reverse(),
  },
  {
    method: "GET",
    path: "/exams/:id",
    answer: ({ child, region, params, now }): ResumedExam => {
      const exam = needExam(child, params.id as string);
      return {
        ...sessionOf(region, exam),
        status: statusOf(exam, now),
        timeLeftSec: timeLeftOf(exam, now),
      };
    },
  },
  {
    method: "POST",
    path: "/exams/:id/answer",
    answer: ({ child, params, body, now }) => {
      const exam = needExam(child, params.id as string);
      if (exam.result) throw conflict("This test is handed in");
      const given = fields(body);
      const item = needItem(exam.items, text(given, "questionId", 100));
      if (given.working !== undefined) {
        item.working = text(given, "working", LONGEST_WORKING);
        return;
      }
      const answer = response(given);
      if (given.secondsDelta !== undefined) {
        const seconds = whole(given, "secondsDelta", 0, Number.MAX_SAFE_INTEGER);
        flag(given, "visited");
        flag(given, "skipped");
        markActive(child, now);
        // A phone that slept on a question has not kept the child busy all that time.
        today(child, now).seconds += Math.min(seconds, exam.durationSec);
      }
      item.response = answer;
    },
  },
  {
    method: "POST",
    path: "/exams/:id/submit",
    repeatable: true,
    answer: (call) => {
      const { child, region, params, body } = call;
      const exam = needExam(child, params.id as string);
      const answers = list(fields(body), "answers", exam.items.length).map((entry) => {
        const given = fields(entry);
        return [needItem(exam.items, text(given, "questionId", 100)).id, response(given)] as const;
      });
      // Also long after its time: a phone without a network hands in late what was answered in time.
      handIn(call, exam, new Map(answers));
      return reportOf(region, child, exam);
    },
  },
];
