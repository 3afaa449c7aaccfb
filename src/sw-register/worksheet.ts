import { getRegion, gradeName } from "../core/region.ts";
import { escapeHtml } from "../core/text.ts";
import type { Pack } from "./pack.ts";

const STYLE = `
body { font: 15px/1.5 system-ui, sans-serif; margin: 24px; color: #222; }
h1 { font-size: 22px; margin: 0; }
.question { break-inside: avoid; margin: 18px 0; white-space: pre-line; }
.skill { color: #666; font-size: 12px; }
.options { margin: 6px 0 0; padding-left: 28px; list-style: upper-alpha; }
.key { break-before: page; }
.answers { display: grid; grid-template-columns: repeat(3, 1fr); gap: 4px 12px; }
button { min-height: 44px; margin-bottom: 16px; padding: 0 18px; font-size: 16px; }
@media print { button { display: none; } }`;

/** A page of its own to print. The title is text; the body is markup, in which every text is escaped. */
export function printedPage(title: string, body: string, style = ""): string {
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${STYLE}${style}</style>
</head>
<body>
<button onclick="print()">🖨️ Print</button>
${body}
</body>
</html>`;
}

/** The pack as a page of its own to print, with the answers on the last sheet. */
export function worksheetPage({ items, subject, year }: Pack): string {
  const facts = [
    `${items.length} questions`,
    ...(subject ? [subject] : []),
    ...(year === null ? [] : [gradeName(getRegion(), year)]),
    "answers on the last page",
  ];
  const questions = items.map(({ question, skill, options }, i) => {
    const choices = options?.map((option) => `<li>${escapeHtml(option)}</li>`).join("");
    const space = choices
      ? `<ol class="options">${choices}</ol>`
      : `<div>Answer: ${"_".repeat(20)}</div>`;
    return `<div class="question"><b>${i + 1}.</b> ${escapeHtml(question)} <span class="skill">${escapeHtml(skill)}</span>${space}</div>`;
  });
  const answers = items.map(({ answer }, i) => `<div><b>${i + 1}.</b> ${escapeHtml(answer)}</div>`);
  return printedPage(
    "Glowbits worksheet",
    `<h1>📝 Glowbits practice worksheet</h1>
<div>${escapeHtml(facts.join(" · "))}</div>
${questions.join("\n")}
<h2 class="key">Answer key</h2>
<div class="answers">${answers.join("\n")}</div>`,
  );
}

/** Opens the worksheet in a window of its own; false when the browser does not let it. */
export function printOfflineWorksheet(pack: Pack): boolean {
  const sheet = window.open("", "_blank");
  if (!sheet) return false;
  sheet.document.write(worksheetPage(pack));
  sheet.document.close();
  return true;
}
