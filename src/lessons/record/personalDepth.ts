import { filled, filledTexts, recordOf, recordsOf } from "../../core/fields.ts";
import type { HeldPart, LessonPart, MacroskillLesson, MoreSlide } from "../types.ts";

/** How much of a lesson a child gets, and in which order. */
interface PersonalDepth {
  /** Why the lesson was shortened. */
  why: string[];
  /** The place of a kind of part; infinity when there is none. */
  at(kind: string): number;
  /** Whether parts of a kind are kept back. */
  holds(kind: string): boolean;
  /** Why it works comes before the worked examples. */
  conceptFirst: boolean;
  /** What was kept back that can be read by itself. */
  heldProse: LessonPart[];
}

const HELD_PROSE_LABELS = new Map([
  ["rule", "the rule"],
  ["reasoning", "why it works"],
  ["misconception", "the mistake to avoid"],
  ["hint", "one more nudge"],
]);

function partsOf(list: LessonPart[] | undefined): LessonPart[] {
  return recordsOf(list).filter(({ kind }) => typeof kind === "string");
}

export function personalDepth(lesson: MacroskillLesson): PersonalDepth | null {
  const depth = recordOf(recordOf(lesson.personal).depth);
  const parts = partsOf(depth.parts);
  if (parts.length === 0) return null;
  const held = partsOf(depth.held);
  const at = (kind: string) => {
    const place = parts.findIndex((part) => part.kind === kind);
    return place < 0 ? Number.POSITIVE_INFINITY : place;
  };
  const worked = at("worked");
  const isHint = ({ kind }: LessonPart) => kind === "hint";
  return {
    why: filledTexts(depth.why),
    at,
    holds: (kind) => held.some((part) => part.kind === kind),
    conceptFirst: at("reasoning") < (Number.isFinite(worked) ? worked : 1),
    heldProse: [
      ...held.filter((part) => !isHint(part) && HELD_PROSE_LABELS.has(part.kind as string)),
      ...[...parts, ...held].filter(isHint),
    ],
  };
}

/** The slide that offers what was kept back; none when there is nothing to read. */
export function moreSlide(
  depth: PersonalDepth | null,
  translate: (key: string) => string,
): MoreSlide | null {
  if (!depth) return null;
  const items = depth.heldProse.flatMap(({ kind = "", text }): HeldPart[] => {
    const prose = filled(text);
    return prose ? [{ kind, label: HELD_PROSE_LABELS.get(kind) ?? kind, text: prose }] : [];
  });
  if (items.length === 0) return null;
  const { why } = depth;
  return { kind: "more", head: translate("more_head"), body: "", ex: -4, narrate: "", items, why };
}
