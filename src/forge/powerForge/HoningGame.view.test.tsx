import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import { HoningGame } from "./HoningGame.tsx";

test("a child whose powers were lost on the way is not told to practise first, and gets them by asking again", async () => {
  let isLost = true;
  serveApi({
    "GET /data/chapters.json": { chapters: [] },
    "GET /kid/recommendations": () => {
      if (isLost) throw new TypeError("Failed to fetch");
      return {};
    },
    "GET /catalog": refuse(503, "The forge is cold"),
  });
  show(<HoningGame back={() => {}} />);
  const again = page.getByRole("button", { name: "Try again" });
  const advice = page.getByText(/^Practise a few skills first/);
  await expect.element(page.getByText(/We can't reach Glowbits/)).toBeVisible();
  expect(advice.query()).toBeNull();

  isLost = false;
  await again.click();
  await expect.element(advice).toBeVisible();
  await page.getByRole("button", { name: /All powers/ }).click();
  await expect.element(page.getByText("The forge is cold")).toBeVisible();
});
