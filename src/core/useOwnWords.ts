import { useEffect, useState } from "react";
import { getRegion, type RegionId } from "./region.ts";

export type Tell = <Content>(content: Content) => Content;

const asWritten: Tell = (content) => content;
/** Once the words are there, no later screen begins in others. */
let known = asWritten;

/** What `useOwnWords` gives, for all that is no view. Without a network texts stay as they are written. */
export async function ownWords(): Promise<Tell> {
  if (getRegion() === "uk" || known !== asWritten) return known;
  return import("./wording.ts").then(
    ({ inWordsOf }) => {
      known = (content) => inWordsOf(getRegion() as RegionId, content);
      return known;
    },
    () => asWritten,
  );
}

/**
 * Tells the app's own texts as children say them where this one lives. They are written in British
 * English, and stay so while the words are on their way.
 */
export function useOwnWords(): Tell {
  const [tell, setTell] = useState(() => known);
  useEffect(() => void ownWords().then((words) => setTell(() => words)), []);
  return tell;
}
