import type { PeopleCalls } from "../calls.ts";
import type { TownContext } from "../context.ts";
import type { TownBuilding } from "../records.ts";
import { isHall } from "../rules/layout.ts";
import { shorten } from "./guides.ts";

/** The companion explains the model that the child stands at, to whoever asks. */
export function tellOfPlinths(town: TownContext): PeopleCalls["narratePlinth"] {
  const { calls, buildings, player } = town;
  const nearest = (): TownBuilding | undefined => {
    const far = ({ plinth }: TownBuilding) => Math.hypot(plinth.x - player.x, plinth.z - player.z);
    const near = buildings.filter((house) => isHall(house) && far(house) < 3.2);
    return near.sort((a, b) => far(a) - far(b))[0];
  };
  town.hints.push(() => {
    const house = town.isInside ? undefined : nearest();
    return house ? `${town.hasPad ? "Tap GO" : "Press E"} to hear about it` : null;
  });
  return () => {
    const house = nearest();
    if (!house) return false;
    const { exhibit, topic } = house;
    const detail = shorten(exhibit.caption || `part of ${topic.display}`, 150);
    const end = /[.!?…]$/.test(detail) ? "" : ".";
    const inside = /^(dojo|workshop)$/.test(house.kind) ? "game" : "lesson";
    const text = `${exhibit.label}: ${detail}${end} The ${inside} is inside ${topic.display}.`;
    calls.companionLine(text, 9);
    calls.questProgress("visit", house, 1);
    return true;
  };
}
