import type { PictureProps } from "./types.ts";

export function CellDiagramPicture(_props: PictureProps) {
  return null;
}
