/** Layers that lie over the page, each over those before it. */
let layers: Element[] = [];
/** What the topmost one hides. */
let hidden: Element[] = [];
let watch: MutationObserver | undefined;

/** Whatever stands beside a layer. The page tells its parts one by one: some may lie above the layer. */
function partsBeside(layer: Element): HTMLElement[] {
  const parts: Element[] = [];
  for (let at = layer; at.parentElement && at !== document.body; at = at.parentElement) {
    for (const part of at.parentElement.children) {
      if (part !== at) parts.push(...(part.id === "root" ? part.children : [part]));
    }
  }
  return parts.filter(
    (part): part is HTMLElement => part instanceof HTMLElement && !part.ariaHidden,
  );
}

/** A notice may lie above a game, and the tabs stay free below a page in a frame. */
function isInSight(part: Element): boolean {
  const { left, top, width, height } = part.getBoundingClientRect();
  return part.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}

function coverAnew(): void {
  for (const part of hidden) part.removeAttribute("inert");
  watch?.disconnect();
  // One that lies in another is drawn first.
  const top = layers.findLast(
    (one) => !layers.some((other) => other !== one && one.contains(other)),
  );
  hidden = top ? partsBeside(top).filter((part) => !isInSight(part)) : [];
  for (const part of hidden) part.setAttribute("inert", "");
  if (!top) return;
  // A notice that comes up now has its own place, above the layer or under it.
  watch ??= new MutationObserver(coverAnew);
  for (const parent of [document.body, document.getElementById("root")])
    if (parent) watch.observe(parent, { childList: true });
}

/**
 * Takes all that a layer hides from keys and screen readers: nobody should press what they cannot see.
 * Gives what ends it.
 */
export function coverPage(layer: Element): () => void {
  layers.push(layer);
  coverAnew();
  return () => {
    // What lies in a layer goes with it.
    layers = layers.filter((other) => !layer.contains(other));
    coverAnew();
  };
}

/** What can be reached besides a layer. */
export const leftFree = (layer: Element): HTMLElement[] =>
  partsBeside(layer).filter((part) => !part.hasAttribute("inert"));
