import { filled, isRecord } from "../../core/fields.ts";
import { lessonExamples } from "../record/examples.ts";
import type { MacroskillLesson } from "../types.ts";
import { anchorCard } from "./anchorCard.ts";
import { markingScheme } from "./markingScheme.ts";
import { html } from "./markup.ts";
import { type Paper, paperOf } from "./paper.ts";
import { practiceSheet } from "./practiceSheet.ts";
import { printInFrame } from "./printFrame.ts";
import { methodSteps } from "./printItems.ts";
import { fitSheets } from "./sheetFit.ts";
import { printStylesheet } from "./stylesheet.ts";
import type { SheetBuilder, SheetContext, SheetFacts } from "./types.ts";

interface PrintSection {
  id: string;
  label: string;
  build: SheetBuilder;
}

/** The sheets of a pack, in their order. */
const SECTIONS: PrintSection[] = [
  { id: "worksheet", label: "Practice sheet", build: practiceSheet },
  { id: "solutions", label: "Marking scheme", build: markingScheme },
  { id: "anchor-card", label: "Anchor card", build: anchorCard },
];

export const SECTION_IDS = SECTIONS.map(({ id }) => id);

const PRINT_BAND_LABELS = new Map([
  ["easy", "Foundation level"],
  ["medium", "Core level"],
  ["hard", "Stretch level"],
  ["expert", "Mastery level"],
]);

function bandLabelOf({ band, personal }: MacroskillLesson): string | null {
  const name = filled(band) ?? filled(personal?.band);
  return name ? (PRINT_BAND_LABELS.get(name) ?? name) : null;
}

interface PrintPackOptions {
  region?: string | null;
  /** Ids of the sheets to make; all without it. */
  only?: string[];
  /** The lesson's own level without it; null for none. */
  bandLabel?: string | null;
  dateLabel?: string | null;
}

interface PrintedSection extends SheetFacts {
  id: string;
  label: string;
  html: string;
}

interface Coverage {
  examples: number;
  /** Examples whose method was written for them. */
  declaredExamples: number;
  methodMarked: number;
  marks: number;
  anchorCard: boolean;
  sheets: number;
}

interface PrintPack {
  region: string;
  paper: Paper;
  sections: PrintedSection[];
  /** Sheets that the lesson has nothing for. */
  skipped: string[];
  /** The whole document; null without a single sheet. */
  html: string | null;
  coverage: Coverage;
  title: string;
}

/** A failing sheet must not keep the others from being printed. */
function buildSection(
  { id, label, build }: PrintSection,
  lesson: MacroskillLesson,
  context: SheetContext,
): PrintedSection | null {
  try {
    const sheet = build(lesson, context);
    return sheet && { ...sheet, id, label, html: sheet.html.source };
  } catch {
    return null;
  }
}

function documentOf(title: string, paper: Paper, sections: PrintedSection[]): string {
  const name = html`${title} — ${paper.label}`.source;
  const sheets = sections.map((sheet) => `<article class="pp-sheet">${sheet.html}</article>`);
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${name}</title>
<style>${printStylesheet(paper)}</style>
</head>
<body>
${sheets.join("\n")}
</body>
</html>`;
}

/** A lesson as sheets for the child and for whoever marks them. */
export function buildPrintPack(
  given: MacroskillLesson | null | undefined,
  options: PrintPackOptions = {},
): PrintPack {
  const lesson: MacroskillLesson = isRecord(given) ? given : {};
  const region = (filled(options.region) ?? "uk").toLowerCase();
  const paper = paperOf(region);
  const { only = [], bandLabel = bandLabelOf(lesson), dateLabel = null } = options;
  const asked = SECTIONS.filter(({ id }) => only.length === 0 || only.includes(id));
  const sections = asked.flatMap(
    (section) => buildSection(section, lesson, { bandLabel, dateLabel }) ?? [],
  );
  const built = new Map(sections.map((section) => [section.id, section]));
  const examples = lessonExamples(lesson);
  const title = filled(lesson.title) ?? filled(lesson.topic) ?? "Practice pack";
  return {
    region,
    paper,
    sections,
    skipped: asked.map(({ id }) => id).filter((id) => !built.has(id)),
    html: sections.length > 0 ? documentOf(title, paper, sections) : null,
    coverage: {
      examples: examples.length,
      declaredExamples: examples.filter((example) => methodSteps(example).length > 0).length,
      methodMarked: built.get("solutions")?.declared ?? 0,
      marks: built.get("solutions")?.marks ?? 0,
      anchorCard: built.has("anchor-card"),
      sheets: sections.length,
    },
    title,
  };
}

/** Prints a lesson; false when there is nothing to print. */
export function openPrintPack(
  lesson: MacroskillLesson | null | undefined,
  options?: PrintPackOptions,
): PrintPack | false {
  const pack = buildPrintPack(lesson, options);
  if (pack.html === null) {
    alert("There is nothing to print in this lesson yet.");
    return false;
  }
  printInFrame(pack.html, (sheets) => fitSheets(sheets, pack.paper));
  return pack;
}

/** What a lesson can be printed as; the same in every region. */
export function printPackAvailability(lesson: MacroskillLesson | null | undefined) {
  const { sections, coverage } = buildPrintPack(lesson);
  return { available: sections.length > 0, ids: sections.map(({ id }) => id), coverage };
}
