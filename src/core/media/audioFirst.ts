import { readJson } from "../storage.ts";
import { withSounds } from "./soundNames.ts";
import { speak } from "./speech.ts";

/** Whether the child wants questions read aloud as they appear, as those do who cannot read yet. */
export function audioFirstOn(): boolean {
  return readJson<{ audioFirst?: unknown }>("local", "a11y")?.audioFirst === true;
}

/** A picture before its own word would be read out too: "pig face pig". An arrow says something else. */
const PICTURE_OF_WORD =
  /(?![⬅-⬇➡])(?:\p{Emoji_Presentation}|\p{Emoji}\ufe0f)(?:\p{Emoji}|\u20e3|\u200d|\ufe0f)* (?=\p{L})/gu;

export const withoutPictures = (text: string) => text.replace(PICTURE_OF_WORD, "");

/** A row of squares says nothing to the ear. */
export const isSaid = (text: string | number) => /[\p{L}\d]/u.test(String(text));

/** Reads out what stands on the page, at a pace that a child can follow. */
export const readOut = (text: string) => speak(withSounds(withoutPictures(text)), "en-GB", 0.9);

/** What a screen reader would say of it. */
function wordsOf(part: Element): string {
  const label = part.getAttribute("aria-label");
  if (label) return label;
  const words = Array.from(part.childNodes, (node) => {
    if (!(node instanceof Element)) return node.textContent ?? "";
    return node.getAttribute("aria-hidden") === "true" ? "" : ` ${wordsOf(node)} `;
  });
  return words.join("").replace(/\s+/g, " ").trim();
}

const hasOwnWords = ({ childNodes }: Element) =>
  Array.from(childNodes).some((node) => node instanceof Text && isSaid(node.data));

type Touch = Pick<Event, "target">;

/**
 * For the clicks and changes of a part: whatever is touched in it is read out, to a child who wants to hear
 * the questions. So they find the word that they mean.
 */
export function sayTouched({ target }: Touch): void {
  if (!(target instanceof Element) || !audioFirstOn()) return;
  const control = target.closest("button, select, a");
  // Beside all words lies the card or the page around them, which nobody means.
  if (!control && !hasOwnWords(target)) return;
  const words = control instanceof HTMLSelectElement ? control.value : wordsOf(control ?? target);
  if (isSaid(words)) readOut(words);
}

/** Marks a part that says by itself what is touched in it, or keys whose names nobody wants to hear at each step. */
export const SAYS_ITSELF = { "data-says": "" };

/** The same for a whole page, in which a story may be read just now: it is not interrupted. */
export function sayTouchedInSilence(touch: Touch): void {
  const saysItself = touch.target instanceof Element && touch.target.closest("[data-says]");
  if (!saysItself && !globalThis.speechSynthesis?.speaking) sayTouched(touch);
}
