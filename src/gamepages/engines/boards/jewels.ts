import { lerp } from "../../../core/numbers.ts";
import { type Random, randInt, shuffled } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";

export const SIDE = 7;
const KINDS = 6;

interface Jewel {
  kind: number;
  option: string | null;
  /** Rows that it still has to fall. */
  drop: number;
  /** Which it is, for whoever draws it. */
  id: number;
}

type JewelNews =
  | { kind: "swap" | "back" | "late" | "asked" | "end" }
  | { kind: "match"; cells: number[]; row: number }
  | { kind: "answer"; ok: boolean; cell: number };

const next = (cell: number, [x, y]: readonly [number, number]): number | null => {
  const [column, row] = [(cell % SIDE) + x, Math.floor(cell / SIDE) + y];
  return column < 0 || row < 0 || column >= SIDE || row >= SIDE ? null : row * SIDE + column;
};

/** A board of tiles. Three in a row are off, and now and then some of them carry answers. */
export class Jewels {
  cells: (Jewel | null)[] = [];
  /** The tile that was picked up with the space bar. */
  held: number | null = null;
  news: JewelNews[] = [];
  left = 0;
  points = 0;
  isOver = false;
  readonly patience: number;
  private ids = 0;
  private rest = 2;
  private settling = 0;
  private row = 0;

  constructor(
    readonly quiz: Quiz,
    level: number,
    private readonly random: Random = Math.random,
  ) {
    this.patience = lerp(21, 14, (level - 1) / 7);
    do this.cells = Array.from({ length: SIDE * SIDE }, () => this.jewel(0));
    while (this.matches().length > 0);
  }

  private jewel(drop: number): Jewel {
    return { kind: randInt(0, KINDS - 1, this.random), option: null, drop, id: this.ids++ };
  }

  step(_: Hand, dt: number): void {
    const { quiz } = this;
    for (const jewel of this.cells) if (jewel) jewel.drop = Math.max(0, jewel.drop - 9 * dt);
    if (this.settling > 0) {
      this.settling -= dt;
      if (this.settling <= 0) this.settle();
    }
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && this.settling <= 0 && quiz.next()) this.write();
    if (quiz.current) {
      this.left -= dt;
      if (this.left <= 0) {
        quiz.miss();
        this.news.push({ kind: "late" });
        this.wipe();
      }
    }
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  /** Answers appear on tiles of the middle rows, never two side by side: all can be read. */
  private write() {
    const rows = shuffled([1, 2, 3, 4, 5], this.random);
    const columns = shuffled([0, 2, 4, 6], this.random).slice(0, this.quiz.options.length);
    columns.sort((a, b) => a - b);
    this.quiz.options.forEach((option, i) => {
      const jewel = this.cells[rows[i]! * SIDE + columns[i]!];
      if (jewel) jewel.option = option;
    });
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private wipe() {
    for (const jewel of this.cells) if (jewel) jewel.option = null;
    this.rest = 2.6;
  }

  /** A tile was tapped: an answer is given, another tile picked up. */
  press(cell: number): void {
    const jewel = this.cells[cell];
    if (!jewel || this.isOver) return;
    if (jewel.option !== null && this.quiz.current) {
      const ok = this.quiz.answer(jewel.option);
      this.news.push({ kind: "answer", ok, cell });
      this.wipe();
      // The right one takes its row and its column along.
      if (ok)
        this.clear(
          this.cells.flatMap((_, i) =>
            i % SIDE === cell % SIDE || Math.floor(i / SIDE) === Math.floor(cell / SIDE) ? [i] : [],
          ),
        );
      return;
    }
    this.held = this.held === cell ? null : cell;
  }

  /** Two neighbours change places, if that makes three in a row. */
  swap(cell: number, way: readonly [number, number]): boolean {
    const to = next(cell, way);
    this.held = null;
    if (to === null || this.settling > 0 || this.isOver) return false;
    const { cells } = this;
    // What carries an answer stays where it can be read.
    if (!cells[cell] || !cells[to] || cells[cell].option !== null || cells[to].option !== null)
      return false;
    [cells[cell], cells[to]] = [cells[to], cells[cell]];
    const found = this.matches();
    if (found.length === 0) {
      [cells[cell], cells[to]] = [cells[to], cells[cell]];
      this.news.push({ kind: "back" });
      return false;
    }
    this.news.push({ kind: "swap" });
    this.row = 0;
    this.clear(found);
    return true;
  }

  private clear(found: number[]) {
    const off = found.filter((cell) => this.cells[cell]?.option === null);
    this.points += 10 * off.length;
    this.news.push({ kind: "match", cells: off, row: this.row++ });
    for (const cell of off) this.cells[cell] = null;
    this.settling = 0.22;
  }

  /** What is left falls down, and new ones come from above. */
  private settle() {
    const { cells } = this;
    for (let column = 0; column < SIDE; column++) {
      let gap = 0;
      for (let row = SIDE - 1; row >= 0; row--) {
        const jewel = cells[row * SIDE + column]!;
        if (!jewel) gap += 1;
        else if (gap > 0) {
          jewel.drop += gap;
          cells[(row + gap) * SIDE + column] = jewel;
          cells[row * SIDE + column] = null;
        }
      }
      for (let row = 0; row < gap; row++) cells[row * SIDE + column] = this.jewel(gap + 0.3);
    }
    const found = this.matches();
    if (found.length > 0) this.clear(found);
    else if (!this.hasMove())
      for (const jewel of cells) if (jewel) jewel.kind = randInt(0, KINDS - 1, this.random);
  }

  private matches(): number[] {
    const found = new Set<number>();
    const kind = (cell: number | null) => (cell === null ? undefined : this.cells[cell]?.kind);
    for (let cell = 0; cell < SIDE * SIDE; cell++) {
      for (const way of [
        [1, 0],
        [0, 1],
      ] as const) {
        const second = next(cell, way);
        const third = second === null ? null : next(second, way);
        if (third === null || kind(cell) === undefined) continue;
        if (kind(cell) !== kind(second) || kind(cell) !== kind(third)) continue;
        for (const each of [cell, second!, third]) found.add(each);
      }
    }
    return [...found];
  }

  private hasMove(): boolean {
    const { cells } = this;
    return cells.some((_, cell) =>
      (
        [
          [1, 0],
          [0, 1],
        ] as const
      ).some((way) => {
        const to = next(cell, way);
        if (to === null) return false;
        [cells[cell], cells[to]] = [cells[to]!, cells[cell]!];
        const isGood = this.matches().length > 0;
        [cells[cell], cells[to]] = [cells[to]!, cells[cell]!];
        return isGood;
      }),
    );
  }

  /** What a child does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const cell = this.cells.findIndex((jewel) => !!option && jewel?.option === option);
    if (cell >= 0) this.press(cell);
    return {};
  }
}
