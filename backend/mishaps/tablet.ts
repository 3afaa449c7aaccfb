import { vi } from "vitest";
import type { LoginReply } from "../../src/core/session.ts";
import type { QueueItem } from "../../src/sw-register/types.ts";
import { DEMO_CHILDREN } from "../core/settings.ts";

/** What still takes something in: a full database often leaves some room beside it. */
export type Room = "all" | "local storage" | "none";

interface Reply {
  status: number;
  record: unknown;
}

const never = new Promise<never>(() => {});
const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/**
 * A tablet that children share, with the app's own queue in one tab after the other. `serve` gives the
 * back-end's reply, or what becomes of a request without one. Needs a clock that the test moves on.
 */
export function makeTablet(serve: (url: string, init: RequestInit) => Promise<Reply>) {
  const queue = new Map<string, QueueItem>();
  let room: Room = "all";
  let tab = 0;

  const storage = (isFull = () => false) => {
    const entries = new Map<string, string>();
    return {
      getItem: (key: string) => entries.get(key) ?? null,
      removeItem: (key: string) => void entries.delete(key),
      setItem(key: string, value: string) {
        if (isFull()) throw new Error("QuotaExceededError");
        entries.set(key, value);
      },
    };
  };
  vi.stubGlobal(
    "localStorage",
    storage(() => room === "none"),
  );

  /** What a tab has asked for is done, also when the tab is closed before it hears of it. */
  const databaseOf = (own: number) => {
    const ask = async <T>(work: () => T) => {
      if (tab !== own) return never;
      const result = work();
      await pause(3);
      return result;
    };
    return {
      readAll: (name: string) => ask(() => (name === "queue" ? [...queue.values()] : [])),
      removeRecord: (_: string, id: string) => ask(() => queue.delete(id)),
      offlineMeta: () => ask(() => undefined),
      putRecord: (_: string, item: QueueItem) =>
        ask(() => {
          if (room !== "all") throw new Error("QuotaExceededError");
          queue.set(item.id, item);
        }),
    };
  };

  const openTab = async () => {
    tab += 1;
    const own = tab;
    // Nothing goes on in the tab that was open before. It sets the clock back as well.
    const now = Date.now();
    vi.clearAllTimers();
    vi.setSystemTime(now);
    vi.resetModules();
    vi.doMock("../../src/sw-register/database.ts", () => databaseOf(own));
    vi.stubGlobal("sessionStorage", storage());
    vi.stubGlobal("window", { dispatchEvent() {} });
    vi.stubGlobal("navigator", {});
    vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
      const { pathname, search } = new URL(address);
      const { status, record } = await serve(pathname + search, init);
      return new Response(JSON.stringify(record), { status });
    });
    const { apiRequest } = await import("../../src/core/api.ts");
    const session = await import("../../src/core/session.ts");
    return { apiRequest, ...session, ...(await import("../../src/sw-register/queue.ts")) };
  };
  let app: Awaited<ReturnType<typeof openTab>>;

  return {
    kid: () => String(app.readKid()?.id),
    room: () => room,
    setRoom(next: Room) {
      room = next;
    },
    async reopen() {
      app = await openTab();
    },
    async signIn(index: number) {
      app.endSession();
      const { kidId, pin } = DEMO_CHILDREN[index]!;
      app.startSession(await app.apiRequest<LoginReply>("POST", "/auth/kid/login", { kidId, pin }));
      app.flushQueue();
    },
    flush: (force: boolean) => app.flushQueue({ force }),
    answer: (question: string) =>
      app.sendAttempt({ question, correct: true, topic: "offline-pack" }),
    /** Whether the child hears that it counts, or that it is saved. */
    log: (title: string) =>
      app.sendDeed("/kid/activity", { type: "reading", title }).then(
        () => true,
        () => false,
      ),
    waiting: () => queue.size,
  };
}
