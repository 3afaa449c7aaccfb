import { readJson, writeJson } from "./storage.ts";
import { fnv1a } from "./text.ts";

/** A request whose fate nobody knows: its reply was lost, or is still to come. */
interface Unanswered {
  /** Only a print of it: others use the device too. */
  request: number;
  key: string;
  at: number;
}

/** On the device, because a phone that runs out of memory ends the app with its tab. */
const UNANSWERED_KEY = "hub_unanswered";
/** What a child does on another day is another deed, even if it reads the same. */
const KEPT_MS = 6 * 3_600_000;

/** What costs or earns says so in few words. */
const LONGEST_REQUEST = 2000;

export function newKey(): string {
  // Browsers offer it on secure addresses only.
  if ("randomUUID" in crypto) return crypto.randomUUID();
  return `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10).padEnd(8, "0")}`;
}

/** The forms whose actions are running, the last one begun last. */
const acting: { form: string }[] = [];

/**
 * Runs what a child has asked for with a press: pressed again in the same form, it is the same action
 * still. In a form that was opened anew it is another: a book can be read for twenty minutes twice.
 */
export async function asAction(action: () => Promise<unknown>, form = ""): Promise<void> {
  const own = { form };
  acting.push(own);
  try {
    await action();
  } finally {
    acting.splice(acting.indexOf(own), 1);
  }
}

/** Whether a child waits for what they have pressed. */
export const isActing = () => acting.length > 0;

/** What takes points or coins from a child. */
const SPENDING =
  /^\/(kid\/(redeem(-custom\/.+)?|give|goals\/[^/]+\/contribute|avatar\/buy|streak\/freeze|save\/withdraw)|arsenal\/(power|weapon|cosmetic)|academy\/(power|weapons\/.+))$/;

const read = () =>
  (readJson<Unanswered[]>("local", UNANSWERED_KEY) ?? []).filter(
    ({ at }) => Math.abs(Date.now() - at) < KEPT_MS,
  );
const write = (all: Unanswered[]) => writeJson("local", UNANSWERED_KEY, all);

const onTheirWay = new Set<string>();

interface Asked {
  kid: string | undefined;
  path: string;
  body: string | undefined;
}

/**
 * The key by which the back-end knows a request that it has carried out before. An action that was
 * never answered goes out under its first key again: it may have been paid for.
 */
export function keyFor({ kid, path, body = "" }: Asked): string {
  if (!isActing() || body.length > LONGEST_REQUEST) return newKey();
  const isSpending = SPENDING.test(path);
  // A phone may close the app before the reply: what costs something is the same in every form.
  const form = isSpending ? "" : acting.at(-1)!.form;
  const all = read();
  const request = fnv1a([kid, path, body, form].join(" "));
  const lost = all.find((one) => one.request === request && !onTheirWay.has(one.key));
  const key = lost?.key ?? newKey();
  const isKept = write(lost ? all : [...all, { request, key, at: Date.now() }]);
  if (isSpending && !isKept) {
    throw new Error(
      "This device is full, so you might pay twice. Ask a grown-up to make some room on it first.",
    );
  }
  onTheirWay.add(key);
  return key;
}

/** To be told of every request with a key, when it is through. */
export function closeKey(key: string, wasAnswered: boolean): void {
  onTheirWay.delete(key);
  const all = read();
  const left = all.filter((one) => one.key !== key);
  if (wasAnswered && left.length < all.length) write(left);
}
