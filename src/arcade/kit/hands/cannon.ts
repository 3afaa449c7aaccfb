import { aimFor, type CannonScene, PIVOT } from "../mechanics/cannon.ts";
import type { Hand } from "./hand.ts";

export const hand: Hand<CannonScene> = {
  play(game, wantsRight, { hold, letGo }) {
    const { scene } = game;
    if (scene.ball || scene.shots === 0) return;
    const wanted = scene.chips.find(({ correct, cracked }) => correct === wantsRight && !cracked);
    const aim = aimFor(game, wanted ?? scene.chips.find(({ correct }) => correct === wantsRight)!);
    if (!aim) return;
    hold(PIVOT.x, PIVOT.y);
    hold(aim.x, aim.y);
    letGo(aim.x, aim.y);
  },
};
