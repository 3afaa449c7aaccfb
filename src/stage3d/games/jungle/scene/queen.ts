import type { Vector3 } from "three";
import type { Character } from "../../../kit/characters.ts";
import type { SoftShadows } from "../../../kit/softShadows.ts";
import { alongPath, pathZ } from "../path.ts";
import type { Quest } from "../rules.ts";
import { crown } from "./valley.ts";

/** She waits behind the gate, and comes out of it to whoever has come for her. */
export class Queen {
  constructor(
    private readonly queen: Character,
    private readonly gate: number,
    private readonly shadows: SoftShadows,
  ) {
    const top = crown();
    top.position.y = 1.93;
    queen.root.add(top);
    queen.put({ x: gate + 1, z: pathZ(gate), turn: alongPath(gate) + Math.PI });
    queen.root.visible = false;
  }

  /** `after` are the seconds since the end. */
  update({ of, stage, end, x }: Quest, camera: Vector3, after: number, seconds: number): void {
    const { queen } = this;
    if (of - stage > 1) return;
    queen.root.visible = true;
    if (end === "won") {
      const goal = x + 3.4;
      const at = Math.max(goal, this.gate + 1 - 17 * Math.max(0, after - 0.3));
      const z = pathZ(at);
      const isThere = at === goal;
      const turn = isThere ? Math.atan2(camera.x - at, camera.z - z) : alongPath(at) + Math.PI;
      queen.put({ x: at, z, turn });
      if (!isThere) queen.locomote(1);
      else if (queen.state !== "win") queen.play("win");
      this.shadows.cast({ x: at, z, y: 0.09, wide: 1, deep: 1 });
    }
    queen.update(seconds);
  }
}
