import type { LogReply } from "../../src/activities/log/activityTypes.ts";
import { TIMER_ACTIVITIES, TIMER_MINUTES } from "../../src/activities/timers/timerActivities.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { ACTIVITY_TYPES } from "../content/activityTypes.ts";
import { fields, flag, list, oneOf, optionalText, text, whole } from "../core/check.ts";
import { badRequest, conflict, notFound } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { type Child, childRecords, keepLast } from "../core/store.ts";
import { logActivity, logOf } from "../learner/activityLog.ts";
import { dayRecords, markActive, today } from "../learner/days.ts";
import { gameLevels, levelOf } from "../learner/gameLevels.ts";
import { letParentsAnswer } from "../learner/parentsAnswer.ts";
import { earnStudyPoints } from "../rewards/studyPoints.ts";
import { payWorldTiers } from "../rewards/worldDepths.ts";
import { isOwnPhoto } from "./uploads.ts";

/** What a finished activity earns, and for what, by its kind. */
const COMPLETIONS = new Map<string, [points: number, reason: string]>([
  ["routine", [5, "Daily routine"]],
  ["lang", [3, "Languages"]],
  ["spelling", [3, "Spelling"]],
  ["handwriting", [4, "Handwriting"]],
  ["game", [2, "Playing and learning"]],
]);
const OTHER_COMPLETION: [number, string] = [2, "Finished an activity"];

/** Far more than there is to play, so that a program which makes names up fills no disk. */
const MOST_GAMES = 2000;
const TOPICS_KEPT = 500;
const PIECES_KEPT = 200;

/** What was finished on a day and counts only once a day. */
const finished = dayRecords("finishedToday", () => ({ pieces: [] as string[] }));

function countOnce(child: Child, piece: string, doneAt: number): void {
  const record = finished(child, doneAt);
  if (record.pieces.includes(piece)) throw conflict("You have already finished this today");
  record.pieces.push(piece);
  keepLast(record.pieces, PIECES_KEPT);
}

interface TopicCount {
  subject: string;
  topic: string;
  answered: number;
  correct: number;
  lastAt: number;
}

/** The topics that a child practised in activities which mark themselves. */
export const practisedTopics = childRecords("topics", (): TopicCount[] => []);

function countTopic(child: Child, subject: string, topic: string): TopicCount {
  const topics = practisedTopics(child);
  const known = topics.find((count) => count.subject === subject && count.topic === topic);
  if (known) return known;
  const count = { subject, topic, answered: 0, correct: 0, lastAt: 0 };
  topics.push(count);
  return count;
}

/** Logged activities, timers, completions and game levels. */
export const activitiesRoutes: Route[] = [
  {
    method: "GET",
    path: "/activity-types",
    answer: ({ region }) => inWordsOf(region, ACTIVITY_TYPES),
  },
  {
    method: "GET",
    path: "/kid/activity",
    answer: ({ child, now }) => {
      letParentsAnswer(child, now);
      return logOf(child).map(({ id, type, title, status }) => ({ id, type, title, status }));
    },
  },
  {
    method: "POST",
    path: "/kid/activity",
    answer: ({ child, body, doneAt }): LogReply => {
      const given = fields(body);
      const type = oneOf(given, "type", Object.keys(ACTIVITY_TYPES));
      const title = text(given, "title", 400);
      const minutes = given.minutes === undefined ? 0 : whole(given, "minutes", 0, 24 * 60);
      const photoUrl = optionalText(given, "photoUrl");
      if (photoUrl && !isOwnPhoto(child, photoUrl)) throw notFound("This photo");
      return logActivity(child, { type, title, minutes, photoUrl }, doneAt);
    },
  },
  {
    method: "POST",
    path: "/kid/timer",
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      const type = oneOf(
        given,
        "type",
        TIMER_ACTIVITIES.map(({ id }) => id),
      );
      const minutes = whole(given, "minutes", 1, Math.max(...TIMER_MINUTES));
      const { title } = TIMER_ACTIVITIES.find(({ id }) => id === type)!;
      return { awarded: earnStudyPoints(child, minutes, title, doneAt) };
    },
  },
  {
    method: "POST",
    path: "/kid/learn-complete",
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      const kind = text(given, "kind", 60);
      const ref = optionalText(given, "ref", 200);
      const once = given.once !== undefined && flag(given, "once");
      if (once) countOnce(child, `${kind}/${ref ?? ""}`, doneAt);
      const [points, reason] = COMPLETIONS.get(kind) ?? OTHER_COMPLETION;
      return { awarded: earnStudyPoints(child, points, reason, doneAt) };
    },
  },
  {
    method: "POST",
    path: "/kid/learn-attempt",
    answer: ({ child, body, doneAt }) => {
      const given = fields(body);
      const subject = text(given, "subject", 60);
      // All are checked before the first is counted.
      const items = list(given, "items", 500).map((item) => {
        const one = fields(item);
        return { topic: text(one, "topic", 200), correct: flag(one, "correct") };
      });
      if (items.length === 0) throw badRequest('"items" is empty');
      markActive(child, doneAt);
      const day = today(child, doneAt);
      for (const { topic, correct } of items) {
        const count = countTopic(child, subject, topic);
        count.lastAt = doneAt;
        for (const counts of [count, day]) {
          counts.answered += 1;
          if (correct) counts.correct += 1;
        }
      }
      keepLast(practisedTopics(child), TOPICS_KEPT);
    },
  },
  {
    method: "GET",
    path: "/kid/activity-level/:id",
    answer: ({ child, params }) => levelOf(child, params.id as string),
  },
  {
    method: "POST",
    path: "/kid/activity-level/:id",
    answer: ({ child, params, body, doneAt }) => {
      const given = fields(body);
      const { score } = given;
      if (typeof score !== "number") throw badRequest('"score" must be a number');
      const levelUp = given.levelUp !== undefined && flag(given, "levelUp");
      const game = text(params, "id", 100);
      const all = gameLevels(child);
      if (!Object.hasOwn(all, game) && Object.keys(all).length >= MOST_GAMES) {
        throw badRequest("There are no more games");
      }
      const { level, best, plays } = levelOf(child, game);
      const next = {
        level: levelUp ? level + 1 : level,
        best: Math.max(best, score),
        plays: plays + 1,
      };
      all[game] = next;
      const awarded = payWorldTiers(child, game, doneAt);
      return awarded > 0 ? { ...next, awarded } : next;
    },
  },
];
