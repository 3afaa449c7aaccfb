import { expect, test } from "vitest";
import { isFigureKind, validateFigure } from "../../../src/lessons/figures/validateFigure.ts";
import { printVisual } from "../../../src/lessons/print/drawings/printVisual.ts";
import { buildLessonSlides } from "../../../src/lessons/record/buildLessonSlides.ts";
import { narrationLines } from "../../../src/lessons/record/phrasebook.ts";
import { makeLesson } from "../../lessons/lessons.ts";
import { findSkill, skillsOf } from "../../questions/bank.ts";
import { WRITTEN_LESSONS } from "../lessons/all.ts";
import { IDEAS, ideaOf } from "./all.ts";
import { drawn } from "./drawn.ts";
import type { Idea } from "./types.ts";

/** More does not fit on a slide of the smallest phone. */
const LONGEST = 400;

/** A figure of lessons, or a picture of another kind that has something to show. */
function canBeDrawn(picture: NonNullable<Idea["picture"]>): boolean {
  const { kind = "", params } = picture;
  return isFigureKind(kind) ? validateFigure(picture) : !!printVisual({ kind, params });
}

test("every idea belongs to a skill without a lesson of its own, and fits on its slides", () => {
  const written = WRITTEN_LESSONS.map(({ skillId }) => skillId);
  const ideas = (["uk", "us", "in"] as const).flatMap((region) =>
    [...IDEAS.keys()].map((id) => [id, ideaOf(region, id)!] as const),
  );
  const faults = ideas.flatMap(([id, { hook, told, shows = [], picture, recap }]) => [
    ...(findSkill(id) ? [] : [`${id}: no such skill`]),
    ...(written.includes(id) ? [`${id}: its lesson is written already`] : []),
    ...(shows.length > told.length ? [`${id}: a picture without words`] : []),
    ...[...shows.map(drawn), picture]
      .filter((one) => one && !canBeDrawn(one))
      .map((one) => `${id}: ${JSON.stringify(one)} cannot be drawn`),
    ...[hook, ...told, picture?.says ?? "", recap]
      .filter((text) => text.length > LONGEST)
      .map((text) => `${id}: ${text}`),
  ]);
  expect(faults).toEqual([]);
});

/** Skills that are a rule and its practice: their lessons begin with the rule and show it at work. */
const ONLY_A_RULE = new RegExp(
  `^(${[
    "phonics-.*|times-table-.*|verbal-.*|non-verbal-.*|numerical-.*",
    "(add|subtract)-(within-20|two-digit-numbers)|column-.*|(short|long)-.*|add-subtract-decimals",
    "count-in-steps|ten-hundred-thousand-more|order-numbers-to-10000|numbers-in-words|missing-numbers",
    "round-decimals|calculate-in-standard-form|multiply-divide-by-10-100-1000|two-step-problems",
    "doubles-and-halves|halves-and-quarters-of-amounts|money-and-change|coin-totals|ways-to-pay",
    "spelling-(plurals|word-endings|shun-endings|longer-words)|every-way-to-answer",
    "hindi-(build-sentences|first-letters|spelling|reading-facts)",
  ].join("|")})$`,
);

/** Until then a child looks at words alone. */
const LATEST_PICTURE = 5;

test("where there is more than a rule to practise, the lesson teaches before it asks, and soon shows a picture", () => {
  const plan = { level: 0, variant: null, isBrief: false, isTopic: false } as const;
  // Reception has one idea and its picture.
  const taught = skillsOf("in").filter(({ year }) => year > 0);
  const faults = taught.flatMap((skill) => {
    if (ONLY_A_RULE.test(skill.id)) return [];
    const lesson = makeLesson("in", { ...plan, skill, year: skill.year });
    const slides = buildLessonSlides(lesson, false, null, narrationLines("en", false), String);
    const firstQuestion = slides.findIndex(({ kind }) => kind === "question" || kind === "fade");
    const teaching = slides.slice(0, firstQuestion).filter((slide) => slide.kind === "teach");
    const hasPicture = slides
      .slice(0, LATEST_PICTURE)
      .some((slide) => slide.kind === "teach" && (slide.figure || slide.visual));
    return [
      ...(teaching.length < 3 ? [`${skill.id} asks at once`] : []),
      ...(hasPicture ? [] : [`${skill.id} is all words`]),
    ];
  });
  expect(faults).toEqual([]);
});
