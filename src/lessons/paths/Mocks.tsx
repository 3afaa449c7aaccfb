import { type CSSProperties, Fragment, useState } from "react";
import { alpha } from "../../core/design/colour.ts";
import { LoadState } from "../../core/design/LoadState.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  HAIRLINE_STRONG,
  INK,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import type { Go } from "../../core/screens.ts";
import { groupPacks, packDetails, packTitle, penalty } from "./mockPacks.ts";
import { Note } from "./Note.tsx";
import type { MockPack } from "./types.ts";
import { useReading } from "./useReading.ts";

/** The mock papers for the child's year, or for every year. */
export function Mocks({ go, back }: { go: Go; back: () => void }) {
  const [all, setAll] = useState(false);
  const { data, error, again } = useReading<MockPack[]>(all ? "/mock-packs?all=1" : "/mock-packs");
  return (
    <ScreenFrame title="🎓 Mock exams" theme="mocks" back={back}>
      <Note>
        Timed papers modelled on the real exams — sections, marks and timing to match. Fully marked,
        with a section breakdown and answer review.
      </Note>
      {!data && <LoadState error={error} onRetry={again} waiting="Loading…" />}
      {data?.length === 0 && (
        <div style={{ ...CARD, marginBottom: 14, textAlign: "center" }}>
          <div aria-hidden="true" style={{ fontSize: 46, lineHeight: 1.2 }}>
            🌱
          </div>
          <p style={{ margin: "8px 0 16px" }}>There is no paper for your year yet.</p>
          <button type="button" onClick={() => go("learn")} style={touchPrimaryButton()}>
            Find something to learn
          </button>
        </div>
      )}
      {groupPacks(data ?? []).map(([group, packs]) => (
        <section key={group} style={{ marginBottom: 20 }}>
          <div
            role="heading"
            aria-level={2}
            style={{
              margin: "0 2px 8px",
              color: INK.teal,
              fontSize: 12,
              fontWeight: 750,
              letterSpacing: 0.4,
              textTransform: "uppercase",
            }}
          >
            {group}
          </div>
          {packs.map((pack) => (
            <PackButton
              key={pack.id}
              pack={pack}
              onClick={() => {
                go("exam", { paperId: pack.id, auto: true, negative: pack.negative });
              }}
            />
          ))}
        </section>
      ))}
      {data && (
        <button
          type="button"
          onClick={() => setAll(!all)}
          style={{ ...GHOST_BUTTON, width: "100%", fontSize: 13 }}
        >
          {all ? "← Show papers for my year" : "Show every paper, including years above me →"}
        </button>
      )}
    </ScreenFrame>
  );
}

/** Lines break between the facts, never inside one like "30 marks". */
function Unbroken({ facts }: { facts: string[] }) {
  return facts.map((fact, i) => (
    <Fragment key={fact}>
      <span style={{ display: "inline-block" }}>
        {i + 1 < facts.length ? `${fact}\u00a0·` : fact}
      </span>{" "}
    </Fragment>
  ));
}

/** How long a paper is and what a wrong answer costs: nobody should begin without having read that. */
const TOLD: CSSProperties = { fontSize: 14, lineHeight: 1.45 };

function PackButton({ pack, onClick }: { pack: MockPack; onClick: () => void }) {
  const { emoji, negative, note } = pack;
  return (
    <button
      type="button"
      onClick={onClick}
      style={{
        ...CARD,
        display: "flex",
        alignItems: "center",
        gap: 14,
        width: "100%",
        marginBottom: 10,
        padding: 14,
        border: `1px solid ${HAIRLINE_STRONG}`,
        borderLeft: `4px solid ${negative ? COLORS.warning : COLORS.primary}`,
        color: COLORS.text,
        textAlign: "left",
        cursor: "pointer",
      }}
    >
      <span aria-hidden="true" style={{ fontSize: 28 }}>
        {emoji}
      </span>
      <span style={{ display: "grid", justifyItems: "start", gap: 4, minWidth: 0 }}>
        <span style={{ fontSize: 15.5, fontWeight: 750, lineHeight: 1.3 }}>{packTitle(pack)}</span>
        <span style={{ ...TOLD, color: INK.muted }}>
          <Unbroken facts={packDetails(pack).split(" · ")} />
        </span>
        {negative && (
          <span
            style={{
              ...TOLD,
              padding: "3px 10px",
              borderRadius: 20,
              background: alpha(COLORS.warning, 0.11),
              color: INK.warning,
              fontWeight: 750,
            }}
          >
            {`⚠️ Negative marking · ${penalty(negative)}`}
          </span>
        )}
        {note && (
          <span style={{ ...TOLD, ...(negative ? {} : { fontSize: 11 }), color: INK.dim }}>
            {note}
          </span>
        )}
      </span>
    </button>
  );
}
