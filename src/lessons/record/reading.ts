/** Lesson records come from outside: what is not of the expected shape counts as missing. */

/** The text without blanks around it; undefined when there is nothing in it. */
export function filled(value: unknown): string | undefined {
  if (typeof value !== "string" && typeof value !== "number") return undefined;
  return String(value).trim() || undefined;
}

export function isMissing(value: unknown): value is null | undefined {
  return value === undefined || value === null;
}

export function recordOf<T extends object>(value: T | null | undefined): Partial<T> {
  return value && typeof value === "object" && !Array.isArray(value) ? value : {};
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** The records of a list; anything else in it is left out. */
export function recordsOf<T extends object>(value: T[] | null | undefined): T[] {
  return Array.isArray(value) ? value.filter(isRecord) : [];
}

export function textsOf(value: unknown): string[] {
  return Array.isArray(value) ? value.flatMap((entry) => filled(entry) ?? []) : [];
}
