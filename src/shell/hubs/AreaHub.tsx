import type { CSSProperties, ReactNode } from "react";
import { cardGrid } from "../../core/design/cardGrid.ts";
import { shade } from "../../core/design/colour.ts";
import { Page } from "../../core/design/ScreenFrame.tsx";
import { bannerPalette, themeFor } from "../../core/design/themes.ts";
import {
  CARD,
  ELEVATION,
  GHOST_BUTTON,
  INK,
  RADII,
  softGround,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { getRegion } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import { DestinationTile } from "./DestinationTile.tsx";
import { type Destination, destinationGroups } from "./destinations.ts";
import { tabFor } from "./tabs.ts";
import { readUsage, recentlyUsed } from "./usage.ts";

interface AreaHubProps {
  /** The tab whose places are listed. */
  area: string;
  go: Go;
  /** The least height of a tile, in pixels. */
  tap?: number;
  intro?: string;
  /** Screens that the children open: they are not listed a second time. */
  above?: string[];
  children?: ReactNode;
}

/** The page of one area: what is special there, then its places by group. */
export function AreaHub({ area, go, tap = 48, intro, above = [], children }: AreaHubProps) {
  const tab = tabFor(area);
  const theme = themeFor(tab.theme);
  const { base, deepStop, ink, inkSoft } = bannerPalette(theme);
  const groups = destinationGroups(area, getRegion()).map(({ name, items }) => ({
    name,
    items: items.filter(({ route }) => !above.includes(route)),
  }));
  const recent = recentlyUsed(area, getRegion(), readUsage());
  const closed = groups.every(({ items }) => items.length === 0);
  return (
    <Page maxWidth={720} wash={theme.wash}>
      <div
        style={{
          display: "flex",
          alignItems: "center",
          gap: 14,
          padding: "16px 18px",
          marginBottom: 18,
          borderRadius: RADII.lg,
          color: ink,
          background: `linear-gradient(120deg, ${base}, ${deepStop})`,
          boxShadow: ELEVATION.ledge(shade(theme.deep, 0.26)),
        }}
      >
        <span aria-hidden="true" style={{ fontSize: 34, lineHeight: 1 }}>
          {tab.icon}
        </span>
        <div>
          <h1 className="zq-banner-title" style={{ ...TYPE_SCALE.title, margin: 0 }}>
            {tab.label}
          </h1>
          <div style={{ color: inkSoft, fontSize: 13.5, lineHeight: 1.4 }}>
            {intro ?? tab.blurb}
          </div>
        </div>
      </div>
      {children}
      {recent.length > 0 && <RecentlyUsed places={recent} go={go} />}
      {closed ? (
        <AllOpensSoon go={go} />
      ) : (
        groups.map(({ name, items }) => (
          <section key={name} aria-label={name} style={{ marginBottom: 22 }}>
            <GroupHeading>{name}</GroupHeading>
            <div style={cardGrid(150, "auto-fit")}>
              {items.map((place, i) => (
                <DestinationTile
                  key={place.label}
                  d={place}
                  go={go}
                  accent={theme.accent}
                  ground={softGround(i)}
                  tap={tap}
                />
              ))}
            </div>
            {items.length === 0 && (
              <p style={SOON}>🌱 This opens soon. We are still building it for you.</p>
            )}
          </section>
        ))
      )}
    </Page>
  );
}

const SOON: CSSProperties = {
  margin: 0,
  padding: "14px 16px",
  border: "1.5px dashed rgba(120, 92, 48, 0.3)",
  borderRadius: RADII.lg,
  color: INK.muted,
  fontSize: 14,
};

/** A heading of level 2 that stays small on phones, where those of the pages are large. */
function GroupHeading({ children }: { children: string }) {
  return (
    <div
      role="heading"
      aria-level={2}
      style={{ ...TYPE_SCALE.eyebrow, fontSize: 12, color: INK.muted, margin: "0 2px 9px" }}
    >
      {children}
    </div>
  );
}

function RecentlyUsed({ places, go }: { places: Destination[]; go: Go }) {
  return (
    <section aria-label="Recently used" style={{ marginBottom: 22 }}>
      <GroupHeading>Recently used</GroupHeading>
      <div
        data-scrolls
        style={{ display: "flex", gap: 8, overflowX: "auto", padding: "2px 2px 8px" }}
      >
        {places.map(({ route, emoji, label }) => (
          <button
            key={route}
            type="button"
            onClick={() => go(route)}
            style={{ ...GHOST_BUTTON, flexShrink: 0, borderRadius: RADII.pill }}
          >
            <span aria-hidden="true">{emoji}</span>
            {label}
          </button>
        ))}
      </div>
    </section>
  );
}

/** In place of the groups while no place of the area is open. */
function AllOpensSoon({ go }: { go: Go }) {
  return (
    <div style={{ ...CARD, textAlign: "center", padding: "30px 20px" }}>
      <div aria-hidden="true" style={{ fontSize: 46, lineHeight: 1.2 }}>
        🌱
      </div>
      <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.title, margin: "8px 0 6px" }}>
        Opening soon
      </div>
      <p style={{ margin: "0 auto 18px", maxWidth: 340, color: INK.muted, lineHeight: 1.5 }}>
        We are still building this place for you. There is plenty to do today until then!
      </p>
      <button type="button" onClick={() => go("home")} style={touchPrimaryButton()}>
        See what's on today
      </button>
    </div>
  );
}
