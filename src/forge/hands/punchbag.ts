import type { Hand } from "../../arcade/kit/hands/hand.ts";
import { blockAt, HERO_X, markerY, type PunchbagScene } from "../games/punchbag.ts";

export const hand: Hand<PunchbagScene> = {
  /** Stops the marker beside the block that it wants. */
  play({ scene }, wantsRight, { tap }) {
    const y = markerY(scene);
    const block = blockAt(scene, y);
    if (block?.correct === wantsRight && Math.abs(block.y - y) < 15) tap(HERO_X, 200);
  },
};
