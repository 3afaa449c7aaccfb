import type { Hand } from "../../arcade/kit/hands/hand.ts";
import { LAUNCHER, type LobScene, landsAt, padAt } from "../games/lob.ts";

export const hand: Hand<LobScene> = {
  /** Lobs when the mark is well on the pad that it wants, and none is on its way to another place. */
  play({ scene }, wantsRight, { tap }) {
    const x = landsAt(scene);
    const pad = padAt(scene, x);
    const isStill = scene.pads.every((one) => Math.abs(one.x - scene.slots[one.slot]!.x) < 4);
    if (pad?.correct === wantsRight && isStill && Math.abs(pad.x - x) < 26) tap(LAUNCHER.x, 308);
  },
};
