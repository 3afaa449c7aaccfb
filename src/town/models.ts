import { Object3D } from "three";
import { loadModel } from "../stage3d/kit/models.ts";
import type { TownSubject } from "./data/settings.ts";
import type { TownLook } from "./data/townLooks.ts";

/** A thing of the town's shelves by its name, not to be changed. What did not come is left out. */
export type Shelves = (name: string) => Object3D;

/** Loads all that a street is built of. `subject/…` are the toys and hedges of its subject. */
export async function loadShelves(subject: TownSubject, look: TownLook): Promise<Shelves> {
  const load = (path: string) =>
    loadModel(`town/${path}`).then(
      ({ scene }) => scene,
      () => null,
    );
  const [things, houses, own, colony] = await Promise.all([
    load("things"),
    load("houses"),
    subject === "maths" ? load("things") : load(`subjects/${subject}`),
    look === "colony" ? load("colony") : null,
  ]);
  return (name) => {
    const [part, toy] = name.split("/");
    const shelves = toy ? [own] : [colony, things, houses];
    for (const shelf of shelves) {
      const found = shelf?.getObjectByName(toy ?? part!);
      if (found) return found;
    }
    return new Object3D();
  };
}
