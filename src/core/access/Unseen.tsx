import type { CSSProperties, ReactNode } from "react";

/** For words that only a screen reader tells. */
export const UNSEEN: CSSProperties = {
  position: "absolute",
  width: 1,
  height: 1,
  overflow: "hidden",
  clipPath: "inset(50%)",
  whiteSpace: "nowrap",
};

/**
 * What a button is about, at the end of its name, where others in the same list say the same: heard alone, ten times
 * "Claim" tells nothing.
 */
export const About = ({ children }: { children: ReactNode }) => (
  <span style={UNSEEN}> {children}</span>
);
