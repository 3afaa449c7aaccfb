import { Color, PlaneGeometry } from "three";
import { blend, P } from "../../core/design/toyPalette.ts";
import type { Placed } from "../../stage3d/kit/toys.ts";
import type { TownLook } from "../data/townLooks.ts";
import { box, plain } from "./plain.ts";

/** A thing of the shelf of furniture, in metres from the middle of the hall. */
export interface Piece {
  name: string;
  at: [x: number, z: number];
  y?: number;
  turn?: number;
  size?: number;
  dye?: Color;
  /** What nobody walks through: a circle's radius, or half the sides of a box. */
  solid?: number | [wide: number, deep: number];
}

const each = <T>(list: readonly T[], make: (one: T, i: number) => Piece | Piece[]): Piece[] =>
  list.flatMap(make);
const RIGHT = Math.PI / 2;

const COLUMNS = [-7, -5.5, -4, -2.5, 2.5, 4, 5.5, 7];
const seats = each([-1.4, 0.6, 2.6, 4.6], (z) =>
  each(COLUMNS, (x) => ({ name: "seat", at: [x, z], solid: 0.55 })),
);

/** Where somebody sits for a worksheet. */
export const DESK_SEATS = [-2, 1.2, 4.4].flatMap((z) =>
  [-5.5, -2.5, 2.5, 5.5].map((x) => ({ x, z: z + 0.85 })),
);
const desks = each(DESK_SEATS, ({ x, z }) => [
  { name: "desk", at: [x, z - 0.85], solid: 0.85 },
  { name: "chair", at: [x, z] },
]);

/** What lies on the tables of the lab. */
const LAB_THINGS = ["lantern", "ball", "keg", "plant"];

const lectern: Piece = { name: "lectern", at: [4.2, -8.2], y: 0.5 };
const plants = each([-8.2, 8.2], (x) => ({ name: "plant", at: [x, -6.2] }));

export const PLINTHS = [-2.3, 1.7, 5.7].flatMap((z) => [-5.5, 5.5].map((x) => ({ x, z })));

const bookcases = each([-8, -2.5, 6.2], (z) =>
  each([-1, 1], (side) => ({
    name: "bookcase",
    at: [8.55 * side, z],
    turn: -side * RIGHT,
    solid: [0.35, 1.85],
  })),
);

const furniture = {
  auditorium: [...seats, lectern, ...plants],
  classroom: [...desks, lectern, ...plants],
  arcade: [
    ...each([-2.4, 0.4, 3.2], (z) =>
      each([-1, 1], (side): Piece[] =>
        [8.2, 4.4].map((x, i) => ({
          name: "arcade-box",
          at: [side * x, z],
          turn: (i ? 1 : -1) * side * RIGHT,
          dye: new Color([P.coral, P.teal, P.blue, P.honey][(i + Math.round(z + 3)) % 4]),
          solid: 0.6,
        })),
      ),
    ),
    lectern,
    ...plants,
  ],
  lab: [
    ...each(DESK_SEATS, ({ x, z }, i): Piece[] => [
      { name: "desk", at: [x, z - 0.85], solid: 0.85 },
      { name: LAB_THINGS[i % LAB_THINGS.length]!, at: [x, z - 0.85], y: 0.78, size: 0.4 },
    ]),
    lectern,
    ...plants,
  ],
  museum: [
    ...each(PLINTHS, ({ x, z }) => ({ name: "plinth", at: [x, z], solid: 1.1 })),
    lectern,
    { name: "lantern", at: [0, -8.6], y: 0.5 },
    ...plants,
  ],
  library: [...desks, ...bookcases, lectern, { name: "lantern", at: [6, -8.6], y: 0.5 }],
  shop: [
    { name: "counter", at: [-2.5, -7.6], y: 0.5 },
    { name: "till", at: [-4.5, -7.6], y: 1.57 },
    ...each([1.2, 5.2], (z) =>
      each(
        [-1, 1],
        (side): Piece => ({
          name: "shop-shelf",
          at: [8.4 * side, z],
          turn: -side * RIGHT,
          solid: [0.45, 1.85],
        }),
      ),
    ),
    { name: "crate", at: [-4, 0.5], turn: 0.4, solid: 0.65 },
    { name: "fruit-boxes", at: [-4, 3.5], solid: 1 },
    { name: "keg", at: [4.2, 0.5], solid: 0.6 },
    { name: "crate", at: [4.2, 3.5], turn: -0.3, solid: 0.65 },
    { name: "coffee-cart", at: [6.3, -8.6], y: 0.5 },
    lectern,
  ],
  sports: [
    ...each([1, 4.5], (z) => each([-3, 0, 3], (x) => ({ name: "mat", at: [x, z] }))),
    ...each([0, 1, 2, 3, 4, 5], (i) => ({ name: "cone", at: [-6 + 2.4 * i, 6.6], solid: 0.3 })),
    { name: "goal", at: [-5.6, -9], y: 0.5, size: 0.6 },
    { name: "ball", at: [-4, -7.8], y: 0.5 },
    { name: "basket", at: [7.4, -9], y: 0.5, size: 0.8 },
    { name: "tennis-table", at: [6.6, 2], turn: RIGHT, solid: [0.9, 1.5] },
    lectern,
  ],
  council: [
    ...each([-1, 1], (side) =>
      each(
        [0, 1, 2],
        (row): Piece => ({
          name: "council-bench",
          at: [side * (3.4 + 1.7 * row), 1],
          turn: side > 0 ? 0 : Math.PI,
          solid: [0.5, 2.75],
        }),
      ),
    ),
    { name: "speakers-desk", at: [0, -8.4], y: 0.5 },
    { name: "banner", at: [-7.4, -11.1], y: 5.6, dye: new Color(P.blue) },
    { name: "banner", at: [7.4, -11.1], y: 5.6, dye: new Color(P.red) },
  ],
} satisfies Record<string, Piece[]>;

export type RoomKind = keyof typeof furniture;
/** What stands in the hall, by the kind of the room. */
export const FURNITURE: Record<RoomKind, Piece[]> = furniture;

const BRICK: RoomKind[] = ["classroom", "library", "council"];

/** The wall behind the stage: plaster, brick, or the metal of a colony. */
export function frontOf(kind: RoomKind, look: TownLook): Placed[] {
  const colour = look === "colony" ? P.ice : BRICK.includes(kind) ? P.brick : P.mint;
  const wall = plain(new PlaneGeometry(18, 7), colour, [0, 3.5, -12]);
  if (look === "colony" || !BRICK.includes(kind)) return [wall];
  const joint = blend(P.brick, P.cream, 0.5);
  const rows = Array.from({ length: 13 }, (_, i) =>
    box([18, 0.04, 0.02], joint, [0, 0.7 + 0.5 * i, -12]),
  );
  return [wall, ...rows];
}
