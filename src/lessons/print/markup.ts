import { escapeHtml } from "../../core/text.ts";

/** Finished markup, which goes into other markup as it stands. */
export class Markup {
  constructor(readonly source: string) {}
}

type Part = Markup | string | number | false | null | undefined | Part[];

/** Drawings need no more than tenths, and one missing number must not spoil a whole drawing. */
function measure(value: number): string {
  return Number.isFinite(value) ? String(Number(value.toFixed(1))) : "0";
}

function write(part: Part): string {
  if (part instanceof Markup) return part.source;
  if (Array.isArray(part)) return part.map(write).join("");
  if (typeof part === "number") return measure(part);
  return part ? escapeHtml(part) : "";
}

/**
 * A template for markup. Every text put into it is escaped, so nothing from a lesson can become
 * markup; numbers are measures, rounded to tenths.
 */
export function html(texts: TemplateStringsArray, ...parts: Part[]): Markup {
  return new Markup(texts.map((text, i) => text + write(parts[i])).join(""));
}
