import { expect, test } from "vitest";
import { gameLevels } from "../backend/learner/gameLevels.ts";
import { attempts } from "../backend/routes/offline.ts";
import { signedIn } from "./signedIn.ts";
import { amberOf, answerInTunnel, openWorld } from "./worldPlayer.ts";

const at = signedIn("Amber", { hasTouch: true, isMobile: true });

test("a child drives the last road on questions of their own, and the back-end hears of it", async () => {
  const { app, page } = at;
  const amber = amberOf(app);
  const before = attempts(amber).length;
  await openWorld(page, /^The Last Road/);
  await page.getByText(/· level 4$/).waitFor();

  // Three right drums, then water until the tank is dry.
  const drive = `setInterval(() => {
    const world = window.__arcade3d;
    const wants = world.status().right < 3;
    const drum = world.drumsAhead().find(({ ok }) => ok === wants);
    world.debugThrottle(true);
    if (drum) world.steerTo(drum.z);
  }, 50)`;
  await answerInTunnel(page, () => page.evaluate(drive));
  await page.getByText("Not this time").waitFor({ timeout: 120_000 });
  await page.getByText(/^The tank ran dry after \d+ m\.$/).waitFor();
  const kept = () => gameLevels(amber)["arcade3d-last-road"];
  await expect.poll(kept).toEqual({ level: 1, best: 3, plays: 1 });
  const answered = () => attempts(amber).slice(before);
  await expect.poll(() => answered().filter(({ correct }) => correct)).toHaveLength(3);
  expect(answered().filter(({ format }) => format !== "mcq")).toEqual([]);

  await page.getByRole("button", { name: "All games" }).tap();
  await page.getByRole("button", { name: /^The Last Road/ }).waitFor();
  // A browser keeps sixteen drawing contexts: what is left gives its own back.
  await page.waitForFunction("__arcade3d._stage.renderer.getContext().isContextLost()");
});
