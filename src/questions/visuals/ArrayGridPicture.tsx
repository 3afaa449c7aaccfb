import type { PictureProps } from "./types.ts";

export function ArrayGridPicture(_props: PictureProps) {
  return null;
}
