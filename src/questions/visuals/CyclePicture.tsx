import type { PictureProps } from "./types.ts";

export function CyclePicture(_props: PictureProps) {
  return null;
}
