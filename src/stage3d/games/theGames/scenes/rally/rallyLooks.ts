import type { MOVES } from "../../kit/moves.ts";
import type { Rally } from "../../rules/rally.ts";

/** How a sport is seen, and with what it is played. */
export interface Look {
  racket?: string;
  ball: string;
  /** A toy's ball: a real one is a dot from here. */
  size: number;
  move: keyof typeof MOVES;
  eye: [y: number, z: number];
  /** What must be seen where the zones are. */
  middle: number;
  high: number;
  /** The values behind the far court. */
  boards: { y: number; z: number };
  /** Half the net's length. */
  net?: number;
}

export const LOOKS: Record<Rally["sport"], Look> = {
  tabletennis: {
    racket: "paddle",
    ball: "table-ball",
    size: 1.5,
    move: "drive",
    eye: [3, 6.2],
    middle: 1.7,
    high: 5,
    boards: { y: 1.85, z: -4.6 },
  },
  tennis: {
    racket: "racket",
    ball: "tennis-ball",
    size: 3,
    move: "drive",
    eye: [4.8, 22.5],
    middle: 0.3,
    high: 18,
    boards: { y: 2.5, z: -15.6 },
    net: 6.4,
  },
  badminton: {
    racket: "light-racket",
    ball: "shuttle",
    size: 3,
    move: "smash",
    eye: [3.8, 12.5],
    middle: 1.6,
    high: 9,
    boards: { y: 2.1, z: -8.4 },
    net: 3.05,
  },
  volleyball: {
    ball: "volley-ball",
    size: 1.5,
    move: "smash",
    eye: [4.8, 12],
    middle: 2.6,
    high: 10.4,
    boards: { y: 2, z: -10.8 },
    net: 4.75,
  },
};
