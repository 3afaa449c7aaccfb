import type { CSSProperties } from "react";
import { tint } from "../../core/design/colour.ts";
import { ProgressBar } from "../../core/design/ProgressBar.tsx";
import { themeFor } from "../../core/design/themes.ts";
import { CARD, HAIRLINE, INK, RADII, TYPE_SCALE } from "../../core/design/tokens.ts";
import { stars } from "../rewards/money.ts";
import type { LeagueRow, LeagueStatus } from "./types.ts";

const { accent, wash } = themeFor("league");

/** The child's week beside that of others: what counts is effort. */
export function EffortLeague({ status }: { status: LeagueStatus }) {
  const { yourTier, nextTier, tiers, table = [] } = status;
  return (
    <>
      {yourTier && <YourTier tier={yourTier} next={nextTier} />}
      {Array.isArray(tiers) && (
        <ul style={TIERS}>
          {tiers.map(({ icon, name, min }) => (
            <li key={name} style={{ ...TIER, ...(name === yourTier?.name && YOUR_TIER) }}>
              {icon} {name} · {stars(min)}
            </li>
          ))}
        </ul>
      )}
      <p style={{ margin: "20px 2px 10px", fontSize: 14, color: INK.muted }}>
        This week's effort league (points earned in the last 7 days):
      </p>
      <ol style={{ ...CARD, margin: 0, padding: 0, overflow: "hidden", listStyle: "none" }}>
        {table.map((row, i) => (
          <TableRow key={`${row.name} ${i}`} row={row} />
        ))}
      </ol>
    </>
  );
}

interface YourTierProps {
  tier: NonNullable<LeagueStatus["yourTier"]>;
  next: LeagueStatus["nextTier"];
}

function YourTier({ tier: { icon, name, points }, next }: YourTierProps) {
  return (
    <div style={{ ...CARD, textAlign: "center" }}>
      <div style={TYPE_SCALE.title}>
        <span aria-hidden="true" style={{ display: "block", fontSize: 56, lineHeight: 1.2 }}>
          {icon}
        </span>
        {name} tier
      </div>
      <div style={{ margin: "4px 0 12px", fontSize: 15, color: INK.muted }}>
        {stars(points)} this week
      </div>
      {next ? (
        <>
          <ProgressBar
            label={`On the way to ${next.name}`}
            part={points}
            total={points + next.toGo}
            color={accent}
            height={10}
          />
          <p style={{ margin: "10px 0 0", fontSize: 14.5, lineHeight: 1.5 }}>
            Just <b>{stars(next.toGo)}</b> more to reach {next.icon} <b>{next.name}</b>! Keep
            practising 💪
          </p>
        </>
      ) : (
        <p style={{ margin: 0, fontSize: 15, fontWeight: 700 }}>
          🎉 Top tier — you're a legend this week!
        </p>
      )}
    </div>
  );
}

const TIERS: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  justifyContent: "center",
  gap: 6,
  margin: "12px 0 0",
  padding: 0,
  listStyle: "none",
};

const TIER: CSSProperties = {
  padding: "5px 11px",
  border: `1.5px solid ${HAIRLINE}`,
  borderRadius: RADII.pill,
  fontSize: 13,
  color: INK.muted,
};

const YOUR_TIER: CSSProperties = {
  border: `1.5px solid ${accent}`,
  background: tint(accent, 0.88),
  color: "inherit",
  fontWeight: 750,
};

const MEDALS = ["🥇", "🥈", "🥉"];

function TableRow({ row: { rank, name, weekPoints, you } }: { row: LeagueRow }) {
  const medal = MEDALS[rank - 1];
  return (
    <li
      aria-current={you || undefined}
      style={{
        display: "flex",
        alignItems: "center",
        gap: 12,
        minHeight: 48,
        padding: "0 16px",
        borderTop: rank > 1 ? `1px solid ${HAIRLINE}` : undefined,
        ...(you && { background: wash, fontWeight: 800 }),
      }}
    >
      <span
        style={{
          width: 30,
          fontSize: medal ? 22 : 14.5,
          fontWeight: 700,
          color: medal ? INK.warning : INK.muted,
        }}
      >
        {medal ?? `#${rank}`}
      </span>
      <span translate={false} style={{ flex: 1, minWidth: 0 }}>
        {name}
      </span>
      <span style={TYPE_SCALE.num}>{stars(weekPoints)}</span>
    </li>
  );
}
