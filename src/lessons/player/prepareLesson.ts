import { filled, recordOf, recordsOf } from "../../core/fields.ts";
import { translate } from "../../core/language.ts";
import type { LessonNext } from "../completion.ts";
import { accessibilityNote } from "../record/accessibilityNote.ts";
import { buildLessonSlides } from "../record/buildLessonSlides.ts";
import { hasDeclaredExamples, lessonExamples } from "../record/examples.ts";
import { lessonSkillId } from "../record/lessonSkillId.ts";
import { lessonVideos } from "../record/lessonVideos.ts";
import { buildTeachCards } from "../teachCards/teachCards.ts";
import type { MacroskillLesson } from "../types.ts";
import { lessonVoice } from "./voice.ts";

/** A lesson of a single example has its teaching beside the question, not in it. */
function withExamples(lesson: MacroskillLesson): MacroskillLesson {
  const { teach, examples } = lesson;
  if (!teach || recordsOf(examples).length > 0) return lesson;
  const taught = { teach, teachTier: teach.teachTier };
  return { ...lesson, examples: lessonExamples(lesson).map((one) => ({ ...one, ...taught })) };
}

/** Something to do after a lesson. */
export interface LessonOffer {
  label: string;
  next: LessonNext;
}

function lessonOffers(lesson: MacroskillLesson, cardCount: number): LessonOffer[] {
  const offers: LessonOffer[] = [];
  if (cardCount > 0) {
    offers.push({
      label: `🃏 ${translate("review_now")}`,
      next: { kind: "cards", macroId: lesson.id },
    });
  }
  const skillId = filled(lesson.spineSkillId);
  if (skillId) {
    const skill = filled(lesson.spineSkillLabel);
    const label = `✏️ ${translate("practise_now")}${skill ? `: ${skill}` : ""}`;
    offers.push({ label, next: { kind: "practice", skillId } });
  }
  const step = recordOf(recordOf(lesson.authored).nextStep);
  const nextId = filled(step.skillId);
  if (nextId) {
    offers.push({
      label: `➡️ ${filled(step.says) ?? nextId}`,
      next: { kind: "lesson", skillId: nextId },
    });
  }
  return offers;
}

function countCards(lesson: MacroskillLesson): number {
  try {
    return buildTeachCards(lesson).cards.length;
  } catch {
    // An odd record must not cost the child the lesson.
    return 0;
  }
}

/** All that is worked out once for a lesson. */
export function prepareLesson(data: MacroskillLesson, stuck: boolean, isBreak = false) {
  const lesson = withExamples(data);
  const voice = lessonVoice(lesson);
  const note = accessibilityNote(lesson);
  const cardCount = countCards(data);
  return {
    slides: buildLessonSlides(lesson, stuck, note, voice.lines, translate),
    voice,
    note,
    cardCount,
    // From a break the child goes back to their question, not away to something new.
    offers: lessonOffers(lesson, cardCount).filter(
      ({ next }) => !isBreak || next.kind === "practice",
    ),
    videos: lessonVideos(lesson),
    /** Whether the back-end can make a recording and a reel of it. */
    canBeFilmed: !!lessonSkillId(lesson) && hasDeclaredExamples(lesson),
  };
}

export type PreparedLesson = ReturnType<typeof prepareLesson>;
