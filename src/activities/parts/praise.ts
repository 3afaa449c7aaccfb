import { NO_MORE_TODAY } from "../../core/progress.ts";

/** Until when something that a child has done is kept on the device. */
export const ONCE_SENT = "as soon as we can reach Glowbits";

/**
 * What an activity has earned, in words for the child; a day has only so many points to give. Without a
 * reply it waits on the device, and nobody knows yet.
 */
export function praise(words: string, reply: { awarded?: number } | null): string {
  if (!reply) return `${words} It is saved, and your ⭐ come ${ONCE_SENT}.`;
  const { awarded } = reply;
  return `${words} ${awarded ? `+${awarded}⭐` : NO_MORE_TODAY}`;
}
