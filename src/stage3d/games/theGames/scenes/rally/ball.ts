import type { Mesh } from "three";
import type { EventContext } from "../../eventContext.ts";
import type { Rally } from "../../rules/rally.ts";
import type { Look } from "./rallyLooks.ts";

/** Half the table that table tennis is played on. */
const TABLE = { wide: 0.76, long: 1.37 };

/** The ball on its way, and where it ends up. */
export class RallyBall {
  readonly mesh: Mesh;
  /** Seconds since the point was made. */
  rested = 0;

  constructor(
    private readonly context: EventContext,
    private readonly sport: Rally,
    private readonly look: Look,
  ) {
    this.mesh = context.toy(look.ball);
    this.mesh.scale.setScalar(look.size);
  }

  update(seconds: number): void {
    const { mesh, sport, look, context } = this;
    const { surfaceY, ballR } = sport.court;
    const { x, y, z } = sport.ball;
    mesh.position.set(x, y, z);
    this.rested = sport.phase === "done" ? this.rested + seconds : 0;
    if (sport.phase === "done") this.rest(y);
    if (look.ball === "shuttle") {
      // The cork flies first.
      const goes = sport.phase === "outgoing" ? 1 : -1;
      mesh.rotation.x = goes * (Math.PI / 2 + 0.5 - Math.min(1, sport.time));
    } else mesh.rotation.x -= 9 * seconds;
    const wide = 1.6 * look.size * ballR;
    const isOver = Math.abs(x) < TABLE.wide && Math.abs(z) < TABLE.long;
    const floor = isOver ? surfaceY : 0;
    context.shadows.cast({ x, z: mesh.position.z, y: floor, wide, deep: wide });
  }

  /** A winner bounces on and away; any other ball drops. */
  private rest(y: number) {
    const { rested, sport, context } = this;
    const { position } = this.mesh;
    if (context.match.call?.tone === "good") {
      position.z -= rested * sport.court.pace * 3;
      position.y = Math.max(0.05, y + Math.abs(Math.sin(4 * rested)) * 0.7 - 0.5 * rested);
      return;
    }
    const floor = Math.abs(position.z) < TABLE.long ? sport.court.surfaceY : 0;
    position.y = Math.max(floor + 0.05, y - 3 * rested ** 2);
  }
}
