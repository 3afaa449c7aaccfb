import { type AssembleScene, currentSocket, onMachine } from "../mechanics/assemble.ts";
import type { Hand } from "./hand.ts";

export const hand: Hand<AssembleScene> = {
  /** Who wants to be wrong drops one wrong part on each socket, then goes on. */
  play({ scene }, wantsRight, { hold, letGo }) {
    if (scene.phase !== "build") return;
    const socket = currentSocket(scene);
    const wanted = wantsRight || socket.tried;
    const part = scene.parts3.find(({ correct }) => correct === wanted);
    if (part?.state !== "home" || part.y > 300) return;
    const at = onMachine(scene, socket);
    hold(part.x, part.y);
    hold(at.x, at.y);
    letGo(at.x, at.y);
  },
};
