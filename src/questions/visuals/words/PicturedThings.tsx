import type { CSSProperties } from "react";
import { COLORS } from "../../../core/design/tokens.ts";
import { popAfter } from "../motion.ts";

interface PicturedThingsProps {
  things: string[];
  names: string[];
}

/** So much is there for a row on a small phone, and for a short name at its end. */
const ROOM = 250;
const NAME_ROOM = 70;
/** A picture is wider than its letters are high. */
const BROAD = 1.3;
/** With more of them in a row, the name stands below. */
const MOST_BESIDE_NAME = 6;

const ONE = /\p{RI}\p{RI}|\p{Emoji}(?:\p{EMod}|\ufe0f)?(?:\u200d\p{Emoji}\ufe0f?)*/gu;
const countOf = (thing: string) => thing.match(ONE)?.length ?? 1;

/** A text without words: its things large, each with its name. Several of one kind stand in rows. */
export function PicturedThings({ things, names }: PicturedThingsProps) {
  const most = Math.max(...things.map(countOf));
  const isInRows = most > 1;
  const room = isInRows && most <= MOST_BESIDE_NAME ? ROOM - NAME_ROOM : ROOM;
  const size = Math.min(isInRows ? 40 : 60, room / (BROAD * (isInRows ? most : things.length)));
  return (
    <div style={isInRows ? ROWS : SIDE_BY_SIDE}>
      {things.map((thing, i) => (
        <span key={i} style={isInRows ? ROW : THING}>
          <span {...popAfter(0.12 * i, { fontSize: size, lineHeight: 1.25 })}>{thing.trim()}</span>
          {names[i] && <b style={NAME}>{names[i]}</b>}
        </span>
      ))}
    </div>
  );
}

const SIDE_BY_SIDE: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "flex-start",
  justifyContent: "center",
  gap: "10px 22px",
};
const THING: CSSProperties = { display: "grid", justifyItems: "center", gap: 4, maxWidth: 114 };
/** They begin at one line, so that the longer row is seen to be longer. */
const ROWS: CSSProperties = {
  display: "grid",
  justifyContent: "center",
  justifyItems: "start",
  gap: 10,
};
const ROW: CSSProperties = {
  display: "flex",
  flexWrap: "wrap",
  alignItems: "center",
  gap: "0 10px",
  textAlign: "start",
};
const NAME: CSSProperties = { color: COLORS.text, fontSize: 16, lineHeight: 1.25 };
