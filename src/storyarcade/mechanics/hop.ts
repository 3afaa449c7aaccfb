import type { ArcadeQuestion } from "../../arcade/feed/arcadeQuestion.ts";
import { besideAll } from "../../core/access/vainTaps.ts";
import { makeSpring, type Spring } from "../../core/canvas/spring.ts";
import { arcadeSfx } from "../../core/media/arcadeSfx.ts";
import { lerp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import type {
  MechanicArgs,
  Rules,
  StoryEnding,
  StoryMechanicContext,
  TapMechanic,
} from "./types.ts";

/** Where pads float, as shares of the width: a phone may be turned. */
const PADS = [0.4, 0.62, 0.84];
const REACH = 52;
const JUMPS_PER_S = 1.9;
const MOST_SPLASHES = 3;
/** Seconds in which new pads drift in. Nobody jumps on what they have not seen. */
const DRIFT_S = 0.5;

export interface HopPad {
  value: string;
  isRight: boolean;
  slot: number;
  dip: Spring;
  /** Somebody has found out that it does not hold. */
  isWet: boolean;
}

export interface Hop {
  padKind: "lily" | "ice";
  steps: number;
  pads: HopPad[];
  /** The pad that the hero stands on; null at the start of each row. */
  at: HopPad | null;
  jump: { to: HopPad; part: number } | null;
  /** From 1 to 0 while new pads come, and what the hero stands on drifts back to the start. */
  drift: number;
  /** Where the hero landed before the drift. */
  landed: HopPad | null;
  gait: number;
  crossed: number;
  splashes: number;
  /** From the keyboard. */
  chosen: HopPad | null;
  isTouched: boolean;
}

/** Side by side on a wide picture; on a narrow one they would lie on each other, so they go down in steps. */
export function padPlace(slot: number, W: number, H: number): [x: number, y: number] {
  const x = PADS[slot]! * W;
  if (W >= 560) return [x, 0.64 * H + 24 * (slot % 2)];
  return [Math.min(x, W - 50), [0.5, 0.66, 0.84][slot]! * H];
}

export function homePlace(W: number, H: number): [x: number, y: number] {
  return [Math.max(60, 0.12 * W), (W >= 560 ? 0.64 : 0.8) * H];
}

let handOn = { W: 0, H: 0, place: { x: 0, y: 0 } };

/** Where a hand shows what to do, beside all pads. To look for it on every frame would cost too much. */
export function handPlace(W: number, H: number) {
  if (handOn.W === W && handOn.H === H) return handOn.place;
  const pads = PADS.map((_, slot) => {
    const [x, y] = padPlace(slot, W, H);
    return { left: x - 48, right: x + 48, top: y - 20, bottom: y + 20 };
  });
  handOn = { W, H, place: besideAll(pads, { width: W, height: H }) };
  return handOn.place;
}

/** A pad for the right answer and for some of the others, each in a place of its own. */
function padsFor({ opts, ans }: ArcadeQuestion, random: () => number): HopPad[] {
  const others = opts.filter((option) => option !== ans);
  // Of A to D any may be missing, or D would always be the answer.
  const wrong = shuffled(others, random).slice(0, PADS.length - 1);
  const shown = opts.filter((option) => option === ans || wrong.includes(option));
  const slots = shuffled([0, 1, 2], random);
  return shown.map((value, i) => ({
    value,
    isRight: value === ans,
    slot: slots[i]!,
    dip: makeSpring(0, 140, 10),
    isWet: false,
  }));
}

/** The hero jumps from pad to pad; only the right answer holds. */
export function makeHop(
  context: StoryMechanicContext,
  args: MechanicArgs,
): Rules<Hop, TapMechanic> {
  const { padKind = "lily", steps = 5 } = args;
  const { particles, story, random = Math.random } = context;
  let question = context.nextQuestion();
  let ending: StoryEnding | null = null;
  const hop: Hop = {
    padKind,
    steps,
    pads: [],
    at: null,
    jump: null,
    drift: 0,
    landed: null,
    gait: 0,
    crossed: 0,
    splashes: 0,
    chosen: null,
    isTouched: false,
  };
  layPads();

  function layPads() {
    hop.pads = padsFor(question, random);
    hop.at = null;
    hop.chosen = null;
  }

  function jumpTo(pad: HopPad | null) {
    if (!pad || pad === hop.at || ending || hop.jump || hop.drift > 0) return;
    hop.jump = { to: pad, part: 0 };
    hop.isTouched = true;
    context.onTouched(pad.value);
    arcadeSfx.boing();
  }

  function land(pad: HopPad) {
    const { W, H } = context.size();
    const [x, y] = padPlace(pad.slot, W, H);
    context.onResult(pad.isRight, question);
    hop.jump = null;
    hop.at = pad;
    pad.dip.v += pad.isRight ? 6 : 14;
    arcadeSfx.splash();
    if (!pad.isRight) {
      arcadeSfx.miss();
      particles.burst(x, y, "#9AD8F0", 18, 4);
      pad.isWet = true;
      hop.splashes += 1;
      if (hop.splashes < MOST_SPLASHES) return;
      const body = `${hop.crossed} dry ${hop.crossed === 1 ? "landing" : "landings"}, three wet ones.`;
      ending = { title: "Splash!", body, emoji: "💦" };
      return;
    }
    hop.crossed += 1;
    arcadeSfx.hit(hop.crossed);
    particles.burst(x, y, "#BFF3DC", 16, 3.2);
    if (hop.crossed >= steps) {
      const body = `${hop.crossed} sure-footed answers across.`;
      ending = { title: story.win, body, emoji: "🏝️" };
      arcadeSfx.fanfare();
      return;
    }
    hop.landed = pad;
    hop.drift = 1;
    question = context.nextQuestion();
    layPads();
  }

  return {
    state: hop,
    tapPads: true,
    question: () => question,
    offered: () => hop.pads.map(({ value }) => value),
    sim(dt) {
      hop.gait += 2.2 * dt;
      hop.drift = Math.max(0, hop.drift - dt / DRIFT_S);
      for (const pad of hop.pads) pad.dip.step(dt);
      if (!hop.jump) return;
      hop.jump.part += JUMPS_PER_S * dt;
      if (hop.jump.part >= 1) land(hop.jump.to);
    },
    places() {
      const { W, H } = context.size();
      if (ending || hop.jump || hop.drift > 0) return [];
      return hop.pads.filter((pad) => pad !== hop.at).map(({ slot }) => padPlace(slot, W, H));
    },
    onTap(x, y) {
      hop.isTouched = true;
      const { W, H } = context.size();
      let nearest = REACH;
      let target: HopPad | null = null;
      for (const pad of hop.pads) {
        const [padX, padY] = padPlace(pad.slot, W, H);
        const far = Math.hypot(padX - x, padY - y);
        if (far > nearest) continue;
        nearest = far;
        target = pad;
      }
      jumpTo(target);
      return target !== null || hop.jump !== null || hop.drift > 0;
    },
    choose(step) {
      const pads = hop.pads.filter((pad) => pad !== hop.at).sort((a, b) => a.slot - b.slot);
      const place = hop.chosen ? pads.indexOf(hop.chosen) + step : step > 0 ? 0 : -1;
      hop.chosen = pads.at(place % pads.length) ?? null;
    },
    act: () => jumpTo(hop.chosen),
    hud: () => [
      `crossing ${hop.crossed}/${steps}`,
      `right ${hop.crossed}`,
      `splashes ${hop.splashes}/${MOST_SPLASHES}`,
    ],
    done: () => ending,
  };
}

/** Where the hero is between two places, and how high over them. */
export function heroPlace(hop: Hop, W: number, H: number): [x: number, y: number, lift: number] {
  const home = homePlace(W, H);
  const from = hop.at ? padPlace(hop.at.slot, W, H) : home;
  if (hop.jump) {
    const to = padPlace(hop.jump.to.slot, W, H);
    const part = Math.min(1, hop.jump.part);
    return [lerp(from[0], to[0], part), lerp(from[1], to[1], part), 96 * Math.sin(Math.PI * part)];
  }
  if (hop.drift > 0 && hop.landed) {
    const back = padPlace(hop.landed.slot, W, H);
    const part = hop.drift * hop.drift * (3 - 2 * hop.drift);
    return [lerp(home[0], back[0], part), lerp(home[1], back[1], part), 0];
  }
  return [from[0], from[1], 0];
}
