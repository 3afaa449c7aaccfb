import { Writing } from "../../stage3d/kit/writing.ts";
import type { TownContext } from "../context.ts";
import type { Speaker, Talk } from "./talk.ts";

const PLATE = {
  wide: 2,
  high: 0.34,
  size: 0.24,
  ink: "#5dff8a",
  ground: "#26344f",
  rim: "#26344f",
};

/**
 * Names over heads; who speaks has words there. Who walks along has none in a hall, where it would lie
 * over the letters that a child reads.
 */
export function nameThem(town: TownContext, talk: Talk) {
  const writing = new Writing(512, 64);
  town.scene.add(writing.mesh);
  const frames: (() => void)[] = [];
  town.frames.always.push(() => {
    for (const frame of frames) frame();
    writing.update();
  });
  return (who: Speaker, walksAlong = false) => {
    const sign = writing.hang(who.name, PLATE, { x: 0, y: 0, z: 0 });
    frames.push(() => {
      const { body } = who;
      const isNamed = body?.root.visible && !talk.isTalking(who) && !(walksAlong && town.isInside);
      sign.size = isNamed ? 1 - town.above : 0;
      if (!body) return;
      const { x, y, z } = body.root.position;
      Object.assign(sign, { x, y: y + who.high + 0.1, z });
    });
  };
}
