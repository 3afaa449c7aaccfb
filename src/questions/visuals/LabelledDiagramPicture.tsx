import type { PictureProps } from "./types.ts";

export function LabelledDiagramPicture(_props: PictureProps) {
  return null;
}
