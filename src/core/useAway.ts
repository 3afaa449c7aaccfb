import { useEffect, useState } from "react";
import { areKept } from "./onDevice.ts";

/** What has a page or files of its own: its id, and the addresses without which it can't be opened. */
type Needs = Iterable<readonly [id: string, paths: readonly string[]]>;

const NONE: ReadonlySet<string> = new Set();

async function findAway(all: Needs): Promise<ReadonlySet<string>> {
  const found = await Promise.all(
    [...all].map(async ([id, paths]) => ((await areKept(paths)) ? [] : [id])),
  );
  return new Set(found.flat());
}

/** The ids of what can't be opened here: there is no network, and it was never opened on this device. */
export function useAway(all: Needs, isLooking: boolean): ReadonlySet<string> {
  const [away, setAway] = useState(NONE);
  useEffect(() => {
    if (!isLooking) return;
    let asked = 0;
    const look = () => {
      asked += 1;
      const mine = asked;
      const show = (found: ReadonlySet<string>) => mine === asked && setAway(found);
      if (navigator.onLine === false) findAway(all).then(show, () => {});
      else show(NONE);
    };
    look();
    window.addEventListener("online", look);
    window.addEventListener("offline", look);
    return () => {
      asked = 0;
      window.removeEventListener("online", look);
      window.removeEventListener("offline", look);
    };
  }, [isLooking]);
  return away;
}
