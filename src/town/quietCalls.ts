import type { TownCalls } from "./calls.ts";

/** For tests of one module: what the others would offer does nothing. */
export const quietCalls = (own: Partial<TownCalls>): TownCalls =>
  new Proxy(own as TownCalls, {
    get: (calls, name: keyof TownCalls) => calls[name] ?? (() => undefined),
  });
