import { rankStyle } from "./rankStyles.ts";
import { pill } from "./rewardStyles.ts";
import type { RankInfo } from "./types.ts";
import { useRank } from "./useRank.ts";

function whatIsNext({ masteredCount, nextRankAt }: RankInfo): string {
  if (nextRankAt === null) return "top rank!";
  const left = nextRankAt - masteredCount;
  // A rank asks for more than a count of topics.
  return left > 0 ? `${left} more to rank up` : "see My Rank for the next one";
}

/** The child's rank in a word. */
export function RankChip() {
  const info = useRank();
  if (!info) return null;
  const { rank, masteredCount } = info;
  const { emoji, color } = rankStyle(rank);
  return (
    <span
      title={`${rank} — ${masteredCount} topics mastered · ${whatIsNext(info)}`}
      style={{
        // Without the edge and the height of the buttons beside it: there is nothing to press.
        alignSelf: "center",
        padding: "5px 12px",
        ...pill(color),
        fontSize: 14,
        fontWeight: 750,
        whiteSpace: "nowrap",
      }}
    >
      {emoji} {rank}
    </span>
  );
}
