import type { CSSProperties } from "react";
import { pressable } from "../../core/access/pressable.ts";
import { alpha } from "../../core/design/colour.ts";
import { CARD, INK, RADII, TYPE_SCALE, textInk } from "../../core/design/tokens.ts";
import { translate } from "../../core/language.ts";
import type { TeachCard } from "../teachCards/teachCards.ts";
import { TEACH_CARD_KINDS } from "./cardKinds.ts";
import { RuleStepLine } from "./RuleStepLine.tsx";

interface RuleCardFaceProps {
  card: TeachCard;
  revealed: boolean;
  onReveal: () => void;
  accent?: string;
  /** Where the card stands in its deck, such as "2/7". */
  count?: string;
}

/** A flashcard: its front, and its back once it is turned. */
export function RuleCardFace({ card, revealed, onReveal, accent, count }: RuleCardFaceProps) {
  const kind = TEACH_CARD_KINDS[card.kind] ?? TEACH_CARD_KINDS.rule;
  const ink = textInk(accent ?? kind.color);
  return (
    <div
      {...(revealed ? {} : pressable(onReveal))}
      style={{
        ...CARD,
        display: "flex",
        flexDirection: "column",
        gap: 16,
        minHeight: 280,
        borderTop: `4px solid ${ink}`,
        cursor: revealed ? "default" : "pointer",
      }}
    >
      <div style={TOP}>
        <span style={{ ...TYPE_SCALE.eyebrow, ...PILL, background: alpha(ink, 0.09), color: ink }}>
          {`${kind.emoji} ${translate(kind.name)}`}
        </span>
        {count && <span style={TYPE_SCALE.num}>{count}</span>}
        {card.skill && <span style={{ flexBasis: "100%" }}>{card.skill}</span>}
      </div>
      <div>
        <Label>{card.frontLabel}</Label>
        <div style={LARGE}>{card.front}</div>
        {card.frontSub && (
          <div style={{ marginTop: 8, fontSize: 14, lineHeight: 1.45, color: INK.muted }}>
            {card.frontSub}
          </div>
        )}
      </div>
      {!revealed && (
        <div style={{ marginTop: "auto", fontSize: 14, fontWeight: 700, color: ink }}>
          👆 Tap to see the answer
        </div>
      )}
      {revealed && (
        <div role="status" style={{ ...BACK, background: alpha(ink, 0.07) }}>
          <Label>{card.backLabel}</Label>
          <div style={LARGE}>{card.back}</div>
          {card.note && (
            <p style={{ ...NOTE, borderTop: `1px solid ${alpha(ink, 0.14)}` }}>
              {card.noteLabel && <b style={{ color: ink }}>{`${translate(card.noteLabel)}: `}</b>}
              {card.note}
            </p>
          )}
          {!!card.steps?.length && (
            <div style={{ marginTop: 10 }}>
              {card.steps.map((step, i) => (
                <RuleStepLine key={i} step={step} accent={ink} />
              ))}
            </div>
          )}
        </div>
      )}
    </div>
  );
}

function Label({ children }: { children: string }) {
  return (
    <div style={{ ...TYPE_SCALE.eyebrow, marginBottom: 5, color: INK.muted }}>
      {translate(children)}
    </div>
  );
}

const TOP: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  justifyContent: "space-between",
  gap: 8,
  fontSize: 12.5,
  color: INK.muted,
};

const PILL: CSSProperties = { padding: "5px 10px", borderRadius: RADII.pill };

const LARGE: CSSProperties = {
  fontSize: 19,
  fontWeight: 700,
  lineHeight: 1.4,
  whiteSpace: "pre-line",
  overflowWrap: "anywhere",
};

const BACK: CSSProperties = { marginTop: "auto", padding: "14px 16px", borderRadius: RADII.md };

const NOTE: CSSProperties = {
  margin: "12px 0 0",
  paddingTop: 10,
  fontSize: 14.5,
  lineHeight: 1.5,
};
