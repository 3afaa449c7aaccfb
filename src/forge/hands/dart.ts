import type { Hand } from "../../arcade/kit/hands/hand.ts";
import { type DartScene, sectorAtTop, THROWER } from "../games/dart.ts";

export const hand: Hand<DartScene> = {
  /** Throws when the wanted answer is well under the pointer. */
  play({ scene }, wantsRight, { tap }) {
    const isWanted = [-0.25, 0, 0.25].every((slip) => {
      const { angle, sectors } = scene;
      const answer = sectors[sectorAtTop({ angle: angle + slip, sectors })];
      return answer?.correct === wantsRight;
    });
    if (isWanted) tap(THROWER.x, THROWER.y);
  },
};
