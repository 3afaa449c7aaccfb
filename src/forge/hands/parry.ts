import type { Hand } from "../../arcade/kit/hands/hand.ts";
import { GOAL, type ParryScene, ZONE } from "../games/parry.ts";

export const hand: Hand<ParryScene> = {
  /** Swings when the wanted answer is well within reach. */
  play({ scene }, wantsRight, { tap }) {
    const wanted = scene.rushers.find(
      ({ correct, gone, y }) => correct === wantsRight && !gone && y > ZONE.top + 8 && y < GOAL - 8,
    );
    if (wanted) tap(wanted.x, wanted.y);
  },
};
