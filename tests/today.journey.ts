import { afterAll, beforeAll, expect, test } from "vitest";
import { type RunningApp, signIn, startApp } from "./app.ts";
import { answer, pointsOf } from "./child.ts";

let app: RunningApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.close());

test("a child practises what Today advises, gets help when stuck, and sees the points arrive", async () => {
  const { page, errors } = await app.open();
  await signIn(page, app, "Amber");
  const plan = page.getByRole("region", { name: "Today's plan" });
  await plan.getByRole("listitem").first().getByRole("button").click();

  const question = page.getByRole("region", { name: "Question", exact: true });
  // A worked example may stand above the child's own question.
  const card = question.locator(".zq-qcard").last();
  const before = await pointsOf(page);
  const verdicts: string[] = [];
  for (const [i, sign] of [..."+----+++++"].entries()) {
    await page
      .getByTitle("Questions this set")
      .getByText(`${i + 1}/10`)
      .waitFor();
    if (i === 1) {
      await page.getByRole("button", { name: "Need a hint?" }).click();
      await page.getByRole("button", { name: "Need a hint?" }).waitFor({ state: "detached" });
    }
    if (i === 3) { await page.getByRole("region", { name: "Worked example" }).waitFor(); await page.waitForTimeout(500); await page.screenshot({path:"pictures/ex.png", fullPage:true}); }
    await answer(card, app, sign === "+");
    await page.screenshot({ path: `pictures/t${i}a.png` });
    await page.getByRole("button", { name: "Check" }).click();
    verdicts.push(await card.getByText(/^(Correct!|Correct answer)/).innerText());
    await page.screenshot({ path: `pictures/t${i}b.png` });
    if (i === 4) {
      await page.getByRole("dialog").waitFor();
      console.log(await page.getByRole("dialog").ariaSnapshot());
      await page.screenshot({ path: `pictures/t${i}c.png` });
      const next = page.getByRole("button", { name: "Next slide" });
      let n = 0;
      while (await next.isEnabled()) {
        await next.click();
        await page.waitForTimeout(700);
        await page.screenshot({ path: `pictures/l${n++}.png` });
        if (await page.getByRole("dialog").locator(".zq-qcard").count() > 0)
        console.log(n, (await page.getByRole("dialog").ariaSnapshot()).slice(0, 1600));
      }
      await page.keyboard.press("Escape");
    }
    await page.getByRole("button", { name: /^(Next question|Finish set)/ }).click();
  }
  console.log(verdicts);
  await page.getByText("6/10 correct").waitFor();
  await page.getByRole("button", { name: "Done for now" }).click();
  await expect.poll(() => pointsOf(page)).toBeGreaterThan(before);
  expect(errors).toEqual([]);
});
