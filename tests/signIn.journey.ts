import { afterAll, beforeAll, expect, test } from "vitest";
import { type RunningApp, signIn, startApp } from "./app.ts";

let app: RunningApp;
beforeAll(async () => {
  app = await startApp();
});
afterAll(() => app.close());

test("a child signs in, sees Today and logs out for good", async () => {
  const { page, errors } = await app.open();
  await signIn(page, app, "Amber");
  await page.getByRole("heading").first().waitFor();
  await page.evaluate(() => history.pushState({ i: 1, screen: "rewards" }, ""));
  await page.getByRole("button", { name: "Me and settings" }).click();
  await page.getByRole("button", { name: "Log out" }).click();
  await page.getByLabel("Your ID").waitFor();
  await page.goBack();
  await page.getByLabel("Your ID").waitFor();
  expect(await page.evaluate(() => sessionStorage.getItem("hub_token"))).toBeNull();
  expect(errors).toEqual([]);
});
