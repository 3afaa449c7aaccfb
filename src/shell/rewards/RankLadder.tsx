import { CARD, COLORS, HAIRLINE_STRONG, INK, ON_COLOR, PAPER } from "../../core/design/tokens.ts";
import { facetLabel } from "./facets.ts";
import type { LadderRung } from "./types.ts";

/** Every rank there is, those of the child marked. */
export function RankLadder({ ladder }: { ladder: LadderRung[] }) {
  return (
    <ol style={{ display: "grid", gap: 8, margin: 0, padding: 0, listStyle: "none" }}>
      {ladder.map((rung) => (
        <Rung key={rung.id} rung={rung} />
      ))}
    </ol>
  );
}

function Rung({ rung }: { rung: LadderRung }) {
  const { n, name, held, need, unlocks } = rung;
  const needs = Object.entries(need).map(([facet, count]) => `${count} ${facetLabel(facet)}`);
  return (
    <li
      style={{
        ...CARD,
        display: "flex",
        alignItems: "center",
        gap: 12,
        padding: "12px 14px",
        ...(held
          ? { border: `2px solid ${COLORS.success}` }
          : { background: PAPER.sunken, boxShadow: "none", color: INK.muted }),
      }}
    >
      <span
        style={{
          display: "grid",
          flexShrink: 0,
          placeItems: "center",
          width: 30,
          height: 30,
          borderRadius: "50%",
          fontSize: 14,
          fontWeight: 800,
          ...(held
            ? { background: INK.success, color: ON_COLOR.primary }
            : { border: `2px solid ${HAIRLINE_STRONG}` }),
        }}
      >
        {held ? "✓" : n}
      </span>
      <span style={{ flex: 1, minWidth: 0, fontSize: 13, lineHeight: 1.4 }}>
        <span style={{ display: "flex", justifyContent: "space-between", gap: 8 }}>
          <b style={{ fontSize: 15.5 }}>{name}</b>
          {unlocks[0] && <span style={{ textAlign: "right" }}>{unlocks[0]}</span>}
        </span>
        <span style={{ color: INK.muted }}>{needs.join(" · ")}</span>
      </span>
    </li>
  );
}
