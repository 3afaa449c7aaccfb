import { isUtf8 } from "node:buffer";
import type Database from "libsql";

export type Connection = Database.Database;

/** Where a record belongs: in a region, to a child or ("") to the region itself, and its name there. */
export interface Place {
  region: string;
  owner: string;
  name: string;
}

export interface Row<Text = string> extends Place {
  key: string;
  text: Text;
}

/** A record with its rows: key → text. */
export interface Stored<Text = string> {
  place: Place;
  rows: Map<string, Text>;
}

export const idOf = ({ region, owner, name }: Place) => JSON.stringify([region, owner, name]);

export const TABLES = `
  CREATE TABLE IF NOT EXISTS records (
    region TEXT, owner TEXT, name TEXT, key TEXT, text TEXT NOT NULL,
    PRIMARY KEY (region, owner, name, key)
  );
  CREATE TABLE IF NOT EXISTS aside (
    at INTEGER, region TEXT, owner TEXT, name TEXT, key TEXT, text TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS replies (id INTEGER PRIMARY KEY, at INTEGER NOT NULL, reply BLOB NOT NULL);`;

export const KEYS = ["region", "owner", "name", "key"];

/**
 * Reads rows of `records`, or of what a damaged file has in its place: null is no row. They come as bytes,
 * for a text that is no UTF-8 would end the whole process.
 */
export function* readRows(
  connection: Connection,
  from = "records ORDER BY rowid",
  columns = [...KEYS, "text"],
): Generator<Row | null> {
  const query = `SELECT CAST(${columns.join(" || char(0) || ")} AS BLOB) FROM ${from}`;
  for (const found of connection.prepare(query).raw().iterate()) {
    const [bytes] = found as [ArrayBuffer | null];
    const texts = bytes && isUtf8(bytes) ? Buffer.from(bytes).toString().split("\0") : [];
    const [region, owner, name, key, text = ""] = texts as [string, string, string, string];
    yield texts.length === columns.length ? { region, owner, name, key, text } : null;
  }
}

/** The records that rows belong to, by their ids. */
export function recordsOf<Text>(rows: Iterable<Row<Text>>): Map<string, Stored<Text>> {
  const records = new Map<string, Stored<Text>>();
  for (const { key, text, ...place } of rows) {
    const id = idOf(place);
    if (!records.has(id)) records.set(id, { place, rows: new Map() });
    records.get(id)!.rows.set(key, text);
  }
  return records;
}
