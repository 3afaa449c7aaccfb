import { useEffect, useRef, useState } from "react";
import { watchOtherTabs } from "../../core/otherTabs.ts";
import { childName } from "../../core/session.ts";
import { readJson, readText, writeText } from "../../core/storage.ts";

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
  const read = (): T => {
    const kept = readJson<T>("local", place);
    return kept !== null && isGood(kept) ? kept : start;
  };
  const [value, setValue] = useState(read);
  const known = useRef(readText("local", place));
  const look = () => {
    const text = readText("local", place);
    if (text === known.current) return;
    known.current = text;
    setValue(read());
  };
  useEffect(() => watchOtherTabs(look), []);
  const keep = (next: T) => {
    known.current = JSON.stringify(next);
    setValue(next);
    writeText("local", place, known.current);
  };
  return [value, keep];
}
