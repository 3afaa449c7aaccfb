type Area = "session" | "local";

/**
 * What the browser refused to keep, because its storage is missing, full or blocked (private mode).
 * It lasts as long as the page: without it a child would sign in and find nothing of their own.
 */
const refused = new Map<string, string>();

const area = (name: Area) =>
  name === "session" ? globalThis.sessionStorage : globalThis.localStorage;

export function readText(where: Area, key: string): string | null {
  const text = refused.get(`${where} ${key}`);
  if (text !== undefined) return text;
  try {
    return area(where).getItem(key);
  } catch {
    return null;
  }
}

/** Stores a text; null removes the key. Never fails: false when it lasts only as long as the page. */
export function writeText(where: Area, key: string, value: string | null): boolean {
  refused.delete(`${where} ${key}`);
  try {
    if (value === null) area(where).removeItem(key);
    else area(where).setItem(key, value);
    return true;
  } catch {
    if (value !== null) refused.set(`${where} ${key}`, value);
    return false;
  }
}

/** The keys that begin so. */
export function keysWith(where: Area, start: string): string[] {
  const names = [...refused.keys()];
  try {
    const stored = area(where);
    for (let i = 0; i < stored.length; i++) names.push(`${where} ${stored.key(i)}`);
  } catch {
    // What the page remembers is all there is.
  }
  const own = names.filter((name) => name.startsWith(`${where} ${start}`));
  return [...new Set(own)].map((name) => name.slice(where.length + 1));
}

export function readJson<T>(where: Area, key: string): T | null {
  try {
    return JSON.parse(readText(where, key) ?? "null") as T | null;
  } catch {
    return null;
  }
}

export function writeJson(where: Area, key: string, value: unknown): boolean {
  return writeText(where, key, JSON.stringify(value));
}
