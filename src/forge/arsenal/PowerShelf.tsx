import { type CSSProperties, useState } from "react";
import { CARD, INK, textInk } from "../../core/design/tokens.ts";
import { ConfirmBuyButton } from "./ConfirmBuyButton.tsx";
import { type GearGroup, levelOf } from "./gearGroups.ts";
import { HoneLevel } from "./LevelPips.tsx";
import type { ArsenalState } from "./types.ts";

interface PowerShelfProps {
  arsenal: ArsenalState;
  groups: readonly GearGroup[];
  honed: ReadonlySet<string>;
  buy: (path: string, body: object) => void;
}

export function PowerShelf({ arsenal, groups, honed, buy }: PowerShelfProps) {
  const { power, points, costs } = arsenal;
  const cost = power ? costs.powerChange : costs.power;
  // The own power is found at once; what is bought now stays under the finger.
  const [foremost] = useState(power);
  return (
    <>
      <p style={{ margin: "0 0 14px", lineHeight: 1.5 }}>
        One hero, one power.{" "}
        {power
          ? `Yours is glowing below — switching costs ${cost} ⭐.`
          : `Awaken your first super-power for ${cost} ⭐ — it becomes YOUR game in every battle.`}
      </p>
      <div style={GRID}>
        {groups.map((group) => {
          const { name, colour, emoji = "⚡", game } = group;
          const isOwn = name === power;
          const level = levelOf(group, honed);
          const own: CSSProperties = {
            outline: `3px solid ${colour}`,
            boxShadow: `0 0 18px ${colour}`,
          };
          return (
            <article
              key={name}
              style={{
                ...CARD,
                ...TILE,
                order: name === foremost ? -1 : 0,
                borderTop: `5px solid ${colour}`,
                ...(isOwn && own),
              }}
            >
              <b style={{ fontSize: 15.5, lineHeight: 1.3 }}>
                {emoji} {name}
              </b>
              <span style={{ fontSize: 13, lineHeight: 1.5, color: INK.muted }}>
                {game} <HoneLevel level={level} colour={colour} />
              </span>
              {isOwn ? (
                <b style={{ ...LAST, padding: "12px 0", color: textInk(colour) }}>YOURS</b>
              ) : (
                <ConfirmBuyButton
                  label={power ? "Switch" : "Awaken"}
                  about={name}
                  cost={cost}
                  disabled={points < cost}
                  onBuy={() => buy("/arsenal/power", { power: name })}
                  style={{ ...LAST, padding: "10px 4px" }}
                />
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
  gridTemplateColumns: "repeat(auto-fill, minmax(min(190px, max(46%, 9em)), 1fr))",
  gap: 12,
};

export const TILE: CSSProperties = {
  display: "flex",
  flexDirection: "column",
  gap: 6,
  padding: 12,
  overflowWrap: "anywhere",
};

export const LAST: CSSProperties = { marginTop: "auto" };
