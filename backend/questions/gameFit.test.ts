import { expect, test } from "vitest";
import { seededRandom } from "../../src/core/random.ts";
import type { Child } from "../core/store.ts";
import { startTestApi } from "../testClient.ts";
import { findSkill, skillsOf } from "./bank.ts";
import { gameFit } from "./gameFit.ts";
import { nextGameQuestion } from "./gameQuestion.ts";

const { signIn } = await startTestApi();
const { child: amber } = await signIn("Amber");

const sumOf = (fit: object) => Object.values(fit).reduce((sum, count) => sum + count, 0);
const askedOf = (child: Child, id: string, profile: string | null, count: number) => {
  const random = seededRandom(3);
  const ask = () => nextGameQuestion({ child, region: "uk", random }, findSkill(id)!, profile);
  return Array.from({ length: count }, () => ask()?.shape);
};

test.each([
  [1, "stage"],
  [1, "quick"],
  [5, "stage"],
  [5, "short"],
] as const)(
  "in Year %i a skill for %s games hardly repeats itself in eight questions",
  async (year, profile) => {
    const child = { ...amber, yearGroup: year };
    const near = skillsOf("uk").filter((skill) => Math.abs(skill.year - year) <= 1);
    const fit = await gameFit(
      "uk",
      profile,
      near.map(({ id }) => id),
      year,
    );
    const ids = Object.keys(fit).filter((id) => sumOf(fit[id]!) > 0);
    expect(ids.length).toBeGreaterThan(20);
    const repeating = ids.filter((id) => {
      const asked = askedOf(child, id, profile === "stage" ? null : profile, 8);
      // The last of them may be rare.
      return asked.includes(undefined) || new Set(asked).size < asked.length - 1;
    });
    expect(repeating).toEqual([]);
  },
);

test("a skill that has one question for a small stage is none for its games", async () => {
  const [first, ...others] = askedOf(amber, "fair-tests", null, 5);
  expect(new Set(others)).toEqual(new Set([first]));
  const { "fair-tests": fit } = await gameFit("uk", "stage", ["fair-tests"], 5);
  expect(sumOf(fit!)).toBe(0);
});
