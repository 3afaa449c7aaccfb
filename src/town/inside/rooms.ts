import { P } from "../../core/design/toyPalette.ts";
import type { DoorCalls, HallSign } from "../calls.ts";
import { INTERIOR_ORIGIN, START, type TownContext, UNTOUCHED_HALL } from "../context.ts";
import { putPlayer } from "../life/place.ts";
import type { InteriorState, RoomField, TownBuilding, TownRoom } from "../records.ts";
import { pushOut } from "../rules/solids.ts";

/** What the action is called on the keys that are there. */
export const pressWords = ({ hasPad }: Pick<TownContext, "hasPad">): string =>
  hasPad ? "tap GO" : "press E";

/** Changes how it stands in the hall. */
export const setInterior = (
  { interior }: Pick<TownContext, "interior">,
  ...changes: Partial<InteriorState>[]
): void => void Object.assign(interior, ...changes);

/** Where pads are laid first: an upright phone sees two, and none lies on the way to the stage. */
const PLACES = [-1.25, 1.25, -3.75, 3.75, -6.25, 6.25];
const PLATE = { ink: P.cream, ground: P.navy, rim: P.cream, wide: 2.35, high: 1 };

const FIELDS = Object.keys({
  hq: true,
  mystery: true,
  training: true,
  game: true,
  world: true,
  sheet: true,
} satisfies Record<RoomField, true>) as RoomField[];

/** What a pad by the door does, by what its room holds. */
function openRoom(town: TownContext, room: TownRoom) {
  const { roomFields } = town;
  town.visit += 1;
  const field = FIELDS.find((name) => room[name] !== undefined) ?? "skill";
  (roomFields[field] as typeof roomFields.skill)?.(room);
}

function showRoomPads({ interior, pads, calls }: TownContext, rooms: TownRoom[], prefix = "") {
  interior.rooms = rooms;
  const places = PLACES.slice(0, rooms.length).sort((a, b) => a - b);
  pads.rooms.forEach((pad, i) => {
    pad.room = rooms[i] ?? null;
    pad.x = INTERIOR_ORIGIN.x + (places[i] ?? 0);
  });
  const signs = rooms.slice(0, pads.rooms.length).map(({ label }, i): HallSign => {
    const { x, z } = pads.rooms[i]!;
    return [`${i + 1} · ${prefix}${label}`, PLATE, { x, y: 1.7, z }];
  });
  calls.hangInside("rooms", signs);
}

function stepInside(town: TownContext, building: TownBuilding) {
  const { calls, buildings } = town;
  setInterior(town, UNTOUCHED_HALL, { building });
  town.isInside = true;
  calls.showRoomPads([]);
  calls.hangInside("stage", []);
  putPlayer(town, INTERIOR_ORIGIN.x, INTERIOR_ORIGIN.z + 9.6, Math.PI);
  if (building.kind === "study" || building.opened) return;
  building.opened = true;
  calls.questProgress("tour", building, buildings.filter(({ opened }) => opened).length);
}

function leaveBuilding(town: TownContext) {
  if (!town.isInside) return;
  const { interior, calls, player, solids } = town;
  calls.closeFrame();
  // Out of the door that the child has gone in at.
  const { x, z, turn } = interior.building?.door ?? START;
  const back = { x: x + 1.6 * Math.sin(turn), z: z + 1.6 * Math.cos(turn) };
  setInterior(town, UNTOUCHED_HALL, { building: null, mode: "street" });
  town.isInside = false;
  pushOut(back, 0.42, solids.street);
  putPlayer(town, back.x, back.z, turn);
  player.body?.play("idle");
  globalThis.speechSynthesis?.cancel();
}

/** Going in, the pads by the door, and going out again. */
export function openDoors(town: TownContext): DoorCalls {
  return {
    openRoom: (room) => openRoom(town, room),
    showRoomPads: (rooms, prefix) => showRoomPads(town, rooms, prefix),
    stepInside: (building) => stepInside(town, building),
    leaveBuilding: () => leaveBuilding(town),
    cardHeader() {
      const { building, room } = town.interior;
      const hall = building?.topic.display ?? "";
      return [town.settings.name, hall, room?.label].filter(Boolean).join(" · ");
    },
  };
}
