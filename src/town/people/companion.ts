import type { Character } from "../../stage3d/kit/characters.ts";
import { peopleModels } from "../../stage3d/kit/models.ts";
import { START, type TownContext } from "../context.ts";
import { COMPANIONS, type CompanionId, type TownCompanion } from "../data/companions.ts";
import { turnOfView } from "../life/camera.ts";
import { clampToArea } from "../rules/areas.ts";
import { keepApart, pushOut } from "../rules/solids.ts";
import type { Walker } from "../rules/walk.ts";
import { loadTownCharacter } from "./person.ts";
import { findRealCharacter } from "./roster.ts";
import type { Speaker, Talk } from "./talk.ts";
import { walkAlong } from "./walkAlong.ts";

/** Who of the town's families looks like it, the likeliest first. */
const COMPANION_LOOKALIKES: Partial<Record<CompanionId, readonly string[]>> = {
  grandmother: ["Louise", "Regina", "Jolleen"],
  grandfather: ["Leonard", "Malcolm"],
  teacher: ["Megan", "Sophie"],
  parent: ["Malcolm", "Louise"],
  villager: ["Leonard", "Pete"],
  stranger: ["Jasper", "Pete"],
  friend: ["Remy", "Kaya"],
};

function modelOf({ manifest }: TownContext, id: CompanionId): [model: string, height: number] {
  const { kind, model, height } = COMPANIONS[id];
  const isGrownUp = kind === "stroll" || kind === "stand";
  if (!isGrownUp || !peopleModels.includes(model)) return [model, height];
  const found = findRealCharacter(manifest, ...(COMPANION_LOOKALIKES[id] ?? ["Megan"]));
  return found ? [found, 1.72] : [model, height];
}

export interface CompanionState {
  spec: TownCompanion;
  who: Speaker;
  at: Walker;
  /** On the way to the child: who has set off comes the whole way. */
  isComing: boolean;
}

/** Somebody walks beside the child, and speaks: at once, also while their body is on its way. */
export function bringCompanion(town: TownContext, talk: Talk, id: CompanionId): CompanionState {
  const spec = COMPANIONS[id];
  const { name, voice, height } = spec;
  const friend: CompanionState = {
    spec,
    who: { name: town.tell(name), voice, body: null, high: height + 0.5 },
    at: { x: START.x - 1.8, z: START.z + 1, turn: START.turn, speed: 0 },
    isComing: false,
  };
  if (town.perf.has("noPeople")) return friend;
  town.later.push(async () => {
    const [model, tall] = modelOf(town, id);
    const { ch, baseY } = await loadTownCharacter(town, model, tall, { isExtra: true });
    if (town.disposed) return;
    friend.who.body = ch.put({ ...friend.at, y: baseY });
    town.companion = friend.at;
    town.steps.always.push((seconds) => {
      stepBeside(town, friend, seconds);
      show(town, talk, friend, { ch, baseY });
    });
    if (town.isPhone) leaveWhenSlow(town, friend);
  });
  return friend;
}

/** Goes where the child goes, round all walls. */
function stepBeside(town: TownContext, friend: CompanionState, seconds: number) {
  const { isInside, player, solids } = town;
  const { at, spec, isComing } = friend;
  // Beside the child as the picture shows it, not before the camera.
  const child = { ...player, turn: turnOfView(town) };
  friend.isComing = walkAlong(at, child, { kind: spec.kind, isInside, isComing }, seconds);
  const isFloating = spec.kind === "float";
  const walls = isInside ? solids.inside : solids.street;
  pushOut(at, isFloating ? 0.3 : 0.4, isFloating ? walls.filter((w) => !("r" in w)) : walls);
  keepApart(player, at, 1);
  clampToArea(isInside, at);
}

function show(
  { player, seconds }: TownContext,
  talk: Talk,
  { at, spec, who }: CompanionState,
  { ch, baseY }: { ch: Character; baseY: number },
) {
  const isFloating = spec.kind === "float";
  const isStill = isFloating || at.speed < 0.15;
  const isTalking = talk.isTalking(who);
  if (isStill && (isFloating || isTalking)) at.turn = Math.atan2(player.x - at.x, player.z - at.z);
  const hover = isFloating ? 1.1 + 0.25 * Math.sin(2.2 * seconds) : 0;
  ch.put({ ...at, y: baseY + hover });
  if (isFloating) ch.root.rotation.z = 0.08 * Math.sin(1.7 * seconds);
  else if (!isStill || !isTalking) ch.locomote(at.speed / 7.5);
  else if (!["talk", "win"].includes(ch.state ?? "")) ch.play("talk");
}

/** A phone below 30 pictures a second does better with one person less. */
const SLOW = 1 / 27;

function leaveWhenSlow(town: TownContext, { who }: CompanionState) {
  let pace = 0;
  town.frames.always.push((seconds) => {
    if (town.seconds < 6 || !who.body) return;
    pace = pace ? pace + (Math.min(seconds, 0.2) - pace) * 0.01 : SLOW / 2;
    if (town.seconds < 12 || pace < SLOW) return;
    who.body.root.userData.isHidden = true;
    who.body = town.companion = null;
  });
}
