import type { SnakeScene } from "../mechanics/snake.ts";
import { middleOf } from "../mechanics/snakeBoard.ts";
import type { Hand } from "./hand.ts";

export const hand: Hand<SnakeScene> = {
  play({ scene }, wantsRight, { tap }) {
    const wanted = scene.chips.find(({ correct, gone }) => correct === wantsRight && !gone);
    if (!wanted || scene.goal === wanted) return;
    const { x, y } = middleOf(wanted);
    tap(x, y);
  },
};
