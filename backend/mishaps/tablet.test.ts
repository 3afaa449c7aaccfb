import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, expect, test, vi } from "vitest";
import { pick, randInt, seededRandom } from "../../src/core/random.ts";
import { logOf } from "../learner/activityLog.ts";
import { dayOf, diary } from "../learner/days.ts";
import { levelOf } from "../learner/gameLevels.ts";
import { attempts } from "../routes/offline.ts";
import { drawFate, startFailingBackEnd } from "./failingBackEnd.ts";
import { makeTablet, type Room } from "./tablet.ts";

/** For a longer run: MISHAP_STEPS=10000 MISHAP_SEED=5 npx vitest run --project unit backend/mishaps */
const STEPS = Number(process.env.MISHAP_STEPS ?? 2000);
const SEED = Number(process.env.MISHAP_SEED ?? 1);
/** After so many steps every child comes back to a good network. */
const ROUND = 40;
const HOUR = 3_600_000;

type Tab = Awaited<ReturnType<ReturnType<typeof makeTablet>["openTab"]>>;

const folder = mkdtempSync(join(tmpdir(), "tablet-"));
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  rmSync(folder, { recursive: true, force: true });
});

const KINDS = ["Answer", "Answer", "Book", "Game"] as const;

interface Finished {
  what: string;
  kid: string;
  day: string;
  kind: (typeof KINDS)[number];
  /** It was called saved, or the device had room for it. */
  isKept: boolean;
}

test(`${STEPS} steps of children who share a tablet and its two tabs: what is saved counts once, for its child and its day`, async () => {
  vi.spyOn(console, "error").mockReturnValue();
  vi.useFakeTimers({
    now: Date.UTC(2026, 5, 10, 15),
    toFake: ["Date", "setTimeout", "clearTimeout"],
  });
  const random = seededRandom(SEED);
  const clock = {
    get now() {
      return Date.now();
    },
  };
  const backEnd = startFailingBackEnd(folder, clock, random);
  let isCalm = true;
  let turn: Promise<Awaited<ReturnType<typeof backEnd.handle>> | null> = Promise.resolve(null);
  const tablet = makeTablet(async (url, { method, headers, body }) => {
    const request = { method, url, headers, body } as Parameters<typeof backEnd.handle>[0];
    const fate = isCalm ? "fine" : random() < 0.3 ? "request lost" : drawFate(random);
    const handle = () => (fate === "request lost" ? null : backEnd.handle(request, fate));
    // One after the other: a killed back-end must forget no request but its own.
    turn = turn.then(handle);
    const reply = await turn;
    if (reply && ["fine", "disk full"].includes(fate)) return reply;
    // Some networks say that they have lost it, others nothing at all.
    if (random() < 0.5) throw new TypeError("Failed to fetch");
    return new Promise(() => {});
  });
  const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);

  let finished: Finished[] = [];
  let count = 0;
  const answered: Record<string, number> = {};
  const finish = (tab: Tab) => {
    const kind = pick(KINDS, random);
    const one: Finished = {
      what: `${kind} ${++count}`,
      kid: tab.kid(),
      day: dayOf({}, Date.now()),
      kind,
      isKept: tablet.room() === "all",
    };
    finished.push(one);
    if (kind === "Answer") tab.answer(one.what);
    else if (kind === "Game") tab.play(one.what);
    else
      tab.log(one.what).then((isSaved) => {
        one.isKept ||= isSaved;
      });
  };

  /** Whom something was credited to, and for which day. */
  const creditsFor = ({ what, kind, day }: Finished) =>
    Object.values(backEnd.children()).flatMap((child) => {
      const own = `${child.id} ${day}`;
      if (kind === "Answer")
        return attempts(child).flatMap(({ question }) => (question === what ? own : []));
      if (kind === "Game") return Array<string>(levelOf(child, what).plays).fill(own);
      return logOf(child).flatMap(({ title, at }) =>
        title === what ? `${child.id} ${dayOf(child, at)}` : [],
      );
    });

  const tabs: Tab[] = [];
  for (const place of [0, 1]) {
    tabs[place] = await tablet.openTab();
    await tabs[place].signIn(place);
  }
  for (let step = 1; step <= STEPS; step++) {
    isCalm = false;
    const dice = random();
    const place = randInt(0, 1, random);
    const tab = tabs[place]!;
    if (dice < 0.6) finish(tab);
    else if (dice < 0.7)
      tablet.setRoom(pick<Room>(["all", "all", "local storage", "none"], random));
    else if (dice < 0.8) tab.flush(dice < 0.75);
    else {
      if (dice < 0.9) {
        tab.close();
        tabs[place] = await tablet.openTab();
      }
      isCalm = true;
      await tabs[place]!.signIn(randInt(0, 2, random));
      isCalm = false;
    }
    await wait(random() < 0.05 ? randInt(1, 12, random) * HOUR : randInt(0, 8000, random));
    if (step % ROUND > 0) continue;

    isCalm = true;
    tablet.setRoom("all");
    await wait(60_000);
    for (const child of [0, 1, 2]) {
      for (const tab of tabs) {
        await tab.signIn(child);
        await wait(1000);
        tab.flush(true);
        await wait(1000);
      }
    }
    for (const one of finished) {
      const credits = creditsFor(one);
      if (credits.length > 0 || one.isKept)
        expect(credits, one.what).toEqual([`${one.kid} ${one.day}`]);
      if (one.kind === "Answer" && credits[0])
        answered[credits[0]] = (answered[credits[0]] ?? 0) + 1;
    }
    expect(tablet.waiting()).toBe(0);
    finished = [];
    for (const child of Object.values(backEnd.children())) {
      for (const [day, record] of Object.entries(diary(child).days)) {
        expect(record.answered, `${child.id} ${day}`).toBe(answered[`${child.id} ${day}`] ?? 0);
      }
    }
  }
}, 600_000);
