import type { Hand } from "../../arcade/kit/hands/hand.ts";
import { placesIn } from "../games/choosing.ts";
import { PAINTER, podAtAim, type SplatScene, turns } from "../games/splat.ts";

export const hand: Hand<SplatScene> = {
  /** Fires when the pod that it wants will be at the mark as the paint lands. */
  play(game, wantsRight, { tap }) {
    const { scene } = game;
    if (scene.blobs.length > 0) return;
    const isWanted = [0.12, 0.2, 0.28].every((seconds) => {
      const pod = podAtAim(scene, placesIn(game), seconds * turns(game));
      return pod?.correct === wantsRight;
    });
    if (isWanted) tap(PAINTER.x, 308);
  },
};
