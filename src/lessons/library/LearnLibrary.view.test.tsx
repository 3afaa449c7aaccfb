import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { refuse, serveApi, show } from "../../../tests/view.tsx";
import type { LessonNext } from "../completion.ts";
import type { LessonPlayerProps } from "../player/LessonPlayer.tsx";
import { LearnLibrary } from "./LearnLibrary.tsx";

/** What the child chooses at the end of the next lesson. */
let next: LessonNext | null = null;

vi.mock("../player/LessonPlayer.tsx", () => ({
  LessonPlayer: ({ data, onClose }: LessonPlayerProps) => (
    <button type="button" onClick={() => onClose(30, { slidesViewed: 4, next })}>
      {`End of ${data.title}`}
    </button>
  ),
}));

const button = (name: string | RegExp) => page.getByRole("button", { name });
const card = (name: string) => page.getByRole("article").filter({ hasText: name });
const learn = (name: string) => card(name).getByRole("button", { name: /Learn this topic/ });

const macroskills = [
  { id: "a/b", subject: "maths", title: "Number · Money · Year 5", year: 5, skillCount: 2 },
  { id: "dates", subject: "maths", title: "Number · Dates · Year 5", year: 5, skillCount: 1 },
  { id: "cells", subject: "science", title: "Life · Cells · Year 5", year: 5, skillCount: 1 },
  { id: "waves", subject: "science", title: "Physics · Waves · Year 9", year: 9, skillCount: 1 },
];
const strands = [{ strand: "NUMBER", level: 61, band: "Secure" }];
const REPLIES = {
  "GET /macroskills": { region: "uk", macroskills },
  "GET /kid/working-levels": { subjects: [{ subject: "maths", strands }] },
  "POST /kid/lesson-complete": {},
};

test("a child learns a topic after a failed start, practises it and goes on to its cards", async () => {
  next = { kind: "cards", macroId: "a/b" };
  let online = false;
  const lesson = { title: "Money", videos: [{}], spineSkillId: "coins", lessonEventId: 7 };
  const sent = serveApi({
    ...REPLIES,
    "GET /lesson/macroskill/a%2Fb": () => (online ? lesson : refuse(503, "No lessons today")),
  });
  const go = vi.fn();
  show(<LearnLibrary kid={{ yearGroup: 5 }} go={go} back={() => {}} />);
  await expect.element(card("Money")).toHaveTextContent("Secure · 61");
  await learn("Money").click();
  await expect.element(card("Money")).toHaveTextContent("No lessons today");
  online = true;
  await learn("Money").click();
  await button("End of Money").click();

  await expect
    .poll(() => sent.find(({ path }) => path === "/kid/lesson-complete")?.body)
    .toEqual({
      macroId: "a/b",
      seconds: 30,
      lessonEventId: 7,
      checkCorrect: null,
      slidesViewed: 4,
    });
  await expect.element(card("Money")).toHaveTextContent("🎥 video");
  await button("✏️ Practise it →").click();
  expect(go.mock.calls).toEqual([
    ["cards", { macroId: "a/b" }],
    ["practice", { subject: "maths", skills: [{ id: "coins", label: "Number" }] }],
  ]);
});

test("the lessons of a topic can be asked for again, and one leads to the next", async () => {
  next = { kind: "lesson", skillId: "notes" };
  let online = false;
  const skills = [{ id: "coins", label: "Count coins" }];
  serveApi({
    ...REPLIES,
    "GET /macroskill/a%2Fb/skills": () => (online ? { skills } : refuse(503, "Not now")),
    "GET /lesson/macroskill/coins": { title: "Coins" },
    "GET /lesson/macroskill/notes": { title: "Notes" },
  });
  show(<LearnLibrary kid={{ yearGroup: 5 }} go={() => {}} back={() => {}} />);
  await button(/All 2 lessons/).click();
  await expect.element(card("Money")).toHaveTextContent("Not now");
  online = true;
  await button(/All 2 lessons/).click();
  await button(/Count coins/).click();
  await button("End of Coins").click();
  next = null;
  await button("End of Notes").click();
  expect(button(/^End of/).query()).toBeNull();
});

test("of two lessons pressed quickly, the last one opens", async () => {
  const replies: Record<string, (reply: unknown) => void> = {};
  const later = (id: string) => () =>
    new Promise((done) => {
      replies[id] = done;
    });
  serveApi({
    ...REPLIES,
    "GET /lesson/macroskill/dates": later("dates"),
    "GET /lesson/macroskill/cells": later("cells"),
  });
  show(<LearnLibrary kid={{ yearGroup: 5 }} go={() => {}} back={() => {}} />);
  await learn("Dates").click();
  await learn("Cells").click();
  await vi.waitFor(() => expect(Object.keys(replies)).toEqual(["dates", "cells"]));
  replies.cells?.({ title: "Cells" });
  await expect.element(button("End of Cells")).toBeVisible();
  replies.dates?.({ title: "Dates" });
  await new Promise((done) => setTimeout(done, 50));
  expect(button("End of Dates").query()).toBeNull();
});

test("a child narrows the topics down, searches all years, and comes back to their own", async () => {
  serveApi(REPLIES);
  show(<LearnLibrary kid={{ yearGroup: 5 }} go={() => {}} back={() => {}} />);
  await button("📐 Maths").click();
  expect(card("Cells").query()).toBeNull();
  await button("Year 9").click();
  await expect.element(card("Waves")).toBeVisible();

  const search = page.getByRole("searchbox", { name: "Search topics…" });
  await search.fill("money");
  await expect.element(card("Money")).toBeVisible();
  await expect.element(page.getByText(/to browse Year 9 again/)).toBeVisible();
  await search.fill("zebra");
  await expect.element(page.getByText(/^No topic matches “zebra”/)).toBeVisible();
  await button("Reset to my year").click();
  await expect.element(card("Cells")).toBeVisible();
  await expect.element(button("Year 5 ⭐")).toHaveAttribute("aria-pressed", "true");
});

test("where the first two school years are both Kindergarten, they are one list", async () => {
  const topic = (name: string, year: number) => ({
    ...macroskills[0],
    id: name,
    title: `Number · ${name} · Kindergarten`,
    year,
  });
  serveApi({
    ...REPLIES,
    "GET /macroskills": { region: "us", macroskills: [topic("Shapes", 0), topic("Coins", 1)] },
  });
  show(<LearnLibrary kid={{ yearGroup: 0 }} go={() => {}} back={() => {}} />);
  await expect.element(button("Kindergarten ⭐")).toBeVisible();
  expect(button(/^Kindergarten/).elements()).toHaveLength(1);
  await expect.element(card("Shapes")).toBeVisible();
  await expect.element(card("Coins")).toBeVisible();
});

test("the end of a long list is drawn when the child comes near it", async () => {
  const many = Array.from({ length: 60 }, (_, i) => ({
    ...macroskills[0],
    id: `t${i}`,
    title: `Number · Topic ${i} · Year 5`,
  }));
  serveApi({ ...REPLIES, "GET /macroskills": { macroskills: many } });
  show(<LearnLibrary kid={{ yearGroup: 5 }} go={() => {}} back={() => {}} />);
  await expect.element(page.getByText("📐 Maths · 60 topics")).toBeVisible();
  const drawn = () => page.getByRole("article").elements().length;
  expect(drawn()).toBeLessThan(60);
  await vi.waitFor(() => {
    window.scrollTo(0, document.body.scrollHeight);
    expect(drawn()).toBe(60);
  });
  expect(button("Show more topics").query()).toBeNull();
});
