import type { PictureProps } from "./types.ts";

export function PercentGridPicture(_props: PictureProps) {
  return null;
}
