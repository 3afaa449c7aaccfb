import { clamp } from "../numbers.ts";

type Rgb = [red: number, green: number, blue: number];

function parse(hex: string): Rgb {
  const digits = hex.replace("#", "");
  const full = digits.length === 3 ? [...digits].map((digit) => digit + digit).join("") : digits;
  const value = Number.parseInt(full.slice(0, 6), 16) || 0;
  return [value >> 16, (value >> 8) & 255, value & 255];
}

function format(rgb: Rgb): string {
  const digits = rgb.map((part) => clamp(Math.round(part), 0, 255).toString(16).padStart(2, "0"));
  return `#${digits.join("")}`;
}

export function alpha(hex: string, opacity = 0.1): string {
  return `rgba(${parse(hex).join(", ")}, ${opacity})`;
}

/** `a` moved towards `b`: 0 gives a, 1 gives b. */
export function mixColor(a: string, b: string, amount: number): string {
  const to = parse(b);
  return format(parse(a).map((part, i) => part + ((to[i] ?? 0) - part) * amount) as Rgb);
}

/** Darker: 0 leaves the colour, 1 is black. */
export function shade(color: string, amount: number): string {
  return mixColor(color, "#000000", amount);
}

/** Lighter: 0 leaves the colour, 1 is white. */
export function tint(color: string, amount: number): string {
  return mixColor(color, "#ffffff", amount);
}

function luminance(color: string): number {
  const [r, g, b] = parse(color).map((part) => {
    const share = part / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

/** How legible one colour is on the other, from 1 to 21 (the formula of WCAG 2). */
export function contrastRatio(a: string, b: string): number {
  const [light, dark] = [luminance(a), luminance(b)].sort((x, y) => y - x) as [number, number];
  return (light + 0.05) / (dark + 0.05);
}

/** What small text needs to be legible on its ground. */
export const MIN_CONTRAST = 4.5;

/** The colour, darkened just so far that text in `ink` is legible on it. */
export function readableInk(color: string, min = MIN_CONTRAST, ink = "#ffffff"): string {
  for (let step = 0; step <= 46; step++) {
    const candidate = shade(color, step * 0.02);
    if (contrastRatio(candidate, ink) >= min) return candidate;
  }
  return shade(color, 0.92);
}

/** The colour turned round the hue circle, with a given lightness from 0 to 1. */
export function shiftHue(color: string, degrees: number, { l }: { l: number }): string {
  const [r, g, b] = parse(color).map((part) => part / 255) as Rgb;
  const high = Math.max(r, g, b);
  const low = Math.min(r, g, b);
  const range = high - low;
  let hue = 0;
  if (range > 0) {
    if (high === r) hue = ((g - b) / range + 6) % 6;
    else if (high === g) hue = (b - r) / range + 2;
    else hue = (r - g) / range + 4;
  }
  const lightness = (high + low) / 2;
  const saturation = range === 0 ? 0 : range / (1 - Math.abs(2 * lightness - 1));
  const turned = (((hue * 60 + degrees) % 360) + 360) % 360;
  const channel = (offset: number) => {
    const k = (offset + turned / 30) % 12;
    const reach = saturation * Math.min(l, 1 - l);
    return 255 * (l - reach * Math.max(-1, Math.min(k - 3, 9 - k, 1)));
  };
  return format([channel(0), channel(8), channel(4)]);
}
