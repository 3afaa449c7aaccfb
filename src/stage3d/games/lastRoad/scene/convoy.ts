import type { Object3D, Vector3 } from "three";
import { clamp, lerp } from "../../../../core/numbers.ts";
import type { SoftShadows } from "../../../kit/softShadows.ts";
import type { Run } from "../rules.ts";
import type { Effects } from "./effects.ts";
import { Trucks } from "./trucks.ts";

const bounce = (far: number, speed: number) => 0.0016 * speed * Math.sin(far * 1.3);

/** The child's truck and its rivals on the road. */
export class Convoy {
  readonly trucks: Trucks;
  private turn = 0;
  private lean = 0;

  constructor(
    tanker: Object3D,
    private readonly run: Run,
    private readonly effects: Effects,
    private readonly shadows: SoftShadows,
  ) {
    this.trucks = new Trucks(tanker, 1 + run.rivals.length);
  }

  update(eye: Vector3, seconds: number): void {
    const { run, trucks, effects, shadows } = this;
    const { x, z, speed, rivals } = run;
    const steer = run.end ? 0 : run.steer;
    const share = (pace: number) => Math.min(1, pace * seconds);
    this.turn = lerp(this.turn, -0.26 * steer, share(8));
    this.lean = lerp(this.lean, -0.09 * steer, share(6));
    const { turn, lean } = this;
    trucks.put(0, { x, z, turn, lean, far: x, steer, bounce: bounce(x, speed) });
    rivals.forEach(({ x, z, v, targetZ }, i) => {
      const aside = clamp(targetZ - z, -8, 8);
      const way = { turn: -0.04 * aside, lean: 0, far: x, steer: aside / 8 };
      trucks.put(i + 1, { x, z, ...way, bounce: bounce(x, v) });
      // What comes that near to the camera would fill the picture.
      trucks.bodies[i + 1]!.visible = Math.abs(x - eye.x) > 5 || Math.abs(z - eye.z) > 6;
    });
    const moving = [run, ...rivals.map(({ x, z, v }) => ({ x, z, speed: v }))];
    effects.trail(moving, seconds);
    for (const truck of moving) shadows.cast({ x: truck.x, z: truck.z, wide: 6, deep: 3 });
  }
}
