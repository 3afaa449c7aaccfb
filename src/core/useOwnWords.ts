import { useEffect, useState } from "react";
import { getRegion, type RegionId } from "./region.ts";

type Tell = <Content>(content: Content) => Content;

const asWritten: Tell = (content) => content;
/** Once the words are there, no later screen begins in others. */
let known = asWritten;

/**
 * Tells the app's own texts as children say them where this one lives. They are written in British
 * English, and stay so while the words are on their way, and without a network.
 */
export function useOwnWords(): Tell {
  const [tell, setTell] = useState(() => known);
  useEffect(() => {
    if (getRegion() === "uk" || known !== asWritten) return;
    import("./wording.ts").then(
      ({ inWordsOf }) => {
        known = (content) => inWordsOf(getRegion() as RegionId, content);
        setTell(() => known);
      },
      () => {},
    );
  }, []);
  return tell;
}
