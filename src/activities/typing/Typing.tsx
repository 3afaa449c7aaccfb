import { useState } from "react";
import { FreshPart } from "../../core/access/FreshPart.tsx";
import { useComeBack } from "../../core/access/useComeBack.ts";
import { ScreenFrame } from "../../core/design/ScreenFrame.tsx";
import { CARD, COLORS, HAIRLINE_STRONG, INK } from "../../core/design/tokens.ts";
import { TypingLesson } from "./TypingLesson.tsx";
import { TypingRace } from "./TypingRace.tsx";
import type { TypingLessonRecord } from "./types.ts";
import { TYPING_LESSONS, TYPING_TIERS } from "./typingLessons.ts";
import { typingProgress } from "./typingProgress.ts";
import { isPassed } from "./typingScore.ts";

type Open = { lesson: TypingLessonRecord } | "race" | null;

/** The typing club: lessons from the home row on, and a race. */
export function Typing({ back }: { back: () => void }) {
  const [open, setOpen] = useState<Open>(null);
  const [last, setLast] = useState<Open>(null);
  const show = (next: Open) => {
    window.scrollTo(0, 0);
    setLast(open);
    setOpen(next);
  };
  const toList = () => show(null);
  if (open === "race") return <TypingRace back={toList} />;
  if (open) return <TypingLesson lesson={open.lesson} back={toList} />;

  const progress = typingProgress.get();
  return (
    <ScreenFrame title="⌨️ Typing club" theme="practice" back={back}>
      <FreshPart label="Lessons">
        <p style={{ margin: "0 2px 14px", color: INK.muted, fontSize: 14, lineHeight: 1.5 }}>
          Learn to touch-type — start at the home row and climb to speed. Aim for the ⭐ target on
          each lesson.
        </p>
        <button type="button" onClick={() => show("race")} style={ROW}>
          <span>
            <b>🏁 Typing race</b>
            <small style={NOTE}> · beat the ghost typist</small>
          </span>
          <span aria-hidden="true" style={{ color: INK.primary }}>
            ▶
          </span>
        </button>
        {([1, 2, 3, 4] as const).map((tier) => {
          const lessons = TYPING_LESSONS.filter((lesson) => lesson.tier === tier);
          return (
            <section key={tier} aria-labelledby={`tier${tier}`}>
              <div id={`tier${tier}`} role="heading" aria-level={2} style={HEADING}>
                {TYPING_TIERS[tier]} <span style={{ color: INK.muted }}>· {lessons.length}</span>
              </div>
              <div style={{ display: "grid", gap: 8 }}>
                {lessons.map((lesson) => (
                  <LessonRow
                    key={lesson.id}
                    lesson={lesson}
                    {...progress[lesson.id]}
                    wasHere={typeof last === "object" && last?.lesson === lesson}
                    onOpen={() => show({ lesson })}
                  />
                ))}
              </div>
            </section>
          );
        })}
      </FreshPart>
    </ScreenFrame>
  );
}

interface LessonRowProps {
  lesson: TypingLessonRecord;
  best?: number;
  acc?: number;
  wasHere: boolean;
  onOpen: () => void;
}

function LessonRow({ lesson, best = 0, acc = 0, wasHere, onOpen }: LessonRowProps) {
  const row = useComeBack<HTMLButtonElement>(wasHere);
  const { title, target } = lesson;
  return (
    <button ref={row} type="button" onClick={onOpen} style={ROW}>
      <span>
        <b>{title}</b>
        {best > 0 && <small style={NOTE}> · best {best} WPM</small>}
      </span>
      {isPassed({ wpm: best, accuracy: acc }, target) ? (
        <b style={{ ...ASIDE, color: INK.success }}>✓ passed</b>
      ) : (
        <b style={{ ...ASIDE, color: INK.muted }}>⭐ {target} WPM</b>
      )}
    </button>
  );
}

const NOTE = { color: INK.muted, fontSize: 13 };
const ASIDE = { flexShrink: 0, fontSize: 14 };

const HEADING = {
  margin: "22px 2px 10px",
  color: INK.teal,
  fontSize: 13,
  fontWeight: 800,
  letterSpacing: "0.06em",
  textTransform: "uppercase",
} as const;

const ROW = {
  ...CARD,
  display: "flex",
  alignItems: "center",
  justifyContent: "space-between",
  gap: 12,
  width: "100%",
  minHeight: 52,
  border: `1px solid ${HAIRLINE_STRONG}`,
  padding: "10px 16px",
  color: COLORS.text,
  fontSize: 15.5,
  lineHeight: 1.35,
  textAlign: "left",
  cursor: "pointer",
} as const;
