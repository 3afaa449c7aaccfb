import { clamp } from "../../../../core/numbers.ts";
import { hundredths } from "./aim.ts";
import { launchSpeedFor, type Point3 } from "./arc.ts";
import type { EventModule, Hands, Match } from "./match.ts";
import { approach } from "./race.ts";

export const RING = { y: 3.05, z: -12.425 };
/** From over the head. */
const RELEASE = 1.95;
const ANGLE = 0.9;
const GRAVITY = 9.81;
/** How fast the meter swings. */
const SWING = 4.2;

interface Shot extends Point3 {
  vx: number;
  vy: number;
  vz: number;
  verdict?: "in" | "rim" | "miss";
}

/** The child walks to the spot that answers, and shoots at the top of the meter. */
export class Basketball implements EventModule {
  isOpen = false;
  readonly clock = true;
  targets: { x: number; z: number }[] = [];
  aimedAt = 0;
  /** Where the child stands. */
  at = { x: 0, z: 0 };
  held = 0;
  shot?: Shot;

  begin({ values: { length } }: Match): void {
    this.targets = Array.from({ length }, (_, k) => {
      const angle = -0.8 + (1.6 * k) / Math.max(1, length - 1);
      const radius = k % 2 ? 6.8 : 5.4;
      return { x: Math.sin(angle) * radius, z: RING.z + Math.cos(angle) * radius };
    });
    this.aimedAt = Math.floor(length / 2);
    this.at = { ...this.targets[this.aimedAt]! };
    this.held = 0;
    this.shot = undefined;
    this.isOpen = true;
  }

  /** From 0 to 1, and down again. */
  get force(): number {
    return 0.5 - 0.5 * Math.cos(SWING * this.held);
  }

  /** Seconds to the top of the meter. */
  get top(): number {
    return Math.PI / SWING;
  }

  status() {
    const phase = this.isOpen ? "ready" : this.shot?.verdict ? "done" : "fly";
    return {
      phase,
      sel: this.aimedAt + 1,
      force: Math.round(100 * this.force),
      holdT: hundredths(this.held),
    };
  }

  sim(match: Match, hands: Hands, seconds: number): void {
    if (this.shot) {
      this.fly(match, this.shot, seconds);
      return;
    }
    // Whoever winds up stands still.
    if (!this.held) this.aimedAt = clamp(this.aimedAt + hands.turn, 0, this.targets.length - 1);
    const spot = this.targets[this.aimedAt]!;
    this.at.x = approach(this.at.x, spot.x, 0.1, seconds);
    this.at.z = approach(this.at.z, spot.z, 0.1, seconds);
    if (hands.isHolding) this.held += seconds;
    else if (this.held) this.release(match);
  }

  private release(match: Match) {
    const { x, z } = this.at;
    const far = Math.hypot(x, z - RING.z);
    const speed = launchSpeedFor(far, ANGLE, { y0: RELEASE - RING.y }) * (0.86 + 0.14 * this.force);
    const ahead = (speed * Math.cos(ANGLE)) / far;
    const way = { vx: -x * ahead, vy: speed * Math.sin(ANGLE), vz: (RING.z - z) * ahead };
    this.shot = { x, y: RELEASE, z, ...way };
    this.isOpen = false;
    match.hear("zap");
  }

  private fly(match: Match, shot: Shot, seconds: number) {
    const before = shot.y;
    shot.x += shot.vx * seconds;
    shot.z += shot.vz * seconds;
    shot.y += shot.vy * seconds - (GRAVITY / 2) * seconds ** 2;
    shot.vy -= GRAVITY * seconds;
    if (!shot.verdict && shot.vy < 0 && shot.y <= RING.y) this.meetRing(match, shot, before);
    if (shot.verdict === "in" && shot.y <= 2.6)
      match.choose(this.aimedAt, { right: "SWISH!", wrong: "SCORED — WRONG SPOT" });
    else if (shot.y <= 0.14) match.slip("NO BASKET");
  }

  private meetRing(match: Match, shot: Shot, before: number) {
    // Where it was at the ring's height, between two steps.
    const back = (RING.y - shot.y) / Math.max(1e-6, before - shot.y);
    const late = (back * (before - shot.y)) / Math.abs(shot.vy);
    const off = Math.hypot(shot.x - shot.vx * late, shot.z - shot.vz * late - RING.z);
    if (off < 0.16 || (off < 0.36 && match.draw() < 0.45)) {
      shot.verdict = "in";
      Object.assign(shot, { x: 0, z: RING.z, vx: 0, vz: 0, vy: shot.vy / 2 });
    } else if (off < 0.36) {
      shot.verdict = "rim";
      Object.assign(shot, { vx: -0.4 * shot.vx, vy: 2.4, vz: -0.4 * shot.vz });
      match.hear("boing");
    } else shot.verdict = "miss";
  }
}
