import type { RefObject } from "react";

/** Behind a page in a frame: without a place there, Tab would lead from the page out of the window. */
export const FrameEnd = ({ next }: { next: RefObject<HTMLElement | null> }) => (
  <button
    type="button"
    aria-label="Back to the top"
    className="zq-frame-end"
    onFocus={() => next.current?.focus()}
    style={UNSEEN}
  />
);

const UNSEEN = {
  position: "absolute",
  bottom: 0,
  width: 1,
  height: 1,
  padding: 0,
  border: "none",
  opacity: 0,
} as const;
