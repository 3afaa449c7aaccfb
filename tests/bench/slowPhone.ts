import { fileURLToPath } from "node:url";
import { type CDPSession, devices, type Page } from "playwright";
import { type DemoName, type RunningApp, signInBy } from "../app.ts";

/** How much slower than this machine's processor a cheap phone is. */
export const SLOW_DOWN = 4;
const NETWORK = { latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 };
const PROBE = fileURLToPath(new URL("probe.js", import.meta.url));

export interface Phone {
  page: Page;
  cdp: CDPSession;
}

interface PhoneOptions {
  child?: DemoName;
  isNetworkSlow?: boolean;
  hasWorker?: boolean;
  /** Worlds are made lighter for a screen that is touched. */
  isTouched?: boolean;
}

const TOUCHED = { ...devices["Moto G4"], viewport: { width: 360, height: 740 } };

/**
 * A page with the probe in it. A worker's own requests are not slowed down, so it is there only
 * where it is what is measured.
 */
export async function openPhone(
  app: RunningApp,
  { child, isNetworkSlow = false, hasWorker = false, isTouched = false }: PhoneOptions = {},
): Promise<Phone> {
  // Not by the journeys' way: their clock takes the place of the browser's, which is needed here.
  const context = await app.browser.newContext({
    ...(isTouched ? TOUCHED : { viewport: TOUCHED.viewport }),
    serviceWorkers: hasWorker ? "allow" : "block",
  });
  const page = await context.newPage();
  await page.addInitScript({ path: PROBE });
  if (child) await signInBy(page, app, child);
  const cdp = await context.newCDPSession(page);
  if (isNetworkSlow) {
    await cdp.send("Network.enable");
    await cdp.send("Network.emulateNetworkConditions", { offline: false, ...NETWORK });
  }
  return { page, cdp };
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  /** Microseconds by the clock, and those in which the processor worked on it. */
  dur?: number;
  tdur?: number;
  args?: { data?: { documentLoaderURL?: string; isOutermostMainFrame?: boolean } };
}

/** A picture drawn as SVG and a page in a frame are documents, too. */
const startsPage = ({ name, args }: TraceEvent) =>
  name === "navigationStart" && !!args?.data?.isOutermostMainFrame && !!args.data.documentLoaderURL;

export interface Timing {
  /** From the press, or the start of the page, to the drawn frame. */
  total: number;
  /** The main thread's work in that time. */
  busy: number;
  /** Its longest task. */
  longest: number;
}

function timingUntil(drawn: TraceEvent, events: TraceEvent[]): Timing {
  const ofPage = events.filter(({ pid, tid }) => pid === drawn.pid && tid === drawn.tid);
  const start = ofPage.findLast(
    (event) => (event.name === "pressed" || startsPage(event)) && event.ts < drawn.ts,
  )!;
  let taken = 0;
  let worked = 0;
  let longest = 0;
  let end = 0;
  for (const { name, ts, dur = 0, tdur = 0 } of ofPage) {
    const within = Math.min(ts + dur, drawn.ts) - Math.max(ts, start.ts);
    // What a promise goes on with may run after its task, or within it.
    if (!/::RunTask$|MicrotaskCheckpoint$/.test(name) || within <= 0 || ts < end) continue;
    end = ts + dur;
    taken += within;
    worked += tdur * (within / dur);
    longest = Math.max(longest, tdur);
  }
  return {
    total: (drawn.ts - start.ts - taken + worked * SLOW_DOWN) / 1000,
    busy: (worked * SLOW_DOWN) / 1000,
    longest: (longest * SLOW_DOWN) / 1000,
  };
}

/**
 * Times everything that is drawn in some steps, in its order: what was waited for, and the work as
 * a slow phone does it. Work is taken by the processor's own count, because other programs on this
 * machine make every task look longer by the clock. The pages are closed at the end, not before: one
 * that is gone takes its part of the trace along.
 */
export async function timeDrawn(
  { browser }: RunningApp,
  steps: () => Promise<void>,
): Promise<Timing[]> {
  await browser.startTracing(undefined, { categories: ["toplevel", "blink.user_timing"] });
  await steps();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
  await Promise.all(browser.contexts().map((context) => context.close()));
  const events = (traceEvents as TraceEvent[]).sort((a, b) => a.ts - b.ts);
  return events.filter(({ name }) => name === "drawn").map((drawn) => timingUntil(drawn, events));
}
