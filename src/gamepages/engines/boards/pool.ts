import { clamp, lerp } from "../../../core/numbers.ts";
import { type Random, shuffled } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";

interface Ball {
  /** Null for the white one. */
  option: string | null;
  x: number;
  z: number;
  vx: number;
  vz: number;
  /** Seconds since it fell into a pocket. */
  fallen: number;
}

type PoolNews =
  | { kind: "shot" | "knock" | "cushion" | "scratch" | "late" | "asked" | "end" }
  | { kind: "pot"; ok: boolean; ball: Ball };

/** Half of the cloth. */
export const LONG = 10;
export const WIDE = 5;
export const RADIUS = 0.52;
const POCKET = 1.05;
const POCKETS = [-1, 1].flatMap((z) =>
  [-1, 0, 1].map((x) => ({ x: x * LONG, z: z * (WIDE + (x ? 0 : 0.25)) })),
);
const SHOTS = 4;
/** Seconds for a shot. */
const LONGEST = 18;
const FULL = 27;
const FRICTION = 0.62;
/** How much of the way from the spot to a pocket lies behind a ball. */
const OUT = 0.62;

/** A pool table. Each ball lies before a pocket; the one that answers has to go in. */
export class Pool {
  balls: Ball[] = [];
  /** Where the white ball would go, and how hard, from 0 to 1. */
  angle = 0;
  power = 0.62;
  shots = 0;
  left = 0;
  chalk = LONGEST;
  news: PoolNews[] = [];
  isOver = false;
  isPulling = false;
  private from: { x: number; z: number } | null = null;
  private rest = 0.8;
  private readonly jitter: number;

  constructor(
    readonly quiz: Quiz,
    level: number,
    private readonly random: Random = Math.random,
  ) {
    this.jitter = lerp(0.15, 1.1, (level - 1) / 7);
    this.balls = [this.ball(null, 0, 0)];
  }

  private ball(option: string | null, x: number, z: number): Ball {
    return { option, x, z, vx: 0, vz: 0, fallen: 0 };
  }

  get white(): Ball {
    return this.balls[0]!;
  }

  get isStill(): boolean {
    return this.balls.every(({ vx, vz, fallen }) => fallen > 0 || (vx === 0 && vz === 0));
  }

  /** `pointed`: where mouse or finger is on the table. */
  step(hand: Hand, dt: number, pointed: { x: number; z: number } | null = null): void {
    const { quiz } = this;
    const wasMoving = !this.isStill;
    this.roll(dt);
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && this.isStill && quiz.next()) this.rack();
    if (!quiz.current || !this.isStill) return;
    if (wasMoving && this.left === 0) {
      quiz.miss();
      this.news.push({ kind: "late" });
      this.rest = 1;
      this.finish();
      return;
    }
    this.chalk -= dt;
    // Whoever waits too long has played.
    if (this.chalk <= 0) {
      this.left -= 1;
      this.chalk = LONGEST;
      if (this.left === 0) {
        quiz.miss();
        this.news.push({ kind: "late" });
        this.finish();
      }
      return;
    }
    this.point(hand, dt, pointed);
  }

  private finish() {
    if (!this.quiz.isOver || this.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private rack() {
    const spots = shuffled(POCKETS, this.random).slice(0, this.quiz.options.length);
    spots.sort((a, b) => a.x - b.x || a.z - b.z);
    this.balls = [
      this.ball(null, 0, 0),
      ...this.quiz.options.map((option, i) => {
        const { x, z } = spots[i]!;
        const off = () => (this.random() - 0.5) * this.jitter;
        return this.ball(option, OUT * x + off(), OUT * z + off());
      }),
    ];
    this.left = SHOTS;
    this.chalk = LONGEST;
    this.news.push({ kind: "asked" });
  }

  /** Pulled back and let go, or turned with the arrows and pushed with the space bar. */
  private point(hand: Hand, dt: number, pointed: { x: number; z: number } | null) {
    if (hand.tap && pointed) this.from = pointed;
    if (this.from && pointed) {
      const [x, z] = [this.from.x - pointed.x, this.from.z - pointed.z];
      const far = Math.hypot(x, z);
      this.isPulling = far > 0.6;
      if (this.isPulling) {
        this.angle = Math.atan2(z, x);
        this.power = clamp(far / 6, 0.12, 1);
      }
      if (hand.isDown) return;
      this.from = null;
      if (this.isPulling) this.shoot();
      this.isPulling = false;
      return;
    }
    this.angle += 1.15 * hand.x * dt;
    this.power = clamp(this.power + 0.6 * hand.y * dt, 0.12, 1);
    if (hand.fresh.has("Space")) this.shoot();
  }

  private shoot() {
    const speed = FULL * this.power;
    Object.assign(this.white, {
      vx: Math.cos(this.angle) * speed,
      vz: Math.sin(this.angle) * speed,
    });
    this.shots += 1;
    this.left -= 1;
    this.chalk = LONGEST;
    this.news.push({ kind: "shot" });
  }

  private roll(dt: number) {
    for (const ball of this.balls) {
      if (ball.fallen > 0) {
        ball.fallen += dt;
        continue;
      }
      ball.x += ball.vx * dt;
      ball.z += ball.vz * dt;
      const slower = 1 - FRICTION * dt;
      ball.vx *= slower;
      ball.vz *= slower;
      if (Math.hypot(ball.vx, ball.vz) < 0.25) ball.vx = ball.vz = 0;
      if (POCKETS.some(({ x, z }) => Math.hypot(ball.x - x, ball.z - z) < POCKET)) this.pot(ball);
      else this.cushion(ball);
    }
    this.balls.forEach((a, i) => {
      for (const b of this.balls.slice(i + 1)) this.knock(a, b);
    });
  }

  private cushion(ball: Ball) {
    const [x, z] = [LONG - RADIUS, WIDE - RADIUS];
    if (Math.abs(ball.x) > x) {
      ball.x = Math.sign(ball.x) * x;
      ball.vx *= -0.8;
      this.news.push({ kind: "cushion" });
    }
    if (Math.abs(ball.z) > z) {
      ball.z = Math.sign(ball.z) * z;
      ball.vz *= -0.8;
      this.news.push({ kind: "cushion" });
    }
  }

  private knock(a: Ball, b: Ball) {
    if (a.fallen > 0 || b.fallen > 0) return;
    const [x, z] = [b.x - a.x, b.z - a.z];
    const far = Math.hypot(x, z);
    if (far === 0 || far >= 2 * RADIUS) return;
    const [nx, nz] = [x / far, z / far];
    const into = (a.vx - b.vx) * nx + (a.vz - b.vz) * nz;
    const apart = (2 * RADIUS - far) / 2;
    Object.assign(a, { x: a.x - nx * apart, z: a.z - nz * apart });
    Object.assign(b, { x: b.x + nx * apart, z: b.z + nz * apart });
    if (into <= 0) return;
    const push = 0.96 * into;
    Object.assign(a, { vx: a.vx - push * nx, vz: a.vz - push * nz });
    Object.assign(b, { vx: b.vx + push * nx, vz: b.vz + push * nz });
    this.news.push({ kind: "knock" });
  }

  private pot(ball: Ball) {
    if (ball.option === null) {
      // The white one comes back to its spot.
      Object.assign(ball, { x: 0, z: 0, vx: 0, vz: 0 });
      this.news.push({ kind: "scratch" });
      return;
    }
    ball.fallen = 0.01;
    ball.vx = ball.vz = 0;
    if (!this.quiz.current) return;
    const ok = this.quiz.answer(ball.option);
    this.news.push({ kind: "pot", ok, ball });
    this.rest = 1.3;
    this.finish();
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const ball = this.balls.find((each) => each.option === option && each.fallen === 0);
    if (!ball || !this.isStill) return {};
    const { white } = this;
    // The pocket that lies most nearly behind the ball; the white one must meet it on the other side.
    const ways = POCKETS.map((pocket) => {
      const far = Math.hypot(pocket.x - ball.x, pocket.z - ball.z) || 1;
      const x = ball.x - ((pocket.x - ball.x) / far) * 2 * RADIUS;
      const z = ball.z - ((pocket.z - ball.z) / far) * 2 * RADIUS;
      const reach = Math.hypot(x - white.x, z - white.z) || 1;
      const cut =
        ((x - white.x) * (pocket.x - ball.x) + (z - white.z) * (pocket.z - ball.z)) / (reach * far);
      return { angle: Math.atan2(z - white.z, x - white.x), cut: cut - 0.02 * far };
    }).sort((a, b) => b.cut - a.cut);
    const off = Math.atan2(
      Math.sin(ways[0]!.angle - this.angle),
      Math.cos(ways[0]!.angle - this.angle),
    );
    return {
      x: Math.abs(off) < 0.01 ? 0 : clamp(14 * off, -1, 1),
      fresh: new Set(Math.abs(off) < 0.012 ? ["Space"] : []),
    };
  }
}
