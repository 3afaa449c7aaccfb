import { useEffect, useRef, useState } from "react";
import { Arrived } from "../../core/access/Arrived.tsx";
import { DOUBLE_TAP_MS } from "../../core/access/doubleTap.ts";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { ActionButton } from "../../core/design/ActionButton.tsx";
import {
  CARD,
  COLORS,
  GHOST_BUTTON,
  RADII,
  TYPE_SCALE,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { DebateError } from "./DebateError.tsx";
import type { DebateSession } from "./debateRecords.ts";
import { roundChip } from "./debateRules.ts";
import { FactList } from "./MotionPrimer.tsx";
import { PointBox } from "./PointBox.tsx";
import { Transcript } from "./Transcript.tsx";
import type { DebateState } from "./useDebate.ts";
import type { TutorVoice } from "./useTutorVoice.ts";

interface DebateRoundsProps {
  debate: DebateState;
  session: DebateSession;
  voice: TutorVoice;
  draft: string;
  onDraft: (draft: string) => void;
  error: string;
}

export function DebateRounds(props: DebateRoundsProps) {
  const { debate, session, voice, draft, onDraft, error } = props;
  const { lines, round, closing, busy, makePoint, finish } = debate;
  return (
    <FreshPart label="Debate">
      <div style={{ display: "flex", flexWrap: "wrap", alignItems: "center", gap: 8 }}>
        <span style={CHIP}>{roundChip(round, session)}</span>
        <span style={CHIP}>{session.voice === "model" ? "model tutor" : "authored tutor"}</span>
        <button
          type="button"
          aria-pressed={voice.isOn}
          onClick={voice.toggle}
          style={{ ...GHOST_BUTTON, padding: "8px 14px", borderRadius: RADII.pill }}
        >
          {voice.isOn ? "🔊 voice on" : "🔇 voice off"}
        </button>
        <details style={{ flex: "1 1 100%" }}>
          <summary style={SUMMARY}>the facts</summary>
          <div style={{ ...CARD, marginTop: 6, padding: 16, lineHeight: 1.5 }}>
            <FactList facts={session.primer} />
          </div>
        </details>
      </div>
      <Transcript lines={lines} busy={busy} />
      <DebateError text={error} />
      {closing ? (
        <ClosingCard onFinish={finish} />
      ) : (
        <PointBox
          starters={session.starters}
          draft={draft}
          onDraft={onDraft}
          busy={busy}
          onPoint={makePoint}
        />
      )}
    </FreshPart>
  );
}

/** Takes the place of the text box, and the keyboard goes on here. */
function ClosingCard({ onFinish }: { onFinish: () => Promise<void> }) {
  const card = useRef<HTMLElement>(null);
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    card.current?.focus({ preventScroll: true });
  }, []);
  return (
    <Arrived>
      {/* The second half of a double tap on the last point must not skip the tutor's answer. */}
      <section
        ref={card}
        tabIndex={-1}
        aria-label="The debate is over"
        style={{ ...CLOSING, pointerEvents: isSettled ? "auto" : "none" }}
      >
        <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.heading, margin: 0 }}>
          Three rounds done.
        </div>
        <p style={{ margin: "6px 0 14px" }}>
          See how you debated, then sit the quiz on the facts to earn your points.
        </p>
        <ActionButton act={onFinish} style={{ ...touchPrimaryButton(), width: "100%" }}>
          Show my feedback →
        </ActionButton>
      </section>
    </Arrived>
  );
}

const CLOSING = { ...CARD, textAlign: "center", lineHeight: 1.5 } as const;

const CHIP = {
  padding: "6px 12px",
  borderRadius: RADII.pill,
  background: COLORS.surfaceHi,
  border: `1px solid ${COLORS.border}`,
  fontSize: 14,
  fontWeight: 700,
} as const;

const SUMMARY = {
  width: "fit-content",
  minHeight: 44,
  padding: "10px 4px",
  fontWeight: 700,
  cursor: "pointer",
} as const;
