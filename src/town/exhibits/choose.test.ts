import { expect, test } from "vitest";
import type { TownSubject } from "../data/settings.ts";
import { EXHIBITS, type ExhibitId, pickExhibit, pickExhibits, SUBJECT_EXHIBITS } from "./choose.ts";
import { datesIn } from "./people.ts";

const topic = (words: string, strand = "", exhibit?: string) => ({ words, strand, exhibit });

test.each<[TownSubject, string, ExhibitId]>([
  ["maths", "Place value", "globe"],
  ["maths", "Fractions", "solids"],
  ["computing", "Computer networks", "short-pendulum"],
  ["arts", "sound and vibration", "pendulum"],
  ["history", "Long ago", "timeline"],
  ["history", "English kings", "timeline"],
  ["english", "Long ago", "book"],
  ["hero", "Long ago", "timeline"],
  ["pe", "PE", "track"],
])("in the town of %s, %s gives: %s", (subject, words, expected) => {
  expect(pickExhibit(subject, topic(words))).toBe(expected);
});

test("no exhibit stands a second time while others of its subject are left", () => {
  const books = Array.from({ length: 14 }, () => topic("Stories", "", "book"));
  const count = (ids: ExhibitId[]) => {
    const labels = ids.map((id) => EXHIBITS[id].label);
    return [...new Set(labels)].map((label) => labels.filter((own) => own === label).length);
  };
  const shown = pickExhibits("english", books);
  const kinds = SUBJECT_EXHIBITS.english!.split(" ").length;
  expect(count(shown.slice(0, kinds))).toEqual(Array(kinds).fill(1));
  expect(Math.max(...count(shown)) - Math.min(...count(shown))).toBeLessThanOrEqual(1);
  // What a later topic is about is not given away to an earlier one: only the second heart is something else.
  expect(
    pickExhibits(
      "science",
      ["heart", "heart", "gas"].map((words) => topic(words)),
    ),
  ).toEqual(["heart", "water", "states"]);
});

test("a subject names only exhibits that there are", () => {
  for (const list of Object.values(SUBJECT_EXHIBITS))
    for (const id of list.split(" ")) expect(EXHIBITS).toHaveProperty(id);
});

test.each([
  ["The Tudors 1485-1603", ["1485", "1603"]],
  ["Rome 753 BC to AD 476", ["753 BC"]],
  ["Bronze from 2000 BC", ["2000 BC"]],
  ["100 years of 5000 kings", []],
])("%s: %j", (words, dates) => {
  expect(datesIn(words)).toEqual(dates);
});
