import { clamp, lerp } from "../../../core/numbers.ts";
import type { Random } from "../../../core/random.ts";
import type { Hand } from "../../frame/hands.ts";
import type { Quiz } from "../../frame/quiz.ts";
import { Aim, apart, type Way, wayBetween } from "./aim.ts";
import { aimAt } from "./range.ts";

interface Raider {
  option: string;
  x: number;
  y: number;
  z: number;
  home: [x: number, y: number];
  phase: number;
  mood: "comes" | "down" | "cross" | "leaves";
  since: number;
}

/** A bolt on its way to where the ship was. */
interface Bolt {
  from: { x: number; y: number; z: number };
  to: { x: number; y: number };
  flown: number;
}

type RaiderNews =
  | { kind: "fire" | "missile"; at: Raider | null }
  | { kind: "hit"; ok: boolean; raider: Raider }
  | { kind: "bolt" | "struck" | "dodged" | "flip" | "late" | "asked" | "end" };

const FAR = 40;
const PLACES = [
  [-13, 3.5],
  [-4.6, 8],
  [4.6, 2.5],
  [13, 7],
] as const;
const WIDE = 2.6;
const BOLT = 1.5;
const GRAZE = 2;
const EYE = { x: 0, y: 4, z: 12 };

/** A dogfight before a station. The ship flies where one aims; raiders weave before it. */
export class Raiders {
  readonly aim = new Aim({ yaw: 0.62, pitch: 0.62 }, 0.8);
  x = 0;
  y = 2;
  /** Its roll, while it flips. */
  flip = 0;
  missiles = 3;
  /** How fast the stars go by. */
  pace = 1;
  raiders: Raider[] = [];
  bolts: Bolt[] = [];
  news: RaiderNews[] = [];
  left = 0;
  time = 0;
  isOver = false;
  private readonly patience: number;
  private readonly weave: number;
  private rest = 1.4;
  private reload = 0;
  private untilBolt = 6;

  constructor(
    readonly quiz: Quiz,
    level: number,
    private readonly random: Random = Math.random,
  ) {
    this.patience = lerp(21, 15, (level - 1) / 7);
    this.weave = lerp(0.8, 2, (level - 1) / 7);
  }

  step(hand: Hand, dt: number, pointed: Way | null = null): void {
    const { quiz, aim } = this;
    this.time += dt;
    aim.step(hand, pointed, dt);
    const wish = hand.held.has("KeyW") ? 2.2 : hand.held.has("KeyS") ? 0.4 : 1;
    this.pace = lerp(this.pace, wish, Math.min(1, 2 * dt));
    this.x = lerp(this.x, 13 * aim.yaw, Math.min(1, 2.6 * dt));
    this.y = lerp(this.y, 1 + 9 * aim.pitch, Math.min(1, 2.6 * dt));
    if (this.flip > 0) this.flip = Math.max(0, this.flip - dt / 0.7);
    if (hand.fresh.has("KeyQ") && this.flip === 0) {
      this.flip = 1;
      this.news.push({ kind: "flip" });
    }
    for (const raider of this.raiders) this.fly(raider, dt);
    this.raiders = this.raiders.filter(({ mood, since }) => mood === "comes" || since < 1.8);
    this.strike(dt);
    if (this.isOver) return;
    this.reload = Math.max(0, this.reload - dt);
    this.rest -= dt;
    if (this.rest <= 0 && quiz.next()) this.come();
    if (hand.fresh.has("Space") || hand.tap) this.fire(false);
    else if (hand.second) this.fire(true);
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
    const first = Math.floor((PLACES.length - options.length) / 2);
    for (const [i, option] of options.entries()) {
      const [x, y] = PLACES[first + i]!;
      const place = { x: 3 * x, y: 24, z: -90 };
      this.raiders.push({
        option,
        ...place,
        home: [x, y],
        phase: 1.9 * i,
        mood: "comes",
        since: 0,
      });
    }
    this.left = this.patience;
    this.news.push({ kind: "asked" });
  }

  private fly(raider: Raider, dt: number) {
    raider.since += dt;
    const { mood, phase, home } = raider;
    const share = Math.min(1, 1.8 * dt);
    if (mood === "comes") {
      const weave = this.weave;
      raider.x = lerp(raider.x, home[0] + weave * Math.sin(0.9 * this.time + phase), share);
      raider.y = lerp(raider.y, home[1] + weave * Math.sin(1.3 * this.time + 2 * phase), share);
      raider.z = lerp(raider.z, -FAR + 5 * (this.pace - 1), share);
    } else if (mood === "down") {
      raider.y -= 9 * raider.since * dt;
      raider.z -= 14 * dt;
    } else if (mood === "cross") {
      raider.z += 44 * dt;
      raider.x = lerp(raider.x, this.x, share);
      raider.y = lerp(raider.y, this.y + 3, share);
    } else {
      raider.x += 26 * Math.sign(raider.x || 1) * dt;
      raider.y += 18 * dt;
      raider.z -= 20 * dt;
    }
  }

  /** Now and then one shoots at where the ship is: it misses whoever moves, or rolls. */
  private strike(dt: number) {
    const shooters = this.raiders.filter(({ mood }) => mood === "comes");
    if (this.quiz.current && !this.isOver) this.untilBolt -= dt;
    if (this.untilBolt <= 0 && shooters.length > 0) {
      this.untilBolt = 7;
      const { x, y, z } = shooters[Math.floor(this.random() * shooters.length)]!;
      this.bolts.push({ from: { x, y, z }, to: { x: this.x, y: this.y }, flown: 0 });
      this.news.push({ kind: "bolt" });
    }
    for (const bolt of this.bolts) {
      bolt.flown += dt / BOLT;
      if (bolt.flown < 1) continue;
      const isHit = Math.hypot(bolt.to.x - this.x, bolt.to.y - this.y) < 1.6 && this.flip === 0;
      if (isHit) this.quiz.strength = Math.max(1, this.quiz.strength - GRAZE);
      this.news.push({ kind: isHit ? "struck" : "dodged" });
    }
    this.bolts = this.bolts.filter(({ flown }) => flown < 1);
  }

  private fire(isMissile: boolean) {
    if (this.reload > 0 || (isMissile && this.missiles === 0)) return;
    this.reload = 0.3;
    if (isMissile) this.missiles -= 1;
    const near = this.raiders
      .filter(({ mood, z }) => mood === "comes" && z > -60)
      .map((raider) => {
        const far = EYE.z - raider.z;
        // A missile finds its way.
        const room = (isMissile ? 3 : 1) * (WIDE / far);
        return { raider, off: apart(wayBetween(EYE, raider), this.aim) / room };
      })
      .sort((a, b) => a.off - b.off)[0];
    const target = near && near.off < 1 ? near.raider : null;
    this.news.push({ kind: isMissile ? "missile" : "fire", at: target });
    if (!target || !this.quiz.current) return;
    const ok = this.quiz.answer(target.option);
    if (ok && this.quiz.right % 3 === 0) this.missiles = Math.min(5, this.missiles + 1);
    Object.assign(target, { mood: ok ? "down" : "cross", since: 0 });
    this.news.push({ kind: "hit", ok, raider: target });
    this.leave();
  }

  private leave() {
    for (const raider of this.raiders)
      if (raider.mood === "comes") Object.assign(raider, { mood: "leaves", since: 0 });
    this.rest = 1.7;
  }

  get eye() {
    return EYE;
  }

  /** What a hand does to come to an option. */
  reachFor(option: string): Partial<Hand> {
    const raider = this.raiders.find((each) => each.option === option && each.mood === "comes");
    if (!raider || raider.z < -55) return {};
    const ahead = { ...raider, x: clamp(raider.x, -30, 30) };
    return aimAt(this.aim, wayBetween(EYE, ahead));
  }
}
