import type { apiRequest } from "./api.ts";

/** Hands the request helper to the spaced-repetition store. */
export function setSrsRequest(_request: typeof apiRequest): void {}
