import type { PictureProps } from "./types.ts";

export function FormulaTrianglePicture(_props: PictureProps) {
  return null;
}
