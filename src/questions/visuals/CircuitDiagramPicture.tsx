import type { PictureProps } from "./types.ts";

export function CircuitDiagramPicture(_props: PictureProps) {
  return null;
}
