import type { PictureProps } from "./types.ts";

export function BarModelPicture(_props: PictureProps) {
  return null;
}
