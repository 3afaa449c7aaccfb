import { clamp, lerp } from "../../../core/numbers.ts";
import type { Quiz } from "../../frame/quiz.ts";

type Point = readonly [x: number, z: number];

/** The way up the valley, to the gate. */
export const PATH: readonly Point[] = [
  [-13, -9],
  [-8, -9],
  [-5, -6],
  [-8, -2.5],
  [-2, -1],
  [3, -4.5],
  [8, -3],
  [6, 1.5],
  [0, 3],
  [0, 9],
];
/** Where a tower may stand; first those that see most of the way. */
export const PADS: readonly Point[] = [
  [4.6, -1.4],
  [0.4, -1.2],
  [-4.7, -3.2],
  [-2, -6.6],
  [-7.6, -5.9],
  [-10.6, -5.6],
  [-5.2, 1.6],
  [2.6, 5],
  [-3, 4.6],
  [10.6, -1],
];
export const WAVES = 10;
export const PRICE = 50;
const RANGE = 6.2;
/** Seconds between two shots. */
const RELOAD = 0.55;
/** Seconds that a crate hangs in the air. */
const LONGEST = 24;
const SHORTEST = 17;

const lengths = PATH.slice(1).map(([x, z], i) => Math.hypot(x - PATH[i]![0], z - PATH[i]![1]));
const WAY = lengths.reduce((sum, length) => sum + length, 0);

/** Where one is after so many metres of the way. */
export function onPath(far: number): { x: number; z: number; turn: number } {
  let left = clamp(far, 0, WAY - 0.01);
  let i = 0;
  while (left > lengths[i]!) left -= lengths[i++]!;
  const [[x, z], [x2, z2]] = [PATH[i]!, PATH[i + 1]!];
  const share = left / lengths[i]!;
  return { x: lerp(x, x2, share), z: lerp(z, z2, share), turn: Math.atan2(x2 - x, z2 - z) };
}

export interface Walker {
  far: number;
  strength: number;
  full: number;
  pace: number;
  kind: number;
  /** Seconds since it turned round and ran home. */
  beaten: number;
}

interface Tower {
  pad: number;
  level: number;
  wait: number;
  target: Walker | null;
}

type DefenceNews =
  | { kind: "built"; tower: Tower }
  | { kind: "shot"; tower: Tower; at: Walker }
  | { kind: "crate"; ok: boolean; option: string }
  | { kind: "beaten" | "leak"; at: Walker }
  | { kind: "poor" | "late" | "wave" | "asked" | "end" };

/** Crates fall, towers are built from what is in them, and then something comes up the valley. */
export class Defence {
  gold = 100;
  lives = 10;
  wave = 0;
  score = 0;
  walkers: Walker[] = [];
  towers: Tower[] = [];
  news: DefenceNews[] = [];
  /** Seconds that the crates still hang in the air; 0 when none do. */
  left = 0;
  isOver = false;
  readonly patience: number;
  private waiting: Walker[] = [];
  private until = 0;
  private rest = 1;

  constructor(
    readonly quiz: Quiz,
    readonly level: number,
  ) {
    this.patience = lerp(LONGEST, SHORTEST, (level - 1) / 7);
  }

  get isCalm(): boolean {
    return this.waiting.length === 0 && this.walkers.every(({ beaten }) => beaten > 0);
  }

  /** Where the next tower should stand, or grow; null without the gold for it, and while crates hang over the places. */
  get invited(): number | null {
    if (this.gold < PRICE || this.isOver || this.quiz.current) return null;
    const free = PADS.findIndex((_, i) => !this.towers.some(({ pad }) => pad === i));
    return free >= 0 ? free : (this.towers.find(({ level }) => level < 3)?.pad ?? null);
  }

  /** Without a tower the best answers are lost: nothing comes before the first one stands. */
  get isWaiting(): boolean {
    return this.towers.length === 0 && this.invited !== null;
  }

  build(pad: number): void {
    const tower = this.towers.find((each) => each.pad === pad);
    if (this.isOver) return;
    if (this.gold < PRICE || tower?.level === 3) {
      this.news.push({ kind: "poor" });
      return;
    }
    this.gold -= PRICE;
    if (tower) tower.level += 1;
    else this.towers.push({ pad, level: 1, wait: 0, target: null });
    this.news.push({ kind: "built", tower: tower ?? this.towers.at(-1)! });
  }

  open(option: string): void {
    if (!this.quiz.current) return;
    const ok = this.quiz.answer(option);
    if (ok) {
      this.gold += 60 + 5 * this.wave;
      this.score += 100;
    } else {
      this.gold = Math.max(0, this.gold - 30);
      this.lives = Math.max(0, this.lives - 2);
    }
    this.news.push({ kind: "crate", ok, option });
    this.left = 0;
    this.rest = 2.6;
  }

  /** The next wave comes at once. */
  call(): void {
    if (!this.quiz.current && this.rest > 0.2) this.rest = 0.2;
  }

  step(_: unknown, dt: number): void {
    const { quiz } = this;
    for (const walker of this.walkers) if (walker.beaten > 0) walker.beaten += dt;
    this.walkers = this.walkers.filter(({ beaten }) => beaten < 1.2);
    if (this.isOver || this.isWaiting) return;
    if (quiz.current) {
      this.left -= dt;
      if (this.left <= 0) {
        quiz.miss();
        this.news.push({ kind: "late" });
        this.rest = 1;
      }
    } else this.rest -= dt;
    if (!quiz.current && this.rest <= 0) {
      // First what was asked for comes up the valley, then the next crates fall.
      if (this.wave < quiz.settled) this.send();
      else if (this.isCalm && quiz.next()) {
        this.left = this.patience;
        this.news.push({ kind: "asked" });
      }
    }
    this.walk(dt);
    this.defend(dt);
    const isHeld = quiz.isOver && this.wave >= quiz.settled && this.isCalm;
    if (this.lives > 0 && quiz.strength > 0 && !isHeld) return;
    this.isOver = true;
    if (quiz.strength <= 0) this.lives = 0;
    this.news.push({ kind: "end" });
  }

  get won(): boolean {
    return this.isOver && this.lives > 0;
  }

  private send() {
    this.wave += 1;
    const count = 3 + Math.floor(0.6 * this.wave);
    this.waiting = Array.from({ length: count }, (_, i) => {
      const strength = 3 + 1.25 * this.wave + 0.12 * this.level * this.wave;
      const pace = 3.1 + 0.08 * this.wave;
      return { far: 0, strength, full: strength, pace, kind: (i + this.wave) % 3, beaten: 0 };
    });
    this.until = 0;
    this.news.push({ kind: "wave" });
  }

  private walk(dt: number) {
    this.until -= dt;
    if (this.until <= 0 && this.waiting.length > 0) {
      this.walkers.push(this.waiting.shift()!);
      this.until = 0.95;
    }
    for (const walker of this.walkers) {
      if (walker.beaten > 0) continue;
      walker.far += walker.pace * dt;
      if (walker.far < WAY) continue;
      walker.beaten = 0.01;
      this.lives = Math.max(0, this.lives - 1);
      this.news.push({ kind: "leak", at: walker });
    }
  }

  private defend(dt: number) {
    for (const tower of this.towers) {
      tower.wait -= dt;
      const [x, z] = PADS[tower.pad]!;
      const near = this.walkers.filter(({ far, beaten }) => {
        const at = onPath(far);
        return beaten === 0 && Math.hypot(at.x - x, at.z - z) < RANGE;
      });
      tower.target = near.sort((a, b) => b.far - a.far)[0] ?? null;
      if (!tower.target || tower.wait > 0) continue;
      tower.wait = RELOAD;
      tower.target.strength -= [0, 1, 2.2, 3.6][tower.level]!;
      this.news.push({ kind: "shot", tower, at: tower.target });
      if (tower.target.strength > 0) continue;
      tower.target.beaten = 0.01;
      this.score += 10;
      this.news.push({ kind: "beaten", at: tower.target });
    }
  }

  /** Builds wherever there is room and gold, and opens a crate: what a child does who plays. */
  reachFor(option: string): Record<string, never> {
    if (this.invited !== null) this.build(this.invited);
    if (option) this.open(option);
    return {};
  }
}
