import { CARD, COLORS, INK } from "../../core/design/tokens.ts";

interface SubjectTileProps {
  emoji: string;
  title: string;
  sub: string;
  color: string;
  onClick: () => void;
}

/** One thing to do with a whole subject. */
export function SubjectTile({ emoji, title, sub, color, onClick }: SubjectTileProps) {
  return (
    <button
      type="button"
      onClick={onClick}
      style={{
        ...CARD,
        display: "flex",
        alignItems: "center",
        gap: 12,
        minHeight: 64,
        padding: "11px 14px",
        borderLeft: `4px solid ${color}`,
        color: COLORS.text,
        textAlign: "left",
        cursor: "pointer",
      }}
    >
      <span aria-hidden="true" style={{ fontSize: 26, lineHeight: 1.2 }}>
        {emoji}
      </span>
      <span style={{ minWidth: 0 }}>
        <span style={{ display: "block", fontSize: 15, fontWeight: 750, lineHeight: 1.3 }}>
          {title}
        </span>
        <span style={{ fontSize: 12.5, lineHeight: 1.4, color: INK.muted }}>{sub}</span>
      </span>
    </button>
  );
}
