import { chooseBotMove } from "../../../clubs/chess/club/bot.ts";
import { engineDepth, type FoundMove, searchBestMove } from "../../../clubs/chess/free/engine.ts";
import { type ChessMove, gameStatus } from "../../../clubs/chess/rules/chessRules.ts";
import {
  type ChessPosition,
  NEW_GAME,
  positionAfter,
  readTap,
  targetsOf,
} from "../../../clubs/chess/rules/position.ts";
import type { Thinking } from "../../../clubs/chess/rules/thinking.ts";
import { lerp } from "../../../core/numbers.ts";
import type { Random } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";

type ChessNews =
  | { kind: "move" | "taken"; move: ChessMove }
  | { kind: "answer"; ok: boolean }
  | { kind: "asked" | "end" };

const BONUS = 20;
const FINE = 15;
/** Moves between two questions. */
const OFTEN = 2;
/** The grandmaster thinks; her clock does not matter. */
const PAUSE = 1.1;

/** What she leaves in the box, so that a young player stands a chance. */
const ODDS = ["qrrbn", "qrrb", "qrr", "qr", "qb", "q", "r", "n"];

function withOdds(level: number): ChessPosition {
  const board = [...NEW_GAME.board];
  for (const piece of ODDS[level - 1]!) board[board.indexOf(piece)] = ".";
  return { ...NEW_GAME, board };
}

/** A game against a grandmaster, with a clock that runs for the child alone. */
export class Match {
  position: ChessPosition;
  selected: number | null = null;
  last: ChessMove | null = null;
  /** The move that a right answer has shown. */
  hint: ChessMove | null = null;
  hints = 0;
  clock: number;
  bonusSeconds = 0;
  moves = 0;
  news: ChessNews[] = [];
  reason: string | null = null;
  won = false;
  private wait = 0;
  private untilAsked = OFTEN;

  constructor(
    readonly quiz: Quiz,
    readonly level: number,
    private readonly random: Random = Math.random,
  ) {
    this.position = withOdds(level);
    this.clock = lerp(240, 180, (level - 1) / 7);
  }

  get isOver(): boolean {
    return this.reason !== null;
  }

  get targets(): number[] {
    return targetsOf(this.position, this.selected);
  }

  step(_: Hand, dt: number): void {
    if (this.isOver) return;
    if (!this.position.white) {
      this.wait -= dt;
      if (this.wait <= 0) this.reply();
      return;
    }
    this.clock = Math.max(0, this.clock - dt);
    if (this.clock === 0) {
      this.finish("clock", false);
      return;
    }
    if (this.untilAsked <= 0 && this.quiz.next()) {
      this.untilAsked = OFTEN;
      this.news.push({ kind: "asked" });
    }
  }

  private finish(reason: string, won: boolean) {
    this.reason = reason;
    this.won = won;
    this.news.push({ kind: "end" });
  }

  tap(square: number): void {
    if (this.isOver || !this.position.white) return;
    const read = readTap(this.position, this.selected, square);
    if ("move" in read) this.move(read.move);
    else this.selected = read.selected;
  }

  move(move: ChessMove): void {
    const isTaken = this.position.board[move[1]] !== ".";
    this.position = positionAfter(this.position, move);
    this.last = move;
    this.selected = this.hint = null;
    this.news.push({ kind: isTaken ? "taken" : "move", move });
    if (!this.position.white) {
      this.moves += 1;
      this.untilAsked -= 1;
      this.wait = PAUSE;
    }
    const status = gameStatus(this.position.board, this.position.white);
    if (status === "checkmate") this.finish("in checkmate", !this.position.white);
    else if (status === "stalemate") this.finish("in stalemate", false);
    else if (status === "draw") this.finish("in a draw", false);
  }

  private reply() {
    const { board, rights } = this.position;
    const skill = this.level < 3 ? "easy" : this.level < 6 ? "medium" : "hard";
    const move = chooseBotMove(board, rights, skill, this.random);
    if (move) this.move(move);
  }

  answer(option: string): void {
    if (!this.quiz.current) return;
    const ok = this.quiz.answer(option);
    if (ok) {
      this.clock += BONUS;
      this.bonusSeconds += BONUS;
      this.hints += 1;
    } else this.clock = Math.max(1, this.clock - FINE);
    this.news.push({ kind: "answer", ok });
  }

  /** The best move for the child: long work, to be done in slices. */
  search(): Thinking<FoundMove> {
    const { board, white, rights } = this.position;
    return searchBestMove(board, white, rights, engineDepth(board));
  }
}
