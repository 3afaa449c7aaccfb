import { createHash, randomBytes, timingSafeEqual } from "node:crypto";
import { hashPin, makeChild } from "./accounts.ts";
import { Refusal } from "./http.ts";
import type { Call } from "./router.ts";
import { type Child, childRecords, sharedRecords } from "./store.ts";

/** Wrong PINs in a row, and the time of the last. */
interface Tries {
  wrong: number;
  at: number;
}

const FREE_TRIES = 5;
const FIRST_WAIT_MS = 5000;
const LONGEST_WAIT_MS = 15 * 60_000;
/**
 * On a device where the child has signed in before: a brother who guesses must not lock them out for
 * long, and a program of his must not come through all PINs in a week.
 */
const LONGEST_AT_HOME_MS = 5 * 60_000;

/** How long the next try has to wait: after some wrong ones, twice as long each time. */
function waitAfter({ wrong, at }: Tries, isAtHome: boolean, now: number): number {
  if (wrong < FREE_TRIES) return 0;
  const longest = isAtHome ? LONGEST_AT_HOME_MS : LONGEST_WAIT_MS;
  return at + Math.min(longest, FIRST_WAIT_MS * 2 ** (wrong - FREE_TRIES)) - now;
}

function waitInWords(ms: number): string {
  const seconds = Math.ceil(ms / 1000);
  if (seconds > 90) return `${Math.ceil(seconds / 60)} minutes`;
  return seconds === 1 ? "a second" : `${seconds} seconds`;
}

const hashed = (text: string) => createHash("sha256").update(text).digest("hex");

type TriesBy = Record<string, Tries>;

const DEVICES_KEPT = 10;
/** The devices on which a child has signed in, the latest last, with the tries on each. */
const devices = childRecords("devices", (): TriesBy => ({}));
/** The tries on all other devices together. */
const elsewhere = childRecords("signInTries", (): Tries => ({ wrong: 0, at: 0 }));

const UNKNOWN_KEPT = 100;
/** The tries for IDs that nobody has: they are answered like the others. */
const unknownIds = sharedRecords("unknownIds", (): TriesBy => ({}));

function keepNewest(all: TriesBy, name: string, tries: Tries, most: number): Tries {
  delete all[name];
  all[name] = tries;
  for (const old of Object.keys(all).slice(0, -most)) delete all[old];
  return tries;
}

function unknownTries(all: TriesBy, kidId: string): Tries {
  const id = hashed(kidId);
  return keepNewest(all, id, all[id] ?? { wrong: 0, at: 0 }, UNKNOWN_KEPT);
}

/** Takes as long for an ID that nobody has. */
const nobody = makeChild(
  { id: "", kidId: "", name: "", yearGroup: 0 },
  randomBytes(8).toString("hex"),
);

interface Credentials {
  kidId: string;
  pin: string;
  /** A secret that the device keeps, if it does. */
  device: string | null;
}

/** The child whose ID and PIN these are, or a refusal. */
export function checkPin(
  call: Pick<Call, "store" | "region" | "now">,
  { kidId, pin, device }: Credentials,
): Child {
  const { store, region, now } = call;
  const wanted = kidId.toUpperCase();
  const child = Object.values(store.region(region).children).find(
    (candidate) => candidate.kidId.toUpperCase() === wanted,
  );
  const print = device ? hashed(device) : "";
  const atHome = child && Object.hasOwn(devices(child), print) ? devices(child)[print] : undefined;
  const tries = atHome ?? (child ? elsewhere(child) : unknownTries(unknownIds(call), wanted));

  const wait = waitAfter(tries, !!atHome, now);
  if (wait > 0) {
    throw new Refusal(429, `Too many wrong tries. Wait ${waitInWords(wait)}, then try again.`);
  }
  const { salt, hash } = (child ?? nobody).pin;
  const isRight = timingSafeEqual(hashPin(pin, salt), Buffer.from(hash, "hex"));
  if (!child || !isRight) {
    Object.assign(tries, { wrong: tries.wrong + 1, at: now });
    throw new Refusal(401, "That ID and PIN don't match. Please try again.");
  }
  tries.wrong = 0;
  if (print) keepNewest(devices(child), print, { wrong: 0, at: now }, DEVICES_KEPT);
  return child;
}
