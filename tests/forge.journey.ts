import { expect, test } from "vitest";
import { arsenal } from "../backend/heroes/arsenal.ts";
import { attempts } from "../backend/routes/offline.ts";
import { pointsOf } from "./child.ts";
import { makeHoner } from "./honer.ts";
import { signedIn } from "./signedIn.ts";
import { amberOf } from "./worldPlayer.ts";

const at = signedIn("Amber");
/** What the back-end has heard: also what was answered without a network, once. */
const rightAnswers = () => attempts(amberOf(at.app)).filter(({ correct }) => correct).length;

test("a child hones a skill from its card to the ceremony, is paid, and goes on with the saga", async () => {
  const { page } = at;
  const { game, master } = makeHoner(page);
  await page.getByRole("button", { name: "Forge", exact: true }).click();
  await page.getByRole("button", { name: /^Power Forge/ }).click();
  await page.getByRole("button", { name: "All powers" }).click();
  await page.getByRole("button", { name: /^Shard Comet.*What per cent means/ }).click();
  const before = await pointsOf(page);
  const known = rightAnswers();

  await game.getByText("Tap the plank that answers the question").first().waitFor();
  const ceremony = page.getByRole("dialog", { name: "Shard Comet honed!" });
  await master();

  await ceremony.getByText(/^5\/\d correct · \+10 ⭐$/).waitFor();
  await ceremony.getByText("It came back warm.").waitFor();
  await ceremony.getByRole("button", { name: /^Choose another/ }).click();
  const card = page.getByRole("button", { name: /^Prism Ward.*✓ 1 of 6.*What per cent means/ });
  await card.waitFor();
  const isAtCard = () => card.evaluate((button) => button === document.activeElement);
  await expect.poll(isAtCard).toBe(true);
  await page.getByText("🔥 1-day streak").waitFor();
  await expect.poll(() => pointsOf(page)).toBe(before + 10);
  await expect.poll(rightAnswers).toBe(known + 5);

  // The browser's Back leaves a run, and then the screen.
  await card.click();
  await game.waitFor();
  await page.goBack();
  await game.waitFor({ state: "detached" });
  await expect.poll(isAtCard).toBe(true);
  await page.goBack();
  await page.getByRole("button", { name: /^Power Forge/ }).waitFor();
});

test("a child awakens a power, and wins a battle for the city with it", async () => {
  const { page } = at;
  const { game, master } = makeHoner(page);
  await page.getByRole("button", { name: "Forge", exact: true }).click();
  await page.getByRole("button", { name: /^Arsenal/ }).click();
  const card = page.getByRole("article").filter({ hasText: "Gemforge" });
  const before = await pointsOf(page);
  await card.getByRole("button", { name: /^Awaken/ }).click();
  // The second half of a double tap buys nothing.
  await page.waitForTimeout(600);
  await card.getByRole("button", { name: /^Sure\?/ }).click();
  await card.getByText("YOURS").waitFor();
  await expect.poll(() => pointsOf(page)).toBe(before - 100);

  await page.getByRole("button", { name: "Back", exact: true }).click();
  await page.getByRole("button", { name: "City Siege" }).click();
  await page.getByRole("button", { name: /^⚔️ Battle for .* \(3 left today\)$/ }).click();
  await game.waitFor();
  const known = rightAnswers();
  await master();
  // With a power, and with the chapter that was honed before.
  await page.getByText(/^Victory! You dealt 252 damage \(2× weakness hit!\)\. \+10 ⭐$/).waitFor();
  await page.getByRole("button", { name: /\(2 left today\)$/ }).waitFor();
  await expect.poll(() => pointsOf(page)).toBe(before - 90);
  await expect.poll(rightAnswers).toBe(known + 5);
});

test("a battle report whose reply is lost goes out again when the network is back, and counts once", async () => {
  const { page } = at;
  const { game, master } = makeHoner(page);
  const keys: (string | undefined)[] = [];
  // Before the game asks for questions: what is on its way just now cannot be overheard.
  await page.route("**/siege/battle*", async (route) => {
    keys.push(route.request().headers()["idempotency-key"]);
    if (keys.length > 1) return route.continue();
    await route.fetch();
    await page.context().setOffline(true);
    return route.abort();
  });
  // Without a power the battle is fought in a game that only fingers can play.
  arsenal(amberOf(at.app)).power = "Gemforge";
  await page.getByRole("button", { name: "Forge", exact: true }).click();
  await page.getByRole("button", { name: /^City Siege/ }).click();
  await page.getByRole("button", { name: /^⚔️ Battle for / }).click();
  const before = await pointsOf(page);
  await game.waitFor();
  await master();
  await page.getByText(/^Your battle report is saved/).waitFor();

  await page.context().setOffline(false);
  await page.getByText("Victory!").waitFor();
  expect(keys).toEqual([keys[0], keys[0]]);
  await expect.poll(() => pointsOf(page)).toBe(before + 10);
});
