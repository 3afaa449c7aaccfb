import type { ScreenCard } from "../records.ts";
import { labelOf, verdictOf } from "./paintCard.ts";

const COLOURS = {
  idle: "background: #1d3350",
  right: "background: #2e7d4f",
  wrong: "background: #8a2f2a",
  out: "color: #9fb3cc; text-decoration: line-through",
};
/** The numbers stand in the buttons, as on the signs over the pads. */
const MENU = "padding: 0; list-style: none";
const PRESSED =
  "border: 0; border-radius: 10px; text-align: left; font: inherit; color: inherit; background: #2a5db0; cursor: pointer";
const BUTTON = `width: 100%; min-height: 40px; margin: 2px 0; padding: 4px 10px; ${PRESSED}`;
const PANEL =
  "box-sizing: border-box; overflow-y: auto; padding: 10px 14px; border-radius: 14px; color: #f4f7fb; background: #0f1a2bf2; font: 500 var(--card-text, 16px)/1.4 Lexend, sans-serif; pointer-events: auto; display: grid; gap: 6px; align-content: start; max-width: var(--card-width, none); max-height: 100%";
const ANSWER = `min-height: 40px; padding: 0.3em 10px; ${PRESSED}`;
const TITLE = "font-size: 1.2em !important; line-height: 1.3; color: #ffd060";
const SETTLES = 600;
const MARKS = { idle: "", out: "", right: "✓ ", wrong: "✗ " };

function add(to: HTMLElement, tag: string, text: string, style = ""): HTMLElement {
  const part = to.appendChild(document.createElement(tag));
  part.textContent = text;
  part.style.cssText = `margin: 0; ${style}`;
  return part;
}

/** A list to read, or one whose items open like the pads by the door. */
function addItems(
  panel: HTMLElement,
  { items = [], isMenu }: ScreenCard,
  open: (k: number) => void,
) {
  const list = add(panel, "ol", "", isMenu ? MENU : "padding-left: 24px");
  for (const [k, item] of items.entries()) {
    const row = add(list, "li", isMenu ? "" : item);
    if (isMenu)
      add(row, "button", `${k + 1} · ${item}`, BUTTON).addEventListener("click", () => open(k));
  }
}

/** The answers, to press until one is chosen: not everybody can walk to a letter. */
function addOptions(panel: HTMLElement, card: ScreenCard, answer: (i: number) => void) {
  const opts = (card.opts ?? []).slice(0, 4).map(String);
  const columns = opts.some(({ length }) => length > 18) ? "1fr" : "1fr 1fr";
  const grid = add(panel, "div", "", `display: grid; gap: 6px; grid-template-columns: ${columns}`);
  for (const [i, option] of opts.entries()) {
    const verdict = verdictOf(card, i);
    const isOpen = card.picked == null && verdict === "idle";
    const style = `padding: 0.3em 10px; border-radius: 10px; ${COLOURS[verdict]}`;
    const box = add(grid, isOpen ? "button" : "p", "", isOpen ? ANSWER : style);
    if (isOpen) box.addEventListener("click", () => answer(i));
    const label = `${MARKS[verdict]}${labelOf(card, i)} `;
    add(box, "b", label, "color: #ffd060; margin-right: 6px");
    box.append(option);
  }
}

type Clock = NonNullable<ScreenCard["clock"]>;

function setClock(time: HTMLElement, { text, warn }: Clock) {
  time.textContent = `⏱ ${text}`;
  time.style.color = warn ? "#ff9a8c" : "#ffd060";
}

/**
 * What stands on the hall's screen, once more as ordinary text: from most places in the hall, and on every
 * phone, the screen itself is too small to read. `open` and `answer` are told of what is pressed on it.
 */
export function makePanel(
  open: (item: number) => void,
  answer: (option: number) => void,
): {
  panel: HTMLElement;
  show: (card: ScreenCard) => void;
} {
  const panel = document.createElement("section");
  panel.setAttribute("aria-label", "The screen");
  panel.setAttribute("aria-live", "polite");
  panel.tabIndex = 0;
  panel.style.cssText = PANEL;
  // Who scrolls here does not walk.
  for (const type of ["touchstart", "touchmove"])
    panel.addEventListener(type, (event) => event.stopPropagation(), { passive: true });

  let [shown, words, choices, since] = ["", "", "", 0];
  let time: HTMLElement | null = null;
  const settled = (choose: (k: number) => void) => (k: number) => {
    // The second half of a double tap was meant for what stood there before.
    if (performance.now() - since > SETTLES) choose(k);
  };
  return {
    panel,
    show(card) {
      const { title, text, items, prompt, passage, footer, clock } = card;
      const all = JSON.stringify({ ...card, clock: null });
      if (all === shown && clock && time) {
        // Made anew each second, the card would be read out anew, and take the focus with it.
        setClock(time, clock);
        return;
      }
      shown = all;
      const what = `${title}${text}${prompt}`;
      const top = words === what ? panel.scrollTop : 0;
      words = what;
      const offered = `${items ?? prompt}`;
      if (choices !== offered) [choices, since] = [offered, performance.now()];
      const hasFocus = panel.contains(document.activeElement);
      panel.replaceChildren();
      time = clock ? add(panel, "strong", "", "text-align: right") : null;
      time?.setAttribute("aria-live", "off");
      if (time && clock) setClock(time, clock);
      if (title) add(panel, "h2", title, TITLE);
      if (passage) add(panel, "p", passage, "padding-left: 10px; border-left: 3px solid #4a6a94");
      if (text) add(panel, "p", text, "white-space: pre-line");
      if (prompt) add(panel, "p", prompt, "font-weight: 600; white-space: pre-line");
      if (items) addItems(panel, card, settled(open));
      if (card.kind === "question") addOptions(panel, card, settled(answer));
      if (footer) add(panel, "p", footer, "font-size: max(13px, 0.88em); color: #b9c9dd");
      panel.scrollTop = top;
      // What was pressed has gone with its card. From here the action key leads on.
      if (hasFocus) panel.focus({ preventScroll: true });
    },
  };
}
