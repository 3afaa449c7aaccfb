import { crate } from "./kit/joinery.ts";
import { toJpeg } from "./kit/jpeg.ts";
import { blend, P } from "./kit/palette.ts";
import { photograph } from "./kit/photo.ts";
import { type Piece, type Place, placed } from "./kit/piece.ts";
import type { Point } from "./kit/points.ts";
import { ball } from "./kit/solids.ts";
import { WALL } from "./town/buildings.ts";
import { houses, streetThings } from "./town/street.ts";
import { toys } from "./town/toys.ts";

/** A house in its colour, a tree, a toy: set where a picture wants it. */
const put = (make: (() => Piece[]) | undefined, place: Place, dye: string = P.cream): Piece[] =>
  (make?.() ?? []).map((piece) => {
    const faces = piece.faces.map(([a, b, c, ink]): Piece["faces"][number] => [
      a,
      b,
      c,
      ink === WALL ? dye : ink,
    ]);
    return placed({ ...piece, faces }, place);
  });

interface Town {
  /** The hall in the middle, and the colours of the walls from left to right. */
  hall: string;
  walls: [string, string, string];
  /** From the horizon up, and the square's stone: by these, too, a child knows one town from the next. */
  sky: [string, string];
  stone: string;
}

// biome-ignore format: a table reads best with one row a line
const towns: Record<string, Town> = {
  hero: { hall: "hall-4a", walls: [P.sky, P.cream, P.rose], sky: ["#ff9f8a", "#3d3a86"], stone: P.lilac },
  science: { hall: "lab", walls: [P.mint, P.white, P.ice], sky: ["#e4fbf2", "#49c5b1"], stone: P.ice },
  geography: { hall: "hall-4a", walls: [P.sky, P.sand, P.mint], sky: ["#d5efff", "#3b93e0"], stone: P.lime },
  history: { hall: "museum", walls: [P.rose, P.cream, P.sand], sky: ["#fff0c4", "#e0a458"], stone: P.sand },
  english: { hall: "library", walls: [P.lilac, P.cream, P.rose], sky: ["#fbe3f1", "#a889dc"], stone: P.cream },
  maths: { hall: "study", walls: [P.sky, P.cream, P.straw], sky: ["#fff7d6", "#f4c13d"], stone: P.sky },
  computing: { hall: "arcade", walls: [P.lilac, P.ice, P.mint], sky: ["#8b6fd6", "#241f58"], stone: P.lilac },
  citizenship: { hall: "council", walls: [P.rose, P.white, P.sky], sky: ["#eef4fb", "#7f9cc8"], stone: P.white },
  business: { hall: "shop", walls: [P.straw, P.cream, P.mint], sky: ["#e6f8d8", "#6fbf73"], stone: P.straw },
  pe: { hall: "sports", walls: [P.rose, P.white, P.straw], sky: ["#d8fbff", "#1fb2d6"], stone: P.coral },
  elevenplus: { hall: "study", walls: [P.ice, P.sand, P.lilac], sky: ["#ffe6dc", "#ef8f7c"], stone: P.ice },
  arts: { hall: "hall-3b", walls: [P.straw, P.rose, P.lilac], sky: ["#ffe9f0", "#ee7fa8"], stone: P.rose },
  society: { hall: "council", walls: [P.mint, P.cream, P.rose], sky: ["#ffd9c9", "#7a8fc9"], stone: P.mint },
  languages: { hall: "hall-3b", walls: [P.coral, P.straw, P.sky], sky: ["#ffe0b8", "#f2803e"], stone: P.cream },
};

/** From the middle outwards: what stands nearest is half as high as the picture. */
const TOYS = [
  { x: -5.2, z: 9, size: 1.35, turn: 14 },
  { x: 5.2, z: 9, size: 1.35, turn: -14 },
  { x: -13, z: 5, size: 1.5, turn: 24 },
  { x: 13, z: 5, size: 1.5, turn: -24 },
];

/** A square with the subject's toys on it, as large as they can be; its hall behind, homes to both sides. */
function cover(subject: string, { hall, walls, sky, stone }: Town): Uint8Array {
  const shelf = toys[subject] ?? streetThings;
  const names =
    shelf === streetThings ? ["dice", "abacus", "solids", "protractor"] : Object.keys(shelf);
  const slabs = Array.from({ length: 17 }, (_, i) =>
    crate([2, 0.1, 26], [(i - 8) * 2, 0, 8], blend(stone, P.cream, i % 2 ? 0.25 : 0.6)),
  ).flat();
  const pieces = [
    crate([200, 0.1, 110], [0, -0.06, -26], blend(P.leaf, P.lime, 0.3)),
    ...slabs,
    ...[-70, -34, 6, 44, 80].map((x, i) =>
      ball([26, 11, 12], [x, 0, -62 - (i % 2) * 8], blend(P.moss, sky[1], 0.45), 16),
    ),
    ...put(houses[hall], { at: [0, 0, -16] }, walls[1]),
    ...put(houses["home-3a"], { at: [-16, 0, -17] }, walls[0]),
    ...put(houses["home-2b"], { at: [16, 0, -17] }, walls[2]),
    ...put(houses["home-2c"], { at: [-31, 0, -15], turn: [0, 14, 0] }, walls[2]),
    ...put(houses["home-3b"], { at: [31, 0, -15], turn: [0, -14, 0] }, walls[0]),
    ...TOYS.flatMap(({ x, z, size, turn }, i) =>
      put(shelf[names[i]!], { at: [x, 0, z], size, turn: [0, turn, 0] }),
    ),
    ...[-20, 20].flatMap((x) => put(streetThings.tree, { at: [x, 0, -3], size: 1.7 })),
  ];
  const eye: Point = [0, 6.4, 36];
  const picture = photograph({ pieces, eye, towards: [0, 6.4, 0], view: 30, sky }, 640, 280);
  // A list shows many at once, on a phone's network.
  return toJpeg(picture, 6);
}

/** What the cards of the towns show. */
export const covers: Record<string, () => Uint8Array> = Object.fromEntries(
  Object.entries(towns).map(([subject, town]) => [
    `real/covers/scene-${subject}.jpg`,
    () => cover(subject, town),
  ]),
);
