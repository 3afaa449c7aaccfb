import type { EventInfo } from "../eventTable.ts";
import { buildHall } from "./hall.ts";
import { buildPool } from "./pool.ts";
import { buildSnookerRoom } from "./room.ts";
import { buildStadium } from "./stadium.ts";
import type { Furnishing, VenueHandle } from "./venue.ts";

export function openVenue(info: EventInfo, furnishing: Furnishing): VenueHandle {
  const { venue, sport } = info;
  const { portraits } = furnishing;
  if (venue === "pool") return buildPool(furnishing);
  if (venue === "room") return buildSnookerRoom(portraits);
  if (venue === "stadium") return buildStadium(portraits, info);
  return buildHall(portraits, sport, venue === "court");
}
