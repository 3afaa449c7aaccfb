import type { PictureProps } from "./types.ts";

export function FractionBarPicture(_props: PictureProps) {
  return null;
}
