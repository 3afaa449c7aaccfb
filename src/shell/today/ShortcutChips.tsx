import { alpha } from "../../core/design/colour.ts";
import { themeFor } from "../../core/design/themes.ts";
import { COLORS, RADII } from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { getRegion } from "../../core/region.ts";
import { destinationGroups } from "../hubs/destinations.ts";
import type { BlockProps } from "./types.ts";

function playIsOpen(): boolean {
  return destinationGroups("play", getRegion()).some(({ items }) => items.length > 0);
}

/** The standing shortcuts; none to a place that is closed. */
export function ShortcutChips({ data, go, tap }: BlockProps<"chips">) {
  const { wallet, power, max } = data;
  const points = wallet?.points;
  const chips = [
    {
      screen: "honing",
      theme: "power",
      emoji: "⚡",
      label: "Forge",
      detail: power?.chapterTitle ? `Chapter ${power.chapter}` : "Hone your power",
      open: featureOn("honing"),
    },
    {
      screen: "rewards",
      theme: "rewards",
      emoji: "🎁",
      label: "Rewards",
      detail: typeof points === "number" ? `${points.toLocaleString()} ⭐` : "Spend points",
      open: featureOn("rewards"),
    },
    {
      screen: "play",
      theme: "arcade",
      emoji: "🎲",
      label: "Surprise me",
      detail: "Something fun",
      open: playIsOpen(),
    },
  ]
    .slice(0, max)
    .filter(({ open }) => open);
  if (chips.length === 0) return null;
  return (
    <div style={{ display: "flex", gap: 10 }}>
      {chips.map(({ screen, theme, emoji, label, detail }) => (
        <button
          key={screen}
          type="button"
          onClick={() => go(screen)}
          style={{
            display: "flex",
            // Alone it is as wide as the page, and one line is enough.
            flexDirection: chips.length > 1 ? "column" : "row",
            flex: "1 1 0",
            alignItems: "center",
            justifyContent: "center",
            columnGap: 8,
            minWidth: 0,
            minHeight: tap,
            padding: "10px 8px",
            border: `1px solid ${alpha(themeFor(theme).accent, 0.28)}`,
            borderRadius: RADII.lg,
            background: themeFor(theme).wash,
            color: COLORS.text,
            cursor: "pointer",
          }}
        >
          <span aria-hidden="true" style={{ fontSize: 20 }}>
            {emoji}
          </span>
          <span style={{ fontSize: 14, fontWeight: 750 }}>{label}</span>
          <span style={{ fontSize: 12.5 }}>{detail}</span>
        </button>
      ))}
    </div>
  );
}
