import type { Snooker } from "../rules/snooker.ts";
import { linesToPot } from "../rules/snookerTable.ts";
import { type Play, type Player, read } from "./hand.ts";

const SPEED = 0.9;

/** Turns the cue by presses until the guide shows the pot, and strikes well. */
export function* aimAndPot(player: Player, sport: Snooker): Play {
  const { wait, wanted, off } = player;
  for (;;) {
    yield* read(player);
    const { balls, cue } = sport;
    const ball = balls.find(({ value }) => value === wanted());
    if (!ball || ball.potted) continue;
    const line = linesToPot(balls, cue, ball)[0] ?? Math.atan2(ball.z - cue.z, ball.x - cue.x);
    for (let tries = 0; tries < 12 && Math.abs(sport.angle - line) > 0.003; tries++) {
      const way = line - sport.turned;
      const press = Math.abs(way) / SPEED;
      yield* wait(Math.max(0.05, press > 0.2 ? press + off() : press), { x: Math.sign(way) });
      yield* wait(0.25);
    }
    yield* wait(0.8 + off(), { isHolding: true });
    yield* wait(0.2);
  }
}
