import type { PictureProps } from "./types.ts";

export function TimelinePicture(_props: PictureProps) {
  return null;
}
