import type { CSSProperties } from "react";
import { fnv1a } from "../text.ts";
import { RADII, softGround } from "./tokens.ts";

interface EmblemProps {
  emoji: string;
  /** Whose emblem it is: the same thing keeps its colour. */
  of: string;
}

/** What a card is about, in a soft square: who does not read yet chooses by it. */
export function Emblem({ emoji, of }: EmblemProps) {
  return (
    <span aria-hidden="true" style={{ ...SQUARE, background: softGround(fnv1a(of)) }}>
      {emoji}
    </span>
  );
}

const SQUARE: CSSProperties = {
  display: "grid",
  flex: "0 0 56px",
  height: 52,
  placeItems: "center",
  borderRadius: RADII.md,
  fontSize: 34,
  lineHeight: 1,
};
