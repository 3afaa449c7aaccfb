import { chipInRing, type RhythmScene } from "../mechanics/rhythm.ts";
import type { Hand } from "./hand.ts";

export const hand: Hand<RhythmScene> = {
  play(game, wantsRight, { tap }) {
    if (chipInRing(game)?.correct === wantsRight) tap(240, 300);
  },
};
