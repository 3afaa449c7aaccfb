import { Color, type Matrix4, type Object3D, Vector3 } from "three";
import { P } from "../../../../../art/kit/palette.ts";
import { glowOf, poolsOf } from "../../../kit/road/glow.ts";
import type { RoadPath } from "../../../kit/road/roadPath.ts";
import { mergeStill } from "../../../kit/toys.ts";
import { ROUTE_PALETTES } from "../palettes.ts";
import type { Rush } from "../rules/rush.ts";
import { buildRouteRoad, landOf, layLand } from "./land.ts";
import { buildRouteRoadside } from "./roadside.ts";

/** All that stands still: land, road, houses, and at its end the flag and the house of whoever waits. */
export function layTown(
  { road, route }: Rush,
  path: RoadPath,
  part: (name: string) => Object3D,
): Object3D[] {
  const palette = ROUTE_PALETTES[route.biome];
  const land = landOf(road, palette);
  const { meshes, lamps } = buildRouteRoadside(path, land, route, palette, part);
  const coral = new Color(P.coral);
  const flag = mergeStill([{ model: part("finish"), dye: coral }]);
  path.at(road.len - 2, 0, flag.position);
  flag.rotation.y = path.heading(road.len);
  const home = mergeStill([{ model: part("home"), dye: coral }]);
  path.at(road.len + 12, road.W + 8, home.position);
  home.rotation.y = path.heading(road.len) + Math.PI / 2;
  return [
    ...layLand(road, land, palette),
    ...buildRouteRoad(path, road.lanes, palette),
    ...meshes,
    flag,
    home,
    ...(palette.isNight ? lightLamps(lamps) : []),
  ];
}

/** Light below the lamps, and the lamps themselves. */
function lightLamps(lamps: readonly Matrix4[]) {
  const bulbs = lamps.map((lamp) => {
    const at = new Vector3().setFromMatrixPosition(lamp);
    return { at: at.setY(7.2), colour: "#ffd890" };
  });
  return [poolsOf(lamps, 20), glowOf(bulbs, 4)];
}
