import { useEffect, useRef, useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import { useDay } from "../../core/useDay.ts";
import type {
  AvatarState,
  DailyQuest,
  QuestChest,
  RewardProduct,
  SavingsGoal,
  WalletReply,
} from "./types.ts";
import { useActions } from "./useActions.ts";

async function readRewards() {
  const read = <T>(path: string) => apiRequest<T>("GET", path);
  const [wallet, quests, goals, products, avatar, charities, chest] = await Promise.all([
    read<WalletReply>("/kid/wallet"),
    read<DailyQuest[]>("/kid/quests"),
    read<SavingsGoal[]>("/kid/goals"),
    read<RewardProduct[]>("/rewards/catalog"),
    read<AvatarState>("/kid/avatar"),
    read<string[]>("/charities"),
    read<QuestChest>("/kid/quest-chest").catch(() => null),
  ]);
  return { wallet, quests, goals, products, avatar, charities, chest };
}

type RewardsData = Awaited<ReturnType<typeof readRewards>>;

/** All that the Rewards screen shows, read again after everything that changes it. */
export function useRewards() {
  const [data, setData] = useState<RewardsData | null>(null);
  const [failure, setFailure] = useState<string | null>(null);
  const latest = useRef<Promise<unknown>>(null);

  const load = async () => {
    const reads = readRewards();
    latest.current = reads;
    const next = await reads;
    // An older reading must not bring back what has been spent since.
    if (latest.current === reads) setData(next);
    else await latest.current;
  };

  const start = async () => {
    setFailure(null);
    await load().catch((error) => setFailure(errorText(error, "Could not load")));
  };
  // Every day has quests of its own.
  const day = useDay();
  useEffect(() => void start(), [day]);

  return { data, failure, start, ...useActions(load) };
}
