import type { RegionId } from "../../../src/core/region.ts";
import type { LessonAuthored } from "../../../src/lessons/types.ts";

/** What the list of papers tells about one. */
export interface MockPack {
  id: string;
  years?: [first: number, last: number];
}

/** Until the papers are here, there are none: then this comes from `backend/exams.ts`. */
export function mockPacks(_region: RegionId): MockPack[] {
  return [];
}

/** Until the written lessons are here, there are none: then this comes from `content/lessons/all.ts`. */
export const WRITTEN_LESSONS: (LessonAuthored & { skillId: string })[] = [];
