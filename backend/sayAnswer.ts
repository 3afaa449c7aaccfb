import { answerAsResponse } from "../src/questions/answers.ts";
import type { Payload, QuestionRecord } from "../src/questions/types.ts";
import type { MadeQuestion } from "./content/types.ts";

type Counts = Record<string, number | undefined>;

/** The chosen option: its text, or the letter that stands under its picture. */
function option(payload: Payload, place: unknown): string {
  const chosen = (payload.options as unknown[] | undefined)?.[Number(place)];
  return typeof chosen === "object" || chosen === undefined
    ? `picture ${String.fromCharCode(65 + Number(place))}`
    : String(chosen);
}

const pointText = (point: unknown) => `(${String(point).replace(",", ", ")})`;

/** Words or sentences in their order read as a text; other things are a list. */
function inOrder(items: string[]): string {
  return items.join(/[.!?।]["'”’]?$/.test(items.at(-1) ?? "") ? " " : ", ");
}

/** Answers whose stored form would mean nothing to a child, by question type. */
const BY_TYPE: Record<string, (response: unknown, payload: Payload) => string> = {
  "shape-series": (place, payload) => option(payload, place),
  "shape-odd": (place, payload) => option(payload, place),
  "shape-matrix": (place, payload) => option(payload, place),
  "shape-code": (place, payload) => option(payload, place),
  "fold-punch": (place, payload) => option(payload, place),
  "cube-count": (place, payload) => option(payload, place),
  "label-pick": (place, payload) => option(payload, place),
  hotspot: (region) => String(region).replaceAll("-", " "),
  "graphic-gap-match": (labels) => Object.values(labels as object).join(", "),
  hottext: (places, payload) =>
    (places as string[]).map((place) => (payload.tokens as string[])[Number(place)]).join(", "),
  "point-plot": (points) => (points as string[]).map(pointText).join(" and "),
  "draw-line": (points) => `the line through ${(points as unknown[]).map(pointText).join(" and ")}`,
  clock: (time) => {
    const { h = 12, m = 0 } = time as Counts;
    return `${h}:${String(m).padStart(2, "0")}`;
  },
  "base-ten": (blocks) => {
    const { h = 0, t = 0, o = 0 } = blocks as Counts;
    return String(100 * h + 10 * t + o);
  },
  "fraction-bar": (parts) => String((parts as unknown[]).length),
  "counter-grid": (cells, { given = 0 }) =>
    String(
      Number(given) + (cells as unknown[]).filter((cell) => Number(cell) >= Number(given)).length,
    ),
};

function listed(parts: string[]): string {
  // Whole sentences have commas of their own, so something stronger stands between them.
  if (!parts.some((part) => /\s.*[.,](\s|$)/.test(part))) return parts.join(", ");
  return parts.map((part) => part.replace(/\.(?= →|$)/, "")).join("; ");
}

/** A child's answer in words; null when there is none, or none that can be said. */
export function sayAnswer(
  { type, payload = {} }: QuestionRecord,
  response: unknown,
): string | null {
  if (response === null || response === undefined) return null;
  try {
    const isText = typeof response !== "object";
    const say = Object.hasOwn(BY_TYPE, type) ? BY_TYPE[type] : undefined;
    if (say) return say(response, payload) || null;
    if (isText) return String(response).trim() || null;
    if (type === "drag-order")
      return inOrder((response as unknown[]).filter(Boolean).map(String)) || null;
    if (Array.isArray(response)) return listed(response.filter(Boolean).map(String)) || null;
    const pairs = Object.entries(response).filter(([, value]) => value);
    return listed(pairs.map(([key, value]) => `${key} → ${value}`)) || null;
  } catch {
    // The answer has the shape of another type.
    return null;
  }
}

/** The right answer in words. */
export function sayRightAnswer(question: MadeQuestion): string {
  const stored = String(question.answer);
  if (question.type === "hottext") return sayAnswer(question, stored.split("|")) ?? stored;
  if (question.type === "draw-line") return stored;
  return sayAnswer(question, answerAsResponse(question)) ?? stored;
}
