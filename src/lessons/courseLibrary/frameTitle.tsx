import type { ReactNode } from "react";

/** As many letters as a phone shows in one line. */
const ONE_LINE = 22;

/** The title of a frame. A long one takes two lines, and the section's picture in place of its own. */
export function frameTitle(emoji: string, words: string): ReactNode {
  if (words.length <= ONE_LINE) return `${emoji} ${words}`;
  return <span style={{ whiteSpace: "normal", hyphens: "auto" }}>{words}</span>;
}
