import { apiRequest } from "../../core/api.ts";

interface AiStatus {
  available?: boolean;
}

/** Whether the Coach can answer freely; null until it is known, then known for this page. */
let available: boolean | null = null;

let probe: Promise<boolean> | null = null;

/** Asks once; a failure counts as "not available" and is not tried again on this page. */
export function probeAiStatus(): Promise<boolean> {
  if (available !== null) return Promise.resolve(available);
  probe ??= apiRequest<AiStatus>("GET", "/kid/ai-status").then(
    (reply) => {
      available = !!reply.available;
      return available;
    },
    () => {
      available = false;
      return false;
    },
  );
  return probe;
}

/** Takes what a reply of the Coach tells; anything but true or false tells nothing. */
export function setAiStatus(value: unknown): void {
  if (typeof value === "boolean") available = value;
}

export function isAiAvailable(): boolean {
  return available === true;
}
