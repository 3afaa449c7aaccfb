import type { Hand } from "../../arcade/kit/hands/hand.ts";
import { type ArcherScene, pullAt } from "../games/archer.ts";

export const hand: Hand<ArcherScene> = {
  play(game, wantsRight, { hold, letGo }) {
    const { scene } = game;
    if (scene.arrows.some(({ stuckIn }) => !stuckIn)) return;
    const wanted = scene.banners.find(({ correct, isHit }) => correct === wantsRight && !isHit);
    const pull = wanted && pullAt(game, wanted, { x: 240, y: 160 });
    if (!pull) return;
    const { from, to } = pull;
    hold(from.x, from.y);
    hold(to.x, to.y);
    letGo(to.x, to.y);
  },
};
