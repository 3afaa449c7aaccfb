import { join } from "node:path";
import type { Page } from "playwright";
import { runnerImport } from "vite";
import { OPTIONS, ROOT } from "../../scripts/bundle.ts";
import { contextOf } from "../look/visits.ts";

/** Its questions are answered by typing. */
const PRACTICE = {
  skills: [{ id: "numerical-think-of-a-number", label: "Numbers", subject: "11plus" }],
};

/** The screens that are built, without those that stand on the tabs. */
export async function builtScreens(): Promise<string[]> {
  const table = join(ROOT, "src/shell/screenTable.ts");
  const { module } = await runnerImport<typeof import("../../src/shell/screenTable.ts")>(
    table,
    OPTIONS,
  );
  return Object.keys(module.LAZY_SCREENS).filter((id) => id !== "home");
}

/** Makes Today offer a screen, as one that the child has begun. */
export async function prepareScreen(page: Page, screen: string): Promise<void> {
  const record = {
    screen,
    ctx: screen === "practice" ? PRACTICE : (contextOf(screen, "Amber") ?? null),
    label: screen,
    kind: "Practice",
  };
  await page.evaluate((resume) => {
    localStorage.setItem("hub_resume", JSON.stringify({ ...resume, ts: Date.now() }));
    const today = document.querySelector<HTMLElement>("nav[aria-label=Main] button");
    // Tests have no tabs.
    if (today) today.click();
    else history.back();
  }, record);
  await page.getByRole("region", { name: "Next up" }).getByText(screen, { exact: true }).waitFor();
}

export function openScreen(page: Page): Promise<unknown> {
  return page.evaluate("pressUntil(nextUp(), () => !nextUp() && !isWaiting())");
}
