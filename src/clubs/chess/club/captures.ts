import { pick, type Random } from "../../../core/random.ts";
import { type Board64, isOwn, pseudoMoves } from "../rules/chessRules.ts";

/** One White piece among Black ones, of which it can take some. There are no kings. */
interface CapturePuzzle {
  board: Board64;
  /** The square of the White piece. */
  aIdx: number;
  name: string;
  /** Where it can capture. */
  cap: number[];
}

const NAMES = { N: "Knight", B: "Bishop", R: "Rook", Q: "Queen" };
type Letter = keyof typeof NAMES;

const MOST_EXTRAS = 2;
const EXTRA_TRIES = 25;

/** Where a piece can go from a square of an empty board. */
export function pieceReach(letter: string, square: number): number[] {
  const board = Array<string>(64).fill(".");
  board[square] = letter;
  return pseudoMoves(board, square, true);
}

export function makeCapturePuzzle(random: Random = Math.random): CapturePuzzle {
  const anySquare = () => Math.floor(random() * 64);
  const anyPiece = () => pick([..."pnbrq"], random);
  const letter = pick(Object.keys(NAMES) as Letter[], random);
  const aIdx = anySquare();
  const reach = pieceReach(letter, aIdx);
  const board = Array<string>(64).fill(".");
  board[aIdx] = letter;
  board[pick(reach, random)] = anyPiece();
  for (let tries = 0, extras = 0; tries < EXTRA_TRIES && extras < MOST_EXTRAS; tries++) {
    const square = anySquare();
    if (board[square] !== "." || reach.includes(square)) continue;
    board[square] = anyPiece();
    extras += 1;
  }
  const cap = pseudoMoves(board, aIdx, true).filter((square) => isOwn(board[square], false));
  return { board, aIdx, name: NAMES[letter], cap };
}
