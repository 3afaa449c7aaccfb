import { useCallback, useEffect, useRef, useState } from "react";
import { type GameLevel, gameLevel, pullGameLevel, recordGame } from "./gameLevels.ts";
import { clamp } from "./numbers.ts";
import { finishActivity } from "./progress.ts";

interface ActivityLevel extends GameLevel {
  /** True until the first read has answered. */
  loading: boolean;
  record(score?: number, levelUp?: boolean): Promise<void>;
}

/** The child's level in one game. The game decides whether it goes up; the back-end keeps it. */
export function useActivityLevel(id: string): ActivityLevel {
  const [state, setState] = useState(() => ({ ...gameLevel(id), loading: true }));
  const current = useRef<string | null>(null);
  const show = () => {
    if (current.current === id) setState({ ...gameLevel(id), loading: false });
  };

  useEffect(() => {
    current.current = id;
    pullGameLevel(id).then(show);
    return () => {
      current.current = null;
    };
  }, [id]);

  const record = useCallback(
    async (score = 0, levelUp = false) => {
      const recorded = recordGame(id, score, levelUp).then(show);
      // On a slow line the reply is long in coming, and the next game begins.
      show();
      await finishActivity({ kind: "game" });
      await recorded;
    },
    [id],
  );

  return { ...state, record };
}

/** No game is made for Reception: its children play what Year 1 plays, as easily as Year 1 does. */
export const playsLike = (year?: number | null) => (year === 0 ? 1 : year);

/** How hard a game plays, from 1 to 8, by school year and the child's level in it. */
export function gameTier(year?: number | string | null, level?: number | null): number {
  const base = clamp(Math.round((Number(year) || 3) * 0.7), 1, 8);
  return clamp(base + Math.floor(((level || 1) - 1) / 2), 1, 8);
}
