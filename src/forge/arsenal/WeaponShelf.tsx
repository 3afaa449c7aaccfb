import { type CSSProperties, useState } from "react";
import { CARD, COLORS, INK } from "../../core/design/tokens.ts";
import { ConfirmBuyButton } from "./ConfirmBuyButton.tsx";
import { type GearGroup, levelOf, nextTier } from "./gearGroups.ts";
import { HoneLevel } from "./LevelPips.tsx";
import { LAST, TILE } from "./PowerShelf.tsx";
import type { ArsenalState } from "./types.ts";

interface WeaponShelfProps {
  arsenal: ArsenalState;
  groups: readonly GearGroup[];
  honed: ReadonlySet<string>;
  buy: (path: string, body: object) => void;
}

export function WeaponShelf({ arsenal, groups, honed, buy }: WeaponShelfProps) {
  const { weapons, points, canBuyWeapons, costs } = arsenal;
  const prices = costs.weaponTiers;
  // What the child has is found at once; what is bought now stays under the finger.
  const [foremost] = useState(weapons);
  return (
    <>
      <p style={{ margin: "0 0 14px", lineHeight: 1.5 }}>
        One weapon per category — six tiers each ({prices[0]}–{prices[5]} ⭐, upgrades pay only the
        difference). Each category plays its own exclusive game. Hone its chapters to raise its
        level!
      </p>
      <div style={GRID}>
        {groups.map((group) => {
          const { name, items, colour, emoji = "⚔️", game } = group;
          const owned = Object.hasOwn(weapons, name) ? weapons[name] : undefined;
          const level = levelOf(group, honed);
          const next = nextTier(items, owned?.tier ?? 0, prices);
          return (
            <article
              key={name}
              style={{
                ...CARD,
                ...TILE,
                order: Object.hasOwn(foremost, name) ? -1 : 0,
                borderTop: `5px solid ${colour}`,
              }}
            >
              <div style={HEAD}>
                <b style={{ fontSize: 15.5 }}>
                  {emoji} {name}
                </b>
                <span style={{ marginLeft: "auto", fontSize: 13, color: INK.muted }}>{game}</span>
              </div>
              <span style={{ fontSize: 13.5, lineHeight: 1.5, color: INK.muted }}>
                {owned ? (
                  <b style={{ color: COLORS.text }}>
                    {owned.item} · tier {owned.tier}
                  </b>
                ) : (
                  "Not forged yet"
                )}{" "}
                · <HoneLevel level={level} colour={colour} />
              </span>
              {next ? (
                <ConfirmBuyButton
                  label={owned ? `Upgrade → ${next.item}` : `Forge ${next.item}`}
                  cost={next.cost}
                  color={COLORS.teal}
                  disabled={!canBuyWeapons || points < next.cost}
                  onBuy={() => buy("/arsenal/weapon", { category: name, item: next.item })}
                  style={LAST}
                />
              ) : (
                <b style={CROWN}>👑 Max tier — {items.at(-1)}</b>
              )}
            </article>
          );
        })}
      </div>
    </>
  );
}

const GRID: CSSProperties = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(min(270px, 100%), 1fr))",
  gap: 14,
};

const HEAD: CSSProperties = { display: "flex", flexWrap: "wrap", gap: "2px 8px" };

/** Gold is read on a dark ground only. */
const CROWN: CSSProperties = {
  ...LAST,
  padding: "11px 14px",
  borderRadius: 13,
  background: "#3b2a55",
  color: "#ffd76b",
  textAlign: "center",
};
