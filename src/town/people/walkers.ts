import type { Character } from "../../stage3d/kit/characters.ts";
import type { TownContext } from "../context.ts";
import { BLOCK, PITCH } from "../rules/layout.ts";
import { pushOut } from "../rules/solids.ts";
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

interface Stroller {
  who: Speaker;
  body: Character;
  ask(): void;
}

/** Up to three people stroll round the blocks; who meets them may ask the way. */
export async function sendWalkers(town: TownContext, talk: Talk, models: readonly string[]) {
  const { player, calls, random, solids } = town;
  const strollers: Stroller[] = [];
  const steps: ((seconds: number) => void)[] = [];
  const farFrom = ({ root }: Character) =>
    Math.hypot(root.position.x - player.x, root.position.z - player.z);
  const nearest = () =>
    strollers
      .filter(({ body }) => !town.isInside && farFrom(body) < IN_REACH)
      .sort((a, b) => farFrom(a.body) - farFrom(b.body))[0];
  calls.walkersStep = (seconds) => {
    for (const step of steps) step(seconds);
  };
  calls.walkerDirections = () => {
    const near = nearest();
    if (!near || talk.isTalking(near.who)) return false;
    near.ask();
    return true;
  };
  town.hints.push(() => {
    const near = nearest();
    const isFree = near && !talk.isTalking(near.who);
    return isFree ? `${town.hasPad ? "Tap GO" : "Press E"} to ask the way` : null;
  });
  town.statuses.push(() => ({ walkerNear: !!nearest() }));
  if (town.isPhone || town.perf.has("noPeople") || models.length === 0) return;

  for (const [k, middle] of BLOCKS.entries()) {
    const found = await loadTownCharacter(town, models[k % models.length]!, 1.72).catch(() => null);
    if (town.disposed) return;
    if (!found) continue;
    const { ch: body, baseY } = found;
    const who: Speaker = { name: "Somebody", voice: { pitch: 1, rate: 1 }, body, high: 2.1 };
    const corner = (i: number) => {
      const { x, z } = CORNERS[(i + 4) % 4]!;
      return { x: middle.x + x, z: middle.z + z };
    };
    const way = k % 2 ? 1 : -1;
    let side = k;
    const part = 0.2 + 0.6 * random();
    const [from, to] = [corner(side), corner(side + 1)];
    const at = { x: from.x + part * (to.x - from.x), z: from.z + part * (to.z - from.z), turn: 0 };
    const speed = 1.15 + 0.5 * random();
    let [pause, rest] = [0, 0];
    const lookAtChild = () => {
      at.turn = Math.atan2(player.x - at.x, player.z - at.z);
    };

    steps.push((seconds) => {
      rest -= seconds;
      const far = town.isInside ? Number.POSITIVE_INFINITY : farFrom(body);
      if (far < 2.2 && rest <= 0 && pause <= 0) [pause, rest] = [3.5, 14];
      if (pause > 0) {
        pause -= seconds;
        if (far < 6) lookAtChild();
        if (!talk.isTalking(who)) body.locomote(0);
      } else {
        const target = corner(way > 0 ? side + 1 : side);
        const [dx, dz] = [target.x - at.x, target.z - at.z];
        const left = Math.hypot(dx, dz);
        if (left < 0.6) side = (side + way + 4) % 4;
        else {
          at.x += (dx / left) * speed * seconds;
          at.z += (dz / left) * speed * seconds;
          at.turn = Math.atan2(dx, dz);
        }
        body.locomote(speed / 7.5);
      }
      if (!town.isInside) {
        pushOut(at, 0.35, solids.street);
        pushOut(at, 0, [{ x: player.x, z: player.z, r: 1 }]);
      }
      body.put({ ...at, y: baseY });
    });
    strollers.push({
      ...{ who, body },
      ask() {
        who.voice.pitch = 0.9 + 0.3 * random();
        [pause, rest] = [Math.max(pause, 6.5), 30];
        lookAtChild();
        talk.say(who, tellTheWay(town), 6);
        body.play("talk");
      },
    });
  }
}
