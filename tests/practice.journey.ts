import type { Page } from "playwright";
import { afterAll, beforeAll, expect, test } from "vitest";
import { type RunningApp, signIn, startApp } from "./app.ts";

let app: RunningApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.close());

/** Chooses the product of the two numbers in the question, or anything else. */
async function answer(page: Page, rightly: boolean): Promise<void> {
  // A worked example may stand above the child's own question.
  const card = page.getByRole("region", { name: "Question", exact: true }).locator(".zq-qcard");
  const [question = ""] = (await card.last().innerText()).split("?");
  const [a = 0, b = 0] = question.match(/\d+/g)!.slice(-2).map(Number);
  const choice = new RegExp(rightly ? `^Option .*: ${a * b}$` : `^Option .*: (?!${a * b}$)`);
  await card.last().getByRole("button", { name: choice }).first().click();
  await page.getByRole("button", { name: "Check" }).click();
}

test("a child practises a set of ten, and keeps what it earned", async () => {
  const { page, errors } = await app.open();
  await signIn(page, app, "Amber");
  await page.getByRole("button", { name: "Search" }).click();
  await page.getByPlaceholder(/Search for anything/).fill("7 times table");
  await page.getByRole("button", { name: /7 times table/ }).click();

  const verdicts: string[] = [];
  for (const [i, rightly] of [..."+--+-+-++-"].map((sign) => sign === "+").entries()) {
    await page
      .getByTitle("Questions this set")
      .getByText(`${i + 1}/10`)
      .waitFor();
    // Who answers faster than anybody can read earns nothing.
    if (i === 0) await page.waitForTimeout(2000);
    await answer(page, rightly);
    verdicts.push(await page.getByText(/^(Correct!|Correct answer)/).innerText());
    if (i === 0) await page.getByText("+1 Glowbits ⭐").waitFor();
    await page.getByRole("button", { name: /Next question|Finish set/ }).click();
    if (i === 2) await page.getByRole("region", { name: "Worked example" }).waitFor();
  }
  expect(verdicts.map((words) => (words.startsWith("Correct!") ? "+" : "-")).join("")).toBe(
    "+--+-+-++-",
  );
  await page.getByText("5/10 correct").waitFor();
  const earned = /⭐ (\d+)/.exec(await page.getByText(/^You earned/).innerText())?.[1];
  await page.getByRole("button", { name: "Done for now" }).click();
  await page.getByRole("button", { name: `${earned} Glowbits — open rewards` }).waitFor();
  expect(errors).toEqual([]);
});
