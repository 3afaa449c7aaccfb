import type { EventModule, Hands, Match } from "./match.ts";
import {
  firstContact,
  isMoving,
  linesToPot,
  roll,
  type SnookerBall,
  type Spot,
} from "./snookerTable.ts";

const CUE_SPOT = -0.8975;
const OPTION_SPOTS: readonly [number, number][] = [
  [0.35, -0.45],
  [0.75, 0.35],
  [1.15, -0.25],
  [0.55, 0.62],
  [1.3, 0.5],
];
const STRIKES = 3;
/** So near a line that pots, the cue takes it: no key turns it as finely as a pot needs. */
const HELP = 0.03;
const FOUL_IS_READ = 1.3;

/** Pot the ball that answers, with three strikes at most. */
export class Snooker implements EventModule {
  isOpen = false;
  balls: SnookerBall[] = [];
  targets: Spot[] = [];
  /** As the child has turned the cue; 0 is straight up the table. */
  turned = 0;
  power = 0;
  strikes = 0;
  /** Seconds until the rack is given up, once a last foul has been read. */
  private givesUp = 0;
  private line?: { turned: number; angle: number };

  begin(match: Match): void {
    const ball = (kind: SnookerBall["kind"], x: number, z: number, value = -1): SnookerBall => {
      return { kind, x, z, value, vx: 0, vz: 0, potted: false };
    };
    const near = () => match.randomBetween(-0.05, 0.05);
    const cue = ball("cue", CUE_SPOT, match.randomBetween(-0.1, 0.1));
    const options = match.values.map((_, i) => {
      const [x, z] = OPTION_SPOTS[i]!;
      return ball("option", x + near(), z + near(), i);
    });
    this.balls = [cue, ...options];
    this.targets = options;
    const reds = 2 + Math.floor(match.level.L / 4);
    // Wherever they lie, every answer can be potted.
    for (let i = 0, tries = 0; i < reds && tries < 200; tries++) {
      const red = ball("red", match.randomBetween(-0.2, 1.4), match.randomBetween(-0.6, 0.6));
      const all = [...this.balls, red];
      if (!options.every((option) => linesToPot(all, cue, option).length)) continue;
      this.balls = all;
      i++;
    }
    Object.assign(this, { turned: 0, power: 0, strikes: 0, givesUp: 0, line: undefined });
    this.isOpen = true;
  }

  get cue(): SnookerBall {
    return this.balls[0]!;
  }

  /** Where the cue points. */
  get angle(): number {
    const { turned, balls, cue } = this;
    if (this.line?.turned !== turned) {
      const off = (angle: number) => Math.abs(Math.sin((angle - turned) / 2)) * 2;
      // Reds do not count: their lines would only be in the way.
      const [best] = balls
        .filter(({ kind, potted }) => kind === "option" && !potted)
        .flatMap((ball) => linesToPot(balls, cue, ball))
        .sort((a, b) => off(a) - off(b));
      const isNear = best !== undefined && off(best) < HELP;
      this.line = { turned, angle: isNear ? best : turned };
    }
    return this.line.angle;
  }

  get aimedAt(): number {
    if (!this.isOpen) return -1;
    return firstContact(this.balls, this.cue, this.angle)?.ball.value ?? -1;
  }

  status() {
    const phase = this.isOpen ? "aim" : this.balls.some(isMoving) ? "roll" : "done";
    const { strikes, power } = this;
    const angle = Math.round((this.angle * 180) / Math.PI);
    return { phase, strikes, angle, force: Math.round(100 * power) };
  }

  sim(match: Match, hands: Hands, seconds: number): void {
    if (this.givesUp > 0) {
      this.givesUp -= seconds;
      if (this.givesUp <= 0) match.slip("THREE STRIKES — RE-SPOT");
    } else if (!this.isOpen) this.roll(match, seconds);
    else {
      this.turned += hands.x * seconds * (this.power ? 0.25 : 0.9);
      if (hands.isHolding) this.power = Math.min(1, this.power + 0.7 * seconds);
      else if (this.power) this.strike(match);
    }
  }

  private strike(match: Match) {
    const { cue, angle } = this;
    const speed = 0.8 + 4.2 * this.power;
    cue.vx = speed * Math.cos(angle);
    cue.vz = speed * Math.sin(angle);
    this.strikes++;
    this.isOpen = false;
    match.hear("zap");
  }

  private roll(match: Match, seconds: number) {
    const { balls, cue } = this;
    const { potted, touches } = roll(balls, seconds);
    if (touches) match.hear("step");
    const answer = potted.find(({ kind }) => kind === "option");
    if (answer) {
      for (const ball of balls) ball.vx = ball.vz = 0;
      const value = match.values[answer.value]!;
      match.choose(answer.value, { right: `POTTED ${value}!`, wrong: `${value} — WRONG BALL` });
      return;
    }
    if (potted.some(({ kind }) => kind === "red")) match.say("RED AWAY", "news");
    if (balls.some(isMoving)) return;
    const isFoul = cue.potted;
    if (isFoul) {
      Object.assign(cue, { x: CUE_SPOT, z: 0, vx: 0, vz: 0, potted: false });
      match.say("FOUL — IN OFF", "bad");
    }
    if (this.strikes >= STRIKES) this.givesUp = isFoul ? FOUL_IS_READ : 0.01;
    else {
      Object.assign(this, { power: 0, line: undefined });
      this.isOpen = true;
    }
  }
}
