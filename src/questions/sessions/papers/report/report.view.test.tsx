import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { serveApi, show } from "../../../../../tests/view.tsx";
import type { NegativeMarking, ReviewEntry, TestMode, TestReport } from "../types.ts";
import { TestReportView } from "./TestReportView.tsx";

const PLAIN: TestReport = { pct: 50, score: 1, total: 2, perSkill: [], review: [] };

function see(report: Partial<TestReport>, mode: TestMode = "mocks") {
  serveApi({});
  const practise = vi.fn();
  show(
    <TestReportView
      report={{ ...PLAIN, ...report }}
      mode={mode}
      readinessYear={5}
      practise={practise}
      retake={() => {}}
      done={() => {}}
    />,
  );
  return practise;
}

const part = (name: string) => page.getByRole("region", { name });

/** The words of a part of the page, as they are read. */
async function words(name: string): Promise<string> {
  await expect.element(part(name)).toBeVisible();
  return part(name).element().textContent?.replace(/\s+/g, " ") ?? "";
}

test("the plainest report says how much was right, and nothing else", async () => {
  see({});
  expect(await words("Result")).toBe("50%1 / 2 correct");
  expect(page.getByRole("region").elements()).toHaveLength(2);
});

test("an answer that only a person can judge is not called wrong", async () => {
  const entry = {
    type: "free-text",
    question: "Explain why the heart beats faster.",
    correct: false,
    undecided: true,
    marks: 3,
    marksEarned: 1,
    marksOpen: 2,
    credit: 1 / 3,
    yourAnswer: "The pump has to hurry.",
    correctAnswer: "The muscles need oxygen.",
  } as ReviewEntry;
  see({ review: [entry] });
  expect(await words("Result")).toContain("you did better than this");
  const item = page.getByRole("article");
  await expect.element(item).toHaveTextContent("it may be worth 2 marks more");
  await expect.element(item).not.toHaveTextContent("Correct:");
});

const SCALED = { kind: "scaled", scaleLabel: "Scaled score", grade: "99", benchmark: 100 };

test.each<[report: Partial<TestReport>, says: string[], never?: string]>([
  [{ marksEarned: 6.75, marksTotal: 20 }, ["1 / 2 correct · 6.75/20 marks"]],
  [{ gcseGrade: 5 }, ["≈ GCSE grade 5"]],
  [
    {
      grading: {
        ...SCALED,
        benchmarkLabel: "the expected standard",
        nextGrade: { marksNeeded: 1, grade: "100", label: "the expected standard" },
      },
    },
    ["Scaled score: 99", "100 is the expected standard", "1 mark from 100 — the expected standard"],
    "pass mark",
  ],
  [
    { grading: { ...SCALED, grade: "104", metBenchmark: true, benchmarkLabel: "expected" } },
    ["At or above 100 — expected"],
  ],
  [
    {
      grading: {
        scaleLabel: "GCSE grade",
        grade: "3",
        tier: "Foundation",
        passed: false,
        passPct: 57,
        nextGrade: { marksNeeded: 2, grade: "4" },
        tierCeiling: "grade 5",
      },
    },
    [
      "GCSE grade: 3 (Foundation)",
      "57% is the pass mark for this board",
      "2 marks from a 4",
      "This tier is graded up to grade 5.",
    ],
  ],
  [
    {
      grading: { scaleLabel: "GCSE grade", grade: "7", nextGrade: { marksNeeded: 3, grade: "8" } },
    },
    ["3 marks from an 8"],
  ],
  [
    { sas: 112, percentile: 42, sasBasis: "cohort", cohortSize: 40, ageAdj: 2 },
    ["42nd", "vs 40 others who sat", "Includes a +2 age allowance (younger in the year)."],
  ],
  [{ sas: 95, ageAdj: -1, awarded: 8 }, ["a -1 age allowance (older in the year)", "+8 Glowbits"]],
])("the result of %j", async (report, says, never = "undefined") => {
  see(report);
  const shown = await words("Result");
  for (const each of says) expect(shown).toContain(each);
  expect(shown).not.toContain(never);
});

const NEGATIVE: NegativeMarking = {
  rawMarksEarned: 8,
  wrongAnswered: 1,
  perWrong: -0.25,
  deducted: -0.25,
  blank: 3,
  perBlank: 0,
  floored: false,
};

test.each<[negative: Partial<NegativeMarking>, says: string]>([
  [
    {},
    "Guessing cost you 0.25 marks. Those 1 wrong answer would have scored 0 — not a deduction — if you had left it blank.",
  ],
  [{ wrongAnswered: 4, deducted: -1 }, "cost you 1 mark. Those 4 wrong answers would"],
  [{ wrongAnswered: 0, deducted: 0 }, "Nothing was deducted — you skipped 3 rather than guessing"],
  [{ wrongAnswered: 0, deducted: 0, blank: 0 }, "Nothing was deducted."],
  [{ floored: true }, "this paper's score floors at 0"],
])("negative marking %j", async (negative, says) => {
  see({ negative: { ...NEGATIVE, ...negative }, marksEarned: 7.75, marksTotal: 12 });
  const shown = await words("Negative marking");
  expect(shown).toContain(says);
  expect(shown).toContain("Final marks7.75/12");
});

const entry = (more: Partial<ReviewEntry>): ReviewEntry => ({
  type: "fill",
  question: "8 × 7?",
  correct: false,
  yourAnswer: null,
  correctAnswer: "56",
  marks: 3,
  ...more,
});

test.each<[entry: Partial<ReviewEntry>, says: string, never: string]>([
  [{}, "Your answer: — · Correct: 56", "Part marks"],
  [{ yourAnswer: { a: "1" }, yourAnswerText: "a → 1" }, "Your answer: a → 1 ·", "a:1"],
  [{ marksEarned: 1, credit: 0.4 }, "Part marks: 1 of 3 — 40% of this answer was right", "Method"],
  [
    { marksEarned: 2, credit: 0, methodMarks: 2, methodAvailable: 2 },
    "Method marks: 2 of 3 — your working showed the right steps, so the method earned marks",
    "0%",
  ],
  [{ methodMarks: 0, methodAvailable: 2 }, "2 method marks were available on this one", "Part"],
  [{ correct: true, methodMarks: 1 }, "✓ Correct✏️ Method marks: 1 of 3", "answer was wrong"],
])("the review of %j", async (more, says, never) => {
  see({ review: [entry(more)] });
  await expect.element(page.getByRole("article")).toHaveTextContent(says);
  expect(page.getByRole("article").element().textContent).not.toContain(never);
});

test("after many mistakes the first are explained, the others when they are asked for", async () => {
  const more = { workingSteps: ["8 × 7 = 56"], passage: { title: "The Owl", text: "Hoot." } };
  const review = [1, 2, 3, 4, 5].map((n) => entry({ question: `${n} × 7?`, ...more }));
  see({ review });
  const solutions = page.getByRole("region", { name: "Explanation" });
  await expect.element(solutions.first()).toBeVisible();
  expect(solutions.elements()).toHaveLength(3);
  // The text comes with the explanation.
  const texts = () =>
    page
      .getByText("Hoot.")
      .elements()
      .filter((text) => text.checkVisibility());
  expect(texts()).toHaveLength(3);
  await page.getByRole("button", { name: "Explain this one" }).first().click();
  await expect.poll(() => solutions.elements()).toHaveLength(4);
  expect(texts()).toHaveLength(4);
});

test("what was left open is drawn as it should be", async () => {
  const payload = { items: ["owl", "fox", "ant"] };
  see({ review: [entry({ type: "drag-order", payload, answer: "ant|fox|owl" })] });
  const items = () => page.getByRole("listitem").elements();
  const shown = () => items().map((item) => /ant|fox|owl/.exec(item.textContent ?? "")?.[0]);
  await expect.poll(shown).toEqual(["ant", "fox", "owl"]);
});

test("a readiness check shows bands, and how other school systems compare", async () => {
  const places = ["A", "B", "C", "D", "E"].map((name) => ({ name, stage: "Grade 4" }));
  const practise = see(
    {
      pct: 84,
      sas: 108,
      percentile: 70,
      perSection: [
        { section: "Maths", marksEarned: 6, marksTotal: 6 },
        { section: "English", marksEarned: 0, marksTotal: 0 },
      ],
      global: {
        standing: {
          recommendations: [
            { key: "a", objective: "x".repeat(80), skills: ["s1"], taughtAtThisAgeIn: places },
            { key: "b", objective: "Maps", skills: ["s2"] },
          ],
          spread: { systemsCompared: 1, levelWith: 0, aheadOf: 1, teachSomethingEarlier: 1 },
          strengths: [{ key: "c", objective: "Area", aheadOf: places.slice(0, 1) }],
          systems: [
            { system: "j", name: "Japan", verdict: "growth", expectedNow: 4, met: 3 },
            { system: "i", name: "India", verdict: "ahead", taughtLaterThere: 2 },
          ],
          unknownObjectives: 1,
        },
        ahead: [{ objective: "Ratio", skills: ["s3"], taughtEarlierIn: places.slice(0, 2) }],
        cumulative: {
          sittings: 2,
          standing: {
            assessedObjectives: 9,
            panelObjectives: 40,
            secureObjectives: 7,
            weakObjectives: 2,
          },
        },
      },
    },
    "readiness",
  );
  const readiness = await words("Readiness");
  for (const says of [
    "Meeting the expected standardYear 5 readiness · 84% overall",
    "70thPercentileestimated",
    "MathsExceeding the expected standard · 100%",
    "EnglishNeeds more practice · 0%",
  ]) {
    expect(readiness).toContain(says);
  }
  const world = await words("What you could learn next");
  for (const says of [
    "Across 1 school system: level with 0 · ahead of 1 · 1 teach something earlier",
    `${"x".repeat(70)}…Children in A (Grade 4), B (Grade 4), C (Grade 4) +2 more meet this`,
    "RatioA (Grade 4) · B (Grade 4)",
    "Area — not until A (Grade 4)",
    "1 more topic to firm up",
    "Japan3/4 of what they expect by now",
    "Indianothing due there yet · ahead on 2",
    "1 topic in this year’s panel",
    "Across your 2 check-ins so far: 9 of 40 topics measured · 7 secure · 2 to grow",
  ]) {
    expect(world).toContain(says);
  }
  await page.getByRole("button", { name: "Learn it" }).click();
  expect(practise).toHaveBeenCalledWith([{ id: "s1", label: "x".repeat(40) }]);
});

test("without anything to compare there is no comparison", async () => {
  const recommendations = [{ key: "a", objective: "Maps" }];
  see({ perSection: [], global: { standing: { recommendations } } }, "readiness");
  await expect.element(part("Readiness")).toBeVisible();
  expect(part("What you could learn next").elements()).toEqual([]);
});
