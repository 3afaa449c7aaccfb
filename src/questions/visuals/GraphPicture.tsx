import type { PictureProps } from "./types.ts";

export function GraphPicture(_props: PictureProps) {
  return null;
}
