import type { RegionId } from "../../../src/core/region.ts";

/** What the list of papers tells about one. */
export interface MockPack {
  id: string;
  years?: [first: number, last: number];
}

/** No paper is written yet. */
export function mockPacks(_region: RegionId): MockPack[] {
  return [];
}
