import { expect, test } from "vitest";
import { parkedCar, steerCar } from "./car.ts";
import { circleAt, type TownSolid } from "./solids.ts";

const AREA = { x: 0, z: 0, left: -99, right: 99, far: -99, near: 99 };

function driveOn(x: number, y: number, seconds: number, solids: TownSolid[] = []) {
  const car = { ...parkedCar(), x: 0, z: 0 };
  for (let i = 0; i < seconds * 60; i++)
    steerCar(car, { x, y, isFast: false }, solids, 1 / 60, AREA);
  return car;
}

test("the right key steers to the right, and in reverse the car's tail goes there", () => {
  // It looks along +z, so its right is −x.
  expect(driveOn(1, 1, 1).x).toBeLessThan(-0.3);
  expect(driveOn(1, -1, 1).x).toBeLessThan(-0.1);
  expect(driveOn(1, 0, 1).turn).toBe(0);
});

test("it reaches its speed, and a wall stops it", () => {
  expect(driveOn(0, 1, 4)).toMatchObject({ speed: 11 });
  const stopped = driveOn(0, 1, 6, [circleAt({ x: 0, z: 20 }, 1)]);
  expect(Math.hypot(stopped.x, stopped.z - 20)).toBeGreaterThanOrEqual(2.29);
});
