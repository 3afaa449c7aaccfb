import { aimFor, type BounceScene, LAUNCHER } from "../mechanics/bounce.ts";
import type { Hand } from "./hand.ts";

export const hand: Hand<BounceScene> = {
  play(game, wantsRight, { hold, letGo }) {
    const { scene } = game;
    if (scene.ball || scene.balls === 0) return;
    // When no wrong one is left, a ball may as well go nowhere.
    const wanted = scene.chips.find(({ correct, dead }) => correct === wantsRight && !dead);
    const aim = aimFor(game, wanted);
    if (!aim) return;
    hold(LAUNCHER.x, LAUNCHER.y);
    hold(aim.x, aim.y);
    letGo(aim.x, aim.y);
  },
};
