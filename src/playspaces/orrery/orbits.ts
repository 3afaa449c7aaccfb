import { SOLAR_PLANETS } from "../../core/facts/planets.ts";

/** Something that goes round the Sun. Angles are in degrees, seen from above the Earth's north pole. */
export interface Body {
  name: string;
  colour: string;
  /** On the screen: next to each other, not next to the distances. */
  size: number;
  /** Half of its path's length, in distances from the Earth to the Sun. */
  distance: number;
  /** How far its path is from a circle: 0 for a circle, nearly 1 for a comet's. */
  stretch: number;
  /** Where it is nearest to the Sun. */
  nearest: number;
  /** Where it would have been at the start of 2000 if it always went equally fast. */
  start: number;
  /** In years of the Earth. */
  year: number;
}

const DAYS_A_YEAR = 365.25;
const FULL = 2 * Math.PI;
const RADIANS = Math.PI / 180;

/** Noon of 1 January 2000, from which the planets' places are counted. */
const START_OF_COUNT = Date.UTC(2000, 0, 1, 12);
const DAY = 86_400_000;

export const dayOf = (time: number) => (time - START_OF_COUNT) / DAY;
export const timeOf = (day: number) => START_OF_COUNT + day * DAY;

/** Distance, stretch, nearest place, start, year, size and colour, from the Sun outwards. */
const PATHS = [
  [0.387, 0.2056, 77.46, 252.25, 0.240847, 4, "#c9b8a8"],
  [0.7233, 0.0068, 131.6, 181.98, 0.615197, 6.4, "#f5d491"],
  [1, 0.0167, 102.94, 100.46, 1.000017, 6.8, "#5aa9ff"],
  [1.5237, 0.0934, 336.06, 355.45, 1.880848, 5.2, "#ff7a52"],
  [5.2029, 0.0484, 14.73, 34.4, 11.862615, 13, "#e8b483"],
  [9.5367, 0.0539, 92.6, 49.95, 29.447498, 11, "#f0d9a0"],
  [19.1892, 0.0473, 170.95, 313.24, 84.016846, 8.6, "#9be7e4"],
  [30.0699, 0.0086, 44.96, 304.88, 164.79132, 8.4, "#6c8cff"],
] as const;

export const PLANETS: readonly Body[] = PATHS.map(
  ([distance, stretch, nearest, start, year, size, colour], i) => ({
    name: SOLAR_PLANETS[i]?.label ?? "",
    distance,
    stretch,
    nearest,
    start,
    year,
    size,
    colour,
  }),
);

/** A body that a child has thought of. Its year follows from its distance, as Kepler found. */
export const ownBody = (distance: number, stretch: number): Body => ({
  name: "Yours",
  colour: "#ff8ad8",
  size: 6,
  distance,
  stretch,
  nearest: 225,
  start: 225,
  year: distance ** 1.5,
});

/** How far through its year a body is, from 0 to 1, counted from where it is nearest to the Sun. */
export function partOfYear({ start, nearest, year }: Body, day: number): number {
  const turns = (start - nearest) / 360 + day / (year * DAYS_A_YEAR);
  return turns - Math.floor(turns);
}

export interface Place {
  /** From the Sun, in the Earth's distances. */
  away: number;
  /** In radians. */
  angle: number;
}

/** A place on a body's path: `round` is the angle at the middle of the path, not at the Sun. */
export function onPath({ distance, stretch, nearest }: Body, round: number): Place {
  const x = Math.cos(round) - stretch;
  const y = Math.sqrt(1 - stretch ** 2) * Math.sin(round);
  return { away: distance * Math.hypot(x, y), angle: Math.atan2(y, x) + nearest * RADIANS };
}

/** The angle at the middle of its path for a part of a body's year. */
export function roundAt({ stretch }: Body, part: number): number {
  const mean = part * FULL;
  // Between these two, whatever the path: halving finds it where Newton's steps would jump about.
  let low = mean - stretch;
  let high = mean + stretch;
  for (let i = 0; i < 30; i++) {
    const middle = (low + high) / 2;
    if (middle - stretch * Math.sin(middle) < mean) low = middle;
    else high = middle;
  }
  return (low + high) / 2;
}

export const placeAt = (body: Body, day: number): Place =>
  onPath(body, roundAt(body, partOfYear(body, day)));

/** The day next to `day`, before or after it, on which a body stands in a direction. */
export function dayAtAngle(body: Body, angle: number, day: number): number {
  const { stretch, nearest, year } = body;
  const seen = angle - nearest * RADIANS;
  const round =
    2 *
    Math.atan2(
      Math.sqrt(1 - stretch) * Math.sin(seen / 2),
      Math.sqrt(1 + stretch) * Math.cos(seen / 2),
    );
  const part = (round - stretch * Math.sin(round)) / FULL;
  const turn = part - partOfYear(body, day);
  return day + (turn - Math.round(turn)) * year * DAYS_A_YEAR;
}

/** Kilometres a second, at a distance from the Sun. */
export const speedAt = ({ distance }: Body, away: number) =>
  29.785 * Math.sqrt(2 / away - 1 / distance);

/** The smallest arc that has all bodies in it, seen from the Sun, in degrees. */
export function arcOf(bodies: readonly Body[], day: number): number {
  const angles = bodies
    .map((body) => (((placeAt(body, day).angle / RADIANS) % 360) + 360) % 360)
    .sort((a, b) => a - b);
  const gaps = angles.map((angle, i) => {
    const next = angles[i + 1] ?? (angles[0] as number) + 360;
    return next - angle;
  });
  return 360 - Math.max(...gaps);
}
