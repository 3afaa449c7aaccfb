import { clamp } from "../../src/core/numbers.ts";
import { subjectMeta } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type {
  EarnedBadge,
  SkillTreeEntry,
  StrandLevel,
  WorkingLevels,
} from "../../src/shell/progress/types.ts";
import type { Strand } from "../content/types.ts";
import { fields, flag } from "../core/check.ts";
import type { Call, Route } from "../core/router.ts";
import type { Child } from "../core/store.ts";
import { testBadges } from "../exams/handIn.ts";
import { diary, streakOf } from "../learner/days.ts";
import {
  dueSkills,
  MASTERY_SCORE,
  progress,
  SECURE_SCORE,
  type SkillProgress,
  standing,
} from "../learner/learning.ts";
import { findSchoolSkill, LEVEL_NAMES, subjectsOf, type TaughtSkill } from "../questions/bank.ts";
import { leagueOf, membership } from "../rewards/league.ts";
import { purse } from "../rewards/points.ts";

const BANDS: [from: number, band: string][] = [
  [MASTERY_SCORE, "Mastery"],
  [SECURE_SCORE, "Secure"],
  [30, "Developing"],
  [0, "Foundation"],
];

/**
 * A child is as good at a strand as at their three best skills in it, or fewer where their school
 * years teach fewer. So a right answer never lowers the level, not even the first on a new skill.
 */
function strandLevel(child: Child, { strand, topics }: Strand): StrandLevel[] {
  const skills = topics.flatMap((topic) => topic.skills);
  const scores = skills
    .map(({ id }) => standing(child, id))
    .flatMap(({ answered, score }) => (answered > 0 ? [score] : []))
    .sort((a, b) => b - a);
  if (scores.length === 0) return [];
  const taught = skills.filter(({ year }) => [0, 1].includes(child.yearGroup - year));
  const most = clamp(taught.length, 1, 3);
  const level = Math.round(scores.slice(0, most).reduce((sum, score) => sum + score, 0) / most);
  return [{ strand, level, band: BANDS.find(([from]) => level >= from)![1] }];
}

function workingLevels({ child, region }: Call): WorkingLevels {
  const subjects = subjectsOf(region).map(({ subject, strands }) => ({
    subject: subjectMeta(subject)[1],
    strands: strands.flatMap((strand) => strandLevel(child, strand)),
  }));
  return { subjects: subjects.filter(({ strands }) => strands.length > 0) };
}

interface Met {
  skill: TaughtSkill;
  own: SkillProgress;
}

/** What the child has practised, the latest first. */
function metSkills(child: Child): Met[] {
  return Object.entries(progress(child))
    .flatMap(([id, own]) => {
      const skill = findSchoolSkill(id);
      return skill && own.answered > 0 ? [{ skill, own }] : [];
    })
    .sort((a, b) => b.own.lastAt - a.own.lastAt);
}

function treeEntry({ skill, own }: Met): SkillTreeEntry {
  // Who begins higher up has no need to pass what lies below.
  const highest = Math.max(-1, ...own.passed);
  return {
    topic: skill.label,
    easy_passed: highest >= 0,
    medium_passed: highest >= 1,
    hard_passed: highest >= 2,
    level: highest === 2 ? "expert" : LEVEL_NAMES[own.level],
  };
}

const STREAK_BADGES = [100, 50, 30, 14, 7, 3];

/** A badge for the longest streak, every mastered skill and every test that went very well. */
function badgesOf(child: Child): EarnedBadge[] {
  const { bestStreak } = diary(child);
  const streak = STREAK_BADGES.find((days) => bestStreak >= days);
  const mastered = metSkills(child).flatMap(({ skill: { emoji, label }, own: { masteredAt } }) =>
    masteredAt === null ? [] : { emoji, title: label, at: masteredAt },
  );
  const tests = Object.entries(testBadges(child)).map(([title, at]) => ({
    emoji: "🥇",
    title,
    at,
  }));
  const latestFirst = [...tests, ...mastered].sort((a, b) => b.at - a.at);
  return [
    ...(streak ? [{ emoji: "🔥", title: `${streak} days in a row` }] : []),
    ...latestFirst.map(({ emoji, title }) => ({ emoji, title })),
  ];
}

/** Levels, certificates and the league. */
export const progressRoutes: Route[] = [
  {
    method: "GET",
    path: "/kid/me",
    answer: ({ child, now }) => ({
      kid: {
        id: child.id,
        name: child.name,
        yearGroup: child.yearGroup,
        points: purse(child).points,
      },
      streak: { current: streakOf(child, now) },
    }),
  },
  {
    method: "GET",
    path: "/kid/progress",
    answer: ({ child, region, now }) => ({
      // The weakest first: whoever asks wants to know what to work on.
      topics: inWordsOf(
        region,
        metSkills(child)
          .map(({ skill, own }) => ({
            topic: skill.label,
            avgScore: Math.round((100 * own.correct) / own.answered),
          }))
          .sort((a, b) => a.avgScore - b.avgScore),
      ),
      summary: { dueForReviewCount: dueSkills(child, now).length },
    }),
  },
  {
    method: "GET",
    path: "/kid/working-levels",
    answer: (call) => inWordsOf(call.region, workingLevels(call)),
  },
  {
    method: "GET",
    path: "/kid/certificates",
    answer: ({ child, region }) => inWordsOf(region, badgesOf(child)),
  },
  {
    method: "GET",
    path: "/kid/skill-tree",
    answer: ({ child, region }) => inWordsOf(region, metSkills(child).map(treeEntry)),
  },
  {
    method: "GET",
    path: "/kid/league",
    answer: ({ child, region, now }) => leagueOf(child, region, now),
  },
  {
    method: "PUT",
    path: "/kid/league/opt-in",
    answer: ({ child, body }) => {
      membership(child).optedIn = flag(fields(body), "optIn");
    },
  },
];
