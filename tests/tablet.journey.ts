import type { BrowserContext, Page } from "playwright";
import { afterAll, beforeAll, expect, test } from "vitest";
import { DEMO_CHILDREN } from "../backend/core/settings.ts";
import { logOf } from "../backend/learner/activityLog.ts";
import { purse } from "../backend/rewards/points.ts";
import { type DemoName, type RunningApp, START, signIn, startApp } from "./app.ts";
import { press } from "./child.ts";

let app: RunningApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.close());

/** Of all that children do, every fourth request arrives as it should. Gives how to mend the line. */
async function spoilLine(context: BrowserContext) {
  const fates = ["lost", "no reply", "slow", "fine"];
  const deeds = /\/api\/kid\/(activity|learn-complete)/;
  await context.route(deeds, async (route) => {
    const fate = fates.shift()!;
    fates.push(fate);
    if (fate === "lost") return route.abort();
    if (fate === "slow") await new Promise((done) => setTimeout(done, 6000));
    // The page may be gone by then.
    const reply = await route.fetch().catch(() => null);
    if (!reply || fate === "no reply") return route.abort().catch(() => {});
    return route.fulfill({ response: reply }).catch(() => {});
  });
  return () => context.unroute(deeds);
}

/** As a phone that is put into a pocket: nothing goes on in the page. */
async function lock(page: Page, ms: number) {
  const phone = await page.context().newCDPSession(page);
  await phone.send("Page.setWebLifecycleState", { state: "frozen" });
  await new Promise((done) => setTimeout(done, ms));
  await phone.send("Page.setWebLifecycleState", { state: "active" });
}

async function open(page: Page, name: RegExp) {
  // The youngest have no tab for it. What was used lately stands there twice.
  for (const next of [/^(Rewards|.* open rewards)$/, /^Activities/, name])
    await page.getByRole("button", { name: next }).last().click();
}

const done = (page: Page) => page.getByText(/saved|Sent to a parent|Routine complete/i).waitFor();

async function write(page: Page, title: string) {
  await open(page, /^Help at home/);
  await page.getByLabel("How did you help?").fill(title);
}

async function log(page: Page, title: string) {
  await write(page, title);
  await press(page, /^Log/);
}

async function finishRoutine(page: Page) {
  await open(page, /^Daily routines/);
  await press(page, /^Good morning/);
  for (const step of await page.locator("main [aria-pressed]").all()) await step.click();
  await press(page, /^Finish routine/);
}

/** Without a reload, which would begin all anew. */
async function changeTo(page: Page, name: DemoName) {
  await press(page, "Me and settings");
  await press(page, "Log out");
  const { kidId, pin } = DEMO_CHILDREN.find((child) => child.name === name)!;
  await page.getByLabel("Your ID").fill(kidId);
  await page.getByLabel("PIN").fill(pin);
  await press(page, "Log in");
  await page.getByRole("heading", { name: new RegExp(name) }).waitFor();
}

test("three children share a tablet on a bad line: all that they did counts once, for each of them", async () => {
  const { page } = await app.open();
  const other = await page.context().newPage();
  await signIn(page, app, "Amber");
  const mendLine = await spoilLine(page.context());

  await finishRoutine(page);
  await done(page);
  await log(page, "Amber's dishes");
  await changeTo(page, "Milo");
  await log(page, "Milo's socks");
  await lock(page, 3000);
  await done(page);

  await signIn(other, app, "Zara");
  await finishRoutine(other);
  await done(other);
  await write(other, "Zara's garden");
  await page.context().setOffline(true);
  await press(other, /^Log/);
  await done(other);
  await other.close();
  await page.context().setOffline(false);
  await finishRoutine(page);
  await changeTo(page, "Zara");
  await log(page, "Zara's bins");
  await page.reload();

  await mendLine();
  for (const name of ["Amber", "Milo", "Zara"] as const) {
    await changeTo(page, name);
    await page.getByText(/waiting to send|Sending your work/).waitFor({ state: "detached" });
  }
  const { children } = app.store.region("uk");
  const today = ({ at }: { at: number }) => at >= START;
  const seen = Object.values(children).map((child) => [
    child.name,
    ...logOf(child)
      .filter(today)
      .map(({ title }) => title),
    purse(child).entries.filter((entry) => today(entry) && entry.reason === "Daily routine").length,
  ]);
  expect(seen).toEqual([
    ["Amber", "Amber's dishes", 1],
    ["Milo", "Milo's socks", 1],
    ["Zara", "Zara's bins", "Zara's garden", 1],
  ]);
});
