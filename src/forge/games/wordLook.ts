import { RIGHT_FILL, WRONG_FILL } from "../../arcade/kit/answerFills.ts";
import type { Choice, Game } from "../../arcade/kit/play.ts";
import { inColours } from "./frame.tsx";

/** An answer's pill: lit while it is meant. Once all is decided the right one is green, and red what was taken for it. */
export function wordLook(game: Game, { correct }: Choice, isMeant = false) {
  if (!game.open && correct) return { fill: RIGHT_FILL, color: "#14532d", stroke: "#16a34a" };
  if (!game.open && isMeant) return { fill: WRONG_FILL, color: "#7f1d1d", stroke: "#dc2626" };
  const { accent } = game.theme;
  return isMeant
    ? { fill: "#fef9c3", color: "#0f172a", stroke: accent }
    : { ...inColours(game), stroke: undefined };
}
