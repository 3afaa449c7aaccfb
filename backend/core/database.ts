import { existsSync, mkdirSync, statSync } from "node:fs";
import { dirname } from "node:path";
import { connect, release } from "./connection.ts";
import { copyOf, mend } from "./mending.ts";
import { isDamage, openFile, saveCopy } from "./openFile.ts";
import { changesOf, type Rows, renewed, rowsOf, valueFrom } from "./rows.ts";
import { type Connection, idOf, type Place, recordsOf } from "./tables.ts";

export type Entry = [Place, value: unknown];

export interface RecordFile {
  /** What the file held when it was opened, but for what could not be read. */
  entries: Entry[];
  /** Records that have lost something for good. */
  incomplete: Place[];
  /** Keeps what nobody can use where it holds up nothing, for whoever wants to mend it. */
  setAside(place: Place, why: unknown): void;
  /** What was replied to a request; undefined when there was none, or it changed nothing. */
  replyTo(request: bigint): string | undefined;
  /** Puts values in the place of the old ones, with replies: all of them, or none when it fails. */
  write(entries: Entry[], replies: Map<bigint, KeptReply>): void;
}

export interface KeptReply {
  at: number;
  /** JSON. */
  text: string;
}

/** What a damaged file has lost for good is at most an hour old. A new store is copied sooner, as it fills. */
const FIRST_PAUSE_MS = 60_000;
const LONGEST_PAUSE_MS = 3_600_000;

function statements(connection: Connection) {
  return {
    connection,
    remove: connection.prepare(
      "DELETE FROM records WHERE region = ? AND owner = ? AND name = ? AND key = ?",
    ),
    // An update leaves a row where it is in their order.
    put: connection.prepare(
      `INSERT INTO records (region, owner, name, key, text) VALUES (?, ?, ?, ?, ?)
       ON CONFLICT DO UPDATE SET text = excluded.text`,
    ),
    findReply: connection.prepare("SELECT reply FROM replies WHERE id = ?").raw(),
    putReply: connection.prepare("INSERT OR REPLACE INTO replies VALUES (?, ?, ?)"),
  };
}

/** Opens the file with the back-end's records, or makes it. */
export function openDatabase(file: string): RecordFile {
  mkdirSync(dirname(file), { recursive: true });
  const opened = openFile(file);
  let sql = statements(opened.connection);
  let copiedAt = existsSync(copyOf(file)) ? statSync(copyOf(file)).mtimeMs : 0;
  let pause = FIRST_PAUSE_MS;
  const saved = recordsOf(opened.rows);

  /** Does something in the file. One that is damaged meanwhile is written anew: all is in memory. */
  const use = <T>(work: () => T): T => {
    try {
      return work();
    } catch (error) {
      // A full disk has ended the transaction already.
      if (sql.connection.inTransaction) sql.connection.exec("ROLLBACK");
      if (!isDamage(error)) throw error;
      mend(file, () => release(sql.connection), saved);
      sql = statements(connect(file));
      return work();
    }
  };
  const saveCopyNowAndThen = () => {
    const now = Date.now();
    if (Math.abs(now - copiedAt) < pause) return;
    copiedAt = now;
    pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    try {
      use(() => saveCopy(sql.connection, file));
    } catch (error) {
      console.error(`No copy of ${file} could be made`, error);
    }
  };

  const setAside = (place: Place, why: unknown) => {
    const { region, owner, name } = place;
    console.error(`A record could not be read and was set aside: ${idOf(place)}`, why);
    const which = "WHERE region = ? AND owner = ? AND name = ?";
    const { connection } = sql;
    connection.transaction(() => {
      connection
        .prepare(`INSERT INTO aside SELECT ?, * FROM records ${which} ORDER BY rowid`)
        .run(Date.now(), region, owner, name);
      connection.prepare(`DELETE FROM records ${which}`).run(region, owner, name);
    })();
    saved.delete(idOf(place));
  };
  const entries = [...saved.values()].flatMap((record): Entry[] => {
    try {
      const value = valueFrom(record.rows);
      // In the file a new entry stands behind all others; from now on it has its place in its map.
      record.rows = rowsOf(value, record.rows);
      return [[record.place, value]];
    } catch (error) {
      setAside(record.place, error);
      return [];
    }
  });

  return {
    entries,
    incomplete: opened.incomplete,
    setAside,
    replyTo(id) {
      const [reply] = (use(() => sql.findReply.get(id)) ?? []) as [reply?: ArrayBuffer];
      return reply && Buffer.from(reply).toString();
    },
    write(values, replies) {
      const changed = values.flatMap(([place, value]) => {
        const old: Rows = saved.get(idOf(place))?.rows ?? new Map();
        const next = rowsOf(value, old);
        const changes = changesOf(old, next);
        const isChanged = changes.gone.length + changes.written.length > 0;
        return isChanged ? [{ place, old, next, changes }] : [];
      });
      // What has changed nothing may be done again: its reply need not be kept.
      if (changed.length === 0) return;
      use(() => {
        sql.connection.exec("BEGIN");
        for (const { place, changes } of changed) {
          const { region, owner, name } = place;
          for (const key of changes.gone) sql.remove.run(region, owner, name, key);
          for (const [key, text] of changes.written) sql.put.run(region, owner, name, key, text);
        }
        for (const [id, { at, text }] of replies) sql.putReply.run(id, at, Buffer.from(text));
        sql.connection.exec("COMMIT");
      });
      for (const { place, old, next, changes } of changed) {
        saved.set(idOf(place), { place, rows: renewed(old, next, changes) });
      }
      saveCopyNowAndThen();
    },
  };
}
