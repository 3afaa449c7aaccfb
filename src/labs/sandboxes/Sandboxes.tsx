import { useCallback, useState } from "react";
import { PageFrame } from "../../core/access/PageFrame.tsx";
import { Emblem } from "../../core/design/Emblem.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS, INK } from "../../core/design/tokens.ts";
import { NOT_HERE } from "../../core/onDevice.ts";
import type { Go } from "../../core/screens.ts";
import { useAway } from "../../core/useAway.ts";
import { SANDBOX_SUBJECTS, SANDBOXES, type SandboxEntry } from "./sandboxList.ts";

interface SandboxesProps {
  back: () => void;
  go?: Go;
}

const NEEDS = SANDBOXES.flatMap(({ id, page }) =>
  page ? [[id, [`/games/${page}/`]] as const] : [],
);

/** A shelf of places to try things. */
export function Sandboxes({ back, go }: SandboxesProps) {
  const [opened, setOpened] = useState<SandboxEntry | null>(null);
  const away = useAway(NEEDS, !opened);
  const close = useCallback(() => setOpened(null), []);
  const open = (entry: SandboxEntry) => {
    if (entry.route) go?.(entry.route);
    else setOpened(entry);
  };
  return (
    <ScreenFrame title="🧪 Sandboxes" theme="labs" back={back}>
      <p style={{ margin: "0 2px 4px", color: INK.muted, fontSize: 13.5, lineHeight: 1.5 }}>
        Free places to try things: nothing here costs anything to run, and nothing you make leaves
        your browser unless you send it to the model playground yourself.
      </p>
      {SANDBOX_SUBJECTS.map((subject) => {
        const entries = SANDBOXES.filter((entry) => entry.subject === subject);
        if (entries.length === 0) return null;
        return (
          <section key={subject}>
            <div role="heading" aria-level={2} style={HEADING}>
              {subject}
            </div>
            <div style={SHELF}>
              {entries.map((entry) => (
                <button key={entry.id} type="button" onClick={() => open(entry)} style={TILE}>
                  <span style={{ display: "flex", alignItems: "center", gap: 12 }}>
                    <Emblem emoji={entry.emoji} of={entry.id} />
                    <span style={{ fontSize: 16, fontWeight: 800 }}>{entry.title}</span>
                  </span>
                  {away.has(entry.id) && (
                    <strong style={{ color: INK.primary }}>📡 {NOT_HERE.title}</strong>
                  )}
                  <span style={{ fontSize: 13, lineHeight: 1.45, color: INK.muted }}>
                    {entry.blurb}
                  </span>
                </button>
              ))}
            </div>
          </section>
        );
      })}
      {opened && (
        <PageFrame
          address={`/games/${opened.page}/?embed=0`}
          title={opened.title}
          back="← Sandboxes"
          note={`${opened.subject} · runs in your browser, free`}
          missing="This play space is not here yet. Pick another one from the shelf."
          close={close}
        />
      )}
    </ScreenFrame>
  );
}

const HEADING = {
  margin: "18px 2px 8px",
  fontSize: 14,
  fontWeight: 800,
  color: INK.muted,
} as const;

const SHELF = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fit, minmax(min(200px, 100%), 1fr))",
  gap: 12,
} as const;

const TILE = {
  ...CARD,
  display: "flex",
  flexDirection: "column",
  gap: 8,
  padding: 14,
  borderTop: `4px solid ${COLORS.teal}`,
  textAlign: "left",
  color: COLORS.text,
  cursor: "pointer",
} as const;
