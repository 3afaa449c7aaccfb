import { conflict } from "../core/http.ts";
import { type Child, childRecords } from "../core/store.ts";
import { dayOf } from "../learner/days.ts";

const MEALS_A_DAY = 3;
const MEALS_A_LEVEL = 5;

function nameFor({ yearGroup }: Child): string {
  if (yearGroup <= 2) return "Pip";
  return yearGroup <= 6 ? "Comet" : "Juno";
}

const recordOf = childRecords("pet", (child) => ({
  name: nameFor(child),
  meals: 0,
  fedOn: "",
  mealsThatDay: 0,
}));

export function petOf(child: Child): { name: string; level: number } {
  const { name, meals } = recordOf(child);
  return { name, level: 1 + Math.floor(meals / MEALS_A_LEVEL) };
}

export function feedPet(child: Child, now: number): void {
  const pet = recordOf(child);
  if (pet.fedOn !== dayOf(child, now))
    Object.assign(pet, { fedOn: dayOf(child, now), mealsThatDay: 0 });
  if (pet.mealsThatDay >= MEALS_A_DAY) {
    throw conflict(`${pet.name} is full and happy. See you tomorrow!`);
  }
  pet.mealsThatDay += 1;
  pet.meals += 1;
}
