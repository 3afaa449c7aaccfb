import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import { type Choice, type Game, isThinking, type Mechanic } from "../../arcade/kit/play.ts";
import { lineUp } from "../../arcade/kit/rows.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { type Spot, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { pushApart } from "./apart.ts";
import { answersFor, knockOut, POWER, placesIn, touchNothing } from "./choosing.ts";
import { type Drifter, partWays, turnBack } from "./drifting.ts";

export interface Puck extends Choice, Drifter {
  /** How it turns at the highest stages, in radians a second. */
  curve: number;
  gone: boolean;
  /** Seconds since it was frozen; null for one that skates. */
  frozen: number | null;
}

export interface FreezeScene {
  pucks: Puck[];
  beam: (Spot & { t: number }) | null;
  kick: number;
}

type FreezeGame = Game<FreezeScene>;

export const RINK = { x: 22, y: 66, w: 436, h: 214 };
export const GUN = { x: 240, y: 296 };
export const LABEL: LabelBox = { ...ANSWER_BOX, most: 108 };
/** How many points its picture rises above a puck's word. */
const PICTURE = 26;
const FROZEN = 0.3;
const ICE = ["#bae6fd", "#e0f2fe", "#ffffff"];
const SPLINTERS = ["#93c5fd", "#dbeafe", "#ffffff"];

const paceOf = ({ tier, speed }: FreezeGame) => (46 + 9 * tier) * speed;
const isLoose = ({ gone, frozen }: Puck) => !gone && frozen === null;

function skate(game: FreezeGame, puck: Puck, dt: number): void {
  const { stage } = game;
  const pace = Math.hypot(puck.vx, puck.vy);
  const faster = stage >= 2 && pace < 2.4 * paceOf(game) ? 1 + 0.06 * dt : 1;
  const turn = stage >= 4 ? puck.curve * dt : 0;
  const way = Math.atan2(puck.vy, puck.vx) + turn;
  puck.vx = pace * faster * Math.cos(way);
  puck.vy = pace * faster * Math.sin(way);
  puck.x += puck.vx * dt;
  puck.y += puck.vy * dt;
}

function shatter(game: FreezeGame, puck: Puck): void {
  puck.gone = true;
  game.parts.burst(puck.x, puck.y, SPLINTERS, 14);
  game.parts.emoji(puck.x, puck.y - 10, "🧊", 2);
  knockOut(game, puck);
}

/** Answers skate about a rink: the right one freezes, wrong ones shatter. */
export const freeze: Mechanic<FreezeScene> = {
  ...POWER,
  waits: true,
  pause: 0.7,

  start: () => ({ pucks: [], beam: null, kick: 0 }),

  deal(game) {
    const { scene } = game;
    scene.pucks = answersFor(game).map((choice, k) => {
      const way = randRange(0, 2 * Math.PI);
      return {
        ...choice,
        x: 0,
        y: 0,
        room: { w: 0, h: 0 },
        vx: paceOf(game) * Math.cos(way),
        vy: paceOf(game) * Math.sin(way),
        curve: randRange(0.45, 0.85) * (k % 2 === 0 ? -1 : 1),
        gone: false,
        frozen: null,
      };
    });
  },

  arrange(game) {
    const { pucks } = game.scene;
    for (const puck of pucks) {
      const { w, h } = labelRoom(puck.o, LABEL);
      puck.room = { w: w + 4, h: h + unitsDown(4) };
    }
    if (!isThinking(game)) return;
    const step = 328 / Math.max(1, placesIn(game) - 1);
    const wanted = pucks.map((_, k) => ({ x: 76 + step * k, y: 128 + 24 * (k % 2) }));
    const rooms = pucks.map(({ room }) => room);
    const sides = { from: RINK.x, to: RINK.x + RINK.w };
    const places = lineUp(wanted, rooms, { ...sides, clear: PICTURE });
    pucks.forEach((puck, k) => void Object.assign(puck, places[k]));
  },

  move({ scene }, dt) {
    scene.kick = decay(scene.kick, dt, 6);
    if (scene.beam) scene.beam.t -= dt;
    if (scene.beam && scene.beam.t <= 0) scene.beam = null;
  },

  step(game, dt) {
    const { pucks } = game.scene;
    const frozen = pucks.find((puck) => puck.frozen !== null);
    if (frozen) {
      frozen.frozen! += dt;
      if (game.open && frozen.frozen! >= FROZEN) return knockOut(game, frozen);
    }
    if (isThinking(game)) return;
    const loose = pucks.filter(isLoose);
    for (const puck of loose) skate(game, puck, dt);
    pushApart(loose, partWays);
    for (const puck of loose) turnBack(puck, RINK);
  },

  tap(game, x, y) {
    const { scene, parts } = game;
    if (scene.pucks.some((puck) => puck.frozen !== null)) return;
    scene.kick = 1;
    const targets = scene.pucks.filter(isLoose).map((puck) => ({ ...puck, label: puck, puck }));
    const hit = touched(targets, { x, y }, { reach: 38, box: LABEL })?.puck;
    scene.beam = { x: hit?.x ?? x, y: hit?.y ?? y, t: 0.25 };
    if (!hit) return touchNothing(game, x, y);
    if (!hit.correct) return shatter(game, hit);
    hit.frozen = 0;
    game.freeze = 0.1;
    sfx.ice();
    parts.burst(hit.x, hit.y, ICE, 12);
    parts.emoji(hit.x, hit.y - 14, game.theme.thrown ?? "❄️", 3);
  },
};
