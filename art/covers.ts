import { crate } from "./kit/joinery.ts";
import { toJpeg } from "./kit/jpeg.ts";
import { blend, P } from "./kit/palette.ts";
import { photograph } from "./kit/photo.ts";
import { type Piece, type Place, placed } from "./kit/piece.ts";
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
  sky?: [string, string];
}

const DAY: [string, string] = ["#cdeaf3", "#4ba3e3"];
const towns: Record<string, Town> = {
  hero: { hall: "hall-4a", walls: [P.sky, P.cream, P.rose], sky: ["#f7c0a0", "#6a64a8"] },
  science: { hall: "lab", walls: [P.mint, P.white, P.ice] },
  geography: { hall: "hall-4a", walls: [P.sky, P.sand, P.mint] },
  history: { hall: "museum", walls: [P.rose, P.cream, P.sand], sky: ["#ffe3c0", "#86b4dc"] },
  english: { hall: "library", walls: [P.lilac, P.cream, P.rose] },
  maths: { hall: "study", walls: [P.sky, P.cream, P.straw] },
  computing: { hall: "arcade", walls: [P.lilac, P.ice, P.mint], sky: ["#f7c0a0", "#6a64a8"] },
  citizenship: { hall: "council", walls: [P.rose, P.white, P.sky] },
  business: { hall: "shop", walls: [P.straw, P.cream, P.mint] },
  pe: { hall: "sports", walls: [P.rose, P.white, P.straw] },
  elevenplus: { hall: "study", walls: [P.ice, P.sand, P.lilac] },
  arts: { hall: "hall-3b", walls: [P.straw, P.rose, P.lilac], sky: ["#ffe3c0", "#86b4dc"] },
  society: { hall: "council", walls: [P.mint, P.cream, P.rose] },
  languages: { hall: "hall-3b", walls: [P.coral, P.straw, P.sky] },
};

/** A square with the subject's toys on it, its hall behind, homes to both sides. */
function cover(subject: string, { hall, walls, sky = DAY }: Town): Uint8Array {
  const shelf = toys[subject] ?? streetThings;
  const names =
    shelf === streetThings
      ? ["dice", "abacus", "solids", "protractor", "tree-ball", "tree-cone", "tree-cube"]
      : Object.keys(shelf);
  const [a, b, c, d, ...hedges] = names.map((name) => shelf[name]);
  const slabs = Array.from({ length: 15 }, (_, i) =>
    crate([1.9, 0.1, 16], [(i - 7) * 2, 0, 3], blend(P.sand, P.cream, i % 2 ? 0.2 : 0.5)),
  ).flat();
  const pieces = [
    crate([200, 0.1, 90], [0, -0.06, -26], blend(P.leaf, P.lime, 0.3)),
    ...slabs,
    ...[-70, -34, 6, 44, 80].map((x, i) =>
      ball([26, 11, 12], [x, 0, -62 - (i % 2) * 8], blend(P.moss, P.sky, 0.35), 16),
    ),
    ...put(houses[hall], { at: [0, 0, -14] }, walls[1]),
    ...put(houses["home-3a"], { at: [-14.5, 0, -13] }, walls[0]),
    ...put(houses["home-2b"], { at: [14.5, 0, -13] }, walls[2]),
    ...put(houses["home-2c"], { at: [-28, 0, -11], turn: [0, 14, 0] }, walls[2]),
    ...put(houses["home-3b"], { at: [28, 0, -11], turn: [0, -14, 0] }, walls[0]),
    ...put(a, { at: [-7.6, 0.9, 3.4], turn: [0, 16, 0] }),
    ...put(b, { at: [7.6, 0.9, 3.4], turn: [0, -16, 0] }),
    ...put(c, { at: [-14.2, 0.9, 0.6], turn: [0, 26, 0] }),
    ...put(d, { at: [14.2, 0.9, 0.6], turn: [0, -26, 0] }),
    ...[
      [-7.6, 3.4],
      [7.6, 3.4],
      [-14.2, 0.6],
      [14.2, 0.6],
    ].flatMap(([x, z]) => put(streetThings.pedestal, { at: [x!, 0, z!], size: [1.7, 0.9, 1.7] })),
    ...[-3.6, 3.6].flatMap((x, i) => put(hedges[i], { at: [x, 0, -3.6], size: 1.25 })),
    ...[-20, 20].flatMap((x) => put(streetThings.tree, { at: [x, 0, -2], size: 1.6 })),
    ...[-10.8, 10.8].flatMap((x) => put(streetThings.lamp, { at: [x, 0, -3] })),
    ...put(streetThings["balloons-a"], { at: [-20.5, 3.4, 4], size: 1.5 }),
    ...put(streetThings["balloons-b"], { at: [20.5, 3.8, 4], size: 1.5 }),
  ];
  const scene = { pieces, eye: [0, 6.4, 36], towards: [0, 7.5, 0], view: 30, sky } as const;
  const picture = photograph(
    { ...scene, eye: [...scene.eye], towards: [...scene.towards] },
    640,
    280,
  );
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
