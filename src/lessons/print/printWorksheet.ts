import { apiRequest, errorText } from "../../core/api.ts";
import { tellDocument } from "../../core/ownWords.ts";
import { printedPage } from "../../core/printedPage.ts";
import { escapeHtml } from "../../core/text.ts";
import { answerLines } from "./answerLines.ts";

/** Questions of one skill for paper. */
interface WorksheetSheet {
  label: string;
  items: {
    question: string;
    /** Choices to tick; without them the answer is written down. */
    options?: string[] | null;
    answer: string | number;
  }[];
}

const QUESTIONS = 10;

const STYLE = `
@page { margin: 14mm; }
body { max-width: 720px; margin: 24px auto; padding: 0 16px; color: #16203a; }
.name { margin: 10px 0 18px; color: #666; }
ol { padding-left: 30px; }
/* No question goes on to another page alone. */
.question:last-child { break-before: avoid; }
.choice { display: inline-block; margin: 6px 24px 0 0; }
.line { height: 30px; border-bottom: 1px solid #999; }
.key { margin-top: 28px; border-top: 1px solid #999; color: #666; font-size: 12px; }
.key span { display: inline-block; margin-right: 18px; }
@media print { body { margin: 0; padding: 0; } }`;

export function worksheetSheetPage({ label, items }: WorksheetSheet): string {
  const questions = items.map(({ question, options, answer }) => {
    const choices = options?.map((option) => `<span class="choice">☐ ${escapeHtml(option)}</span>`);
    const lines = answerLines(String(answer).length).map(
      (width) => `<div class="line" style="width:${width}px"></div>`,
    );
    const room = choices?.length ? `<div>${choices.join(" ")}</div>` : lines.join("");
    return `<li class="question">${escapeHtml(question)}${room}</li>`;
  });
  const answers = items.map(({ answer }, i) => `<span>${i + 1}. ${escapeHtml(answer)}</span>`);
  return printedPage(
    `${label} worksheet`,
    `<h1>${escapeHtml(label)} — worksheet</h1>
<div class="name">Name: ${"_".repeat(20)}&nbsp; Date: ${"_".repeat(10)}</div>
<ol>
${questions.join("\n")}
</ol>
<div class="key"><p><b>Answer key:</b> ${answers.join(" ")}</p></div>`,
    STYLE,
  );
}

function write(sheet: Window, page: string): void {
  sheet.document.open();
  sheet.document.write(page);
  sheet.document.close();
  tellDocument(sheet.document);
}

/** The window needs a moment to lay the page out. */
const PRINT_AFTER_MS = 300;

/** Prints questions of a skill, with their answers on a last sheet, from a window of their own. */
export async function printWorksheet(skillId: string, label: string): Promise<void> {
  // Before the request: browsers block a window that opens long after the press.
  const sheet = window.open("", "_blank");
  if (!sheet) {
    alert("Your browser blocked the worksheet. Allow pop-ups for this page and try again.");
    return;
  }
  try {
    write(sheet, `<p>Getting “${escapeHtml(label)}” ready to print…</p>`);
    const query = new URLSearchParams({ skillId, n: String(QUESTIONS) });
    const reply = await apiRequest<WorksheetSheet>("GET", `/worksheet?${query}`);
    if (sheet.closed) return;
    write(sheet, worksheetSheetPage(reply));
    setTimeout(() => sheet.closed || sheet.print(), PRINT_AFTER_MS);
  } catch (failure) {
    sheet.close();
    alert(errorText(failure, "The worksheet could not be made. Please try again."));
  }
}
