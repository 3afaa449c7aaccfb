import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { refuse, serveApi, show, unmountAll } from "../../../tests/view.tsx";
import { LiveBattle } from "./LiveBattle.tsx";

const none = () => {};
const button = (name: string | RegExp) => page.getByRole("button", { name });
const text = (words: string | RegExp) => page.getByText(words);

afterEach(() => {
  vi.useRealTimers();
});

/** What the back-end says while the child is at a question. */
function at(idx: number, more: object = {}) {
  const question = { type: "mcq", question: `0 + ${idx}?`, options: ["8", "9"], index: idx };
  const me = { idx, score: 10 * idx, done: false };
  const opponent = { name: "Zara", score: 0, idx: 0 };
  return { status: "running", question, me, opponent, total: 6, ...more };
}

test("a search that is left tells the back-end, and its late reply starts no match", async () => {
  let pair = (_: unknown) => {};
  const sent = serveApi({
    "POST /battle/quickmatch": () =>
      new Promise((resolve) => {
        pair = resolve;
      }),
    "POST /battle/leave": {},
  });
  const paths = () => sent.map(({ path }) => path);
  const search = async () => {
    await button("🔍 Find an opponent").click();
    await expect.poll(() => paths().at(-1)).toBe("/battle/quickmatch");
  };
  show(<LiveBattle back={none} />);
  await search();
  await button("Cancel").click();
  await expect.element(text("Race another player!")).toBeVisible();
  expect(paths()).not.toContain("/battle/leave");
  pair({ matchId: 7 });
  await expect.poll(() => paths().at(-1)).toBe("/battle/leave");
  await expect.element(text("Race another player!")).toBeVisible();

  // The browser's back takes the whole screen away.
  await search();
  unmountAll();
  pair({});
  await expect.poll(() => paths().filter((path) => path === "/battle/leave")).toHaveLength(2);
  expect(paths().some((path) => path.includes("/7/"))).toBe(false);
});

test("a room is joined by its whole code, and a refusal says why", async () => {
  let joined: object = { error: "There is no such room" };
  const sent = serveApi({ "POST /battle/join": () => joined, "GET /battle/7/state": at(1) });
  show(<LiveBattle back={none} />);
  const box = page.getByPlaceholder("ABCD");
  await box.fill("xyz");
  await expect.element(box).toHaveValue("XYZ");
  await expect.element(button("Join")).toBeDisabled();
  await box.fill("xyzw");
  await button("Join").click();
  await expect.element(text("There is no such room")).toBeVisible();
  expect(sent.map(({ body }) => body)).toEqual([{ code: "XYZW" }]);
  joined = { matchId: 7 };
  await button("Join").click();
  // Left in the middle, a match is asked for no more: else this file fails.
  await expect.element(text("0 + 1?")).toBeVisible();
});

test("the verdict stays under its own question, and the claim is sent once", async () => {
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval", "setTimeout", "clearTimeout"] });
  let state: unknown = at(0);
  const answers = [refuse(500, "Lost"), { correct: false, answer: "9" }];
  const sent = serveApi({
    "POST /battle/join": { matchId: "m1" },
    "GET /battle/m1/state": () => state,
    "POST /battle/m1/answer": () => answers.shift(),
    "POST /battle/m1/claim": { awarded: 8, win: true },
  });
  const to = (path: string) => sent.filter((request) => request.path === `/battle/m1/${path}`);
  show(<LiveBattle back={none} />);
  await page.getByPlaceholder("ABCD").fill("XYZW");
  await button("Join").click();
  await button(": 8").click();
  // The state that comes meanwhile leaves the choice alone.
  vi.advanceTimersByTime(1200);
  await expect.poll(() => to("state")).toHaveLength(2);
  await expect.element(button(": 8")).toHaveAttribute("aria-pressed", "true");
  await button("Answer ⚡").click();
  await expect.poll(() => to("answer")).toHaveLength(1);
  await expect.element(button("Answer ⚡")).toHaveAttribute("aria-busy", "false");
  await button("Answer ⚡").click();
  await expect.element(text("❌ Answer: 9")).toBeVisible();
  expect(to("answer").map(({ body }) => body)).toEqual(Array(2).fill({ index: 0, response: "8" }));

  // The network is away when the next question should come.
  state = refuse(503, "Away");
  vi.advanceTimersByTime(1100);
  await expect.poll(() => to("state").length).toBeGreaterThan(2);
  await expect.element(text("❌ Answer: 9")).toBeVisible();
  state = at(1);
  vi.advanceTimersByTime(1200);
  await expect.element(text("0 + 1?")).toBeVisible();
  expect(text("❌ Answer: 9").query()).toBeNull();
  await expect.element(button(": 8")).toHaveAttribute("aria-pressed", "false");

  const finalScores = [{ name: "Amber", score: 60, correct: 5 }];
  state = at(6, { status: "done", result: "win", finalScores });
  vi.advanceTimersByTime(1200);
  await expect.element(text("You win!")).toBeVisible();
  await expect.element(text("+8 Glowbits ⭐ (win bonus!)")).toBeVisible();
  vi.advanceTimersByTime(5000);
  expect(to("claim")).toHaveLength(1);
});
