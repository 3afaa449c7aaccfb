/**
 * Escape leads out of a page in a frame, to `next`: the app hears no key that is pressed there. A page that has a use
 * for it itself keeps it. Call it when the page has loaded.
 */
export function leadOut(frame: HTMLIFrameElement, next: () => HTMLElement | null): void {
  try {
    frame.contentWindow!.addEventListener("keydown", (event) => {
      if (event.key === "Escape" && !event.defaultPrevented) next()?.focus();
    });
  } catch {
    // A page of another site keeps its keys.
  }
}
