import type { CSSProperties } from "react";
import { useComeBack } from "../../core/access/useComeBack.ts";
import { Emblem } from "../../core/design/Emblem.tsx";
import { CARD, COLORS, INK, textInk } from "../../core/design/tokens.ts";
import { mechanicIdFor, mechanicRegistry } from "../registry.ts";
import type { HoneTarget } from "../run/honeSource.ts";
import {
  type ChapterCard,
  chapterOf,
  isCrowned,
  nextChapter,
  recordForSkill,
  roleLabel,
  sagaOf,
} from "../sagas.ts";
import { gearOf } from "./gear.ts";

interface PowerCardProps {
  t: HoneTarget;
  records: readonly ChapterCard[];
  honed: ReadonlySet<string>;
  onPlay: (target: HoneTarget) => void;
  /** Whether the child comes back from here. */
  wasHere: boolean;
  /** Why it is recommended. */
  badge?: readonly [emoji: string, colour: string];
}

/** Who does not read yet chooses by the game. */
function gameOf(record: ChapterCard | null) {
  if (!record) return undefined;
  const type = record.theme.rig === "effect" ? "power" : "weapon";
  return mechanicRegistry[mechanicIdFor({ type, group: record.group })];
}

/** A skill, dressed as the chapter that comes next in its saga. */
export function PowerCard({ t, records, honed, onPlay, wasHere, badge }: PowerCardProps) {
  const start = recordForSkill(t.id, records);
  const saga = sagaOf(start, records);
  const record = nextChapter(start, saga, honed);
  const crowned = isCrowned(saga, honed);
  const done = saga.filter(({ id }) => honed.has(id)).length;
  const [emoji, colour = COLORS.primary] = badge ?? [];
  const gear = gearOf(record);
  const game = gameOf(record);
  return (
    <button
      ref={useComeBack<HTMLButtonElement>(wasHere)}
      type="button"
      onClick={() => onPlay(t)}
      style={{ ...CARD, ...LOOK, borderTop: `4px solid ${colour}` }}
    >
      {crowned && (
        <span title="Saga crowned!" role="img" aria-label="Saga crowned!" style={CROWN}>
          👑
        </span>
      )}
      <span aria-hidden="true" style={PICTURES}>
        <Emblem emoji={game?.e ?? gear} of={record?.item ?? ""} />
        {game && game.e !== gear && gear}
      </span>
      <b style={{ fontSize: 16, lineHeight: 1.25 }}>{record?.subskill ?? "Power"}</b>
      {record && (
        <span style={{ color: INK.muted }}>
          {record.item} · Ch. {chapterOf(record)} {roleLabel(record.role)}
          {done > 0 && <span style={{ color: INK.success }}> · ✓ {done} of 6</span>}
        </span>
      )}
      <span style={{ marginTop: "auto", paddingTop: 6, color: textInk(colour), fontWeight: 600 }}>
        {emoji && `${emoji} `}
        {t.label}
      </span>
    </button>
  );
}

const LOOK: CSSProperties = {
  position: "relative",
  display: "flex",
  flexDirection: "column",
  gap: 2,
  padding: "10px 12px 12px",
  color: COLORS.text,
  fontSize: 13,
  lineHeight: 1.35,
  textAlign: "left",
  overflowWrap: "anywhere",
  cursor: "pointer",
};

const PICTURES: CSSProperties = {
  display: "flex",
  alignItems: "center",
  gap: 8,
  marginBottom: 4,
  fontSize: 22,
};

const CROWN: CSSProperties = { position: "absolute", top: 8, right: 10, fontSize: 22 };
