import { type PointerEvent, useLayoutEffect, useRef } from "react";
import { prefersReducedMotion } from "../../core/access/motion.ts";
import { type ConceptLayout, conceptWindow, type MapView, type Place } from "./layout.ts";
import { type Grip, gripOf, moveView, sideOf, transformTo, type Window } from "./mapMove.ts";

/** A press may tremble this far, in pixels. */
const TREMBLE = 6;
const GLIDE_MS = 260;

interface Move {
  view: MapView;
  window: Window;
  grip: Grip;
}

/**
 * Drags and pinches the map. While fingers are on it only the finished picture moves, as one piece;
 * it is drawn anew when they let go.
 */
export function useMapMove(
  layout: ConceptLayout,
  side: number,
  /** What is drawn now. */
  { view, window }: { view: MapView; window: Window },
  onMove: (view: MapView) => void,
) {
  const picture = useRef<HTMLDivElement>(null);
  const fingers = useRef(new Map<number, Place>());
  const start = useRef<Move | null>(null);
  const latest = useRef(view);
  const isMoved = useRef(false);
  const drawn = useRef({ window, layout, side });

  useLayoutEffect(() => {
    const before = drawn.current;
    drawn.current = { window, layout, side };
    const { current: svg } = picture;
    if (!svg || fingers.current.size > 0) return;
    if (svg.style.transform) {
      svg.style.transform = "";
      svg.style.willChange = "";
      return;
    }
    const isNewView = before.window.w !== window.w || before.window.x !== window.x;
    const isElsewhere = isNewView || before.window.y !== window.y;
    if (!isElsewhere || before.layout.size !== layout.size || before.side !== side) return;
    if (prefersReducedMotion()) return;
    // A child who sees the map glide knows where they are on it.
    const from = transformTo(window, before.window, side);
    svg.animate([{ transform: from }, { transform: "none" }], {
      duration: GLIDE_MS,
      easing: "ease-out",
    });
  });

  const grip = (event: PointerEvent) =>
    gripOf([...fingers.current.values()], event.currentTarget.getBoundingClientRect());
  const regrip = (event: PointerEvent) => {
    const { current: shown } = latest;
    start.current = { view: shown, window: conceptWindow(layout, shown), grip: grip(event) };
  };

  const letGo = (event: PointerEvent) => {
    if (!fingers.current.delete(event.pointerId)) return;
    if (fingers.current.size > 0) regrip(event);
    else if (isMoved.current) onMove(latest.current);
    else if (picture.current) picture.current.style.willChange = "";
  };

  return {
    picture,
    handlers: {
      onPointerDown: (event: PointerEvent) => {
        if (event.button !== 0 || fingers.current.size === 2) return;
        if (fingers.current.size === 0) {
          isMoved.current = false;
          latest.current = view;
        }
        fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
        regrip(event);
        // Now, or the first moves would wait until the browser has made a picture of it.
        if (picture.current) picture.current.style.willChange = "transform";
      },
      onPointerMove: (event: PointerEvent) => {
        if (!start.current || !fingers.current.has(event.pointerId)) return;
        fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
        const now = grip(event);
        const { grip: from } = start.current;
        const way = Math.hypot(now.x - from.x, now.y - from.y) + Math.abs(now.spread - from.spread);
        if (!isMoved.current && way < TREMBLE) return;
        if (!isMoved.current) event.currentTarget.setPointerCapture(event.pointerId);
        isMoved.current = true;
        const touchSide = sideOf(event.currentTarget.getBoundingClientRect());
        latest.current = moveView(layout, touchSide, start.current, now);
        const { current: svg } = picture;
        if (!svg) return;
        svg.style.transform = transformTo(window, conceptWindow(layout, latest.current), side);
      },
      onPointerUp: letGo,
      onPointerCancel: letGo,
      /** The end of a drag is no press on what lies there. */
      onClickCapture: (event: { stopPropagation: () => void }) => {
        if (isMoved.current) event.stopPropagation();
        isMoved.current = false;
      },
    },
  };
}
