import type { Page } from "playwright";
import type { RunningApp } from "../app.ts";
import { type Figure, median } from "./figures.ts";
import { openPhone, timeDrawn } from "./slowPhone.ts";
import { openScreen, prepareScreen } from "./visits.ts";

interface Listed {
  id: string;
}

/** The same list again and again, each entry under an id of its own. */
function repeated<T extends Listed>(list: T[], count: number): T[] {
  return Array.from({ length: count }, (_, i) => {
    const entry = list[i % list.length]!;
    return i < list.length ? entry : { ...entry, id: `${entry.id}-${i}` };
  });
}

async function changeReply<T>(page: Page, path: string, change: (record: T) => void) {
  await page.route(`**/api${path}`, async (route) => {
    const response = await route.fetch();
    const record = (await response.json()) as T;
    change(record);
    await route.fulfill({ response, json: record });
  });
}

async function openCrowded(page: Page, app: RunningApp, screen: string): Promise<void> {
  await page.goto(app.address);
  await page.evaluate("firstDrawn");
  await prepareScreen(page, screen);
  await openScreen(page);
}

async function typeInLibrary(app: RunningApp) {
  const { page } = await openPhone(app, { child: "Amber" });
  await changeReply<{ macroskills: Listed[] }>(page, "/macroskills", (record) => {
    record.macroskills = repeated(record.macroskills, 2000);
  });
  await openCrowded(page, app, "lessons");
  await page.getByRole("searchbox").focus();
  // A finger is not there before the last of the screen is drawn.
  await page.waitForTimeout(500);
  for (const letter of "frac") await page.evaluate(`typeUntilDrawn("${letter}")`);
}

interface Catalog {
  subjects: { subject: string; strands: { skills: (Listed & { year: number })[] }[] }[];
}

async function dragMap(app: RunningApp) {
  const { page } = await openPhone(app, { child: "Amber" });
  await changeReply<Catalog>(page, "/catalog", ({ subjects }) => {
    const { strands } = subjects.find(({ subject }) => subject === "maths")!;
    const count = 300 / strands.length;
    // Amber's own year, which the map opens with.
    for (const strand of strands) {
      strand.skills = repeated(strand.skills, count).map((skill) => ({ ...skill, year: 4 }));
    }
  });
  await openCrowded(page, app, "mindmap");
  const map = page.getByRole("application").or(page.locator("#zq-main svg")).first();
  const { x, y, width, height } = (await map.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.evaluate("untilDrawn()");
  for (let step = 1; step <= 20; step++) {
    await page.evaluate("performance.mark('pressed')");
    await page.mouse.move(x + width / 2 - 5 * step, y + height / 2 - 3 * step);
    await page.evaluate("untilDrawn()");
  }
  await page.mouse.up();
}

/** The fullest screens a child can meet. */
export async function measureCrowds(app: RunningApp): Promise<Figure[]> {
  const busy = async (steps: () => Promise<void>, last: number) =>
    (await timeDrawn(app, steps)).slice(-last).map((timing) => timing.busy);
  const letter = Math.max(...(await busy(() => typeInLibrary(app), 4)));
  const move = median(await busy(() => dragMap(app), 20));
  return [
    {
      what: "A letter typed into a library of 2,000 topics",
      value: letter,
      budget: 50,
      unit: "ms",
    },
    { what: "A move of a map with 300 skills", value: move, budget: 16.7, unit: "ms" },
  ];
}
