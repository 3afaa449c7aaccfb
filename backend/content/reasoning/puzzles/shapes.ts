/** A shape of a picture puzzle, in the form in which the puzzle views draw it. */
export interface Shape {
  kind?: "rect" | "oval" | "semicircle" | "poly";
  /** Corners of a regular polygon; 20 is drawn as a circle. */
  sides?: number;
  points?: readonly (readonly [number, number])[];
  fill?: "solid" | "outline";
  dots?: number;
  /** Degrees, clockwise. */
  rot?: number;
}

export const CIRCLE = 20;

/** Shapes with room for dots: in a triangle the dots would touch the sides. */
export const ROOMY: readonly number[] = [4, 5, 6, CIRCLE];

const SIDE_NAMES: Record<number, string> = {
  3: "triangle",
  4: "square",
  5: "pentagon",
  6: "hexagon",
  7: "heptagon",
  8: "octagon",
  [CIRCLE]: "circle",
};

export function shapeName(sides: number): string {
  return SIDE_NAMES[sides] ?? `shape with ${sides} sides`;
}

export function aShape(sides: number): string {
  return `${sides === 8 ? "an" : "a"} ${shapeName(sides)}`;
}

/** Points the way it is turned, so a turn can be read off it. */
export const ARROW: Shape["points"] = [
  [0.5, 0],
  [0.9, 0.45],
  [0.63, 0.45],
  [0.63, 1],
  [0.37, 1],
  [0.37, 0.45],
  [0.1, 0.45],
];

/** Shapes whose mirror image is never one of their turns: only with these is a flip not a turn. */
export const HANDED: readonly NonNullable<Shape["points"]>[] = [
  // The letter F.
  [
    [0.22, 0],
    [0.82, 0],
    [0.82, 0.2],
    [0.44, 0.2],
    [0.44, 0.4],
    [0.7, 0.4],
    [0.7, 0.6],
    [0.44, 0.6],
    [0.44, 1],
    [0.22, 1],
  ],
  // The letter L.
  [
    [0.2, 0],
    [0.48, 0],
    [0.48, 0.7],
    [0.85, 0.7],
    [0.85, 1],
    [0.2, 1],
  ],
  // A flag on a pole.
  [
    [0.25, 0],
    [0.88, 0.25],
    [0.4, 0.5],
    [0.4, 1],
    [0.25, 1],
  ],
  // The letter P with a square head.
  [
    [0.2, 0],
    [0.8, 0],
    [0.8, 0.6],
    [0.5, 0.6],
    [0.5, 1],
    [0.2, 1],
  ],
  // A right-angled triangle with a long and a short side.
  [
    [0.25, 0],
    [0.25, 0.95],
    [0.8, 0.95],
  ],
];

/** The same shape in an upright mirror beside it. */
export function mirrored(shape: Shape): Shape {
  return {
    ...shape,
    points: shape.points?.map(([x, y]) => [1 - x, y] as const),
    rot: -(shape.rot ?? 0),
  };
}

function cornersOf(shape: Shape): (readonly [number, number])[] {
  if (shape.kind === "poly") return (shape.points ?? []).map(([x, y]) => [x - 0.5, y - 0.5]);
  if (shape.kind === "rect") {
    return [
      [-3, -2],
      [3, -2],
      [3, 2],
      [-3, 2],
    ];
  }
  if (shape.kind === "oval") {
    return [
      [-3, 0],
      [3, 0],
    ];
  }
  if (shape.kind === "semicircle") {
    return [
      [-1, 0.45],
      [1, 0.45],
      [0, -0.55],
    ];
  }
  const sides = shape.sides ?? 4;
  if (sides >= CIRCLE) return [];
  return Array.from({ length: sides }, (_, i) => {
    const angle = (2 * Math.PI * i) / sides;
    return [Math.sin(angle), -Math.cos(angle)];
  });
}

/** Equal for two shapes that a child cannot tell apart, such as a square and its quarter turn. */
export function look(shape: Shape): string {
  const turn = ((shape.rot ?? 0) * Math.PI) / 180;
  const corners = cornersOf(shape).map(([x, y]) => {
    const across = x * Math.cos(turn) - y * Math.sin(turn);
    const down = x * Math.sin(turn) + y * Math.cos(turn);
    return `${Math.round(across * 100)},${Math.round(down * 100)}`;
  });
  return JSON.stringify([
    shape.kind ?? "polygon",
    shape.fill === "solid",
    shape.dots ?? 0,
    corners.sort(),
  ]);
}
