import type { CSSProperties } from "react";
import { textInk } from "../../core/design/tokens.ts";
import { rankStyle } from "./rankStyles.ts";
import { pill } from "./rewardStyles.ts";
import { useRank } from "./useRank.ts";

/** Who the child has become: the rank, and what it is made of. */
export function RankIdentity({ style }: { style?: CSSProperties }) {
  const info = useRank();
  if (!info) return null;
  const { rank, masteredCount = 0, facets } = info;
  const pills: [text: string, color: string][] = [
    [`🎯 ${masteredCount} mastered`, "#16a34a"],
    [`🔥 ${facets?.streak ?? 0}-day streak`, "#ea580c"],
    [`✨ ${facets?.questStars ?? 0} quest stars`, "#7c3aed"],
  ];
  return (
    <div style={{ display: "flex", flexWrap: "wrap", alignItems: "center", gap: 8, ...style }}>
      <span style={{ color: textInk(rankStyle(rank).color), fontSize: 15, fontWeight: 800 }}>
        Your {rank} identity:
      </span>
      {pills.map(([text, color]) => (
        <span
          key={text}
          style={{
            ...pill(color),
            padding: "5px 11px",
            fontSize: 13.5,
            fontWeight: 700,
          }}
        >
          {text}
        </span>
      ))}
    </div>
  );
}
