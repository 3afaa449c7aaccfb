import type { PictureProps } from "./types.ts";

export function TenFramePicture(_props: PictureProps) {
  return null;
}
