import type { RegionId } from "./region.ts";
import type { Phrases } from "./regionWords.ts";
import { type Convert, sayingOf } from "./saying.ts";
import { clearOnChildChange, readKid } from "./session.ts";

/** A part that names its language: games and lessons about letters, sounds and spelling, and other languages. */
const IN_ITS_LANGUAGE = "body [lang]";
/** Names of people and what children write are marked as nothing to translate. Programs are kept, too. */
const KEPT = `${IN_ITS_LANGUAGE}, [translate="no"], code, pre, textarea, script, style`;

/** Attributes that are read out or shown. */
const READ = ["alt", "aria-label", "placeholder", "title"];

let say: Convert = (text) => text;
const known = new Map<string, string>();
clearOnChildChange(() => known.clear());

/** A girl called Autumn is not greeted as Fall. */
function sayAround(text: string): string {
  const names = readKid()?.name?.match(/\p{L}{3,}/gu);
  if (!names?.some((name) => text.includes(name))) return say(text);
  const parts = text.split(new RegExp(`(?<!\\p{L})(${names.join("|")})(?!\\p{L})`, "u"));
  return parts.map((part, i) => (i % 2 ? part : say(part))).join("");
}

export function told(text: string): string {
  // Readings that change with every frame hold no word that is written otherwise.
  if (!/[a-z]{3}|£|\d,\d/i.test(text)) return text;
  let own = known.get(text);
  if (own === undefined) {
    own = sayAround(text);
    if (known.size > 5000) known.clear();
    known.set(text, own);
  }
  return own;
}

export const toldAloud: Convert = (text) =>
  document.querySelector(IN_ITS_LANGUAGE) ? text : told(text);

function tellText(text: Text): void {
  const own = told(text.data);
  if (own !== text.data) text.data = own;
}

function tellAttribute(part: Element, name: string): void {
  const text = part.getAttribute(name);
  if (!text) return;
  const own = told(text);
  if (own !== text) part.setAttribute(name, own);
}

export function tellAll(node: Node): void {
  if (node.nodeType === Node.TEXT_NODE) tellText(node as Text);
  if (node.nodeType !== Node.ELEMENT_NODE) return;
  const part = node as Element;
  if (part.matches(KEPT)) return;
  for (const name of READ) tellAttribute(part, name);
  for (let child = part.firstChild; child; child = child.nextSibling) tellAll(child);
}

/** It is called before the browser paints, so nobody sees the texts as they were. */
const watch = new MutationObserver((changes) => {
  for (const { type, target, addedNodes, attributeName } of changes) {
    const part = type === "characterData" ? target.parentElement : (target as Element);
    if (!part?.closest || part.closest(KEPT)) continue;
    if (type === "childList") addedNodes.forEach(tellAll);
    else if (type === "characterData") tellText(target as Text);
    else tellAttribute(part, attributeName!);
  }
  // What has just been told.
  watch.takeRecords();
});

/** What is painted passes here, too, and is measured as it will be painted. */
function watchPens(): void {
  const pen = CanvasRenderingContext2D.prototype;
  const { fillText, strokeText, measureText } = pen;
  pen.fillText = function (text, ...where) {
    fillText.call(this, told(text), ...where);
  };
  pen.strokeText = function (text, ...where) {
    strokeText.call(this, told(text), ...where);
  };
  pen.measureText = function (text) {
    return measureText.call(this, told(text));
  };
}

let spoken: RegionId | null = null;

/**
 * Says all that is drawn, and is drawn from now on, in a region's spelling, and in its phrases when they have
 * come. Fails when they can't be had.
 */
export async function speakAs(region: RegionId): Promise<void> {
  const begin = (phrases?: Phrases) => {
    say = sayingOf(region, phrases);
    known.clear();
    tellAll(document.documentElement);
  };
  const isFirst = !spoken;
  spoken = region;
  begin();
  if (isFirst) {
    watchPens();
    watch.observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
      attributeFilter: READ,
    });
  }
  const { REGION_WORDS } = await import("./regionWords.ts");
  // Meanwhile a child of another region may have signed in.
  if (spoken === region) begin(REGION_WORDS.get(region));
}
