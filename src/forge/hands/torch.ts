import type { Hand } from "../../arcade/kit/hands/hand.ts";
import { pointsBetween, unitsDown } from "../../arcade/kit/shape.ts";
import { HELD, type TorchScene } from "../games/torch.ts";

export const hand: Hand<TorchScene> = {
  /** Carries the torch to a word until that can be read, then lights it. */
  play({ scene }, wantsRight, { tap, hold, letGo }) {
    const wanted = scene.braziers.find(({ correct, isOut }) => correct === wantsRight && !isOut);
    if (!wanted) return;
    const { x, y } = wanted;
    if (pointsBetween(scene.torch, wanted) < 40) {
      letGo(x, y);
      tap(x, y);
    } else hold(x, y + unitsDown(HELD));
  },
};
