import { clamp, lerp } from "../../../core/numbers.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";
import { type Block, Body } from "./body.ts";

interface Board extends Block {
  option: string | null;
  /** How far it has come down from above, from 0 to 1. */
  down: number;
  isLeaving: boolean;
}

type TheatreNews =
  | { kind: "coin"; ok: boolean; board: Board }
  | { kind: "jump" | "land" | "dash" | "late" | "asked" | "end" };

const HALF = 12;
const FLOOR = { x: 0, y: 0, z: 0, wide: HALF + 1, deep: 4 };
/** What is hung for a question: boards with coins from left to right, and boards to step on. */
const SETS = [
  {
    coins: [
      [-9, 2.3],
      [-4.4, 4.7],
      [4.4, 4.7],
      [9, 2.3],
    ],
    steps: [[0, 2.4]],
  },
  {
    coins: [
      [-9.6, 4.7],
      [-3.2, 2.3],
      [3.2, 2.3],
      [9.6, 4.7],
    ],
    steps: [
      [-7.1, 2.4],
      [7.1, 2.4],
    ],
  },
  {
    coins: [
      [-9.4, 2.3],
      [-3.6, 4.7],
      [3, 2.3],
      [9.4, 4.7],
    ],
    steps: [
      [-6.4, 2.4],
      [6.6, 2.4],
    ],
  },
] as const;

/** A robot on a stage: boards come down on ropes, and one of their coins is its line. */
export class Theatre {
  readonly body = new Body({ run: 7.4, jump: 12, weight: 26, jumps: 1, air: 0.95 });
  boards: Board[] = [];
  news: TheatreNews[] = [];
  left = 0;
  act = 0;
  isOver = false;
  readonly patience: number;
  private rest = 2.2;
  private stoodOn = 0;

  constructor(
    readonly quiz: Quiz,
    level: number,
  ) {
    this.patience = lerp(24, 16, (level - 1) / 7);
  }

  step(hand: Hand, dt: number): void {
    const { body, quiz } = this;
    for (const board of this.boards)
      board.down = clamp(board.down + (board.isLeaving ? -1.6 : 1.6) * dt, 0, 1);
    this.boards = this.boards.filter(({ down, isLeaving }) => !isLeaving || down > 0);
    const still = this.boards.filter(({ down, isLeaving }) => down === 1 && !isLeaving);
    body.step({ ...hand, y: 0 }, [FLOOR, ...still], dt);
    body.z = 0;
    body.x = clamp(body.x, -HALF, HALF);
    if (body.on) this.stoodOn = body.y;
    if (body.did) this.news.push({ kind: body.did });
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.hang();
    if (quiz.current) this.touch(dt);
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private hang() {
    const { options, settled } = this.quiz;
    const { coins, steps } = SETS[settled % SETS.length]!;
    const board = (x: number, y: number, option: string | null, wide: number): Board => {
      return { x, y, z: 0, wide, deep: 2, option, down: 0, isLeaving: false };
    };
    // Of two or three answers none hangs at the edge alone.
    const first = options.length === 2 ? 1 : 0;
    this.boards.push(
      ...options.map((option, i) => board(coins[first + i]![0], coins[first + i]![1], option, 1.5)),
      ...steps.map(([x, y]) => board(x, y, null, 1)),
    );
    this.act = settled;
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private touch(dt: number) {
    const { body, quiz } = this;
    this.left -= dt;
    const board = this.boards.find(
      ({ option, x, y, down, isLeaving }) =>
        option !== null &&
        down === 1 &&
        !isLeaving &&
        Math.abs(body.x - x) < 0.95 &&
        Math.abs(body.y + 0.9 - (y + 1.4)) < 1.15,
    );
    if (board) {
      const ok = quiz.answer(board.option!);
      this.news.push({ kind: "coin", ok, board });
    } else if (this.left <= 0) {
      quiz.miss();
      this.news.push({ kind: "late" });
    } else return;
    for (const each of this.boards) each.isLeaving = true;
    this.rest = 1.5;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const { body } = this;
    const goal = this.boards.find(
      (board) => board.option === option && board.down === 1 && !board.isLeaving,
    );
    if (!goal) return { x: clamp(-body.x, -1, 1) * (Math.abs(body.x) > 0.5 ? 1 : 0) };
    const steps = this.boards.filter((board) => board.option === null);
    const nearest = steps.sort((a, b) => Math.abs(a.x - goal.x) - Math.abs(b.x - goal.x))[0];
    const isHigh = goal.y > 3;
    const isUp = this.stoodOn > 1.8;
    const to = isHigh && !isUp && nearest ? nearest : goal;
    const off = to.x - body.x;
    const x = Math.abs(off) < 0.25 ? 0 : clamp(2 * off, -1, 1);
    const jumps =
      !!body.on && Math.abs(off) < (to === goal && isHigh ? 3.7 : 2.6) && body.y < to.y - 0.5;
    return { x, fresh: new Set(jumps ? ["Space"] : []) };
  }
}
