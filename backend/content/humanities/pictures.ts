import { pick, shuffled } from "../../../src/core/random.ts";
import { pickOne } from "../reasoning/puzzles/pickOne.ts";
import type { MadeQuestion, Random } from "../types.ts";
import { type Lesson, lessonWith } from "./facts.ts";

/** One stroke of a picture: `t` names its form, the other fields belong to the form. */
export type Stroke = { t: string } & Record<string, string | number>;

/** A part that a question can ask for. */
export interface Part {
  name: string;
  x: number;
  y: number;
  /** What it is, in one sentence. */
  says: string;
  /** Centre of its drop-down; a line leads from there to the part. */
  label?: readonly [x: number, y: number];
}

export interface Picture {
  w: number;
  h: number;
  draw: readonly Stroke[];
  parts: readonly Part[];
}

/** Strokes on the picture's own ground need a colour of their own: the page may be dark. */
export const INK = "#1f2937";

export function word(x: number, y: number, s: string, size = 12): Stroke {
  return { t: "text", x, y, s, size, stroke: INK };
}

function region(picture: Picture, id: string, x: number, y: number, w: number, h: number) {
  const percent = (part: number, whole: number) => Math.round((1000 * part) / whole) / 10;
  return {
    id,
    x: percent(Math.min(Math.max(0, x - w / 2), picture.w - w), picture.w),
    y: percent(Math.min(Math.max(0, y - h / 2), picture.h - h), picture.h),
    w: percent(w, picture.w),
    h: percent(h, picture.h),
  };
}

function slug(name: string): string {
  return name.replace(/[^A-Za-z0-9]+/g, "-");
}

/** One part is marked and wants its name. */
export function nameThePart(
  picture: Picture,
  question: string,
  lesson: Lesson,
  random: Random,
): MadeQuestion {
  const [asked, ...others] = shuffled(picture.parts, random) as [Part, ...Part[]];
  const { w, h, draw, parts } = picture;
  return pickOne(
    "label-pick",
    question,
    asked.name,
    others.slice(0, 3).map((part) => [part.name, part.says]),
    random,
    {
      payload: {
        diagram: { w, h, draw, parts: parts.map(({ x, y }) => ({ x, y })) },
        highlight: parts.indexOf(asked),
      },
      ...lessonWith(lesson, [asked.says]),
    },
  );
}

/** A part is named or described, and the child presses it. */
export function pressThePart(
  picture: Picture,
  question: (part: Part) => string,
  size: readonly [w: number, h: number],
  lesson: Lesson,
  random: Random,
  asked = pick(picture.parts, random),
): MadeQuestion {
  const { w, h, draw, parts } = picture;
  return {
    type: "hotspot",
    question: question(asked),
    answer: slug(asked.name),
    feedback: Object.fromEntries(
      parts.filter((part) => part !== asked).map(({ name, says }) => [slug(name), says]),
    ),
    payload: {
      diagram: { w, h, draw },
      regions: parts.map(({ name, x, y }) => region(picture, slug(name), x, y, ...size)),
    },
    ...lessonWith(lesson, [asked.says]),
  };
}

/** Several parts at once, each with a drop-down of names; one name is left over. */
export function labelTheParts(
  picture: Picture,
  question: string,
  count: number,
  lesson: Lesson,
  random: Random,
): MadeQuestion {
  const named = shuffled(
    picture.parts.filter((part) => part.label),
    random,
  );
  const asked = named.slice(0, count);
  const lines = asked.flatMap(({ x, y, label = [x, y] }): Stroke[] => [
    { t: "line", x1: label[0], y1: label[1], x2: x, y2: y, stroke: INK, w: 1.5 },
    { t: "circle", cx: x, cy: y, r: 3, fill: INK, stroke: INK },
  ]);
  return {
    type: "graphic-gap-match",
    question,
    answer: asked
      .map(({ name }) => `${slug(name)}::${name}`)
      .sort()
      .join("|"),
    payload: {
      diagram: { w: picture.w, h: picture.h, draw: [...picture.draw, ...lines] },
      regions: asked.map(({ name, x, y, label = [x, y] }) =>
        region(picture, slug(name), label[0], label[1], 96, 34),
      ),
      choices: shuffled(
        named.slice(0, count + 1).map(({ name }) => name),
        random,
      ),
    },
    ...lessonWith(
      lesson,
      asked.map(({ says }) => says),
    ),
  };
}

/** The corners of an area given in degrees east and north, as the drawing wants them. */
export function outline(
  corners: string,
  toBox: (east: number, north: number) => readonly [number, number],
): string {
  return corners
    .split(" ")
    .map((corner) => {
      const [east = 0, north = 0] = corner.split(",").map(Number);
      return toBox(east, north).map(Math.round).join(",");
    })
    .join(" ");
}
