import { readJson } from "../storage.ts";
import { withSounds } from "./soundNames.ts";
import { isSpeaking, speak, speakNext, stopSpeaking } from "./speech.ts";

/** Whether the child wants questions read aloud as they appear, as those do who cannot read yet. */
export function audioFirstOn(): boolean {
  return readJson<{ audioFirst?: unknown }>("local", "a11y")?.audioFirst === true;
}

const PICTURE = String.raw`(?:\p{Emoji_Presentation}|\p{Emoji}\ufe0f)(?:\p{Emoji}|\u20e3|\u200d|\ufe0f)*`;

/** A picture beside its own word would be read out too: "pig face pig". An arrow says something else. */
const BEFORE_WORD = new RegExp(String.raw`(?![⬅-⬇➡])${PICTURE} (?=\p{L})`, "gu");
const AFTER_WORD = new RegExp(String.raw`(\p{L}[.!]?) ${PICTURE}(?=\s*$)`, "gmu");

/** What stands on a button beside its word: "Next →", "▶ Play". */
const SIGN = /^\s*[▶←↺✓✗]|[→↻↺↵✓🔊](?=\s*$)/gmu;

export const withoutPictures = (text: string) =>
  text.replace(BEFORE_WORD, "").replace(AFTER_WORD, "$1").replace(SIGN, "").trim();

/** A row of squares says nothing to the ear. */
export const isSaid = (text: string | number) => /[\p{L}\d]/u.test(String(text));

/** What is said for a child who is listening. */
interface Saying {
  /** The word that was touched, or what it led to: what comes up next lets it be heard to its end. */
  isAnswer: boolean;
}

let latest: Saying | null = null;

/** Whether the child still hears the word that was touched, or what it led to. */
export const isTelling = (): boolean => !!latest?.isAnswer && isSpeaking();

/** Says a text at a pace that a child can follow. Gives how to end it. */
function say(text: string, isAnswer: boolean, cutsOff = !isTelling()) {
  const own = { isAnswer };
  latest = own;
  (cutsOff ? speak : speakNext)(withSounds(withoutPictures(text)), "en-GB", 0.9);
  return () => {
    if (latest === own) stopSpeaking();
  };
}

/** Reads out what stands on the page. Gives how to end it, for when that has gone. */
export const readOut = (text: string) => say(text, false);

/** Says the answer that a child has touched in a picture, if they want to hear it. */
export function sayAnswer(word: string): void {
  if (audioFirstOn() && isSaid(word)) say(word, true, true);
}

/** Tells what a touch has led to, after the word that was touched. Gives how to end it. */
export function tellNext(text: string): () => void {
  let end = () => {};
  // The word is said when the press has done what it does.
  const wait = setTimeout(() => {
    end = say(text, true);
  });
  return () => {
    clearTimeout(wait);
    end();
  };
}

/** The same for any child: who hears no word at a touch hears the text at once. */
export function explain(text: string, lang?: string): void {
  if (audioFirstOn()) tellNext(text);
  else speak(text, lang);
}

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

type Touch = Pick<Event, "target" | "currentTarget">;

/** Marks a part that says by itself what is touched in it, or keys whose names nobody wants to hear at each step. */
export const SAYS_ITSELF = { "data-says": "" };

const SPEAKER = "[data-says]";

/**
 * What a touch means, as it can be read once the press has done what it does: a card that was turned says
 * its other side. What has gone says what it was.
 */
function afterTouch({ target, currentTarget }: Touch, tell: (words: string) => void): void {
  if (!(target instanceof Element) || !audioFirstOn()) return;
  const speaker = target.closest(SPEAKER);
  if (speaker && speaker !== currentTarget) return;
  const control = target.closest("button, select, a, [role=button]");
  // Beside all words lies the card or the page around them, which nobody means.
  if (!control && !hasOwnWords(target)) return;
  const read = () =>
    control instanceof HTMLSelectElement ? control.value : wordsOf(control ?? target);
  const before = read();
  setTimeout(() => {
    const words = (control ?? target).isConnected ? read() : before;
    if (isSaid(words)) tell(words);
  });
}

/**
 * For the clicks and changes of a part: whatever is touched in it is read out, to a child who wants to hear
 * the questions. So they find the word that they mean.
 */
const sayTouched = (touch: Touch) => afterTouch(touch, (words) => say(words, true, true));

/** Makes such a part of an element. */
export const SAYS_TOUCHED = { ...SAYS_ITSELF, onClickCapture: sayTouched, onChange: sayTouched };

/** The same for a whole page, in which a story may be read just now: it is not interrupted. */
export function sayTouchedInSilence(touch: Touch): void {
  if (isSpeaking()) return;
  afterTouch(touch, (words) => {
    if (!isSpeaking()) readOut(words);
  });
}
