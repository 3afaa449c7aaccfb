import { P } from "../../../../../core/design/toyPalette.ts";
import type { Strips } from "../../kit/strips.ts";
import type { Snooker } from "../../rules/snooker.ts";
import { firstContact, type Spot } from "../../rules/snookerTable.ts";
import { CLOTH, place, radius } from "./table.ts";

const ahead = (from: Spot, far: number, way: number): Spot => {
  return { x: from.x + Math.cos(way) * far, z: from.z + Math.sin(way) * far };
};

/** Where the cue ball will go, where it will touch, and where that ball goes then. */
export function drawGuide(lines: Strips, { isOpen, balls, cue, angle, power }: Snooker): void {
  if (!isOpen) return;
  const first = firstContact(balls, cue, angle);
  const touch = ahead(cue, first?.far ?? 4, angle);
  lines.lay(place(cue), place(touch), 0.008, P.white);
  if (first) {
    const way = Math.atan2(first.ball.z - touch.z, first.ball.x - touch.x);
    lines.lay(place(first.ball), place(ahead(first.ball, 0.6, way)), 0.011, P.straw);
    const [left, right] = [ahead(touch, radius, way + 1.57), ahead(touch, radius, way - 1.57)];
    lines.lay(place(left), place(right), 0.012, P.white);
  }
  if (!power) return;
  const foot = place(ahead(cue, 0.22, angle + 1.57), CLOTH + 0.02);
  lines.lay(foot, { ...foot, y: foot.y + 0.3 }, 0.025, P.navy);
  const ink = power > 0.85 ? P.red : P.lime;
  lines.lay(foot, { ...foot, y: foot.y + 0.3 * power }, 0.035, ink);
}
