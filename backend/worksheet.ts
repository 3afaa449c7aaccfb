import type { RegionId } from "../src/core/region.ts";
import type { Payload } from "../src/questions/types.ts";
import { findSkill, type TaughtSkill } from "./bank.ts";
import type { MadeQuestion, Random } from "./content/types.ts";
import { Refusal } from "./http.ts";
import { sayRightAnswer } from "./sayAnswer.ts";
import { draw } from "./servings.ts";
import { inWordsOf } from "./wording.ts";

interface WorksheetItem {
  question: string;
  /** Choices to tick; without them the answer is written down. */
  options?: string[];
  answer: string;
}

const GAP = "______";
const words = (list: unknown) => (list as string[]).join(" / ");
const row = (cells: unknown[]) => cells.join(", ");

type Cell = { v?: unknown; blank?: boolean };

/** What a question's tools say on paper, by type. A type that is missing only works on a screen. */
const ON_PAPER: Record<string, (payload: Payload) => string> = {
  mcq: () => "",
  numeric: () => "",
  binary: () => "",
  fill: () => "",
  "free-text": () => "",
  "multi-select": () => "",
  "drag-order": ({ items }) => `(${words(items)})`,
  matching: ({ left, right }) => `(${words(left)}) → (${words(right)})`,
  categorize: ({ items, bins }) => `(${words(items)}) → (${words(bins)})`,
  hottext: ({ tokens }) => (tokens as string[]).join(" "),
  "gap-match": ({ parts, blanks, choices }) => {
    const pieces = (parts as string[]).map((part, i) => part + (i < Number(blanks) ? GAP : ""));
    return `${pieces.join(" ")} (${words(choices)})`;
  },
  "table-fill": ({ table }) => {
    const { headers, rows } = table as { headers?: string[]; rows: Cell[][] };
    const lines = rows.map((cells) => row(cells.map(({ blank, v }) => (blank ? GAP : v))));
    return (headers ? [row(headers), ...lines] : lines).join(" · ");
  },
};

/** The question in words; null when it cannot do without its picture or its tool. */
function onPaper(question: MadeQuestion): WorksheetItem | null {
  const { type, figure, diagram, payload = {} } = question;
  const tools = ON_PAPER[type];
  if (!tools || figure || diagram) return null;
  const ticked = type === "multi-select" ? (payload.options as string[]) : undefined;
  return {
    question: [question.question, tools(payload)].filter(Boolean).join("\n"),
    options: question.options ?? ticked,
    answer: sayRightAnswer(question),
  };
}

/** After so many questions that are known or need a screen, a level has no more to give. */
const MOST_MISSES = 8;

/** Different questions of a skill that work on paper, the easy ones first. */
function itemsOf(region: RegionId, skill: TaughtSkill, count: number, random: Random) {
  const items: WorksheetItem[] = [];
  const known = new Set<number>();
  const printed = new Set<string>();
  for (const level of [0, 1, 2] as const) {
    const enough = Math.ceil((count * (level + 1)) / 3);
    for (let misses = 0; misses < MOST_MISSES && items.length < enough; ) {
      const { question, print } = draw(region, skill, level, random, { known });
      const item = known.has(print) ? null : onPaper(question);
      known.add(print);
      if (!item) {
        misses += 1;
        continue;
      }
      const { title, text } = question.passage ?? {};
      // A text is printed once; later questions name it.
      if (text) item.question = `${printed.has(text) ? `“${title}”:` : text}\n${item.question}`;
      if (text) printed.add(text);
      items.push(item);
    }
  }
  return items;
}

/** Questions to print. A skill that lives from its pictures gives way to its topic. */
export function worksheet(region: RegionId, skill: TaughtSkill, count: number, random: Random) {
  const items = itemsOf(region, skill, count, random);
  if (items.length > 0) return { label: inWordsOf(region, skill.label), items };
  for (const { id } of skill.topic.skills) {
    const other = findSkill(id) as TaughtSkill;
    if (items.length < count) items.push(...itemsOf(region, other, count - items.length, random));
  }
  if (items.length === 0) {
    throw new Refusal(422, "This topic needs its pictures, so there is no worksheet for it");
  }
  return { label: inWordsOf(region, skill.topic.title), items };
}
