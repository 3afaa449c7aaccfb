import type { KidRecord } from "../../core/session.ts";

/** The letter that stands for a child who has no picture. */
export function initialOf(kid: KidRecord | null): string {
  return [...(kid?.name?.trim() ?? "")][0]?.toUpperCase() ?? "?";
}
