import { clamp, lerp } from "../../../core/numbers.ts";
import type { Random } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";
import { Body } from "./body.ts";

export interface Creep {
  /** Null for one that only passes. */
  option: string | null;
  x: number;
  z: number;
  turn: number;
  /** Where it is on its round. */
  angle: number;
  way: 1 | -1;
  /** Seconds since it was sat upon. */
  flat: number;
  isLeaving: boolean;
}

type FieldNews =
  | { kind: "squash"; ok: boolean | null; creep: Creep }
  | { kind: "jump" | "land" | "dash" | "hit" | "late" | "asked" | "end" };

export const WIDE = 13;
export const DEEP = 9;
const ROUND = [9.4, 5.8] as const;
const FIELD = { x: 0, y: 0, z: 0, wide: WIDE, deep: DEEP };
/** Being walked into hurts less than being wrong. */
const BUMP = 6;

/** Creeps go round a field, and a child jumps on the right one. */
export class Field {
  readonly body = new Body({ run: 7.2, jump: 10.4, weight: 25, jumps: 1, air: 1 });
  creeps: Creep[] = [];
  news: FieldNews[] = [];
  left = 0;
  time = 0;
  isOver = false;
  wasHit = false;
  /** Seconds until one can be walked into again. */
  spared = 0;
  private readonly pace: number;
  private readonly patience: number;
  private rest = 0.8;
  private untilPasser = 9;

  constructor(
    readonly quiz: Quiz,
    readonly level: number,
    private readonly random: Random = Math.random,
  ) {
    this.pace = lerp(0.13, 0.3, (level - 1) / 7);
    this.patience = lerp(22, 15, (level - 1) / 7);
  }

  step(hand: Hand, dt: number): void {
    const { body, quiz } = this;
    this.time += dt;
    this.spared = Math.max(0, this.spared - dt);
    body.step(hand, [FIELD], dt);
    if (body.did) this.news.push({ kind: body.did });
    body.x = clamp(body.x, -WIDE + 0.6, WIDE - 0.6);
    body.z = clamp(body.z, -DEEP + 0.6, DEEP - 0.6);
    for (const creep of this.creeps) this.walk(creep, dt);
    this.creeps = this.creeps.filter(({ flat, x }) => flat < 1.6 && Math.abs(x) < 21);
    if (this.isOver) return;
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.come();
    this.meet(dt);
    if (quiz.current) {
      this.left -= dt;
      if (this.left <= 0) {
        quiz.miss();
        this.news.push({ kind: "late" });
        this.leave();
      }
    }
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private come() {
    const { options } = this.quiz;
    const way = this.random() < 0.5 ? 1 : -1;
    const first = 2 * Math.PI * this.random();
    for (const [i, option] of options.entries()) {
      const angle = first + (i / options.length) * 2 * Math.PI;
      // They come in from outside.
      const place = { x: 19 * Math.cos(angle), z: 15 * Math.sin(angle), turn: 0 };
      this.creeps.push({ option, ...place, angle, way, flat: 0, isLeaving: false });
    }
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private walk(creep: Creep, dt: number) {
    if (creep.flat > 0) {
      creep.flat += dt;
      return;
    }
    let [x, z] = [creep.x, creep.z];
    if (creep.option === null) x += creep.way * (3.4 + 0.3 * this.level) * dt;
    else if (creep.isLeaving) x += Math.sign(creep.x || 1) * 9 * dt;
    else {
      creep.angle += creep.way * this.pace * dt;
      const share = Math.min(1, 1.6 * dt);
      x = lerp(x, ROUND[0] * Math.cos(creep.angle), share);
      z = lerp(z, ROUND[1] * Math.sin(creep.angle), share);
    }
    creep.turn = Math.atan2(x - creep.x, z - creep.z);
    Object.assign(creep, { x, z });
  }

  private meet(dt: number) {
    const { body, quiz } = this;
    this.untilPasser -= dt;
    if (this.level > 2 && this.untilPasser <= 0) {
      this.untilPasser = 11;
      const way = this.random() < 0.5 ? 1 : -1;
      const place = { x: -20 * way, z: 8.2 * (this.random() < 0.5 ? 1 : -1), turn: 0, angle: 0 };
      this.creeps.push({ option: null, ...place, way, flat: 0, isLeaving: false });
    }
    for (const creep of this.creeps) {
      if (creep.flat > 0 || Math.hypot(creep.x - body.x, creep.z - body.z) > 1.35) continue;
      if (body.vy < 0 && body.y > 0.35 && body.y < 1.6) {
        creep.flat = 0.01;
        body.bounce(8);
        const ok = creep.option === null || !quiz.current ? null : quiz.answer(creep.option);
        this.news.push({ kind: "squash", ok, creep });
        if (ok !== null) this.leave();
      } else if (body.y < 0.35 && this.spared === 0 && !creep.isLeaving) {
        this.spared = 1.6;
        quiz.strength = Math.max(0, quiz.strength - BUMP);
        this.wasHit = quiz.strength === 0;
        const far = Math.hypot(body.x - creep.x, body.z - creep.z) || 1;
        body.bounce(5);
        body.vx = ((body.x - creep.x) / far) * 9;
        body.vz = ((body.z - creep.z) / far) * 9;
        this.news.push({ kind: "hit" });
      }
    }
  }

  private leave() {
    for (const creep of this.creeps) if (creep.option !== null) creep.isLeaving = true;
    this.rest = 1.4;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const { body } = this;
    const creep = this.creeps.find(
      (each) => each.option === option && !each.isLeaving && each.flat === 0,
    );
    const [x, z] = creep ? [creep.x - body.x, creep.z - body.z] : [-body.x, -body.z];
    const far = Math.hypot(x, z);
    if (far < 0.3) return {};
    const jumps = !!creep && !!body.on && far < 4.2;
    return { x: x / far, y: -z / far, fresh: new Set(jumps ? ["Space"] : []) };
  }
}
