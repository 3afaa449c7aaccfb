import { hasDeclaredTeach } from "../teach.ts";
import type { Taught } from "../types.ts";
import { pictureOf } from "./table.ts";

/** Whether an item carries a teaching picture that was written for it and can be drawn. */
export function hasTeachVisual(item: Taught | null | undefined): boolean {
  return hasDeclaredTeach(item) && !!pictureOf(item?.teach?.visual?.kind);
}
