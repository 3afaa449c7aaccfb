import { expect, test } from "vitest";
import {
  mechanicIdFor,
  mechanicRegistry,
  POWER_GROUP_GAMES,
  powerGames,
  WEAPON_CATEGORY_GAMES,
} from "./registry.ts";

test("every power and weapon has its game, and what nobody knows has one, too", () => {
  expect([POWER_GROUP_GAMES.size, WEAPON_CATEGORY_GAMES.size]).toEqual([50, 50]);
  const met = new Set([...POWER_GROUP_GAMES.values(), ...WEAPON_CATEGORY_GAMES.values()]);
  const unmet = powerGames.filter(({ id }) => !met.has(id));
  expect(unmet.map(({ id }) => `${id}: say in registry.ts who hones it`)).toEqual([]);
  expect(mechanicIdFor({ type: "power", group: "Mind Vault" })).toBe("clone");
  expect(mechanicIdFor({ type: "power", group: "constructor" })).toBe("beam");
  expect(mechanicIdFor({ type: "weapon", group: "Dazzle Darts" })).toBe("dart");
  expect(mechanicIdFor({ type: "weapon", group: "Spoons" })).toBe("catcher");
  expect(mechanicIdFor(null)).toBe("catcher");
  expect(Object.keys(mechanicRegistry).slice(0, 3)).toEqual(["assemble", "balloonist", "bounce"]);
});
