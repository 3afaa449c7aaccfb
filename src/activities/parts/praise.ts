import { type Earned, NO_MORE_TODAY, ONCE_SENT } from "../../core/progress.ts";

/**
 * What an activity has earned, in words for the child; a day has only so many points to give. Without a
 * reply it waits on the device, and nobody knows yet.
 */
export function praise(words: string, reply: Earned | null): string {
  if (!reply) return `${words} It is saved, and your ⭐ come ${ONCE_SENT}.`;
  const { awarded } = reply;
  return `${words} ${awarded ? `+${awarded}⭐` : NO_MORE_TODAY}`;
}
