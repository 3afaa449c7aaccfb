import type { Page } from "playwright";
import { afterAll, beforeAll, expect, test } from "vitest";
import { type RunningApp, signIn, startApp } from "./app.ts";

let app: RunningApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.close());

async function openReadiness(page: Page): Promise<void> {
  await page.getByRole("button", { name: "Learn", exact: true }).click();
  await page.getByRole("button", { name: /^Readiness check/ }).click();
}

/** Goes on to the next question with answers to choose from, and takes the first. */
async function answerOne(page: Page): Promise<void> {
  const choice = page.getByRole("button", { name: /^Option A:/ });
  const next = page.getByRole("button", { name: "Next" });
  do await next.click();
  while ((await choice.count()) === 0);
  await choice.click();
}

test("a child sits a paper through a reload and a dead network, and works on what went wrong", async () => {
  const { page, errors } = await app.open();
  await signIn(page, app, "Amber");
  await openReadiness(page);
  await page.getByRole("button", { name: "Start readiness check" }).click();
  await answerOne(page);
  const question = page.getByRole("region", { name: /^Question \d+ of 20/ });
  const place = await question.getAttribute("aria-label");

  await page.reload();
  await openReadiness(page);
  await question.waitFor();
  expect(await question.getAttribute("aria-label")).toBe(place);
  expect(await page.getByRole("button", { name: /^Option A:/, pressed: true }).count()).toBe(1);

  await page.context().setOffline(true);
  await answerOne(page);
  await page.getByRole("button", { name: "Question 20" }).click();
  await page.getByRole("button", { name: "Submit test" }).click();
  await page.getByText("Your answers are safe on this device").waitFor();

  await page.context().setOffline(false);
  await page.getByRole("button", { name: "Submit test" }).click();
  await page.getByRole("heading", { name: "Test results" }).waitFor();
  expect(await page.getByText(/^✓ Correct|^Your answer: [^—]/).count()).toBe(2);

  await page.getByRole("button", { name: "Practise →" }).first().click();
  await page.getByRole("button", { name: "Check" }).waitFor();
  expect(errors).toEqual([]);
});
