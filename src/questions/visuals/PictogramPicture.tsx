import type { PictureProps } from "./types.ts";

export function PictogramPicture(_props: PictureProps) {
  return null;
}
