import { type CSSProperties, useState } from "react";
import { LoadState } from "../../core/design/LoadState.tsx";
import { PillToggle } from "../../core/design/PillToggle.tsx";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import {
  CARD,
  COLORS,
  HAIRLINE_STRONG,
  INK,
  RADII,
  touchPrimaryButton,
} from "../../core/design/tokens.ts";
import { percentOf } from "../../core/numbers.ts";
import type { Go } from "../../core/screens.ts";
import type { JourneyReply, JourneyUnit } from "./types.ts";
import { useReading } from "./useReading.ts";

const SUBJECTS = [
  ["maths", "📐 Maths"],
  ["english", "📚 English"],
  ["science", "🔬 Science"],
] as const;

/** The child's path through a subject, one topic after the other. */
export function Journey({ go, back }: { go: Go; back: () => void }) {
  const [subject, setSubject] = useState<string>("maths");
  const { data, error, again } = useReading<JourneyReply>(`/kid/journey?subject=${subject}`);
  const { total = 0, mastered = 0 } = data ?? {};
  return (
    <ScreenFrame
      title="🗺️ My Learning Path"
      theme="quest"
      back={back}
      right={total > 0 && <div style={COUNT}>{`${mastered}/${total} mastered`}</div>}
    >
      <div style={{ display: "flex", flexWrap: "wrap", gap: 8, marginBottom: 16 }}>
        {SUBJECTS.map(([id, label]) => (
          <PillToggle key={id} on={id === subject} onClick={() => setSubject(id)}>
            {label}
          </PillToggle>
        ))}
      </div>
      {data ? (
        <Path path={data} go={go} />
      ) : (
        <LoadState error={error} onRetry={again} waiting="Loading your path…" />
      )}
    </ScreenFrame>
  );
}

function Path({ path, go }: { path: JourneyReply; go: Go }) {
  const { needYear, subject, total = 0, mastered = 0, units = [] } = path;
  if (needYear) {
    return (
      <div style={CARD}>Tell us your school year first (on the Home screen) to see your path.</div>
    );
  }
  if (units.length === 0) {
    return (
      <div style={CARD}>
        No path for this subject in your year yet — try Practice or another subject.
      </div>
    );
  }
  return (
    <>
      <div
        aria-hidden="true"
        style={{ marginBottom: 18, borderRadius: RADII.pill, background: COLORS.border }}
      >
        <div
          style={{
            width: `${percentOf(mastered, total)}%`,
            height: 8,
            borderRadius: RADII.pill,
            background: COLORS.success,
            transition: "width 0.4s ease",
          }}
        />
      </div>
      <ol style={{ margin: 0, padding: 0, listStyle: "none" }}>
        {units.map((unit, i) => (
          <Step
            key={unit.id}
            unit={unit}
            isLast={i === units.length - 1}
            onClick={() => {
              const skills = [{ id: unit.firstSkill, label: unit.title }];
              go("practice", { subject, skills });
            }}
          />
        ))}
      </ol>
    </>
  );
}

const PALE = "#f8fafc";

/** The edges are see-through, because high contrast finds and darkens those. */
const LOOKS = new Map<string, [icon: string, ground: string, border: string]>([
  ["mastered", ["✅", "#f0fdf4", "rgba(61, 232, 121, 0.35)"]],
  ["current", ["▶️", "#eff6ff", "rgba(72, 152, 252, 0.35)"]],
  ["locked", ["🔒", PALE, HAIRLINE_STRONG]],
]);
const UPCOMING = ["🔜", PALE, HAIRLINE_STRONG] as const;

function wordsFor({ status, accuracy = 0, attempts = 0 }: JourneyUnit): string {
  if (status === "mastered") return `Mastered · ${accuracy}%`;
  if (status === "locked") return "Locked for now";
  if (status !== "current") return "Further along your path — you can start it any time";
  return attempts > 0 ? `Your next step\u00a0· ${accuracy}% so far` : "Your next step";
}

interface StepProps {
  unit: JourneyUnit;
  isLast: boolean;
  onClick: () => void;
}

/** One unit on the ladder. */
function Step({ unit, isLast, onClick }: StepProps) {
  const { emoji, title, status } = unit;
  const [icon, ground, border] = LOOKS.get(status) ?? UPCOMING;
  const isLocked = status === "locked";
  return (
    <li style={{ display: "flex", gap: 12 }}>
      <div
        aria-hidden="true"
        style={{ display: "flex", flexDirection: "column", alignItems: "center", width: 34 }}
      >
        <div style={{ ...CIRCLE, border: `2px solid ${border}`, background: ground }}>{icon}</div>
        {!isLast && (
          <div
            style={{
              flex: 1,
              width: 3,
              minHeight: 14,
              background: status === "mastered" ? COLORS.success : COLORS.border,
            }}
          />
        )}
      </div>
      <button
        type="button"
        disabled={isLocked}
        onClick={onClick}
        style={{
          ...CARD,
          display: "flex",
          flex: 1,
          alignItems: "center",
          gap: 10,
          minWidth: 0,
          marginBottom: 12,
          padding: "12px 14px",
          border: `1px solid ${border}`,
          background: ground,
          color: COLORS.text,
          textAlign: "left",
          cursor: isLocked ? "default" : "pointer",
          opacity: isLocked ? 0.6 : 1,
        }}
      >
        <span style={{ flex: 1, minWidth: 0 }}>
          <span style={{ display: "block", fontSize: 15, fontWeight: 750, lineHeight: 1.35 }}>
            {`${emoji ?? ""} ${title}`}
          </span>
          <span style={WORDS}>{wordsFor(unit)}</span>
        </span>
        {status === "current" && <span style={START_CHIP}>Start →</span>}
      </button>
    </li>
  );
}

/** On two lines and near the edge, so that the title keeps its room on a phone. */
const COUNT: CSSProperties = {
  width: "min-content",
  margin: "0 -6px",
  fontSize: 12,
  fontWeight: 700,
  textAlign: "center",
};

const WORDS: CSSProperties = {
  display: "block",
  fontSize: 12,
  lineHeight: 1.4,
  textWrap: "balance",
  color: INK.muted,
};

const CIRCLE: CSSProperties = {
  display: "flex",
  alignItems: "center",
  justifyContent: "center",
  flexShrink: 0,
  width: 34,
  height: 34,
  borderRadius: "50%",
  fontSize: 16,
};

const START_CHIP: CSSProperties = {
  ...touchPrimaryButton(),
  flexShrink: 0,
  padding: "8px 12px",
  fontSize: 12,
};
