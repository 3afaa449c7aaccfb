const PIECES = new Map([
  ["k", "king"],
  ["q", "queen"],
  ["r", "rook"],
  ["b", "bishop"],
  ["n", "knight"],
  ["p", "pawn"],
]);

/** The chess name of a board index: 0 is a8, 63 is h1. */
export function squareName(index: number): string {
  return `${"abcdefgh"[index % 8]}${8 - Math.floor(index / 8)}`;
}

/** What a square is called aloud; a capital piece letter is White's. */
export function squareLabel(index: number, piece: string): string {
  const letter = piece.trim();
  const name = PIECES.get(letter.toLowerCase());
  const side = letter === letter.toUpperCase() ? "White" : "black";
  return `${squareName(index)} — ${name ? `${side} ${name}` : "empty"}`;
}
