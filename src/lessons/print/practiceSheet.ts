import { filled, isRecord, numberOf } from "../../core/fields.ts";
import { clamp } from "../../core/numbers.ts";
import { exampleAnswer } from "../record/examples.ts";
import type { LessonExample } from "../types.ts";
import { answerLines } from "./answerLines.ts";
import { questionPictures } from "./drawings/questionPictures.tsx";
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
import { workArea } from "./workAreas.ts";

const LINE_HEIGHT = 22;

/** One line a step and one to spare, a line less where options take room. */
export function workingHeight(steps: number, hasOptions: boolean): number {
  const lines = clamp(steps + 1, 2, 8);
  return LINE_HEIGHT * (hasOptions ? Math.max(2, lines - 1) : lines);
}

/** Room for an answer in the child's own words; handwriting takes more than typing. */
function writingHeight(payload: LessonExample["payload"]): number {
  return LINE_HEIGHT * clamp(numberOf(payload?.rows, 5) + 2, 4, 16);
}

/** Their tools are what every sheet has: options to choose from, and lines to write on. */
const NEEDS_NO_TOOL = new Set(["multi-select", "free-text"]);

function passageOf({ passage }: LessonExample): { title?: string; text?: string } {
  const { title, text } = isRecord(passage) ? passage : { title: "", text: passage };
  return { title: filled(title), text: filled(text) };
}

/** A text that several questions are about is printed with the first of them. */
function passageBlock({ number, record }: PrintItem, items: PrintItem[]): Markup | "" {
  const { title, text } = passageOf(record);
  if (!text) return "";
  const first = items.find((item) => passageOf(item.record).text === text)?.number ?? number;
  if (first < number)
    return html`<div class="pp-again">Read the text of question ${first} again.</div>`;
  return html`<div class="pp-passage">${title && html`<b class="pp-passage-t">${title}</b>`}${text}</div>`;
}

function letteredOptions(options: string[]): Markup | "" {
  if (options.length === 0) return "";
  const lines = options.map(
    (option, i) => html`<div class="pp-opt"><b>${letterOf(i)}</b> <span>${option}</span></div>`,
  );
  return html`<div class="pp-opts">${lines}</div>`;
}

/** Their answer is drawn or written in the work area itself. */
const ANSWERED_IN_PLACE = new Set([
  "matching",
  "categorize",
  "hottext",
  "gap-match",
  "table-fill",
  "graphic-gap-match",
  "fraction-bar",
  "counter-grid",
  "number-line",
  "point-plot",
  "draw-line",
]);

/** Room for the answer; an option is named by its letter. */
function answerRoom(task: Task, tasks: Task[]): Markup | "" {
  const { record, options, isLive, area } = task;
  if (area && ANSWERED_IN_PLACE.has(record.format ?? "")) return "";
  const lengthOf = (one: Task) => (one.options.length > 0 ? 0 : exampleAnswer(one.record).length);
  // The sheet does not know the answer to the question that the app marks.
  const length = isLive && options.length === 0 ? Math.max(...tasks.map(lengthOf)) : lengthOf(task);
  const lines = answerLines(length).map((width) => html`<span style="width:${width}px"></span>`);
  return html`<div class="pp-ans">Answer: ${lines}</div>`;
}

interface Task extends PrintItem {
  /** What the question is about. */
  pictures: (Markup | null)[];
  area: Markup | null;
  options: string[];
  /** It needs something that only the app can show. */
  isOnScreen: boolean;
}

function taskOf(item: PrintItem): Task {
  const { payload, format } = item.record;
  const pictures = questionPictures(item.record);
  const area = workArea(item.record);
  const needsTool = !!payload && !area && !NEEDS_NO_TOOL.has(format ?? "");
  const isOnScreen = needsTool || pictures.includes(null);
  return { ...item, pictures, area, options: optionsOf(item.record), isOnScreen };
}

function taskBlock(task: Task, _place: number, tasks: Task[]): Markup {
  const { number, question, record, steps, isLive, pictures, area, options, isOnScreen } = task;
  const isWritten = record.format === "free-text";
  const height = isWritten
    ? writingHeight(record.payload)
    : workingHeight(steps.length, options.length > 0);
  const marks = steps.length > 0 && `[${counted(steps.length, "mark")}]`;
  const tags = [
    filled(record.skill),
    steps.length === 0 && "answer mark only",
    isOnScreen && "picture on screen — open this one in the app",
  ].filter(Boolean);
  return html`<section class="pp-item">
<div class="pp-q"><span class="pp-n">${number}.</span><span class="pp-qtext">${question}</span><span class="pp-marks">${isLive ? "graded in the app" : marks}</span></div>
<div class="pp-in">
<div class="pp-tag">${tags.join(" · ")}</div>
${passageBlock(task, tasks)}${pictures.map((picture) => picture && html`<div class="pp-picture">${picture}</div>`)}${area}${letteredOptions(options)}${record.format === "multi-select" && html`<div class="pp-manip-note">Tick all that apply.</div>`}
<div class="pp-work" style="height:${height}px"></div>
${!isWritten && answerRoom(task, tasks)}
</div>
</section>`;
}

/** The child's sheet: questions and room to work, never an answer. */
export const practiceSheet: SheetBuilder = (lesson, { bandLabel, dateLabel }) => {
  const tasks = printItems(lesson).map(taskOf);
  if (tasks.length === 0) return null;
  const marks = marksOf(tasks);
  const markable = markedItems(tasks).length;
  const onScreen = tasks.filter(({ isOnScreen }) => isOnScreen).length;
  const topic = filled(lesson.topic);
  const title = filled(lesson.title);
  const notes = [
    "Show your working — method marks are awarded for the steps, not only the answer.",
    markable < tasks.length && "Items tagged “answer mark only” have no declared method.",
    onScreen === 1 && "1 item uses an on-screen board and is best done in the app.",
    onScreen > 1 && `${onScreen} items use an on-screen board and are best done in the app.`,
  ].filter(Boolean);
  const head = sheetHead(
    {
      kicker: "Practice sheet",
      title: title ?? topic ?? "Practice",
      facts: [
        topic ?? title,
        bandLabel,
        counted(tasks.length, "question"),
        marks > 0 && `${counted(marks, "mark")} of method marks`,
        dateLabel,
      ],
    },
    html`<div class="pp-namebar"><div>Name</div><div>Date</div><div>Score</div></div>`,
  );
  return {
    html: html`${head}${tasks.map(taskBlock)}<footer class="pp-foot">${notes.join(" ")}</footer>`,
    itemCount: tasks.length,
    markable,
    marks,
    onScreen,
    paperOnly: tasks.length - onScreen,
  };
};
