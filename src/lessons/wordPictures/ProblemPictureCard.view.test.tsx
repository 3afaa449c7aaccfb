import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { ProblemPictureCard } from "./ProblemPictureCard.tsx";

const STORY = { question: "Sam has 12 sweets and eats 5. How many are left?", answer: 7 };

test("keeps the result hidden until it is revealed", async () => {
  const update = show(<ProblemPictureCard {...STORY} sceneKey="0:q" />);
  await expect.element(page.getByText("?", { exact: true })).toBeVisible();
  expect(document.body.textContent).not.toContain("7");
  update(<ProblemPictureCard {...STORY} sceneKey="0:a" revealed />);
  await expect.element(page.getByText("7", { exact: true })).toBeVisible();
});

test("stands there finished for a child who wants no motion", async () => {
  const moving = () => document.querySelector("figure")?.getAnimations({ subtree: true }).length;
  const update = show(<ProblemPictureCard {...STORY} sceneKey="a" />);
  expect(moving()).toBeGreaterThan(0);
  document.documentElement.classList.add("reduce-motion");
  update(<ProblemPictureCard {...STORY} sceneKey="b" />);
  await expect.poll(moving).toBe(0);
});

test("draws nothing when no picture is sure", () => {
  show(<ProblemPictureCard {...STORY} answer={17} />);
  expect(document.querySelector("figure")).toBeNull();
});
