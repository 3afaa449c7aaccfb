import { isSaid } from "./audioFirst.ts";

/** Buttons that read something aloud or send a typed answer are no part of what is asked. */
const UNSAID = "button[data-says], [type=submit], [aria-hidden=true]";

function textOf(node: Node): string {
  if (node instanceof Text) return node.data;
  if (!(node instanceof HTMLElement) || node.matches(UNSAID)) return "";
  const { display, visibility } = getComputedStyle(node);
  if (display === "none" || visibility === "hidden") return "";
  const text = Array.from(node.childNodes, textOf).join("");
  return display.startsWith("inline") ? text : `\n${text}\n`;
}

/** What can be read in a part of the page, line by line as it stands there. Pictures are looked at. */
export const shownWords = (part: Element): string =>
  Array.from(part.childNodes, textOf)
    .join("")
    .split("\n")
    .map((line) => line.trim())
    .filter(isSaid)
    .join("\n");
