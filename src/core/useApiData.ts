import { useEffect, useState } from "react";
import { apiRequest, errorText } from "./api.ts";

export interface ApiData<T> {
  loading: boolean;
  data: T | null;
  error: string | null;
}

const LOADING = { loading: true, data: null, error: null };

/**
 * Reads one path, and reads it again whenever a dependency changes (a counter makes a "Try again").
 * Only the latest request's reply shows.
 */
export function useApiData<T>(path: string, deps: readonly unknown[] = []): ApiData<T> {
  const [state, setState] = useState<ApiData<T>>(LOADING);
  useEffect(() => {
    let current = true;
    setState(LOADING);
    apiRequest<T>("GET", path).then(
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
