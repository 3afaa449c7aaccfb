import type { PictureProps } from "./types.ts";

export function AnglePicture(_props: PictureProps) {
  return null;
}
