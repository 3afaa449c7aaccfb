import { clamp } from "../../../../core/numbers.ts";
import type { EventModule, Hands, Match } from "./match.ts";
import { approach } from "./race.ts";

/** Where the opponent can be touched: how high, and how far before the body. */
export const PATCHES = [
  { name: "mask", y: 1.62, ahead: 0.16 },
  { name: "chest", y: 1.3, ahead: 0.16 },
  { name: "flank", y: 1.05, ahead: 0.04 },
  { name: "thigh", y: 0.72, ahead: 0.11 },
  { name: "arm", y: 1.32, ahead: 0.44 },
] as const;

const START = 2.2;
/** How near a lunge and an attack must be, and when the opponent dares one. */
const REACH = { lunge: 2.25, attack: 2.15, dares: 2.45 };
export const LUNGE = 0.45;
export const ATTACK = 0.5;
const PARRY = 0.35;
const RIPOSTE = 0.6;

/** A blade arrives while so much of its move is left. */
const arrives = (left: number) => left > 0.2 && left < 0.3;

/** A bout on the piste: a touch on the patch whose value answers wins it. */
export class Fencing implements EventModule {
  isOpen = false;
  targets: { x: number }[] = [];
  aimedAt = 0;
  you = START;
  opponent = -START;
  /** Seconds left of each. */
  lunge = 0;
  attack = 0;
  parry = 0;
  riposte = 0;
  /** Whose lamp is lit. */
  lamp?: "right" | "wrong" | "against";
  private untilAttack = 0;
  private hasArrived = false;
  private wasCalm = false;

  begin(match: Match): void {
    this.targets = match.values.map((_, i) => ({ x: PATCHES[i]!.y }));
    this.aimedAt = Math.min(1, match.values.length - 1);
    Object.assign(this, {
      you: START,
      opponent: -START,
      lunge: 0,
      attack: 0,
      parry: 0,
      riposte: 0,
    });
    this.lamp = undefined;
    this.untilAttack = match.timeToThink + 1.6 + match.randomBetween(0, 1.4);
    this.isOpen = true;
    match.say("EN GARDE", "news");
  }

  get gap(): number {
    return this.you - this.opponent;
  }

  status() {
    return {
      phase: this.isOpen ? "bout" : "done",
      gap: Math.round(100 * this.gap) / 100,
      target: PATCHES[this.aimedAt]?.name,
      lunge: this.lunge,
    };
  }

  sim(match: Match, hands: Hands, seconds: number): void {
    const { L } = match.level;
    if (!this.lunge) this.you = clamp(this.you - hands.x * 1.6 * seconds, -5.5, 6.5);
    const { length } = this.targets;
    this.aimedAt = (this.aimedAt - hands.rise + length) % length;
    const { gap } = this;
    if (!this.attack) {
      const wanted = clamp(this.you - (2.3 - 0.05 * L), -6.5, 5.5);
      this.opponent = approach(this.opponent, wanted, 0.05, seconds);
    }
    this.untilAttack -= seconds;
    if (this.untilAttack <= 0 && !this.attack && gap < REACH.dares) {
      this.attack = ATTACK;
      this.untilAttack = 1.4 + match.randomBetween(0, 1.6) - 0.05 * L;
      match.say("ATTACK!");
    }
    if (hands.isCalm && !this.wasCalm && !this.parry) this.parry = PARRY;
    this.wasCalm = hands.isCalm;
    this.parry = Math.max(0, this.parry - seconds);
    this.riposte = Math.max(0, this.riposte - seconds);
    if (this.attack && this.isTouched(match, gap, seconds)) return;
    if (hands.isPressed && !this.lunge) {
      this.lunge = LUNGE;
      this.hasArrived = false;
      match.hear("zap");
      if (gap > REACH.lunge) match.say("SHORT");
    }
    if (this.lunge) this.thrust(match, gap, seconds);
  }

  private isTouched(match: Match, gap: number, seconds: number): boolean {
    this.attack = Math.max(0, this.attack - seconds);
    if (!arrives(this.attack) || gap >= REACH.attack) return false;
    if (this.parry) {
      this.attack = 0.12;
      this.riposte = RIPOSTE;
      match.say("PARRY!", "good");
      match.hear("boing");
      return false;
    }
    this.lamp = "against";
    match.slip("TOUCHÉ — AGAINST YOU");
    return true;
  }

  private thrust(match: Match, gap: number, seconds: number) {
    this.lunge = Math.max(0, this.lunge - seconds);
    if (this.hasArrived || !arrives(this.lunge) || gap > REACH.lunge) return;
    this.hasArrived = true;
    if (!this.riposte && match.draw() < 0.15 + 0.04 * match.level.L) {
      match.say("PARRIED");
      match.hear("boing");
      return;
    }
    this.lamp = this.aimedAt === match.rightAt ? "right" : "wrong";
    match.choose(this.aimedAt, {
      right: `TOUCHÉ — ${PATCHES[this.aimedAt]!.name.toUpperCase()}!`,
      wrong: "TOUCHÉ — WRONG TARGET",
    });
  }
}
