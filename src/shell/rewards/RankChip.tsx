import { alpha } from "../../core/design/colour.ts";
import { pill } from "./looks.ts";
import { rankStyle } from "./rankStyles.ts";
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
        display: "inline-flex",
        alignItems: "center",
        minHeight: 44,
        padding: "0 14px",
        ...pill(color),
        border: `1px solid ${alpha(color, 0.35)}`,
        fontSize: 14,
        fontWeight: 750,
        whiteSpace: "nowrap",
      }}
    >
      {emoji} {rank}
    </span>
  );
}
