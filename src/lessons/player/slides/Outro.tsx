import type { CSSProperties } from "react";
import { alpha } from "../../../core/design/colour.ts";
import { COLORS, GHOST_BUTTON, INK, RADII, TYPE_SCALE } from "../../../core/design/tokens.ts";
import { translate } from "../../../core/language.ts";
import type { LessonNext } from "../../completion.ts";
import type { CompletionReply } from "../lessonRequests.ts";
import type { LessonOffer } from "../prepareLesson.ts";
import { QUIET, STACK, TEXT } from "../slideStyles.ts";

const OFFER: CSSProperties = {
  ...GHOST_BUTTON,
  justifyContent: "flex-start",
  minHeight: 52,
  fontSize: 16,
  textAlign: "left",
  overflowWrap: "anywhere",
};

function Earned({ reply }: { reply: CompletionReply | null }) {
  if (!reply) return "…";
  const awarded = reply.awarded ?? 0;
  if (awarded > 0) {
    return (
      <div style={{ fontSize: 24, fontWeight: 900, color: INK.success }}>
        +{awarded} ⭐ {translate("earned_points")}
      </div>
    );
  }
  return (
    <>
      <b style={TEXT}>{translate("not_earned_yet")}</b>
      {reply.reason && <div style={QUIET}>{reply.reason}</div>}
    </>
  );
}

interface OutroProps {
  title: string | undefined;
  /** What the back-end said to the finished lesson; null until it has. */
  reply: CompletionReply | null;
  cardCount: number;
  offers: LessonOffer[];
  onNext: (next: LessonNext) => void;
}

/** The end of a lesson: what it brought, and what to do next. */
export function Outro({ title, reply, cardCount, offers, onNext }: OutroProps) {
  return (
    <div style={{ ...STACK, textAlign: "center" }}>
      <div aria-hidden="true" className="zq-answer-pop" style={{ fontSize: 54, lineHeight: 1.1 }}>
        🎉
      </div>
      <div style={{ ...TEXT, fontSize: 25, fontWeight: 800, lineHeight: 1.3 }}>
        {title || translate("lesson_done")}
      </div>
      <div aria-live="polite">
        <Earned reply={reply} />
      </div>
      {cardCount > 0 && (
        <div
          style={{
            ...TEXT,
            fontSize: 15,
            padding: "10px 14px",
            background: alpha(COLORS.teal, 0.08),
            borderRadius: RADII.md,
          }}
        >
          <b>{translate("saved_to_review")}:</b> {cardCount}{" "}
          {cardCount === 1
            ? translate("cards_kept").replace(/^cards/, "card")
            : translate("cards_kept")}
        </div>
      )}
      {offers.length > 0 && (
        <div style={{ ...STACK, gap: 10, textAlign: "left" }}>
          <div style={{ ...TYPE_SCALE.eyebrow, fontSize: 12, color: INK.muted }}>
            {translate("what_next")}
          </div>
          {offers.map(({ label, next }) => (
            <button key={next.kind} type="button" onClick={() => onNext(next)} style={OFFER}>
              {label}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
