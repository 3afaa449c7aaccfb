import type { TownContext } from "../context.ts";
import type { TownBuilding } from "../records.ts";

interface Place {
  x: number;
  z: number;
}

/** Where something is, as the child sees it. */
export function sideOf(child: Place & { turn: number }, { x, z }: Place): string {
  const angle = Math.atan2(x - child.x, z - child.z) - child.turn;
  const side = Math.atan2(Math.sin(angle), Math.cos(angle));
  if (Math.abs(side) < 0.6) return "straight ahead";
  if (Math.abs(side) > 2.5) return "behind you";
  // Turns go to the left.
  return side > 0 ? "on your left" : "on your right";
}

const INSIDE: Record<string, string> = {
  arcade: "The games in there ask your own questions.",
  lab: "You can run the experiments yourself.",
};

/** What somebody on the street answers who is asked the way. */
export function tellTheWay(
  town: Pick<TownContext, "buildings" | "player" | "settings" | "townRandom">,
) {
  const { buildings, player, settings } = town;
  const far = ({ door }: TownBuilding) => Math.hypot(door.x - player.x, door.z - player.z);
  const near = buildings
    .filter(({ kind }) => kind !== "study")
    .sort((a, b) => far(a) - far(b))
    .slice(0, 3);
  const place = near[Math.floor(town.townRandom() * near.length)];
  if (!place) return `Hello! ${settings.name} is a good place to walk.`;
  const inside = INSIDE[place.kind] ?? "The teacher inside explains it.";
  const where = `${Math.round(far(place))} m ${sideOf(player, place.door)}`;
  return `${place.topic.display} is ${where}. ${inside}`;
}
