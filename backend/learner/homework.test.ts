import { expect, test } from "vitest";
import { seededRandom } from "../../src/core/random.ts";
import { makeChild } from "../core/accounts.ts";
import { findSkill, findTopic } from "../questions/bank.ts";
import { nextGameQuestion } from "../questions/gameQuestion.ts";
import { DAY_MS } from "./days.ts";
import { classesToJoin, lessonWatched, openWork, tickOff } from "./homework.ts";
import { recordAnswer } from "./learning.ts";

const MONDAY = Date.UTC(2026, 5, 8, 15);
const MINUTE = 60_000;
const newChild = (yearGroup = 5) =>
  makeChild({ id: "a", kidId: "KID-A", name: "A", yearGroup }, "1");

test.each(["uk", "us", "in"] as const)("in %s every year is set work of its own", (region) => {
  for (let year = 0; year <= 12; year++) {
    const works = openWork(newChild(year), region, MONDAY);
    expect(works.some(({ fromGrownUp }) => fromGrownUp)).toBe(true);
    expect(new Set(works.map(({ label }) => label)).size).toBe(works.length);
    for (const { skillId, macroId } of works) {
      // The exams ask about the two years before as well.
      const years = year === 11 ? [9, 10, 11] : [year];
      if (skillId) expect(years).toContain(findSkill(skillId)?.year);
      else expect(findTopic(macroId!)).toBeDefined();
    }
  }
});

test("no work asks for more right answers than its skill has questions", () => {
  const child = newChild(4);
  const call = { child, region: "uk", random: seededRandom(3) } as const;
  for (const week of [0, 1, 2, 3]) {
    const works = openWork(child, "uk", MONDAY + 7 * week * DAY_MS);
    for (const { skillId, required } of works.filter((work) => work.required)) {
      const skill = findSkill(skillId!)!;
      const asked = Array.from(
        { length: required! },
        () => nextGameQuestion(call, skill, "detailed")!.shape,
      );
      expect(new Set(asked).size, skill.id).toBe(required);
    }
  }
});

test("right answers on its skill finish counted work; the rest is ticked off or watched", () => {
  const child = newChild();
  const open = (now = MONDAY) => openWork(child, "uk", now);
  const [counted, trusted, lesson, quiz] = open();
  const answer = (correct: boolean, doubtful = false) =>
    recordAnswer(child, { skillId: counted!.skillId!, correct, level: 0, now: MONDAY, doubtful });
  answer(true);
  answer(false);
  // Pressed before it can have been read.
  answer(true, true);
  expect(open()[0]).toMatchObject({ required: 5, correctSoFar: 1, canComplete: false });
  expect(() => tickOff(child, counted!.id)).toThrow("4 more right answers");
  for (let i = 0; i < 4; i++) answer(true);
  expect(open().map(({ id }) => id)).toEqual([trusted!.id, lesson!.id, quiz!.id]);

  lessonWatched(child, lesson!.macroId!);
  tickOff(child, trusted!.id);
  tickOff(child, trusted!.id);
  expect(open().map(({ id }) => id)).toEqual([quiz!.id]);
  expect(() => tickOff(newChild(), trusted!.id)).toThrow("not found");

  const nextWeek = open(MONDAY + 7 * DAY_MS);
  expect(nextWeek.map(({ overdue }) => overdue)).toEqual([true, false, false, false, false]);
  expect(nextWeek[0]?.id).toBe(quiz!.id);
});

test("a live class is close, stays while it runs, and others follow", () => {
  const child = newChild();
  const titles = (now: number) => classesToJoin(child, now).map(({ title }) => title);
  const [soon] = classesToJoin(child, MONDAY);
  const start = Date.parse(soon!.startsAt);
  expect(start - MONDAY).toBeGreaterThanOrEqual(15 * MINUTE);
  expect(start - MONDAY).toBeLessThan(30 * MINUTE);
  const end = start + soon!.durationMin! * MINUTE;
  expect(titles(end - 1)).toEqual([soon!.title]);
  expect(titles(end)).toEqual([]);
  const [tomorrow] = classesToJoin(child, new Date(end + DAY_MS).setUTCHours(9));
  expect(tomorrow).toMatchObject({ title: expect.not.stringContaining(soon!.title) });
  expect(new Date(tomorrow!.startsAt).getUTCHours()).toBe(16);
  expect(titles(end + 3 * DAY_MS)).toEqual([soon!.title]);
});
