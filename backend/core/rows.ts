/**
 * A record as rows of text, so that a change writes little: a long map or list is cut into its
 * entries, and those again. A row's key is the path to its value, "/days/2026-06-10"; the record
 * itself has "".
 */
export type Rows = Map<string, string>;

const LONGEST_ROW = 2000;
/** Whether a row is that of something that has been cut; the rows of its entries follow. */
const isCut = (text: string | undefined) => text === "{}" || text === "[]";

/**
 * What a name may hold and a key may not: its own signs, and what a database cannot keep. That ends a
 * text at a zero, and takes all halves of a character for the same one.
 */
const UNKEPT = /[~/\0]|\p{Surrogate}/gu;
const SIGNS: Record<string, string> = { "~": "~0", "/": "~1" };
const escaped = (name: string) =>
  name.replace(
    UNKEPT,
    (sign) => SIGNS[sign] ?? `~u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
const unescaped = (name: string) =>
  name.replace(/~(0|1|u(....))/g, (_, sign: string, code: string) =>
    code ? String.fromCharCode(Number.parseInt(code, 16)) : sign === "0" ? "~" : "/",
  );

const parentOf = (key: string) => key.slice(0, key.lastIndexOf("/"));

/** The rows of a value. What was cut before stays so: a map that began empty grows row by row. */
export function rowsOf(value: unknown, before?: Rows, key = "", rows: Rows = new Map()): Rows {
  const hasEntries = typeof value === "object" && value !== null;
  if (!hasEntries || !isCut(before?.get(key))) {
    const text = JSON.stringify(value) as string | undefined;
    if (text === undefined) return rows;
    if (!hasEntries || text.length <= LONGEST_ROW) return rows.set(key, text);
  }
  rows.set(key, Array.isArray(value) ? "[]" : "{}");
  for (const name of Object.keys(value)) {
    rowsOf(value[name as keyof typeof value], before, `${key}/${escaped(name)}`, rows);
  }
  return rows;
}

/** The value again. The rows come in the order in which they were first written. */
export function valueFrom(rows: Rows): unknown {
  const made = new Map<string, unknown>();
  for (const [key, text] of rows) {
    const value = JSON.parse(text);
    made.set(key, value);
    if (key === "") continue;
    const parent = parentOf(key);
    // An assignment to "__proto__" would be none.
    const own = { value, configurable: true, enumerable: true, writable: true };
    Object.defineProperty(made.get(parent), unescaped(key.slice(parent.length + 1)), own);
  }
  return made.get("");
}

/** Closes up what is missing in the middle of a list. */
function closeGaps(value: unknown): void {
  if (typeof value !== "object" || value === null) return;
  if (Array.isArray(value)) value.splice(0, value.length, ...value.flat(0));
  Object.values(value).forEach(closeGaps);
}

/** Rows of which some have lost their texts (null): an older version of the value steps in for them. */
export function mendedRows(rows: Map<string, string | null>, older: Rows = new Map()): Rows {
  const entries = [...rows.keys()].filter((key) => key !== "");
  const cuts: Rows = new Map(entries.map((key) => [parentOf(key), "{}"]));
  const former = older.has("") ? rowsOf(valueFrom(older), cuts) : older;
  const left: Rows = new Map();
  for (const [key, own] of rows) {
    const text = own ?? former.get(key);
    const hasPlace = key === "" || isCut(left.get(parentOf(key)));
    if (text !== undefined && hasPlace) left.set(key, text);
  }
  const value = valueFrom(left);
  closeGaps(value);
  return rowsOf(value, left);
}

/** Whether every map has its old entries in their old order, and the new ones behind them. */
function isInOrder(old: Rows, rows: Rows): boolean {
  const places = new Map([...old.keys()].map((key, place) => [key, place]));
  const last = new Map<string, number>();
  for (const key of rows.keys()) {
    const map = parentOf(key);
    const place = places.get(key) ?? old.size;
    if (place < (last.get(map) ?? 0)) return false;
    last.set(map, place);
  }
  return true;
}

/** Whether the old rows are still there, in their order, with the new ones behind them. */
function haveGrown(old: Rows, rows: Rows): boolean {
  const keys = rows.keys();
  for (const key of old.keys()) if (key !== keys.next().value) return false;
  return true;
}

interface Changes {
  gone: string[];
  written: [string, string][];
}

/**
 * What has to be written so that the old rows become the new ones. Nearly every request comes by here
 * with hundreds of rows, so none are copied.
 */
export function changesOf(old: Rows, rows: Rows): Changes {
  const hasOnlyGrown = haveGrown(old, rows);
  // Some maps are read oldest first.
  if (!hasOnlyGrown && !isInOrder(old, rows)) return { gone: [...old.keys()], written: [...rows] };
  const written: [string, string][] = [];
  for (const row of rows) if (old.get(row[0]) !== row[1]) written.push(row);
  const gone = hasOnlyGrown ? [] : [...old.keys()].filter((key) => !rows.has(key));
  return { gone, written };
}

/**
 * The new rows, in the old ones' own map where that can be: copies of hundreds of rows for every
 * request would keep the answers waiting for the garbage collector.
 */
export function renewed(old: Rows, rows: Rows, { gone, written }: Changes): Rows {
  for (const key of gone) old.delete(key);
  for (const [key, text] of written) old.set(key, text);
  return haveGrown(old, rows) ? old : rows;
}
