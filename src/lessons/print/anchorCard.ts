import { filled, recordOf } from "../../core/fields.ts";
import { hasDeclaredRule, stepCalcText } from "../../questions/teach.ts";
import { askedToRead, lessonExamples } from "../record/examples.ts";
import type { LessonExample, MacroskillLesson } from "../types.ts";
import { printVisual } from "./drawings/printVisual.ts";
import { html, type Markup } from "./markup.ts";
import { methodSteps } from "./printItems.ts";
import { sheetHead } from "./sheetHead.ts";
import type { SheetBuilder } from "./types.ts";

/** The example that stands for the lesson: best one that teaches the lesson's own rule. */
function anchorExample(lesson: MacroskillLesson): LessonExample | undefined {
  const taught = lessonExamples(lesson).filter(hasDeclaredRule);
  const rule = filled(lesson.rule);
  return taught.find(({ teach }) => rule && filled(teach?.rule) === rule) ?? taught[0];
}

function methodList(example: LessonExample): Markup | "" {
  const steps = methodSteps(example).map((step) => {
    const calc = stepCalcText(step);
    return html`<li>${step.say}${calc && html` <b class="pp-calc">${calc}</b>`}</li>`;
  });
  const question = askedToRead(filled(example.question) ?? "", example.format);
  return html`<div class="pp-ladder"><b>The method, on one example</b>${question && html`<p>${question}</p>`}<ol>${steps}</ol></div>`;
}

/** The lesson's rule and its method, to keep. */
export const anchorCard: SheetBuilder = (lesson, { bandLabel }) => {
  const example = anchorExample(lesson);
  if (!example?.teach) return null;
  const { teach } = example;
  const concept = filled(teach.concept) ?? filled(lesson.concept);
  const ruleId = filled(teach.ruleId) ?? filled(lesson.ruleId);
  const { kind = "", params } = recordOf(lesson.authored?.representation);
  const visual = printVisual(teach.visual) ?? printVisual({ kind, params });
  const head = sheetHead({
    kicker: "Anchor card — keep this",
    title: filled(lesson.title) ?? filled(lesson.topic) ?? "The rule",
    facts: [bandLabel, filled(example.skill)],
  });
  return {
    html: html`${head}<div class="pp-card">
<div class="pp-rule">
<div class="pp-rule-lab">The rule</div>
<div class="pp-rule-txt">${filled(teach.rule)}</div>
${concept && html`<div class="pp-why"><b>Why it works:</b> ${concept}</div>`}
${ruleId && html`<div class="pp-key">rule id: ${ruleId}</div>`}
</div>
${visual}${methodList(example)}
</div>
<footer class="pp-foot">The rule holds for every question of this kind; the numbers above are one example of it.</footer>`,
    hasVisual: visual !== null,
    ruleId,
  };
};
