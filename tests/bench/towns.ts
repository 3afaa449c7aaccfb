import type { RunningApp } from "../app.ts";
import { type Figure, median } from "./figures.ts";
import { openPhone, timeDrawn } from "./slowPhone.ts";

const RUNS = 3;
/** A few seconds to read what the town is about. */
const READING_MS = 3000;

const WAY = ["Play", /^Story Arcade/, /^3D Story Games/, /^Maths Town/];

/** From the press on "Play" until the town can be walked, and its first pictures are out. */
async function enterTown(app: RunningApp): Promise<void> {
  const { page } = await openPhone(app, { child: "Amber", isNetworkSlow: true });
  page.setDefaultTimeout(120_000);
  await page.goto(app.address);
  for (const name of WAY) await page.getByRole("button", { name, exact: true }).first().click();
  const play = page.getByRole("button", { name: "▶ Play" });
  await play.waitFor();
  await page.waitForTimeout(READING_MS);
  await play.evaluate((button) => Object.assign(window, { play: button }));
  await page.evaluate(`pressUntil(play, () => document.querySelector("[aria-label=ArrowUp], [aria-label='Your quest']"))
    .then(untilDrawn).then(untilDrawn)`);
}

export async function measureTowns(app: RunningApp): Promise<Figure[]> {
  // The first visit also makes the models.
  await enterTown(app);
  const runs: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const drawn = await timeDrawn(app, () => enterTown(app));
    runs.push(drawn.at(-1)!.total);
  }
  return [{ what: "A town that can be walked", value: median(runs), budget: 3000, unit: "ms" }];
}
