import { clamp, lerp } from "../../../core/numbers.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";
import { type Block, Body, type Moves } from "./body.ts";

export interface Island extends Block {
  option: string | null;
  /** It sinks away, from 0 to 1. */
  sunk: number;
  isSinking: boolean;
  phase: number;
}

type IslandNews =
  | { kind: "coin"; ok: boolean; island: Island }
  | { kind: "jump" | "land" | "dash" | "fell" | "late" | "asked" | "end" };

const HALF = 2.5;
/** From the middle of an island to that of the next. */
const FAR = 9.2;
const FAN = 0.66;
const LOWEST = -16;

const MOVES: Moves = { run: 7.5, jump: 9.6, weight: 23, jumps: 2 };

/** A child hops from island to island. Four lie around the one they stand on, and one bears them. */
export class Islands {
  readonly body = new Body(MOVES);
  home: Island;
  row: Island[] = [];
  /** Those that sink, and those that were stood on. */
  old: Island[] = [];
  news: IslandNews[] = [];
  time = 0;
  /** Seconds until the coins are gone. */
  left = 0;
  private readonly patience: number;
  private readonly sway: number;
  private rest = 1;
  isOver = false;

  constructor(
    readonly quiz: Quiz,
    readonly level: number,
  ) {
    this.patience = lerp(24, 17, (level - 1) / 7);
    this.sway = lerp(0, 0.7, (level - 1) / 7);
    this.home = this.island(0, 0, null);
    this.body.put(0, 0, 0);
  }

  private island(x: number, z: number, option: string | null): Island {
    return {
      x,
      z,
      y: 0,
      wide: HALF,
      deep: HALF,
      option,
      sunk: 0,
      isSinking: false,
      phase: 2 * x + z,
    };
  }

  step(hand: Hand, dt: number): void {
    const { body, quiz } = this;
    this.time += dt;
    for (const island of [...this.row, ...this.old, this.home]) {
      if (island.isSinking) island.sunk = Math.min(1, island.sunk + dt / 1.4);
      const bob = island === this.home ? 0 : this.sway * Math.sin(1.3 * this.time + island.phase);
      island.y = bob - 22 * island.sunk ** 2;
    }
    this.old = this.old.filter(({ sunk }) => sunk < 1);
    body.step(hand, [this.home, ...this.row, ...this.old], dt);
    if (body.did) this.news.push({ kind: body.did });
    if (body.y < LOWEST) {
      body.put(this.home.x, this.home.y + 4, this.home.z);
      this.news.push({ kind: "fell" });
    }
    if (this.isOver) return;
    this.rest = Math.max(0, this.rest - dt);
    if (this.rest === 0 && quiz.next()) this.lay();
    if (quiz.current) this.look(dt);
    if (!quiz.isOver || quiz.current) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  /** New islands come up around the one that the child calls home. */
  private lay() {
    const { options } = this.quiz;
    this.row = options.map((option, i) => {
      const angle = (i - (options.length - 1) / 2) * FAN;
      return this.island(
        this.home.x + Math.sin(angle) * FAR,
        this.home.z - Math.cos(angle) * FAR,
        option,
      );
    });
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private look(dt: number) {
    const { body, quiz } = this;
    this.left -= dt;
    const taken = this.row.find(
      ({ x, y, z }) => Math.hypot(body.x - x, body.z - z) < 1.7 && Math.abs(body.y - y) < 2.2,
    );
    if (taken) {
      const ok = quiz.answer(taken.option!);
      this.news.push({ kind: "coin", ok, island: taken });
      this.leave(ok ? taken : null);
    } else if (this.left <= 0) {
      quiz.miss();
      this.news.push({ kind: "late" });
      this.leave(null);
    }
  }

  /** The others sink; whoever stands on one of them goes along, and comes back home. */
  private leave(to: Island | null) {
    for (const island of this.row) if (island !== to) island.isSinking = true;
    this.old.push(...this.row.filter((island) => island !== to));
    if (to) {
      this.home.isSinking = true;
      this.old.push(this.home);
      this.home = to;
    }
    this.row = [];
    this.rest = to ? 1.1 : 2.2;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const { body, home } = this;
    const to = this.row.find((island) => island.option === option) ?? home;
    const [x, z] = [to.x - body.x, to.z - body.z];
    const far = Math.hypot(x, z);
    if (far < 0.6) return {};
    const isAtEdge = Math.max(Math.abs(body.x - home.x), Math.abs(body.z - home.z)) > HALF - 0.7;
    const falls = !body.on && body.vy < 0.5 && far > 2;
    const jumps = (isAtEdge && !!body.on && to !== home) || falls;
    return {
      x: clamp(x / far, -1, 1),
      y: clamp(-z / far, -1, 1),
      fresh: new Set(jumps ? ["Space"] : []),
    };
  }
}
