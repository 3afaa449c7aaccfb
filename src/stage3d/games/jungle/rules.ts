import { clamp } from "../../../core/numbers.ts";
import type { Random } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { type Fighter, type HitFx, type MeleeHandle, meleeExchange } from "../../kit/hitFx.ts";
import { answerOptions } from "../../kit/signs.ts";
import { alongPath, pathZ } from "./path.ts";

/** From stage to stage, and how far ahead the beasts come out of the green. */
export const STAGE = 42;
const AHEAD = 30;
const LANE = 4.6;
/** How near beasts come, and from where they reach the hero. */
const NEAR = 6;
const REACH = 6.5;
/** The whole wave strikes once in so many seconds. */
const ATTACK = 2.4;
const WALK = 16;
const HIT_POINTS = 4;
/** The first beasts come as slowly at every level: whoever has just arrived looks round before reading. */
const FIRST_PACE = 1.8;

interface Beast {
  figure: Fighter;
  value: string;
  ok: boolean;
  isDead: boolean;
  /** Across the path. */
  lane: number;
  /** Backs away after an attack while above 0. */
  lunge: number;
}

export type News =
  | { kind: "wave" }
  | { kind: "contact"; ok: boolean }
  | { kind: "answer"; ok: boolean; question: GameQuestion }
  | { kind: "mauled"; beast: Beast }
  | { kind: "end" };

export interface Quest {
  level: number;
  of: number;
  maxHP: number;
  hp: number;
  perWave: number;
  closeSpeed: number;
  hero: Fighter;
  /** How far along the path the hero is. */
  x: number;
  target: number;
  wave: Beast[];
  question: GameQuestion;
  melee: MeleeHandle | null;
  isAdvancing: boolean;
  attackIn: number;
  stage: number;
  right: number;
  asked: number;
  mauled: number;
  end: "won" | "lost" | null;
  news: News[];
  ask: () => GameQuestion;
  random: Random;
  cast: (index: number) => Fighter;
  fx: HitFx;
}

export interface QuestOptions {
  stages?: number;
  hp?: number;
}

interface Start extends QuestOptions {
  level: number;
  ask: () => GameQuestion;
  hero: Fighter;
  /** Brings the beast with this number: they come in turn. */
  cast: (index: number) => Fighter;
  fx: HitFx;
  random?: Random;
}

export function newQuest(start: Start): Quest {
  const { level, ask, hero, cast, fx, random = Math.random, hp = HIT_POINTS } = start;
  const quest: Quest = {
    level,
    of: start.stages ?? 6 + Math.floor(level / 2),
    maxHP: hp,
    hp,
    perWave: Math.min(3 + Math.floor(level / 3), 5),
    closeSpeed: 1.5 + 0.3 * level,
    hero,
    x: 0,
    target: 0,
    wave: [],
    question: { prompt: "", opts: [], ans: "" },
    melee: null,
    isAdvancing: false,
    attackIn: 0,
    stage: 0,
    right: 0,
    asked: 0,
    mauled: 0,
    end: null,
    news: [],
    ask,
    random,
    cast,
    fx,
  };
  deal(quest);
  placeHero(quest);
  return quest;
}

function deal(quest: Quest): void {
  const { x, stage, perWave, ask, random, cast } = quest;
  quest.question = ask();
  const { values, correctIndex } = answerOptions(quest.question, perWave, random);
  quest.wave = values.map((value, i) => {
    const figure = cast(stage * 3 + i);
    const lane = (i - (values.length - 1) / 2) * LANE;
    const at = x + AHEAD + 4 * (i % 2);
    figure.position.set(at, 0, pathZ(at) + lane);
    figure.root.rotation.set(0, alongPath(at) + Math.PI, 0);
    figure.play("idle");
    return { figure, value, ok: i === correctIndex, isDead: false, lane, lunge: 0 };
  });
  quest.target = Math.floor((values.length - 1) / 2);
  quest.attackIn = 0;
  quest.news.push({ kind: "wave" });
}

export function aim(quest: Quest, index: number): void {
  if (quest.end || quest.melee) return;
  quest.target = clamp(index, 0, Math.max(0, quest.wave.length - 1));
}

export function strike(quest: Quest): void {
  const { end, melee, isAdvancing, wave, target, hero, fx } = quest;
  const beast = wave[target];
  if (end || melee || isAdvancing || !beast || beast.isDead) return;
  quest.asked += 1;
  quest.melee = meleeExchange({
    attacker: hero,
    defender: beast.figure,
    ok: beast.ok,
    fx,
    onContact: (ok) => quest.news.push({ kind: "contact", ok }),
    onSettled: () => settle(quest, beast),
  });
}

function settle(quest: Quest, beast: Beast): void {
  const { question } = quest;
  quest.news.push({ kind: "answer", ok: beast.ok, question });
  if (!beast.ok) {
    quest.attackIn = ATTACK;
    hurt(quest);
    return;
  }
  beast.isDead = true;
  quest.right += 1;
  quest.stage += 1;
  quest.wave = [];
  quest.isAdvancing = true;
}

function hurt(quest: Quest): void {
  quest.hp -= 1;
  if (quest.hp === 0) finish(quest, "lost");
}

function finish(quest: Quest, end: NonNullable<Quest["end"]>): void {
  quest.end = end;
  quest.news.push({ kind: "end" });
}

export function step(quest: Quest, dt: number): void {
  if (quest.end) return;
  if (quest.melee) {
    const isDone = quest.melee.step(dt);
    quest.x = quest.hero.position.x;
    if (!isDone) return;
    quest.melee = null;
    if (quest.end) return;
  } else prowl(quest, dt);
  if (quest.isAdvancing) advance(quest, dt);
  if (!quest.end) placeHero(quest);
}

/** Beasts come on, and when one is near enough it strikes for all. */
function prowl(quest: Quest, dt: number): void {
  const { wave, x, stage } = quest;
  const closeSpeed = stage > 0 ? quest.closeSpeed : FIRST_PACE;
  quest.attackIn = Math.max(0, quest.attackIn - dt);
  for (const beast of wave) {
    const { position, root } = beast.figure;
    const most = closeSpeed * dt;
    position.x += clamp(x + NEAR - position.x, -most, most);
    if (beast.lunge > 0) {
      position.x += 6 * dt;
      beast.lunge -= 2 * dt;
    }
    position.z += (pathZ(position.x) + beast.lane - position.z) * (1 - 0.05 ** dt);
    root.rotation.y = alongPath(position.x) + Math.PI;
    beast.figure.locomote(clamp(closeSpeed / 5, 0.25, 1));
  }
  const near = wave.filter(({ figure }) => figure.position.x - x < REACH);
  const beast = near[Math.floor(quest.random() * near.length)];
  if (!beast || quest.attackIn > 0 || quest.isAdvancing) return;
  quest.attackIn = ATTACK;
  beast.lunge = 0.9;
  beast.figure.play("attack", { once: true });
  quest.hero.play("hit", { once: true });
  quest.mauled += 1;
  quest.news.push({ kind: "mauled", beast });
  hurt(quest);
}

function advance(quest: Quest, dt: number): void {
  quest.x += WALK * dt;
  const goal = quest.stage * STAGE;
  if (quest.x < goal) return;
  quest.x = goal;
  quest.isAdvancing = false;
  if (quest.stage === quest.of) finish(quest, "won");
  else deal(quest);
}

function placeHero({ hero, x, target, wave, isAdvancing }: Quest): void {
  const aside = wave.length > 0 ? clamp((target - 1) * 3, -5, 5) : 0;
  // Across in a few steps, not in one.
  const z = pathZ(x) + aside;
  hero.position.set(x, 0, isAdvancing ? pathZ(x) : hero.position.z + (z - hero.position.z) * 0.06);
  hero.root.rotation.set(0, alongPath(x), 0);
  hero.locomote(isAdvancing ? 0.9 : 0);
}
