import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { serveApi, show, unmountAll } from "../../../tests/view.tsx";
import { ArsenalScreen } from "./ArsenalScreen.tsx";

const COST = 100;
const chapter = (type: string, group: string) => ({
  id: group,
  type,
  group,
  item: `${group} of light`,
  theme: { rig: "effect", palette: ["#7aa2ff"], world: "" },
});
const shop = (points: number) => ({
  points,
  canBuyWeapons: true,
  costs: { power: COST, powerChange: COST, weaponTiers: [COST, COST, COST, COST, COST, COST] },
  weapons: {},
  cosmeticCatalog: { fox: { kind: "skin", label: "Fox", cost: COST, value: "🦊" } },
  cosmetics: { owned: [], equipped: {} },
});

test("on every shelf only who has the points can buy", async () => {
  const canBuy: unknown[] = [];
  for (const points of [COST - 1, COST]) {
    serveApi({
      "GET /arsenal": shop(points),
      "GET /mg/subskills.all.json": [chapter("power", "Gemforge"), chapter("weapon", "Bow")],
    });
    show(<ArsenalScreen back={() => {}} />);
    for (const shelf of ["Super-power", "Weapons", "Forge style"]) {
      await page.getByRole("button", { name: shelf }).click();
      const price = page.getByRole("button", { name: `· ${COST} ⭐` });
      await expect.element(price).toBeVisible();
      canBuy.push([points, shelf, !(price.element() as HTMLButtonElement).disabled]);
    }
    unmountAll();
  }
  expect(canBuy).toEqual([
    [99, "Super-power", false],
    [99, "Weapons", false],
    [99, "Forge style", false],
    [100, "Super-power", true],
    [100, "Weapons", true],
    [100, "Forge style", true],
  ]);
});
