import { expect, test } from "vitest";
import { seededRandom } from "../../src/core/random.ts";
import { markFreeText } from "../../src/questions/marking/markFreeText.ts";
import { WHY_TOGETHER } from "./humanities/citizenship/rights.ts";
import type { Lesson } from "./humanities/facts.ts";
import { WHY_CLIMATE } from "./humanities/geographyPlanet/whyClimate.ts";
import { WHY_PEOPLE_MOVE } from "./humanities/geographyPlanet/whyPeopleMove.ts";
import { WHY_IN_HISTORY } from "./humanities/historyLater/whyInHistory.ts";
import { explainWhy } from "./humanities/reasons.ts";

const CASES = [...WHY_IN_HISTORY, ...WHY_CLIMATE, ...WHY_PEOPLE_MOVE, ...WHY_TOGETHER];

const LESSON = { hint: "", method: "", rule: "", ruleId: "", concept: "" } as unknown as Lesson;

function marksFor(why: string, answer: string): string {
  const one = CASES.find((each) => each.why.includes(why));
  const question = explainWhy([one as (typeof CASES)[number]], 0, LESSON, seededRandom(1));
  return `${markFreeText(question, answer).awarded} of 2: ${answer}`;
}

test("each reason that can be given, told with what it led to, earns both marks", () => {
  const told = CASES.flatMap(({ why, reasons }) => reasons.map(({ says }) => [why, says] as const));
  expect(told.map(([why, says]) => marksFor(why, says))).toEqual(
    told.map(([, says]) => `2 of 2: ${says}`),
  );
});

test.each([
  [0, "power in 1933", "Hitler came to power because everybody had a job."],
  [0, "power in 1933", "The Germans loved the Treaty of Versailles, so they voted for Hitler."],
  [0, "power in 1933", "The government was very strong, which made people choose him."],
  [0, "in 1914", "The armies were small and weak, so war broke out."],
  [0, "become industrial", "Britain had little coal, so it built factories."],
  [0, "sea level", "Water turns into ice, so the sea gets higher."],
  [0, "villages to cities", "There are more jobs in the villages, so people move to the city."],
  [0, "refugees", "Their country is peaceful, so they leave it."],
  [0, "more trees", "Trees make the streets hotter, so people like them."],
  [0, "needs rules", "Rules make school unfair, so we need them."],
  [1, "power in 1933", "Hitler came to power because of unemployment and he wanted it."],
  [1, "power in 1933", "There was unemployment and people were angry and sad."],
  [2, "refugees", "A flood washed away their house and their fields."],
  [2, "needs rules", "So nobody gets hurt in the corridor."],
  [2, "power in 1933", "Millions had no work, so they voted for anyone who promised jobs."],
])("%i marks for why “%s”: %s", (marks, why, answer) => {
  expect(marksFor(why, answer)).toBe(`${marks} of 2: ${answer}`);
});
