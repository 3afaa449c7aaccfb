import { html, type Markup } from "./markup.ts";

interface SheetHead {
  kicker: string;
  title: string;
  /** Facts about the sheet; those that are missing are left out. */
  facts: (string | null | undefined | false)[];
}

export function sheetHead({ kicker, title, facts }: SheetHead, below?: Markup): Markup {
  return html`<header class="pp-head">
<div class="pp-kicker">${kicker}</div>
<h1 class="pp-title">${title}</h1>
<div class="pp-meta">${facts.filter(Boolean).join(" · ")}</div>
${below}
</header>`;
}
