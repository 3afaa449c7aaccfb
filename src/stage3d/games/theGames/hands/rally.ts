import type { EventModule } from "../rules/match.ts";
import { type Play, type Player, read } from "./hand.ts";

interface Timed extends EventModule {
  aimedAt: number;
  phase: string;
  readonly arrival: number;
  readonly time: number;
}

/** Presses its way along a row of values. */
function* walkTo({ wait, wanted }: Player, sport: EventModule): Play {
  while (sport.isOpen && sport.aimedAt !== wanted()) {
    yield* wait(0.01, { turn: Math.sign(wanted() - sport.aimedAt) });
    yield* wait(0.25);
  }
}

/** Picks a value and strikes as the ball comes, about 0.12 s off: rallies and cricket. */
export function* pickAndStrike(player: Player, sport: Timed): Play {
  const { wait, off } = player;
  for (;;) {
    yield* read(player);
    yield* walkTo(player, sport);
    const late = off();
    const isComing = () => sport.phase === "incoming" || sport.phase === "ball";
    while (sport.isOpen && !(isComing() && sport.time > sport.arrival + late))
      yield* wait(player.step);
    if (sport.isOpen) yield* wait(0.01, { isPressed: true });
    yield* wait(0.2);
  }
}

/** Walks to a spot and lets go near the top of the meter. */
export function* walkAndShoot(player: Player, sport: EventModule): Play {
  for (;;) {
    yield* read(player);
    yield* walkTo(player, sport);
    yield* player.wait(0.5);
    yield* player.wait(0.75 + player.off(), { isHolding: true });
    yield* player.wait(0.1);
  }
}
