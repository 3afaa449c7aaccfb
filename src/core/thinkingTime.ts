import { clamp, lerp } from "./numbers.ts";

/** A question as a child sees it. */
interface Asked {
  prompt: string;
  opts: readonly (string | number)[];
  passage?: string | null;
}

/** Seconds that every question takes, and that no game waits longer than. */
const MOMENT = 2;
const LONGEST = 60;
/** Seconds to work out what is asked for, besides one for each figure, sign and unknown. */
const WORKING = 3;
/** Every game leaves so many seconds to read and think, and those that go on by themselves a little more. */
export const LEFT_BY_GAMES = 5;
const LEFT_ON_THE_WAY = 5.5;
/** What goes more slowly is no race. */
const SLOWEST = 0.42;
/** How soon a game is slow, and fast again: it must not jerk. */
const EASES = 5;

const count = (pattern: RegExp, text: string) => text.match(pattern)?.length ?? 0;
const hasFigures = (text: string | number) => /\d/.test(String(text));

/** Seconds in which a child of this school year reads a question and finds its answer, if it knows how. */
export function thinkingSeconds({ prompt, opts, passage }: Asked, year = 4): number {
  const words = count(/\p{L}{2,}/gu, [passage, prompt, ...opts].join(" "));
  const wordsInSecond = (40 + 20 * Math.min(year, 10)) / 60;
  const figures = count(/[^\s.,?:;"“”'’…]/gu, prompt.replace(/\p{L}{2,}/gu, ""));
  const working = opts.some(hasFigures) ? WORKING + figures : 0;
  return clamp(MOMENT + words / wordsInSecond + working, LEFT_BY_GAMES, LONGEST);
}

/** Seconds that a question needs besides those that every game leaves. */
export const moreToThink = ({ thinking = LEFT_BY_GAMES }: { thinking?: number }): number =>
  Math.max(0, thinking - LEFT_BY_GAMES);

/** A game's time: it goes more slowly while somebody reads what needs longer than the game leaves. */
export class GameTime {
  private left = 0;
  private slow = 1;
  private pace = 1;

  asked({ thinking = LEFT_BY_GAMES }: { thinking?: number }): void {
    this.left = thinking;
    this.slow = clamp(LEFT_ON_THE_WAY / thinking, SLOWEST, 1);
  }

  /** How much of these seconds passes in the game. Whoever has acted has read. */
  pass(seconds: number, hasActed = false): number {
    this.left = hasActed ? 0 : this.left - seconds;
    this.pace = lerp(this.pace, this.left > 0 ? this.slow : 1, Math.min(1, EASES * seconds));
    return this.pace * seconds;
  }
}
