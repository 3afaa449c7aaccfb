/** The second tap of a double tap comes within this time. */
export const DOUBLE_TAP_MS = 400;

/** What a click event tells about the press behind it; some browsers do not know the pointer. */
interface Press {
  detail: number;
  timeStamp: number;
  pointerType?: string;
}

/** Shared by all buttons: the second tap often lands on another one than the first. */
let lastAsked = Number.NEGATIVE_INFINITY;
let wasSecond = false;
/** The last one that was let through: whoever taps on and on gets somewhere. */
let lastLet = Number.NEGATIVE_INFINITY;

/**
 * Tells the second tap of a double tap. The first has changed what the button does by then: the
 * child would skip a verdict, or leave a question unanswered, that they have not even seen. `isMeant` is
 * for a tap that is known to be none, however soon it comes.
 */
export function isDoubleTap(press: Press, isMeant = false): boolean {
  const { detail, timeStamp, pointerType } = press;
  // A button and the part around it may both ask about the same tap.
  if (timeStamp === lastAsked) return wasSecond;
  lastAsked = timeStamp;
  const isQuick = timeStamp - lastLet < DOUBLE_TAP_MS;
  // Only a mouse counts its clicks, and goes on counting; on a phone every tap is a first one.
  const isSecond = pointerType === "touch" ? isQuick : detail === 2 || (detail > 2 && isQuick);
  wasSecond = isSecond && !isMeant;
  if (!wasSecond) lastLet = timeStamp;
  return wasSecond;
}

/**
 * For `onClickCapture` of a part in which most presses bring up another button under the finger: the
 * second of two quick taps is not for it.
 */
export function dropSecondTap(press: Press & { stopPropagation(): void }): void {
  if (isDoubleTap(press)) press.stopPropagation();
}
