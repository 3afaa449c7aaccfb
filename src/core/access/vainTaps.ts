import { DOUBLE_TAP_MS } from "./doubleTap.ts";

/** Taps in a row of which nothing came. */
interface VainTaps {
  count: number;
  /** When the last one was, and how many presses something had come of by then. */
  at: number;
  heeded: number;
}

export const NO_TAPS: VainTaps = { count: 0, at: Number.NEGATIVE_INFINITY, heeded: 0 };

/** Counts a tap. Two quick ones are one: some children tap like that. */
export function countTap(taps: VainTaps, at: number, heeded: number): VainTaps {
  if (heeded !== taps.heeded) return { count: 1, at, heeded };
  const isSecond = at - taps.at < DOUBLE_TAP_MS;
  return { count: taps.count + (isSecond ? 0 : 1), at, heeded };
}

/** Whether the child has to be shown how it is done. */
export const isAtALoss = ({ count, heeded }: VainTaps, now: number) => count >= 2 && heeded === now;

interface Spot {
  x: number;
  y: number;
}

type Box = Pick<DOMRect, "left" | "right" | "top" | "bottom">;

/** How far a finger reaches around its tip. */
const FINGER: Box = { left: 20, right: 20, top: 4, bottom: 42 };
const STEP = 8;
const ROUND = 64;
/** Nearer to one of the things it would seem to be on it. */
const CLEAR = 26;

const overlap = (one: Box, other: Box) =>
  Math.max(0, Math.min(one.right, other.right) - Math.max(one.left, other.left)) *
  Math.max(0, Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top));

/**
 * How much a finger there would point at one of the things: it is nearer than the next, or quite near, or
 * at the tip or just above it.
 */
function pointsAt({ x, y }: Spot, things: readonly Box[]): number {
  const far = things.map(({ left, right, top, bottom }) =>
    Math.hypot(Math.max(left - x, 0, x - right), Math.max(top - y, 0, y - bottom)),
  );
  const [nearest = 0, next = nearest] = far.toSorted((one, other) => one - other);
  const isOnOne = things.some(
    ({ left, right, top, bottom }) =>
      x > left + 4 && x < right - 4 && y > top && y < bottom + ROUND,
  );
  return next - nearest + Math.max(0, CLEAR - nearest) + (isOnOne ? 3 * CLEAR : 0);
}

/** Where a finger shows what to do with things, and points at none of them: between them, else beside. */
export function besideAll(things: readonly Box[], page: { width: number; height: number }): Spot {
  const left = Math.min(...things.map((thing) => thing.left)) - ROUND;
  const right = Math.max(...things.map((thing) => thing.right)) + ROUND;
  const top = Math.min(...things.map((thing) => thing.top));
  const bottom = Math.max(...things.map((thing) => thing.bottom)) + ROUND;
  const middle = { x: (left + right) / 2, y: (top + bottom) / 2 };
  let found = middle;
  let least = Number.POSITIVE_INFINITY;
  for (let y = Math.max(top, 8); y < Math.min(bottom, page.height - FINGER.bottom); y += STEP) {
    for (let x = Math.max(left, 24); x < Math.min(right, page.width - 24); x += STEP) {
      const finger = {
        left: x - FINGER.left,
        right: x + FINGER.right,
        top: y - FINGER.top,
        bottom: y + FINGER.bottom,
      };
      const hidden = things.reduce((sum, thing) => sum + overlap(finger, thing), 0);
      const away = Math.hypot(x - middle.x, y - middle.y);
      const score = 0.15 * hidden + 4 * pointsAt({ x, y }, things) + away;
      if (score >= least) continue;
      least = score;
      found = { x, y };
    }
  }
  return found;
}
