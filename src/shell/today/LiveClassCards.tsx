import { type CSSProperties, useEffect, useState } from "react";
import type { LiveClass } from "../../core/cachedReads.ts";
import { CARD, COLORS, GHOST_BUTTON, INK, primaryButton } from "../../core/design/tokens.ts";
import { safeUrl } from "../../core/text.ts";
import { classStart } from "./dayWords.ts";
import type { BlockProps } from "./types.ts";

const REFRESH_MS = 20_000;

/** Now, refreshed while the view is on screen. */
function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), REFRESH_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}

/** Live classes that the child can still turn up to. */
export function LiveClassCards({ data, tap }: BlockProps<"live">) {
  const now = useNow();
  return (
    <div style={{ display: "grid", gap: 10 }}>
      {data.items.map((live) => (
        <LiveClassCard key={live.id} live={live} now={now} tap={tap} />
      ))}
    </div>
  );
}

function LiveClassCard({ live, now, tap }: { live: LiveClass; now: number; tap: number }) {
  const start = classStart(live.startsAt, now);
  if (!start) return null;
  const { title, teacher, className, durationMin, notes } = live;
  const url = safeUrl(live.joinUrl);
  const who = [teacher, className, durationMin && `${durationMin} min`].filter(Boolean);
  return (
    <section
      aria-label={title}
      style={{ ...CARD, ...LIVE, ...(start.urgent && { border: `1px solid ${COLORS.danger}` }) }}
    >
      <div style={{ flex: 1, minWidth: 0 }}>
        <div
          style={{
            fontSize: 13,
            fontWeight: 750,
            color: start.urgent ? INK.danger : INK.primary,
          }}
        >
          🎥 Live class · {start.when}
        </div>
        <div style={{ margin: "2px 0", fontSize: 15.5, fontWeight: 750 }}>{title}</div>
        <div style={{ fontSize: 13, color: INK.muted }}>{who.join(" · ")}</div>
        {notes && <div style={{ marginTop: 4, fontSize: 13, color: INK.muted }}>{notes}</div>}
      </div>
      {url && (
        <a
          href={url}
          target="_blank"
          rel="noopener noreferrer"
          aria-label={`Join ${title}`}
          style={{
            ...(start.urgent ? primaryButton(COLORS.danger) : GHOST_BUTTON),
            minHeight: Math.max(44, tap),
            textDecoration: "none",
          }}
        >
          Join
        </a>
      )}
    </section>
  );
}

const LIVE: CSSProperties = { display: "flex", alignItems: "center", gap: 12, padding: 14 };
