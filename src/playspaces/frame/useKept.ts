import { useState } from "react";
import { childName } from "../../core/session.ts";
import { readJson, writeJson } from "../../core/storage.ts";

/**
 * Like `useState`, but what the child made is there again the next time: on this device, and for
 * this child only. `key` begins with the space's name: "pyturtle program". What is read back may be
 * of an older release: `isGood` looks at it.
 */
export function useKept<T>(
  key: string,
  start: T,
  isGood: (kept: unknown) => boolean = (kept) => typeof kept === typeof start,
): [T, (value: T) => void] {
  const [place] = useState(() => `play ${childName()} ${key}`);
  const [value, setValue] = useState<T>(() => {
    const kept = readJson<T>("local", place);
    return kept !== null && isGood(kept) ? kept : start;
  });
  return [
    value,
    (next) => {
      setValue(next);
      writeJson("local", place, next);
    },
  ];
}
