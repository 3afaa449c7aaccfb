import { KID_KEY, TOKEN_KEY } from "./api.ts";
import { readJson, readText, writeJson, writeText } from "./storage.ts";

/** The signed-in child, as the back-end sends them; every field may be missing. */
export interface KidRecord {
  id?: string;
  name?: string;
  /** School year, 0 for Reception. */
  yearGroup?: number;
  points?: number;
  streak?: number;
}

/** Where the region stands that the back-end names when a child signs in, and in some later replies. */
export const REGION_KEY = "hub_region";

/** Nothing as long as no back-end has named it. */
export const readRegion = () => readText("session", REGION_KEY) ?? undefined;

export function setRegion(region: string | null | undefined): void {
  if (region) writeText("session", REGION_KEY, region);
}

export interface LoginReply {
  token?: unknown;
  kid?: KidRecord;
  /** Missing from an older back-end: the catalogue tells it later. */
  region?: string;
}

const clearers = new Set<() => void>();

/** Registers a page-wide cache that holds one child's data: the next child must not see it. */
export function clearOnChildChange(clear: () => void): void {
  clearers.add(clear);
}

function forgetChild(): void {
  for (const clear of clearers) clear();
}

export function isSignedIn(): boolean {
  return !!readText("session", TOKEN_KEY);
}

export function readKid(): KidRecord | null {
  return readJson<KidRecord>("session", KID_KEY);
}

/**
 * What the device calls the signed-in child, in the names of all that is theirs; "" without one. Another
 * region may have a child with the same id: who came here second has the region in their name.
 */
export function childName(): string {
  const id = readKid()?.id ?? "";
  const region = readRegion();
  if (!id || !region) return id;
  const key = `region_of_${id}`;
  const first = readText("local", key);
  if (!first) writeText("local", key, region);
  return !first || first === region ? id : `${id}_${region}`;
}

/** Changes fields of the stored child, for example the year that the child picked. */
export function updateKid(fields: Partial<KidRecord>): void {
  writeJson("session", KID_KEY, { ...readKid(), ...fields });
}

/** Keeps a sign-in. A reply without a token is an error, and nothing is stored then. */
export function startSession({ token, kid, region }: LoginReply): void {
  if (typeof token !== "string" || token.trim() === "") {
    throw new Error("Signing in didn't work. Please try again.");
  }
  forgetChild();
  writeText("session", TOKEN_KEY, token);
  writeJson("session", KID_KEY, kid ?? {});
  setRegion(region);
}

/** Gives up a token that the back-end refuses. What the child has on the device stays theirs. */
export function dropToken(): void {
  writeText("session", TOKEN_KEY, null);
}

export function endSession(): void {
  writeText("session", TOKEN_KEY, null);
  writeText("session", KID_KEY, null);
  forgetChild();
}
