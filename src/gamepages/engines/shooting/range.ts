import { clamp, lerp } from "../../../core/numbers.ts";
import { type Random, shuffled } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";
import { Aim, apart, type Way, wayBetween } from "./aim.ts";

interface Disc {
  option: string;
  x: number;
  y: number;
  z: number;
  /** How far it has come up from behind its wall, from 0 to 1. */
  up: number;
  phase: number;
  /** Seconds since it was hit. */
  hit: number;
  ok: boolean;
  isLeaving: boolean;
}

interface Ball {
  from: { x: number; y: number; z: number };
  to: { x: number; y: number; z: number };
  disc: Disc | null;
  /** From 0 to 1. */
  flown: number;
}

type RangeNews =
  { kind: "throw" | "late" | "asked" | "end" } | { kind: "hit"; ok: boolean; disc: Disc };

/** Walls that discs come up behind: to the right, away, and how high. Two rows fill an upright picture, too. */
export const WALLS = [
  [-5.6, -12.6, 1.4],
  [-3.2, -15.5, 5.2],
  [0, -12.6, 1.4],
  [3.2, -15.5, 5.2],
  [5.6, -12.6, 1.4],
] as const;
const FLIGHT = 0.42;
const WIDE = 1.35;
const MARGIN = 5;

/** A range of low walls. Discs pop up behind them, and a child throws balls. */
export class Range {
  readonly aim = new Aim({ yaw: 0.95, pitch: 0.7 });
  x = 0;
  z = 0;
  y = 0;
  discs: Disc[] = [];
  balls: Ball[] = [];
  news: RangeNews[] = [];
  left = 0;
  time = 0;
  isOver = false;
  readonly patience: number;
  private readonly sway: number;
  private up = 0;
  private rest = 1;
  private reload = 0;

  constructor(
    readonly quiz: Quiz,
    level: number,
    private readonly random: Random = Math.random,
  ) {
    this.patience = lerp(20, 13, (level - 1) / 7);
    this.sway = level > 3 ? 0.18 * (level - 3) : 0;
  }

  get eye() {
    return { x: this.x, y: 1.9 + this.y, z: this.z };
  }

  step(hand: Hand, dt: number, pointed: Way | null = null): void {
    const { quiz } = this;
    this.time += dt;
    this.move(hand, dt, pointed);
    for (const disc of this.discs) {
      if (disc.hit > 0) disc.hit += dt;
      disc.up = clamp(disc.up + (disc.isLeaving ? -3 : 2.4) * dt, 0, 1);
    }
    this.discs = this.discs.filter(
      ({ up, isLeaving, hit }) => hit < 1 && (!isLeaving || up > 0 || hit > 0),
    );
    this.fly(dt);
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.rise();
    if (quiz.current) {
      this.left -= dt;
      if (this.left <= 0) {
        quiz.miss();
        this.news.push({ kind: "late" });
        this.sink();
      }
    }
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  /** The letters walk; the arrows look about, like a mouse. */
  private move(hand: Hand, dt: number, pointed: Way | null) {
    const { held, fresh, tap } = hand;
    const walk = (plus: string, minus: string) => Number(held.has(plus)) - Number(held.has(minus));
    const [x, z] = [walk("KeyD", "KeyA"), walk("KeyS", "KeyW")];
    this.x = clamp(this.x + 5 * x * dt, -MARGIN, MARGIN);
    this.z = clamp(this.z + 5 * z * dt, -MARGIN, 1);
    const isWalking = x !== 0 || z !== 0;
    this.aim.step(isWalking ? { x: 0, y: 0 } : hand, pointed, dt);
    this.up -= 18 * dt;
    this.y = Math.max(0, this.y + this.up * dt);
    if (fresh.has("Space") && this.y === 0) this.up = 5;
    this.reload = Math.max(0, this.reload - dt);
    // The space bar throws for who aims with the arrows; beside a mouse it only jumps.
    const throws = tap || (fresh.has("Space") && !pointed);
    if (throws && this.reload === 0 && !this.isOver) this.throw();
  }

  private rise() {
    const walls = shuffled([...WALLS], this.random)
      .slice(0, this.quiz.options.length)
      .sort(([a], [b]) => a - b);
    this.discs = this.quiz.options.map((option, i) => {
      const [x, z, high] = walls[i]!;
      return {
        option,
        x,
        y: high + 1.2,
        z: z - 0.7,
        up: 0,
        phase: 2 * i,
        hit: 0,
        ok: false,
        isLeaving: false,
      };
    });
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  placeOf({ x, y, z, up, phase }: Disc) {
    return { x: x + this.sway * Math.sin(1.4 * this.time + phase), y: y - 2.6 * (1 - up), z };
  }

  private throw() {
    this.reload = 0.4;
    const { aim, eye } = this;
    const near = this.discs
      .filter(({ up, isLeaving, hit }) => up > 0.6 && !isLeaving && hit === 0)
      .map((disc) => {
        const place = this.placeOf(disc);
        const far = Math.hypot(place.x - eye.x, place.z - eye.z);
        return {
          disc,
          place,
          off: apart(wayBetween(eye, place), aim) / Math.max(0.05, WIDE / far),
        };
      })
      .sort((a, b) => a.off - b.off)[0];
    const isHit = !!near && near.off < 1;
    const far = 22;
    const to = isHit
      ? near.place
      : {
          x: eye.x + Math.sin(aim.yaw) * far,
          y: Math.max(0.2, eye.y + Math.tan(aim.pitch) * far),
          z: eye.z - Math.cos(aim.yaw) * far,
        };
    this.balls.push({
      from: { ...eye, y: eye.y - 0.5 },
      to,
      disc: isHit ? near.disc : null,
      flown: 0,
    });
    this.news.push({ kind: "throw" });
  }

  private fly(dt: number) {
    for (const ball of this.balls) {
      ball.flown += dt / FLIGHT;
      const { disc } = ball;
      if (ball.flown < 1 || !disc || disc.isLeaving || !this.quiz.current) continue;
      const ok = this.quiz.answer(disc.option);
      Object.assign(disc, { hit: 0.01, ok });
      this.news.push({ kind: "hit", ok, disc });
      this.sink();
    }
    this.balls = this.balls.filter(({ flown }) => flown < 1);
  }

  private sink() {
    for (const disc of this.discs) disc.isLeaving = true;
    this.rest = 1.5;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const disc = this.discs.find((each) => each.option === option && !each.isLeaving);
    if (!disc) return {};
    return aimAt(this.aim, wayBetween(this.eye, this.placeOf(disc)));
  }
}

/** Arrows towards a direction, and a shot when it is reached. */
export function aimAt(aim: Way, way: Way): Partial<Hand> {
  const [x, y] = [way.yaw - aim.yaw, way.pitch - aim.pitch];
  const push = (off: number) => (Math.abs(off) < 0.012 ? 0 : clamp(20 * off, -1, 1));
  return { x: push(x), y: push(y), fresh: new Set(apart(way, aim) < 0.035 ? ["Space"] : []) };
}
