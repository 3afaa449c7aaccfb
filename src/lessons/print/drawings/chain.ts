import { html, type Markup } from "../markup.ts";

const MOST_LINKS = 40;

interface Link {
  text: string;
  picked: boolean;
  /** What stands over the arrow to the next one. */
  way?: string;
}

/** Things in a row with arrows between them. A long row goes on in the next line. */
export function chain(links: Link[]): Markup {
  const shown = links.slice(0, MOST_LINKS);
  const parts = shown.map(({ text, picked, way }, i) => {
    const arrow = i < shown.length - 1 && html`<span class="pp-way"><small>${way}</small>→</span>`;
    return html`<span class="pp-link"><b class="${picked ? "pp-picked" : ""}">${text}</b>${arrow}</span>`;
  });
  return html`<div class="pp-chain">${parts}</div>`;
}
