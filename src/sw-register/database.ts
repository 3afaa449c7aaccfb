import type { PackItem } from "./types.ts";

/** The stores of the device's database, with the field that keys their records. */
const STORES = { queue: "id", pack: "id", meta: "key" } as const;
type StoreName = keyof typeof STORES;

let opened: Promise<IDBDatabase> | null = null;

function connect(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    if (!globalThis.indexedDB) throw new Error("no-idb");
    const request = indexedDB.open("glowbits-offline", 1);
    request.onupgradeneeded = () => {
      const database = request.result;
      for (const [name, keyPath] of Object.entries(STORES)) {
        if (!database.objectStoreNames.contains(name))
          database.createObjectStore(name, { keyPath });
      }
    };
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error("idb-open-failed"));
  });
}

/** The database, opened once per page; a failure is forgotten, so that the next call tries again. */
export function openOfflineDb(): Promise<IDBDatabase> {
  if (!opened) {
    const opening = connect();
    opened = opening;
    opening.catch(() => forget(opening));
  }
  return opened;
}

function forget(connection: Promise<IDBDatabase>): void {
  if (opened === connection) opened = null;
}

type Work = (store: (name: StoreName) => IDBObjectStore) => IDBRequest | undefined;

async function tryOnce(
  connection: Promise<IDBDatabase>,
  names: StoreName[],
  mode: IDBTransactionMode,
  work: Work,
): Promise<unknown> {
  const database = await connection;
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(names, mode);
    let request: IDBRequest | undefined;
    transaction.oncomplete = () => resolve(request?.result);
    transaction.onabort = () => reject(transaction.error ?? new Error("idb-abort"));
    try {
      request = work((name) => transaction.objectStore(name));
      // What is not told to stay goes with a tab that is closed in the same moment.
      transaction.commit?.();
    } catch (error) {
      // A record that cannot be stored: without this, what was done before it would stay done.
      transaction.abort();
      reject(error);
    }
  });
}

/** Does all the work or none of it; gives the result of the request that `work` returns. */
async function transact<T>(names: StoreName[], mode: IDBTransactionMode, work: Work): Promise<T> {
  const connection = openOfflineDb();
  try {
    return (await tryOnce(connection, names, mode, work)) as T;
  } catch {
    // A phone cuts the connection of a page in the background, and nothing tells the page.
    forget(connection);
    connection.then((database) => database.close()).catch(() => {});
    // On a full device the models of the 3D worlds make room for what a child has done.
    if (mode === "readwrite") await globalThis.caches?.delete("zq-art").catch(() => {});
    return (await tryOnce(openOfflineDb(), names, mode, work)) as T;
  }
}

export function readAll<T>(name: StoreName): Promise<T[]> {
  return transact([name], "readonly", (store) => store(name).getAll());
}

export function countRecords(name: StoreName): Promise<number> {
  return transact([name], "readonly", (store) => store(name).count());
}

export function putRecord(name: StoreName, record: unknown): Promise<unknown> {
  return transact([name], "readwrite", (store) => store(name).put(record));
}

export function removeRecord(name: StoreName, key: string): Promise<unknown> {
  return transact([name], "readwrite", (store) => store(name).delete(key));
}

/** A fact about the stores, by its key; with a value, that is kept under the key first. */
export async function offlineMeta<T>(key: string, value?: T): Promise<T | undefined> {
  if (value !== undefined) {
    await putRecord("meta", { key, value });
    return value;
  }
  const record = await transact<{ value: T } | undefined>(["meta"], "readonly", (store) =>
    store("meta").get(key),
  );
  return record?.value;
}

/** Puts a new pack in the place of the old one. When it fails, the old pack is still whole. */
export async function replacePack(
  items: unknown[],
  meta: Record<string, unknown>,
  isReplaced: (item: PackItem) => boolean = () => true,
): Promise<unknown> {
  const old = (await readAll<PackItem>("pack")).filter(isReplaced);
  return transact(["pack", "meta"], "readwrite", (store) => {
    for (const { id } of old) store("pack").delete(id);
    for (const item of items) store("pack").put(item);
    for (const [key, value] of Object.entries(meta)) store("meta").put({ key, value });
    return undefined;
  });
}
