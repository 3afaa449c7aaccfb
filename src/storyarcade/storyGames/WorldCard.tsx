import type { CSSProperties } from "react";
import { useComeBack } from "../../core/access/useComeBack.ts";
import { Emblem } from "../../core/design/Emblem.tsx";
import { CARD, COLORS, HAIRLINE_STRONG, INK, RADII } from "../../core/design/tokens.ts";
import { NOT_HERE } from "../../core/onDevice.ts";
import { profileOf, ridesAsLetters, type Shelf, type SkillChoice } from "./chooseSkill.ts";
import type { Playable } from "./sections.ts";

const PROFILE_LABELS = {
  numeric: "numbers",
  short: "short answers",
  quick: "short questions",
  detailed: "word problems & passages",
};

interface WorldCardProps extends Playable {
  choice: SkillChoice;
  fits: Shelf["fits"];
  /** The child's skills are still on their way. What they bring moves the cards, so none opens yet. */
  isWaiting: boolean;
  /** There is no network, and it was never opened on this device. */
  isAway: boolean;
  /** Whether the child comes back from here. */
  wasHere: boolean;
  open: () => void;
}

/** A world to play, and the skill that it will ask about. */
export function WorldCard({ entry, runner, choice, fits, isWaiting, ...card }: WorldCardProps) {
  const { skill, fallback, unbanked } = choice;
  const profile = profileOf(runner);
  const isLettered = !runner.world && ridesAsLetters({ fits }, profile, skill);
  return (
    <button
      ref={useComeBack<HTMLButtonElement>(card.wasHere)}
      type="button"
      disabled={isWaiting}
      onClick={card.open}
      style={{ ...LOOK, opacity: isWaiting ? 0.6 : 1 }}
    >
      {runner.cover && (
        <img
          src={runner.cover}
          alt=""
          loading="lazy"
          onError={({ currentTarget }) => {
            currentTarget.hidden = true;
          }}
          style={{
            width: "100%",
            aspectRatio: "16 / 7",
            objectFit: "cover",
            borderRadius: RADII.md,
          }}
        />
      )}
      <span style={{ display: "flex", alignItems: "center", gap: 12 }}>
        {entry.emblem && <Emblem emoji={entry.emblem} of={entry.id} />}
        <span style={{ minWidth: 0 }}>
          <strong style={{ display: "block", fontSize: 17, lineHeight: 1.25 }}>
            {entry.title}
          </strong>
          {!runner.world && <span style={PROFILE}>{PROFILE_LABELS[profile]}</span>}
        </span>
      </span>
      {card.isAway && <strong style={{ color: INK.primary }}>📡 {NOT_HERE.title}</strong>}
      <span>{entry.story}</span>
      <span style={{ fontWeight: 700, color: INK.primary }}>
        🎯 {isWaiting && !runner.world ? "…" : skill.label}
      </span>
      {fallback && (
        <span style={{ color: "#b45309" }}>
          this game cannot carry "{fallback}" — the closest that fits is above
        </span>
      )}
      {isLettered && (
        <span style={SOFT}>
          the answers ride as the letters A–D — the question box shows what each one says
        </span>
      )}
      {unbanked && !runner.world && !isWaiting && (
        <span style={SOFT}>
          nothing on your track is banked for this game's shape — it will try to make questions live
        </span>
      )}
      {/* On a touch screen there is a pad with other keys, which the card before the world tells of. */}
      {!matchMedia("(pointer: coarse)").matches && (
        <span style={{ ...SOFT, marginTop: "auto" }}>{entry.controls}</span>
      )}
    </button>
  );
}

const LOOK: CSSProperties = {
  ...CARD,
  display: "flex",
  flexDirection: "column",
  gap: 8,
  padding: "14px 16px",
  // The hairline of a plain card is gone in high contrast.
  border: `1px solid ${HAIRLINE_STRONG}`,
  color: COLORS.text,
  fontSize: 14.5,
  lineHeight: 1.45,
  textAlign: "left",
  cursor: "pointer",
};

const PROFILE: CSSProperties = { color: INK.muted, fontSize: 12.5, fontWeight: 700 };
const SOFT: CSSProperties = { color: INK.muted, fontSize: 13 };
