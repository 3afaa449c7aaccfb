import type { PictureProps } from "./types.ts";

export function MapPicture(_props: PictureProps) {
  return null;
}
