import { directionTo, pointTowards } from "../../../core/figure/turns.ts";
import type { Point } from "../../../core/points.ts";
import { LINE_PITCH, wrapLabel } from "../../../questions/visuals/texts.ts";
import { html, type Markup } from "../markup.ts";

/** Outlines, words and filled marks. */
export const INK = "#111";
/** Lines that lead to something. */
export const GREY = "#888";
/** What is picked or to be found, and the faces of solids. */
export const SHADE = "#e6e6e6";

/** More marks than this would fill sheets, or freeze the page that prints them. */
export const MOST_MARKS = 400;

export const TEXT_SIZE = 12;

interface Ground {
  w: number;
  h: number;
  /** What the drawing is, for somebody who hears the document. */
  label: string;
  /** How much bigger than its own units it is printed. */
  scale?: number;
}

/** A drawing in black on white: shapes are white with a black edge unless they say otherwise. */
export function drawing({ w, h, label, scale = 1 }: Ground, ...parts: (Markup | Markup[])[]) {
  return html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}" width="${w * scale}" height="${h * scale}" role="img" aria-label="${label}" fill="#fff" stroke="${INK}" stroke-width="1.5">${parts}</svg>`;
}

interface Lettering {
  size?: number;
  weight?: number;
  anchor?: "start" | "middle" | "end";
  /** The longest line, in characters; without it the text stays in one line. */
  longest?: number;
  most?: number;
  /** Degrees clockwise about its point. */
  turn?: number;
  /** White round the letters, to read them on a line. */
  halo?: boolean;
}

/** A text whose lines together have their middle at y. */
export function words([x, y]: Point, text: string, lettering: Lettering = {}): Markup {
  const {
    size = TEXT_SIZE,
    weight = 700,
    anchor = "middle",
    longest,
    most = 3,
    turn,
    halo,
  } = lettering;
  const lines = longest ? wrapLabel(text, longest, most) : [text];
  const first = y - ((lines.length - 1) / 2) * LINE_PITCH * size;
  const turned = turn ? html` transform="rotate(${turn} ${x} ${y})"` : "";
  const edge = halo
    ? html`stroke="#fff" stroke-width="5" paint-order="stroke"`
    : html`stroke="none"`;
  const spans = lines.map(
    (line, i) => html`<tspan x="${x}" y="${first + i * LINE_PITCH * size}">${line}</tspan>`,
  );
  return html`<text font-size="${size}" font-weight="${weight}" text-anchor="${anchor}" dominant-baseline="central" fill="${INK}" ${edge}${turned}>${spans}</text>`;
}

/** Points as a path or a polygon lists them. */
function listed(points: Point[]): Markup {
  return html`${points.map(([x, y], i) => html`${i > 0 && " "}${x},${y}`)}`;
}

interface Stroke {
  width?: number;
  colour?: string;
  dashed?: boolean;
}

export function line(points: Point[], { width = 1.5, colour = INK, dashed }: Stroke = {}): Markup {
  const dash = dashed ? html` stroke-dasharray="5 3"` : "";
  return html`<polyline points="${listed(points)}" fill="none" stroke="${colour}" stroke-width="${width}"${dash}/>`;
}

export function polygon(points: Point[], fill = "#fff"): Markup {
  return html`<polygon points="${listed(points)}" fill="${fill}"/>`;
}

export function dot([x, y]: Point, radius: number, fill = INK): Markup {
  return html`<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
}

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
  fill?: string;
  width?: number;
  round?: number;
  dashed?: boolean;
}

export function box({ x, y, w, h, fill = "#fff", width = 1.5, round = 0, dashed }: Box): Markup {
  const dash = dashed ? html` stroke-dasharray="5 3"` : "";
  return html`<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${round}" fill="${fill}" stroke-width="${width}"${dash}/>`;
}

/** The head of an arrow that comes from another point. */
export function arrowHead(tip: Point, from: Point): Markup {
  const back = directionTo(tip, from);
  return polygon([tip, pointTowards(tip, 9, back + 24), pointTowards(tip, 9, back - 24)], INK);
}

export function titleLine(title: string): Markup | "" {
  return title ? html`<div class="pp-vis-t">${title}</div>` : "";
}

export function caption(text: string | Markup): Markup | "" {
  return text ? html`<div class="pp-cap">${text}</div>` : "";
}
