import type { PictureProps } from "./types.ts";

export function FoodChainPicture(_props: PictureProps) {
  return null;
}
