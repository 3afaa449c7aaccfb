import { expect, test } from "vitest";
import type { ArcadeSkill } from "../../arcade/feed/arcadeQuestion.ts";
import { ALL_WORLDS } from "../catalogue/catalogue.ts";
import { WORLD_RUNNERS } from "../runner/runners.ts";
import {
  launchedSkills,
  mergeFitMaps,
  pickWorldSkill,
  ridesAsLetters,
  type Shelf,
  subjectChips,
  worldSkill,
} from "./chooseSkill.ts";

const skill = (
  id: string,
  subject: string,
  lane: ArcadeSkill["lane"] = "explore",
): ArcadeSkill => ({
  id,
  label: id.toUpperCase(),
  subject,
  lane,
});
const SKILLS = [
  skill("adding", "maths", "focus"),
  skill("clocks", "maths"),
  skill("verbs", "english"),
  skill("poems", "english"),
];
const YES = { easy: 1 };
const NO = { easy: 0 };

/** Games of numbers can ask about adding and clocks, letters help with verbs, nothing with poems. */
const shelf = (more: Partial<Shelf> = {}): Shelf => ({
  skills: SKILLS,
  fits: new Map([
    ["numeric", new Map(Object.entries({ adding: YES, clocks: YES, verbs: NO, poems: NO }))],
    ["lettered", new Map(Object.entries({ adding: NO, clocks: NO, verbs: YES, poems: NO }))],
  ]),
  ofSubject: new Map(),
  ...more,
});
const pick = (index: number, more: Partial<Shelf> = {}, own?: string) => {
  const choice = pickWorldSkill(shelf(more), { questions: "numeric" }, index, own);
  const alternates = choice.alternates.map(({ id }) => id).join(" ");
  return [choice.skill.id, choice.fallback, choice.unbanked, alternates];
};

test("cards take turns with the skills that their games can ask about", () => {
  expect(pick(0)).toEqual(["adding", undefined, false, "clocks verbs"]);
  expect(pick(5)[0]).toBe("verbs");
  expect(ridesAsLetters(shelf(), "numeric", SKILLS[2]!)).toBe(true);
  expect(ridesAsLetters(shelf(), "numeric", SKILLS[0]!)).toBe(false);
});

test("what is asked for is played, or the card says what is played in its place", () => {
  expect(pick(3, { subject: "maths", skillId: "clocks" })).toEqual([
    "clocks",
    undefined,
    false,
    "adding verbs",
  ]);
  expect(pick(0, { subject: "english", skillId: "poems" })).toEqual([
    "verbs",
    "POEMS",
    false,
    "adding clocks",
  ]);
  const onlyPoems = { skills: [SKILLS[0]!, SKILLS[3]!] };
  expect(pick(0, { ...onlyPoems, subject: "english" })).toEqual(["adding", "english", false, ""]);
});

test("where nothing fits, the game gets what is asked for all the same", () => {
  const poems = { skills: [SKILLS[3]!], subject: "english", skillId: "poems" };
  expect(pick(0, poems)).toEqual(["poems", undefined, true, ""]);
  expect(pick(0, { skills: [] })).toEqual(["warmup", undefined, true, ""]);
});

test("a game of one subject asks about no other", () => {
  expect(pick(0, {}, "chess")).toEqual(["warmup", undefined, true, ""]);
  const ofSubject = new Map([["chess", [skill("forks", "chess"), skill("pins", "chess")]]]);
  expect(pick(1, { ofSubject }, "chess")).toEqual(["pins", undefined, false, "forks"]);
});

test.each([
  ["town-science", "every science topic of your year"],
  ["town-hero", "every hero city topic of your year"],
  ["soundlab", "learn music by doing"],
  ["orrery", "no questions — a world to explore"],
])("the card of %s says: %s", (id, label) => {
  const entry = ALL_WORLDS.find((world) => world.id === id)!;
  expect(worldSkill(entry, WORLD_RUNNERS.get(id)!).label).toBe(label);
});

test("a launched world takes the first entry that fits, of either map", () => {
  const merged = mergeFitMaps(new Map([["a", NO]]), new Map(Object.entries({ a: YES, b: NO })));
  expect(merged).toEqual(new Map(Object.entries({ a: YES, b: null })));
});

test("a launched world goes on with what its town teaches, under the skills' own subjects", () => {
  const alternates = [{ id: "verbs", label: "Verbs" }];
  const asked = { id: "clocks", label: "Clocks", subject: "arts", alternates };
  const { skill, alternates: next } = launchedSkills(SKILLS, asked);
  expect([skill, ...next].map(({ id }) => id)).toEqual(["clocks", "verbs", "adding", "poems"]);
  expect(skill.subject).toBe("maths");
});

test("six subjects stand in front, and those that were advised", () => {
  const counts = {
    music: 12,
    art: 10,
    drama: 3,
    latin: 2,
    dance: 2,
    greek: 1,
    maths: 1,
    english: 1,
  };
  const skills = Object.entries(counts).flatMap(([subject, count]) =>
    Array.from({ length: count }, (_, i) => skill(`${subject}${i}`, subject)),
  );
  expect(subjectChips(skills)).toEqual({
    front: ["maths", "english", "music", "art", "drama", "dance"],
    more: ["latin", "greek"],
  });
  expect(subjectChips([...skills, skill("zeus", "greek", "focus")]).more).toEqual(["latin"]);
});
