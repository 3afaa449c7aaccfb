import { filled, filledTexts, textOf } from "../../core/fields.ts";
import { ANSWERED_BY_PLACE } from "../../questions/answerInWords.ts";
import { regionsOf } from "../../questions/interactions/regions.ts";
import { stepCalcText } from "../../questions/teach.ts";
import { exampleAnswer } from "../record/examples.ts";
import type { LessonExample } from "../types.ts";
import { html, type Markup } from "./markup.ts";
import {
  counted,
  letterOf,
  markedItems,
  marksOf,
  optionsOf,
  type PrintItem,
  printItems,
} from "./printItems.ts";
import { sheetHead } from "./sheetHead.ts";
import type { SheetBuilder } from "./types.ts";

/** Where the right options stand on the child's sheet; none where there is nothing to choose from. */
function rightPlaces(record: LessonExample): number[] {
  const { format = "mcq", payload } = record;
  const answer = textOf(record.answer);
  if (ANSWERED_BY_PLACE.has(format)) return /^\d+$/.test(answer) ? [Number(answer)] : [];
  const options =
    format === "hotspot" ? regionsOf(payload?.regions).map(({ id }) => id) : optionsOf(record);
  const right = format === "multi-select" ? answer.split("|") : [answer];
  return options.flatMap((option, place) => (right.includes(option) ? [place] : []));
}

/** The answer in words, after the letters that it has on the child's sheet. */
function printedAnswer(record: LessonExample): string {
  const inWords = exampleAnswer(record);
  const letters = rightPlaces(record).map(letterOf).join(", ");
  // A picture has no words but its letter.
  const isPicture = inWords === `picture ${letters}`;
  return letters && !isPicture ? `${letters} (${inWords})` : letters || inWords;
}

function schemeBlock({ number, question, record, steps }: PrintItem): Markup {
  const rule = filled(record.teach?.rule);
  const ruleId = filled(record.teach?.ruleId);
  const rows = steps.map((step, i) => {
    const calc = stepCalcText(step);
    const [why, ruleRef] = [filled(step.why), filled(step.ruleRef)];
    return html`<tr><td class="pp-c-step">${i + 1}</td><td>${step.say}
${calc && html`<div class="pp-calc">${calc}</div>`}
${why && html`<div class="pp-award">Award for: ${why}</div>`}
${ruleRef && html`<div class="pp-award">Uses: ${ruleRef}</div>`}
</td><td class="pp-c-mark">${i === steps.length - 1 ? "A1" : "M1"}</td></tr>`;
  });
  return html`<section class="pp-ms">
<div class="pp-ms-head"><div class="pp-ms-q"><b>Q${number}</b> ${question}</div><div class="pp-ms-tot">${counted(steps.length, "mark")}</div></div>
${rule && html`<div class="pp-ms-rule"><b>Rule:</b> ${rule}${ruleId && html` <code>[${ruleId}]</code>`}</div>`}
<table class="pp-tbl"><thead><tr><th>#</th><th>Method — and what earns the mark</th><th>Mark</th></tr></thead><tbody>${rows}</tbody></table>
<div class="pp-ms-foot"><b>Answer:</b> ${printedAnswer(record)}</div>
</section>`;
}

function plainBlock({ number, question, record }: PrintItem): Markup {
  const working = filledTexts(record.workingSteps);
  const lines = working.map((step) => html`<li>${step}</li>`);
  return html`<section class="pp-thin">
<div class="pp-thin-lab">Q${number} · answer mark only — no method declared for this skill yet</div>
<div><b>Q${number}.</b> ${question}</div>
<div><b>Answer:</b> ${printedAnswer(record)}</div>
${working.length > 0 && html`<div><b>Working, as the lesson showed it</b> — this is not a marking scheme; award the answer mark only.<ol>${lines}</ol></div>`}
</section>`;
}

function liveBlock({ number, question }: PrintItem): Markup {
  return html`<section class="pp-thin">
<div class="pp-thin-lab">Q${number} · your turn — graded live</div>
<div><b>Q${number}.</b> ${question}</div>
<div>No answer is printed. This question is marked in the app, which keeps the answer server-side.</div>
</section>`;
}

function blockOf(item: PrintItem): Markup {
  if (item.isLive) return liveBlock(item);
  return item.steps.length > 0 ? schemeBlock(item) : plainBlock(item);
}

/** The sheet for whoever marks the child's work. */
export const markingScheme: SheetBuilder = (lesson, { bandLabel }) => {
  const items = printItems(lesson);
  if (items.length === 0) return null;
  const marks = marksOf(items);
  const declared = markedItems(items).length;
  const total = items.filter(({ isLive }) => !isLive).length;
  const topic = filled(lesson.topic);
  const title = filled(lesson.title);
  const head = sheetHead({
    kicker: "Marking scheme",
    title: title ?? topic ?? "Marking scheme",
    facts: [
      topic ?? title,
      bandLabel,
      `${declared} of ${counted(total, "item")} method-marked`,
      marks > 0 && `${counted(marks, "mark")} available`,
    ],
  });
  const key = html`<p class="pp-note"><b>M1</b> = method mark, awarded for making the move even if the arithmetic afterwards is wrong. <b>A1</b> = answer mark, awarded for the final value. Method marks stand even if the final value is wrong; follow through the child’s own value where the move is right.</p>`;
  return { html: html`${head}${key}${items.map(blockOf)}`, marks, declared, total };
};
