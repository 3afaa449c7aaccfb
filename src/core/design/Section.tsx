import type { ReactNode } from "react";
import { INK, TYPE_SCALE } from "./tokens.ts";

interface SectionProps {
  title: string;
  /** Said more quietly beside the title. */
  note?: string;
  /** For what leads here from elsewhere on the screen. */
  id?: string;
  children: ReactNode;
}

export function Section({ title, note, id, children }: SectionProps) {
  return (
    <section id={id} tabIndex={id ? -1 : undefined} aria-label={title} style={{ marginTop: 28 }}>
      <div role="heading" aria-level={2} style={{ ...TYPE_SCALE.heading, margin: "0 2px 10px" }}>
        {title}
        {note && <span style={{ color: INK.muted, fontSize: 14, fontWeight: 500 }}> {note}</span>}
      </div>
      {children}
    </section>
  );
}
