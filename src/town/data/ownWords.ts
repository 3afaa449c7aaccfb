import { getRegion, REGIONS, type RegionId } from "../../core/region.ts";

export type Tell = <T>(content: T) => T;

/** Puts what is written here, in British English, into the words of where the child lives. */
export async function ownWords(): Promise<Tell> {
  const region = getRegion();
  const asWritten: Tell = (content) => content;
  if (region === "uk" || !REGIONS.has(region)) return asWritten;
  return import("../../core/wording.ts").then(
    ({ inWordsOf }): Tell =>
      (content) =>
        inWordsOf(region as RegionId, content),
    () => asWritten,
  );
}
