import type { CSSProperties } from "react";
import { LoadState } from "../../core/design/LoadState.tsx";
import { CARD, COLORS, HAIRLINE, INK } from "../../core/design/tokens.ts";
import { useApiData } from "../../core/useApiData.ts";
import type { ClassBoardReply, ClassRow } from "./types.ts";

const MEDALS = new Map([
  [1, "🥇"],
  [2, "🥈"],
  [3, "🥉"],
]);

/** The reply's `top` holds so many places: who stands below has a line of their own. */
const TOP_PLACES = 10;

function Line({ row, isApart }: { row: ClassRow; isApart?: boolean }) {
  const { rank, name, mastered, you } = row;
  return (
    <li
      style={{
        ...ROW,
        borderTop: isApart ? `3px double ${COLORS.dim}` : undefined,
        borderBottom: `1px solid ${HAIRLINE}`,
        ...(you && { color: INK.primary, fontWeight: 800 }),
      }}
    >
      <span style={{ width: 34, textAlign: "center" }}>{MEDALS.get(rank) ?? rank}</span>
      <span translate={false} style={{ flex: 1, minWidth: 0, overflowWrap: "anywhere" }}>
        {you ? `${name} (you)` : name}
      </span>
      <span style={{ color: INK.muted, fontVariantNumeric: "tabular-nums" }}>{mastered}</span>
    </li>
  );
}

function NoClass() {
  return (
    <div style={{ ...CARD, textAlign: "center" }}>
      <div aria-hidden="true" style={{ fontSize: 44, lineHeight: 1.3 }}>
        🏫
      </div>
      <b style={{ fontSize: 18 }}>Join a class to see the leaderboard</b>
      <p style={{ margin: "8px 0 0", color: INK.muted, lineHeight: 1.5 }}>
        Ask your teacher for a class code, then enter it under “Join a class”.
      </p>
    </div>
  );
}

/** Where the child stands in their class by mastered facts. */
export function ClassLeaderboard() {
  const { loading, data } = useApiData<Partial<ClassBoardReply>>("/kid/class-leaderboard");
  if (loading) return <LoadState error={null} onRetry={() => {}} />;
  if (!data?.inClass) return <NoClass />;
  const { rank, total, you, top = [] } = data;
  return (
    <>
      <div style={{ ...CARD, marginBottom: 12, background: "#fffbeb", textAlign: "center" }}>
        <div aria-hidden="true" style={{ fontSize: 44, lineHeight: 1.3 }}>
          🏆
        </div>
        <b style={{ fontSize: 20 }}>
          {rank ? `You're #${rank} of ${total}` : `${total} in your class`}
        </b>
        <div style={{ marginTop: 4, color: INK.muted, fontSize: 14 }}>
          {you && `${you.mastered} facts mastered · `}ranked by facts mastered
        </div>
      </div>
      <ol style={{ ...CARD, margin: 0, padding: "4px 14px", listStyle: "none" }}>
        {top.map((row) => (
          <Line key={`${row.rank} ${row.name}`} row={row} />
        ))}
        {you && rank && rank > TOP_PLACES ? <Line row={{ ...you, rank }} isApart /> : null}
      </ol>
    </>
  );
}

const ROW: CSSProperties = {
  display: "flex",
  alignItems: "center",
  gap: 10,
  padding: "11px 2px",
  fontSize: 16,
};
