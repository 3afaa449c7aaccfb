import { clamp, lerp } from "../../../core/numbers.ts";
import { type Random, randInt } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";

interface Rock {
  /** Null for one that carries nothing. */
  option: string | null;
  x: number;
  z: number;
  size: number;
  pace: number;
  spin: number;
  /** Seconds since it broke, or was left behind. */
  gone: number;
}

type BeltNews =
  | { kind: "shot" | "struck" | "late" | "asked" | "end" }
  | { kind: "rock"; ok: boolean | null; rock: Rock };

const HALF = 10;
const TOP = -17;
const LOWEST = 4;
const SHIP = 7;
const APART = 4.8;
const GRAZE = 4;
/** So near the ship is where a finger has pointed. */
const THERE = 0.4;

/** A ship under a slow rain of rocks. Those with answers come side by side; others fall between them. */
export class Belt {
  x = 0;
  lean = 0;
  points = 0;
  rocks: Rock[] = [];
  shots: { x: number; z: number }[] = [];
  news: BeltNews[] = [];
  isOver = false;
  spared = 0;
  private readonly pace: number;
  private readonly often: number;
  private rest = 1;
  private reload = 0;
  private untilRock = 3;
  private hasTapped = false;

  constructor(
    readonly quiz: Quiz,
    level: number,
    private readonly random: Random = Math.random,
  ) {
    this.pace = (LOWEST - TOP) / lerp(20, 13.5, (level - 1) / 7);
    this.often = lerp(3.4, 1.5, (level - 1) / 7);
  }

  /** `pointed`: how far to the right mouse or finger is, in the belt. */
  step(hand: Hand, dt: number, pointed: number | null = null): void {
    const { quiz } = this;
    const before = this.x;
    const goal = pointed === null ? null : clamp(pointed, -HALF, HALF);
    const pull = goal === null ? 11 * hand.x * dt : clamp(goal - this.x, -22 * dt, 22 * dt);
    this.x = clamp(this.x + pull, -HALF, HALF);
    this.lean = lerp(this.lean, (this.x - before) / Math.max(dt, 1e-3) / 11, Math.min(1, 9 * dt));
    this.spared = Math.max(0, this.spared - dt);
    this.fall(dt);
    if (this.isOver) return;
    this.reload -= dt;
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.come();
    // Whoever taps a rock shoots at that one, not at what is over the ship by now.
    if (hand.tap) this.hasTapped = true;
    const isThere = goal === null || Math.abs(goal - this.x) < THERE;
    const shoots = hand.fresh.has("Space") || (this.hasTapped && isThere);
    if (shoots && this.reload <= 0) {
      this.hasTapped = false;
      this.reload = 0.24;
      this.shots.push({ x: this.x, z: SHIP - 1.6 });
      this.news.push({ kind: "shot" });
    }
    this.hit(dt);
    if (!quiz.isOver) return;
    this.isOver = true;
    this.news.push({ kind: "end" });
  }

  private come() {
    const { options } = this.quiz;
    for (const [i, option] of options.entries()) {
      const x = (i - (options.length - 1) / 2) * APART;
      this.rocks.push({ option, x, z: TOP, size: 1.05, pace: this.pace, spin: i, gone: 0 });
    }
    this.news.push({ kind: "asked" });
  }

  private fall(dt: number) {
    const { quiz } = this;
    this.untilRock -= dt;
    if (this.untilRock <= 0 && quiz.current && !this.isOver) {
      this.untilRock = this.often * (0.7 + 0.6 * this.random());
      // Between the columns, so that a shot at one meets no answer.
      const gaps = quiz.options.length;
      const x = (randInt(0, gaps, this.random) - gaps / 2) * APART;
      this.rocks.push({
        option: null,
        x,
        z: TOP - 3,
        size: 0.55,
        pace: 2.6 * this.pace + 2,
        spin: 6 * this.random(),
        gone: 0,
      });
    }
    for (const rock of this.rocks) {
      if (rock.gone > 0) rock.gone += dt;
      else rock.z += rock.pace * dt;
      if (rock.gone > 0 || rock.option !== null || this.spared > 0) continue;
      if (Math.abs(rock.z - SHIP) > 1.3 || Math.abs(rock.x - this.x) > 1.4) continue;
      rock.gone = 0.01;
      this.spared = 1.2;
      quiz.strength = Math.max(1, quiz.strength - GRAZE);
      this.news.push({ kind: "struck" });
    }
    this.rocks = this.rocks.filter(({ gone, z }) => gone < 0.9 && z < 16);
    if (
      !quiz.current ||
      !this.rocks.some(({ option, z, gone }) => option !== null && gone === 0 && z > LOWEST)
    )
      return;
    quiz.miss();
    this.news.push({ kind: "late" });
    this.scatter();
  }

  private hit(dt: number) {
    this.shots = this.shots.filter((shot) => {
      shot.z -= 34 * dt;
      const rock = this.rocks.find(
        ({ x, z, size, gone }) =>
          gone === 0 && Math.abs(x - shot.x) < 1.35 * size + 0.25 && Math.abs(z - shot.z) < 1.2,
      );
      if (!rock) return shot.z > TOP - 4;
      rock.gone = 0.01;
      let ok: boolean | null = null;
      if (rock.option === null) this.points += 10;
      else if (this.quiz.current) {
        ok = this.quiz.answer(rock.option);
        if (ok) this.points += 100;
        this.scatter();
      }
      this.news.push({ kind: "rock", ok, rock });
      return false;
    });
  }

  private scatter() {
    for (const rock of this.rocks) if (rock.option !== null && rock.gone === 0) rock.gone = 0.01;
    this.rest = 1.4;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const rock = this.rocks.find((each) => each.option === option && each.gone === 0);
    if (!rock) return {};
    const off = rock.x - this.x;
    return {
      x: Math.abs(off) < 0.2 ? 0 : clamp(off, -1, 1),
      fresh: new Set(Math.abs(off) < 0.4 ? ["Space"] : []),
    };
  }
}
