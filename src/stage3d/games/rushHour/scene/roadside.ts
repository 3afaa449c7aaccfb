import { Color, Matrix4, type Object3D, Vector3 } from "three";
import { seededRandom } from "../../../../core/random.ts";
import type { RoadPath } from "../../../kit/road/roadPath.ts";
import { RoadYard } from "../../../kit/road/roadYard.ts";
import type { RoutePalette } from "../palettes.ts";
import type { Route } from "../rules/routes.ts";

/** What stands within so many metres of road is one mesh. */
const PART = 70;
const HOUSE = 13;

/** Houses, lamps, trees: all that stands along the road. Gives where lamps shine. */
export function buildRouteRoadside(
  path: RoadPath,
  land: (x: number, z: number) => number,
  { length }: Route,
  palette: RoutePalette,
  part: (name: string) => Object3D,
): { meshes: Object3D[]; lamps: Matrix4[] } {
  const draw = seededRandom(777 + length);
  const { houses, walls, trees, isSparse, hasTowers, sea, pave } = palette;
  const wall = () => new Color(walls[Math.floor(draw() * walls.length)]);
  // By the way it has come along the road, told by the place itself.
  let now = 0;
  const yard = new RoadYard(path, part, () => Math.floor(now / PART));
  const put = (name: string, s: number, d: number, turn: number, size = 1, dye?: Color) => {
    now = s;
    const { at } = yard.beside(s, d);
    if (path.nearest(at.x, at.z).far < Math.abs(d) - 3) return;
    at.y = Math.abs(d) > path.W + 3.6 ? land(at.x, at.z) + 0.1 : pave ? 0.15 : 0;
    if (sea && at.y < -1.2) return;
    yard.put(name, at, turn, { size, dye: dye ?? Math.floor(s / 7) });
  };
  const facing = (s: number, side: number) => path.heading(s) + (side * Math.PI) / 2;

  for (const side of sea ? [1] : [1, -1]) {
    for (let s = 4; s < path.len + 120 && houses.length > 0; ) {
      const name = houses[Math.floor(draw() * houses.length)]!;
      const gap = isSparse ? 14 + 30 * draw() : 1.5 + 3 * draw();
      const isEmpty = isSparse && draw() >= 0.7;
      if (!isEmpty)
        put(
          name,
          s + HOUSE / 2,
          side * (path.W + (isSparse ? 15 : 9.8)),
          facing(s, side),
          1,
          wall(),
        );
      s += HOUSE + gap;
    }
    if (hasTowers)
      for (let s = 30; s < path.len + 160; s += 30 + 34 * draw())
        put("tower", s, side * (path.W + 30), facing(s, side), 0.9 + 0.5 * draw(), wall());
  }

  const lamps: Matrix4[] = [];
  for (const { name, every, out, size = 1, isPaired, isFacing } of palette.beside) {
    for (let i = 0; i * every + 15 < path.len; i++) {
      const s = 15 + i * every;
      for (const side of isPaired ? [1, -1] : [i % 2 ? 1 : -1]) {
        put(name, s, side * (path.W + out), isFacing ? facing(s, side) : path.heading(s), size);
        if (name !== "street-lamp") continue;
        const at = path.at(s, side * (path.W - 1.2), new Vector3());
        lamps.push(new Matrix4().setPosition(at.setY(0.12)));
      }
    }
  }

  const isOpen = isSparse || houses.length === 0;
  for (let s = 12; s < path.len + 100; s += 16 + 10 * draw()) {
    for (const side of [1, -1]) {
      if (draw() < 0.35) continue;
      const name = trees[Math.floor(draw() * trees.length)]!;
      const out = isOpen ? 5 + 5 * draw() : 2.4 + 0.6 * draw();
      // Between pavement and houses there is room for a small one.
      put(name, s, side * (path.W + out), 6.28 * draw(), (isOpen ? 1 : 0.55) + 0.3 * draw());
    }
  }
  for (let i = 0; i < (isOpen ? 260 : 120); i++) {
    const [s, side] = [draw() * (path.len + 120), draw() < 0.5 ? 1 : -1];
    const name = trees[Math.floor(draw() * trees.length)]!;
    put(name, s, side * (path.W + 24 + 70 * draw()), 6.28 * draw(), 0.9 + 0.8 * draw());
  }
  return { meshes: yard.meshes(), lamps };
}
