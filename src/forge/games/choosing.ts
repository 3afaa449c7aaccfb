import { type Choice, choices, type Game, right, slip, wrong } from "../../arcade/kit/play.ts";
import { sfx } from "../../arcade/kit/sfx.ts";

/** What all power games have in common; each adds its own rules. */
export const POWER = { finishMs: 500, settling: 0.35 } as const;

/** So many answers there are where the host does not say. */
const USUAL = 4;

/** How many places a round has. Some stay empty where a question has fewer answers. */
export const placesIn = ({ options }: Game<unknown>) =>
  Number.isFinite(options) ? options : USUAL;

/** The answers of a new round, in random order. */
export const answersFor = (game: Game<unknown>): Choice[] => choices(game, placesIn(game));

const HIT_STOP = 0.12;

// biome-ignore lint/suspicious/noExplicitAny: a choice is judged alike in every scene
type AnyGame = Game<any>;

/** A touch that meets nothing is felt all the same. */
export function touchNothing({ parts, theme }: AnyGame, x: number, y: number): void {
  sfx.tick();
  parts.burst(x, y, ["#ffffff", theme.accent], 5);
}

/** A wrong answer that the round survives. It counts all the same: only the first answer chosen does. */
export function wrongTry(game: AnyGame, shake = 0.4): void {
  slip(game, 0.6, { sound: "drop", shake, keepsStreak: true });
}

/** The first answer chosen ends the round. */
export function firstPick(game: AnyGame, { correct }: Choice): void {
  if (correct) right(game, { freeze: HIT_STOP });
  else wrong(game);
}

/** A wrong answer is out, and the round goes on until the right one is chosen: then it ends as right. */
export function knockOut(game: AnyGame, { correct }: Choice, shake?: number): void {
  if (correct) right(game, { freeze: HIT_STOP });
  else wrongTry(game, shake);
}

/** A wrong answer spoils the round, which still goes on until the right one is chosen. */
export function spoil(game: AnyGame, choice: Choice, shake?: number): void {
  if (!choice.correct) wrongTry(game, shake);
  else firstPick(game, { ...choice, correct: game.wrongs === 0 });
}
