import type { ReactNode } from "react";
import { Dialog } from "../../core/access/Dialog.tsx";
import { Icon } from "../../core/design/Icon.tsx";
import {
  COLORS,
  ELEVATION,
  GHOST_BUTTON,
  HAIRLINE,
  HAIRLINE_STRONG,
  INK,
  ON_COLOR,
  PAPER,
  TYPE_SCALE,
} from "../../core/design/tokens.ts";
import { featureOn } from "../../core/features.ts";
import { yearNumber } from "../../core/region.ts";
import type { Go } from "../../core/screens.ts";
import type { KidRecord } from "../../core/session.ts";
import { initialOf } from "./initialOf.ts";

// biome-ignore format: a table reads best with one row a line
const LINKS = [
  { screen: "progress", emoji: "🏅", title: "My progress", subtitle: "Skill tree & badges" },
  { screen: "trophies", emoji: "🏆", title: "Trophies", subtitle: "What you've collected" },
  { screen: "certificates", emoji: "📜", title: "Certificates", subtitle: "Print your awards" },
  { screen: "reading", emoji: "📖", title: "Book log", subtitle: "Books you've read" },
  { screen: "joinclass", emoji: "👩‍🏫", title: "Join a class", subtitle: "Enter a class code" },
];

interface MeSheetProps {
  open: boolean;
  onClose: () => void;
  kid: KidRecord | null;
  go: Go;
  onLogout: () => void;
  /** Small controls; what they open shows inside the sheet. */
  extras: ReactNode;
}

/** All that is the child's own, on a sheet that rises from the bottom edge. */
export function MeSheet({ open, onClose, kid, go, onLogout, extras }: MeSheetProps) {
  if (!open) return null;
  return (
    <Dialog
      label="Me"
      onClose={onClose}
      backdrop={{ alignItems: "flex-end", padding: 0 }}
      style={{
        width: "100%",
        maxWidth: 520,
        maxHeight: "82vh",
        padding: "10px 16px calc(18px + env(safe-area-inset-bottom, 0px))",
        borderRadius: "22px 22px 0 0",
        background: PAPER.paper,
        boxShadow: ELEVATION.lg,
        animation: "fade-up 0.25s ease",
      }}
    >
      <div
        aria-hidden="true"
        style={{
          width: 40,
          height: 4,
          margin: "0 auto 14px",
          borderRadius: 4,
          background: HAIRLINE_STRONG,
        }}
      />
      <Myself kid={kid} />
      {LINKS.filter(({ screen }) => featureOn(screen)).map(({ screen, emoji, title, subtitle }) => (
        <button
          key={screen}
          type="button"
          onClick={() => {
            onClose();
            go(screen);
          }}
          style={{
            display: "flex",
            alignItems: "center",
            gap: 14,
            width: "100%",
            minHeight: 56,
            padding: "8px 6px",
            border: "none",
            borderBottom: `1px solid ${HAIRLINE}`,
            background: "transparent",
            color: COLORS.text,
            textAlign: "left",
            cursor: "pointer",
          }}
        >
          <span aria-hidden="true" style={{ fontSize: 24, lineHeight: 1.2 }}>
            {emoji}
          </span>
          <span style={{ flex: 1 }}>
            <span style={{ display: "block", fontSize: 15.5, fontWeight: 750 }}>{title}</span>
            <span style={{ display: "block", fontSize: 13, color: INK.muted }}>{subtitle}</span>
          </span>
          <Icon name="chevronRight" size={16} style={{ color: INK.dim }} />
        </button>
      ))}
      <div
        style={{
          display: "flex",
          flexWrap: "wrap",
          alignItems: "center",
          gap: 8,
          margin: "16px 0",
        }}
      >
        {extras}
      </div>
      <button
        type="button"
        onClick={() => {
          onClose();
          onLogout();
        }}
        style={{ ...GHOST_BUTTON, width: "100%", minHeight: 46, color: INK.danger }}
      >
        Log out
      </button>
    </Dialog>
  );
}

/** Whose sheet it is. */
function Myself({ kid }: { kid: KidRecord | null }) {
  const year = kid?.yearGroup ?? null;
  return (
    <div style={{ display: "flex", alignItems: "center", gap: 14, marginBottom: 14 }}>
      <div
        aria-hidden="true"
        style={{
          display: "grid",
          placeItems: "center",
          width: 54,
          height: 54,
          borderRadius: "50%",
          background: COLORS.accent,
          color: ON_COLOR.primary,
          fontSize: 24,
          fontWeight: 800,
        }}
      >
        {initialOf(kid)}
      </div>
      <div style={{ minWidth: 0 }}>
        <div style={{ ...TYPE_SCALE.title, overflowWrap: "anywhere" }}>{kid?.name || "You"}</div>
        <div style={{ color: INK.muted, fontSize: 14 }}>
          {year !== null && `${yearNumber(year)} · `}
          {(kid?.points ?? 0).toLocaleString()} ⭐
        </div>
      </div>
    </div>
  );
}
