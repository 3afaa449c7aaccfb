import { tellDocument } from "../core/ownWords.ts";
import { printedPage } from "../core/printedPage.ts";
import { getRegion, gradeName } from "../core/region.ts";
import { escapeHtml } from "../core/text.ts";
import type { Pack } from "./offlinePack.ts";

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
  tellDocument(sheet.document);
  return true;
}
