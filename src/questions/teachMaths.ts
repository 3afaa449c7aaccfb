/** The sums behind the teaching pictures: the drawings on screen and on paper both use them. */

/** Nine decimals keep what a child can see and drop what a computer gets wrong (0.3 ÷ 0.1). */
function tidy(value: number): number {
  return Number(value.toFixed(9));
}

/** The digit of a number at a power of ten: 3472 has a 4 at power 2. */
export function digitAt(n: number, power: number): number {
  return Math.floor(tidy(Math.abs(n) / 10 ** power)) % 10;
}

/** The power of ten of a number's first digit. */
export function topPlace(n: number): number {
  return n ? Math.floor(tidy(Math.log10(Math.abs(n)))) : 0;
}

interface TenFrames {
  counters: number;
  /** Further counters, in a second colour. */
  add?: number;
  frames?: number;
}

/** How many counters the ten frames of a picture hold. */
export function tenFrameCapacity({ counters, add = 0, frames }: TenFrames): number {
  return 10 * (frames ?? Math.max(1, Math.ceil((counters + add) / 10)));
}

/** The time some minutes later, or earlier; it wraps round midnight. */
export function addMinutes(hour: number, minute: number, add: number): { h: number; m: number } {
  const day = 24 * 60;
  const time = (((hour * 60 + minute + add) % day) + day) % day;
  return { h: Math.floor(time / 60), m: time % 60 };
}

export const SOLID_FACES: Record<string, number> = {
  cube: 6,
  cuboid: 6,
  "triangular-prism": 5,
  "square-pyramid": 5,
  tetrahedron: 4,
};

interface SolidSize {
  solid: string;
  w?: number;
  d?: number;
  h?: number;
}

/** Of a cube, which needs one length, or a cuboid, which needs all three. */
export function surfaceArea({ solid, w, d, h }: SolidSize): number | null {
  if (solid === "cube") {
    const side = w ?? d ?? h;
    return side === undefined ? null : 6 * side ** 2;
  }
  if (solid !== "cuboid" || w === undefined || d === undefined || h === undefined) return null;
  return 2 * (w * d + w * h + d * h);
}
