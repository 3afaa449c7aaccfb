import { lerp } from "../../../core/numbers.ts";
import { type Random, shuffled } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";

export const SIDE = 6;
export const KINDS = 6;
const PRICE = 20;
const GRANT = 70;
const RENT = 2;

interface House {
  kind: number;
  /** Quarter turns. */
  turn: number;
  /** Seconds since it was set down. */
  age: number;
  isSinking: boolean;
}

type PlotNews =
  | { kind: "built"; cell: number }
  | { kind: "answer"; ok: boolean; cell: number }
  | { kind: "razed" | "poor" | "turned" | "late" | "asked" | "end" };

/** A field on which a town grows, on the plots that answer and wherever else there is money for it. */
export class Plots {
  houses: (House | null)[] = Array.from({ length: SIDE * SIDE }, () => null);
  /** What is asked for stands on signs, by plot. */
  signs = new Map<number, string>();
  cash = 60;
  kind = 0;
  turn = 0;
  left = 0;
  news: PlotNews[] = [];
  isOver = false;
  readonly patience: number;
  private rest = 1;
  private sinceRent = 0;

  constructor(
    readonly quiz: Quiz,
    level: number,
    private readonly random: Random = Math.random,
  ) {
    this.patience = lerp(22, 15, (level - 1) / 7);
  }

  step(hand: Hand, dt: number): void {
    const { quiz, houses } = this;
    if (hand.fresh.has("KeyR")) {
      this.turn = (this.turn + 1) % 4;
      this.news.push({ kind: "turned" });
    }
    if (hand.fresh.has("Tab")) {
      this.kind = (this.kind + 1) % KINDS;
      this.news.push({ kind: "turned" });
    }
    houses.forEach((house, i) => {
      if (!house) return;
      house.age += dt;
      if (house.isSinking && house.age > 2.2) houses[i] = null;
    });
    if (this.isOver) return;
    this.sinceRent += dt;
    if (this.sinceRent > 4) {
      this.sinceRent = 0;
      this.cash += RENT * houses.filter((house) => house && !house.isSinking).length;
    }
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.mark();
    if (quiz.current) {
      this.left -= dt;
      if (this.left <= 0) {
        quiz.miss();
        this.news.push({ kind: "late" });
        this.clear();
      }
    }
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private mark() {
    const { options } = this.quiz;
    // In rows that alternate, so that no sign hides another.
    const free = shuffled([...this.houses.keys()], this.random);
    const taken: number[] = [];
    for (const cell of free) {
      const [x, z] = [cell % SIDE, Math.floor(cell / SIDE)];
      const isAlone = taken.every((other) => {
        return Math.abs((other % SIDE) - x) + Math.abs(Math.floor(other / SIDE) - z) > 2;
      });
      if (isAlone && taken.length < options.length) taken.push(cell);
    }
    // On a field that left no room for all, the rest goes wherever it can.
    for (const cell of free)
      if (taken.length < options.length && !taken.includes(cell)) taken.push(cell);
    taken.sort((a, b) => (a % SIDE) - (b % SIDE));
    for (const cell of taken) this.houses[cell] = null;
    this.signs = new Map(options.map((option, i) => [taken[i]!, option]));
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private clear() {
    this.signs.clear();
    this.rest = 2;
  }

  build(cell: number): void {
    const option = this.signs.get(cell);
    if (this.isOver) return;
    const house = { kind: this.kind, turn: this.turn, age: 0, isSinking: false };
    if (option !== undefined) {
      const ok = this.quiz.answer(option);
      this.houses[cell] = { ...house, isSinking: !ok };
      this.cash = Math.max(0, this.cash + (ok ? GRANT : -PRICE));
      this.news.push({ kind: "answer", ok, cell });
      this.kind = (this.kind + 1) % KINDS;
      this.clear();
      return;
    }
    if (this.houses[cell]) return;
    if (this.cash < PRICE) {
      this.news.push({ kind: "poor" });
      return;
    }
    this.cash -= PRICE;
    this.houses[cell] = house;
    this.news.push({ kind: "built", cell });
  }

  raze(cell: number): void {
    if (!this.houses[cell]) return;
    this.houses[cell] = null;
    this.news.push({ kind: "razed" });
  }

  /** What a child does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    for (const [cell, sign] of this.signs) {
      if (sign !== option) continue;
      this.build(cell);
      break;
    }
    return {};
  }
}
