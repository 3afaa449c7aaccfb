import type { RefObject, useEffect } from "react";
import { coverPage, leftFree } from "./cover.ts";

/** The view framework's effect hook, handed in by the caller. */
type EffectHook = typeof useEffect;

type Escape = (event: KeyboardEvent) => void;

/** Open layers, the topmost last: Escape closes one layer at a time. */
const layers: { current: Escape }[] = [];

function closeTopmost(event: KeyboardEvent): void {
  if (event.key !== "Escape" && event.key !== "Esc") return;
  // On the window and before any element: the page's own keys never see this Escape.
  event.stopPropagation();
  layers.at(-1)?.current(event);
}

/** Calls `onEscape` when Escape is pressed while this is the topmost open layer. */
export function useEscape(
  effectHook: EffectHook,
  onEscape: Escape | null | undefined,
  enabled = true,
): void {
  effectHook(() => {
    if (!enabled || typeof onEscape !== "function") return undefined;
    const layer = { current: onEscape };
    if (layers.length === 0) window.addEventListener("keydown", closeTopmost, true);
    layers.push(layer);
    return () => {
      layers.splice(layers.indexOf(layer), 1);
      if (layers.length === 0) window.removeEventListener("keydown", closeTopmost, true);
    };
  }, [onEscape, enabled]);
}

const FOCUSABLE = [
  "a[href]",
  "button:not([disabled], .zq-frame-end)",
  "input:not([disabled])",
  "select:not([disabled])",
  "textarea:not([disabled])",
  "iframe",
  "[tabindex]",
].join(",");

function focusable(container: HTMLElement): HTMLElement[] {
  return [container, ...container.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) =>
      element.tabIndex !== -1 &&
      element.getClientRects().length > 0 &&
      getComputedStyle(element).visibility === "visible",
  );
}

const FIRST_FOCUS_DELAY_MS = 30;

/**
 * Keeps the focus inside an open layer, and gives it back when the layer closes. Nothing that the layer hides can
 * be reached in the meantime: whatever lies over the page uses this, with `useLayoutEffect`. Any later, what comes
 * up in its place could not take the focus.
 */
export function useFocusTrap(
  effectHook: EffectHook,
  ref: RefObject<HTMLElement | null>,
  enabled = true,
): void {
  // Looked up now: when the effect runs, something in the layer may have taken the focus.
  const before = globalThis.document?.activeElement;
  effectHook(() => {
    const container = ref.current;
    if (!enabled || !container) return undefined;
    const uncover = coverPage(container);
    const timer = setTimeout(() => {
      // Quick fingers are already further on.
      const isInside = container.contains(document.activeElement);
      if (!isInside) (focusable(container)[0] ?? container).focus();
    }, FIRST_FOCUS_DELAY_MS);
    const keepInside = (event: KeyboardEvent) => {
      if (event.key !== "Tab") return;
      const elements = focusable(container);
      const first = elements[0] ?? container;
      const last = elements.at(-1) ?? container;
      const active = document.activeElement;
      const outside = !container.contains(active) || (event.shiftKey && active === container);
      if (!outside && active !== (event.shiftKey ? first : last)) return;
      // The way round leads over what lies above the layer, too.
      if (leftFree(container).some((part) => focusable(part).length > 0)) return;
      event.preventDefault();
      (event.shiftKey ? last : first).focus();
    };
    container.addEventListener("keydown", keepInside);
    return () => {
      clearTimeout(timer);
      container.removeEventListener("keydown", keepInside);
      uncover();
      // Other layers may go together with this one, and something else may take the focus.
      queueMicrotask(() => {
        const { activeElement, body } = document;
        const isLost = activeElement === body || container.contains(activeElement);
        if (isLost && before instanceof HTMLElement && before.isConnected)
          before.focus({ preventScroll: true });
      });
    };
  }, [ref, enabled]);
}
