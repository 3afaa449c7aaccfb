import { ANSWER_BOX, fitLabel, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange, triangleWave } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, type Mechanic, waitFor } from "../../arcade/kit/play.ts";
import { inside } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { lerp } from "../../core/numbers.ts";
import { shuffled } from "../../core/random.ts";
import { answersFor, knockOut, POWER, placesIn } from "./choosing.ts";
import { AFTER_HIT, floorsFor } from "./shots.ts";

/** It lies on the ground at `x`; `y` is where its sign hangs. */
export interface Pad extends Choice, Spot {
  slot: number;
  /** How wide its sign is. */
  w: number;
}

interface Goo extends Spot {
  vx: number;
  vy: number;
}

export interface LobScene {
  pads: Pad[];
  slots: Spot[];
  phase: number;
  goo: Goo | null;
  /** The pad that was touched before the mark is there. */
  meant: Pad | null;
  /** Goo on the ground, and for how long it has been there. */
  splats: { x: number; t: number }[];
  kick: number;
}

type LobGame = Game<LobScene>;

export const GROUND = 290;
export const LAUNCHER = { x: 40, y: 280 };
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 30, most: 104 };
export const STAYS = 1.6;
const [FIRST, LAST] = [130, 400];
const [NEAREST, FARTHEST] = [106, 424];
const REACH = 42;
const GRAVITY = 1100;
/** The mark runs along the ground so fast at the most, in units a second: goo must land where a child wants it. */
const FASTEST = 400;
const GREENS = ["#84cc16", "#bef264", "#4d7c0f"];
const drops = ({ theme }: LobGame) => (theme.thrown ? theme.burst : GREENS);

/** Where goo would land now. */
export const landsAt = ({ phase }: LobScene) => lerp(NEAREST, FARTHEST, triangleWave(phase));

export function lobTo(x: number): Goo & { time: number } {
  const time = 0.88 + (0.14 * (x - NEAREST)) / (FARTHEST - NEAREST);
  const from = { x: LAUNCHER.x, y: LAUNCHER.y - unitsDown(30) };
  return {
    ...from,
    vx: (x - from.x) / time,
    vy: (GROUND - from.y) / time - (GRAVITY / 2) * time,
    time,
  };
}

/** Where goo is that has flown for `t` seconds. */
export const gooAfter = ({ x, y, vx, vy }: Goo, t: number): Spot => ({
  x: x + vx * t,
  y: y + vy * t + (GRAVITY / 2) * t * t,
});

export function padAt({ pads }: LobScene, x: number): Pad | undefined {
  const near = pads.filter((pad) => Math.abs(pad.x - x) <= REACH);
  return near.toSorted((one, other) => Math.abs(one.x - x) - Math.abs(other.x - x))[0];
}

/** Whether goo that is thrown now lands well on a pad. */
const isMarked = (scene: LobScene, pad: Pad) => Math.abs(pad.x - landsAt(scene)) < REACH / 2;

function land(game: LobGame, x: number): void {
  const { scene, parts, stage } = game;
  scene.goo = null;
  scene.splats.push({ x, t: 0 });
  parts.burst(x, GROUND - 6, drops(game), 12);
  sfx.splash();
  const pad = padAt(scene, x);
  if (pad) {
    if (pad.correct) parts.emoji(x, GROUND - 24, "⭐", 3);
    knockOut(game, pad);
    if (pad.correct) return;
  } else {
    sfx.drop();
    parts.emoji(x, GROUND - 10, "💨", 2);
  }
  if (stage < 4) return;
  sfx.tick();
  const slots = shuffled(scene.slots.map((_, slot) => slot));
  scene.pads.forEach((one, k) => {
    one.slot = slots[k]!;
  });
}

function throwGoo(game: LobGame): void {
  const { scene, parts } = game;
  const { time: _, ...goo } = lobTo(landsAt(scene));
  scene.goo = goo;
  scene.meant = null;
  scene.kick = 1;
  parts.burst(goo.x, goo.y, drops(game), 6);
  sfx.whoosh();
}

/** A mark runs to and fro over pads with answers; goo flies to where it is at the tap. */
export const lob: Mechanic<LobScene> = {
  ...POWER,
  waits: true,
  pause: AFTER_HIT,

  start: () => ({
    pads: [],
    slots: [],
    phase: randRange(0, 1),
    goo: null,
    meant: null,
    splats: [],
    kick: 0,
  }),

  deal(game) {
    const { scene } = game;
    scene.goo = null;
    scene.meant = null;
    scene.pads = answersFor(game).map((choice, slot) => ({ ...choice, slot, x: 0, y: 0, w: 0 }));
  },

  arrange(game) {
    const { scene } = game;
    const count = placesIn(game);
    // They may change places, so each has room for the longest.
    const widest = Math.max(...scene.pads.map(({ o }) => labelRoom(o, LABEL).w));
    const highest = Math.max(...scene.pads.map(({ o }) => fitLabel(String(o), LABEL).h));
    const xs = Array.from(
      { length: count },
      (_, k) => FIRST + ((LAST - FIRST) * k) / Math.max(1, count - 1),
    );
    const floors = floorsFor(
      xs.map((x) => inside(x, widest)),
      xs.map(() => widest),
    );
    scene.slots = xs.map((x, k) => {
      return { x, y: GROUND - unitsDown(56 + highest / 2 + floors[k]! * (highest + 8)) };
    });
    for (const pad of scene.pads) {
      pad.w = labelRoom(pad.o, LABEL).w;
      Object.assign(pad, scene.slots[pad.slot]);
    }
  },

  move({ scene }, dt) {
    scene.kick = decay(scene.kick, dt, 4);
    for (const splat of scene.splats) splat.t += dt;
    scene.splats = scene.splats.filter(({ t }) => t < STAYS);
  },

  step(game, dt) {
    const { scene, tier, speed, stage, parts } = game;
    const pace = (0.32 + 0.045 * tier) * speed * (stage >= 2 ? 1.55 : 1);
    scene.phase += Math.min(pace, FASTEST / (2 * (FARTHEST - NEAREST))) * dt;
    const ease = Math.min(1, 5 * dt);
    for (const pad of scene.pads) {
      const slot = scene.slots[pad.slot]!;
      pad.x = lerp(pad.x, slot.x, ease);
      pad.y = lerp(pad.y, slot.y, ease);
    }
    if (scene.meant && isMarked(scene, scene.meant)) throwGoo(game);
    const { goo } = scene;
    if (!goo) return;
    Object.assign(goo, gooAfter(goo, dt));
    goo.vy += GRAVITY * dt;
    if (Math.random() < 24 * dt) parts.burst(goo.x, goo.y, drops(game), 1);
    if (goo.vy > 0 && goo.y >= GROUND) land(game, goo.x);
  },

  tap(game, x, y) {
    const { scene } = game;
    if (scene.goo || scene.meant) return;
    const signs = scene.pads.map((pad) => {
      return { x: pad.x, y: GROUND, o: pad.o, label: { x: inside(pad.x, pad.w), y: pad.y }, pad };
    });
    const pad = touched(signs, { x, y }, { reach: 26, box: LABEL })?.pad;
    if (!pad || isMarked(scene, pad)) return throwGoo(game);
    scene.meant = pad;
    waitFor(game, { x, y });
  },
};
