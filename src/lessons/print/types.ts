import type { MacroskillLesson } from "../types.ts";
import type { Markup } from "./markup.ts";

/** What every sheet is made with, beside the lesson. */
export interface SheetContext {
  bandLabel: string | null;
  dateLabel: string | null;
}

/** What a sheet tells about itself; each tells its own part. */
export interface SheetFacts {
  itemCount?: number;
  /** Questions whose method earns marks. */
  markable?: number;
  marks?: number;
  onScreen?: number;
  paperOnly?: number;
  declared?: number;
  total?: number;
  hasVisual?: boolean;
  ruleId?: string;
}

/** Makes one sheet; null when the lesson has nothing for it. */
export type SheetBuilder = (
  lesson: MacroskillLesson,
  context: SheetContext,
) => (SheetFacts & { html: Markup }) | null;
