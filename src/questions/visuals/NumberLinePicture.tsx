import type { PictureProps } from "./types.ts";

export function NumberLinePicture(_props: PictureProps) {
  return null;
}
