import type { RunningApp } from "../app.ts";
import { type Figure, median } from "./figures.ts";
import { openPhone, timeDrawn } from "./slowPhone.ts";
import { openScreen, prepareScreen } from "./visits.ts";

const QUESTIONS = 9;

/** The processor's share of answering: what the network takes is no part of it. */
export async function measurePractice(app: RunningApp): Promise<Figure[]> {
  const { page } = await openPhone(app, { child: "Amber" });
  await page.goto(app.address);
  await page.evaluate("firstDrawn");
  const field = page.getByRole("textbox", { name: "Type your answer" });
  const check = page.getByRole("button", { name: "Check", exact: true });
  const steps: ("open" | "type" | "check")[] = [];
  const timings = await timeDrawn(app, async () => {
    for (let n = 0; n < QUESTIONS; n++) {
      await prepareScreen(page, "practice");
      await openScreen(page);
      steps.push("open");
      await check.waitFor();
      // A review of another skill may come first, with answers to choose from.
      if ((await field.count()) === 0) continue;
      // The first letter also brings the question whether the child is sure.
      await field.pressSequentially("7");
      await page.evaluate("typeUntilDrawn('7')");
      await page.evaluate("pressUntil(buttonOf('Check'), () => buttonOf('Next question'))");
      steps.push("type", "check");
    }
  });
  await page.context().close();
  const busy = (step: (typeof steps)[number]) =>
    median(timings.filter((_, i) => steps[i] === step).map((timing) => timing.busy));
  return [
    { what: "A letter typed into an answer", value: busy("type"), budget: 16, unit: "ms" },
    { what: "From Check to the revealed card", value: busy("check"), budget: 50, unit: "ms" },
  ];
}
