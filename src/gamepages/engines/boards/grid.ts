import type { Hand } from "../../frame/hands.ts";

type Way = readonly [x: number, y: number];

const ARROWS: Record<string, Way> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
  KeyA: [-1, 0],
  KeyD: [1, 0],
  KeyW: [0, -1],
  KeyS: [0, 1],
};

/** What was done on a board of square cells, one unit each, with its middle at 0. */
interface Deed {
  press: number | null;
  /** A cell was pulled to its neighbour. */
  pull: { cell: number; way: Way } | null;
  second: number | null;
}

/** Mouse, finger and arrows on a board of cells. */
export class GridHand {
  over: number;
  private from: { cell: number; x: number; z: number } | null = null;

  constructor(private readonly side: number) {
    this.over = Math.floor((side * side) / 2);
  }

  private cellAt({ x, z }: { x: number; z: number }): number | null {
    const [column, row] = [Math.floor(x + this.side / 2), Math.floor(z + this.side / 2)];
    const isOn = column >= 0 && row >= 0 && column < this.side && row < this.side;
    return isOn ? row * this.side + column : null;
  }

  /** `held`: a cell that was picked up, which an arrow then pulls. */
  step(hand: Hand, pointed: { x: number; z: number } | null, held: number | null = null): Deed {
    const deed: Deed = { press: null, pull: null, second: null };
    for (const code of hand.fresh) {
      const way = ARROWS[code];
      if (way && held !== null) deed.pull = { cell: held, way };
      else if (way) this.go(way);
      if (code === "Space" || code === "Enter") deed.press = this.over;
    }
    if (!pointed) return deed;
    const cell = this.cellAt(pointed);
    if (cell !== null) this.over = cell;
    if (hand.second) deed.second = cell;
    if (hand.tap && cell !== null) this.from = { cell, ...pointed };
    if (!this.from) return deed;
    const [x, z] = [pointed.x - this.from.x, pointed.z - this.from.z];
    if (Math.max(Math.abs(x), Math.abs(z)) > 0.55) {
      const way: Way = Math.abs(x) > Math.abs(z) ? [Math.sign(x), 0] : [0, Math.sign(z)];
      deed.pull = { cell: this.from.cell, way };
      this.from = null;
    } else if (!hand.isDown) {
      deed.press = this.from.cell;
      this.from = null;
    }
    return deed;
  }

  private go([x, y]: Way) {
    const column = (this.over % this.side) + x;
    const row = Math.floor(this.over / this.side) + y;
    if (column >= 0 && row >= 0 && column < this.side && row < this.side)
      this.over = row * this.side + column;
  }
}
