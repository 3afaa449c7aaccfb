/** Small hands hit a square of this many pixels, however small the drawing is. */
const FINGER = 44;

interface Box {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** How far a point lies outside a stretch, and whether that is within a finger's reach of it. */
function gap(at: number, from: number, to: number): { away: number; isInReach: boolean } {
  const away = Math.max(from - at, 0, at - to);
  return { away, isInReach: away <= Math.max(0, (FINGER - (to - from)) / 2) };
}

/** Which of several boxes a press means: the nearest in reach; where two overlap, the better centred. */
export function nearestBox(boxes: Box[], x: number, y: number): number {
  let nearest = -1;
  let least = [Number.POSITIVE_INFINITY, 0];
  boxes.forEach(({ left, right, top, bottom }, i) => {
    const across = gap(x, left, right);
    const down = gap(y, top, bottom);
    if (!across.isInReach || !down.isInReach) return;
    const away = Math.hypot(across.away, down.away);
    const offCentre = Math.hypot(x - (left + right) / 2, y - (top + bottom) / 2);
    if (away > least[0]! || (away === least[0] && offCentre >= least[1]!)) return;
    nearest = i;
    least = [away, offCentre];
  });
  return nearest;
}

interface Touch {
  clientX: number;
  clientY: number;
}

/** The thing on the stage that a finger means, if any. */
function findAt(stage: SVGSVGElement, { clientX, clientY }: Touch, kind: string) {
  const things = [...stage.querySelectorAll(kind)];
  const boxes = things.map((thing) => thing.getBoundingClientRect());
  return things[nearestBox(boxes, clientX, clientY)];
}

/** What is to be pressed there. */
export const targetAt = (stage: SVGSVGElement, touch: Touch): Element | undefined =>
  findAt(stage, touch, "[data-target]");

/** What can be read there; nothing where there are no words. */
export function wordAt(stage: SVGSVGElement, touch: Touch): string {
  const touched = findAt(stage, touch, "[data-word], [data-target]");
  return touched?.getAttribute("data-word") ?? touched?.getAttribute("aria-label") ?? "";
}
