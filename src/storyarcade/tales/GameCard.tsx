import type { CSSProperties } from "react";
import { useComeBack } from "../../core/access/useComeBack.ts";
import { CARD, COLORS, INK, textInk } from "../../core/design/tokens.ts";
import { CharacterThumb } from "../../toyworld/cast/CharacterThumb.tsx";
import type { StoryGame } from "./composeStoryArcade.ts";

/** How a skill came to be on the child's list. */
const LANE_STYLES: Record<string, { emoji: string; colour: string }> = {
  focus: { emoji: "🎯", colour: "#E8A020" },
  review: { emoji: "🔁", colour: "#3AA7A0" },
  levelUp: { emoji: "🚀", colour: "#3DBB7E" },
  stretch: { emoji: "🌟", colour: "#7B6CF0" },
  explore: { emoji: "🧭", colour: "#5B8CFF" },
};

interface GameCardProps {
  game: StoryGame;
  wasHere: boolean;
  open: () => void;
}

export function GameCard({ game, wasHere, open }: GameCardProps) {
  const { emoji, colour } = LANE_STYLES[game.lane] ?? LANE_STYLES.explore!;
  return (
    <button
      ref={useComeBack<HTMLButtonElement>(wasHere)}
      type="button"
      onClick={open}
      style={{ ...LOOK, borderTop: `4px solid ${colour}` }}
    >
      <CharacterThumb theme={game.theme} size={64} />
      <strong style={{ fontSize: 16, lineHeight: 1.25 }}>{game.title}</strong>
      <span style={{ color: INK.muted, fontSize: 13.5, lineHeight: 1.35 }}>
        {game.mechanic.desc}
      </span>
      <span style={{ ...SKILL, color: textInk(colour) }}>
        {emoji} {game.skill.label}
      </span>
    </button>
  );
}

const LOOK: CSSProperties = {
  ...CARD,
  display: "flex",
  flexDirection: "column",
  alignItems: "flex-start",
  gap: 5,
  minWidth: 0,
  padding: "10px 12px 12px",
  color: COLORS.text,
  textAlign: "left",
  cursor: "pointer",
};

const SKILL: CSSProperties = {
  maxWidth: "100%",
  marginTop: "auto",
  overflowWrap: "anywhere",
  fontSize: 13,
  lineHeight: 1.3,
  fontWeight: 700,
};
