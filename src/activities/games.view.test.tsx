import { afterEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { refuse, type SentRequest, serveApi, show, unmountAll } from "../../tests/view.tsx";
import { startSession } from "../core/session.ts";
import { QuestWorld } from "./quest/QuestWorld.tsx";
import { QuizBattle } from "./quizBattle/QuizBattle.tsx";
import { Sprint } from "./sprint/Sprint.tsx";
import { SurvivalMode } from "./survival/SurvivalMode.tsx";
import { TablesBattle } from "./tablesBattle/TablesBattle.tsx";

const none = () => {};
const button = (name: string | RegExp) => page.getByRole("button", { name });
const text = (words: string | RegExp) => page.getByText(words);

const skills = ["Adding", "Subtracting"].map((label) => ({ id: label, label, year: 3 }));
const CATALOG = { region: "uk", subjects: [{ subject: "maths", strands: [{ skills }] }] };

type Replies = Parameters<typeof serveApi>[0];

/** A back-end that asks for one sum after another: the answer to the first is 1, to the second 2. */
function serveSums(replies: Replies = {}) {
  let served = 0;
  return serveApi({
    "GET /catalog": CATALOG,
    "POST /practice/next": () => {
      served += 1;
      const options = ["0", String(served)];
      const question = { type: "mcq", question: `0 + ${served}?`, options };
      return { practiceId: String(served), question };
    },
    "POST /practice/grade": ({ body }: SentRequest) => ({
      correct: body.response === body.practiceId,
      answer: body.practiceId,
      awarded: 1,
    }),
    ...replies,
  });
}

const to = (sent: SentRequest[], path: string) =>
  sent.filter((request) => request.method === "POST" && request.path === path);

async function answer(n: number, isRight: boolean, words: string | RegExp) {
  await expect.element(text(`0 + ${n}?`)).toBeVisible();
  await button(isRight ? `: ${n}` : ": 0").click();
  await button(words).click();
}

/** Signs a child in: every one has a curriculum and best scores of their own. */
const signIn = (id: string) => startSession({ token: id, kid: { id, yearGroup: 3 } });

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  signIn("nobody");
});

test("while the next question is on its way the old card does nothing, and the new one is empty", async () => {
  let give = (_: unknown) => {};
  const items = [1, 2].map((n) => ({
    practiceId: String(n),
    question: { type: "mcq", question: `0 + ${n}?`, options: ["0", String(n)] },
  }));
  const sent = serveSums({
    "POST /practice/next": () =>
      items.length > 1
        ? items.shift()
        : new Promise((resolve) => {
            give = resolve;
          }),
  });
  show(<Sprint back={none} year={3} />);
  await button("Start sprint →").click();
  await answer(1, true, "Go! →");
  await expect.element(text(/· 1✓/)).toBeVisible();
  await expect.element(button(": 1")).toHaveAttribute("aria-pressed", "false");
  await button(": 1").click();
  await button("Go! →").click();
  give(items[0]);
  await expect.element(text("0 + 2?")).toBeVisible();
  await expect.element(button(": 0")).toHaveAttribute("aria-pressed", "false");
  expect(to(sent, "/practice/grade")).toHaveLength(1);
});

test("a lost question ends no sprint; its end sends the score and explains the mistakes", async () => {
  vi.useFakeTimers({ toFake: ["Date", "setInterval", "clearInterval"] });
  let isLost = false;
  let n = 0;
  const sent = serveSums({
    "GET /kid/activity-level/sprint": { best: 7 },
    "POST /practice/next": () => {
      if (isLost) return refuse(503, "Away");
      n += 1;
      const question = { type: "mcq", question: `0 + ${n}?`, options: ["0", String(n)] };
      return { practiceId: String(n), question };
    },
  });
  show(<Sprint back={none} year={3} />);
  await expect.element(text("🥋 Yellow belt · best 7")).toBeVisible();
  await button("Start sprint →").click();
  await answer(1, true, "Go! →");
  await expect.element(text("0 + 2?")).toBeVisible();
  isLost = true;
  await answer(2, false, "Go! →");
  await expect.element(text("Couldn't load a question — try again.")).toBeVisible();
  isLost = false;
  await button("Try again").click();
  await answer(3, true, "Go! →");
  await expect.element(text(/· 2✓/)).toBeVisible();
  vi.advanceTimersByTime(61_000);
  await expect.element(text("correct in 60s · +2⭐")).toBeVisible();
  await expect.element(text("Personal best: 7")).toBeVisible();
  await expect.element(text(/1 to look at/)).toBeVisible();
  await expect.element(text("Your answer: 0 · Correct: 2")).toBeVisible();
  await expect
    .poll(() => to(sent, "/kid/activity-level/sprint").map(({ body }) => body))
    .toEqual([{ score: 2 }]);
});

test("in a quiz battle the wait for the verdict counts, and a lost one can be sent again", async () => {
  vi.spyOn(Math, "random").mockReturnValue(0.99);
  vi.useFakeTimers({ toFake: ["Date"] });
  const verdicts = [
    refuse(500, "Not graded"),
    () => {
      vi.setSystemTime(Date.now() + 4500);
      return { correct: true };
    },
  ];
  const sent = serveSums({
    "POST /practice/grade": () => {
      const next = verdicts.length > 0 ? verdicts.shift() : { correct: false };
      return typeof next === "function" ? next() : next;
    },
  });
  show(<QuizBattle back={none} year={3} />);
  await button("Start battle →").click();
  await answer(1, true, "Lock in answer →");
  await expect.element(page.getByRole("alert")).toHaveTextContent("Not graded");
  await button("Lock in answer →").click();
  await expect.element(text("✅ +13 points!")).toBeVisible();
  for (let n = 2; n <= 7; n++) {
    await button("Next question →").click();
    await expect.element(text(`0 + ${n}?`)).toBeVisible();
    await button("Lock in answer →").click();
    await expect.element(text("❌ No points this round")).toBeVisible();
  }
  await button("See results →").click();
  await expect.element(text("You came 1st!")).toBeVisible();
  expect(to(sent, "/practice/grade").at(-1)?.body).toEqual({ practiceId: "7", response: null });
});

test("three mistakes end a climb, and every child has a best of their own", async () => {
  serveSums();
  signIn("amber");
  show(<SurvivalMode back={none} year={3} />);
  await button("Start →").click();
  for (const [i, sign] of [..."+-+--"].entries()) await answer(i + 1, sign === "+", "Answer →");
  await expect.element(text("You reached round 3")).toBeVisible();
  await expect.element(text("15 points · 🎉 new best!")).toBeVisible();
  unmountAll();
  signIn("milo");
  show(<SurvivalMode back={none} year={3} />);
  await expect.element(button("Start →")).toBeVisible();
  expect(text(/Best:/).query()).toBeNull();
  unmountAll();
  signIn("amber");
  show(<SurvivalMode back={none} year={3} />);
  await expect.element(text("🏔️ Best: 15 points")).toBeVisible();
});

test("a tables battle takes digits only, counts an empty answer as wrong, and ends once", async () => {
  vi.useFakeTimers({
    toFake: ["Date", "setInterval", "clearInterval"],
  });
  const sent = serveApi({ "POST /kid/learn-attempt": {}, "POST /kid/learn-complete": {} });
  show(<TablesBattle back={none} />);
  await button("Start the battle →").click();
  const box = page.getByRole("textbox");
  await expect.element(box).toHaveFocus();
  const topics: string[] = [];
  for (let i = 0; i < 3; i++) {
    const [a = 0, b = 0] = (box.element().ariaLabel ?? "").split(" × ").map(Number);
    topics.push(`${a}× table`);
    await userEvent.keyboard(i === 1 ? "{Enter}" : `x${a * b}{Enter}`);
    await expect.element(box).toHaveValue("");
  }
  await expect.element(text(/· 2✓/)).toBeVisible();
  vi.advanceTimersByTime(70_000);
  await expect.element(text("🏆 New personal best!")).toBeVisible();
  vi.advanceTimersByTime(70_000);
  await expect
    .poll(() => sent.map(({ body }) => body))
    .toEqual([
      {
        subject: "Times tables",
        items: topics.map((topic, i) => ({ topic, correct: i !== 1 })),
      },
      { kind: "game" },
    ]);
});

test("a cleared stage is sent when its result appears, and opens the next one without a reply, too", async () => {
  const sent = serveSums({
    "GET /kid/quest": { cleared: {} },
    "POST /kid/quest/clear": refuse(503, "Away"),
  });
  signIn("amber");
  show(<QuestWorld back={none} year={3} />);
  await expect.element(button("Number Kingdom: Locked").first()).toBeDisabled();
  await button("Number Kingdom: Stage 1").click();
  for (let n = 1; n <= 5; n++) {
    await expect.element(text(`0 + ${n}?`)).toBeVisible();
    await expect.element(button("Check ✓")).toHaveAttribute("aria-disabled", "true");
    await answer(n, n < 5, "Check ✓");
    if (n === 5) await expect.element(text("Correct answer: 5")).toBeVisible();
    await button(n < 5 ? "Next →" : "See result →").click();
  }
  await expect.element(text("Stage 1 cleared!")).toBeVisible();
  const clears = () => to(sent, "/kid/quest/clear").map(({ body }) => body);
  const clear = { stageKey: "numbers:0", stars: 2 };
  await expect.poll(clears).toEqual([clear]);
  await button("Back to map →").click();
  await expect.element(button("Number Kingdom: Stage 2")).toBeEnabled();
  expect(clears()).toEqual([clear]);
  unmountAll();
  show(<QuestWorld back={none} year={3} />);
  await expect.element(text("1/5 stages cleared · 2⭐")).toBeVisible();
});
