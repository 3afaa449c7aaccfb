import { useEffect, useState } from "react";
import { clearOnChildChange } from "../core/session.ts";
import { firstTries, readItems, unkept, whoIsHere } from "./keptItems.ts";
import { readOwnPack } from "./ownPack.ts";
import { mayBeSentBy } from "./sendItems.ts";
import type { OfflineStatus } from "./types.ts";

const STATUS_EVENT = "zq-offline";

/** True as well where the platform does not tell. */
export function isOnline(): boolean {
  return globalThis.navigator?.onLine !== false;
}

let status: OfflineStatus = {
  online: isOnline(),
  queued: 0,
  unkept: 0,
  packCount: 0,
  syncing: false,
  lastSync: null,
  lastError: null,
  sentThisSession: 0,
};

export function getOfflineStatus(): OfflineStatus {
  return { ...status };
}

/** Changes the status and tells every view that shows it. */
export function setOfflineStatus(fields: Partial<OfflineStatus>): void {
  status = { ...status, ...fields };
  window.dispatchEvent(new CustomEvent(STATUS_EVENT, { detail: getOfflineStatus() }));
}

/** Counts what is stored. Never fails. */
export async function recountOffline(): Promise<void> {
  const items = (await readItems()).filter(({ id }) => !firstTries.has(id));
  const { packCount } = status;
  const pack = await readOwnPack().catch(() => null);
  const owner = whoIsHere();
  const own = owner.kid ? items.filter((item) => mayBeSentBy(item, owner)) : items;
  setOfflineStatus({
    queued: own.length,
    unkept: own.filter(({ id }) => unkept.has(id)).length,
    packCount: pack?.items.length ?? packCount,
  });
}

clearOnChildChange(() => {
  setOfflineStatus({ lastError: null });
  recountOffline();
});

export function useOfflineStatus(): OfflineStatus {
  const [shown, setShown] = useState(getOfflineStatus);
  useEffect(() => {
    const show = () => setShown({ ...getOfflineStatus(), online: isOnline() });
    const events = [STATUS_EVENT, "online", "offline"];
    show();
    for (const event of events) window.addEventListener(event, show);
    return () => {
      for (const event of events) window.removeEventListener(event, show);
    };
  }, []);
  return shown;
}
