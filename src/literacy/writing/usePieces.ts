import { useEffect, useRef, useState } from "react";
import { useHere } from "../../core/access/useHere.ts";
import { watchOtherTabs } from "../../core/otherTabs.ts";
import { type Drafts, openDrafts } from "./drafts.ts";
import { NEW_PIECE, type Piece, unfinished } from "./pieces.ts";
import { WRITING_PROMPTS } from "./writingPrompts.ts";

type Pieces = ReadonlyMap<string, Piece>;

const PROMPTS = WRITING_PROMPTS.flatMap(({ prompts }) => prompts);

/** The pieces with the texts that the device keeps: another tab may have gone on with them. */
function withDrafts(pieces: Pieces, drafts: Drafts): Pieces {
  const all = PROMPTS.map((prompt) => {
    const piece = pieces.get(prompt) ?? NEW_PIECE;
    const text = drafts.read(prompt);
    return [prompt, text === unfinished(piece) ? piece : { ...piece, text }] as const;
  });
  return new Map(all);
}

/** What the child writes to each prompt: a look at the menu must not cost a story. */
export function usePieces() {
  const [drafts] = useState(openDrafts);
  const [pieces, setPieces] = useState(() => withDrafts(new Map(), drafts));
  const [isKept, setKept] = useState(true);
  const latest = useRef(pieces);
  const isHere = useHere();
  const show = (next: Pieces) => {
    latest.current = next;
    setPieces(next);
  };

  useEffect(() => watchOtherTabs(() => show(withDrafts(latest.current, drafts))), []);

  const change = (prompt: string, next: (piece: Piece) => Piece) => {
    const before = latest.current.get(prompt) ?? NEW_PIECE;
    const piece = next(before);
    const text = unfinished(piece);
    // At once: the next tap may be on another screen. What has changed since the child left stays.
    const isOwn = isHere() || drafts.read(prompt) === unfinished(before);
    if (isOwn && text !== unfinished(before)) setKept(drafts.keep(prompt, text));
    show(new Map(latest.current).set(prompt, piece));
  };
  return { pieceFor: (prompt: string) => pieces.get(prompt) ?? NEW_PIECE, change, isKept };
}
