import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { serveApi, show } from "../../tests/view.tsx";
import { AppRoot } from "./AppRoot.tsx";

test("the device's reading settings hold before anybody has signed in", async () => {
  serveApi({});
  localStorage.setItem("a11y", '{"big":true}');
  show(<AppRoot />);
  await expect.element(page.getByRole("button", { name: "Log in" })).toBeVisible();
  expect(getComputedStyle(document.body).zoom).toBe("1.18");
});
