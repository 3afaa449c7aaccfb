import type { ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { contrastRatio, tint } from "../../../core/design/colour.ts";
import { Markup } from "../markup.ts";

/** The grey that is as light, so that words stay legible and shades apart on a photocopy. */
function greyOf(hex: string): string {
  const light = 0.05 * (contrastRatio(hex, "#000000") - 1);
  return tint("#000000", light <= 0.0031 ? 12.92 * light : 1.055 * light ** (1 / 2.4) - 0.055);
}

/** Records name colours in any way; read back from a brush, an opaque one is a hex colour. */
function inGreyOf(brush: CanvasRenderingContext2D, colour: string): string {
  // A brush that is given no colour, such as "none", keeps its last one.
  if (!CSS.supports("color", colour)) return colour;
  brush.fillStyle = colour;
  const hex = String(brush.fillStyle);
  return hex.startsWith("#") ? greyOf(hex) : colour;
}

function makeGrey(sheet: HTMLElement): void {
  const brush = document.createElement("canvas").getContext("2d")!;
  for (const part of sheet.querySelectorAll<HTMLElement | SVGElement>("*")) {
    for (const paint of ["fill", "stroke"]) {
      const colour = part.getAttribute(paint);
      if (colour) part.setAttribute(paint, inGreyOf(brush, colour));
    }
    part.style.color = inGreyOf(brush, part.style.color);
  }
}

/** A picture of the app for paper, drawn beside the page; null when there is nothing to see. */
export function inGrey(picture: ReactNode): Markup | null {
  try {
    const sheet = document.createElement("div");
    const root = createRoot(sheet);
    flushSync(() => root.render(picture));
    makeGrey(sheet);
    const source = sheet.innerHTML;
    root.unmount();
    return source ? new Markup(source) : null;
  } catch {
    // The sheet is worth printing without it.
    return null;
  }
}
