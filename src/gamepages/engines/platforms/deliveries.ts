import { clamp, lerp } from "../../../core/numbers.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";

interface Beam {
  option: string;
  x: number;
  z: number;
}

type PostNews =
  | { kind: "beam"; ok: boolean; beam: Beam }
  | { kind: "jump" | "land" | "car" | "foot" | "late" | "asked" | "end" };

export const SHORE = 34;
const FAR = 25;
const FAN = 0.42;
const WIDE = 2.4;
const TURN = 2.6;

/** A postman on an island, on foot or in a borrowed car. A question has as many seconds as its parcel. */
export class Deliveries {
  x = 0;
  y = 0;
  z = 20;
  /** Where they look; π is away from whoever watches. */
  turn = Math.PI;
  speed = 0;
  beams: Beam[] = [];
  car = { x: 5, z: 15, turn: Math.PI };
  drives = false;
  news: PostNews[] = [];
  left = 0;
  isOver = false;
  readonly patience: number;
  private up = 0;
  private rest = 1.2;
  private turning = 0;
  private goal = Math.PI;
  /** Who has just got out does not fall in again. */
  private hasLeft = false;

  constructor(
    readonly quiz: Quiz,
    level: number,
  ) {
    this.patience = lerp(26, 19, (level - 1) / 7);
  }

  step(hand: Hand, dt: number): void {
    const { quiz } = this;
    this.move(hand, dt);
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.shine();
    if (quiz.current) this.deliver(dt);
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  /** Beams come down across the island, and the postman looks there. */
  private shine() {
    const { options } = this.quiz;
    const over = Math.hypot(this.x, this.z) < 3 ? this.turn : Math.atan2(-this.x, -this.z);
    this.beams = options.map((option, i) => {
      const angle = over - (i - (options.length - 1) / 2) * FAN;
      return { option, x: this.x + Math.sin(angle) * FAR, z: this.z + Math.cos(angle) * FAR };
    });
    this.goal = over;
    this.turning = 0.8;
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private move({ x, y, fresh, held, isTapped }: Hand, dt: number) {
    if (this.turning > 0) {
      this.turning -= dt;
      const off = Math.atan2(Math.sin(this.goal - this.turn), Math.cos(this.goal - this.turn));
      this.turn += off * Math.min(1, 6 * dt);
    }
    const runs = held.has("ShiftLeft") || held.has("ShiftRight");
    const full = this.drives ? 14 : runs ? 9.5 : 7;
    const wish = Math.abs(y) > 0.2 ? y : Math.abs(x) > 0.2 ? 0.35 : 0;
    this.speed = lerp(
      this.speed,
      full * (wish < 0 ? 0.5 : 1) * wish,
      Math.min(1, (this.drives ? 2.5 : 9) * dt),
    );
    this.turn -= x * TURN * dt * (this.drives ? clamp(this.speed / 5, -1, 1) : 1);
    this.x += Math.sin(this.turn) * this.speed * dt;
    this.z += Math.cos(this.turn) * this.speed * dt;
    const out = Math.hypot(this.x, this.z);
    if (out > SHORE) {
      this.x *= SHORE / out;
      this.z *= SHORE / out;
    }
    if ((fresh.has("Space") || isTapped) && this.y === 0 && !this.drives) {
      this.up = 7;
      this.y = 0.01;
      this.news.push({ kind: "jump" });
    }
    if (this.y > 0) {
      this.up -= 20 * dt;
      this.y = Math.max(0, this.y + this.up * dt);
      if (this.y === 0) this.news.push({ kind: "land" });
    }
    this.ride(fresh.has("KeyF"));
  }

  private ride(isAsked: boolean) {
    const { car } = this;
    if (this.drives) {
      Object.assign(car, { x: this.x, z: this.z, turn: this.turn });
      if (isAsked) this.getOut();
      return;
    }
    const far = Math.hypot(car.x - this.x, car.z - this.z);
    if (far > 3.5) this.hasLeft = false;
    if (this.y > 0 || !((isAsked && far < 4) || (far < 1.7 && !this.hasLeft))) return;
    this.drives = true;
    this.news.push({ kind: "car" });
  }

  private getOut() {
    this.drives = false;
    this.hasLeft = true;
    this.speed = 0;
    this.news.push({ kind: "foot" });
  }

  private deliver(dt: number) {
    const { quiz } = this;
    this.left -= dt;
    const beam = this.beams.find(({ x, z }) => Math.hypot(x - this.x, z - this.z) < WIDE);
    if (beam) {
      const ok = quiz.answer(beam.option);
      this.news.push({ kind: "beam", ok, beam });
    } else if (this.left <= 0) {
      quiz.miss();
      this.news.push({ kind: "late" });
    } else return;
    this.beams = [];
    this.rest = 1.5;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const beam = this.beams.find((each) => each.option === option);
    if (!beam) return {};
    const aim = Math.atan2(beam.x - this.x, beam.z - this.z);
    const off = Math.atan2(Math.sin(aim - this.turn), Math.cos(aim - this.turn));
    return { x: clamp(-3 * off, -1, 1), y: Math.abs(off) < 0.5 ? 1 : 0 };
  }
}
