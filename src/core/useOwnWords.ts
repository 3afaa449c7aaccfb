import { getRegion, type RegionId } from "./region.ts";

export type Tell = <Content>(content: Content) => Content;

/** For towns, whose quests name the children of the country. Without a network texts stay as they are written. */
export async function ownWords(): Promise<Tell> {
  const region = getRegion() as RegionId;
  if (region === "uk") return (content) => content;
  return import("./wording.ts").then(
    ({ inWordsOf }) =>
      (content) =>
        inWordsOf(region, content),
    () => (content) => content,
  );
}
