import { useEffect, useRef, useState } from "react";
import { useKept } from "../frame/useKept.ts";
import type { SqlOrder, SqlReply } from "./types.ts";

const loadSql = () => import("./sqlWorker.ts?worker&inline");

const NOT_HERE: SqlReply = {
  table: null,
  changed: 0,
  error: "The database did not arrive. Check your connection and run again.",
  wanted: [],
  database: new Uint8Array(),
};

/** Far more than a child types in; a device keeps only a few million letters for all of the app. */
const MOST_KEPT = 100_000;

const asText = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));
const asBytes = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

/** The child's database. It is there again the next day, and outlives a query that had to be stopped. */
export function useDatabase() {
  const [isBusy, setBusy] = useState(false);
  const [reply, setReply] = useState<SqlReply | null>(null);
  /** What "Start again" took away, until the next query. */
  const [before, setBefore] = useState<Uint8Array>();
  const worker = useRef<Worker | null>(null);
  const [stored, store] = useKept("sqllab database", "");
  const kept = useRef<Uint8Array | undefined>(undefined);
  const known = useRef("");
  const keep = (database?: Uint8Array) => {
    kept.current = database;
    known.current = database && database.length < MOST_KEPT ? asText(database) : "";
    store(known.current);
  };
  /** The script whose reply counts: the database may arrive when the child has stopped it. */
  const asked = useRef(0);

  const dismiss = () => {
    worker.current?.terminate();
    worker.current = null;
  };
  useEffect(() => {
    loadSql().catch(() => {});
    return dismiss;
  }, []);

  const run = async (script: string) => {
    asked.current += 1;
    const mine = asked.current;
    setBusy(true);
    setBefore(undefined);
    try {
      const { default: SqlWorker } = await loadSql();
      if (asked.current !== mine) return;
      worker.current ??= new SqlWorker();
      worker.current.onmessage = ({ data }: MessageEvent<SqlReply>) => {
        keep(data.database);
        setBusy(false);
        setReply(data);
      };
      worker.current.postMessage({ run: script, database: kept.current } satisfies SqlOrder);
    } catch {
      if (asked.current !== mine) return;
      setBusy(false);
      setReply(NOT_HERE);
    }
  };

  /** Ends a query that goes on for ever. The database is as it was before it. */
  const stop = () => {
    asked.current += 1;
    dismiss();
    setBusy(false);
  };

  // Another tab has changed it, and the worker goes on with its own.
  useEffect(() => {
    if (stored === known.current) return;
    stop();
    known.current = stored;
    kept.current = stored ? asBytes(stored) : undefined;
  }, [stored]);

  /** Puts another database in place of the child's; without one, the school as it was at first. */
  const turnTo = (database?: Uint8Array) => {
    stop();
    setBefore(kept.current);
    keep(database);
    setReply(null);
  };
  return { isBusy, reply, before, run, stop, turnTo };
}
