import { clamp } from "../../core/numbers.ts";
import type { InputHandle } from "./input.ts";

/** Who steers: the child, or a program that plays and heads for a place across the road. */
export function newPilot(input: InputHandle, firmness = 0.5) {
  let target: number | null = null;
  return {
    /** From −1 to 1, for somebody who is there now. */
    steer: (now: number) => (target === null ? input.x : clamp(firmness * (target - now), -1, 1)),
    hooks: {
      debugSteer(x: number) {
        target = null;
        input.state.x = x;
      },
      debugThrottle(on: boolean) {
        input.state.up = on;
      },
      steerTo(across: number) {
        target = across;
      },
      release() {
        target = null;
      },
    },
  };
}
