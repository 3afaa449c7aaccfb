import type { MouseEvent } from "react";

const DOUBLE_TAP_MS = 400;

/** Shared by all buttons: the second tap often lands on another one than the first. */
let lastTap = Number.NEGATIVE_INFINITY;

/**
 * Tells the second tap of a double tap. The first has changed what the button does by then: the
 * child would skip a verdict, or leave a question unanswered, that they have not even seen.
 */
export function isDoubleTap(press: MouseEvent): boolean {
  // Only a mouse counts its clicks; on a phone every tap is a first one.
  if ((press as MouseEvent & { pointerType?: string }).pointerType !== "touch") {
    return press.detail > 1;
  }
  const since = press.timeStamp - lastTap;
  lastTap = press.timeStamp;
  return since < DOUBLE_TAP_MS;
}
