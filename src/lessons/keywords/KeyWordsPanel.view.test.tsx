import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { show } from "../../../tests/view.tsx";
import { KeyWordsPanel } from "./KeyWordsPanel.tsx";

const lesson = {
  subject: "maths",
  rule: "Add the numerators.",
  concept: "A denominator is a name for the parts, so it stays.",
};

test("tells what a word means when it is pressed, and hides it again", async () => {
  show(<KeyWordsPanel lesson={lesson} />);
  const denominator = page.getByRole("button", { name: "denominator" });
  await denominator.click();
  await expect.element(denominator).toHaveAttribute("aria-expanded", "true");
  await expect.element(page.getByText("from: why it works")).toBeVisible();
  await expect.element(page.getByText(/the bottom number of a fraction/)).toBeVisible();
  await page.getByRole("button", { name: "numerators" }).click();
  await expect.element(page.getByText(/the top number of a fraction/)).toBeVisible();
  await expect.element(page.getByText("in plain words")).toBeVisible();
  await page.getByRole("button", { name: "numerators" }).click();
  await expect.element(page.getByText("Tap a word to see what it means")).toBeVisible();
});

test("always shows a meaning to a child who needs simple language", async () => {
  show(<KeyWordsPanel lesson={lesson} emphasise />);
  const first = page.getByRole("button", { name: "numerators" });
  await expect.element(first).toHaveAttribute("aria-expanded", "true");
  await first.click();
  await first.click();
  await expect.element(first).toHaveAttribute("aria-expanded", "true");
  await page.getByRole("button", { name: "denominator" }).click();
  await expect.element(first).toHaveAttribute("aria-expanded", "false");
});

test("is not there when the lesson has no such words", async () => {
  show(<KeyWordsPanel lesson={{ subject: "maths", rule: "Look well." }} />);
  await expect.element(page.getByRole("region")).not.toBeInTheDocument();
});
