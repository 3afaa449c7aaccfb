import type { PictureProps } from "./types.ts";

export function PlaceValueChartPicture(_props: PictureProps) {
  return null;
}
