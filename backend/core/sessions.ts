import { createHash, randomBytes } from "node:crypto";
import type { RegionId } from "../../src/core/region.ts";
import { DAY_MS } from "../learner/days.ts";
import { type Child, giveOut, type Session, type Store } from "./store.ts";

const hashToken = (token: string) => createHash("sha256").update(token).digest("hex");

/** More tabs than a child has open: the oldest sessions end by themselves. */
const SESSIONS_KEPT = 50;

/** A copied token must not open a child's account for ever. */
const UNUSED_MS = 30 * DAY_MS;
/** When a session was last used is not noted with every request: it would be written each time. */
const NOTED_AFTER_MS = 3_600_000;

const isOver = ({ usedAt }: Session, now: number) => now - usedAt > UNUSED_MS + NOTED_AFTER_MS;

/** Drops the sessions that are over. Older versions kept only whose they are. */
export function tidySessions(store: Store, region: RegionId, now: number): void {
  const state = store.region(region);
  for (const [hash, session] of Object.entries(state.sessions)) {
    if (typeof session === "string") state.sessions[hash] = { kid: session, usedAt: now };
    else if (isOver(session, now)) delete state.sessions[hash];
  }
  giveOut(state);
}

/** Starts a session. Only the token's hash is kept. */
export function openSession(store: Store, region: RegionId, child: Child, now: number): string {
  const token = randomBytes(24).toString("base64url");
  const state = store.region(region);
  state.sessions[hashToken(token)] = { kid: child.id, usedAt: now };
  const own = Object.keys(state.sessions).filter((hash) => state.sessions[hash]?.kid === child.id);
  for (const old of own.slice(0, -SESSIONS_KEPT)) delete state.sessions[old];
  giveOut(state);
  return token;
}

const hashIn = (authorization = "") =>
  hashToken(authorization.startsWith("Bearer ") ? authorization.slice(7) : "");

export function findBySession(
  store: Store,
  region: RegionId,
  authorization: string | undefined,
  now: number,
): Child | null {
  const state = store.region(region);
  const hash = hashIn(authorization);
  const session = Object.hasOwn(state.sessions, hash) ? state.sessions[hash] : undefined;
  const child = session && state.children[session.kid];
  if (!child || isOver(session, now)) return null;
  if (now - session.usedAt > NOTED_AFTER_MS) {
    session.usedAt = now;
    giveOut(state);
  }
  giveOut(child);
  return child;
}

export function closeSession(store: Store, region: RegionId, authorization?: string): void {
  const state = store.region(region);
  delete state.sessions[hashIn(authorization)];
  giveOut(state);
}
