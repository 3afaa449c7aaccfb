import { expect, test } from "vitest";
import { INSTRUMENT_CATEGORIES } from "../data/heroes.ts";
import { powersText } from "./headquarters.ts";
import { doing, withArticle } from "./instrumentWords.ts";
import { caseRow, weekFooter } from "./landingZone.ts";
import { nextRung, withSpares } from "./offers.ts";
import type { HeroLadder, HeroStatus, HeroWeek } from "./records.ts";

test("what an instrument does is said in the right number", () => {
  const said = INSTRUMENT_CATEGORIES.flatMap(({ instruments, help }) =>
    instruments.map((name) => `${withArticle(name)} ${doing(name, help)}`),
  );
  expect(said).toEqual(
    expect.arrayContaining([
      "An abacus checks a sum in a clue",
      "An hourglass dates a clue",
      "Test tubes analyse a sample",
      "A compass collects evidence",
      "A uniform infiltrates",
    ]),
  );
});

test("a dojo offers the first open rung, and the last one to a master", () => {
  const rung = (index: number, cleared: boolean) => ({ index, title: "", cleared, skills: [] });
  const ladder = (...cleared: boolean[]): HeroLadder => ({
    rungs: cleared.map((own, i) => rung(i + 1, own)),
  });
  expect(nextRung(ladder(true, false, false))?.index).toBe(2);
  expect(nextRung(ladder(true, true, true))?.index).toBe(3);
  expect([nextRung(null), nextRung(ladder())]).toEqual([null, null]);
});

test("a rung without new questions goes on with the nearest rungs, then with other dojos", () => {
  const skills = (...ids: string[]) => ids.map((id) => ({ id, label: id }));
  const rungs = [skills("a", "b"), skills("b", "c"), skills("c", "d"), skills("e")].map(
    (own, i) => ({ index: i + 1, title: "", cleared: false, skills: own }),
  );
  const halls = [{ skills: skills("x", "a") }];
  const asked = withSpares(rungs[2]!.skills, { ladder: { rungs }, step: 3, halls });
  expect(asked.map(({ id }) => id).join("")).toBe("cdbeax");
  expect(withSpares([], { step: 1, halls })).toEqual([]);
});

test("a hero reads the strongest powers and how the week stands", () => {
  const power = (name: string, level: number, chosen = false) => {
    return { id: name, emoji: "⚡", name, level, chosen };
  };
  const status = { powers: [power("Gauge", 1), power("Splitter", 4, true)] };
  expect(powersText(status as HeroStatus)).toBe("⚡ Splitter 4/10 ★ · ⚡ Gauge 1/10");
  const clue = { index: 1, power: "gauge", powerName: "Gauge", category: "maps", categoryName: "" };
  const mystery = { index: 2, title: "The Lost Bell", clues: [clue, { ...clue, index: 2 }] };
  const week: HeroWeek = {
    city: "Lisbon",
    villain: { name: "", line: "" },
    shield: 3,
    target: 20,
    saved: false,
    players: 1,
    squads: [{ name: "Owls", solves: 2 }],
    mySquad: "Owls",
    solved: [{ mystery: 2, clue: 1 }],
    mysteries: [mystery],
  };
  expect(caseRow(mystery, week)).toBe("The Lost Bell — Gauge, Gauge · 1/2 solved");
  expect(weekFooter(week)).toBe("shield 3 / 20 · 1 hero this week · you 1 (Owls) · squads: Owls 2");
});
