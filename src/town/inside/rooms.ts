import { P } from "../../core/design/toyPalette.ts";
import { HALL, type HallSign, type TownContext } from "../context.ts";
import { putPlayer } from "../life/place.ts";
import { pushOut } from "../rules/solids.ts";

/** What the action is called on the keys that are there. */
export const pressWords = ({ hasPad }: Pick<TownContext, "hasPad">): string =>
  hasPad ? "tap GO" : "press E";

/** Where pads are laid first: an upright phone sees two, and none lies on the way to the stage. */
const PLACES = [-1.25, 1.25, -3.75, 3.75, -6.25, 6.25];

/** Going in, the pads by the door, and going out again. */
export function openDoors(town: TownContext) {
  const { calls, interior, pads, player, buildings } = town;
  let returnTo = { x: 0, z: 24.5, turn: Math.PI };

  calls.cardHeader = () => {
    const { building, room } = interior;
    const hall = building?.topic.display ?? "";
    return [town.settings.name, hall, room?.label].filter(Boolean).join(" · ");
  };

  calls.showRoomPads = (rooms, prefix = "") => {
    interior.rooms = rooms;
    const plate = { ink: P.cream, ground: P.navy, rim: P.cream, wide: 2.35, high: 1 };
    const places = PLACES.slice(0, rooms.length).sort((a, b) => a - b);
    pads.rooms.forEach((pad, i) => {
      pad.room = rooms[i] ?? null;
      pad.x = HALL.x + (places[i] ?? 0);
    });
    const signs = rooms.slice(0, pads.rooms.length).map(({ label }, i): HallSign => {
      const { x, z } = pads.rooms[i]!;
      return [`${i + 1} · ${prefix}${label}`, plate, { x, y: 1.7, z }];
    });
    calls.hangInside?.("rooms", signs);
  };

  calls.stepInside = (building) => {
    const { door } = building;
    returnTo = {
      x: door.x + 1.6 * Math.sin(door.turn),
      z: door.z + 1.6 * Math.cos(door.turn),
      turn: door.turn,
    };
    Object.assign(interior, { building, room: null, rooms: null, quiz: null, seated: false });
    town.isInside = true;
    calls.showRoomPads?.([]);
    calls.hangInside?.("stage", []);
    putPlayer(town, HALL.x, HALL.z + 9.6, Math.PI);
    if (building.kind === "study" || building.opened) return;
    building.opened = true;
    calls.questProgress?.("tour", building, buildings.filter(({ opened }) => opened).length);
  };

  calls.leaveBuilding = () => {
    if (!town.isInside) return;
    calls.closeFrame?.(true);
    Object.assign(interior, { building: null, room: null, rooms: null, quiz: null });
    Object.assign(interior, { mode: "street", seated: false });
    town.isInside = false;
    pushOut(returnTo, 0.42, town.solids.street);
    putPlayer(town, returnTo.x, returnTo.z, returnTo.turn);
    player.body?.play("idle");
    globalThis.speechSynthesis?.cancel();
  };
}
