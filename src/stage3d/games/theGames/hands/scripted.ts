import { clamp } from "../../../../core/numbers.ts";
import { Archery } from "../rules/archery.ts";
import { Basketball } from "../rules/basketball.ts";
import { Cricket } from "../rules/cricket.ts";
import { Fencing } from "../rules/fencing.ts";
import { Football } from "../rules/football.ts";
import { type Hands, type Match, RESTING } from "../rules/match.ts";
import { Race } from "../rules/race.ts";
import { Rally } from "../rules/rally.ts";
import { Shooting } from "../rules/shooting.ts";
import { Snooker } from "../rules/snooker.ts";
import { linesToPot } from "../rules/snookerTable.ts";
import { Throwing } from "../rules/throwing.ts";

/** Just before the ball is there: a perfect stroke. */
const IN_TIME = 0.02;
/** So near a lunge arrives. */
const NEAR = 2;
const DRAWN = 1;
const AT_ONCE = 0.001;
const PRESS = { isPressed: true };

/** Puts the aim on a value; false when it can't be had. */
function aimAt(match: Match, at: number): boolean {
  const { sport } = match;
  if (sport instanceof Archery) {
    const { x, y } = sport.targets[at]!;
    Object.assign(sport.aim, { x: x - sport.drift(match), y });
  } else if (sport instanceof Shooting || sport instanceof Football) {
    const { x, y } = sport.targets[at]!;
    Object.assign(sport.aim, { x, y });
    if (sport instanceof Shooting) sport.showFaces();
  } else if (sport instanceof Throwing) sport.aimFor(sport.targets[at]!.x);
  else if (sport instanceof Race) return sport.takeLane(match, at);
  else if (sport instanceof Snooker) {
    const [line] = linesToPot(sport.balls, sport.cue, sport.balls[at + 1]!);
    if (line === undefined) return false;
    sport.turned = line;
  } else if (sport instanceof Fencing) {
    sport.aimedAt = at;
    sport.you = sport.opponent + NEAR;
  } else if (sport instanceof Rally || sport instanceof Basketball || sport instanceof Cricket)
    sport.aimedAt = at;
  return true;
}

/** Makes an attempt ready, and gives the hands that release it; null when there is nothing to release. */
function ready({ sport }: Match, power: number): Partial<Hands> | null {
  if (sport instanceof Archery || sport instanceof Football) sport.drawn = DRAWN;
  else if (sport instanceof Throwing) sport.held = DRAWN;
  else if (sport instanceof Snooker) sport.power = power;
  else if (sport instanceof Basketball) {
    sport.at = { ...sport.targets[sport.aimedAt]! };
    sport.held = sport.top;
  } else if (sport instanceof Race) sport.spur();
  else if (sport instanceof Fencing) {
    sport.you = Math.min(sport.you, sport.opponent + NEAR);
    sport.riposte = 1;
    return sport.lunge ? null : PRESS;
  } else if (sport instanceof Rally || sport instanceof Cricket) {
    if (sport.phase !== "incoming" && sport.phase !== "ball") return null;
    sport.time = sport.arrival - IN_TIME;
    return PRESS;
  } else return PRESS;
  return {};
}

/** What programs that play can do at once, whatever the sport. */
export function scripted(match: Match) {
  const { sport } = match;
  let power = 0.55;
  return {
    /** Puts the aim on the right value. */
    debugScore: () => sport.isOpen && match.rightAt >= 0 && aimAt(match, match.rightAt),
    /** Releases the attempt, or jumps, or runs as fast as can be. */
    debugLoose() {
      const hands = sport.isOpen && ready(match, power);
      if (hands) match.step({ ...RESTING, ...hands }, AT_ONCE);
      return !!hands;
    },
    /** Height and place where there is a target to aim at; else angle and power. */
    debugSetAim(a?: number, b?: number) {
      if (sport instanceof Archery || sport instanceof Shooting || sport instanceof Football) {
        if (a !== undefined) sport.aim.y = clamp(a, 0.25, 2.9);
        if (b !== undefined) sport.aim.x = clamp(b, -9, 9);
      } else if (sport instanceof Throwing) {
        if (a !== undefined) sport.angle = clamp(a, 0.25, 1.2);
        if (b !== undefined) sport.power = clamp(b, 0, 1);
      } else if (sport instanceof Snooker) {
        if (a !== undefined) sport.turned = a;
        if (b !== undefined) power = clamp(b, 0, 1);
      }
    },
    /** Asks the next question at once; false in a race, where it comes along the way. */
    debugNext: () => match.skip(),
  };
}
