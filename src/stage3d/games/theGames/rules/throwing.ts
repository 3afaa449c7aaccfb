import { clamp } from "../../../../core/numbers.ts";
import { hundredths } from "./aim.ts";
import { ballisticRange } from "./arc.ts";
import type { EventModule, Hands, Match, Target } from "./match.ts";

interface Throw {
  /** Release speed without a run-up, and what a full one adds. */
  base: number;
  gravity: number;
  /** How high it leaves the hand. */
  high: number;
  angle: number;
  /** Where distances are measured from, and where the athlete starts, along the field. */
  origin: number;
  start: number;
}

const THROWS = {
  javelin: { base: 18, gravity: 9.81, high: 1.9, angle: 0.62, origin: 8, start: 33 },
  discus: { base: 14, gravity: 8.3385, high: 1.5, angle: 0.6, origin: 0, start: 0 },
} satisfies Record<string, Throw>;

const POWER = 12;
const ANGLE = { least: 0.25, most: 1.2, pace: 0.5 };
/** The hand is ahead of the feet. */
const REACH = 0.6;
/** Whoever runs on is over the line. */
const FOUL = 8.4;
const RUN = 8.2;
/** Slow enough to let go when the marker lies on an arc: from a standstill to full speed in six seconds. */
const GAIN = 1.4;
/** The spin is strongest after so many seconds, then it fades and returns. */
const PEAK = 4.5;
const FADE = 0.8;
const TAP = 0.25;

interface Flight {
  /** Seconds since it left the hand, and where it is now: how far from there, how high. */
  t: number;
  far: number;
  y: number;
  up: number;
  along: number;
  from: number;
}

/** Javelin and discus: the answer is a distance, and the marker shows how far it would fly now. */
export class Throwing implements EventModule {
  readonly clock = true;
  readonly isWindy = true;
  isOpen = false;
  /** `x` is the distance of its arc. */
  targets: Target[] = [];
  readonly kind: Throw;
  angle: number;
  power = 0;
  /** Seconds since the run or the spin began. */
  held = 0;
  /** How fast the athlete runs, and where along the field. */
  speed = 0;
  z = 0;
  flight?: Flight;
  landed?: number;
  private wind = 0;

  constructor(readonly event: keyof typeof THROWS) {
    this.kind = THROWS[event];
    this.angle = this.kind.angle;
  }

  begin({ values }: Match): void {
    const { base, gravity, start } = this.kind;
    const most = (base + POWER) ** 2 / gravity;
    this.targets = values.map((_, i) => {
      const share = 0.36 + (0.5 * i) / Math.max(1, values.length - 1);
      return { x: Math.round(most * share) };
    });
    this.reset();
    this.z = start;
    this.flight = this.landed = undefined;
    this.isOpen = true;
  }

  /** How far from the origin it would land, thrown now. */
  get marker(): number {
    const { base, gravity, high, origin } = this.kind;
    const flight = { y0: high, wind: this.wind, gravity };
    const flown = ballisticRange(base + POWER * this.power, this.angle, flight);
    return origin - this.z + REACH + flown;
  }

  /** Finds the power that throws so far from here, or from the line. */
  aimFor(far: number): void {
    this.angle = Math.PI / 4;
    if (this.event === "javelin") this.z = FOUL + 0.2;
    let [least, most] = [0, 1];
    for (let tries = 0; tries < 20; tries++) {
      this.power = (least + most) / 2;
      if (this.marker < far) least = this.power;
      else most = this.power;
    }
  }

  get aimedAt(): number {
    return this.nearest(this.marker);
  }

  sim(match: Match, hands: Hands, seconds: number): void {
    this.wind = match.wind;
    if (this.flight) {
      this.fly(match, this.flight, seconds);
      return;
    }
    const { least, most, pace } = ANGLE;
    this.angle = clamp(this.angle + hands.y * pace * seconds, least, most);
    if (!hands.isHolding && !hands.isCalm) {
      // A tap throws nothing.
      if (this.held >= TAP) this.release(match);
      else if (this.held) this.reset();
      return;
    }
    this.held += seconds;
    if (this.event === "discus") {
      const faded = 0.55 + 0.45 * Math.abs(Math.cos((this.held - PEAK) * FADE));
      this.power = this.held < PEAK ? this.held / PEAK : faded;
      return;
    }
    const fastest = RUN * (0.8 + 0.02 * match.level.L);
    this.speed = Math.min(fastest, this.speed + GAIN * seconds);
    this.z -= this.speed * seconds;
    this.power = Math.min(1, this.speed / RUN);
    if (this.z >= FOUL) return;
    this.isOpen = false;
    match.slip("FOUL");
  }

  private get phase(): string {
    if (this.flight) return this.landed === undefined ? "fly" : "landed";
    if (!this.held) return "ready";
    return this.event === "javelin" ? "run" : "spin";
  }

  status() {
    return {
      phase: this.phase,
      holdT: hundredths(this.held),
      angle: Math.round((this.angle * 180) / Math.PI),
      force: Math.round(100 * this.power),
      range: Math.round(this.marker),
      landed: this.landed ?? null,
    };
  }

  private reset() {
    this.held = this.power = this.speed = 0;
    this.z = this.kind.start;
  }

  private release(match: Match) {
    match.hear("zap");
    const speed = this.kind.base + POWER * this.power;
    const [up, along] = [speed * Math.sin(this.angle), speed * Math.cos(this.angle)];
    this.flight = { t: 0, far: 0, y: this.kind.high, up, along, from: this.z - REACH };
    this.isOpen = false;
  }

  private fly(match: Match, flight: Flight, seconds: number) {
    if (this.landed !== undefined) return;
    const { high, gravity, origin } = this.kind;
    flight.t += seconds;
    flight.far += (flight.along + match.wind) * seconds;
    flight.y = Math.max(0.05, high + flight.up * flight.t - (gravity / 2) * flight.t ** 2);
    if (flight.y > 0.05) return;
    const landed = origin - flight.from + flight.far;
    this.landed = Math.round(100 * landed) / 100;
    const at = this.nearest(landed);
    const says = `${this.landed} m`;
    if (Math.abs(this.targets[at]!.x - landed) > match.level.TOLERANCE) match.slip(says);
    else match.choose(at, { right: `${says}  ·  YES!`, wrong: says });
  }

  private nearest(far: number): number {
    const off = this.targets.map(({ x }) => Math.abs(x - far));
    return off.indexOf(Math.min(...off));
  }
}
