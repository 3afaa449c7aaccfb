import type { ReactNode } from "react";
import { INK } from "../../core/design/tokens.ts";

/** What a screen is for, in a sentence or two at its top. */
export function Note({ children }: { children: ReactNode }) {
  return (
    <p style={{ margin: "0 2px 16px", color: INK.muted, fontSize: 14.5, lineHeight: 1.55 }}>
      {children}
    </p>
  );
}
