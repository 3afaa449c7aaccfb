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
const BUTTON =
  "width: 100%; min-height: 40px; margin: 2px 0; padding: 4px 10px; border: 0; border-radius: 10px; text-align: left; font: inherit; color: inherit; background: #2a5db0; cursor: pointer";
const SETTLES = 600;
const MARKS = { idle: "", out: "", right: "✓ ", wrong: "✗ " };

function add(to: HTMLElement, tag: string, text: string, style = ""): HTMLElement {
  const part = to.appendChild(document.createElement(tag));
  part.textContent = text;
  part.style.cssText = `margin: 0; ${style}`;
  return part;
}

/**
 * What stands on the hall's screen, once more as ordinary text: from most places in the hall, and on every
 * phone, the screen itself is too small to read.
 */
export function makePanel(open: (item: number) => void): {
  panel: HTMLElement;
  show: (card: ScreenCard) => void;
} {
  const panel = document.createElement("section");
  panel.setAttribute("aria-label", "The screen");
  panel.setAttribute("aria-live", "polite");
  panel.tabIndex = 0;
  panel.style.cssText =
    "box-sizing: border-box; overflow-y: auto; padding: 10px 14px; border-radius: 14px; color: #f4f7fb; background: #0f1a2bf2; font: 500 var(--card-text, 16px)/1.4 Lexend, sans-serif; pointer-events: auto; display: grid; gap: 6px; align-content: start; max-width: var(--card-width, none); max-height: 100%";
  // Who scrolls here does not walk.
  for (const type of ["touchstart", "touchmove"])
    panel.addEventListener(type, (event) => event.stopPropagation(), { passive: true });

  let shown = "";
  let listed = "";
  let listedAt = 0;
  return {
    panel,
    show(card) {
      const { title, text, items, prompt, passage, opts = [], footer, clock } = card;
      const isNew = shown !== `${title}${text}${prompt}`;
      shown = `${title}${text}${prompt}`;
      const before = panel.scrollTop;
      panel.replaceChildren();
      if (clock) {
        const ink = clock.warn ? "#ff9a8c" : "#ffd060";
        const time = add(panel, "strong", `⏱ ${clock.text}`, `color: ${ink}; text-align: right`);
        time.setAttribute("aria-live", "off");
      }
      if (title)
        add(panel, "h2", title, "font-size: 1.2em !important; line-height: 1.3; color: #ffd060");
      if (passage) add(panel, "p", passage, "padding-left: 10px; border-left: 3px solid #4a6a94");
      if (text) add(panel, "p", text, "white-space: pre-line");
      if (prompt) add(panel, "p", prompt, "font-weight: 600; white-space: pre-line");
      if (items) {
        const list = add(panel, "ol", "", card.isMenu ? MENU : "padding-left: 24px");
        if (listed !== `${items}`) listedAt = performance.now();
        listed = `${items}`;
        items.forEach((item, k) => {
          const row = add(list, "li", card.isMenu ? "" : item);
          if (!card.isMenu) return;
          const button = add(row, "button", `${k + 1} · ${item}`, BUTTON);
          button.addEventListener("click", () => {
            // The second half of a double tap was meant for what stood there before.
            if (performance.now() - listedAt > SETTLES) open(k);
          });
        });
      }
      if (card.kind === "question") {
        const isLong = opts.some((option) => String(option).length > 18);
        const columns = isLong ? "1fr" : "1fr 1fr";
        const grid = add(
          panel,
          "div",
          "",
          `display: grid; gap: 6px; grid-template-columns: ${columns}`,
        );
        opts.slice(0, 4).forEach((option, i) => {
          const verdict = verdictOf(card, i);
          const box = add(
            grid,
            "p",
            "",
            `padding: 0.3em 10px; border-radius: 10px; ${COLOURS[verdict]}`,
          );
          add(
            box,
            "b",
            `${MARKS[verdict]}${labelOf(card, i)} `,
            "color: #ffd060; margin-right: 6px",
          );
          box.append(String(option));
        });
      }
      if (footer) add(panel, "p", footer, "font-size: max(13px, 0.88em); color: #b9c9dd");
      panel.scrollTop = isNew ? 0 : before;
    },
  };
}
