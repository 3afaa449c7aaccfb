import {
  closeSync,
  copyFileSync,
  existsSync,
  fstatSync,
  ftruncateSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeSync,
} from "node:fs";
import Database from "libsql";
import { makeEmpty } from "./connection.ts";
import { mendedRows, type Rows } from "./rows.ts";
import {
  type Connection,
  idOf,
  KEYS,
  type Place,
  type Row,
  readRows,
  recordsOf,
  type Stored,
} from "./tables.ts";
import { PAGE_BYTES, readLog } from "./writeAheadLog.ts";

/** Where the good copy of a database is. */
export const copyOf = (file: string) => `${file}.copy`;

/** A database is its file and the log of its latest changes. */
const PARTS = ["", "-wal"];

function remove(file: string): void {
  for (const part of PARTS) rmSync(file + part, { force: true });
}

function copyTo(to: string, from: string): void {
  remove(to);
  for (const part of PARTS) if (existsSync(from + part)) copyFileSync(from + part, to + part);
}

function attempt<T>(read: () => T): T | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}

/** Opens what is left of a database, with the changes that stand in its log alone. */
function openRemains(file: string, empty: string): Connection {
  const log = existsSync(`${file}-wal`) ? readLog(readFileSync(`${file}-wal`)).pages : [];
  rmSync(`${file}-wal`, { force: true });
  // A new database's first page leads to the records of every other, too.
  const first = readFileSync(empty);
  // How many pages there are is then told by the file's length.
  first.writeUInt32BE(0, 28);
  const pages = openSync(file, existsSync(file) ? "r+" : "w+");
  ftruncateSync(pages, Math.max(fstatSync(pages).size, first.length));
  for (const { number, data } of [...log, { number: 1, data: first }]) {
    writeSync(pages, data, 0, PAGE_BYTES, (number - 1) * PAGE_BYTES);
  }
  closeSync(pages);
  const remains = new Database(file);
  // Pages are read in thousands of small steps, and nothing of them has to last.
  remains.exec("PRAGMA journal_mode = OFF; PRAGMA synchronous = OFF");
  return remains;
}

/**
 * Reads a table's pages one by one, each as if it were the whole table: those that lead to them may be
 * damaged.
 */
function readPages(remains: Connection, table: string, read: () => void): void {
  const pages = remains
    .prepare("SELECT pgno FROM sqlite_dbpage WHERE pgno > 1 AND substr(data, 1, 1) = x'0d'")
    .all() as { pgno: number }[];
  for (const { pgno } of pages) {
    remains.pragma("writable_schema = ON");
    remains.prepare("UPDATE sqlite_schema SET rootpage = ? WHERE name = ?").run(pgno, table);
    remains.pragma("writable_schema = RESET");
    attempt(read);
  }
}

const isJson = (text: string) => attempt(() => [JSON.parse(text)]) !== undefined;

const LIST = "records INDEXED BY sqlite_autoindex_records_1 ORDER BY rowid";

/** All records that were in a damaged file, with null for each text that is lost. */
function findRecords(remains: Connection, copied: Row[]): Map<string, Stored<string | null>> {
  const listed = (attempt(() => [...readRows(remains, LIST, KEYS)]) ?? []).filter((row) => !!row);
  const reached = attempt(() => [...readRows(remains)]) ?? [];
  const found: typeof reached = [];
  readPages(remains, "records", () => {
    for (const row of readRows(remains)) found.push(row);
  });
  const sound = [...found, ...reached].filter((row) => row && isJson(row.text)) as Row[];

  const slotOf = (row: Row) => `${idOf(row)}${row.key}`;
  const hasAll = (rows: (Row | null)[]) => {
    const slots = new Set(rows.map((row) => row && slotOf(row)));
    return slots.size > 0 && sound.every((row) => slots.has(slotOf(row)));
  };
  const known = () => {
    if (hasAll(listed)) return listed;
    // Without their list, nobody but the copy knows which are missing, if any are.
    return hasAll(reached) ? [] : [...listed, ...copied];
  };
  return recordsOf([...known().map((row) => ({ ...row, text: null })), ...sound]);
}

interface OldReply {
  /** A text: it is too long for a number. */
  id: string;
  at: number;
  reply: ArrayBuffer;
}

const readReplies = (connection: Connection) =>
  connection
    .prepare("SELECT CAST(id AS TEXT) AS id, at, reply FROM replies WHERE typeof(at) = 'integer'")
    .all() as OldReply[];

/** Fills a new database, which is nobody's yet. */
function fill(file: string, records: Iterable<Stored>, replies: OldReply[]): void {
  const connection = new Database(file);
  const put = connection.prepare("INSERT INTO records VALUES (?, ?, ?, ?, ?)");
  const putReply = connection.prepare("INSERT OR IGNORE INTO replies VALUES (?, ?, ?)");
  connection.exec("BEGIN");
  for (const { place, rows } of records) {
    for (const [key, text] of rows) put.run(place.region, place.owner, place.name, key, text);
  }
  for (const { id, at, reply } of replies) putReply.run(BigInt(id), at, Buffer.from(reply));
  connection.exec("COMMIT");
  connection.close();
}

const named = (places: Place[]) =>
  places.map(({ region, owner, name }) => `${region}/${owner}/${name}`).join(", ") || "nothing";

/**
 * Puts a sound database in the place of a damaged one, with every record that can still be read. What is
 * lost comes from the good copy, as it was then. Gives the records of which the copy had nothing. Whoever
 * has the file open lets go of it at the end, and may bring along the records that are in memory.
 */
export function mend(file: string, letGo: () => void, inMemory?: Map<string, Stored>): Place[] {
  const kept = `${file}.broken-${Date.now()}`;
  const [sound, left] = [`${file}.new`, `${file}.remains`];
  copyTo(kept, file);
  copyTo(left, file);
  makeEmpty(sound);

  const copy = existsSync(copyOf(file)) ? new Database(copyOf(file)) : null;
  const copied = (copy && attempt(() => [...readRows(copy)])?.filter((row) => row !== null)) ?? [];
  const older = recordsOf(copied);
  const replies = (copy && attempt(() => readReplies(copy))) ?? [];
  const remains = openRemains(left, sound);
  const found: ReturnType<typeof findRecords> = inMemory ?? findRecords(remains, copied);
  readPages(remains, "replies", () => {
    for (const reply of readReplies(remains)) replies.push(reply);
  });
  remains.close();
  remove(left);

  const fromCopy: Place[] = [];
  const lost: Place[] = [];
  const records = [...found].map(([id, { place, rows }]): Stored => {
    if (![...rows.values()].includes(null)) return { place, rows: rows as Rows };
    (older.has(id) ? fromCopy : lost).push(place);
    return { place, rows: mendedRows(rows, older.get(id)?.rows) };
  });
  fill(sound, records, replies);
  letGo();
  rmSync(`${file}-wal`, { force: true });
  renameSync(sound, file);

  const copiedAt = copy ? statSync(copyOf(file)).mtime.toISOString() : "there is none";
  console.error(`${
    existsSync(kept)
      ? `${file} was damaged, and is kept as ${kept}. What could be read was carried over.`
      : `${file} is gone. To start afresh, delete its copy as well.`
  }
From the copy (${copiedAt}): ${fromCopy.length === found.size ? "everything" : named(fromCopy)}
Lost: ${named(lost)}`);
  return lost;
}
