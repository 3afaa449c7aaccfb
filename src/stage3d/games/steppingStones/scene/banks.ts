import {
  Color,
  CylinderGeometry,
  Matrix4,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  Vector3,
} from "three";
import { P } from "../../../../core/design/toyPalette.ts";
import { seededRandom } from "../../../../core/random.ts";
import type { Placed } from "../../../kit/toys.ts";
import { DROWNED } from "../rules.ts";

/** How high the sand lies between the shores. */
export const BED = -DROWNED - 0.15;

const at = (x: number, y: number, z: number, turn = 0, size = 1) =>
  new Matrix4()
    .makeRotationY(turn)
    .scale(new Vector3(size, size, size))
    .setPosition(x, y, z);

/** Both shores, and what grows and lies between them. */
export function layBanks(part: (name: string) => Object3D, shore: number): Placed[] {
  const sand = new MeshStandardMaterial({ color: "#f3d3a0" });
  const grass = new MeshStandardMaterial({ color: P.lime });
  const mound = (radius: number, high: number, material: MeshStandardMaterial) =>
    new Mesh(new CylinderGeometry(radius * 0.9, radius, high, 26), material);
  const random = seededRandom(81);
  const things: Placed[] = [];
  for (const x of [-34, shore + 24]) {
    things.push({ model: mound(29, 4, sand), at: at(x, -1.7, 0) });
    things.push({ model: mound(20, 1, grass), at: at(x + Math.sign(x) * 6, 0.4, 0) });
    for (const [far, z, name] of [
      [3, 13, "palm"],
      [9, -14, "palm"],
      [14, 8, "palm"],
      [1, -9, "boulder"],
    ] as const)
      things.push({ model: part(name), at: at(x + Math.sign(x) * far, 0.6, z, z, 1.2) });
  }
  things.push({ model: part("lighthouse"), at: at(shore + 22, 0.8, -15, 0, 1.3) });
  const names = ["reeds", "starfish", "reeds", "boulder", "starfish", "reeds"];
  for (let i = 0; i < 70; i++) {
    const name = names[i % names.length]!;
    const side = i % 2 ? 1 : -1;
    const z = side * ((name === "starfish" ? 5 : 17) + 34 * random() ** 1.5);
    const x = -6 + (shore + 10) * random();
    things.push({ model: part(name), at: at(x, BED, z, 6 * random(), 1 + 0.8 * random()) });
  }
  return things;
}

/** Lilies and boats: they rise with the water. */
export function float(part: (name: string) => Object3D, shore: number): Placed[] {
  const random = seededRandom(5);
  const things: Placed[] = Array.from({ length: 26 }, (_, i) => {
    const z = (i % 2 ? 1 : -1) * (14 + 22 * random());
    return { model: part("lily"), at: at(shore * random(), 0.06, z, 6 * random(), 1.5) };
  });
  for (const [x, z] of [
    [26, -46],
    [shore - 6, 52],
    [shore + 30, -70],
  ] as const)
    things.push({ model: part("sail-boat"), at: at(x, 0, z, x, 1.6), dye: new Color(P.coral) });
  return things;
}
