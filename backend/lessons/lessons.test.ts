import { expect, test } from "vitest";
import { validateFigure } from "../../src/lessons/figures/validateFigure.ts";
import { buildLessonVocabulary } from "../../src/lessons/keywords/keyWords.ts";
import { buildLessonSlides } from "../../src/lessons/record/buildLessonSlides.ts";
import { narrationLines } from "../../src/lessons/record/phrasebook.ts";
import type { MacroskillLesson } from "../../src/lessons/types.ts";
import { hasDeclaredRule } from "../../src/questions/teach.ts";
import { WRITTEN_LESSONS } from "../content/lessons/all.ts";
import type { Level } from "../content/types.ts";
import { findSkill, LEVEL_NAMES, skillsOf, type TaughtSkill } from "../questions/bank.ts";
import { makeLesson } from "./lessons.ts";

const PLAN = { level: 0, variant: null, isBrief: false, isTopic: true } as const;

function faults(lesson: MacroskillLesson): string[] {
  const found: string[] = [];
  const { examples = [] } = lesson;
  const slides = buildLessonSlides(lesson, false, null, narrationLines("en", false), (key) => key);
  for (const { kind, head, body, narrate } of slides) {
    const isEmpty = !head || (!body && kind !== "more");
    if (isEmpty || /undefined|null|NaN|\[object/.test(body + narrate)) {
      found.push(`a hole in the ${kind} slide “${head}: ${body}”`);
    }
  }
  if (!hasDeclaredRule(examples[0])) found.push("no rule");
  if (examples.some((example) => !example.answerText)) found.push("an example without an answer");
  const isFirst = findSkill(lesson.requestedSkillId ?? "")?.year === 0;
  if (isFirst) {
    // They cannot type a last step, and lose patience before a tenth slide.
    if (examples.some(({ faded }) => faded)) found.push("a step to be typed");
    if (slides.length > 6) found.push(`${slides.length} slides before the check`);
    if (slides.some(({ kind, body }) => kind === "teach" && body.length > 60)) {
      found.push("too much to read");
    }
  } else if (!examples.at(-1)?.faded || !examples.at(-1)?.workingSteps?.length)
    found.push("no last step");
  const asked = examples.map(({ question, answer, figure, payload, passage }) =>
    JSON.stringify([question, answer, figure, payload, passage]),
  );
  if (new Set(asked).size < asked.length) found.push("an example stands twice");
  const pictures = examples.map(({ teach }) => JSON.stringify(teach?.visual));
  if (pictures[0] && pictures.length > 1 && new Set(pictures).size === 1)
    found.push("one picture for every question");
  return found.map((fault) => `${lesson.requestedSkillId} ${lesson.band}: ${fault}`);
}

test("every skill has a lesson without a hole, at every level", () => {
  const found = skillsOf("in").flatMap((skill) =>
    LEVEL_NAMES.flatMap((_, level) =>
      faults(
        makeLesson("in", {
          ...PLAN,
          skill,
          year: skill.year,
          level: level as Level,
          isBrief: level === 2,
        }),
      ),
    ),
  );
  expect(found.slice(0, 20)).toEqual([]);
});

test.each(WRITTEN_LESSONS.map((lesson) => [lesson.skillId, lesson] as const))(
  "the teaching on %s can be drawn, followed and looked up",
  (skillId, { representation, nextStep, exam }) => {
    const skill = findSkill(skillId) as TaughtSkill;
    expect(validateFigure(representation)).toBe(true);
    expect(findSkill(nextStep.skillId as string)).toBeDefined();
    if (exam) expect(exam.markScheme).toHaveLength(Number(exam.marks));
    const { terms } = buildLessonVocabulary(makeLesson("uk", { ...PLAN, skill, year: skill.year }));
    // The glossaries are English, and a first lesson is too short for any.
    if (skill.subject !== "hindi" && skill.year > 0) expect(terms).not.toEqual([]);
  },
);
