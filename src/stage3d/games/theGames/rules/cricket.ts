import { clamp } from "../../../../core/numbers.ts";
import { type Arc, arcPoint, type Point3, timedArc } from "./arc.ts";
import type { EventModule, Hands, Match } from "./match.ts";
import { approach } from "./race.ts";

/** Where the boards stand, as angles seen by who bats. */
const ANGLES: Record<number, readonly number[]> = {
  3: [-0.42, 0, 0.42],
  4: [-0.51, -0.17, 0.17, 0.51],
  5: [-0.58, -0.29, 0, 0.29, 0.58],
};
/** Metres along the pitch, whose middle is the origin. */
export const PITCH = { batter: 9, stumps: 10.06, runUp: -28, release: -12.6, boundary: 36 };

const HITS = {
  SIX: { far: 42, y: 0.05, time: 2.6, gravity: 9.81 },
  FOUR: { far: 36.5, y: 0.05, time: 2, gravity: 2.2 },
  CAUGHT: { far: 0.55 * 36, y: 1.4, time: 1.4, gravity: 9.81 },
} as const;

/** The child picks a board at the boundary, and swings as the ball arrives. */
export class Cricket implements EventModule {
  isOpen = false;
  phase: "wait" | "runup" | "ball" | "swing" | "done" = "done";
  targets: { x: number; angle: number }[] = [];
  aimedAt = 0;
  bowler = PITCH.runUp;
  legs: Arc[] = [];
  time = 0;
  hit?: keyof typeof HITS;
  isBowled = false;

  begin({ values: { length } }: Match): void {
    const angles = ANGLES[length] ?? ANGLES[5]!;
    this.targets = angles.slice(0, length).map((angle) => {
      return { angle, x: PITCH.boundary * Math.sin(angle) };
    });
    this.aimedAt = Math.floor(length / 2);
    Object.assign(this, { phase: "wait", legs: [], time: 0, bowler: PITCH.runUp, isBowled: false });
    this.hit = undefined;
    this.isOpen = true;
  }

  get arrival(): number {
    return this.legs.reduce((sum, { time }) => sum + time, 0);
  }

  /** In the bowler's hand until it is let go. */
  get ball(): Point3 {
    let left = this.time;
    for (const leg of this.legs) {
      if (left <= leg.time || leg === this.legs.at(-1)) return arcPoint(leg, left);
      left -= leg.time;
    }
    return { x: 0.5, y: 1.7, z: this.bowler };
  }

  status() {
    const toHit = this.phase === "ball" ? this.arrival - this.time : null;
    return { phase: this.phase, sel: this.aimedAt + 1, toHit };
  }

  sim(match: Match, hands: Hands, seconds: number): void {
    if (this.phase === "swing") {
      this.fly(match, seconds);
      return;
    }
    this.aimedAt = clamp(this.aimedAt + hands.turn, 0, this.targets.length - 1);
    if (this.phase === "wait") {
      if (hands.isPressed || match.hasThought) this.phase = "runup";
    } else if (this.phase === "runup") {
      this.bowler = approach(this.bowler, -11.5, 0.03, seconds);
      if (this.bowler > PITCH.release) this.bowl(match);
    } else {
      this.time += seconds;
      if (hands.isPressed) this.swing(match);
      else if (this.time > this.arrival + 0.1) {
        Object.assign(this, { phase: "done", isBowled: true });
        match.hear("boom");
        match.slip("BOWLED!");
      }
    }
  }

  private bowl(match: Match) {
    const pace = 0.95 + 0.03 * match.level.L;
    const bounce = {
      x: match.randomBetween(-0.2, 0.2),
      y: 0.036,
      z: 3.5 + match.randomBetween(-1.5, 1.5),
    };
    this.legs = [
      timedArc({ x: 0.3, y: 2.2, z: -12.4 }, bounce, 0.62 / pace),
      timedArc(bounce, { x: 0.15, y: 0.7, z: 9.2 }, 0.24 / pace),
    ];
    this.time = 0;
    this.phase = "ball";
  }

  private swing(match: Match) {
    const off = this.time - this.arrival;
    const far = Math.abs(off);
    const hit = far < 0.08 ? "SIX" : far < 0.2 ? "FOUR" : "CAUGHT";
    const { angle } = this.targets[this.aimedAt]!;
    const { far: reach, y, time, gravity } = HITS[hit];
    const to = { x: reach * Math.sin(angle), y, z: PITCH.batter - reach * Math.cos(angle) };
    this.legs = [timedArc(this.ball, to, time, gravity)];
    Object.assign(this, { hit, time: 0, phase: "swing", isOpen: false });
    if (hit === "CAUGHT") match.say(off < 0 ? "EARLY…" : "LATE…");
    else match.say("TIMED IT", "good");
    match.hear("zap");
  }

  private fly(match: Match, seconds: number) {
    this.time += seconds;
    const { hit } = this;
    if (this.time < this.arrival || !hit) return;
    this.phase = "done";
    if (hit === "CAUGHT") match.slip("CAUGHT!");
    else match.choose(this.aimedAt, { right: `${hit}!`, wrong: `${hit} — WRONG BOARD` });
  }
}
