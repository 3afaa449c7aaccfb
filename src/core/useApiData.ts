import { useEffect, useState } from "react";
import { apiRequest, errorText } from "./api.ts";
import { clearOnChildChange } from "./session.ts";

export interface ApiData<T> {
  loading: boolean;
  data: T | null;
  error: string | null;
}

const LOADING = { loading: true, data: null, error: null };

interface ReadAhead {
  at: number;
  reply: Promise<unknown>;
}

const ahead = new Map<string, ReadAhead>();
clearOnChildChange(() => ahead.clear());
/** A screen that has not come by then was left: its replies are old. */
const AHEAD_MS = 10_000;

const isFresh = (asked: ReadAhead | undefined): asked is ReadAhead =>
  !!asked && Date.now() - asked.at < AHEAD_MS;

/** Asks for what a screen opens with while its module is still on its way. */
export function readAhead(paths: string[]): void {
  for (const path of paths) {
    if (isFresh(ahead.get(path))) continue;
    const reply = apiRequest("GET", path);
    reply.catch(() => {
      // The screen asks again: by then the child may be out of the tunnel.
      if (ahead.get(path)?.reply === reply) ahead.delete(path);
    });
    ahead.set(path, { at: Date.now(), reply });
  }
}

/** Reads a path, or takes the reply that was asked for ahead. */
export function readOnce<T>(path: string): Promise<T> {
  const asked = ahead.get(path);
  ahead.delete(path);
  return isFresh(asked) ? (asked.reply as Promise<T>) : apiRequest<T>("GET", path);
}

/**
 * Reads one path, and reads it again whenever a dependency changes (a counter makes a "Try again").
 * Only the latest request's reply shows.
 */
export function useApiData<T>(path: string, deps: readonly unknown[] = []): ApiData<T> {
  const [state, setState] = useState<ApiData<T>>(LOADING);
  useEffect(() => {
    let current = true;
    setState(LOADING);
    readOnce<T>(path).then(
      (data) => current && setState({ loading: false, data, error: null }),
      (failure) =>
        current &&
        setState({ loading: false, data: null, error: errorText(failure, "Could not load") }),
    );
    return () => {
      current = false;
    };
  }, [path, ...deps]);
  return state;
}
