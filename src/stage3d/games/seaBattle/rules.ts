import { clamp, lerp } from "../../../core/numbers.ts";
import type { Random } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { type Swell, seaHeight } from "../../kit/sea.ts";
import { answerOptions } from "../../kit/signs.ts";

/** What the sea does: all that floats rides on it. */
export const SWELLS: readonly Swell[] = [
  [0.021, 0, 1.15, 1.5],
  [0, 0.017, -0.85, 1.2],
  [0.009, 0.009, 0.5, 0.9],
];
export const GUNS = 4;
const HULL = 4;
/** Two hits sink a ship, at every level. */
const ENEMY_HULL = 2;
const GRAVITY = 30;
export const ELEVATION = 0.53;
const RELOAD = 0.9;
/** How far off the aim a ship may be: to the side, in radians, and in reach. */
const ASIDE = 0.4;
const SHORT = 34;
/** Ships come in so near, fire inside the second ring, and sweep out to the third. */
const NEAREST = 98;
const FIRING = 100;
const FURTHEST = 170;
/** For each ship in that ring, in a second. */
const FIRE = 0.2;
const FLIGHT = 1 / 1.1;
/** How long a ship takes to go down. */
const SINKING = 4;

/** What stands on a gun that no answer was left for. */
export const EMPTY = "-";

interface AnswerGun {
  value: string;
  ok: boolean;
}

export interface EnemyShip {
  isLarge: boolean;
  bearing: number;
  range: number;
  orbit: number;
  isLeaving: boolean;
  hp: number;
  /** Seconds since it was sunk. */
  sinking: number;
  /** What its flag asks; nothing until the next question. */
  question: GameQuestion | null;
}

interface Cannonball {
  gun: number;
  from: { x: number; y: number; z: number };
  to: { x: number; z: number };
  share: number;
  target: EnemyShip | null;
}

export type News =
  | { kind: "shot"; gun: number }
  | { kind: "answer"; ok: boolean; question: GameQuestion }
  | { kind: "splash"; x: number; z: number }
  | { kind: "hit"; ship: EnemyShip }
  /** The child's own ship is hit: by a ship, or by its own wrong gun. */
  | { kind: "hurt"; by: EnemyShip | null }
  | { kind: "end" };

export interface Battle {
  level: number;
  of: number;
  most: number;
  pace: number;
  time: number;
  hp: number;
  /** To the left, in radians: 0 looks along +z. */
  aim: number;
  powder: number;
  selected: number;
  guns: AnswerGun[];
  question: GameQuestion;
  /** Seconds until the next question, while the guns are loaded; 0 when one is in play. */
  loading: number;
  ships: EnemyShip[];
  spawned: number;
  balls: Cannonball[];
  sunk: number;
  right: number;
  wrong: number;
  wasted: number;
  end: "won" | "lost" | null;
  news: News[];
  ask: () => GameQuestion;
  random: Random;
}

export interface Hand {
  /** From −1 to 1: to the right, and more powder. */
  x: number;
  y: number;
  fire: boolean;
  pick: number | null;
}

interface Start {
  level: number;
  ask: () => GameQuestion;
  random?: Random;
}

export function newBattle({ level, ask, random = Math.random }: Start): Battle {
  const battle: Battle = {
    level,
    of: 4 + Math.floor(level / 2),
    most: Math.min(2 + Math.floor(level / 3), 5),
    pace: 3.4 + 0.6 * level,
    time: 0,
    hp: HULL,
    aim: 0,
    powder: 0.55,
    selected: 0,
    guns: [],
    question: { prompt: "", opts: [], ans: "" },
    loading: 0,
    ships: [],
    spawned: 0,
    balls: [],
    sunk: 0,
    right: 0,
    wrong: 0,
    wasted: 0,
    end: null,
    news: [],
    ask,
    random,
  };
  spawnEnemy(battle);
  spawnEnemy(battle);
  loadQuestion(battle);
  return battle;
}

export const isAfloat = ({ hp }: EnemyShip): boolean => hp > 0;
export const afloat = ({ ships }: Battle): EnemyShip[] => ships.filter(isAfloat);

export const placeOf = ({ bearing, range }: Pick<EnemyShip, "bearing" | "range">) => {
  return { x: Math.sin(bearing) * range, z: Math.cos(bearing) * range };
};

export const heightAt = ({ time }: Battle, x: number, z: number): number =>
  seaHeight(SWELLS, x, z, time);

export const muzzleSpeed = (powder: number): number => 34 + 46 * powder;

export const shotReach = (powder: number): number =>
  (muzzleSpeed(powder) ** 2 * Math.sin(2 * ELEVATION)) / GRAVITY;

/** The shorter way round, from −π to π. */
export const turnTo = (from: number, to: number): number =>
  Math.atan2(Math.sin(to - from), Math.cos(to - from));

function spawnEnemy(battle: Battle): void {
  const { random, of, ships, spawned } = battle;
  const spread = 2 * random() - 1;
  const sector = (2 * Math.PI) / of;
  ships.push({
    isLarge: random() < 0.45,
    bearing: spawned === 0 ? 0.25 * spread : (spawned + 0.3 * spread) * sector,
    range: 110 + 60 * random(),
    orbit: (0.012 + 0.018 * random()) * (random() < 0.5 ? -1 : 1),
    isLeaving: false,
    hp: ENEMY_HULL,
    sinking: 0,
    question: null,
  });
  battle.spawned += 1;
}

function loadQuestion(battle: Battle): void {
  battle.question = battle.ask();
  const { values, correctIndex } = answerOptions(battle.question, GUNS, battle.random);
  battle.guns = Array.from({ length: GUNS }, (_, i) => {
    return { value: values[i] ?? EMPTY, ok: i === correctIndex };
  });
  for (const ship of afloat(battle)) ship.question = battle.question;
}

export function shipInAim(battle: Battle): EnemyShip | undefined {
  const reach = shotReach(battle.powder);
  const off = ({ range }: EnemyShip) => Math.abs(range - reach);
  const [ship] = afloat(battle)
    .filter(({ bearing }) => Math.abs(turnTo(battle.aim, bearing)) <= ASIDE)
    .sort((a, b) => off(a) - off(b));
  return ship && off(ship) < SHORT ? ship : undefined;
}

/** One shot for each question: who holds the key must not sink a fleet, nor answer what is unread. */
export function fireGun(battle: Battle): void {
  if (battle.end || battle.loading > 0) return;
  const { selected, guns, aim, powder, question } = battle;
  const ship = shipInAim(battle);
  const { ok, value } = guns[selected]!;
  // A gun without a charge clicks, and nothing is lost.
  if (value === EMPTY) return;
  battle.loading = RELOAD;
  const to = placeOf({ bearing: aim, range: shotReach(powder) });
  battle.news.push({ kind: "shot", gun: selected });
  battle.balls.push({
    gun: selected,
    from: muzzleOf(battle, selected),
    to,
    share: 0,
    target: ship && ok ? ship : null,
  });
  if (!ship) {
    battle.wasted += 1;
    return;
  }
  if (ok) battle.right += 1;
  else battle.wrong += 1;
  battle.news.push({ kind: "answer", ok, question });
  if (!ok) hurt(battle, null);
}

/** Guns stand from left to right, as they are seen from behind the ship. */
export const gunX = (gun: number): number => (1.5 - gun) * 7.5;

function muzzleOf({ aim }: Battle, gun: number) {
  const [x, z] = [gunX(gun), 18];
  return {
    x: x * Math.cos(aim) + z * Math.sin(aim),
    y: 9,
    z: z * Math.cos(aim) - x * Math.sin(aim),
  };
}

export function seaStep(battle: Battle, hand: Hand, dt: number): void {
  battle.time += dt;
  if (!battle.end) {
    command(battle, hand, dt);
    if (battle.loading > 0) {
      battle.loading = Math.max(0, battle.loading - dt);
      if (battle.loading === 0) loadQuestion(battle);
    }
    const count = afloat(battle).length;
    const isRoom = count < battle.most && battle.sunk + count < battle.of;
    if (isRoom && battle.random() < 0.5 * dt) spawnEnemy(battle);
  }
  for (const ship of battle.ships) sail(battle, ship, dt);
  battle.ships = battle.ships.filter(({ sinking }) => sinking < SINKING);
  for (const ball of battle.balls) fly(battle, ball, dt);
  battle.balls = battle.balls.filter(({ share }) => share < 1);
  if (battle.sunk === battle.of) finish(battle, "won");
}

function command(battle: Battle, hand: Hand, dt: number): void {
  // Bearings grow to the left of the screen.
  battle.aim -= 1.5 * clamp(hand.x, -1, 1) * dt;
  battle.powder = clamp(battle.powder + 0.5 * clamp(hand.y, -1, 1) * dt, 0.05, 1);
  if (hand.pick !== null) battle.selected = clamp(hand.pick, 0, GUNS - 1);
  if (hand.fire) fireGun(battle);
}

function sail(battle: Battle, ship: EnemyShip, dt: number): void {
  if (!isAfloat(ship)) {
    ship.sinking += dt;
    return;
  }
  const { pace, random } = battle;
  ship.bearing += ship.orbit * dt;
  if (ship.range <= NEAREST) ship.isLeaving = true;
  if (ship.range >= FURTHEST) ship.isLeaving = false;
  const speed = ship.isLeaving ? 0.7 : ship.range > 165 ? -1.6 : -0.35;
  ship.range += speed * pace * dt;
  if (battle.end || ship.range > FIRING || random() >= FIRE * dt) return;
  hurt(battle, ship);
}

function hurt(battle: Battle, by: EnemyShip | null): void {
  battle.hp -= 1;
  battle.news.push({ kind: "hurt", by });
  if (battle.hp === 0) finish(battle, "lost");
}

/** Where a ball is now; it follows the ship that it was meant for. */
export function ballAt({ from, to, share, target }: Cannonball) {
  const end = target && isAfloat(target) ? placeOf(target) : to;
  return {
    x: lerp(from.x, end.x, share),
    y: lerp(from.y, 6, share) + 22 * Math.sin(Math.PI * share),
    z: lerp(from.z, end.z, share),
  };
}

function fly(battle: Battle, ball: Cannonball, dt: number): void {
  ball.share = Math.min(1, ball.share + dt / FLIGHT);
  if (ball.share < 1) return;
  const { target } = ball;
  if (!target || !isAfloat(target)) {
    const { x, z } = ballAt(ball);
    battle.news.push({ kind: "splash", x, z });
    return;
  }
  damageShip(battle, target);
}

function damageShip(battle: Battle, ship: EnemyShip): void {
  ship.hp -= 1;
  if (!isAfloat(ship)) battle.sunk += 1;
  battle.news.push({ kind: "hit", ship });
}

function finish(battle: Battle, end: NonNullable<Battle["end"]>): void {
  if (battle.end) return;
  battle.end = end;
  battle.news.push({ kind: "end" });
}
