import { clamp, lerp } from "../../../core/numbers.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";
import { Aim, apart, type Way, wayBetween } from "./aim.ts";

export interface Creature {
  option: string;
  x: number;
  y: number;
  z: number;
  /** How it is: on its way, off in a puff, cross and at you, or going home. */
  mood: "comes" | "puffed" | "cross" | "leaves";
  /** Seconds in that mood. */
  since: number;
  phase: number;
}

type CreatureNews =
  | { kind: "shot"; at: Creature | null }
  | { kind: "hit"; ok: boolean; creature: Creature }
  | { kind: "bump" | "stare" | "asked" | "end" };

export const EYE = { x: 0, y: 2.4, z: 0 };
const START = 24;
const NEAREST = 5;
const FAN = 0.27;
/** From a finger's breadth beside it, a shot still counts. */
const WIDE = 1.7;

/** Creatures come out of a wood, each with an answer. One of them wants to be blasted. */
export class Creatures {
  readonly aim = new Aim({ yaw: 0.75, pitch: 0.5 });
  creatures: Creature[] = [];
  news: CreatureNews[] = [];
  points = 0;
  time = 0;
  isOver = false;
  private readonly patience: number;
  private rest = 1.2;
  private reload = 0;

  constructor(
    readonly quiz: Quiz,
    readonly level: number,
  ) {
    this.patience = lerp(19, 13.5, (level - 1) / 7);
  }

  step(hand: Hand, dt: number, pointed: Way | null = null): void {
    const { quiz, aim } = this;
    this.time += dt;
    aim.step(hand, pointed, dt);
    for (const creature of this.creatures) this.walk(creature, dt);
    this.creatures = this.creatures.filter(({ mood, since }) => mood === "comes" || since < 1.6);
    if (this.isOver) return;
    this.reload = Math.max(0, this.reload - dt);
    this.rest = Math.max(0, this.rest - dt);
    if (this.rest === 0 && quiz.next()) this.come();
    if ((hand.fresh.has("Space") || hand.tap) && this.reload === 0) this.shoot();
    if (
      quiz.current &&
      this.creatures.some(({ mood, z }) => mood === "comes" && Math.abs(z) <= NEAREST)
    ) {
      quiz.miss();
      this.news.push({ kind: "stare" });
      this.goHome();
    }
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private come() {
    const { options } = this.quiz;
    this.creatures.push(
      ...options.map((option, i): Creature => {
        const angle = (i - (options.length - 1) / 2) * FAN;
        const [x, z] = [Math.sin(angle) * START, -Math.cos(angle) * START];
        return { option, x, z, y: 0, mood: "comes", since: 0, phase: 1.7 * i };
      }),
    );
    this.news.push({ kind: "asked" });
  }

  private walk(creature: Creature, dt: number) {
    creature.since += dt;
    const { mood, since, phase, x, z } = creature;
    const far = Math.hypot(x, z);
    const pace = { comes: (START - NEAREST) / this.patience, cross: 26, leaves: -12, puffed: 0 }[
      mood
    ];
    // They hop, and wait between two hops.
    const hop = mood === "comes" ? Math.max(0, Math.sin(4.2 * since + phase)) : 1;
    const step = mood === "comes" ? pace * Math.PI * hop * 0.99 * dt : pace * dt;
    if (mood !== "cross" || far > 2.5) {
      creature.x -= (x / far) * step;
      creature.z -= (z / far) * step;
    }
    creature.y = mood === "puffed" ? 14 * since : 0.9 * hop * Number(mood !== "cross");
  }

  private shoot() {
    this.reload = 0.35;
    const near = this.creatures
      .filter(({ mood }) => mood === "comes")
      .map((creature) => {
        const way = wayBetween(EYE, { ...creature, y: creature.y + 1.3 });
        const room = Math.max(0.045, WIDE / Math.hypot(creature.x, creature.z));
        return { creature, off: apart(way, this.aim) / room };
      })
      .sort((a, b) => a.off - b.off)[0];
    const target = near && near.off < 1 ? near.creature : null;
    this.news.push({ kind: "shot", at: target });
    if (!target || !this.quiz.current) return;
    const ok = this.quiz.answer(target.option);
    if (ok) this.points += 100 + 10 * Math.round(Math.hypot(target.x, target.z));
    Object.assign(target, { mood: ok ? "puffed" : "cross", since: 0 });
    this.news.push({ kind: "hit", ok, creature: target });
    this.goHome();
  }

  private goHome() {
    for (const creature of this.creatures)
      if (creature.mood === "comes") Object.assign(creature, { mood: "leaves", since: 0 });
    this.rest = 1.7;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const target = this.creatures.find((each) => each.option === option && each.mood === "comes");
    if (!target) return {};
    const way = wayBetween(EYE, { ...target, y: target.y + 1.3 });
    const [x, y] = [way.yaw - this.aim.yaw, way.pitch - this.aim.pitch];
    const isThere = apart(way, this.aim) < 0.03;
    return {
      x: Math.abs(x) < 0.012 ? 0 : clamp(20 * x, -1, 1),
      y: Math.abs(y) < 0.012 ? 0 : clamp(20 * y, -1, 1),
      fresh: new Set(isThere ? ["Space"] : []),
    };
  }
}
