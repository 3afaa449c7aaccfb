import { lerp } from "../../../../core/numbers.ts";
import type { Character } from "../../../kit/characters.ts";
import type { Crossing } from "../rules.ts";
import type { Stones } from "./stones.ts";

/** The hero on the stones, at the far shore, or in the water. */
export class Traveller {
  isHome = false;
  /** Seconds since the end. */
  after = 0;
  private time = 0;

  constructor(
    private readonly crossing: Crossing,
    private readonly hero: Character,
    private readonly stones: Stones,
    private readonly shore: number,
  ) {}

  update(eye: { x: number; z: number }, water: number, seconds: number): void {
    const { crossing, hero, stones } = this;
    const { x, y, z, end, base, hop } = crossing;
    this.time += seconds;
    if (end) this.after += seconds;
    if (end === "won") {
      // Three leaps more, and there is sand under the feet.
      const share = Math.min(1, this.after / 1.1);
      const far = lerp(x, this.shore + 5, share);
      hero.put({ x: far, y: Math.abs(Math.sin(2 * Math.PI * share)) * 2.4 + 0.3 * share, z });
      if (share === 1 && !this.isHome) {
        this.isHome = true;
        hero.play("win");
      }
      if (this.isHome) hero.face(Math.atan2(eye.x - far, eye.z - z));
    } else if (end)
      hero.put({ x, y: Math.max(water, -0.6) - 0.7 + 0.2 * Math.sin(2 * this.time), z });
    else hero.put({ x, y: y + (hop ? 0 : stones.heightOf(base)), z, turn: Math.PI / 2 });
    hero.update(seconds);
  }
}
