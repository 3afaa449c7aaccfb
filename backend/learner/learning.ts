import { clamp } from "../../src/core/numbers.ts";
import type { Level } from "../content/types.ts";
import { type Child, childRecords } from "../core/store.ts";
import { countAnswer, DAY_MS, today } from "./days.ts";

/** How a child stands on one skill. */
export interface SkillProgress {
  answered: number;
  correct: number;
  /** How many of those were pressed before the question can have been read. */
  rushed?: number;
  /** The level that the child is working at, and answers in a row there: right above 0, wrong below. */
  level: Level;
  run: number;
  /** 0 to 100: the DezurOzuzu. */
  score: number;
  /** When it was first mastered; mastery is never taken back. */
  masteredAt: number | null;
  /** Spaced review: the box decides when the skill comes round again. */
  box: number;
  dueAt: number;
  lastAt: number;
  /** Levels on which enough answers were right. */
  passed: Level[];
}

export const progress = childRecords("skills", (): Record<string, SkillProgress> => ({}));

const NEW: SkillProgress = {
  answered: 0,
  correct: 0,
  level: 0,
  run: 0,
  score: 0,
  masteredAt: null,
  box: 0,
  dueAt: 0,
  lastAt: 0,
  passed: [],
};

/** A child's standing on a skill; a new one before they have met it. Changes nothing. */
export function standing(child: Child, skillId: string): SkillProgress {
  const skills = progress(child);
  return Object.hasOwn(skills, skillId) ? (skills[skillId] as SkillProgress) : NEW;
}

/** When a lesson was last seen, by the id of its topic or skill. */
export const lessonsSeen = childRecords("lessonsSeen", (): Record<string, number> => ({}));

const REVIEW_AFTER_DAYS = [1, 2, 4, 8, 16, 32];
/** Right answers in a row that lift the level, and wrong ones that lower it. */
const UP_AFTER = 3;
const DOWN_AFTER = 2;
export const MASTERY_SCORE = 85;
/** From this score on, other skills can build on a skill. */
export const SECURE_SCORE = 60;
/** The most that answers at each level can show: mastery needs hard questions. */
const SCORE_CAP: Record<Level, number> = { 0: 60, 1: 84, 2: 100 };

/** What is still missing when only harder questions can raise the score. */
const HELD_BACK = ["medium questions take it further", "hard questions take it further"];

/** Why a score has stopped growing, in a few words; null while it can still grow. */
export function limitOf({ score, level }: SkillProgress): string | null {
  return (level < 2 && score >= SCORE_CAP[level] - 10 && HELD_BACK[level]) || null;
}

export interface Answered {
  skillId: string;
  correct: boolean;
  /** The level of the question. */
  level: Level;
  now: number;
  /** The answer says little about the child: it is counted, and moves nothing. */
  doubtful?: boolean;
  /** The child was not sure: the skill does not wait longer for its next review. */
  unsure?: boolean;
  /** Marked by the child's own device: it lifts the score a little, and never the level. */
  selfMarked?: boolean;
}

export interface Verdict {
  progress: SkillProgress;
  /** True for the answer that mastered the skill. */
  justMastered: boolean;
}

/** Sets where a child begins on a skill that is new to them. What they have practised stands. */
export function startAt(child: Child, skillId: string, level: Level): void {
  if (standing(child, skillId).answered > 0) return;
  progress(child)[skillId] = { ...NEW, passed: [], level };
}

/** Takes an answer into account: level, mastery, next review, and the day's counts. */
export function recordAnswer(child: Child, answered: Answered): Verdict {
  const { skillId, correct, level, now, doubtful, selfMarked } = answered;
  const unsure = answered.unsure || selfMarked;
  countAnswer(child, correct, now);
  const day = today(child, now);
  if (correct && !selfMarked && !doubtful) day.proven = (day.proven ?? 0) + 1;

  const skills = progress(child);
  if (!Object.hasOwn(skills, skillId)) skills[skillId] = { ...NEW, passed: [] };
  const skill = skills[skillId] as SkillProgress;
  skill.answered += 1;
  if (correct) skill.correct += 1;
  if (correct && doubtful) skill.rushed = (skill.rushed ?? 0) + 1;
  skill.lastAt = Math.max(skill.lastAt, now);
  if (doubtful) {
    skill.dueAt ||= now + DAY_MS;
    return { progress: skill, justMastered: false };
  }

  // Right on an easier question, or wrong on a harder one: that moves no level.
  const isExpected = correct ? level < skill.level : level > skill.level;
  const highest = selfMarked ? Math.min(SECURE_SCORE, SCORE_CAP[level]) : SCORE_CAP[level];
  const target = correct ? highest : 0;
  const step = (correct ? 0.22 : 0.18) * (selfMarked ? 0.2 : 1);
  // A right answer never lowers the score, however easy its question was.
  if (correct ? target > skill.score : !isExpected) skill.score += (target - skill.score) * step;
  skill.score = clamp(Math.round(skill.score * 10) / 10, 0, 100);

  if (!isExpected && !selfMarked) {
    skill.run = correct ? Math.max(0, skill.run) + 1 : Math.min(0, skill.run) - 1;
    if (skill.run >= UP_AFTER) {
      if (!skill.passed.includes(skill.level)) skill.passed.push(skill.level);
      if (skill.level < 2) skill.level = (skill.level + 1) as Level;
      skill.run = 0;
    } else if (skill.run <= -DOWN_AFTER && skill.level > 0) {
      skill.level = (skill.level - 1) as Level;
      skill.run = 0;
    }
  }

  // Only what is still known after a while can wait longer: ten right answers in a row are one.
  if (!correct) skill.box = 0;
  else if (!unsure && skill.dueAt <= now) {
    skill.box = Math.min(skill.box + 1, REVIEW_AFTER_DAYS.length - 1);
  }
  // Nor does an answer that the child was not sure of put off a review that is still to come.
  if (!correct || !unsure || skill.dueAt <= now) {
    skill.dueAt = now + (REVIEW_AFTER_DAYS[skill.box] as number) * DAY_MS;
  }

  const justMastered = skill.masteredAt === null && skill.score >= MASTERY_SCORE;
  if (justMastered) skill.masteredAt = now;
  return { progress: skill, justMastered };
}

/** Skills that the child has met and that are due again, the longest due first. */
export function dueSkills(child: Child, now: number): string[] {
  return Object.entries(progress(child))
    .filter(([, skill]) => skill.answered > 0 && skill.dueAt <= now)
    .sort(([, a], [, b]) => a.dueAt - b.dueAt)
    .map(([id]) => id);
}
