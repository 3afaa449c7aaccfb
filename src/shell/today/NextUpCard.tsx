import type { CSSProperties } from "react";
import { shade } from "../../core/design/colour.ts";
import { bannerPalette, themeFor } from "../../core/design/themes.ts";
import { ELEVATION, RADII, TYPE_SCALE } from "../../core/design/tokens.ts";
import type { BlockProps } from "./types.ts";
import { useTickOff } from "./useTickOff.ts";

/** Tells a child who cannot read yet what is waiting: something to watch, or to do. */
const PICTURES = new Map([
  ["lesson", "🎬"],
  ["practice", "✏️"],
  ["exam", "⏱️"],
  ["learn", "🧭"],
]);

/** The one thing to do next, larger than everything else on the screen. */
export function NextUpCard({ data, go, tap, reload }: BlockProps<"nextup">) {
  const { item } = data;
  if (!item) return null;
  const theme = themeFor(item.kind === "stuck" ? "labs" : "practice");
  const { base, deepStop, ink, inkSoft, scrim } = bannerPalette(theme);
  const length = [
    item.minutes && `about ${item.minutes} min`,
    item.points && `+${item.points} ⭐`,
  ].filter(Boolean);
  return (
    <section
      className="zq-next-up"
      aria-label="Next up"
      aria-live="polite"
      style={{
        padding: "18px 18px 20px",
        borderRadius: RADII.xl,
        color: ink,
        background: `linear-gradient(135deg, ${base}, ${deepStop})`,
        boxShadow: ELEVATION.ledge(shade(theme.deep, 0.26)),
      }}
    >
      <span style={{ ...PILL, background: scrim }}>{item.reason}</span>
      <div style={{ display: "flex", alignItems: "center", gap: 12, marginTop: 16 }}>
        <div style={{ flex: 1, minWidth: 0 }}>
          <div style={{ ...TYPE_SCALE.eyebrow, fontSize: 11.5, color: inkSoft }}>Next up</div>
          <h2 style={{ ...TYPE_SCALE.title, margin: "3px 0 0", overflowWrap: "anywhere" }}>
            {item.label}
          </h2>
          {length.length > 0 && (
            <div style={{ marginTop: 5, fontSize: 14, color: inkSoft }}>{length.join(" · ")}</div>
          )}
        </div>
        <span aria-hidden="true" style={PICTURE}>
          {PICTURES.get(item.screen) ?? "▶️"}
        </span>
      </div>
      <button
        type="button"
        onClick={() => go(item.screen, item.ctx)}
        style={{
          width: "100%",
          minHeight: tap,
          marginTop: 18,
          border: "none",
          borderRadius: RADII.lg,
          background: "#ffffff",
          color: deepStop,
          fontSize: 18,
          fontWeight: 800,
          cursor: "pointer",
        }}
      >
        {item.cta} →
      </button>
      {item.homeworkId && item.canComplete && (
        <TickOffButton homeworkId={item.homeworkId} reload={reload} ink={ink} />
      )}
    </section>
  );
}

interface TickOffButtonProps {
  homeworkId: string;
  reload: () => Promise<void>;
  ink: string;
}

/** The youngest see no plan: without this their set work could never be ticked off. */
function TickOffButton({ homeworkId, reload, ink }: TickOffButtonProps) {
  const { tickOff, isBusy, errorOf } = useTickOff(reload);
  const error = errorOf({ homeworkId });
  return (
    <>
      <button type="button" onClick={() => tickOff(homeworkId)} style={{ ...TICK_OFF, color: ink }}>
        {isBusy({ homeworkId }) ? "…" : "✓ Tick it off"}
      </button>
      {error && <div role="alert">{error}</div>}
    </>
  );
}

/** The light edge keeps dark pictures from being lost on the card. */
const PICTURE: CSSProperties = {
  fontSize: 44,
  lineHeight: 1.2,
  filter: "drop-shadow(0 0 1px #ffffff)",
};

const PILL: CSSProperties = {
  display: "inline-block",
  padding: "5px 12px",
  borderRadius: RADII.pill,
  fontSize: 13,
  fontWeight: 650,
};

const TICK_OFF: CSSProperties = {
  width: "100%",
  minHeight: 44,
  margin: "8px 0 -10px",
  border: "none",
  background: "none",
  fontSize: 14,
  fontWeight: 650,
  cursor: "pointer",
};
