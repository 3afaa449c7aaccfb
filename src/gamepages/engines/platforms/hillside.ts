import { clamp, lerp } from "../../../core/numbers.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";
import { type Block, Body } from "./body.ts";

interface Lantern {
  option: string;
  x: number;
  y: number;
  z: number;
}

type HillNews =
  | { kind: "lantern"; ok: boolean; lantern: Lantern }
  | { kind: "jump" | "land" | "dash" | "late" | "asked" | "end" };

export const RISE = 3.2;
export const DEPTH = 6;
export const WIDE = 10;
export const LANTERNS = 22;
const OUT = 2.6;
const APART = 4.7;

/** Where a terrace is. */
export const terrace = (n: number): Block => {
  return { x: 0, y: n * RISE, z: -n * DEPTH, wide: WIDE, deep: DEPTH / 2 };
};

/** A spark climbs a hill, from lantern to lantern. */
export class Hillside {
  readonly body = new Body({ run: 7, jump: 8.4, weight: 14, jumps: 1, air: 1, dash: 15 });
  lanterns: Lantern[] = [];
  steps: Block[] = [];
  news: HillNews[] = [];
  left = 0;
  tier = 0;
  /** Seconds that the spark is out. */
  out = 0;
  /** The wind carries it up, from 0 to 1. */
  lift = 1;
  isOver = false;
  readonly patience: number;
  private rest = 1;
  private from = { x: 0, y: 0, z: 0 };

  constructor(
    readonly quiz: Quiz,
    level: number,
  ) {
    this.patience = lerp(23, 16, (level - 1) / 7);
  }

  get lit(): number {
    const { right, of, won } = this.quiz;
    return this.isOver && won ? LANTERNS : Math.round((LANTERNS * right) / of);
  }

  step(hand: Hand, dt: number): void {
    const { body, quiz } = this;
    this.out = Math.max(0, this.out - dt);
    const ground = terrace(this.tier);
    if (this.lift < 1) {
      this.lift = Math.min(1, this.lift + dt / 1.1);
      const t = this.lift * this.lift * (3 - 2 * this.lift);
      const { x, y, z } = this.from;
      body.put(
        lerp(x, 0, t),
        lerp(y, ground.y, t) + 2.2 * Math.sin(Math.PI * t),
        lerp(z, ground.z, t),
      );
    } else {
      const slow = this.out > 0 ? 0.35 : 1;
      body.step({ ...hand, x: slow * hand.x, y: slow * hand.y }, [ground, ...this.steps], dt);
      if (body.did) this.news.push({ kind: body.did });
      body.x = clamp(body.x, -WIDE + 0.5, WIDE - 0.5);
      body.z = clamp(body.z, ground.z - DEPTH / 2 + 0.5, ground.z + DEPTH / 2 - 0.5);
    }
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && this.lift === 1 && quiz.next()) this.hang();
    if (quiz.current) this.touch(dt);
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private hang() {
    const { options, settled } = this.quiz;
    const { y, z } = terrace(this.tier);
    this.lanterns = options.map((option, i) => {
      const isHigh = (i + settled) % 2 > 0;
      return { option, x: (i - (options.length - 1) / 2) * APART, y: y + (isHigh ? 4.9 : 3.3), z };
    });
    // Under the high ones stands a step.
    this.steps = this.lanterns
      .filter((lantern) => lantern.y > y + 4)
      .map(({ x }) => ({ x, y: y + 1.7, z: z - 0.6, wide: 1.1, deep: 1.1 }));
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private touch(dt: number) {
    const { body, quiz } = this;
    this.left -= dt;
    const lantern = this.lanterns.find(
      ({ x, y, z }) =>
        Math.hypot(body.x - x, 0.6 * (body.z - z)) < 1.25 && Math.abs(body.y + 0.6 - y) < 1.25,
    );
    if (lantern) {
      const ok = quiz.answer(lantern.option);
      if (!ok) this.out = OUT;
      this.news.push({ kind: "lantern", ok, lantern });
      if (ok) this.climb();
    } else if (this.left <= 0) {
      quiz.miss();
      this.news.push({ kind: "late" });
    } else return;
    this.lanterns = [];
    this.steps = [];
    this.rest = lantern && quiz.strength > 0 ? 0.9 : OUT;
  }

  private climb() {
    const { x, y, z } = this.body;
    this.from = { x, y, z };
    this.tier += 1;
    this.lift = 0;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const { body } = this;
    const to = this.lanterns.find((lantern) => lantern.option === option);
    const ground = terrace(this.tier);
    // It waits in front, where nothing hangs.
    const goal = to ?? { x: body.x, y: 0, z: ground.z + 2 };
    const [x, z] = [goal.x - body.x, goal.z - body.z];
    const isUnder = Math.hypot(x, z) < 0.9;
    const step = this.steps.some((each) => Math.abs(each.x - goal.x) < 0.2);
    const jumps =
      !!to && !!body.on && (isUnder || (step && Math.abs(x) < 1.8 && body.y < ground.y + 1));
    return {
      x: Math.abs(x) < 0.2 ? 0 : clamp(x, -1, 1),
      y: Math.abs(z) < 0.2 ? 0 : clamp(-z, -1, 1),
      fresh: new Set(jumps ? ["Space"] : []),
    };
  }
}
