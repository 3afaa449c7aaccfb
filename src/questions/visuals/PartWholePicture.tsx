import type { PictureProps } from "./types.ts";

export function PartWholePicture(_props: PictureProps) {
  return null;
}
