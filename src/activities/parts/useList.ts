import { useCallback, useEffect, useState } from "react";
import { apiRequest, errorText } from "../../core/api.ts";
import type { Message } from "../../core/design/MessageBox.tsx";

/**
 * A list of the back-end's; null until it has come. It stays while it is read again. Only a failure that
 * leaves the child without one is told, in the screen's own message line: there it may stand otherwise that
 * what they have just done is saved.
 */
export function useList<T>(
  path: string,
  tell: (message: Message | null) => void,
): [list: T[] | null, reload: () => void, retry: () => void] {
  const [list, setList] = useState<T[] | null>(null);
  const [round, setRound] = useState(0);
  const isThere = list !== null;
  useEffect(() => {
    let current = true;
    apiRequest<T[]>("GET", path).then(
      (news) => current && setList(news),
      (failure) => current && !isThere && tell({ text: errorText(failure), failed: true }),
    );
    return () => {
      current = false;
    };
  }, [path, round, tell]);
  const reload = useCallback(() => setRound((n) => n + 1), []);
  const retry = () => {
    tell(null);
    reload();
  };
  return [list, reload, retry];
}
