import type { GlideScene } from "../mechanics/glide.ts";
import type { Hand } from "./hand.ts";

export const hand: Hand<GlideScene> = {
  play({ scene }, wantsRight, { hold, letGo }) {
    const { gate, ay, vy } = scene;
    const wanted = gate?.slots.find(({ correct }) => correct === wantsRight);
    if (!gate || !wanted) return;
    // Where it will be in a moment, as it flies now.
    if (ay + 0.22 * vy > wanted.y + gate.dy) hold(30, 160);
    else letGo(30, 160);
  },
};
