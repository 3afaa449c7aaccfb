import { expect, test } from "vitest";
import { skillKeywords, skillsAbout } from "../../src/arcade/worlds/skillKeywords.ts";
import type { CatalogReply } from "../../src/core/cachedReads.ts";
import { purse } from "../rewards/points.ts";
import { startTestApi } from "../testClient.ts";

const api = await startTestApi();

test("going deeper into a world is told once and earns once", async () => {
  const milo = await api.signIn("Milo");
  const play = (game: string, levelUp: boolean) =>
    milo.post(`/kid/activity-level/${game}`, { score: 8, levelUp });
  expect(await milo.get("/kid/arcade/worlds")).toEqual({ worlds: [], newlyAwarded: [] });

  await play("arc-quick-maths", true);
  await play("a2-ocean-catcher", true);
  await play("a2-ocean-catcher", false);
  const before = purse(milo.child).points;
  expect(await play("a2-ocean-popper", false)).toMatchObject({ awarded: 5 });
  expect(purse(milo.child).points).toBe(before + 5);

  const worlds = [
    {
      world: "ocean",
      depth: 3,
      tier: { label: "Explorer" },
      next: { remaining: 7, label: "Adventurer" },
    },
  ];
  const newlyAwarded = [{ label: "Explorer", world: "Coral Cove", awarded: 5 }];
  expect(await milo.get("/kid/arcade/worlds")).toEqual({ worlds, newlyAwarded });
  expect(await milo.get("/kid/arcade/worlds")).toEqual({ worlds, newlyAwarded: [] });
  expect(await play("a2-ocean-popper", false)).not.toHaveProperty("awarded");
});

test("a skill is asked about in a few words, or not at all", async () => {
  const amber = await api.signIn("Amber");
  const question = await amber.get("/kid/hone-question/number-bonds");
  expect(question.options[question.correct]).toEqual(expect.any(String));
  expect(question).toMatchObject({ band: "easy", shape: expect.any(String) });
  await expect(amber.get("/kid/hone-question/no-such-skill")).rejects.toMatchObject({
    status: 404,
  });
});

test("games learn which skills they can ask, also just after the start", async () => {
  const amber = await api.signIn("Amber");
  // Of the second only two questions in a hundred are short enough.
  const skillIds = ["number-bonds", "grammar-small-words", "warmup"];
  const { fit } = await amber.post("/kid/arcade-fit", { profile: "numeric", skillIds });
  expect(Object.keys(fit)).toEqual(["number-bonds", "grammar-small-words"]);
  expect(fit["number-bonds"].easy).toBeGreaterThan(0);
  expect(fit["grammar-small-words"]).toEqual({ easy: 0, medium: 0, hard: 0 });
  await expect(amber.get("/kid/hone-question/warmup?profile=quick")).rejects.toMatchObject({
    status: 404,
  });
});

test("a game on a small stage learns at once which skills have nothing for it", async () => {
  const amber = await api.signIn("Amber");
  const skillIds = ["number-bonds", "non-verbal-matrices"];
  const { fit } = await amber.post("/kid/arcade-fit", { profile: "stage", skillIds });
  expect(skillIds.map((id) => Object.values(fit[id]).some(Boolean))).toEqual([true, false]);
});

/** What each question bank of the arcade's worlds asks about, besides its own questions. */
const ABOUT: Record<string, string> = {
  "add-facts": "add-within-20 add-two-digit-numbers column-addition",
  "sub-facts": "subtract-within-20 subtract-two-digit-numbers column-subtraction",
  "times-tables": [2, 5, 10, 3, 4, 8, 6, 7, 9, 11, 12].map((n) => `times-table-${n}`).join(" "),
  "division-facts": "share-equally short-division remainders-in-real-life",
  "number-bonds": "number-bonds",
  "doubles-halves": "doubles-and-halves",
  "place-value": "tens-and-ones value-of-a-digit",
  rounding: "round-whole-numbers round-decimals estimate-calculations",
  "fraction-of": "halves-and-quarters-of-amounts fractions-of-amounts",
  "percent-of":
    "what-per-cent-means fractions-decimals-percentages percentages-of-amounts write-as-a-percentage percentage-increase-decrease find-the-percentage-change reverse-percentages compound-percentage-change",
  negatives: "negative-numbers add-subtract-negative-numbers multiply-divide-negative-numbers",
  "squares-roots": "squares-cubes-and-roots",
  sequences: "nth-term",
  bidmas: "order-of-operations",
  synonyms: "vocabulary-synonyms",
  antonyms: "vocabulary-opposites",
  plurals: "spelling-plurals",
  homophones: "spelling-homophones",
  "spelling-pick":
    "spelling-plurals spelling-word-endings spelling-suffixes spelling-prefixes spelling-shun-endings spelling-homophones spelling-silent-letters spelling-common-words spelling-longer-words",
  prefixes: "spelling-prefixes",
  rhymes: "phonics-rhymes",
  "verb-tense": "grammar-past-tense grammar-verb-forms",
  planets: "sun-earth-and-moon the-planets lives-of-stars",
  "animal-classes": "groups-of-animals",
  "states-matter": "solids-liquids-and-gases",
  "human-body":
    "body-parts-and-senses skeleton-and-muscles teeth-and-digestion heart-and-blood breathing heart-as-a-pump fighting-disease nerves-and-hormones",
  "food-chains": "food-chains food-webs",
  materials: "what-things-are-made-of choosing-materials",
};

test.each(["uk", "us", "in"] as const)(
  "in %s each question bank finds skills about its card",
  async (region) => {
    const amber = await (await startTestApi(region)).signIn("Amber");
    const { subjects }: CatalogReply = await amber.get("/catalog");
    const found = [...skillKeywords].map(([bank, sought]) => {
      const { strands } = subjects.find(({ subject }) => subject === sought.subject)!;
      return [
        bank,
        skillsAbout(sought, strands)
          .map(({ id }) => id)
          .join(" "),
      ];
    });
    expect(Object.fromEntries(found)).toEqual(ABOUT);
  },
);

test("a skill without questions for a game says so", async () => {
  const amber = await api.signIn("Amber");
  const ids = Object.values(ABOUT).flatMap((found) => found.split(" ")[0]!);
  await Promise.all(ids.map((id) => amber.get(`/kid/hone-question/${id}`)));
  await expect(amber.get("/kid/hone-question/non-verbal-matrices")).rejects.toThrow(
    "404: no arcade-friendly question for this skill",
  );
});
