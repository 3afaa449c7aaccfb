import { ANSWER_BOX, type LabelBox, labelRoom } from "../../arcade/kit/fitLabel.ts";
import { decay, randRange } from "../../arcade/kit/motion.ts";
import {
  type Choice,
  type Game,
  HASTE,
  isThinking,
  type Mechanic,
  waitFor,
} from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";
import { pointsAcross, type Spot, shown, unitsAcross, unitsDown } from "../../arcade/kit/shape.ts";
import { touched } from "../../arcade/kit/touched.ts";
import { clamp } from "../../core/numbers.ts";
import { answersFor, POWER, placesIn, spoil } from "./choosing.ts";
import { AFTER_HIT } from "./shots.ts";

export interface Pod extends Choice {
  /** Its place on the wheel. */
  angle: number;
  /** The paint on it, and how far that has run down. */
  paint: string | null;
  drip: number;
}

interface Blob extends Spot {
  colour: string;
}

export interface SplatScene {
  pods: Pod[];
  angle: number;
  way: -1 | 1;
  /** So much farther it turns, in radians, before it goes the other way. */
  turnsAfter: number;
  /** Half of the wheel's width and of its height, in points. */
  rim: { w: number; h: number };
  hub: Spot;
  blobs: Blob[];
  /** The pod that was touched before it is at the mark; until the paint is there. */
  meant: Pod | null;
  cool: number;
  shots: number;
}

type SplatGame = Game<SplatScene>;

export const PAINTER = { x: 424, y: 280 };
export const LABEL: LabelBox = { ...ANSWER_BOX, h: 30, most: 104 };
export const COOL = 0.32;
const FLIES = 680;
/** A pod's radius in points. */
export const POD = 29;
const ROUND = 2 * Math.PI;

/** More than a whole round, or a child would wait long for an answer that never comes by. */
const untilTurn = () => randRange(1.05, 1.5) * ROUND;

export const muzzle = (): Spot => ({ x: PAINTER.x, y: PAINTER.y - unitsDown(24) });

/** The rightmost point of the wheel, where paint lands. */
export const aimOf = ({ hub, rim }: SplatScene): Spot => ({
  x: hub.x + unitsAcross(rim.w),
  y: hub.y,
});

/** How far a pod still is from there, in radians to either side. */
const awayOf = (angle: number) => Math.abs(Math.atan2(Math.sin(angle), Math.cos(angle)));

/** The pod that paint would hit now, or once the wheel has turned by so much more. */
export function podAtAim({ pods, angle }: SplatScene, places: number, ahead = 0): Pod | undefined {
  return pods.find(
    (pod) => !pod.paint && awayOf(angle + pod.angle + ahead) < (0.8 * Math.PI) / places,
  );
}

export const turns = ({ tier, speed, stage, scene }: SplatGame) =>
  scene.way * (0.55 + 0.07 * tier) * speed * (stage >= 2 ? 1.35 : 1) * (scene.meant ? HASTE : 1);

/** The pod that paint would hit well which is fired now. */
export function podInReach(game: SplatGame): Pod | undefined {
  const { scene } = game;
  const [from, to] = [muzzle(), aimOf(scene)];
  const seconds = Math.hypot(to.x - from.x, to.y - from.y) / FLIES;
  return podAtAim(scene, 2 * placesIn(game), seconds * turns(game));
}

/** Where a pod is seen, in points from the hub. */
export function podAt({ rim, angle }: SplatScene, pod: Pod): Spot {
  const at = angle + pod.angle;
  return { x: rim.w * Math.cos(at), y: rim.h * Math.sin(at) };
}

/** The next blob's colour: every one has another. */
export const paintOf = ({ theme, scene }: SplatGame) =>
  theme.burst[scene.shots % theme.burst.length]!;

function hit(game: SplatGame, { colour }: Blob): void {
  const { scene, parts, theme } = game;
  const at = aimOf(scene);
  const pod = podAtAim(scene, placesIn(game));
  scene.meant = null;
  if (!pod) {
    sfx.drop();
    parts.emoji(at.x, at.y, "💨", 2);
    return;
  }
  pod.paint = colour;
  sfx.splash();
  parts.burst(at.x, at.y, [colour, theme.accent, ...theme.burst], 14);
  if (pod.correct) {
    const isClean = game.wrongs === 0;
    parts.emoji(at.x, at.y - 14, isClean ? "⭐" : "💨", 3);
  }
  spoil(game, pod);
}

function fire(game: SplatGame): void {
  const { scene } = game;
  scene.cool = COOL;
  scene.blobs.push({ ...muzzle(), colour: paintOf(game) });
  scene.shots += 1;
  sfx.whoosh();
}

/** Answers go round on a wheel; paint hits the one that passes the mark. */
export const splat: Mechanic<SplatScene> = {
  ...POWER,
  waits: true,
  pause: AFTER_HIT,

  start: () => ({
    pods: [],
    angle: randRange(0, ROUND),
    way: 1,
    turnsAfter: untilTurn(),
    rim: { w: 90, h: 90 },
    hub: { x: 192, y: 176 },
    blobs: [],
    meant: null,
    cool: 0,
    shots: 0,
  }),

  deal(game) {
    const { scene } = game;
    scene.blobs = [];
    scene.meant = null;
    scene.pods = answersFor(game).map((choice, k) => ({
      ...choice,
      angle: (ROUND * k) / placesIn(game),
      paint: null,
      drip: 0,
    }));
  },

  arrange({ scene }) {
    const words = scene.pods.map(({ o }) => pointsAcross(labelRoom(o, LABEL).w));
    const widest = Math.max(2 * POD, ...words);
    const h = Math.min(0.31 * shown.w, 0.29 * shown.h);
    // Wide answers need a wide wheel, or they would touch on their way past each other.
    const w = clamp(0.84 * widest, h, shown.w / 2 - widest / 2 - 6);
    scene.rim = { w, h };
    scene.hub.x = Math.max(192, unitsAcross(w + widest / 2 + 6));
  },

  move({ scene }, dt) {
    scene.cool = decay(scene.cool, dt, 1);
    for (const pod of scene.pods) if (pod.paint) pod.drip = Math.min(1, pod.drip + 1.6 * dt);
  },

  step(game, dt) {
    const { scene, stage, parts } = game;
    scene.angle += turns(game) * dt;
    const { meant, blobs } = scene;
    if (meant && blobs.length === 0 && meant === podInReach(game)) fire(game);
    if (stage >= 4 && !isThinking(game) && !meant) {
      scene.turnsAfter -= Math.abs(turns(game)) * dt;
      if (scene.turnsAfter <= 0) {
        scene.way = scene.way === 1 ? -1 : 1;
        scene.turnsAfter = untilTurn();
        sfx.tick();
        parts.emoji(scene.hub.x, scene.hub.y, "🔄", 1);
      }
    }
    const at = aimOf(scene);
    const landed = scene.blobs.filter((blob) => {
      const away = Math.hypot(at.x - blob.x, at.y - blob.y);
      if (away <= Math.max(14, FLIES * dt)) return true;
      blob.x += ((at.x - blob.x) / away) * FLIES * dt;
      blob.y += ((at.y - blob.y) / away) * FLIES * dt;
      return false;
    });
    scene.blobs = scene.blobs.filter((blob) => !landed.includes(blob));
    for (const blob of landed) if (game.open) hit(game, blob);
  },

  tap(game, x, y) {
    const { scene } = game;
    if (scene.cool > 0 || scene.meant) return;
    const pods = scene.pods
      .filter((pod) => !pod.paint)
      .map((pod) => {
        const { x: dx, y: dy } = podAt(scene, pod);
        const at = { x: scene.hub.x + unitsAcross(dx), y: scene.hub.y + unitsDown(dy) };
        return { ...at, o: pod.o, label: at, pod };
      });
    const pod = touched(pods, { x, y }, { reach: 30, box: LABEL })?.pod;
    if (!pod || pod === podInReach(game)) return fire(game);
    scene.meant = pod;
    waitFor(game, { x, y });
  },
};
