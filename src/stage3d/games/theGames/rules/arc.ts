export interface Point3 {
  x: number;
  y: number;
  z: number;
}

/** A flight that leaves one point and is at another after `time` seconds. */
export interface Arc {
  from: Point3;
  to: Point3;
  time: number;
  gravity: number;
}

const GRAVITY = 9.81;

export const timedArc = (from: Point3, to: Point3, time: number, gravity = GRAVITY): Arc => {
  return { from: { ...from }, to: { ...to }, time, gravity };
};

/** Where it is after `t` seconds; it stops at its end. */
export function arcPoint({ from, to, time, gravity }: Arc, t: number): Point3 {
  const share = Math.min(1, Math.max(0, t / time));
  const lift = (gravity / 2) * time * time * share * (1 - share);
  return {
    x: from.x + (to.x - from.x) * share,
    y: from.y + (to.y - from.y) * share + lift,
    z: from.z + (to.z - from.z) * share,
  };
}

/** How far a thing flies that leaves the hand `y0` above the ground. */
export function ballisticRange(
  speed: number,
  angle: number,
  { y0 = 1.8, wind = 0, gravity = GRAVITY } = {},
): number {
  const up = speed * Math.sin(angle);
  const time = (up + Math.sqrt(up * up + 2 * gravity * y0)) / gravity;
  return (speed * Math.cos(angle) + wind) * time;
}

/** The speed that carries a thing so far, to where it is `y0` lower than it left the hand. */
export const launchSpeedFor = (range: number, angle: number, { y0 = 1.8 } = {}): number =>
  (range / Math.cos(angle)) * Math.sqrt(GRAVITY / 2 / (range * Math.tan(angle) + y0));
