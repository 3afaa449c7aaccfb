import { type CSSProperties, type MouseEvent, useLayoutEffect, useRef } from "react";
import { isDoubleTap } from "../../../core/access/doubleTap.ts";
import { gridCellProps, gridProps } from "../../../core/access/grid.ts";
import { prefersReducedMotion } from "../../../core/access/motion.ts";
import { squareLabel, squareName } from "../../../core/access/squares.ts";
import { UNSEEN } from "../../../core/access/Unseen.tsx";
import { ELEVATION, RADII } from "../../../core/design/tokens.ts";
import type { Board64, ChessMove } from "../rules/chessRules.ts";
import { Piece } from "./Piece.tsx";

export const MARKS = {
  selected: "#fde047",
  target: "#86efac",
  wrong: "#fca5a5",
  hint: "#8fd3ff",
};

export const LIGHT = "#f0d9b5";
export const DARK = "#b58863";
/** For dots and names of rows, on every colour that a square may have. */
const INK = "#3b2413";

interface BoardProps {
  id: string;
  label: string;
  board: Board64;
  onPress: (square: number) => void;
  /** The square whose piece is about to move; it takes the tab stop. */
  selected?: number | null;
  /** Where it can go. */
  targets?: number[];
  /** Squares in a colour of their own. */
  colours?: Record<number, string | undefined>;
  /** Squares with a dot. */
  dots?: number[];
  /** Slides into its place. */
  lastMove?: ChessMove | null | undefined;
  /** Nothing more can be played. */
  isOver?: boolean;
  /** When the pieces say nothing about the square. */
  nameSquare?: (square: number) => string;
}

export const isDark = (square: number) => ((square >> 3) + square) % 2 === 1;

const ROWS = Array.from({ length: 8 }, (_, row) => row);

/** What a child who cannot see the colours has to be told. */
function spokenState({ board, selected, targets = [], lastMove }: BoardProps): string {
  const at = (square: number) => squareLabel(square, board[square]!);
  if (typeof selected === "number") {
    return `${at(selected)}. Moves to: ${targets.map(squareName).join(", ") || "nowhere"}`;
  }
  return lastMove ? `${squareName(lastMove[0])} to ${at(lastMove[1])}` : "";
}

/** A chess board to press, for finger, keyboard and screen reader. */
export function Board(props: BoardProps) {
  const { id, label, board, onPress, selected = null, targets = [], lastMove } = props;
  const {
    colours = {},
    isOver = false,
    dots = targets.filter((square) => board[square] === "."),
  } = props;
  const { nameSquare = (square: number) => squareLabel(square, board[square]!) } = props;
  const moved = useSlide(lastMove);
  const lastTapped = useRef<Element | null>(null);

  const skipSecondTap = (press: MouseEvent) => {
    const tapped = (press.target as Element).closest("[data-gi]");
    // Who taps everything twice would put each piece down again before it has moved. Asked at every
    // tap: a button that this one brings up knows a second tap by it.
    if (isDoubleTap(press, tapped !== lastTapped.current)) press.stopPropagation();
    lastTapped.current = tapped;
  };

  const colourOf = (square: number) =>
    colours[square] ??
    (square === selected ? MARKS.selected : undefined) ??
    (targets.includes(square) ? MARKS.target : undefined) ??
    (isDark(square) ? DARK : LIGHT);

  const cell = (square: number) => (
    <div
      key={square}
      {...gridCellProps(id, square, 8, 64, () => onPress(square), {
        label: nameSquare(square),
        tabStop: selected ?? 0,
      })}
      {...{ "aria-selected": square === selected }}
      style={{
        position: "relative",
        display: "grid",
        placeItems: "center",
        minWidth: 0,
        minHeight: 0,
        background: colourOf(square),
        // Where the last piece came from and went.
        boxShadow: lastMove?.includes(square) ? "inset 0 0 0 3px rgba(253, 224, 71, 0.8)" : "none",
        cursor: isOver ? "default" : "pointer",
        // Inside the square: the next ones would cover it.
        outlineOffset: -3,
      }}
    >
      {board[square] !== "." && (
        <span ref={square === lastMove?.[1] ? moved : null} style={PIECE}>
          <Piece letter={board[square]!} size="100%" style={{ display: "block" }} />
        </span>
      )}
      {dots.includes(square) && <span aria-hidden="true" style={DOT} />}
    </div>
  );

  return (
    <>
      {/* A little wider than the column: on a small phone every square counts. */}
      <div style={{ margin: "0 -8px" }} onClickCapture={skipSecondTap}>
        <div style={FRAME}>
          <div {...gridProps(id, { label })} style={GRID}>
            {ROWS.map((row) => (
              <div key={row} {...ROW}>
                {ROWS.map((column) => cell(row * 8 + column))}
              </div>
            ))}
          </div>
          <Coordinates />
        </div>
      </div>
      <div role="status" style={UNSEEN}>
        {spokenState(props)}
      </div>
    </>
  );
}

const FRAME = {
  position: "relative",
  maxWidth: 352,
  margin: "0 auto",
  borderRadius: RADII.sm,
  overflow: "hidden",
  boxShadow: ELEVATION.lg,
} as const;

const GRID = {
  display: "grid",
  gridTemplate: "repeat(8, 1fr) / repeat(8, 1fr)",
  aspectRatio: "1",
  userSelect: "none",
  // No wait for a second tap that would zoom.
  touchAction: "manipulation",
} as const;

/** Only screen readers know of it. */
const ROW = { role: "row", style: { display: "contents" } } as const;

const PIECE = { position: "relative", zIndex: 1, width: "92%", pointerEvents: "none" } as const;

const DOT = { width: "28%", height: "28%", borderRadius: "50%", background: INK, opacity: 0.55 };

/** The names of rows and columns, small in the corners of their squares. */
function Coordinates() {
  const name = (text: string, place: CSSProperties) => (
    <span key={text} style={{ ...place, position: "absolute" }}>
      {text}
    </span>
  );
  return (
    <div
      aria-hidden="true"
      style={{ position: "absolute", inset: 0, color: INK, fontSize: 9, pointerEvents: "none" }}
    >
      {ROWS.map((row) => name(String(8 - row), { left: 2, top: `${row * 12.5}%` }))}
      {ROWS.map((column) =>
        name("abcdefgh"[column]!, { right: `${(7 - column) * 12.5 + 0.6}%`, bottom: 0 }),
      )}
    </div>
  );
}

/** Lets the piece that moved last slide from where it was. Gives the ref for it. */
function useSlide(lastMove: ChessMove | null | undefined) {
  const piece = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const cell = piece.current?.parentElement;
    if (!lastMove || !piece.current || !cell || prefersReducedMotion()) return;
    const [from, to] = lastMove;
    const x = ((from & 7) - (to & 7)) * cell.offsetWidth;
    const y = ((from >> 3) - (to >> 3)) * cell.offsetHeight;
    piece.current.animate([{ transform: `translate(${x}px, ${y}px)` }, { transform: "none" }], {
      duration: 180,
      easing: "ease-out",
    });
  }, [lastMove]);
  return piece;
}
