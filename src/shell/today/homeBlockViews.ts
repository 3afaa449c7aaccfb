import type { ComponentType } from "react";
import { DailyGoalMeter } from "./DailyGoalMeter.tsx";
import { DailyReasonCard } from "./DailyReasonCard.tsx";
import { LiveClassCards } from "./LiveClassCards.tsx";
import { MoreForYouShelf } from "./MoreForYouShelf.tsx";
import { NextUpCard } from "./NextUpCard.tsx";
import { ShortcutChips } from "./ShortcutChips.tsx";
import { TodaysPlan } from "./TodaysPlan.tsx";
import type { BlockProps, HomeBlockKind } from "./types.ts";

/** Block kind → what draws it. */
export const HOME_BLOCK_VIEWS: { [K in HomeBlockKind]: ComponentType<BlockProps<K>> } = {
  nextup: NextUpCard,
  live: LiveClassCards,
  chips: ShortcutChips,
  assigned: TodaysPlan,
  goal: DailyGoalMeter,
  daily: DailyReasonCard,
  more: MoreForYouShelf,
};
