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
  const drawn = lazy?.arrived ?? null;
  useEffect(() => {
    // Not `arrived`: another card may have fetched it since the draw, and it would never be shown.
    if (!lazy || drawn) return undefined;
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
  return drawn;
}
