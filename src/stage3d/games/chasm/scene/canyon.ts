import {
  BoxGeometry,
  type BufferGeometry,
  Color,
  ConeGeometry,
  CylinderGeometry,
  Matrix4,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  Vector3,
} from "three";
import { blend, P } from "../../../../core/design/toyPalette.ts";
import { seededRandom } from "../../../../core/random.ts";
import { mergeStill, type Placed } from "../../../kit/toys.ts";

/** From the deep to the rim. */
const LAYERS = ["#7d3f52", "#a14d4e", "#c9664a", "#e08a54", "#eaa765", "#f3c489"];
const FLOOR = -44;

const at = (x: number, y: number, z: number, turn = 0, size = 1) =>
  new Matrix4()
    .makeRotationY(turn)
    .scale(new Vector3(size, size, size))
    .setPosition(x, y, z);

const painted = (colour: string) => new MeshStandardMaterial({ color: colour });

/** Two walls of coloured layers, and what grows on their rims. */
function layWalls(part: (name: string) => Object3D, from: number, to: number): Placed[] {
  const random = seededRandom(417);
  const things: Placed[] = [];
  const inks = LAYERS.map((colour) => [painted(colour), painted(blend(colour, "#ffffff", 0.12))]);
  for (const side of [-1, 1]) {
    for (let x = from; x < to; x += 22) {
      const rim = 30 + 16 * random();
      let y = FLOOR;
      inks.forEach(([dark, light], i) => {
        const high = 8 + 5 * random() + (i === 5 ? 3 : 0);
        const out = rim + (5 - i) * -2.6 + 5 * random();
        const block = new Mesh(new BoxGeometry(23, high, 40), random() < 0.5 ? dark : light);
        things.push({
          model: block,
          at: at(x, y + high / 2, side * (out + 20 + 2 * i), 0.1 * random()),
        });
        y += high;
      });
      const plant = ["cactus", "boulder", "cactus", "rock-stack"][Math.floor(4 * random())]!;
      things.push({ model: part(plant), at: at(x, y - 0.3, side * (rim + 18), 6 * random(), 1.8) });
    }
  }
  return things;
}

/** What grows and lies on the rim that the hero leaves. */
const HOME = [
  ["cactus", 0, -13, 1.4],
  ["boulder", -7, -9, 1.2],
  ["cactus", -5, 11, 1.7],
  ["rock-stack", 1, 15, 1.2],
  ["boulder", -10, 8, 0.9],
] as const;

/** The whole canyon, the ledge with what is left of a bridge, and the far side. */
export function layCanyon(part: (name: string) => Object3D, length: number) {
  const plants = HOME.map(([name, x, z, size]): Placed => {
    return { model: part(name), at: at(x, 0, z, 0, size) };
  });
  const walls = mergeStill([...layWalls(part, -70, length + 110), ...plants]);
  const home = mergeStill([{ model: part("ledge") }, { model: part("broken-bridge") }]);
  home.rotation.y = Math.PI / 2;
  home.position.set(4, 0, 0);
  const torches = [-5, 5].map((x): Placed => ({ model: part("torch"), at: at(x, 0, -2) }));
  const shore = mergeStill([{ model: part("ledge") }, ...well(-9), ...torches]);
  shore.rotation.y = -Math.PI / 2;
  for (const { geometry } of [home, shore]) dried(geometry);
  return { home, shore, still: [walls, ...layFloor(length + 260)] };
}

/** Far below: a river, as bright as the sky. */
function layFloor(length: number): Mesh[] {
  const flat = (wide: number, colour: string, y: number) => {
    const strip = new Mesh(new BoxGeometry(length, 0.2, wide), painted(colour));
    strip.position.set(length / 2 - 80, y, 0);
    return strip;
  };
  return [flat(140, "#6b3550", FLOOR), flat(13, "#ffb48a", FLOOR + 0.6)];
}

/** The last well of the land, with a roof over it. */
function well(far: number): Placed[] {
  const wall = new Mesh(new CylinderGeometry(2, 2.2, 1.8, 12), painted(P.stone));
  const water = new Mesh(new CylinderGeometry(1.6, 1.6, 0.1, 12), painted(P.sky));
  const roof = new Mesh(new ConeGeometry(3.2, 1.8, 4), painted(P.coral));
  const posts = [-1.8, 1.8].map((z): Placed => {
    const post = new Mesh(new CylinderGeometry(0.16, 0.16, 4.6, 6), painted(P.bark));
    return { model: post, at: at(0, 2.3, far + z) };
  });
  return [
    { model: wall, at: at(0, 0.9, far) },
    { model: water, at: at(0, 1.8, far) },
    { model: roof, at: at(0, 5.2, far, Math.PI / 4) },
    ...posts,
  ];
}

const STRAW = new Color("#f7dfa6");

/** Grass that has seen no rain: a green hero would not be seen on a green one. */
export function dried(geometry: BufferGeometry): BufferGeometry {
  const colours = geometry.getAttribute("color");
  for (let i = 0; i < colours.count; i++) {
    const [r, g, b] = [colours.getX(i), colours.getY(i), colours.getZ(i)];
    if (g < 1.15 * r || g < b) continue;
    const light = Math.min(1, 2.2 * g);
    colours.setXYZ(i, STRAW.r * light, STRAW.g * light, STRAW.b * light);
  }
  return geometry;
}

export const WHITE = new Color(1, 1, 1);
