import { filled, isRecord, recordsOf, textsOf } from "../../core/fields.ts";
import { hasDeclaredTeach } from "../../questions/teach.ts";
import type { TeachStep } from "../../questions/types.ts";
import { askedToRead, lessonExamples } from "../record/examples.ts";
import type { LessonExample, MacroskillLesson } from "../types.ts";

/** A question of a lesson as it is numbered on paper. */
export interface PrintItem {
  number: number;
  question: string;
  record: LessonExample;
  /** The steps that earn a mark each; none when the method was not written for this question. */
  steps: TeachStep[];
  /** The app marks this question, so its answer is never printed. */
  isLive: boolean;
}

export function methodSteps(example: LessonExample): TeachStep[] {
  if (!hasDeclaredTeach(example)) return [];
  return recordsOf(example.teach?.steps).filter(({ say }) => filled(say));
}

/** The questions of a lesson in the order of its sheets: the examples, then the check question. */
export function printItems(lesson: MacroskillLesson): PrintItem[] {
  const check = isRecord(lesson.check) ? lesson.check : undefined;
  const { answer: _kept, type, skillLabel, ...live } = check ?? {};
  return [
    ...lessonExamples(lesson).map((record) => ({ record, isLive: false })),
    { record: { ...live, format: type, skill: skillLabel } as LessonExample, isLive: true },
  ]
    .flatMap(({ record, isLive }) => {
      const text = filled(record.question);
      const question = text && askedToRead(text, record.format);
      return question ? [{ record, isLive, question, steps: methodSteps(record) }] : [];
    })
    .map((item, i) => ({ number: i + 1, ...item }));
}

export function marksOf(items: PrintItem[]): number {
  return items.reduce((sum, { steps, isLive }) => sum + (isLive ? 0 : steps.length), 0);
}

/** The examples whose method earns marks. */
export function markedItems(items: PrintItem[]): PrintItem[] {
  return items.filter(({ steps, isLive }) => steps.length > 0 && !isLive);
}

/** The options that are words. The app's tools hold options of their own. */
export function optionsOf({ options, payload }: LessonExample): string[] {
  return textsOf(options ?? payload?.options);
}

/** How the options of a question are named. */
export function letterOf(place: number): string {
  return String.fromCharCode(65 + place);
}

export function counted(count: number, thing: string): string {
  return `${count} ${thing}${count === 1 ? "" : "s"}`;
}
