import type { MaterialPuzzle, ThemeId } from "../../src/clubs/chess/ladder/materialThemes.ts";
import {
  allLegalMoves,
  applyMove,
  type Board64,
  type ChessMove,
  gameStatus,
  inCheck,
  isAttacked,
  isOwn,
  NO_CASTLING,
  PIECE_VALUES,
  pseudoMoves,
} from "../../src/clubs/chess/rules/chessRules.ts";
import { pick, type Random, randInt } from "../../src/core/random.ts";
import { gainOf, winsAnything } from "./materialGain.ts";

/** How many turns after the move are looked at in full: the answer and the harvest, then once more. */
const QUICK_LOOK = 2;
const LONG_LOOK = 4;

/** What Black has besides its king and what is drawn from all pieces: many pawns, or much to win. */
const BLACK_MIXES = ["", "", "", "qr", "qn", "qb", "qq", "qq", "rn", "rb", "rr"];

/** Six to eight pieces, White's without pawns, thrown on the board. */
export function throwPieces(random: Random): Board64 {
  const pieces = ["K", "k", ...pick(BLACK_MIXES, random)];
  const own = randInt(1, 3, random);
  const count = randInt(6, 8, random);
  for (let i = 0; i < own; i++) pieces.push(pick([..."QRRBBNNN"], random));
  while (pieces.length < count) pieces.push(pick([..."ppppnnbbrq"], random));
  const board = Array<string>(64).fill(".");
  for (const piece of pieces) {
    // Pawns never stand on the first or the last row.
    const [from, to] = piece === "p" ? [8, 55] : [0, 63];
    let square: number;
    do square = randInt(from, to, random);
    while (board[square] !== ".");
    board[square] = piece;
  }
  return board;
}

/** The one White move that wins anything within so many turns, if there is exactly one. */
export function onlyWinningMove(board: Board64, depth: number): ChessMove | null {
  let only: ChessMove | null = null;
  for (const move of allLegalMoves(board, true, NO_CASTLING)) {
    if (!winsAnything(board, move, depth)) continue;
    if (only) return null;
    only = move;
  }
  return only;
}

/** How many pieces are attacked in earnest: the king, what is worth more than its taker, what nobody defends. */
function threatsFrom(board: Board64, square: number): number {
  const own = PIECE_VALUES[board[square]!.toLowerCase()]!;
  return pseudoMoves(board, square, true).filter((to) => {
    const piece = board[to]!;
    if (!isOwn(piece, false) || piece === "p") return false;
    if (PIECE_VALUES[piece]! > own) return true;
    return !isAttacked(applyMove(board, square, to), to, false);
  }).length;
}

/** What can truly be said of the winning move. */
function themesFor(board: Board64, [from, to]: ChessMove): ThemeId[] {
  const after = applyMove(board, from, to);
  const isFree = board[to] !== "." && !isAttacked(after, to, false);
  const isFork = threatsFrom(after, to) >= 2;
  if (isFree) return isFork ? ["hanging", "fork"] : ["hanging"];
  return isFork ? ["fork"] : ["material"];
}

/** The puzzle in a position, when there is one, under each name that it may have. */
export function puzzlesAt(board: Board64): MaterialPuzzle[] {
  if (inCheck(board, true) || inCheck(board, false)) return [];
  const move = onlyWinningMove(board, QUICK_LOOK);
  if (!move || gameStatus(applyMove(board, ...move), false) !== null) return [];
  const gain = gainOf(board, move, QUICK_LOOK);
  const solution = move[0] * 64 + move[1];
  return themesFor(board, move).map((theme) => ({ board: board.join(""), solution, gain, theme }));
}

/** Whether a longer look finds the same: the one move, and what it wins. */
export function holdsUp({ board, solution, gain }: MaterialPuzzle): boolean {
  const cells = [...board];
  const move = onlyWinningMove(cells, LONG_LOOK);
  return (
    move !== null && move[0] * 64 + move[1] === solution && gainOf(cells, move, LONG_LOOK) === gain
  );
}

export const isQuiet = ({ board, solution }: MaterialPuzzle) => board[solution % 64] === ".";

export function givesCheck({ board, solution }: MaterialPuzzle): boolean {
  return inCheck(applyMove([...board], solution >> 6, solution % 64), false);
}
