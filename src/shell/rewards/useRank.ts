import { useEffect, useState } from "react";
import { apiRequest } from "../../core/api.ts";
import { celebrate } from "../../core/media/celebrate.ts";
import { ownKey } from "../../core/ownKey.ts";
import { clearOnChildChange } from "../../core/session.ts";
import { readText, writeText } from "../../core/storage.ts";
import type { RankInfo } from "./types.ts";

const SEEN_KEY = "zq_rank_seen";

let known: RankInfo | null = null;
clearOnChildChange(() => {
  known = null;
});

/** Celebrates a rank that is higher than any this child has seen on the device, but not the first of all. */
function celebrateIfNew(rankIndex: unknown): void {
  const seen = Number.parseInt(readText("local", ownKey(SEEN_KEY)) ?? "", 10);
  const highest = Number.isNaN(seen) ? -1 : seen;
  if (typeof rankIndex !== "number" || rankIndex <= highest) return;
  writeText("local", ownKey(SEEN_KEY), String(rankIndex));
  if (highest >= 0) celebrate({ big: true });
}

/** The child's rank, read once for the whole page; null until it is known. */
export function useRank(): RankInfo | null {
  const [rank, setRank] = useState(known);
  useEffect(() => {
    if (known) return undefined;
    let current = true;
    apiRequest<RankInfo>("GET", "/kid/rank").then(
      (reply) => {
        if (!current || !reply?.rank) return;
        known = reply;
        setRank(reply);
        celebrateIfNew(reply.rankIndex);
      },
      () => {},
    );
    return () => {
      current = false;
    };
  }, []);
  return rank;
}
