import { afterEach, expect, test, vi } from "vitest";
import type { QuestionRecord, TeachBlock } from "../types.ts";
import { exampleFrom, examplePath } from "./anotherExample.ts";
import { calcParts, countedUp } from "./calc.ts";
import { fetchExamExplain, fetchPracticeExplain, hasReelSource } from "./explainReels.ts";
import { solutionOf } from "./solution.ts";
import { teachStepsOf } from "./teachSteps.ts";

afterEach(() => {
  vi.unstubAllGlobals();
  vi.resetModules();
});

const question = (rest: Partial<QuestionRecord> = {}): QuestionRecord => ({
  type: "mcq",
  question: "What is 3 × 4?",
  ...rest,
});

const STEPS: TeachBlock["steps"] = [{ say: "Add 4 three times.", expr: "4 + 4 + 4", value: 12 }];
const EXAM = { archetype: "Times tables", trap: "Adding.", check: "Is it even?" };

test("the hint speaks to the wrong answer that was given, and nothing is said twice", () => {
  const q = question({
    hint: "Think of groups.",
    feedback: { "7": "You  ADDED." },
    workingSteps: ["you added.", "Make three groups."],
    teach: { rule: "You added.", concept: "Times means groups of." },
  });
  const wrong = solutionOf(q, true, "7");
  expect(wrong).toMatchObject({
    hint: "You  ADDED.",
    rule: null,
    concept: "Times means groups of.",
  });
  expect(wrong.steps.map((step) => step.body)).toEqual(["Make three groups."]);
  expect(solutionOf(q, true, "constructor").hint).toBe("Think of groups.");
  expect(solutionOf(q, false, "7").hint).toBe("Think of groups.");
  const twice = solutionOf(question({ teach: { rule: "Same.", concept: "same." } }), false, "12");
  expect(twice).toMatchObject({ rule: "Same.", concept: null });
});

test.each<[string, Partial<TeachBlock>, boolean]>([
  ["declared teaching", { teachTier: "declared" }, true],
  ["teaching of another item", { teachTier: "declared", promoted: true }, false],
  ["teaching of no tier", {}, false],
])("%s: picture and exam notes are shown: %s", (_what, rest, shown) => {
  const visual = { kind: "array-grid" };
  const teach = { steps: STEPS, exam: EXAM, visual, ...rest };
  const solution = solutionOf(question({ teach }), false, "12");
  expect([!!solution.visual, !!solution.exam]).toEqual([shown, shown]);
  const unknown = { ...teach, visual: { kind: "toString" } };
  expect(solutionOf(question({ teach: unknown }), false, "12").visual).toBeNull();
});

test("steps come from the teaching, else from the plain working", () => {
  const workingSteps = ["4 + 4", "8 + 4"];
  expect(teachStepsOf({ teach: { steps: [...STEPS, { value: 3 }] }, workingSteps })).toEqual([
    { body: "Add 4 three times.", calc: "4 + 4 + 4 = 12", why: null },
  ]);
  expect(teachStepsOf({ teach: { steps: [] }, workingSteps })).toHaveLength(2);
  expect(teachStepsOf(null)).toEqual([]);
});

test.each<[Partial<QuestionRecord>, string | null]>([
  [{ skillId: "a b", difficulty: "Expert" }, "/practice/example/a%20b?level=2"],
  [{ skillId: "a", _skillId: "b", difficulty: "easy" }, "/practice/example/b?level=0"],
  [{ skillId: "a" }, "/practice/example/a?level=1"],
  [{}, null],
])("an example for %j is fetched from %s", (q, path) => {
  expect(examplePath(question(q))).toBe(path);
});

test("an example may come as a bare text or as a whole question with its own teaching", () => {
  const text = { question: "2 × 3?", answer: 6, workingSteps: ["3 + 3"] };
  expect(exampleFrom(text)).toMatchObject({ q: "2 × 3?", answer: "6", steps: [{ body: "3 + 3" }] });
  const own = question({ type: "drag-order", answer: "1|2", teach: { steps: STEPS } });
  expect(exampleFrom({ question: own, teach: { steps: [{ say: "Not this." }] } })).toMatchObject({
    answer: "1, 2",
    steps: [{ body: "Add 4 three times." }],
  });
  expect(exampleFrom({ question: " ", answer: "6" })).toBeNull();
});

const working = { workingSteps: ["4 + 4 + 4"] };

test.each<[Partial<QuestionRecord>, boolean]>([
  [{ ...working, hint: "Times means groups of." }, true],
  [{ ...working, hint: "Now WORK IT OUT yourself." }, false],
  [{ ...working, hint: "Rework it out yourselves if you like." }, true],
  [{ ...working, hint: "That is correct." }, false],
  [{ ...working }, false],
  [{ workingSteps: [" "], hint: "Times means groups of." }, false],
  [{ ...working, hint: "Groups.", question: " " }, false],
  [
    { teachTier: "declared", teach: { steps: STEPS, rule: "Groups." }, hint: "that is correct" },
    true,
  ],
  [{ teachTier: "declared", teach: { steps: STEPS }, ...working, hint: "Groups." }, false],
])("%j is enough for a film: %s", (q, enough) => {
  expect(hasReelSource(question(q))).toBe(enough);
});

test("a film is asked for with the language and the wrong answer, and may fail to come", async () => {
  const asked: string[] = [];
  vi.stubGlobal("fetch", async (url: string) => {
    asked.push(url.replace(/^.*\/api/, ""));
    return url.includes("exam") ? new Response("{}", { status: 500 }) : Response.json({ cues: [] });
  });
  expect(await fetchPracticeExplain("p/1", { chosen: "2 & 3" })).toEqual({ cues: [] });
  expect(await fetchExamExplain("e1", { lang: "hi", chosen: [] })).toBeNull();
  expect(await fetchPracticeExplain("")).toBeNull();
  expect(asked).toEqual([
    "/practice/explain/p%2F1?lang=en&chosen=2+%26+3",
    "/exam-question/e1/explain?lang=hi",
  ]);
});

test.each([
  ["12 + 30 = 42", "12 + 30", "42", { to: 42, decimals: 0 }],
  ["5 − 7.5 = −2.5", "5 − 7.5", "−2.5", { to: -2.5, decimals: 1 }],
  ["x = 42", "x", "42", null],
  ["area = 3.5 × 2", "area", "3.5 × 2", null],
  ["= 42", "", "42", null],
  ["42", null, "42", null],
])("the calculation %s ends in its result", (calc, left, result, count) => {
  expect(calcParts(calc)).toEqual({ left, result, count });
});

test("a result is counted up to, quickly at first", () => {
  const at = (t: number) => countedUp({ to: 10, decimals: 1 }, t);
  expect([at(0), at(0.5), at(1)]).toEqual(["0.0", "8.8", "10.0"]);
});

test("the AI is asked after once for the page; a failure counts as no", async () => {
  const coach = await import("./coachText.ts");
  const { probeAiStatus, setAiStatus } = await import("./aiStatus.ts");
  const fetch = vi.fn(async () => new Response("{}", { status: 500 }));
  vi.stubGlobal("fetch", fetch);
  expect(await Promise.all([probeAiStatus(), probeAiStatus()])).toEqual([false, false]);
  expect(await probeAiStatus()).toBe(false);
  expect(fetch).toHaveBeenCalledTimes(1);

  setAiStatus("yes");
  expect(coach.coachText("mentorButton")).toBe("🎤 Ask your Coach");
  setAiStatus(true);
  expect(await probeAiStatus()).toBe(true);
  expect(coach.coachText("mentorButton")).toBe("🤖 Ask your AI Coach");
  expect(coach.coachText("constructor")).toBe("");
});
