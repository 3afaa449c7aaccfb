import { ProgressBar } from "../../core/design/ProgressBar.tsx";
import { COLORS, textInk } from "../../core/design/tokens.ts";
import type { BattleState } from "./types.ts";

interface RowProps {
  name: string;
  score: number;
  idx: number;
  total: number;
  color: string;
}

function Row({ name, score, idx, total, color }: RowProps) {
  return (
    <div translate={false} style={{ flex: 1, minWidth: 0 }}>
      <div
        style={{
          display: "flex",
          justifyContent: "space-between",
          gap: 6,
          marginBottom: 5,
          fontWeight: 750,
          color: textInk(color),
        }}
      >
        <span style={{ overflowWrap: "anywhere" }}>{name}</span>
        <span style={{ flexShrink: 0 }}>{`⭐ ${score}`}</span>
      </div>
      <ProgressBar label={`${name}: questions answered`} part={idx} total={total} color={color} />
    </div>
  );
}

/** How far both players are, side by side. */
export function ProgressRows({ state }: { state: BattleState }) {
  const { me, opponent, total = 0 } = state;
  return (
    <div style={{ display: "flex", alignItems: "end", gap: 18, marginBottom: 14 }}>
      <Row
        name="You"
        score={me?.score ?? 0}
        idx={me?.idx ?? 0}
        total={total}
        color={COLORS.primary}
      />
      {opponent && <Row {...opponent} total={total} color="#a855f7" />}
    </div>
  );
}
