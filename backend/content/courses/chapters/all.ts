import type { Chapter } from "../types.ts";

export const CHAPTERS = new Map<string, Chapter>([]);
