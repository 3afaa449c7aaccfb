import { expect, test } from "vitest";
import { hintsOf } from "./hintTexts.ts";
import { chapterSlides, lessonSlides, pageText } from "./slides.ts";

const titles = (slides: { title: string }[]) => slides.map(({ title }) => title);

test("a long text is cut between its sentences, never inside one", () => {
  const sentence = `The ${"long ".repeat(18)}way.`;
  const pages = pageText(Array.from({ length: 9 }, () => sentence).join("\n "));
  expect(pages).toHaveLength(3);
  expect(Math.max(...pages.map(({ length }) => length))).toBeLessThanOrEqual(420);
  expect(pageText(`${"word ".repeat(100)}end.`)).toHaveLength(1);
  expect(pageText("At 5 p.m. they left. So did we.")).toEqual(["At 5 p.m. they left. So did we."]);
  expect(pageText("  \n ")).toEqual([]);
  // The hall's screen has nine lines.
  const steps = Array.from({ length: 11 }, (_, i) => `${i} + 1 = ${i + 1}`);
  expect(pageText(steps.join("\n"))).toEqual([
    steps.slice(0, 9).join("\n"),
    steps.slice(9).join("\n"),
  ]);
});

test("a lesson is told by what was written for it, else by its rules", () => {
  const cycle = { explain: "Look here.", model: "Like this." };
  const blocks = [{ title: "The rule", rule: "Count on." }, { steps: ["One.", { say: "Two." }] }];
  const authored = { hook: "A bus.", bigIdea: " ", cycles: [cycle, cycle] };
  expect(titles(lessonSlides({ authored, blocks }))).toEqual([
    "Where this comes from",
    "Building it up (1 of 2)",
    "Worked through (1 of 2)",
    "Building it up (2 of 2)",
    "Worked through (2 of 2)",
  ]);
  expect(lessonSlides({ authored: { hook: "" }, blocks })).toEqual([
    { title: "The rule", text: "Count on." },
    { title: "Idea", text: "One.\nTwo." },
  ]);
  expect(titles(lessonSlides({ concept: "Why", method: { rule: "How" } }))).toEqual(["The idea"]);
  expect(lessonSlides(null)).toEqual([]);
});

test("a chapter goes from its overview to what to watch out for", () => {
  const slides = chapterSlides({
    title: "Halves",
    overview: "Two parts.",
    sections: [{ body: "Cut it." }],
    examples: [{ problem: "Half of 48?", working: "40 ÷ 2 = 20\n8 ÷ 2 = 4", answer: "24" }],
    keyIdeas: ["Equal parts.", "Two of them."],
    misconceptions: [{ error: "Any cut.", howToCatch: "Measure." }],
  });
  expect(titles(slides)).toEqual([
    "Halves",
    "Next",
    "Worked example 1 of 1",
    "Key ideas",
    "Watch out",
  ]);
  // Run together, the steps would be other sums: "= 20 8 ÷ 2".
  expect(slides[2]!.text).toBe("Half of 48?\n40 ÷ 2 = 20\n8 ÷ 2 = 4\nSo: 24");
  expect(slides[3]!.text).toBe("1. Equal parts.\n2. Two of them.");
});

test("hints are sentences, in their order, and four at the most", () => {
  const blocks = Array.from({ length: 9 }, (_, i) => ({ rule: `This is rule number ${i}` }));
  expect(
    hintsOf({ label: "never read this", rule: "short", concept: "Why it always works", blocks }),
  ).toEqual([
    "Why it always works",
    "This is rule number 0",
    "This is rule number 1",
    "This is rule number 2",
  ]);
  expect(hintsOf(null)).toEqual([]);
});
