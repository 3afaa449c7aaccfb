import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { serveApi, show } from "../../../../tests/view.tsx";
import { DrillFrame } from "../DrillFrame.tsx";
import { drills } from "./drills.ts";

afterEach(() => vi.restoreAllMocks());

/** Chance always falls in the middle, so the question is known, and comes again. */
async function start(id: string) {
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  serveApi({});
  show(<DrillFrame id={id} drill={drills[id]!} year={1} />);
  await page.getByRole("button", { name: "▶ Start" }).click();
}

const tap = (name: string) => page.getByRole("button", { name }).click();

test("the planets are judged when the last one has its place", async () => {
  await start("arc-planet-order");
  await tap("Venus");
  await tap("Mercury");
  await expect.element(page.getByText("1/6")).toBeVisible();
  await tap("Mars");
  await expect.element(page.getByText("2/6")).toBeVisible();
  await expect.element(page.getByText("Score 0")).toBeVisible();
  for (const planet of ["Mercury", "Venus", "Mars"]) await tap(planet);
  await expect.element(page.getByText("Score 1")).toBeVisible();
});

test("the first wrong tap ends a round of the water cycle", async () => {
  await start("arc-water-cycle");
  await tap("Precipitation");
  await expect.element(page.getByText("1 / 4 tapped")).toBeVisible();
  await tap("Condensation");
  await expect.element(page.getByText("Round 2 / 8")).toBeVisible();
  await expect.element(page.getByText("0 / 4 tapped")).toBeVisible();
  await expect.element(page.getByText("Score 0")).toBeVisible();
  for (const stage of ["Precipitation", "Collection", "Evaporation", "Condensation"])
    await tap(stage);
  await expect.element(page.getByText("Score 1")).toBeVisible();
});
