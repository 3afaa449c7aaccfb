/**
 * Session and local storage may be missing, full or blocked (private mode): reading then gives
 * null and writing does nothing.
 */
type Area = "session" | "local";

function area(name: Area): Storage | null {
  try {
    return name === "session" ? globalThis.sessionStorage : globalThis.localStorage;
  } catch {
    return null;
  }
}

export function readText(where: Area, key: string): string | null {
  try {
    return area(where)?.getItem(key) ?? null;
  } catch {
    return null;
  }
}

/** Stores a text; null removes the key. */
export function writeText(where: Area, key: string, value: string | null): void {
  try {
    if (value === null) area(where)?.removeItem(key);
    else area(where)?.setItem(key, value);
  } catch {
    // Nothing to do: the app goes on without the stored value.
  }
}

export function readJson<T>(where: Area, key: string): T | null {
  try {
    return JSON.parse(readText(where, key) ?? "null") as T | null;
  } catch {
    return null;
  }
}

export function writeJson(where: Area, key: string, value: unknown): void {
  writeText(where, key, JSON.stringify(value));
}
