import { INK, TYPE_SCALE } from "../../core/design/tokens.ts";

/** A heading of level 2 that stays small on phones, where those of the pages are large. */
export function BlockHeading({ children }: { children: string }) {
  return (
    <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.heading, color: INK.muted }}>
      {children}
    </div>
  );
}
