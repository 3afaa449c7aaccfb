import { numberOf } from "../../../questions/interactions/payload.ts";
import { listOf, textOf } from "../../../questions/marking/fields.ts";
import { boxPoint } from "../../../questions/visuals/boxPoint.ts";
import { html, type Markup } from "../markup.ts";
import { caption, SHADE, titleLine } from "./ink.ts";
import { withSideNames } from "./sideNames.ts";
import type { PaperPicture } from "./types.ts";

const SIDE = 180;
const MOST_PARTS = 20;

/** The outlines of a drawing, in a box of 100 by 100. */
const OUTLINES = new Map<string, Markup>([
  ["oval", html`<ellipse cx="50" cy="50" rx="50" ry="50"/>`],
  ["rect", html`<rect width="100" height="100" rx="2"/>`],
  [
    "blob",
    html`<path d="M55 1C85 0 104 28 97 55C91 85 70 104 42 98C14 93 -5 68 4 40C12 14 30 2 55 1Z"/>`,
  ],
  ["leaf", html`<path d="M50 0C100 30 100 75 50 100C0 75 0 30 50 0Z"/>`],
  ["triangle", html`<path d="M50 0L100 100H0Z"/>`],
  ["arch", html`<path d="M0 100V50A50 50 0 0 1 100 50V100Z"/>`],
  ["none", html``],
]);

export const labelledDiagram: PaperPicture = (params) => {
  const parts = listOf(params.parts)
    .slice(0, MOST_PARTS)
    .flatMap((name, i) => {
      const [x, y] = [numberOf(listOf(params.xs)[i]), numberOf(listOf(params.ys)[i])];
      const point = boxPoint(x, y, { x: 0, y: 0, w: SIDE, h: SIDE });
      const part = { name: textOf(name), at: [point.x, point.y] as [number, number] };
      return Number.isNaN(x + y) ? [] : [{ ...part, picked: i === params.pick }];
    });
  if (parts.length === 0) return null;
  const shape = OUTLINES.get(textOf(params.shape)) ?? OUTLINES.get("oval")!;
  const outline = html`<g transform="scale(1.8)" fill="${SHADE}">${shape}</g>`;
  const label = `Diagram: ${parts.map(({ name }) => name).join(", ")}`;
  return html`${titleLine(textOf(params.title))}${withSideNames(
    { w: SIDE, h: SIDE, label, outline },
    parts,
  )}${caption(textOf(params.caption))}`;
};
