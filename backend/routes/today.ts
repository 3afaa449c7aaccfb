import type { TodayReply } from "../../src/core/cachedReads.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import { conflict } from "../core/http.ts";
import type { Route } from "../core/router.ts";
import { type Child, childRecords } from "../core/store.ts";
import { dailyGoals } from "../learner/dailyGoals.ts";
import { DAY_MS, dayOf, diary, hourOf, streakOf } from "../learner/days.ts";
import { classesToJoin, openWork, tickOff } from "../learner/homework.ts";
import { progress } from "../learner/learning.ts";
import { findSchoolSkill } from "../questions/bank.ts";
import { avatarWorn } from "../rewards/avatar.ts";
import { feedPet, petOf } from "../rewards/pet.ts";
import { earn } from "../rewards/points.ts";

const MOST_WEAK_SKILLS = 3;

/** What keeps going wrong, the weakest first. What has picked up since is left alone. */
function weakSkills(child: Child): TodayReply["focus"] {
  return Object.entries(progress(child))
    .flatMap(([id, { answered, correct, score }]) => {
      const skill = findSchoolSkill(id);
      const accuracy = Math.round((100 * correct) / answered);
      if (!skill || answered < 5 || accuracy >= 70 || score >= 50) return [];
      return [{ skill: id, topic: skill.label, accuracy, subject: skill.subject }];
    })
    .sort((a, b) => a.accuracy - b.accuracy)
    .slice(0, MOST_WEAK_SKILLS);
}

const HABIT_DAYS = 3;
const HABIT_WITHIN_MS = 28 * DAY_MS;

/** The hour at which the child has begun on most of the last days, if there is one. */
function usualStart(child: Child, now: number): number | null {
  const begun = new Map<number, number>();
  for (const [day, { hours }] of Object.entries(diary(child).days)) {
    const [first] = hours;
    const counts = day > dayOf(child, now - HABIT_WITHIN_MS) && day !== dayOf(child, now);
    if (counts && first !== undefined) begun.set(first, (begun.get(first) ?? 0) + 1);
  }
  const [hour, days] = [...begun].sort(([, a], [, b]) => b - a)[0] ?? [0, 0];
  return days >= HABIT_DAYS ? hour : null;
}

const bonusOf = childRecords("dailyBonus", (): { claimedOn: string } => ({ claimedOn: "" }));

const CHAPTERS = [
  "The first spark",
  "The lantern bridge",
  "The whispering library",
  "The clock without hands",
  "The island that moved",
  "The mirror maze",
  "The storm keeper",
  "The city of light",
];
/** Levels that the child passes, over all skills, from one chapter to the next. */
const LEVELS_A_CHAPTER = 4;

/** Today: set work, daily extras. */
export const todayRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/homework",
    // Work that can be done as a sheet of questions. A topic's lesson is watched elsewhere.
    answer: ({ child, region, now }) =>
      openWork(child, region, now).flatMap(({ skillId, label, ...work }) =>
        skillId ? [{ ...work, title: label, skill_ids: [skillId] }] : [],
      ),
  },
  {
    method: "GET",
    path: "/kid/today",
    answer: ({ child, region, now }): TodayReply => {
      const { questions, screenMinutes } = dailyGoals(child);
      // Only looking at the day must not start its record: that would count for the streak.
      const answeredToday = diary(child).days[dayOf(child, now)]?.answered ?? 0;
      const start = usualStart(child, now);
      return {
        screenLimit: screenMinutes,
        avatar: avatarWorn(child),
        recommended: openWork(child, region, now),
        focus: inWordsOf(region, weakSkills(child)),
        liveClasses: inWordsOf(region, classesToJoin(child, now)),
        dailyGoal: questions,
        answeredToday,
        streak: streakOf(child, now),
        habitDue: start === hourOf(child, now) && answeredToday < questions,
        usualHour: start,
      };
    },
  },
  {
    method: "POST",
    path: "/kid/homework/:id/done",
    answer: ({ child, params }) => tickOff(child, params.id as string),
  },
  {
    method: "GET",
    path: "/kid/daily-bonus",
    answer: ({ child, now }) => ({ available: bonusOf(child).claimedOn !== dayOf(child, now) }),
  },
  {
    method: "POST",
    path: "/kid/daily-bonus",
    answer: ({ child, now }) => {
      const bonus = bonusOf(child);
      if (bonus.claimedOn === dayOf(child, now)) {
        throw conflict("You have had today's bonus. There is a new one tomorrow!");
      }
      bonus.claimedOn = dayOf(child, now);
      // Every day in a row makes it a little bigger, up to a week.
      const amount = 5 + Math.min(streakOf(child, now), 7);
      return { awarded: earn(child, amount, "Daily bonus", now) };
    },
  },
  {
    method: "GET",
    path: "/kid/pet",
    answer: ({ child }) => petOf(child),
  },
  {
    method: "POST",
    path: "/kid/pet/feed",
    answer: ({ child, now }) => feedPet(child, now),
  },
  {
    method: "GET",
    path: "/kid/power-quest",
    answer: ({ child }) => {
      const levels = Object.values(progress(child)).reduce(
        (sum, { passed }) => sum + passed.length,
        0,
      );
      const chapter = Math.min(CHAPTERS.length, 1 + Math.floor(levels / LEVELS_A_CHAPTER));
      return { chapterTitle: CHAPTERS[chapter - 1], chapter };
    },
  },
];
