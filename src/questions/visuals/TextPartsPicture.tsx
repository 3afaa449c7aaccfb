import type { PictureProps } from "./types.ts";

export function TextPartsPicture(_props: PictureProps) {
  return null;
}
