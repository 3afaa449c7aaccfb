import { useEffect, useState } from "react";
import type { Picture } from "./types.ts";

export interface LazyPicture {
  /** Once fetched, it shows at once. */
  arrived: Picture | null;
  fetch: () => Promise<Picture>;
}

/** A picture whose drawing is fetched when it is first shown. */
export function lazyPicture(load: () => Promise<Picture>): LazyPicture {
  const lazy: LazyPicture = {
    arrived: null,
    fetch: async () => {
      lazy.arrived = await load();
      return lazy.arrived;
    },
  };
  return lazy;
}

/** The drawing; null until it is here, and when it cannot be fetched. */
export function usePicture(lazy: LazyPicture | undefined): Picture | null {
  const [, redraw] = useState({});
  useEffect(() => {
    if (!lazy || lazy.arrived) return undefined;
    let shown = true;
    lazy.fetch().then(
      () => shown && redraw({}),
      // A lesson goes on without its picture.
      () => {},
    );
    return () => {
      shown = false;
    };
  }, [lazy]);
  return lazy?.arrived ?? null;
}
