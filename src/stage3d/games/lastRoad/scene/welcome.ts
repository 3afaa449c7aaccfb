import type { Vector3 } from "three";
import type { Character } from "../../../kit/characters.ts";
import type { Run } from "../rules.ts";

const PACE = 10;

/** People of the depot: they wait under its roof, run to the truck that has arrived, and wave. */
export class Welcome {
  constructor(
    private readonly people: readonly Character[],
    private readonly depot: number,
  ) {
    people.forEach((person, i) => {
      person.put({ x: depot + 16 + 2 * i, z: 5 * (i - 1), turn: -Math.PI / 2 });
      person.root.visible = false;
    });
  }

  update(run: Run, camera: Vector3, seconds: number): void {
    const side = Math.sign(camera.z - run.z) || 1;
    this.people.forEach((person, i) => {
      const { root, position } = person;
      // From afar they are a few pixels and four thousand triangles each.
      root.visible = this.depot - run.x < 150 && run.end !== "out-of-fuel";
      if (!root.visible) return;
      if (run.end === "arrived" && run.speed < 12) {
        const [x, z] = [
          run.x + 8 - 2.6 * i - position.x,
          run.z + side * (1 + 1.9 * i) - position.z,
        ];
        const left = Math.hypot(x, z);
        if (left > 0.3) {
          const step = Math.min(1, (PACE * seconds) / left);
          person.put({
            x: position.x + x * step,
            z: position.z + z * step,
            turn: Math.atan2(x, z),
          });
          person.locomote(0.8);
        } else if (person.state !== "win") {
          person.play("win");
        } else person.face(Math.atan2(camera.x - position.x, camera.z - position.z));
      }
      person.update(seconds);
    });
  }
}
