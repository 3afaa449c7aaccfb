import { randomUUID } from "node:crypto";
import { type Random, seededRandom, shuffled } from "../../src/core/random.ts";
import { ENTRANCE_EXAMS, gradeName, type RegionId, subjectMeta } from "../../src/core/region.ts";
import { inWordsOf } from "../../src/core/wording.ts";
import type {
  ExamQuestion,
  ExamSession,
  NegativeRule,
} from "../../src/questions/sessions/papers/types.ts";
import type { QuestionResponse } from "../../src/questions/types.ts";
import { PAPERS } from "../content/papers/papers.ts";
import type { Paper, PaperSection } from "../content/papers/types.ts";
import type { Level } from "../content/types.ts";
import { notFound } from "../core/http.ts";
import type { Call } from "../core/router.ts";
import { type Child, childRecords } from "../core/store.ts";
import { areasFor } from "../learner/diagnostic.ts";
import { asked } from "../questions/asking.ts";
import { needSkill, type TaughtSkill, testedSkillsOf } from "../questions/bank.ts";
import {
  draw,
  questionOf,
  type Serving,
  serve,
  servings,
  type Wishes,
} from "../questions/servings.ts";

/** A question that a paper asks for. */
interface Slot {
  skill: TaughtSkill;
  level: Level;
  wishes: Wishes;
  section?: string;
  marks?: number;
}

/** What a child is going to sit. */
interface Plan {
  /** What the history lists it under: a subject, or "readiness". */
  subject: string;
  durationMin: number;
  slots: Slot[];
  label: string;
  paperId?: string;
  year?: number;
}

/** What one question of a paper got. */
export interface Mark {
  correct: boolean;
  blank: boolean;
  /** A written answer that only a person can judge. */
  undecided?: boolean;
  /** The marks of the paper that wait for that person. */
  open?: number;
  /** From 0 to 1: how much of the answer was right. */
  credit: number;
  earned: number;
  /** Marks for the working of a wrong answer, where there was one that could be marked. */
  method?: { earned: number; available: number };
}

export interface ExamItem {
  /** Its serving's id, which names the question to the child. */
  id: string;
  /** Kept here as well: a paper outlives the list of servings. */
  serving: Serving;
  section?: string;
  marks?: number;
  response: QuestionResponse;
  working?: string;
  /** Missing until the paper is handed in. */
  mark?: Mark;
}

export interface Exam extends Omit<Plan, "slots" | "durationMin"> {
  id: string;
  startedAt: number;
  durationSec: number;
  items: ExamItem[];
  /** What it came to, once it is handed in. */
  result?: ExamResult;
}

interface ExamResult {
  at: number;
  /** Percent of the questions that were right. */
  pct: number;
  /** Glowbits. */
  awarded: number;
  /** How the child compares with others. */
  compared?: { sas: number; percentile: number; sasBasis: string; cohortSize: number };
}

/** The oldest first. */
export const exams = childRecords("exams", (): Exam[] => []);

const EXAMS_KEPT = 40;

/** A paper begins with what most children can do. */
function risingLevel(place: number, questions: number): Level {
  return Math.floor((3 * place) / questions) as Level;
}

/** What earns as much as this takes more than one easy step. */
const MARKS_FOR_LONG = 3;

/** No time for a whole text, and nothing that luck gets right: so much is worked out or written. */
const IN_SHORT: Wishes = { isQuick: true, isTyped: true };

function wishesFor({ written, marks }: PaperSection): Wishes {
  if (written === "long") return { longFor: marks };
  return written === "short" ? IN_SHORT : { isQuick: true };
}

const met = new Map<string, boolean>();

/**
 * Whether a skill has such questions at a level. Some ask for a whole text, always or at their upper levels,
 * and some have nothing but options.
 */
function canAsk(skill: TaughtSkill, level: Level, wishes: Wishes): boolean {
  const key = `${skill.id} ${level} ${JSON.stringify(wishes)}`;
  const isMet = met.get(key) ?? draw("uk", skill, level, seededRandom(level), wishes).faults === 0;
  met.set(key, isMet);
  return isMet;
}

/** With fewer skills a test would ask the same thing again and again. */
const FEWEST_SKILLS = 6;

/** The skills of a school year by area. Where a year has few, its neighbours lend some of theirs. */
function skillsToAsk(skills: TaughtSkill[], year: number): string[][] {
  const areas = areasFor(skills, year).map(({ skillIds }) => skillIds);
  const chosen = new Set(areas.flat());
  const others = skills
    .filter(({ id }) => !chosen.has(id))
    .sort((a, b) => Math.abs(a.year - year) - Math.abs(b.year - year));
  const lent = others.slice(0, Math.max(0, FEWEST_SKILLS - chosen.size));
  const strands = [...new Set(lent.map(({ strand }) => strand))];
  return [
    ...areas,
    ...strands.map((strand) => lent.filter((skill) => skill.strand === strand).map(({ id }) => id)),
  ];
}

/** Questions on a subject as it is taught in a school year, its areas in turn. */
function slotsFor(skills: TaughtSkill[], year: number, count: number, random: Random): Slot[] {
  const quick = skills.filter((skill) => canAsk(skill, 0, { isQuick: true }));
  const areas = skillsToAsk(quick, year).map((ids) => shuffled(ids, random));
  // An area with a single skill has its say twice; then the others go on.
  const most = 2 * Math.max(...areas.map(({ length }) => length));
  const inTurn = Array.from({ length: most }, (_, round) =>
    areas.flatMap((ids) => (round < 2 * ids.length ? (ids[round % ids.length] as string) : [])),
  ).flat();
  return Array.from({ length: count }, (_, i) => {
    const skill = needSkill(inTurn[i % inTurn.length] as string);
    const wanted = risingLevel(i, count);
    const levels = ([2, 1, 0] as const).filter((level) => level <= wanted);
    const level = levels.find((each) => canAsk(skill, each, { isQuick: true })) ?? 0;
    return { skill, level, wishes: IN_SHORT };
  });
}

interface TestWishes {
  subject: string;
  year: number;
  count: number;
  durationMin: number;
}

export function planTest(region: RegionId, wishes: TestWishes, random: Random): Plan {
  const { subject, year, count, durationMin } = wishes;
  const skills = testedSkillsOf(region).filter((skill) => skill.subject === subject);
  if (skills.length === 0) throw notFound("This subject");
  const name = subject === "11plus" ? ENTRANCE_EXAMS[region].name : null;
  const label = `${name ?? subjectMeta(subject)[1]} test`;
  return { subject, year, durationMin, label, slots: slotsFor(skills, year, count, random) };
}

export function findPaper(region: RegionId, id: string | undefined): Paper | undefined {
  return PAPERS[region].find((paper) => paper.id === id);
}

/** The nearest level at which a skill has such questions, rather a harder one than an easier one. */
function levelFor(skill: TaughtSkill, wanted: Level, wishes: Wishes): Level {
  const away = (level: Level) => Math.abs(level - wanted) * 2 + (level < wanted ? 1 : 0);
  const levels = ([0, 1, 2] as const).toSorted((one, other) => away(one) - away(other));
  return levels.find((level) => canAsk(skill, level, wishes)) ?? wanted;
}

/** The skills of a section: in turn, or, where there are more of them than questions, some of them. */
function skillsFor({ skills, questions }: PaperSection, random: Random): TaughtSkill[] {
  const ids = skills.split(/\s+/);
  const chosen = new Set(shuffled(ids, random).slice(0, questions));
  const inTurn = ids.filter((id) => chosen.has(id));
  return Array.from({ length: questions }, (_, i) =>
    needSkill(inTurn[i % inTurn.length] as string),
  );
}

export function planPaper(region: RegionId, id: string, random: Random): Plan {
  const paper = findPaper(region, id);
  if (!paper) throw notFound("This paper");
  const { subject, durationMin, label, sections } = paper;
  const slots = sections.flatMap((section) => {
    const { name, questions, marks } = section;
    const wishes = wishesFor(section);
    return skillsFor(section, random).map((skill, i) => {
      const wanted = Math.max(risingLevel(i, questions), marks >= MARKS_FOR_LONG ? 1 : 0) as Level;
      return { skill, level: levelFor(skill, wanted, wishes), section: name, marks, wishes };
    });
  });
  return { subject, durationMin, label, paperId: id, slots };
}

const READINESS_MIN = 25;

/** The parts of a readiness check: a subject, or some strands of it. */
const READINESS_PARTS: { name: string; subject: string; strands?: string[]; questions: number }[] =
  [
    { name: "Maths", subject: "maths", questions: 6 },
    { name: "English", subject: "english", questions: 5 },
    { name: "Science", subject: "science", questions: 4 },
    {
      name: "Humanities",
      subject: "humanities",
      strands: ["History", "Geography"],
      questions: 3,
    },
    {
      name: "General Knowledge",
      subject: "humanities",
      strands: ["Religion and worldviews", "Citizenship and economics"],
      questions: 2,
    },
  ];

export function planReadiness(region: RegionId, year: number, random: Random): Plan {
  const slots = READINESS_PARTS.flatMap(({ name, subject, strands, questions }) => {
    const skills = testedSkillsOf(region).filter(
      (skill) => skill.subject === subject && (!strands || strands.includes(skill.strand)),
    );
    return slotsFor(skills, year, questions, random).map((slot) => ({
      ...slot,
      section: name,
      marks: 1,
    }));
  });
  const label = `${gradeName(region, year)} readiness`;
  return { subject: "readiness", year, durationMin: READINESS_MIN, label, slots };
}

/** What the list of papers tells about one. */
interface MockPack
  extends Pick<Paper, "id" | "group" | "emoji" | "label" | "tier" | "sublabel" | "years" | "note"> {
  questions: number;
  marks: number;
  durationMin: number;
  calc: boolean;
  negative?: { wrong: number };
}

export function mockPacks(region: RegionId): MockPack[] {
  return PAPERS[region].map((paper) => {
    const { id, group, emoji, label, tier, sublabel, years, note } = paper;
    const { sections, durationMin, calc = false, perWrong } = paper;
    const pack = { id, group, emoji, label, tier, sublabel, years, note };
    return {
      ...inWordsOf(region, pack),
      questions: sections.reduce((sum, { questions }) => sum + questions, 0),
      marks: sections.reduce((sum, { questions, marks }) => sum + questions * marks, 0),
      durationMin,
      calc,
      ...(perWrong ? { negative: { wrong: perWrong } } : {}),
    };
  });
}

function negativeRule(region: RegionId, paperId: string | undefined): NegativeRule | undefined {
  const { perWrong, note } = findPaper(region, paperId) ?? {};
  return perWrong ? { perWrong, note: inWordsOf(region, note) } : undefined;
}

/** The paper as the child gets it, without any answer. */
export function sessionOf(region: RegionId, exam: Exam): ExamSession {
  const questions = exam.items.flatMap((item): ExamQuestion[] => {
    const question = questionOf(region, item.serving);
    // Newer content no longer asks it: the paper goes on without it.
    if (!question) return [];
    const { id, section, marks, response } = item;
    return [
      {
        ...asked(question),
        questionId: id,
        ...(section ? { section: inWordsOf(region, section) } : {}),
        ...(marks ? { marks } : {}),
        response,
      },
    ];
  });
  const negative = negativeRule(region, exam.paperId);
  return {
    examId: exam.id,
    durationSec: exam.durationSec,
    questions,
    label: inWordsOf(region, exam.label),
    ...(negative ? { negative } : {}),
  };
}

/** Within a section, questions about the same text follow each other: it is read once. */
function textsTogether(asked: { item: ExamItem; text?: string }[]): ExamItem[] {
  const placeOf = ({ item, text }: (typeof asked)[number], place: number) =>
    text ? asked.findIndex((one) => one.text === text && one.item.section === item.section) : place;
  return asked
    .map((one, i) => ({ item: one.item, place: placeOf(one, i) }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}

/** Hands out a paper. */
export function startExam(call: Call, { slots, durationMin, ...plan }: Plan): ExamSession {
  const { child, region, now } = call;
  const served = slots.map(({ skill, level, section, marks, wishes }) => {
    const { id, question } = serve(call, skill, level, "test", wishes);
    const serving = { ...(servings(child)[id] as Serving) };
    const item: ExamItem = { id, serving, section, marks, response: null };
    return { item, text: question.passage?.title };
  });
  const items = textsTogether(served);
  const durationSec = 60 * durationMin;
  const exam: Exam = { ...plan, id: randomUUID(), startedAt: now, durationSec, items };
  const all = exams(child);
  all.push(exam);
  all.splice(0, all.length - EXAMS_KEPT);
  return sessionOf(region, exam);
}

/** A paper of this child, or a refusal. */
export function needExam(child: Child, id: string): Exam {
  const exam = exams(child).find((candidate) => candidate.id === id);
  if (!exam) throw notFound("This test");
  return exam;
}

export function timeLeftOf({ startedAt, durationSec }: Exam, now: number): number {
  return Math.max(0, Math.round(durationSec - (now - startedAt) / 1000));
}

/** "over" is a paper that nobody has handed in: its answers still count when somebody does. */
export function statusOf(exam: Exam, now: number): "active" | "over" | "submitted" {
  if (exam.result) return "submitted";
  return timeLeftOf(exam, now) > 0 ? "active" : "over";
}
