import { Matrix4, type Object3D, Vector3 } from "three";
import type { Placed } from "../../../kit/toys.ts";
import { placeOf } from "../rules.ts";

const ISLANDS = [
  ["islet", 0.5, 300, 3],
  ["lighthouse", 1.5, 330, 4],
  ["sea-rock", 1.7, 300, 4],
  ["islet", 2.6, 340, 3.4],
  ["sea-rock", 3.3, 280, 3],
  ["islet", 4.2, 310, 2.6],
  ["sea-rock", 5.1, 330, 5],
  ["islet", 5.8, 380, 4],
  ["sea-rock", 6.15, 260, 2.4],
] as const;

/** What lies round the battle. */
export const layIslands = (part: (name: string) => Object3D): Placed[] =>
  ISLANDS.map(([name, bearing, range, size]) => {
    const { x, z } = placeOf({ bearing, range });
    const at = new Matrix4().makeRotationY(bearing).scale(new Vector3(size, size, size));
    return { model: part(name), at: at.setPosition(x, 0, z) };
  });
