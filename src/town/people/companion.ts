import { loadRealManifest, peopleModels, realModelPath } from "../../stage3d/kit/models.ts";
import { HALL, START, type TownContext } from "../context.ts";
import { COMPANIONS, type CompanionId } from "../data/companions.ts";
import { turnOfView } from "../life/camera.ts";
import { EDGE } from "../rules/layout.ts";
import { pushOut } from "../rules/solids.ts";
import { loadTownCharacter } from "./person.ts";
import type { Speaker, Talk } from "./talk.ts";
import { walkAlong } from "./walkAlong.ts";

/** Who of the town's families looks like it, the likeliest first. */
const LOOKALIKES: Partial<Record<CompanionId, readonly string[]>> = {
  grandmother: ["Louise", "Regina", "Jolleen"],
  grandfather: ["Leonard", "Malcolm"],
  teacher: ["Megan", "Sophie"],
  parent: ["Malcolm", "Louise"],
  villager: ["Leonard", "Pete"],
  stranger: ["Jasper", "Pete"],
  friend: ["Remy", "Kaya"],
};

async function modelOf(id: CompanionId): Promise<[model: string, height: number]> {
  const { kind, model, height } = COMPANIONS[id];
  const isGrownUp = kind === "stroll" || kind === "stand";
  if (!isGrownUp || !peopleModels.includes(model)) return [model, height];
  const characters = (await loadRealManifest())?.characters ?? [];
  const found = (LOOKALIKES[id] ?? ["Megan"])
    .map((name) => characters.find((one) => one.name.toLowerCase().includes(name.toLowerCase())))
    .find(Boolean);
  return found ? [realModelPath(found), 1.72] : [model, height];
}

/** A phone below 30 pictures a second does better with one person less. */
const SLOW = 1 / 27;

/** Somebody walks beside the child, and speaks: at once, also while their body is on its way. */
export function bringCompanion(town: TownContext, talk: Talk, id: CompanionId): Speaker {
  const { name, voice, height } = COMPANIONS[id];
  const who: Speaker = { name: town.tell(name), voice, body: null, high: height + 0.5 };
  if (!town.perf.has("noPeople")) town.later.push(() => arrive(town, talk, id, who));
  return who;
}

async function arrive(town: TownContext, talk: Talk, id: CompanionId, who: Speaker) {
  const { kind } = COMPANIONS[id];
  const [model, tall] = await modelOf(id);
  const { ch, baseY } = await loadTownCharacter(town, model, tall);
  if (town.disposed) return;
  who.body = ch;

  const friend = { x: START.x - 1.8, z: START.z + 1, turn: START.turn, speed: 0 };
  ch.put({ ...friend, y: baseY });
  let isComing = false;
  town.calls.companionStep = (seconds) => {
    const { isInside, player, solids } = town;
    // Beside the child as the picture shows it, not before the camera.
    const child = { ...player, turn: turnOfView(town) };
    isComing = walkAlong(friend, child, { kind, isInside, isComing }, seconds);
    const isFloating = kind === "float";
    const walls = isInside ? solids.inside : solids.street;
    pushOut(friend, isFloating ? 0.3 : 0.4, isFloating ? walls.filter((w) => !("r" in w)) : walls);
    pushOut(friend, 0, [{ x: player.x, z: player.z, r: 1 }]);
    const middle = isInside ? HALL : { x: 0, z: 0 };
    const [wide, deep] = isInside ? [8.5, 11.5] : [EDGE + 2.4, EDGE + 2.4];
    friend.x = Math.min(Math.max(friend.x, middle.x - wide), middle.x + wide);
    friend.z = Math.min(Math.max(friend.z, middle.z - deep), middle.z + deep);

    const isStill = isFloating || friend.speed < 0.15;
    if (isStill && (isFloating || talk.isTalking(who)))
      friend.turn = Math.atan2(player.x - friend.x, player.z - friend.z);
    const hover = isFloating ? 1.1 + 0.25 * Math.sin(2.2 * town.seconds) : 0;
    ch.put({ ...friend, y: baseY + hover });
    if (isFloating) ch.root.rotation.z = 0.08 * Math.sin(1.7 * town.seconds);
    else if (!isStill || !talk.isTalking(who)) ch.locomote(friend.speed / 7.5);
    else if (!["talk", "win"].includes(ch.state ?? "")) ch.play("talk");
  };

  let pace = 0;
  if (town.isPhone)
    town.frames.always.push((seconds) => {
      if (town.seconds < 6 || !who.body) return;
      pace = pace ? pace + (Math.min(seconds, 0.2) - pace) * 0.01 : SLOW / 2;
      if (town.seconds < 12 || pace < SLOW) return;
      ch.root.userData.isHidden = true;
      who.body = null;
    });
}
