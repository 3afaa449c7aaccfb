import { materialScore } from "../../src/clubs/chess/free/engine.ts";
import {
  allLegalMoves,
  applyMove,
  type Board64,
  type ChessMove,
  inCheck,
  NO_CASTLING,
  PIECE_VALUES,
} from "../../src/clubs/chess/rules/chessRules.ts";

/** More than all pieces together. */
const MATE = 500;
/** White has won nothing when the game is drawn, whatever it has taken. */
const DRAW = -100;

const promotes = (board: Board64, [from, to]: ChessMove) =>
  (board[from] === "P" && to < 8) || (board[from] === "p" && to >= 56);

const worth = (board: Board64, [from, to]: ChessMove) =>
  board[to] === "."
    ? 0
    : 10 * PIECE_VALUES[board[to]!.toLowerCase()]! - PIECE_VALUES[board[from]!.toLowerCase()]! / 10;

/**
 * The balance that both sides reach at their best, within a window: all moves for `depth` turns, after
 * that only captures, promotions and what answers a check, until nobody wants to go on.
 */
function settle(board: Board64, white: boolean, depth: number, low: number, high: number): number {
  const checked = inCheck(board, white);
  const goesOn = depth > 0 || (checked && depth > -4);
  const sign = white ? 1 : -1;
  let best = Number.NEGATIVE_INFINITY * sign;
  if (!goesOn) {
    best = materialScore(board);
    if (white ? best >= high : best <= low) return best;
  }
  let [alpha, beta] = [low, high];
  if (!goesOn && white) alpha = Math.max(alpha, best);
  if (!goesOn && !white) beta = Math.min(beta, best);

  const all = allLegalMoves(board, white, NO_CASTLING);
  if (all.length === 0) return checked ? -sign * (MATE + depth) : DRAW;
  const moves = goesOn
    ? all
    : all.filter((move) => board[move[1]] !== "." || promotes(board, move));
  moves.sort((a, b) => worth(board, b) - worth(board, a));
  for (const [from, to] of moves) {
    const score = settle(applyMove(board, from, to), !white, depth - 1, alpha, beta);
    if (white ? score > best : score < best) best = score;
    if (white) alpha = Math.max(alpha, best);
    else beta = Math.min(beta, best);
    if (alpha >= beta) break;
  }
  return best;
}

/** What a White move wins by force, looking that many turns ahead. */
export function gainOf(board: Board64, [from, to]: ChessMove, depth: number): number {
  const after = applyMove(board, from, to);
  return settle(after, false, depth, -2 * MATE, 2 * MATE) - materialScore(board);
}

/** Whether a White move wins anything at all: quicker to say than how much. */
export function winsAnything(board: Board64, [from, to]: ChessMove, depth: number): boolean {
  const now = materialScore(board);
  return settle(applyMove(board, from, to), false, depth, now, now + 1) > now;
}
