import { expect, test } from "vitest";
import content from "../../../public/data/content.json";
import { screenRow } from "../screenTable.ts";
import { ACTIVITY_CATALOG, ACTIVITY_GROUPS, type ActivityTile } from "./activityCatalog.ts";
import { fitsYear, parentTiles, skillsForKeywords, tilesForYear } from "./chooseTiles.ts";

const ids = (tiles: ActivityTile[]) => tiles.map(({ id }) => id).join(" ");

test("51 tiles stand in their order and groups, and each leads somewhere", () => {
  const groups = [...new Set(ACTIVITY_CATALOG.map(({ group }) => group))];
  const inGroup = (group: string) => ids(ACTIVITY_CATALOG.filter((tile) => tile.group === group));
  expect(groups.map((group) => `${group}: ${inGroup(group)}`)).toEqual([
    "Practice & exams: sprint mentalmaths tables factlab mocks quizzes quizbattle survival flashcards",
    "Reading & writing: phonicsblend fluency readlib storytime vocab writing cjwriting oracy spelling handwriting",
    "Maths, logic & brain: vmlab logic chess tactics mate2 winmaterial",
    "STEM: coding codelogic codelab blockcoder geography diagramlab sciencelab billsim",
    "Arts, languages & courses: languages music academy typing",
    "Games & fun: quest games makedo scavenger",
    "Life & skills: money wellbeing careers examtech",
    "Habits & rewards: timer routines chores treats certificates joinclass",
  ]);
  expect(ACTIVITY_CATALOG).toHaveLength(51);
  const lost = ACTIVITY_CATALOG.filter(({ screen, kw }) => !(screen ? screenRow(screen) : kw));
  expect(lost).toEqual([]);
});

test.each([
  [0, "phonicsblend", true],
  [0, "vocab", false],
  [0, "tables", false],
  [3, "phonicsblend", true],
  [4, "phonicsblend", false],
  [4, "vocab", true],
  [11, "vocab", true],
  [12, "vocab", false],
  [undefined, "vocab", true],
])("in year %s the activity %s fits: %s", (year, id, fits) => {
  const tile = ACTIVITY_CATALOG.find((each) => each.id === id)!;
  expect(fitsYear(tile, year)).toBe(fits);
});

test("what does not fit the year is listed by group, the parent's own activities last", () => {
  const own = parentTiles({
    swim: { emoji: "🏊", label: "Swimming", points: 8, prompt: "How far?", photo: false },
  });
  const { best, more } = tilesForYear(ACTIVITY_CATALOG, own, 12);
  expect(best).toEqual([]);
  expect(more.map(({ group }) => group)).toEqual(ACTIVITY_GROUPS);
  expect(ids(more.at(-1)!.tiles)).toMatch(/^timer .* joinclass act-swim$/);
  expect(own[0]).toMatchObject({ d: "+8⭐", screen: "activity", args: { type: "swim" } });
  expect(tilesForYear(ACTIVITY_CATALOG, own, 11).more.at(-1)!.tiles).toEqual(own);
});

test("skills are found by parts of their names, in one subject or all, and not too many", () => {
  const skill = (id: string, label: string) => ({ id, label, year: 2 });
  const many = Array.from({ length: 50 }, (_, i) => skill(`add-${i}`, `Sum ${i}`));
  const subjects = [
    { subject: "english", strands: [{ strand: "Words", skills: [skill("e1", "Add an ending")] }] },
    {
      subject: "maths",
      strands: [
        { strand: "Shape", skills: [skill("m1", "Angles")] },
        { strand: "Number", skills: [skill("m2", "Adding to 20"), ...many] },
      ],
    },
  ];
  const found = skillsForKeywords(["add"], "maths", subjects);
  expect(found).toHaveLength(40);
  expect(found[0]).toMatchObject({ id: "m2", subject: "maths", strand: "Number" });
  expect(skillsForKeywords(["add"], undefined, subjects)[0]?.id).toBe("e1");
  expect(skillsForKeywords(["fraction"], "maths", subjects)).toEqual([]);
});

test("every routine and hunt can be shown and told apart", () => {
  const lists = [
    ...content.routines.routines.map(({ steps, ...rest }) => ({ ...rest, lines: steps })),
    ...content.scavenger.hunts.map(({ items, ...rest }) => ({ ...rest, lines: items })),
  ];
  for (const { id, emoji, title, lines } of lists) {
    expect(emoji && title, id).toBeTruthy();
    expect(lines.length, id).toBeGreaterThanOrEqual(4);
    expect(lines.length, id).toBeLessThanOrEqual(8);
    expect(new Set(lines).size, id).toBe(lines.length);
  }
  expect(new Set(lists.map(({ id }) => id)).size).toBe(lists.length);
});
