import { expect, test } from "vitest";
import { fnv1a } from "../../core/text.ts";
import { makeDraws } from "../rules/draws.ts";
import { chooseLook, skyOf, THEMES } from "./townLooks.ts";

test.each([
  ["science", "city"],
  ["maths", "city"],
  ["english", "colony"],
  ["history", "colony"],
  ["hero", "colony"],
])("the town of %s is a %s to whoever is in Year 5", (subject, look) => {
  const town = `${subject}|5`;
  expect(chooseLook(town, undefined, null)).toBe(look);
  expect(chooseLook(town, undefined, "castle")).toBe(look);
  expect(chooseLook(town, undefined, "village")).toBe("village");
  expect(chooseLook(town, "city", "village")).toBe("city");
});

test("a town is built alike on every visit", () => {
  const draw = makeDraws(fnv1a("science|5"));
  const first = [draw(), draw(), draw()].map((value) => value.toFixed(4));
  expect(first).toEqual(["0.2362", "0.1110", "0.8992"]);
});

test("a village has the sky of its year, or of its subject", () => {
  expect(skyOf(THEMES.village, 5, "own")).toBe("qwantani_dusk_2_puresky");
  expect(skyOf(THEMES.village, 6, "own")).toBe("own");
  expect(skyOf(THEMES.city, 5, "own")).toBe("kloppenheim_06_puresky");
});
