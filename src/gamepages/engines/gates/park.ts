import { clamp, lerp } from "../../../core/numbers.ts";
import { type Random, shuffled } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";

interface ParkRing {
  option: string;
  x: number;
  z: number;
}

interface Pin {
  x: number;
  z: number;
  y: number;
  vx: number;
  vz: number;
  vy: number;
  /** Upright until it is hit. */
  isDown: boolean;
}

type ParkNews =
  | { kind: "ring"; ok: boolean; ring: ParkRing }
  | { kind: "pin"; pin: Pin }
  | { kind: "late" | "asked" | "jump" | "land" | "end" };

export const HALF = 21;
/** Ramps lead towards the middle. */
export const RAMPS = [
  { x: 0, z: -7, turn: 0 },
  { x: 0, z: 7, turn: Math.PI },
] as const;
/** Where rings may hang: all of them are seen at once. */
const SPOTS = [
  [-14, -12],
  [0, -16.5],
  [14, -12],
  [16, 2],
  [-16, 2],
  [-10, 14],
  [10, 14],
] as const;
const PACE = 15;
const WIDE = 2.3;
const FAR = 11;

/** A truck drives wherever it likes, in a park full of skittles. */
export class Park {
  x = 0;
  z = 13;
  y = 0;
  /** 0 is towards whoever watches. */
  turn = Math.PI;
  speed = 0;
  steer = 0;
  boost = 0;
  rings: ParkRing[] = [];
  pins: Pin[] = [];
  news: ParkNews[] = [];
  left = 0;
  isOver = false;
  readonly patience: number;
  private up = 0;
  private rest = 1.2;

  constructor(
    readonly quiz: Quiz,
    level: number,
    private readonly random: Random = Math.random,
  ) {
    this.patience = lerp(23, 17, (level - 1) / 7);
    this.setPins();
  }

  private setPins() {
    const clusters = [
      [-7, -2],
      [8, -3],
      [0, 19],
    ] as const;
    this.pins = clusters.flatMap(([x, z]) =>
      [0, 1, 2, 3].flatMap((row) =>
        Array.from({ length: row + 1 }, (_, i) => {
          const place = { x: x + (i - row / 2) * 1.1, z: z - row, y: 0 };
          return { ...place, vx: 0, vz: 0, vy: 0, isDown: false };
        }),
      ),
    );
  }

  step(hand: Hand, dt: number): void {
    const { quiz } = this;
    this.drive(hand, dt);
    this.bowl(dt);
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.hang();
    if (quiz.current) this.pass(dt);
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private hang() {
    // Never beside the truck: nobody drives through one while they read.
    const free = shuffled(
      SPOTS.filter(([x, z]) => Math.hypot(x - this.x, z - this.z) > FAR),
      this.random,
    ).slice(0, this.quiz.options.length);
    free.sort(([a], [b]) => a - b);
    this.rings = this.quiz.options.map((option, i) => ({ option, x: free[i]![0], z: free[i]![1] }));
    this.left = this.patience;
    if (this.pins.every(({ isDown }) => isDown)) this.setPins();
    this.news.push({ kind: "asked" });
  }

  private drive({ x, y, go, held }: Hand, dt: number) {
    const wasUp = this.y > 0;
    this.steer = lerp(this.steer, x, Math.min(1, 9 * dt));
    const isBoosting = held.has("ShiftLeft") || held.has("ShiftRight") || this.boost > 0;
    this.boost = Math.max(0, this.boost - dt);
    // Whoever only steers rolls along: one thumb cannot do both.
    const wish = go ? 0 : y > 0.2 ? 1 : y < -0.2 ? -0.45 : Math.abs(x) > 0.2 ? 0.62 : 0;
    const wanted = wish * PACE * (isBoosting ? 1.35 : 1);
    const grip = go ? 5 : 2.4;
    if (this.y === 0) {
      this.speed = lerp(this.speed, wanted, Math.min(1, grip * dt));
      this.turn -= this.steer * 2.5 * dt * clamp(this.speed / 6, -1, 1);
    }
    this.x += Math.sin(this.turn) * this.speed * dt;
    this.z += Math.cos(this.turn) * this.speed * dt;
    const edge = HALF - 1.2;
    if (Math.abs(this.x) > edge || Math.abs(this.z) > edge) {
      this.x = clamp(this.x, -edge, edge);
      this.z = clamp(this.z, -edge, edge);
      this.speed *= 1 - Math.min(1, 4 * dt);
    }
    for (const ramp of RAMPS) {
      const isOn = Math.abs(this.x - ramp.x) < 2.4 && Math.abs(this.z - ramp.z) < 1.6;
      if (isOn && this.y === 0 && Math.abs(this.speed) > 8) {
        this.up = 6.2;
        this.y = 0.01;
        this.news.push({ kind: "jump" });
      }
    }
    if (this.y > 0) {
      this.up -= 16 * dt;
      this.y = Math.max(0, this.y + this.up * dt);
    }
    if (wasUp && this.y === 0) this.news.push({ kind: "land" });
  }

  private bowl(dt: number) {
    for (const pin of this.pins) {
      if (pin.isDown) {
        pin.vy -= 18 * dt;
        pin.y += pin.vy * dt;
        pin.x += pin.vx * dt;
        pin.z += pin.vz * dt;
        if (pin.y <= 0) {
          const slower = Math.max(0, 1 - 3 * dt);
          Object.assign(pin, {
            y: 0,
            vy: -0.35 * pin.vy,
            vx: pin.vx * slower,
            vz: pin.vz * slower,
          });
        }
        continue;
      }
      const [dx, dz] = [pin.x - this.x, pin.z - this.z];
      if (this.y > 1 || Math.hypot(dx, dz) > 1.9) continue;
      const push = 0.7 * Math.abs(this.speed) + 2;
      const far = Math.hypot(dx, dz) || 1;
      Object.assign(pin, {
        isDown: true,
        vx: (dx / far) * push,
        vz: (dz / far) * push,
        vy: 4 + 0.2 * push,
      });
      this.news.push({ kind: "pin", pin });
    }
  }

  private pass(dt: number) {
    const { quiz } = this;
    this.left -= dt;
    const ring = this.rings.find(({ x, z }) => Math.hypot(x - this.x, z - this.z) < WIDE);
    if (!ring && this.left > 0) return;
    if (ring) {
      const ok = quiz.answer(ring.option);
      if (ok) this.boost = 0.8;
      else this.speed *= 0.2;
      this.news.push({ kind: "ring", ok, ring });
    } else {
      quiz.miss();
      this.news.push({ kind: "late" });
    }
    this.rings = [];
    this.rest = 1.2;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const ring = this.rings.find((each) => each.option === option);
    if (!ring) return { go: true };
    const [x, z] = [ring.x - this.x, ring.z - this.z];
    // Round whatever ring stands in the way.
    const block = this.rings.find((each) => {
      if (each === ring) return false;
      const [bx, bz] = [each.x - this.x, each.z - this.z];
      const along = (bx * x + bz * z) / Math.hypot(x, z) ** 2;
      return along > 0 && along < 1 && Math.hypot(bx - along * x, bz - along * z) < WIDE + 1;
    });
    const aim = block ? Math.atan2(-this.x, -this.z) : Math.atan2(x, z);
    const off = Math.atan2(Math.sin(aim - this.turn), Math.cos(aim - this.turn));
    return { x: clamp(-3 * off, -1, 1), y: Math.abs(off) < 1.2 ? 1 : 0 };
  }
}
