import { P } from "../../../../core/design/toyPalette.ts";
import type { EventInfo } from "../eventTable.ts";
import type { Sheets } from "./sheets.ts";

interface Court {
  /** Across (x) and along (z). */
  wide: number;
  long: number;
  floor: string;
  draw?(lines: Lines): void;
}

/** Draws in metres from a corner: `x` across the court, `y` along it. */
interface Lines {
  across(y: number, from?: number, to?: number): void;
  along(x: number, from?: number, to?: number): void;
  area(x: [number, number], y: [number, number], colour: string): void;
  arc(x: number, y: number, radius: number, angles: [from: number, to: number]): void;
}

const HALF_TURN: [number, number] = [0, Math.PI];
const BACK: [number, number] = [-Math.PI, 0];

export const COURTS: Record<NonNullable<EventInfo["sport"]>, Court> = {
  badminton: {
    wide: 6.1,
    long: 13.4,
    floor: P.teal,
    draw({ across, along }) {
      for (const y of [0, 0.76, 1.98, 11.42, 12.64, 13.4]) across(y);
      for (const x of [0, 0.46, 5.64, 6.1]) along(x);
      along(3.05, 0, 1.98);
      along(3.05, 11.42, 13.4);
    },
  },
  volleyball: {
    wide: 9,
    long: 18,
    floor: P.blue,
    draw({ across, along, area }) {
      area([0, 9], [6, 12], P.orange);
      for (const y of [0, 6, 9, 12, 18]) across(y);
      for (const x of [0, 9]) along(x);
    },
  },
  basketball: {
    wide: 15,
    long: 28,
    floor: P.honey,
    draw({ across, along, area, arc }) {
      for (const [end, key, turn] of [
        [0, 5.8, HALF_TURN],
        [28, 22.2, BACK],
      ] as const) {
        area([5.05, 9.95], [Math.min(end, key), Math.max(end, key)], P.coral);
        across(key, 5.05, 9.95);
        for (const x of [5.05, 9.95]) along(x, Math.min(end, key), Math.max(end, key));
        arc(7.5, key, 1.8, turn);
        const middle = end ? 28 - 1.575 : 1.575;
        arc(7.5, middle, 6.75, [turn[0] + 0.25, turn[1] - 0.25]);
      }
      for (const y of [0, 14, 28]) across(y);
      for (const x of [0, 15]) along(x);
      arc(7.5, 14, 1.8, [0, 2 * Math.PI]);
    },
  },
  tabletennis: {
    wide: 14,
    long: 7,
    floor: P.brick,
    draw({ across, along }) {
      for (const y of [1, 6]) across(y, 1, 13);
      for (const x of [1, 13]) along(x, 1, 6);
    },
  },
  fencing: {
    wide: 2,
    long: 14,
    floor: P.slate,
    draw({ across, area }) {
      area([0.25, 1.75], [0, 14], P.ice);
      for (const y of [0, 12]) area([0.25, 1.75], [y, y + 2], P.coral);
      for (const y of [0, 2, 5, 7, 9, 12, 14]) across(y, 0.25, 1.75);
    },
  },
  tennis: {
    wide: 10.97,
    long: 23.77,
    floor: P.blue,
    draw({ across, along }) {
      for (const y of [0, 23.77]) across(y);
      for (const y of [5.485, 11.885, 18.285]) across(y, 1.37, 9.6);
      for (const x of [0, 1.37, 9.6, 10.97]) along(x);
      along(5.485, 5.485, 18.285);
    },
  },
};

const CHALK = 0.07;

/** Paints a court round the origin, with its length along z. */
export function layCourt(ground: Sheets, { wide, long, floor, draw }: Court): void {
  const [w, l] = [wide / 2, long / 2];
  ground.patch(0, 0, wide + 1.2, long + 1.2, floor);
  draw?.({
    across(y, from = 0, to = wide) {
      ground.line([from - w, y - l], [to - w, y - l], CHALK, P.white);
    },
    along(x, from = 0, to = long) {
      ground.line([x - w, from - l], [x - w, to - l], CHALK, P.white);
    },
    area([left, right], [near, far], colour) {
      const [x, z] = [(left + right) / 2 - w, (near + far) / 2 - l];
      ground.patch(x, z, right - left, far - near, colour);
    },
    arc: (x, y, radius, angles) => ground.arc(x - w, y - l, radius, angles, CHALK, P.white),
  });
}
