import { expect, test } from "vitest";
import { attempts } from "../backend/routes/offline.ts";
import { signedIn } from "./signedIn.ts";
import { amberOf, openWorld } from "./worldPlayer.ts";

const at = signedIn("Amber", { hasTouch: true, isMobile: true });

test("a hero chooses a power, trains by touch, and comes back to the dojo", async () => {
  const { app, page } = at;
  await openWorld(page, /^Hero City/);
  const enter = (sign: string) =>
    page.evaluate(`__arcade3d.debugEnter(__arcade3d.status().signs.indexOf("${sign}"))`);
  const pad = (k: number) => page.evaluate(`__arcade3d.debugPad(${k})`);

  await enter("Hero HQ");
  await page.getByText("step onto a numbered pad").waitFor();
  await pad(3);
  await pad(1);
  await page.getByText("Equation Bender · level 0 of 10").waitFor();
  await page.evaluate("__arcade3d.debugClose()");

  await enter("Equation Bender");
  await page.getByText("Pad 1 opens Balance Bridge").waitFor();
  const amber = amberOf(app);
  const before = attempts(amber).length;
  await pad(0);
  const game = page.frameLocator('iframe[title="Balance Bridge"]');
  for (const n of [1, 2]) {
    await game.getByText(`${n} of 10`).waitFor({ timeout: 30_000 });
    await game.getByRole("button", { name: "A", exact: true }).tap();
    await game.getByText(/^(Right!|The answer is [A-C]\.)$/).waitFor();
  }
  await page.getByRole("button", { name: "close the mini-game" }).tap();
  await page.getByText("8 right of 10 clears it.").waitFor();
  const heard = attempts(amber).slice(before);
  expect(heard).toHaveLength(2);
  const right = heard.filter(({ correct }) => correct).length;
  await page.getByText(`${right} of 2`, { exact: true }).waitFor();
});
