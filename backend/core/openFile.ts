import { existsSync, readFileSync, renameSync, rmSync, statSync } from "node:fs";
import Database from "libsql";
import { check, claim, connect, makeEmpty, release } from "./connection.ts";
import { copyOf, mend } from "./mending.ts";
import { type Connection, type Place, type Row, readRows, TABLES } from "./tables.ts";
import { readLog } from "./writeAheadLog.ts";

const codeOf = (error: unknown) => String((error as { code?: unknown }).code);
export const isDamage = (error: unknown) => /^SQLITE_(NOTADB|CORRUPT)/.test(codeOf(error));

interface Opened {
  connection: Connection;
  rows: Row[];
  /** Records that have lost something for good. */
  incomplete: Place[];
}

/** Opens a file in which everything is sound. For any other it gives what lets go of it. */
function openSound(file: string): Opened | (() => void) {
  const log = `${file}-wal`;
  if (!existsSync(file) || statSync(file).size === 0) {
    // Opening it then would throw its log away.
    if ([log, copyOf(file)].some((part) => existsSync(part))) return () => {};
    makeEmpty(file);
  }
  const connection = new Database(file);
  try {
    claim(connection);
    if (existsSync(log) && readLog(readFileSync(log)).isCutShort) return () => connection.close();
    check(connection);
    connection.exec(TABLES);
    connection.exec("PRAGMA wal_checkpoint(TRUNCATE)");
  } catch (error) {
    if (codeOf(error) === "SQLITE_BUSY") {
      throw new Error(`Another program is using ${file}. Stop it, then try again.`);
    }
    if (!/^SQLITE_(NOTADB|CORRUPT|CONSTRAINT|ERROR)/.test(codeOf(error))) throw error;
    return () => connection.close();
  }
  const rows = [...readRows(connection)];
  if (rows.includes(null)) return () => release(connection);
  // Older versions left in the file what was deleted.
  const [version] = connection.prepare("PRAGMA user_version").raw().get() as [number];
  if (version === 0) connection.exec("VACUUM; PRAGMA user_version = 1");
  return { connection, rows: rows as Row[], incomplete: [] };
}

/** Opens a database for this program alone, or makes it. One that is damaged is mended first. */
export function openFile(file: string): Opened {
  const opened = openSound(file);
  if (typeof opened === "object") return opened;
  const incomplete = mend(file, opened);
  const connection = connect(file);
  return { connection, rows: [...readRows(connection)] as Row[], incomplete };
}

/**
 * Leaves of old replies what was earned. Whoever waits for a reply waits for hours; later, a device only
 * wants to know that it need not ask again.
 */
const SHORTEN_REPLIES = `
  UPDATE replies
  SET reply = CAST(json_object('awarded', json_extract(CAST(reply AS TEXT), '$.awarded')) AS BLOB)
  WHERE length(reply) > 40 AND at < (SELECT max(at) FROM replies) - 24 * 3600 * 1000`;

/** Makes a good copy, from which a damaged database is mended. */
export function saveCopy(connection: Connection, file: string): void {
  connection.exec(SHORTEN_REPLIES);
  const next = `${copyOf(file)}.new`;
  rmSync(next, { force: true });
  connection.prepare("VACUUM INTO ?").run(next);
  // A process that is killed meanwhile leaves the old one.
  renameSync(next, copyOf(file));
}
