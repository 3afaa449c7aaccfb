import type { TownContext } from "../context.ts";
import { areaOf } from "../rules/areas.ts";
import { besideCar, carSolid, steerCar, type TownCar } from "../rules/car.ts";
import { putPlayer } from "./place.ts";

const REACH = 3.2;

export const isAtCar = ({ car, player, isInside }: TownContext): boolean =>
  !!car && !car.on && !isInside && Math.hypot(car.x - player.x, car.z - player.z) < REACH;

/** Gets in or out; tells whether there was a car to do so. */
export function useCar(town: TownContext): boolean {
  const { car, player, calls } = town;
  if (!car || !(car.on || isAtCar(town))) return false;
  car.on = !car.on;
  car.speed = 0;
  if (player.body) player.body.root.userData.isHidden = car.on;
  if (car.on) {
    sit(town, car);
    calls.companionLine("Arrows drive, Run is faster. Mind the people.", 6);
  } else {
    const { x, z } = besideCar(car);
    putPlayer(town, x, z, car.turn + Math.PI / 2 + Math.PI);
  }
  return true;
}

function sit({ player }: TownContext, { x, z, turn }: TownCar) {
  Object.assign(player, { x, z, turn, speed: 0 });
}

export function driveOn(town: TownContext, car: TownCar, seconds: number) {
  const { x, y, jump: isFast } = town.input.state;
  steerCar(car, { x, y, isFast }, town.solids.street, seconds, areaOf(false));
  sit(town, car);
}

/** The parked car is in the way like any other. */
export const carInTheWay = ({ car }: TownContext) => (car && !car.on ? [carSolid(car)] : []);
