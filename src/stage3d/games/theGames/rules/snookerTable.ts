/** Metres from the table's middle: `x` along it, `z` across, to the right of who looks up the table. */
export interface Spot {
  x: number;
  z: number;
}

export interface SnookerBall extends Spot {
  vx: number;
  vz: number;
  kind: "cue" | "option" | "red";
  /** Which value it carries. */
  value: number;
  potted: boolean;
}

export const TABLE = { long: 1.7845, wide: 0.889, radius: 0.02625 };
const { long, wide, radius } = TABLE;
const POCKETS = [-1, 0, 1].flatMap((x) =>
  [-1, 1].map((side) => ({
    x: x * long,
    z: side * (x ? wide : 0.909),
    radius: x ? 0.085 : 0.07,
    // A little before its middle: so a ball falls in before it meets the cushion.
    mouth: { x: x * (long - 0.03), z: side * (x ? wide - 0.03 : 0.88) },
  })),
);
const STOPS = 0.02;
const SLOWS = 0.55;
const BOUNCE = 0.8;
const SUBSTEPS = 6;

export const isMoving = ({ vx, vz }: SnookerBall): boolean => Math.hypot(vx, vz) >= STOPS;

const onTable = (balls: readonly SnookerBall[]) => balls.filter(({ potted }) => !potted);

/** Rolls all balls on. Gives those that dropped, in their order, and how many touched. */
export function roll(balls: readonly SnookerBall[], seconds: number) {
  const potted: SnookerBall[] = [];
  let touches = 0;
  const h = seconds / SUBSTEPS;
  for (let i = 0; i < SUBSTEPS; i++) {
    for (const ball of onTable(balls)) if (rolls(ball, h)) potted.push(ball);
    const left = onTable(balls);
    left.forEach((a, k) => {
      for (const b of left.slice(k + 1)) if (collide(a, b, h)) touches++;
    });
  }
  return { potted, touches };
}

/** Moves one ball; true when it dropped. */
function rolls(ball: SnookerBall, h: number): boolean {
  const speed = Math.hypot(ball.vx, ball.vz);
  if (speed < STOPS) {
    ball.vx = ball.vz = 0;
    return false;
  }
  const share = Math.max(0, speed - SLOWS * h) / speed;
  ball.vx *= share;
  ball.vz *= share;
  ball.x += ball.vx * h;
  ball.z += ball.vz * h;
  const far = POCKETS.map((pocket) => Math.hypot(ball.x - pocket.x, ball.z - pocket.z));
  if (POCKETS.some((pocket, i) => far[i]! < pocket.radius)) {
    Object.assign(ball, { potted: true, vx: 0, vz: 0 });
    return true;
  }
  if (POCKETS.some((pocket, i) => far[i]! < pocket.radius + 1.5 * radius)) return false;
  const [endX, endZ] = [long - radius, wide - radius];
  if (Math.abs(ball.x) > endX) {
    ball.x = Math.sign(ball.x) * endX;
    ball.vx *= -BOUNCE;
  }
  if (Math.abs(ball.z) > endZ) {
    ball.z = Math.sign(ball.z) * endZ;
    ball.vz *= -BOUNCE;
  }
  return false;
}

/** Equal balls exchange what they have along the line between them, as it was when they touched. */
function collide(a: SnookerBall, b: SnookerBall, h: number): boolean {
  let [x, z] = [b.x - a.x, b.z - a.z];
  const far = Math.hypot(x, z);
  if (far >= 2 * radius || far === 0) return false;
  const [vx, vz] = [b.vx - a.vx, b.vz - a.vz];
  const speed = vx * vx + vz * vz;
  const closing = x * vx + z * vz;
  let since = 0;
  if (closing < 0) {
    // A fast ball is millimetres inside the other by now, and would send it elsewhere.
    const root = Math.sqrt(closing * closing + speed * (4 * radius * radius - far * far));
    since = Math.min(h, (closing + root) / speed);
    x -= vx * since;
    z -= vz * since;
  }
  const apart = Math.hypot(x, z);
  const [nx, nz] = [x / apart, z / apart];
  const push = -(vx * nx + vz * nz);
  const isHit = push > 0;
  if (isHit) {
    for (const [ball, side] of [
      [a, -1],
      [b, 1],
    ] as const) {
      ball.x -= ball.vx * since;
      ball.z -= ball.vz * since;
      ball.vx += side * push * nx;
      ball.vz += side * push * nz;
      ball.x += ball.vx * since;
      ball.z += ball.vz * since;
    }
  }
  const deep = 2 * radius - Math.hypot(b.x - a.x, b.z - a.z);
  if (deep > 0) {
    a.x -= (nx * deep) / 2;
    a.z -= (nz * deep) / 2;
    b.x += (nx * deep) / 2;
    b.z += (nz * deep) / 2;
  }
  return isHit;
}

/** The first ball that the cue ball would touch, and how far it would roll until then. */
export function firstContact(balls: readonly SnookerBall[], cue: Spot, angle: number) {
  const [dx, dz] = [Math.cos(angle), Math.sin(angle)];
  let first: { ball: SnookerBall; far: number } | undefined;
  for (const ball of balls) {
    if (ball.kind === "cue" || ball.potted) continue;
    const [x, z] = [ball.x - cue.x, ball.z - cue.z];
    const along = x * dx + z * dz;
    const across = Math.abs(x * dz - z * dx);
    if (along <= 0 || across > 2 * radius) continue;
    const far = along - Math.sqrt(4 * radius * radius - across * across);
    if (!first || far < first.far) first = { ball, far };
  }
  return first;
}

/** Thinner than this, a ball hardly moves. */
const THINNEST = 0.4;

/** The angles at which the cue ball sends this ball into a pocket, the straightest first. */
export function linesToPot(balls: readonly SnookerBall[], cue: Spot, ball: SnookerBall): number[] {
  const lines: { angle: number; straight: number }[] = [];
  const others = balls.filter((other) => other !== ball);
  for (const { mouth, x } of POCKETS) {
    const way = Math.atan2(mouth.z - ball.z, mouth.x - ball.x);
    // The middle pockets take nothing from the side.
    if (!x && Math.abs(Math.sin(way)) < 0.6) continue;
    const touch = {
      x: ball.x - 2 * radius * Math.cos(way),
      z: ball.z - 2 * radius * Math.sin(way),
    };
    const angle = Math.atan2(touch.z - cue.z, touch.x - cue.x);
    const straight = Math.cos(angle - way);
    if (straight < THINNEST) continue;
    if (firstContact(balls, cue, angle)?.ball !== ball) continue;
    const block = firstContact(others, ball, way);
    if (block && block.far < Math.hypot(mouth.x - ball.x, mouth.z - ball.z)) continue;
    lines.push({ angle, straight });
  }
  return lines.sort((a, b) => b.straight - a.straight).map(({ angle }) => angle);
}
