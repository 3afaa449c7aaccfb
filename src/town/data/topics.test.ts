import { expect, test } from "vitest";
import { macroskills } from "../../../backend/routes/catalog.ts";
import { EXHIBITS } from "../exhibits/choose.ts";
import { heroHalls } from "./heroes.ts";
import { matchesQuery, queriesOf } from "./queries.ts";
import { TOWN_SETTINGS, type TownSubject } from "./settings.ts";
import { asHomework, chooseTopics, displayOf, type Macroskill } from "./topics.ts";

const subjects = Object.keys(TOWN_SETTINGS).filter((one) => one !== "hero") as TownSubject[];
const years = Array.from({ length: 13 }, (_, i) => i + 1);

test.each(["uk", "us", "in"] as const)(
  "%s: no town is empty, and none years ahead",
  async (region) => {
    for (const year of years) {
      const all = macroskills(region, { yearGroup: year });
      for (const subject of subjects) {
        const halls = chooseTopics(all, subject, year);
        const town = `${subject}, year ${year}`;
        expect(halls.length, town).toBeGreaterThanOrEqual(6);
        expect(new Set(halls.map(({ id }) => id)).size, town).toBe(halls.length);
        for (const { skills } of halls) {
          expect(skills!.length, town).toBeGreaterThan(0);
          expect(Math.max(...skills!.map((skill) => skill.year!)), town).toBeLessThanOrEqual(
            year + 1,
          );
        }
      }
      const heroes = await heroHalls(all, year, async () => []);
      expect(heroes).toHaveLength(40);
      for (const { skills, title } of heroes) expect(skills.length, title).toBeGreaterThan(0);
    }
  },
);

test("every topic names an exhibit that there is", () => {
  for (const region of ["uk", "us", "in"] as const)
    for (const { id, exhibit } of macroskills(region, { yearGroup: 5 }))
      expect(EXHIBITS, id).toHaveProperty(exhibit);
});

const topic = (id: string, year: number, subject = "pe"): Macroskill => {
  return { id, title: id, subject, year };
};

test("the window of years opens until there are six topics", () => {
  const near = [4, 5, 5, 5, 7, 7, 3].map((year, i) => topic(`t${i}`, year));
  expect(chooseTopics(near, "pe", 5)).toHaveLength(7);
  const few = [1, 9, 12, 5, 13].map((year, i) => topic(`t${i}`, year));
  expect(chooseTopics(few, "pe", 5).map(({ year }) => year)).toEqual([1, 5, 9, 12, 13]);
});

test.each([
  [{ id: "uk-science-forces-and-magnets-y4" }, "Forces · and · magnets"],
  [{ id: "uk-maths-y5-place-value" }, "Place value"],
  [{ id: "maths-y5", skills: [{ id: "", label: "Adding (to 20)" }] }, "Number · Adding"],
  [{ id: "x", name: "Below zero" }, "Below zero"],
  [
    { id: "x", name: "One two three four five six seven eight nine ten" },
    "One two three four five six seven eight…",
  ],
])("%o is called %s", (own, expected) => {
  expect(displayOf({ title: "Number · more", subject: "maths", year: 5, ...own })).toBe(expected);
});

test("a pattern looks at strand, title and id; without one a whole subject fits", () => {
  const history = { ...topic("a", 5, "humanities"), title: "History of bread" };
  expect(matchesQuery(history, queriesOf("humanities: ^history"))).toBe(true);
  expect(matchesQuery(history, queriesOf("humanities: bread$|x; pe"))).toBe(true);
  expect(matchesQuery(history, queriesOf("humanities: ^bread; pe"))).toBe(false);
});

test("homework without skills is none", () => {
  const works = [
    { skill_ids: '["a"]' },
    { skill_ids: ["b", "c"] },
    { skill_ids: "a" },
    {},
    { skill_ids: [] },
  ];
  expect(asHomework(works).map(({ skillIds }) => skillIds)).toEqual([["a"], ["b", "c"]]);
  expect(asHomework({ error: "no" })).toEqual([]);
});
