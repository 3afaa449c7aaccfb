import type { Page } from "playwright";
import type { RunningApp } from "../app.ts";
import type { Figure } from "./figures.ts";
import { openPhone, timeDrawn } from "./slowPhone.ts";
import { openScreen, prepareScreen } from "./visits.ts";

/** One world of each kind, by the words on its card. */
const WORLDS = ["The Last Road", "The Games", "Maths Town", "Hover Race", "The Dragon's Ledger"];
/** So long a child looks for the next thing to press, and much can arrive meanwhile. */
const LOOKS_MS = 1500;

async function openList(page: Page, { address }: RunningApp): Promise<void> {
  await page.goto(address, { waitUntil: "commit" });
  await page.evaluate("firstDrawn");
  await page.waitForTimeout(LOOKS_MS);
  await prepareScreen(page, "arcade3");
  await openScreen(page);
  await page.waitForTimeout(LOOKS_MS);
  await page.evaluate(
    "pressUntil(buttonOf('🌍'), () => cardOf('The Last Road')?.disabled === false)",
  );
}

/** Plays a world from its card until its first picture, then leaves it. */
async function openWorld(page: Page, title: string): Promise<void> {
  await page.waitForTimeout(LOOKS_MS);
  await page.evaluate(`playUntilDrawn(${JSON.stringify(title)}, ${LOOKS_MS})`);
  await page.getByRole("button", { name: "← Exit" }).click();
}

/** How soon a child who looks for a 3D world can choose one, and sees it: one of each kind, or those named. */
export async function measureStoryGames(
  app: RunningApp,
  wanted: readonly string[] = [],
): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const title of wanted.length > 0 ? wanted : WORLDS) {
    const timings = await timeDrawn(app, async () => {
      const { page } = await openPhone(app, {
        child: "Amber",
        isNetworkSlow: true,
        isTouched: true,
      });
      await openList(page, app);
      await openWorld(page, title);
      await openWorld(page, title);
    });
    const [list, first, again] = timings.slice(-3).map(({ total }) => total);
    figures.push(
      { what: `The list before "${title}"`, value: list!, budget: 700, unit: "ms" },
      { what: `${title}: its first picture`, value: first!, budget: 2000, unit: "ms" },
      { what: `${title}: once more`, value: again!, budget: 1000, unit: "ms" },
    );
  }
  return figures;
}
