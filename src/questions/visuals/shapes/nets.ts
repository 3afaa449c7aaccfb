import { clamp } from "../../../core/numbers.ts";
import type { Point } from "../../../core/points.ts";

type Corner = [x: number, y: number, z: number];

/** Width, depth and height. */
export type SolidSize = [w: number, d: number, h: number];

interface Solid {
  corners: Corner[];
  /** The corners of each face, anticlockwise for somebody outside. */
  faces: number[][];
  /** To which face each one hangs when the solid is opened; the first one lies still. */
  hangsOn: number[];
  /** How it is drawn when nobody says how big it is. */
  usual: SolidSize;
}

type Template = Omit<Solid, "corners"> & { corners: (...size: SolidSize) => Corner[] };

const BOX: Omit<Template, "usual"> = {
  corners: (w, d, h) =>
    [0, h].flatMap((z): Corner[] => [
      [0, 0, z],
      [w, 0, z],
      [w, d, z],
      [0, d, z],
    ]),
  // Front, left, right, back, top, bottom: opened, they make a cross.
  faces: [
    [0, 1, 5, 4],
    [3, 0, 4, 7],
    [1, 2, 6, 5],
    [2, 3, 7, 6],
    [4, 5, 6, 7],
    [0, 3, 2, 1],
  ],
  hangsOn: [0, 0, 0, 2, 0, 0],
};

const SOLIDS = new Map<string, Template>([
  ["cube", { ...BOX, usual: [1, 1, 1] }],
  ["cuboid", { ...BOX, usual: [5, 3, 2] }],
  [
    "triangular-prism",
    {
      corners: (w, d, h) =>
        [0, d].flatMap((y): Corner[] => [
          [0, y, 0],
          [w, y, 0],
          [w / 2, y, h],
        ]),
      faces: [
        [0, 3, 4, 1],
        [2, 5, 3, 0],
        [1, 4, 5, 2],
        [0, 1, 2],
        [3, 5, 4],
      ],
      hangsOn: [0, 0, 0, 0, 0],
      usual: [4, 6, 3.5],
    },
  ],
  [
    "square-pyramid",
    {
      corners: (w, d, h) => [
        [0, 0, 0],
        [w, 0, 0],
        [w, d, 0],
        [0, d, 0],
        [w / 2, d / 2, h],
      ],
      faces: [
        [0, 3, 2, 1],
        [0, 1, 4],
        [1, 2, 4],
        [2, 3, 4],
        [3, 0, 4],
      ],
      hangsOn: [0, 0, 0, 0, 0],
      usual: [5, 5, 4],
    },
  ],
  [
    "tetrahedron",
    {
      corners: (w, d, h) => [
        [0, 0, 0],
        [w, 0, 0],
        [w / 2, d, 0],
        [w / 2, d / 3, h],
      ],
      faces: [
        [0, 2, 1],
        [0, 1, 3],
        [1, 2, 3],
        [2, 0, 3],
      ],
      hangsOn: [0, 0, 0, 0],
      // All its edges are equal.
      usual: [1, Math.sqrt(3) / 2, Math.sqrt(2 / 3)],
    },
  ],
]);

/** A longer solid is drawn shorter than it is, or its other edges would be too small to see. */
const LONGEST = 5;

/** The size that is drawn: what is missing is as long as what is given. */
export function drawnSize(lengths: number[], isCube: boolean): SolidSize | undefined {
  const given = lengths.filter((length) => length > 0);
  if (given.length === 0) return undefined;
  const least = Math.min(...given);
  const drawn = lengths.map((length) =>
    isCube || !(length > 0) ? least : clamp(length, least, LONGEST * least),
  );
  return drawn as SolidSize;
}

/** A solid by its name; a cube for a name that is not known. */
export function solidOf(name: string, size?: SolidSize): Solid {
  const { corners, ...solid } = SOLIDS.get(name) ?? SOLIDS.get("cube")!;
  return { ...solid, corners: corners(...(size ?? solid.usual)) };
}

interface Edge {
  ends: [Point, Point];
  /** Along which of the three lengths it runs: 0, 1 or 2; -1 for a slanted one. */
  along: number;
}

interface NetFace {
  outline: Point[];
  /** Where the net is cut out. Its other edge is folded. */
  cuts: Edge[];
  fold: [Point, Point] | null;
}

function minus([ax, ay, az]: Corner, [bx, by, bz]: Corner): Corner {
  return [ax - bx, ay - by, az - bz];
}

/** A solid cut open and laid flat, seen from outside, with y upwards. */
export function netOf({ corners, faces, hangsOn }: Solid): NetFace[] {
  const flat: Map<number, Point>[] = [];
  const folded = new Set<string>();
  const folds = faces.map((face, i): [Point, Point] | null => {
    const base = flat[hangsOn[i]!];
    // The edge that stays joined comes first; the whole face lies on its left.
    const first = base
      ? face.findIndex((corner, k) => base.has(corner) && base.has(face[(k + 1) % face.length]!))
      : 0;
    const [u, v] = [face[first]!, face[(first + 1) % face.length]!];
    const edge = minus(corners[v]!, corners[u]!);
    const length = Math.hypot(...edge);
    const [start, end]: [Point, Point] = base
      ? [base.get(u)!, base.get(v)!]
      : [
          [0, 0],
          [length, 0],
        ];
    const [dx, dy] = [(end[0] - start[0]) / length, (end[1] - start[1]) / length];
    const places = face.map((corner): [number, Point] => {
      const [x, y, z] = minus(corners[corner]!, corners[u]!);
      const along = (x * edge[0] + y * edge[1] + z * edge[2]) / length;
      const away = Math.sqrt(Math.max(0, x * x + y * y + z * z - along * along));
      return [corner, [start[0] + along * dx - away * dy, start[1] + along * dy + away * dx]];
    });
    flat[i] = new Map(places);
    if (!base) return null;
    folded.add(`${i} ${u}`).add(`${hangsOn[i]} ${v}`);
    return [start, end];
  });
  return faces.map((face, i) => {
    const place = flat[i]!;
    const cuts = face.flatMap((corner, k): Edge[] => {
      if (folded.has(`${i} ${corner}`)) return [];
      const next = face[(k + 1) % face.length]!;
      const lengths = minus(corners[next]!, corners[corner]!).map(Math.abs);
      const straight = lengths.filter((length) => length > 1e-9).length === 1;
      const along = straight ? lengths.findIndex((length) => length > 1e-9) : -1;
      return [{ ends: [place.get(corner)!, place.get(next)!], along }];
    });
    return { outline: [...place.values()], cuts, fold: folds[i]! };
  });
}
