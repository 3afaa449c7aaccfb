import { useCallback, useEffect, useRef, useState } from "react";
import { apiRequest } from "./api.ts";
import { clamp } from "./numbers.ts";

export interface ActivityLevel {
  level: number;
  best: number;
  plays: number;
  /** True until the first read has answered. */
  loading: boolean;
  record(score?: number, levelUp?: boolean): Promise<void>;
}

type Stored = Partial<Pick<ActivityLevel, "level" | "best" | "plays">>;

function shown(stored: Stored) {
  return {
    level: stored.level || 1,
    best: stored.best || 0,
    plays: stored.plays || 0,
    loading: false,
  };
}

/** The child's level in one game. The game decides whether it goes up; the back-end keeps it. */
export function useActivityLevel(id: string): ActivityLevel {
  const [state, setState] = useState({ level: 1, best: 0, plays: 0, loading: true });
  const current = useRef<string | null>(null);
  const path = `/kid/activity-level/${encodeURIComponent(id)}`;

  useEffect(() => {
    current.current = path;
    const take = (change: (old: typeof state) => typeof state) => {
      if (current.current === path) setState(change);
    };
    apiRequest<Stored>("GET", path).then(
      (reply) => take(() => shown(reply)),
      () => take((old) => ({ ...old, loading: false })),
    );
    return () => {
      current.current = null;
    };
  }, [path]);

  const record = useCallback(
    async (score = 0, levelUp = false) => {
      try {
        const reply = await apiRequest<Stored>("POST", path, { score, levelUp });
        if (current.current === path) setState(shown(reply));
      } catch {
        // The level stays as it was.
      }
      await apiRequest("POST", "/kid/learn-complete", { kind: "game" }).catch(() => {});
    },
    [path],
  );

  return { ...state, record };
}

/** How hard a game plays, from 1 to 8, by school year and the child's level in it. */
export function gameTier(year?: number | string | null, level?: number | null): number {
  const base = clamp(Math.round((Number(year) || 3) * 0.7), 1, 8);
  return clamp(base + Math.floor(((level || 1) - 1) / 2), 1, 8);
}
