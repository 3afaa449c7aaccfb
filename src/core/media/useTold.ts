import { useEffect } from "react";
import { audioFirstOn, isSaid, tellNext } from "./audioFirst.ts";

/**
 * Tells a child who cannot read yet what has come up besides a question: how to play, a line of a story, what
 * would have been right. The next question waits until that is heard.
 */
export function useTold(text: string | undefined, turn?: unknown): void {
  useEffect(() => (text && audioFirstOn() ? tellNext(text) : undefined), [text, turn]);
}

/** Tells what would have been right, where it is more than a picture. */
export const useMissed = (answer: string | number = "", turn?: unknown): void =>
  useTold(isSaid(answer) ? `It was ${answer}` : undefined, turn);
