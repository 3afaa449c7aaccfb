import { clamp } from "../../core/numbers.ts";
import { type Area, clampTo } from "./areas.ts";
import { CAR_PLACE } from "./layout.ts";
import { boxAt, pushOut, type Spot, type TownSolid } from "./solids.ts";

/** A car that the child can get into. */
export interface TownCar extends Required<Spot> {
  on: boolean;
  speed: number;
  /** How far it has been driven. */
  driven: number;
}

const CAR_LONG = 4;

export const parkedCar = (): TownCar => {
  return { ...CAR_PLACE, turn: 0, on: false, speed: 0, driven: 0 };
};

export const carSolid = (car: TownCar): TownSolid => boxAt(car, 1.1, CAR_LONG / 2 + 0.2);

interface Wheel {
  /** From −1 to 1, to the right and ahead. */
  x: number;
  y: number;
  isFast: boolean;
}

/** One step behind the wheel. */
export function steerCar(
  car: TownCar,
  { x, y, isFast }: Wheel,
  solids: readonly TownSolid[],
  seconds: number,
  area: Area,
): void {
  const wanted = y > 0.1 ? (isFast ? 16 : 11) : y < -0.1 ? -4 : 0;
  const isFaster = wanted > car.speed;
  const rate = isFaster ? (car.speed < 0 ? 12 : 6) : wanted === 0 ? 3 : 12;
  car.speed += clamp(wanted - car.speed, -rate * seconds, rate * seconds);
  // It turns to the side that is pressed; backwards the other way round, like any car.
  const grip = Math.min(1, Math.abs(car.speed) / 5) * Math.sign(car.speed);
  car.turn -= x * 1.9 * grip * seconds;
  car.x += Math.sin(car.turn) * car.speed * seconds;
  car.z += Math.cos(car.turn) * car.speed * seconds;
  car.driven += Math.abs(car.speed) * seconds;
  clampTo(area, car);
  if (pushOut(car, 1.3, solids)) car.speed *= 0.25;
}

/** Beside the car, clear of it. */
export const besideCar = ({ x, z, turn }: TownCar): Spot => {
  return { x: x + 2.4 * Math.cos(turn), z: z - 2.4 * Math.sin(turn) };
};
