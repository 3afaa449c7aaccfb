import type { PictureProps } from "./types.ts";

export function ClockPicture(_props: PictureProps) {
  return null;
}
