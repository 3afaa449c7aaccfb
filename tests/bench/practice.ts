import type { RunningApp } from "../app.ts";
import { type Figure, median } from "./figures.ts";
import { openPhone, timeDrawn } from "./slowPhone.ts";
import { openScreen, prepareScreen } from "./visits.ts";

const QUESTIONS = 5;

/** The processor's share of answering: what the network takes is no part of it. */
export async function measurePractice(app: RunningApp): Promise<Figure[]> {
  const { page } = await openPhone(app, { child: "Amber" });
  await page.goto(app.address);
  await page.evaluate("firstDrawn");
  const field = page.getByRole("textbox", { name: "Type your answer" });
  const check = page.getByRole("button", { name: "Check", exact: true });
  const timings = await timeDrawn(app, async () => {
    for (let n = 0; n < QUESTIONS; n++) {
      await prepareScreen(page, "practice");
      await openScreen(page);
      await check.waitFor();
      // Some questions come with answers to choose from.
      while ((await field.count()) === 0) {
        await check.click();
        await page.getByRole("button", { name: /^Next question/ }).click();
        await check.waitFor();
      }
      await field.focus();
      await page.evaluate("typeUntilDrawn('7')");
      await page.evaluate("pressUntil(buttonOf('Check'), () => buttonOf('Next question'))");
    }
  });
  await page.context().close();
  // Each question was opened, answered and checked.
  const busy = (step: number) =>
    median(timings.filter((_, i) => i % 3 === step).map((timing) => timing.busy));
  return [
    { what: "A letter typed into an answer", value: busy(1), budget: 16, unit: "ms" },
    { what: "From Check to the revealed card", value: busy(2), budget: 50, unit: "ms" },
  ];
}
