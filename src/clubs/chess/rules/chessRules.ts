/**
 * 64 one-letter cells from a8 to h1, row by row: "." is empty, a capital is White's. Every change
 * makes a new board.
 */
export type Board64 = readonly string[];

/** From a square to a square. */
export type ChessMove = [from: number, to: number];

/** A move as one number, from × 64 + to: how solutions are stored and compared. */
export type MoveCode = number;

/** Whether king and rook may still castle on the king's side (`k`) and on the queen's side (`q`). */
export interface CastlingRights {
  w: { k: boolean; q: boolean };
  b: { k: boolean; q: boolean };
}

/** How a game has ended; null while it goes on. */
type GameStatus = "checkmate" | "stalemate" | "draw" | null;

export const START_BOARD: Board64 = [
  ..."rnbqkbnrpppppppp",
  ...".".repeat(32),
  ..."PPPPPPPPRNBQKBNR",
];

export const NO_CASTLING: CastlingRights = { w: { k: false, q: false }, b: { k: false, q: false } };
export const FULL_CASTLING: CastlingRights = { w: { k: true, q: true }, b: { k: true, q: true } };

export const PIECE_VALUES: Record<string, number> = { p: 1, n: 3, b: 3, r: 5, q: 9, k: 100 };

/** The pieces in words and records of moves; boards draw them. */
export const PIECE_GLYPHS: Record<string, string> = {
  K: "♔",
  Q: "♕",
  R: "♖",
  B: "♗",
  N: "♘",
  P: "♙",
  k: "♚",
  q: "♛",
  r: "♜",
  b: "♝",
  n: "♞",
  p: "♟",
};

type Offset = readonly [rows: number, columns: number];

const DIAGONALS: Offset[] = [
  [1, 1],
  [1, -1],
  [-1, 1],
  [-1, -1],
];
const STRAIGHTS: Offset[] = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
];
const KNIGHT_JUMPS: Offset[] = [
  [-2, -1],
  [-2, 1],
  [-1, -2],
  [-1, 2],
  [1, -2],
  [1, 2],
  [2, -1],
  [2, 1],
];
const KING_STEPS: Offset[] = [-1, 0, 1].flatMap((rows) =>
  [-1, 0, 1].flatMap((columns): Offset[] => (rows || columns ? [[rows, columns]] : [])),
);

const SQUARES = Array.from({ length: 64 }, (_, square) => square);

/** The square that many rows and columns away; -1 off the board. */
function stepFrom(square: number, [rows, columns]: Offset): number {
  const row = (square >> 3) + rows;
  const column = (square & 7) + columns;
  return row >= 0 && row < 8 && column >= 0 && column < 8 ? row * 8 + column : -1;
}

function rayFrom(square: number, offset: Offset): number[] {
  const next = stepFrom(square, offset);
  return next < 0 ? [] : [next, ...rayFrom(next, offset)];
}

// Worked out once: the engine asks for them a million times.
const stepsOf = (offsets: Offset[]) =>
  SQUARES.map((square) =>
    offsets.map((offset) => stepFrom(square, offset)).filter((to) => to >= 0),
  );
const raysOf = (offsets: Offset[]) =>
  SQUARES.map((square) => offsets.map((offset) => rayFrom(square, offset)));
const JUMPS = stepsOf(KNIGHT_JUMPS);
const STEPS = stepsOf(KING_STEPS);
const RAYS = { b: raysOf(DIAGONALS), r: raysOf(STRAIGHTS) };
/** The squares that a White or a Black pawn attacks. */
const PAWN_ATTACKS = {
  white: stepsOf([
    [-1, -1],
    [-1, 1],
  ]),
  black: stepsOf([
    [1, -1],
    [1, 1],
  ]),
};

/** Whether a cell holds a piece of that side. */
export function isOwn(piece: string | undefined, white: boolean): boolean {
  return piece !== undefined && (white ? piece >= "A" && piece <= "Z" : piece >= "a");
}

function pawnMoves(board: Board64, square: number, white: boolean): number[] {
  const forward = white ? -8 : 8;
  const moves: number[] = [];
  if (board[square + forward] === ".") {
    moves.push(square + forward);
    const isHome = square >> 3 === (white ? 6 : 1);
    if (isHome && board[square + 2 * forward] === ".") moves.push(square + 2 * forward);
  }
  for (const to of PAWN_ATTACKS[white ? "white" : "black"][square]!) {
    if (isOwn(board[to], !white)) moves.push(to);
  }
  return moves;
}

function slide(board: Board64, rays: number[][], white: boolean): number[] {
  const moves: number[] = [];
  for (const ray of rays) {
    for (const to of ray) {
      if (isOwn(board[to], white)) break;
      moves.push(to);
      if (board[to] !== ".") break;
    }
  }
  return moves;
}

/** Where the piece on a square can go when nobody minds a check. */
export function pseudoMoves(board: Board64, square: number, white: boolean): number[] {
  switch (board[square]!.toLowerCase()) {
    case "p":
      return pawnMoves(board, square, white);
    case "n":
      return JUMPS[square]!.filter((to) => !isOwn(board[to], white));
    case "k":
      return STEPS[square]!.filter((to) => !isOwn(board[to], white));
    case "b":
      return slide(board, RAYS.b[square]!, white);
    case "r":
      return slide(board, RAYS.r[square]!, white);
    case "q":
      return slide(board, [...RAYS.b[square]!, ...RAYS.r[square]!], white);
    default:
      return [];
  }
}

/** Whether the first piece met on one of the rays is one of the two. */
function isSeen(board: Board64, rays: number[][], slider: string, queen: string): boolean {
  for (const ray of rays) {
    for (const from of ray) {
      const piece = board[from];
      if (piece === ".") continue;
      if (piece === slider || piece === queen) return true;
      break;
    }
  }
  return false;
}

/**
 * Whether a piece of that side attacks the square: it could go there now, or is a pawn beside it. So a
 * square of the side's own counts as attacked by pawns only.
 */
export function isAttacked(board: Board64, square: number, byWhite: boolean): boolean {
  const [pawn, knight, bishop, rook, queen, king] = byWhite ? "PNBRQK" : "pnbrqk";
  // A pawn that attacks this square stands where a pawn of the other side would attack from here.
  for (const from of PAWN_ATTACKS[byWhite ? "black" : "white"][square]!) {
    if (board[from] === pawn) return true;
  }
  if (isOwn(board[square], byWhite)) return false;
  for (const from of JUMPS[square]!) if (board[from] === knight) return true;
  for (const from of STEPS[square]!) if (board[from] === king) return true;
  return (
    isSeen(board, RAYS.r[square]!, rook!, queen!) || isSeen(board, RAYS.b[square]!, bishop!, queen!)
  );
}

/** False for a side without a king. */
export function inCheck(board: Board64, white: boolean): boolean {
  const king = board.indexOf(white ? "K" : "k");
  return king >= 0 && isAttacked(board, king, !white);
}

/** Makes a move without asking whether it is legal. A castling king brings its rook; pawns become queens. */
export function applyMove(board: Board64, from: number, to: number): Board64 {
  const next = board.slice();
  const piece = board[from]!;
  next[to] = piece;
  next[from] = ".";
  if (piece === "P" && to < 8) next[to] = "Q";
  if (piece === "p" && to >= 56) next[to] = "q";
  if ((piece === "K" || piece === "k") && Math.abs((to & 7) - (from & 7)) === 2) {
    const row = from - (from & 7);
    const [corner, beside] = (to & 7) === 6 ? [row + 7, row + 5] : [row, row + 3];
    next[beside] = board[corner]!;
    next[corner] = ".";
  }
  return next;
}

/** The squares that a king reaches by castling. */
function castlingMoves(board: Board64, king: number, white: boolean, rights: CastlingRights) {
  const home = white ? 56 : 0;
  // A position that was typed in may claim rights for a king that has walked away.
  if (king !== home + 4 || board[king] !== (white ? "K" : "k") || inCheck(board, white)) return [];
  const { k: kingSide, q: queenSide } = white ? rights.w : rights.b;
  const rook = white ? "R" : "r";
  const areEmpty = (...columns: number[]) => columns.every((c) => board[home + c] === ".");
  const areSafe = (...columns: number[]) =>
    columns.every((column) => !isAttacked(board, home + column, !white));
  const moves: number[] = [];
  if (kingSide && board[home + 7] === rook && areEmpty(5, 6) && areSafe(5, 6)) moves.push(home + 6);
  if (queenSide && board[home] === rook && areEmpty(1, 2, 3) && areSafe(3, 2)) moves.push(home + 2);
  return moves;
}

/** Where the piece on a square may go. */
export function legalMovesFrom(
  board: Board64,
  square: number,
  white: boolean,
  rights: CastlingRights,
): number[] {
  const moves = pseudoMoves(board, square, white).filter(
    (to) => !inCheck(applyMove(board, square, to), white),
  );
  return [...moves, ...castlingMoves(board, square, white, rights)];
}

/** Every legal move of a side, by ascending square: among equally good moves the engine plays the first. */
export function allLegalMoves(board: Board64, white: boolean, rights: CastlingRights): ChessMove[] {
  const moves: ChessMove[] = [];
  for (const from of SQUARES) {
    if (!isOwn(board[from], white)) continue;
    for (const to of legalMovesFrom(board, from, white, rights)) moves.push([from, to]);
  }
  return moves;
}

function hasLegalMove(board: Board64, white: boolean): boolean {
  // Who can castle can also move the rook or the king by one.
  return SQUARES.some(
    (from) =>
      isOwn(board[from], white) && legalMovesFrom(board, from, white, NO_CASTLING).length > 0,
  );
}

/** The rights after a move from a square: kings and rooks that have moved castle no more. */
export function updateCastlingRights({ w, b }: CastlingRights, from: number): CastlingRights {
  return {
    w: { k: w.k && from !== 60 && from !== 63, q: w.q && from !== 60 && from !== 56 },
    b: { k: b.k && from !== 4 && from !== 7, q: b.q && from !== 4 && from !== 0 },
  };
}

export function isCheckmate(board: Board64, white: boolean): boolean {
  return inCheck(board, white) && !hasLegalMove(board, white);
}

/** How the game stands for the side to move. */
export function gameStatus(board: Board64, white: boolean): GameStatus {
  if (!hasLegalMove(board, white)) return inCheck(board, white) ? "checkmate" : "stalemate";
  return board.every((piece) => ".Kk".includes(piece)) ? "draw" : null;
}
