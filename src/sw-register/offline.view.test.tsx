import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { refuse, type SentRequest, serveApi, show } from "../../tests/view.tsx";
import { startSession } from "../core/session.ts";
import { openOfflineDb, readAll, removeRecord, replacePack } from "./database.ts";
import { OfflineBanner } from "./OfflineBanner.tsx";
import { OfflinePracticeCard } from "./OfflinePracticeCard.tsx";
import { resumeSync } from "./offline.ts";
import { downloadOfflinePack, readPack, readPackMeta, skillForLabel } from "./offlinePack.ts";
import { flushQueue, queueOfflineAttempt, sendAttempt, sendDeed } from "./queue.ts";
import { getOfflineStatus, recountOffline, setOfflineStatus } from "./status.ts";
import type { OfflineStatus, QueueItem } from "./types.ts";

const ITEMS = [
  { question: "7 × 8?", options: ["54", "56"], answer: "56", type: "mcq", skill: "Times tables" },
  { question: "Spell the colour of grass.", answer: "green", type: "fill", skill: "Spelling" },
  { question: "Is 9 odd?", options: ["True", "False"], answer: "True", type: "binary" },
];
const CATALOG = {
  subjects: [
    {
      subject: "maths",
      strands: [
        {
          strand: "Number",
          skills: [
            { id: "tables", label: " Times tables ", year: 4 },
            { id: "twice-1", label: "Twice", year: 4 },
            { id: "twice-2", label: "Twice", year: 5 },
          ],
        },
      ],
    },
  ],
};

function setNetwork(online: boolean): void {
  vi.spyOn(navigator, "onLine", "get").mockReturnValue(online);
  window.dispatchEvent(new Event(online ? "online" : "offline"));
}

beforeEach(async () => {
  serveApi({});
  startSession({ token: "t1", kid: { id: "amber" } });
  await recountOffline();
});

afterEach(async () => {
  vi.restoreAllMocks();
  // What is still on its way would come into the next test.
  await flushQueue();
  for (const { id } of await readAll<QueueItem>("queue")) await removeRecord("queue", id);
  await replacePack([], {});
  await recountOffline();
});

test("a child practises without a network, and what they did arrives afterwards", async () => {
  const sent = serveApi({
    "GET /kid/offline-pack": { items: ITEMS, subject: null, year: 5 },
    "GET /catalog": CATALOG,
    "POST /study/attempt": {},
    "POST /kid/learn-complete": {},
  });
  show(
    <>
      <OfflineBanner />
      <OfflinePracticeCard />
    </>,
  );
  await page.getByRole("button", { name: "Save for offline" }).click();
  await expect.element(page.getByText("Saved 3 questions")).toBeVisible();
  setNetwork(false);
  await page.getByRole("button", { name: "Practise offline (3)" }).click();
  await page.getByRole("button", { name: "54" }).click();
  await expect.element(page.getByText("The answer is 56")).toBeVisible();
  await page.getByRole("button", { name: "Next →" }).click();
  await page.getByRole("button", { name: "Reveal answer" }).click();
  await page.getByRole("button", { name: "I got it right" }).click();
  await page.getByRole("button", { name: "True" }).click();
  await page.getByRole("button", { name: "Next →" }).click();
  await expect.element(page.getByText("2/3")).toBeVisible();
  await page.getByRole("button", { name: "Done" }).click();
  await expect.element(page.getByText("You're offline — 4 answers saved")).toBeVisible();
  expect(sent.filter(({ method }) => method === "POST")).toEqual([]);

  setNetwork(true);
  await flushQueue();
  const posts = sent.filter(({ method }) => method === "POST");
  expect(posts.map(({ body }) => [body.topic, body.correct, body.answerGiven])).toEqual([
    ["tables", false, "54"],
    ["offline-pack", true, "self:right"],
    ["offline-pack", true, "True"],
    [undefined, undefined, undefined],
  ]);
  expect(posts[0]?.headers["Idempotency-Key"]).toBe(posts[0]?.body.attemptId);
  expect(posts[3]?.body).toMatchObject({ kind: "game", once: true });
  await expect.element(page.getByRole("status").first()).not.toHaveTextContent("offline");
  expect(getOfflineStatus()).toMatchObject({ queued: 0, syncing: false, lastError: null });
});

test("the second of two quick taps is not for the question that follows", async () => {
  await replacePack(
    ITEMS.map((item, n) => ({ id: String(n), n, ...item })),
    {},
  );
  show(<OfflinePracticeCard />);
  const tapTwice = async (name: string) => {
    const { x, y } = page.getByRole("button", { name }).element().getBoundingClientRect();
    for (const detail of [1, 2]) {
      // Whatever lies there by then.
      const target = document.elementFromPoint(x + 20, y + 20);
      target?.dispatchEvent(new MouseEvent("click", { bubbles: true, detail }));
      await new Promise((done) => setTimeout(done, 60));
    }
  };
  await page.getByRole("button", { name: "Practise offline (3)" }).click();
  await page.getByRole("button", { name: "56" }).click();
  await tapTwice("Next →");
  await expect.element(page.getByText("2/3")).toBeVisible();
  await tapTwice("Reveal answer");
  await expect.element(page.getByText("Answer: green")).toBeVisible();
  await tapTwice("Not this time");
  await expect.element(page.getByText("Is 9 odd?")).toBeVisible();
  expect(page.getByRole("status").element()).toHaveTextContent(/^$/);
});

test("answers that another tab has sent no longer wait here", async () => {
  serveApi({ "POST /study/attempt": refuse(503, "Busy") });
  await queueOfflineAttempt({ question: "1 + 1?", correct: true });
  show(<OfflineBanner />);
  await expect.element(page.getByText("1 answer waiting to send (retrying)")).toBeVisible();
  for (const { id } of await readAll<QueueItem>("queue")) await removeRecord("queue", id);
  resumeSync();
  await expect.element(page.getByRole("status")).not.toBeInTheDocument();
});

test("a pack that cannot be had whole leaves the old one as it was", async () => {
  const replies = [{ items: ITEMS }, {}, refuse(500, "Oops"), { items: [ITEMS[0], { id: {} }] }];
  serveApi({ "GET /kid/offline-pack": () => replies.shift(), "GET /catalog": CATALOG });
  await downloadOfflinePack();
  for (const _ of [1, 2, 3]) await expect(downloadOfflinePack()).rejects.toThrow();
  expect((await readPack()).map(({ question }) => question)).toEqual(
    ITEMS.map(({ question }) => question),
  );
  expect(await skillForLabel("Times tables")).toEqual({ topic: "tables", subject: "maths" });
  for (const label of ["Twice", "constructor", undefined]) {
    expect(await skillForLabel(label)).toEqual({ topic: "offline-pack", subject: null });
  }
});

test("the pack of an older version is taken over", async () => {
  localStorage.setItem("offline_pack", JSON.stringify({ items: ITEMS }));
  show(<OfflinePracticeCard />);
  await expect.element(page.getByRole("button", { name: "Practise offline (3)" })).toBeVisible();
  expect((await readPack()).map(({ id }) => id)).toEqual(["legacy-0", "legacy-1", "legacy-2"]);
});

test("a connection that the phone has cut is opened again", async () => {
  (await openOfflineDb()).close();
  setNetwork(false);
  await queueOfflineAttempt({ question: "x".repeat(200), correct: true });
  const body = { answerGiven: "correct", questionText: "x".repeat(180) };
  expect(await readAll("queue")).toMatchObject([{ kid: "amber", body }]);
});

test("an answer from a game is kept until it has arrived, and moves no page", async () => {
  let arrive = () => {};
  const line = new Promise<void>((done) => {
    arrive = done;
  });
  const replies = [refuse(503, "Busy"), refuse(503, "Busy"), {}];
  const sent = serveApi({ "POST /study/attempt": () => line.then(() => replies.shift()) });
  show(<OfflineBanner />);
  const answer = sendAttempt({ question: "1 + 1?", correct: true });
  await expect.poll(() => readAll("queue")).toHaveLength(1);
  await recountOffline();
  expect(getOfflineStatus()).toMatchObject({ queued: 0, syncing: false });
  arrive();
  await answer;
  await expect.element(page.getByText("1 answer waiting to send")).toBeVisible();
  await flushQueue();
  await flushQueue({ force: true });
  expect(await readAll("queue")).toEqual([]);
  expect(new Set(sent.map(({ headers }) => headers["Idempotency-Key"])).size).toBe(1);
});

test("a child hears the truth about what a full device cannot keep, and it goes out all the same", async () => {
  vi.spyOn(IDBObjectStore.prototype, "put").mockImplementation(() => {
    throw new DOMException("Full", "QuotaExceededError");
  });
  let isLost = true;
  const sent = serveApi({ "POST /kid/timer": () => (isLost ? refuse(503, "Busy") : {}) });
  // Beside the database there is room.
  expect(await sendDeed("/kid/timer", { minutes: 1 })).toBeNull();
  const { setItem } = Storage.prototype;
  vi.spyOn(Storage.prototype, "setItem").mockImplementation(function (this: Storage, ...entry) {
    if (this === localStorage) throw new DOMException("Full", "QuotaExceededError");
    setItem.apply(this, entry);
  });
  await expect(sendDeed("/kid/timer", { minutes: 2 })).rejects.toThrow("This device is full.");
  await flushQueue();
  expect(getOfflineStatus()).toMatchObject({ queued: 2 });
  expect(getOfflineStatus().unkept).toBeGreaterThan(0);
  isLost = false;
  sent.length = 0;
  await flushQueue({ force: true });
  expect(sent.map(({ body }) => body.minutes)).toEqual([1, 2]);
  expect(getOfflineStatus().queued).toBe(0);
});

test("the end of a game does not overtake the answers that it is judged by", async () => {
  let isLost = true;
  const sent = serveApi({
    "POST /study/attempt": () => (isLost ? refuse(503, "Busy") : {}),
    "POST /siege/battle": { won: true },
  });
  await sendAttempt({ question: "1 + 1?", correct: true });
  // Its second try has failed as well: the next one would come a minute later.
  await flushQueue();
  isLost = false;
  expect(await sendDeed("/siege/battle", {})).toEqual({ won: true });
  expect(sent.slice(-2).map(({ path }) => path)).toEqual(["/study/attempt", "/siege/battle"]);
  expect(await readAll("queue")).toEqual([]);
});

test("what fails while others are being sent goes out right after them, and its screen hears of it", async () => {
  let arrive = () => {};
  const line = new Promise<void>((done) => {
    arrive = done;
  });
  const replies = [refuse(503, "Busy"), { won: true }];
  serveApi({ "POST /study/attempt": () => line, "POST /siege/battle": () => replies.shift() });
  await queueOfflineAttempt({ question: "1 + 1?", correct: true });
  const hear = vi.fn();
  // Otherwise the battle would wait for the answer.
  setOfflineStatus({ queued: 0 });
  expect(await sendDeed("/siege/battle", {}, hear)).toBeNull();
  expect(hear).not.toHaveBeenCalled();
  arrive();
  await expect.poll(() => readAll("queue")).toEqual([]);
  expect(hear.mock.calls).toEqual([[{ won: true }]]);
});

test("another child's answers wait for them, without a word to anybody else", async () => {
  const sent = serveApi({ "POST /study/attempt": refuse(401, "Please sign in again") });
  await queueOfflineAttempt({ question: "1 + 1?", correct: true });
  await flushQueue();
  show(<OfflineBanner />);
  await expect.element(page.getByText("1 answer waiting to send (log in to finish")).toBeVisible();
  startSession({ token: "t2", kid: { id: "milo" } });
  await vi.waitFor(() => expect(getOfflineStatus().queued).toBe(0));
  const flashes = vi.fn();
  window.addEventListener("zq-offline", (event) => {
    if ((event as CustomEvent<OfflineStatus>).detail.syncing) flashes();
  });
  await flushQueue({ force: true });
  expect(flashes).not.toHaveBeenCalled();
  expect(sent).toHaveLength(1);
  expect(await readAll("queue")).toHaveLength(1);
});

const CALM = { online: true, queued: 0, unkept: 0, syncing: false, lastError: null };
const BANNERS: [string, Partial<OfflineStatus>][] = [
  ["You're offline — 1 answer saved on this device.", { online: false, queued: 1 }],
  ["Keep Glowbits open, or 1 answer will be lost.", { online: false, queued: 2, unkept: 1 }],
  ["You're offline. You can still practise", { online: false, lastSync: Date.now() }],
  ["Sending your work… 5 left", { queued: 5, syncing: true }],
  ["3 answers waiting to send.", { queued: 3 }],
  ["3 answers waiting to send (retrying).", { queued: 3, lastError: "network" }],
];

test.each(BANNERS)("the banner says: %s", async (text, fields) => {
  show(<OfflineBanner />);
  vi.spyOn(navigator, "onLine", "get").mockReturnValue(fields.online ?? true);
  setOfflineStatus({ ...CALM, ...fields });
  await expect.element(page.getByRole("status")).toHaveTextContent(text);
});

test("without a network each child has their own questions", async () => {
  const signIn = (id: string, yearGroup: number) => {
    const items = [{ question: `A question of Year ${yearGroup}`, answer: 1 }];
    serveApi({ "GET /kid/offline-pack": { items, year: yearGroup }, "GET /catalog": CATALOG });
    startSession({ token: id, kid: { id, yearGroup } });
  };
  const questions = async () => (await readPack()).map(({ question }) => question);
  // What an older version has left is for a child of its year.
  const old = [{ id: "old", n: 0, question: "An old one of Year 5", answer: 1 }];
  await replacePack(old, { packMeta: { subject: null, year: 5, count: 1 } });
  signIn("milo", 0);
  expect(await questions()).toEqual([]);
  signIn("amber", 5);
  expect(await questions()).toEqual(["An old one of Year 5"]);
  await downloadOfflinePack();
  signIn("milo", 0);
  expect(await questions()).toEqual([]);
  await downloadOfflinePack();
  expect(await questions()).toEqual(["A question of Year 0"]);
  signIn("amber", 5);
  expect(await questions()).toEqual(["A question of Year 5"]);
  expect((await readPackMeta()).year).toBe(5);
});

test("a round of facts and a lesson's reward reach the back-end after the tunnel, once each", async () => {
  let fate = "tunnel";
  const answered = (request: SentRequest) => {
    keys.push([request.path, request.headers["Idempotency-Key"]]);
    if (fate !== "fine") throw new TypeError("Failed to fetch");
    return { awarded: 4 };
  };
  const keys: unknown[][] = [];
  serveApi({ "POST /kid/fluency/record": answered, "POST /kid/lesson-complete": answered });
  expect(await sendDeed("/kid/fluency/record", { facts: [] })).toBeNull();
  expect(await sendDeed("/kid/lesson-complete", { macroId: "sums" })).toBeNull();
  fate = "fine";
  await flushQueue({ force: true });
  await flushQueue({ force: true });
  const [facts, lesson] = ["/kid/fluency/record", "/kid/lesson-complete"].map((path) =>
    keys.filter(([to]) => to === path).map(([, key]) => key),
  );
  // The first try and its repetitions go out under one key.
  expect([new Set(facts).size, new Set(lesson).size]).toEqual([1, 1]);
  expect(await readAll("queue")).toEqual([]);
});
