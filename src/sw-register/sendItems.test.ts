import fc from "fast-check";
import { expect, test } from "vitest";
import { ApiError } from "../core/api.ts";
import { classifyFailure, mayBeSentBy, planPass, retryDelay, sendItems } from "./sendItems.ts";
import type { QueueItem } from "./types.ts";

const MINUTE = 60_000;
const CHILDREN = ["amber", "milo"];

function item(id: string, fields: Partial<QueueItem> = {}): QueueItem {
  const body = { kind: "game", ref: id };
  return {
    id,
    kind: "complete",
    createdAt: 0,
    tries: 0,
    nextAt: 0,
    lastError: null,
    body,
    ...fields,
  };
}

/** What a request can meet. "…, stored" means that the back-end had counted the answer before. */
const FATES = {
  fine: { counted: true },
  "no network": { counted: false, error: new TypeError("Failed to fetch") },
  "reply lost, stored": { counted: true, error: new TypeError("Failed to fetch") },
  "signed out": { counted: false, error: new ApiError("Please sign in again", 401) },
  "too many": { counted: false, error: new ApiError("Slow down", 429) },
  "server down": { counted: false, error: new ApiError("HTTP 503", 503) },
  "gateway gave up, stored": { counted: true, error: new ApiError("HTTP 504", 504) },
} as const;
type Fate = keyof typeof FATES;

/** A device with tabs that share one store, and a back-end that remembers the keys it has seen. */
function world(scheduler: fc.Scheduler, fates: Fate[]) {
  const stored = new Map<string, QueueItem>();
  const answers: { id: string; kid: string }[] = [];
  const counted: { id: string; kid: string }[] = [];
  const seen = new Set<string>();
  let now = 0;

  const newTab = (kid: string) => ({ kid, closed: false, busy: false });
  const tabs = CHILDREN.map(newTab);
  type Tab = ReturnType<typeof newTab>;

  /** Something else may happen first; for a closed tab nothing happens any more. */
  async function turn(tab: Tab) {
    await scheduler.schedule(Promise.resolve());
    if (tab.closed) await new Promise(() => {});
  }

  async function flush(tab: Tab, force: boolean) {
    if (tab.busy) return;
    tab.busy = true;
    const { kid } = tab;
    await turn(tab);
    const { due } = planPass([...stored.values()], { kid, force, now });
    await sendItems(due, {
      now: () => now,
      stillSignedIn: () => tab.kid === kid,
      store: {
        put: async (kept) => {
          await turn(tab);
          stored.set(kept.id, kept);
        },
        remove: async (id) => {
          await turn(tab);
          stored.delete(id);
        },
      },
      send: async ({ id }) => {
        const sender = tab.kid;
        await scheduler.schedule(Promise.resolve());
        const key = `${sender} ${id}`;
        const fate = FATES[fates.shift() ?? "fine"];
        const repeated = seen.has(key);
        if (fate.counted && !repeated) {
          seen.add(key);
          counted.push({ id, kid: sender });
        }
        await turn(tab);
        if ("error" in fate) throw fate.error;
        if (repeated) throw new ApiError("This was received before", 409);
      },
    });
    tab.busy = false;
  }

  return {
    answers,
    counted,
    stored,
    flush: (n: number, force: boolean) => void flush(tabs[n]!, force),
    answer(n: number) {
      const { kid } = tabs[n]!;
      const id = `answer ${answers.length}`;
      now += 1;
      answers.push({ id, kid });
      stored.set(id, item(id, { kid, createdAt: now }));
    },
    signIn(n: number, kid: string) {
      tabs[n]!.kid = kid;
    },
    reopen(n: number) {
      tabs[n]!.closed = true;
      tabs[n] = newTab(tabs[n]!.kid);
    },
    wait(minutes: number) {
      now += minutes * MINUTE;
    },
  };
}

const tab = fc.nat(1);
const event = fc.oneof(
  {
    weight: 4,
    arbitrary: fc.record({
      do: fc.constant("answer" as const),
      tab,
      times: fc.integer({ min: 1, max: 4 }),
    }),
  },
  {
    weight: 4,
    arbitrary: fc.record({ do: fc.constant("flush" as const), tab, force: fc.boolean() }),
  },
  fc.record({ do: fc.constant("reopen" as const), tab }),
  {
    weight: 2,
    arbitrary: fc.record({
      do: fc.constant("signIn" as const),
      tab,
      kid: fc.constantFrom(...CHILDREN),
    }),
  },
  fc.record({ do: fc.constant("wait" as const), minutes: fc.nat(40) }),
);
/** An event, and how much of what is under way happens before the next one. */
const events = fc.array(fc.tuple(event, fc.nat(6)), { maxLength: 60, size: "max" });

test("whatever fails in between, every answer counts once, for the child who gave it", async () => {
  await fc.assert(
    fc.asyncProperty(
      fc.scheduler(),
      events,
      fc.array(fc.constantFrom(...(Object.keys(FATES) as Fate[])), { maxLength: 40, size: "max" }),
      async (scheduler, story, fates) => {
        const device = world(scheduler, fates);
        for (const [step, turns] of story) {
          for (let n = 0; step.do === "answer" && n < step.times; n++) device.answer(step.tab);
          if (step.do === "flush") device.flush(step.tab, step.force);
          if (step.do === "reopen") device.reopen(step.tab);
          if (step.do === "signIn") device.signIn(step.tab, step.kid);
          if (step.do === "wait") device.wait(step.minutes);
          for (let n = 0; n < turns && scheduler.count() > 0; n++) await scheduler.waitNext(1);
        }
        await scheduler.waitIdle();
        fates.length = 0;
        for (const kid of CHILDREN) {
          device.signIn(0, kid);
          device.flush(0, true);
          await scheduler.waitIdle();
        }
        const byId = (list: { id: string }[]) => list.toSorted((a, b) => (a.id < b.id ? -1 : 1));
        expect(byId(device.counted)).toEqual(byId(device.answers));
        expect([...device.stored.keys()]).toEqual([]);
      },
    ),
    { numRuns: 500 },
  );
});

test.each([
  [{ kid: "amber", region: "uk" }, true],
  [{ kid: "milo", region: "uk" }, false],
  [{ kid: "amber", region: "us" }, false],
  // Older versions noted no region, and then no child.
  [{ kid: "amber" }, true],
  [{}, true],
])("what %o has done may be sent by Amber in the UK: %s", (owner, mayBe) => {
  expect(mayBeSentBy(owner, { kid: "amber", region: "uk" })).toBe(mayBe);
});

test("a failure ends the pass; the next one goes round the item until its time has come", async () => {
  const stored = new Map(["a", "b", "c"].map((id, n) => [id, item(id, { createdAt: 9 + n })]));
  const pass = async (now: number, force: boolean, failing: string) => {
    const tried: string[] = [];
    const { due, held } = planPass([...stored.values()].reverse(), { kid: "x", force, now });
    const result = await sendItems(due, {
      now: () => now,
      stillSignedIn: () => true,
      store: {
        put: async (kept) => stored.set(kept.id, kept),
        remove: async (id) => stored.delete(id),
      },
      send: async ({ id }) => {
        tried.push(id);
        if (id === failing) throw new ApiError("HTTP 500", 500);
      },
    });
    return { tried, held, ...result };
  };
  expect(await pass(0, false, "a")).toEqual({
    tried: ["a"],
    held: 0,
    sent: 0,
    failure: "server-500",
  });
  expect(stored.get("a")).toMatchObject({ tries: 1, nextAt: MINUTE, lastError: "server-500" });
  expect(await pass(MINUTE - 1, false, "a")).toMatchObject({ tried: ["b", "c"], held: 1, sent: 2 });
  expect(await pass(MINUTE - 1, true, "")).toMatchObject({ tried: ["a"], sent: 1 });
  expect(stored.size).toBe(0);
});

test("what the line has lost goes out again in seconds; a line that is dead is asked less and less", async () => {
  let kept = item("a", {});
  const waits: number[] = [];
  for (let tries = 1; tries <= 5; tries++) {
    await sendItems([kept], {
      now: () => 0,
      stillSignedIn: () => true,
      store: { put: async (next) => (kept = next), remove: async () => {} },
      send: () => Promise.reject(new TypeError("Failed to fetch")),
    });
    waits.push(kept.nextAt / 1000);
  }
  expect(waits).toEqual([5, 5, 5, 60, 120]);
});

test.each([
  [undefined, true, "network"],
  [408, true, "network"],
  [409, false, "already-done"],
  [401, true, "auth"],
  [403, true, "auth"],
  [429, true, "rate-limited"],
  [503, true, "server-503"],
  [404, false, "rejected-404"],
])("status %s: kept %s, as %s", (status, keep, why) => {
  expect(classifyFailure(status ? new ApiError("", status) : new TypeError())).toEqual({
    keep,
    why,
  });
});

test("waits grow from one minute to half an hour, and a wrong clock cannot make them longer", () => {
  expect([0, 1, 2, 5, 6, 99].map((tries) => retryDelay(tries) / MINUTE)).toEqual([
    1, 1, 2, 16, 30, 30,
  ]);
  const items = [item("a", { nextAt: 40 * MINUTE })];
  expect(planPass(items, { kid: "x", force: false, now: 0 }).due).toHaveLength(1);
  expect(planPass(items, { kid: "x", force: false, now: 15 * MINUTE }).due).toHaveLength(0);
});
