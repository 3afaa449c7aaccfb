import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import { clamp } from "../../core/numbers.ts";
import { freePlace } from "./freePlace.ts";
import type {
  MechanicArgs,
  PadMechanic,
  PadQuestion,
  Rules,
  StoryEnding,
  StoryMechanicContext,
} from "./types.ts";

const MOST_INVADERS = 4;
const PADS = 6;
const FULL_SHIELD = 3;
const ZAPS_A_WAVE = 7;
const GROUND = 0.74;
const GONE_S = 0.2;
/** From the top of a parachute down to its middle. */
const CHUTE = 84;
const SUM = /^\d[\d.,]*( ?[+\-−×x*÷/] ?\d[\d.,]*)+\??$/;
/** What stands before a sum and leaves it as it is; after "one less than" it is another one. */
const LEAD_IN = /^(what is|what's|work out|calculate|warm-up:)?$/i;

export interface Invader {
  question: PadQuestion;
  x: number;
  y: number;
  speed: number;
  wobble: number;
  /** When it came, on the clock of the game. */
  since: number;
  /** Seconds since it was hit or has landed. */
  dead: number | null;
}

export interface Defence {
  skyline: boolean;
  invaders: Invader[];
  shield: number;
  clock: number;
  /** Where the last zap went; its life falls from 8. */
  beam: { x: number; y: number; life: number };
  /** Falls from 1 after a pad that nobody asked for. */
  backfire: number;
  zapped: number;
}

/** Whether the label asks all that the question asks: "432?" is not "What is the 4 worth in 432?". */
export function saysAll({ q, full }: PadQuestion): boolean {
  if (full.lettered || /^which/i.test(q)) return false;
  const prompt = full.prompt.replace(/\s+/g, " ").trim();
  return q === prompt || (SUM.test(q) && LEAD_IN.test(prompt.split(q)[0]!.trim()));
}

/** By value where all are numbers. */
function inOrder(values: string[]): string[] {
  const areNumbers = values.every((value) => value.trim() !== "" && !Number.isNaN(Number(value)));
  return values.sort(areNumbers ? (a, b) => Number(a) - Number(b) : undefined);
}

/** Invaders float down with questions; the pad with the answer zaps them. */
export function makeDefend(
  context: StoryMechanicContext,
  { skyline = true }: MechanicArgs,
): Rules<Defence, PadMechanic> {
  const { random = Math.random, particles, camera } = context;
  const state: Defence = {
    skyline,
    invaders: [],
    shield: FULL_SHIELD,
    clock: 0,
    beam: { x: 0, y: 0, life: 0 },
    backfire: 0,
    zapped: 0,
  };
  let wave = 1;
  let nextIn = 0;
  let ending: StoryEnding | null = null;

  const alive = () => state.invaders.filter(({ dead }) => dead === null);
  const lowest = (among: Invader[]) =>
    among.reduce<Invader | null>((low, one) => (low && low.y >= one.y ? low : one), null);

  /** Only what can be read can be answered: the lowest one's question, and of the others what fits on a label. */
  function readable() {
    const front = lowest(alive());
    return alive().filter((one) => one === front || saysAll(one.question));
  }

  function lose(x: number) {
    const { H } = context.size();
    state.shield -= 1;
    arcadeSfx.boom();
    camera.kick(10);
    particles.burst(x, 0.72 * H, "#FF5A6E", 26, 5);
    if (state.shield > 0 || ending) return;
    const body = `Wave ${wave} reached — every zap a checked fact.`;
    ending = { title: `The shield held ${state.zapped}!`, body, emoji: "🛡️" };
  }
  function arrive() {
    const question = context.nextPadQuestion();
    const wobble = random() * 6.3;
    const { W, H, top } = context.size();
    const x = freePlace(Math.min(90, 0.2 * W), W, alive(), random);
    const y = top + CHUTE;
    const seconds = 125 / (4 + wave);
    const speed = (GROUND * H - y) / seconds;
    state.invaders.push({ question, x, y, speed, wobble, since: state.clock, dead: null });
    nextIn = Math.max(1.1, 2.4 - 0.18 * wave);
  }
  function zap(target: Invader) {
    target.dead = 0;
    state.zapped += 1;
    state.beam = { x: target.x, y: target.y, life: 8 };
    arcadeSfx.zap();
    arcadeSfx.hit(state.zapped);
    particles.burst(target.x, target.y, "#FFD879", 24, 5);
    context.onResult(true, target.question.full);
  }

  return {
    state,
    needsPad: true,
    question: () => lowest(alive())?.question.full ?? null,
    sim(dt) {
      if (ending) return;
      const { W, H } = context.size();
      state.clock += dt;
      nextIn -= dt;
      if (nextIn <= 0 && alive().length < MOST_INVADERS) arrive();
      for (const one of state.invaders) {
        if (one.dead !== null) {
          one.dead += dt;
          continue;
        }
        one.y += one.speed * dt;
        one.x = clamp(one.x + 14 * Math.sin(1.4 * state.clock + one.wobble) * dt, 40, W - 40);
        if (one.y < GROUND * H) continue;
        one.dead = 0;
        lose(one.x);
      }
      state.invaders = state.invaders.filter(({ dead }) => dead === null || dead < GONE_S);
      wave = 1 + Math.floor(state.zapped / ZAPS_A_WAVE);
      state.beam.life = Math.max(0, state.beam.life - 30 * dt);
      state.backfire = Math.max(0, state.backfire - 2 * dt);
    },
    padValues() {
      const questions = readable().map(({ question }) => question);
      const values = new Set(questions.map(({ ans }) => ans));
      for (const option of questions.flatMap(({ full }) => full.opts)) {
        if (values.size >= PADS) break;
        values.add(option);
      }
      return inOrder([...values]);
    },
    onPad(value) {
      if (ending) return;
      const front = lowest(alive());
      const target = lowest(readable().filter(({ question }) => question.ans === value));
      if (target) {
        zap(target);
        return;
      }
      arcadeSfx.miss();
      if (!front) return;
      context.onResult(false, front.question.full);
      state.backfire = 1;
      lose(context.size().W / 2);
    },
    hud: () => [
      `wave ${wave}`,
      `zapped ${state.zapped}`,
      `shield ${"🟦".repeat(Math.max(0, state.shield)) || "—"}`,
    ],
    done: () => ending,
  };
}
