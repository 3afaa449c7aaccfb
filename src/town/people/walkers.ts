import type { PeopleCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import { BLOCK, PITCH } from "../rules/layout.ts";
import { keepApart, pushOut, type Spot } from "../rules/solids.ts";
import { tellTheWay } from "./directions.ts";
import { loadTownCharacter } from "./person.ts";
import type { Speaker, Talk } from "./talk.ts";

const BLOCKS = [
  { x: PITCH, z: -PITCH },
  { x: -PITCH, z: PITCH },
  { x: 0, z: -PITCH },
];
/** On the pavement. */
const AROUND = BLOCK + 2.2;
const CORNERS = [
  { x: -AROUND, z: -AROUND },
  { x: AROUND, z: -AROUND },
  { x: AROUND, z: AROUND },
  { x: -AROUND, z: AROUND },
];
const IN_REACH = 2.4;

/** Somebody who strolls round a block. */
interface TownWalker {
  who: Speaker;
  at: Required<Spot>;
  baseY: number;
  /** The corners of the way, the side that they are on, and which way round. */
  loop: Spot[];
  seg: number;
  dir: 1 | -1;
  speed: number;
  /** Seconds until they go on, and until they stop for the child again. */
  pause: number;
  cooldown: number;
}

const farFrom = ({ at }: TownWalker, { x, z }: Spot) => Math.hypot(at.x - x, at.z - z);
const corner = ({ loop }: TownWalker, i: number) => loop[(i + 4) % 4]!;

function lookAt({ at }: TownWalker, { x, z }: Spot) {
  at.turn = Math.atan2(x - at.x, z - at.z);
}

/** Up to three people stroll round the blocks; who meets them may ask the way. */
export function sendWalkers(town: TownContext, talk: Talk, modelsOf: () => string[]) {
  const walkers: TownWalker[] = [];
  const nearestWalker = (): TownWalker | null => {
    const near = walkers.filter((one) => !town.isInside && farFrom(one, town.player) < IN_REACH);
    return near.sort((a, b) => farFrom(a, town.player) - farFrom(b, town.player))[0] ?? null;
  };
  const isFree = (one: TownWalker | null) => !!one && !talk.isTalking(one.who);
  town.hints.push(() =>
    isFree(nearestWalker()) ? `${town.hasPad ? "Tap GO" : "Press E"} to ask the way` : null,
  );
  town.steps.always.push((seconds) => {
    for (const one of walkers) stroll(town, talk, one, seconds);
  });
  if (!town.isPhone && !town.perf.has("noPeople"))
    town.later.push(() => bring(town, modelsOf(), walkers));

  const walkerDirections: PeopleCalls["walkerDirections"] = () => {
    const near = nearestWalker();
    if (!near || !isFree(near)) return false;
    near.who.voice.pitch = 0.9 + 0.3 * town.townRandom();
    Object.assign(near, { pause: Math.max(near.pause, 6.5), cooldown: 30 });
    lookAt(near, town.player);
    talk.say(near.who, tellTheWay(town), 6);
    near.who.body?.play("talk");
    return true;
  };
  return { walkers, nearestWalker, walkerDirections };
}

async function bring(town: TownContext, models: string[], walkers: TownWalker[]) {
  for (const [k, middle] of BLOCKS.entries()) {
    if (models.length === 0) return;
    const model = models[k % models.length]!;
    const found = await loadTownCharacter(town, model, 1.72, { isExtra: true }).catch(() => null);
    if (town.disposed) return;
    if (!found) continue;
    const loop = CORNERS.map(({ x, z }) => ({ x: middle.x + x, z: middle.z + z }));
    const part = 0.2 + 0.6 * town.townRandom();
    const [from, to] = [loop[k % 4]!, loop[(k + 1) % 4]!];
    walkers.push({
      who: { name: "Somebody", voice: { pitch: 1, rate: 1 }, body: found.ch, high: 2.1 },
      at: { x: from.x + part * (to.x - from.x), z: from.z + part * (to.z - from.z), turn: 0 },
      baseY: found.baseY,
      loop,
      seg: k % 4,
      dir: k % 2 ? 1 : -1,
      speed: 1.15 + 0.5 * town.townRandom(),
      pause: 0,
      cooldown: 0,
    });
  }
}

function stroll(town: TownContext, talk: Talk, one: TownWalker, seconds: number) {
  const { player, isInside, solids } = town;
  const { at, who, baseY } = one;
  one.cooldown -= seconds;
  const far = isInside ? Number.POSITIVE_INFINITY : farFrom(one, player);
  if (far < 2.2 && one.cooldown <= 0 && one.pause <= 0)
    Object.assign(one, { pause: 3.5, cooldown: 14 });
  if (one.pause > 0) {
    one.pause -= seconds;
    if (far < 6) lookAt(one, player);
    if (!talk.isTalking(who)) who.body?.locomote(0);
  } else goOn(one, seconds);
  if (!isInside) {
    pushOut(at, 0.35, solids.street);
    keepApart(player, at, 1);
  }
  who.body?.put({ ...at, y: baseY });
}

/** Along the pavement, and round the corner. */
function goOn(one: TownWalker, seconds: number) {
  const { at, seg, dir, speed, who } = one;
  const target = corner(one, dir > 0 ? seg + 1 : seg);
  const left = farFrom(one, target);
  if (left < 0.6) one.seg = (seg + dir + 4) % 4;
  else {
    lookAt(one, target);
    at.x += ((target.x - at.x) / left) * speed * seconds;
    at.z += ((target.z - at.z) / left) * speed * seconds;
  }
  who.body?.locomote(speed / 7.5);
}
