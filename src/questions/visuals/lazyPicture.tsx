import type { ComponentType } from "react";
import { lazyScreen } from "../../core/lazyScreen.tsx";
import type { PictureProps } from "./types.ts";

export type LazyPicture = ComponentType<PictureProps>;

/** A picture whose drawing is fetched when it is first shown. */
export function lazyPicture(load: () => Promise<ComponentType<PictureProps>>): LazyPicture {
  return lazyScreen(load) as unknown as LazyPicture;
}
