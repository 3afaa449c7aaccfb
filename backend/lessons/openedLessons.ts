import { randomUUID } from "node:crypto";
import { regionLocale } from "../../src/core/region.ts";
import { buildLessonSlides } from "../../src/lessons/record/buildLessonSlides.ts";
import { narrationLines } from "../../src/lessons/record/phrasebook.ts";
import type { LessonExample, LessonSlide, MacroskillLesson } from "../../src/lessons/types.ts";
import { readingStrand } from "../content/english/reading.ts";
import type { Level, MadeQuestion, Skill, Topic } from "../content/types.ts";
import { notFound } from "../core/http.ts";
import type { Call } from "../core/router.ts";
import { type Child, childRecords, keepLast } from "../core/store.ts";
import { dayOf } from "../learner/days.ts";
import { lessonWatched } from "../learner/homework.ts";
import { lessonsSeen, progress, SECURE_SCORE, standing } from "../learner/learning.ts";
import { yearsAhead } from "../learner/recommend.ts";
import { findSkill, findTopic, needSkill } from "../questions/bank.ts";
import { needServing, printOf, questionOf, serve, servings } from "../questions/servings.ts";
import { dailyLimit } from "../rewards/dailyLimit.ts";
import { earn } from "../rewards/points.ts";
import { reserveFreePoints } from "../rewards/studyPoints.ts";
import { type LessonPlan, makeLesson } from "./lessons.ts";

/** A lesson that a child has opened. Its slides can be made again from this, word for word. */
interface OpenedLesson extends Omit<LessonPlan, "skill"> {
  id: string;
  skillId: string;
  checkId: string;
  at: number;
  /** What watching it to the end has brought. */
  outcome?: Outcome;
}

interface Outcome {
  awarded: number;
  /** Why nothing was given. */
  reason?: string;
}

/** The oldest first. */
const openedLessons = childRecords("openedLessons", (): OpenedLesson[] => []);
const LESSONS_KEPT = 100;

/** The skill of a topic that helps this child most. */
function skillToTeach(child: Child, topic: Topic, now: number): string {
  const ids = topic.skills.map(({ id }) => id);
  const seen = lessonsSeen(child);
  const stuck = ids.find((id) => {
    const { run, lastAt } = standing(child, id);
    return run <= -2 && (seen[id] ?? 0) < lastAt;
  });
  if (stuck) return stuck;

  // After a lesson the app reads its cards from the topic: they must be those of that lesson.
  const last = openedLessons(child).findLast(({ skillId }) => ids.includes(skillId));
  if (last && dayOf(child, last.at) === dayOf(child, now)) return last.skillId;

  // Whoever can sort pushes and pulls in Reception is not ready for magnetic poles yet.
  const near = topic.skills.filter(({ year }) => year <= child.yearGroup + yearsAhead(child));
  const skills = near.length > 0 ? near : topic.skills;
  const open = skills.filter(({ id }) => standing(child, id).score < SECURE_SCORE);
  const ofYear = skills.filter(({ year }) => year === child.yearGroup);
  // A teacher sets a topic for what the child has not mastered of their own year.
  const toTeach =
    ofYear.find((skill) => open.includes(skill)) ??
    ofYear.find(({ id }) => !standing(child, id).masteredAt) ??
    open.find(({ year }) => year > child.yearGroup);
  return (toTeach ?? open.at(-1) ?? (skills.at(-1) as Skill)).id;
}

/** What the child chose: a topic, or one skill. */
export interface Choice {
  id: string;
  /** Missing: the one that the child works at. */
  level?: Level;
  variant: number | null;
}

function planFor({ child, now }: Call, { id, level, variant }: Choice): LessonPlan {
  const topic = findTopic(id);
  const skill = findSkill(topic ? skillToTeach(child, topic, now) : id);
  if (!skill) throw notFound("This lesson");
  const own = standing(child, skill.id);
  return {
    skill,
    level: level ?? own.level,
    variant,
    isBrief: !variant && own.score >= SECURE_SCORE && own.run >= 0,
    isTopic: !!topic,
    year: child.yearGroup,
  };
}

const TRIES = 5;

/** Serves a question that no example has answered already, if possible on a rule that one showed. */
function serveCheck(call: Call, { skill, level }: LessonPlan, { examples = [] }: MacroskillLesson) {
  const shown = new Set(examples.map((example) => printOf(example as MadeQuestion)));
  // Another picture beside the same words does not make another question.
  const wordsOf = ({ question, answer }: LessonExample | MadeQuestion) => `${question} ${answer}`;
  const solved = new Set(examples.map(wordsOf));
  // The model answer to an essay is not the same each time.
  const essays = examples.flatMap(({ format, question }) =>
    format === "free-text" ? question : [],
  );
  const rules = examples.map(({ teach }) => teach?.ruleId);
  let fresh: ReturnType<typeof serve> | null = null;
  for (let left = TRIES; ; left--) {
    // Where the examples have used up the questions of a level, another one has more.
    const at = fresh || left > 1 ? level : (((level + 1 + left) % 3) as Level);
    const served = serve(call, skill, at, "practice", { isQuick: true, known: shown });
    const question = questionOf(call.region, needServing(call.child, served.id, "practice"));
    if (question && !solved.has(wordsOf(question)) && !essays.includes(question.question)) {
      if (rules.includes(question.teach?.ruleId)) return served;
      fresh ??= served;
    }
    if (left <= 0) return fresh ?? served;
  }
}

/** Texts have often gone wrong, or the child is only beginning to read. */
function needsPlainWords(child: Child): boolean {
  const reading = Object.entries(progress(child)).filter(
    ([id]) => findSkill(id)?.strand === readingStrand.strand,
  );
  const sum = (count: "answered" | "correct") =>
    reading.reduce((total, [, own]) => total + own[count], 0);
  return child.yearGroup <= 1 || (sum("answered") >= 5 && sum("correct") < 0.6 * sum("answered"));
}

/** Makes a lesson for a child, and remembers it. */
export function openLesson(call: Call, choice: Choice): MacroskillLesson {
  const { child, region, now } = call;
  const plan = planFor(call, choice);
  const lesson = makeLesson(region, plan);
  const check = serveCheck(call, plan, lesson);
  const { skill, ...rest } = plan;
  const opened = { id: randomUUID(), skillId: skill.id, ...rest, checkId: check.id, at: now };
  const all = openedLessons(child);
  all.push(opened);
  keepLast(all, LESSONS_KEPT);
  return {
    ...lesson,
    check: check.question,
    checkPracticeId: check.id,
    lessonEventId: opened.id,
    personal: {
      ...lesson.personal,
      language: {
        ...(skill.subject === "hindi" && { suggest: "hi" }),
        ...(needsPlainWords(child) && { support: "simple" }),
      },
    },
  };
}

/** The slides that the child saw, or would see: the same words as in the app. */
function slidesOf(
  { child, region }: Call,
  plan: LessonPlan & { checkId?: string },
  lang = "en",
  isSimple = false,
): LessonSlide[] {
  const serving = plan.checkId ? servings(child)[plan.checkId] : undefined;
  const check = (serving && questionOf(region, serving)) ?? undefined;
  const lesson = { ...makeLesson(region, plan), check, lessonEventId: "" };
  return buildLessonSlides(lesson, false, null, narrationLines(lang, isSimple), (key) => key);
}

/** What is said on each slide. Nothing is recorded: the device reads it. */
export function narration(call: Call, choice: Choice, appLang: string, isSimple: boolean) {
  const plan = planFor(call, choice);
  const { subject, id } = plan.skill;
  const opened = openedLessons(call.child).findLast(
    ({ skillId, level, variant }) =>
      skillId === id && level === (choice.level ?? level) && variant === choice.variant,
  );
  // An English voice cannot read Hindi.
  const lang = subject === "hindi" ? "hi" : appLang;
  const slides = slidesOf(call, { ...plan, ...opened }, lang, isSimple);
  const places = slides.map(({ kind, ex }) => `${kind} ${ex}`);
  const voice = lang === "hi" || lang === "hinglish" ? "hi-IN" : regionLocale(call.region);
  const beats = slides.flatMap(({ kind, ex, narrate: text }, i) => {
    // The app finds a slide's words by kind and example. Slides that share both, like the steps of
    // an example, would all be read with the words of the first: they speak for themselves.
    const isAlone = places.indexOf(places[i]!) === places.lastIndexOf(places[i]!);
    if (!text || !isAlone) return [];
    const fallback = { text, lang: voice, rate: isSimple ? 0.85 : 0.95 };
    return [{ kind, ex, source: "speech", text, fallback }];
  });
  return { beats, coverage: { pct: 0 }, voiceLabel: "" };
}

/** What the app promises for a lesson. */
const LESSON_POINTS = 4;
const lessonPoints = dailyLimit("lessonsPaid", 10 * LESSON_POINTS);
/** Closing a little early is fine. */
const ENOUGH_SLIDES = 0.8;
/** Nobody reads a slide faster. */
const SLIDE_MS = 2000;

/** Why a lesson does not count as watched; null when it does. */
function whyNotWatched(call: Call, opened: OpenedLesson, slidesViewed: number): string | null {
  const { child, now } = call;
  const slides = slidesOf(call, { ...opened, skill: needSkill(opened.skillId) }).length;
  if (slidesViewed < ENOUGH_SLIDES * slides) return "Watch it to the end to earn your Glowbits.";
  // Whoever gets the last question right has learned it, however fast.
  const isUnderstood = servings(child)[opened.checkId]?.verdict?.correct;
  if (!isUnderstood && now - opened.at < slides * SLIDE_MS) {
    return "That was quick! Take your time with each slide to earn your Glowbits.";
  }
  return null;
}

interface Completion {
  /** The topic, or the skill that the child chose. */
  macroId: string;
  /** Missing: the last lesson that was opened on it. */
  lessonId: string | null;
  slidesViewed: number;
}

/** Counts a lesson that was watched, once. */
export function completeLesson(
  call: Call,
  { macroId, lessonId, slidesViewed }: Completion,
): Outcome {
  const { child, now } = call;
  const all = openedLessons(child);
  const opened = all.findLast(({ id, skillId }) => {
    const isAbout = skillId === macroId || findSkill(skillId)?.topic.id === macroId;
    return isAbout && (lessonId === null || id === lessonId);
  });
  if (!opened) throw notFound("This lesson");
  if (opened.outcome) return opened.outcome;
  const reason = whyNotWatched(call, opened, slidesViewed);
  if (reason) return { awarded: 0, reason };

  const { skillId } = opened;
  const topicId = needSkill(skillId).topic.id;
  for (const id of [skillId, topicId]) lessonsSeen(child)[id] = now;
  lessonWatched(child, topicId);
  const isPaid = all.some(
    ({ skillId: other, outcome, at }) =>
      other === skillId && outcome?.awarded && dayOf(child, at) === dayOf(child, now),
  );
  const points = isPaid
    ? 0
    : reserveFreePoints(child, lessonPoints(child, LESSON_POINTS, now), now);
  const what = isPaid ? "this lesson's Glowbits today" : "all of today's Glowbits for lessons";
  opened.outcome =
    points === 0
      ? { awarded: 0, reason: `You have had ${what}. Now try its questions!` }
      : { awarded: earn(child, points, "Lesson", now) };
  return opened.outcome;
}
