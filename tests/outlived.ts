import { expect, vi } from "vitest";

/** What the app keeps on purpose for as long as its page is open, by the module that begins it. */
const KEPT = [
  // Confetti falls to the ground, wherever the child goes.
  "src/core/media/celebrate.ts",
  // A session that ended without a network is closed when it is back.
  "src/core/signOut.ts",
  // What waits on the device is sent whenever the network is there.
  "src/sw-register/offline.ts",
  "src/sw-register/queue.ts",
];

/** A chain of timeouts may take a breath as long as this. */
const MOMENT_MS = 1200;
/** What a view began ends only after the next picture. */
const PICTURE_MS = 40;

/** What goes on until somebody ends it, and who began it. */
const running = new Map<unknown, string>();
/** What was begun when every view was gone. */
const begunLate = new Set<string>();
let hasLeft = false;
/** When the product's timeouts are due. */
const due = new Map<unknown, number>();

const { setTimeout: wake } = window;
const { addEventListener: listen } = EventTarget.prototype;

/** The product's calls that led here, the innermost first; null when a test began it, or it is kept. */
function beginner(): string | null {
  const calls = [
    ...new Error().stack!.matchAll(/at (?:(.+?) \()?http[^\s)]+?\/((?:src|tests)\/[^?:]+)/g),
  ]
    .map(([, name, file]) => ({ file: file!, call: name ? `${file} (${name})` : file }))
    .filter(({ file }) => file !== "tests/outlived.ts");
  const file = calls[0]?.file ?? "tests";
  if (/^tests|\.test\./.test(file) || KEPT.some((kept) => file.startsWith(kept))) return null;
  return calls
    .slice(0, 3)
    .map(({ call }) => call)
    .join(" ← ");
}

function began(what: string, key: unknown): void {
  const by = beginner();
  if (by) running.set(key, `${what}: ${by}, in "${expect.getState().currentTestName}"`);
}

function beganLate(what: string): void {
  const by = hasLeft && beginner();
  if (by) begunLate.add(`${what}: ${by}`);
}

/** Has `then` called after a method, with its object, what it was given and what it gave. */
function after<Name extends string>(
  owner: { [name in Name]: unknown },
  name: Name,
  // biome-ignore lint/suspicious/noExplicitAny: every method is given things of its own
  then: (self: any, given: any[], result: unknown) => void,
): void {
  const method = owner[name] as (...given: unknown[]) => unknown;
  const watched = function (this: unknown, ...given: unknown[]) {
    const result = method.apply(this, given);
    then(this ?? window, given, result);
    return result;
  };
  // Faked timers carry the marks by which they are taken away.
  owner[name] = Object.assign(watched, method);
}

function watchIntervals(): void {
  after(window, "setInterval", (_, __, id) => began("a timer", id));
  after(window, "clearInterval", (_, [id]) => running.delete(id));
}

const PAGE: unknown[] = [window, document, visualViewport];
const isOfPage = (target: unknown) => PAGE.includes(target) || target instanceof MediaQueryList;
const listeners: unknown[][] = [];

/** The same for what is added and for what is taken away. */
function listenerOf(target: unknown, [type, listener, options]: unknown[]): unknown[] {
  const capture = Object(options).capture ?? options === true;
  const own = [target, type, listener, capture];
  const known = listeners.find((one) => one.every((part, i) => part === own[i]));
  if (!known) listeners.push(own);
  return known ?? own;
}

function watchListeners(owner: EventTarget): void {
  after(owner, "addEventListener", (target, given) => {
    const [type, listener, options] = given;
    if (!listener || !isOfPage(target)) return;
    const { once, signal } = Object(options);
    const key = listenerOf(target, given);
    const end = () => running.delete(key);
    began(`a listener for ${type}`, key);
    if (once) listen.call(target, type, end, options);
    if (signal) listen.call(signal, "abort", end);
  });
  after(owner, "removeEventListener", (target, given) => {
    if (isOfPage(target)) running.delete(listenerOf(target, given));
  });
}

/** Begins to watch what views begin. */
export function watchPage(): void {
  watchIntervals();
  const { useFakeTimers } = vi;
  vi.useFakeTimers = (options) => {
    useFakeTimers(options);
    watchIntervals();
    return vi;
  };
  watchListeners(EventTarget.prototype);
  // The test's page has put methods of its own in the window's place.
  watchListeners(window);
  after(window, "setTimeout", (_, [, ms = 0], id) => {
    if (beginner()) due.set(id, performance.now() + ms);
  });
  after(window, "clearTimeout", (_, [id]) => due.delete(id));
  after(window, "requestAnimationFrame", () => beganLate("a loop"));
  after(window, "fetch", (_, [address, { method = "GET" } = {}]) => {
    // What a child has done is still sent.
    if (method === "GET") beganLate(`a request for ${address}`);
  });
  after(AudioScheduledSourceNode.prototype, "start", (sound) => {
    // A recording ends by itself.
    if (!(sound instanceof AudioBufferSourceNode) || sound.loop) began("a sound", sound);
  });
  after(AudioScheduledSourceNode.prototype, "stop", (sound) => running.delete(sound));
  after(SpeechSynthesis.prototype, "speak", (speech, [words]) => {
    began("speech", speech);
    listen.call(words, "end", () => running.delete(speech));
  });
  after(SpeechSynthesis.prototype, "cancel", (speech) => running.delete(speech));
  const { Worker } = window;
  window.Worker = class extends Worker {
    constructor(...given: ConstructorParameters<typeof Worker>) {
      super(...given);
      began("a worker", this);
    }
    override terminate(): void {
      super.terminate();
      running.delete(this);
    }
  };
}

/** What goes on although every view is gone. */
export async function findOutlived(): Promise<string[]> {
  const wait = (ms: number) => new Promise((done) => wake(done, ms));
  // Twice: on a busy machine the first wait may be over before what was due earlier has run.
  await wait(PICTURE_MS);
  await wait(PICTURE_MS);
  hasLeft = true;
  const now = performance.now();
  const soon = [...due.values()].map((at) => at - now).filter((ms) => ms < MOMENT_MS);
  await wait(Math.max(0, ...soon) + PICTURE_MS);
  await wait(PICTURE_MS);
  hasLeft = false;
  return [...new Set([...running.values(), ...begunLate])];
}
