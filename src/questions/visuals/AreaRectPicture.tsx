import type { PictureProps } from "./types.ts";

export function AreaRectPicture(_props: PictureProps) {
  return null;
}
