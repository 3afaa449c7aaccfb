import { type Hands, type Match, RESTING } from "../rules/match.ts";

/** How a child plays, step by step. `knows` goes for the right value, `guesses` for any. */
export type Child = "knows" | "guesses";
export type Play = Generator<Hands>;

/** What every hand needs: it thinks for four to five seconds, and presses up to 0.12 s off. */
export interface Player {
  match: Match;
  /** The value that this child goes for. */
  wanted: () => number;
  wait: (seconds: number, doing?: Partial<Hands>) => Play;
  off: () => number;
  /** Seconds from one to the next. */
  step: number;
}

export function playerOf(match: Match, child: Child, step: number): Player {
  let [asked, choice] = [0, 0];
  return {
    match,
    step,
    wanted() {
      if (match.asked !== asked) {
        asked = match.asked;
        choice = Math.floor(match.randomBetween(0, match.values.length));
      }
      return child === "knows" ? match.rightAt : choice;
    },
    *wait(seconds, doing = {}) {
      const { asked: now } = match;
      for (let t = 0; t < seconds && match.asked === now; t += step) yield { ...RESTING, ...doing };
    },
    off: () => match.randomBetween(-0.12, 0.12),
  };
}

/** Waits for a question and reads it. */
export function* read({ match, wait }: Player): Play {
  while (!match.sport.isOpen) yield RESTING;
  yield* wait(match.randomBetween(4, 5));
}
