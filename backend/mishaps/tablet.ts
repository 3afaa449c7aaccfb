import { AsyncLocalStorage } from "node:async_hooks";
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

interface Tab {
  isOpen: boolean;
  session: ReturnType<typeof makeStorage>;
}

const never = new Promise<never>(() => {});
const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

function makeStorage(isFull = () => false) {
  const entries = new Map<string, string>();
  return {
    get length() {
      return entries.size;
    },
    key: (place: number) => [...entries.keys()][place] ?? null,
    getItem: (key: string) => entries.get(key) ?? null,
    removeItem: (key: string) => void entries.delete(key),
    setItem(key: string, value: string) {
      if (isFull()) throw new Error("QuotaExceededError");
      entries.set(key, value);
    },
  };
}

/**
 * A tablet that children share, with the app's own queue in each of its tabs. `serve` gives the back-end's
 * reply, or what becomes of a request without one. Needs a clock that the test moves on.
 */
export function makeTablet(serve: (url: string, init: RequestInit) => Promise<Reply>) {
  const queue = new Map<string, QueueItem>();
  let room: Room = "all";

  /** In which tab something runs. */
  const running = new AsyncLocalStorage<Tab | undefined>();
  const session = () => running.getStore()!.session;
  const { setTimeout: clock } = globalThis;
  vi.stubGlobal("setTimeout", (work: () => void, ms: number) => {
    const tab = running.getStore();
    // Nothing goes on in a tab that was closed.
    return clock(() => {
      if (!tab || tab.isOpen) running.run(tab, work);
    }, ms);
  });
  vi.stubGlobal(
    "localStorage",
    makeStorage(() => room === "none"),
  );
  vi.stubGlobal("sessionStorage", {
    getItem: (key: string) => session().getItem(key),
    removeItem: (key: string) => session().removeItem(key),
    setItem: (key: string, value: string) => session().setItem(key, value),
  });
  vi.stubGlobal("window", { dispatchEvent() {} });
  vi.stubGlobal("navigator", {});
  vi.stubGlobal("fetch", async (address: string, init: RequestInit) => {
    const tab = running.getStore();
    const { pathname, search } = new URL(address);
    const { status, record } = await running.run(undefined, () => serve(pathname + search, init));
    return tab?.isOpen ? new Response(JSON.stringify(record), { status }) : never;
  });

  /** What a tab has asked for is done, also when the tab is closed before it hears of it. */
  const databaseOf = (tab: Tab) => {
    const ask = async <T>(work: () => T) => {
      if (!tab.isOpen) return never;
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

  const load = async (tab: Tab) => {
    vi.resetModules();
    vi.doMock("../../src/sw-register/database.ts", () => databaseOf(tab));
    const { keepDeedsWith, postDone } = await import("../../src/core/progress.ts");
    const queue = await import("../../src/sw-register/queue.ts");
    keepDeedsWith(queue.sendDeed, queue.waitingDeeds);
    const { apiRequest } = await import("../../src/core/api.ts");
    const { recordGame } = await import("../../src/core/gameLevels.ts");
    const session = await import("../../src/core/session.ts");
    return { ...queue, ...session, apiRequest, postDone, recordGame };
  };

  return {
    room: () => room,
    setRoom(next: Room) {
      room = next;
    },
    waiting: () => queue.size,
    async openTab() {
      const tab: Tab = { isOpen: true, session: makeStorage() };
      const here = <T>(work: () => T) => running.run(tab, work);
      const app = await here(() => load(tab));
      return {
        close() {
          tab.isOpen = false;
        },
        kid: () => here(() => String(app.readKid()?.id)),
        signIn: (index: number) =>
          here(async () => {
            app.endSession();
            const { kidId, pin } = DEMO_CHILDREN[index]!;
            const body = { kidId, pin };
            app.startSession(await app.apiRequest<LoginReply>("POST", "/auth/kid/login", body));
            app.flushQueue();
          }),
        flush: (force: boolean) => here(() => app.flushQueue({ force })),
        answer: (question: string) =>
          here(() => app.sendAttempt({ question, correct: true, topic: "offline-pack" })),
        play: (game: string) => here(() => app.recordGame(game, 1, true)),
        /** Whether the child hears that it counts, or that it is saved. */
        log: (title: string) =>
          here(() =>
            app.postDone("/kid/activity", { type: "reading", title }).then(
              () => true,
              () => false,
            ),
          ),
      };
    },
  };
}
