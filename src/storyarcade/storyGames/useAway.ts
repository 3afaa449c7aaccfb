import { useEffect, useState } from "react";
import { useOfflineStatus } from "../../sw-register/status.ts";
import { areKept } from "../runner/onDevice.ts";
import { WORLD_RUNNERS } from "../runner/runners.ts";

const NONE: ReadonlySet<string> = new Set();

async function findAway(): Promise<Set<string>> {
  const found = await Promise.all(
    [...WORLD_RUNNERS].map(async ([id, { needs }]) => ((await areKept(needs)) ? [] : [id])),
  );
  return new Set(found.flat());
}

/** The worlds that can't be opened here: there is no network, and they were never opened on this device. */
export function useAway(isLooking: boolean): ReadonlySet<string> {
  const { online } = useOfflineStatus();
  const [away, setAway] = useState(NONE);
  useEffect(() => {
    if (!isLooking) return;
    let isHere = true;
    const show = (found: ReadonlySet<string>) => isHere && setAway(found);
    if (online) show(NONE);
    else findAway().then(show, () => {});
    return () => {
      isHere = false;
    };
  }, [online, isLooking]);
  return away;
}
