import { afterAll, beforeAll, expect, test } from "vitest";
import { type RunningApp, signIn, startApp } from "./app.ts";

let app: RunningApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.close());

test("a child finds a place, goes back, and starts afresh on Today", async () => {
  const { page, errors } = await app.open();
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/api/event")) sent.push(request.postDataJSON().event);
  });
  await signIn(page, app, "Amber");
  const litTab = page.locator("nav [aria-current=page]");

  await page.getByRole("button", { name: "Rewards", exact: true }).click();
  await page.getByRole("button", { name: /^Focus timer/ }).click();
  await page.getByRole("button", { name: "Search" }).click();
  await page.getByPlaceholder(/Search for anything/).fill("mock exam");
  await page.getByRole("button", { name: /^Mock exams/ }).click();
  await litTab.getByText("Learn").waitFor();
  expect(sent).toEqual(["view:rewardshub", "view:timer", "view:mocks"]);
  const used = await page.evaluate(() => JSON.parse(localStorage.getItem("hub_usage") ?? "{}"));
  expect(used).toMatchObject({ timer: { n: 1 }, mocks: { n: 1 } });

  await page.goBack();
  await litTab.getByText("Rewards").waitFor();
  await page.getByRole("button", { name: "Me and settings" }).click();
  await page.getByRole("dialog").waitFor();
  await page.goBack();
  // The screen stands behind the sheet all the while, so it is the sheet that tells.
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.getByRole("heading", { name: "Rewards" }).waitFor();

  await page.reload();
  await litTab.getByText("Today").waitFor();
  expect(await page.evaluate(() => sessionStorage.getItem("hub_nav"))).toBe(
    '[{"screen":"home","ctx":null}]',
  );
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  expect(await page.evaluate(() => document.activeElement?.id)).toBe("zq-main");
  expect(errors).toEqual([]);
});
