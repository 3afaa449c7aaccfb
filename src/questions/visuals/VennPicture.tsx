import type { PictureProps } from "./types.ts";

export function VennPicture(_props: PictureProps) {
  return null;
}
