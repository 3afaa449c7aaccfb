import { clamp } from "../../core/numbers.ts";
import {
  type ConceptLayout,
  conceptWindow,
  LEAST_ZOOM,
  type MapView,
  MOST_ZOOM,
  type Place,
} from "./layout.ts";

const hundredths = (n: number) => Math.round(n * 100) / 100;

export function zoomIn(zoom: number): number {
  return Math.min(MOST_ZOOM, hundredths(zoom * 1.35));
}

export function zoomOut(zoom: number): number {
  return Math.max(LEAST_ZOOM, hundredths(zoom / 1.35));
}

/** Pixels for one unit of the map at which marks can be hit and the fullest year's areas have names. */
const READABLE = 0.88;

/** The whole map; on a small screen, where that would be a cloud of dots, only its middle. */
export function startingZoom({ size, radii }: ConceptLayout, side: number): number {
  const whole = size / (2 * ((radii.at(-1) as number) + 24));
  return clamp((READABLE * size) / side, whole, MOST_ZOOM);
}

export type Window = ReturnType<typeof conceptWindow>;

const middleOf = ({ x, y, w }: Window): Place => ({ x: x + w / 2, y: y + w / 2 });

/** How to move and stretch a picture of `drawn` so that it looks like `wanted`. */
export function transformTo(drawn: Window, wanted: Window, side: number): string {
  const [from, to] = [middleOf(drawn), middleOf(wanted)];
  const scale = side / wanted.w;
  const move = `${(from.x - to.x) * scale}px, ${(from.y - to.y) * scale}px`;
  return `translate(${move}) scale(${drawn.w / wanted.w})`;
}

/** The fingers, or the mouse: their middle, in pixels from the middle of the map, and their spread. */
export interface Grip extends Place {
  spread: number;
}

/**
 * The side of the map where fingers are measured. With bigger text the page is stretched, and these
 * pixels are others than those in which it is drawn.
 */
export function sideOf({ width, height }: DOMRect): number {
  return Math.min(width, height);
}

export function gripOf(fingers: Place[], box: DOMRect): Grip {
  const [one, other = one] = fingers as [Place, Place?];
  return {
    x: ((one?.x ?? 0) + (other?.x ?? 0)) / 2 - box.left - box.width / 2,
    y: ((one?.y ?? 0) + (other?.y ?? 0)) / 2 - box.top - box.height / 2,
    spread: Math.hypot((one?.x ?? 0) - (other?.x ?? 0), (one?.y ?? 0) - (other?.y ?? 0)),
  };
}

/** The place of the map that is shown at a point, given in pixels from the middle. */
export function placeAt(window: Window, side: number, { x, y }: Place): Place {
  const middle = middleOf(window);
  return { x: middle.x + (x * window.w) / side, y: middle.y + (y * window.w) / side };
}

/** The view after a drag or a pinch: what was under the fingers stays under them. */
export function moveView(
  layout: ConceptLayout,
  side: number,
  start: { view: MapView; window: Window; grip: Grip },
  grip: Grip,
): MapView {
  const stretch = start.grip.spread > 0 ? grip.spread / start.grip.spread : 1;
  const zoom = clamp(start.view.zoom * stretch, LEAST_ZOOM, MOST_ZOOM);
  const held = placeAt(start.window, side, start.grip);
  const unit = layout.size / zoom / side;
  const centre = { x: held.x - grip.x * unit, y: held.y - grip.y * unit };
  return { zoom, centre: middleOf(conceptWindow(layout, { zoom, centre })) };
}
