import type { IncomingHttpHeaders } from "node:http";
import type { RegionId } from "../../src/core/region.ts";
import type { Child, Store } from "./store.ts";

export interface Call {
  region: RegionId;
  store: Store;
  /** The signed-in child. Operations that are `open` to everybody must not read it. */
  child: Child;
  /** The parts of the path that the pattern names with ":". */
  params: Record<string, string>;
  query: URLSearchParams;
  body: unknown;
  headers: IncomingHttpHeaders;
  /** Now, in milliseconds since 1970. */
  now: number;
  /** When the child did it: earlier than now for what their device kept without a network. */
  doneAt: number;
  random: () => number;
}

export interface Route {
  method: "GET" | "POST" | "PUT";
  /** For example "/kid/goals/:id/contribute". */
  path: string;
  /** Works without signing in. */
  open?: boolean;
  /** Arriving twice, it does no harm: its reply need not be kept for a second time. */
  repeatable?: true;
  /** Gives the reply's record; nothing gives an empty one. */
  answer: (call: Call) => unknown;
}

export interface Match {
  route: Route;
  params: Record<string, string>;
}

/** Finds an operation. A path's own words win over its ids: "/exams/history" is no exam. */
export function makeRouter(routes: Route[]): (method: string, path: string) => Match | null {
  const compiled = routes.map((route) => ({ route, parts: route.path.split("/") }));
  const rank = (parts: string[]) => parts.map((part) => (part.startsWith(":") ? 1 : 0)).join("");
  compiled.sort((a, b) => (rank(a.parts) < rank(b.parts) ? -1 : 1));

  return (method, path) => {
    const given = path.split("/");
    for (const { route, parts } of compiled) {
      if (route.method !== method || parts.length !== given.length) continue;
      const params: Record<string, string> = {};
      const fits = parts.every((part, i) => {
        const value = given[i] as string;
        if (!part.startsWith(":")) return part === value;
        try {
          params[part.slice(1)] = decodeURIComponent(value);
        } catch {
          return false;
        }
        return value !== "";
      });
      if (fits) return { route, params };
    }
    return null;
  };
}
