import type { PictureProps } from "./types.ts";

export function NetPicture(_props: PictureProps) {
  return null;
}
