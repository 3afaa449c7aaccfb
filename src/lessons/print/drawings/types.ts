import type { Markup } from "../markup.ts";

/** Draws one kind of teaching picture for paper; null where the fields make no picture. */
export type PaperPicture = (params: Record<string, unknown>) => Markup | null;
