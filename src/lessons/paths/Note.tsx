import { type ReactNode, useState } from "react";
import { INK } from "../../core/design/tokens.ts";

/** A rest that is longer than this would push what the child came for off a phone's screen. */
const MOST_REST = 100;

/** The first sentence of a long text and what follows it. */
function splitNote(text: string): [lead: string, rest: string] {
  const end = text.indexOf(". ") + 1;
  const rest = text.slice(end).trim();
  return end > 0 && rest.length > MOST_REST ? [text.slice(0, end), rest] : [text, ""];
}

/** What a screen is for, at its top: a sentence or two, the rest of a longer one when it is asked for. */
export function Note({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  const [lead, rest] = typeof children === "string" ? splitNote(children) : [children, ""];
  return (
    <p style={{ margin: "0 2px 16px", color: INK.muted, fontSize: 14.5, lineHeight: 1.55 }}>
      {isOpen ? `${lead} ${rest}` : lead}
      {rest && (
        <button type="button" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)} style={MORE}>
          {isOpen ? "Show less" : "Read more"}
        </button>
      )}
    </p>
  );
}

/** High enough for a finger without pushing the lines apart. */
const MORE = {
  minHeight: 44,
  margin: "-12px 0",
  padding: "0 6px",
  border: "none",
  background: "none",
  color: INK.primary,
  fontSize: 14,
  fontWeight: 700,
  cursor: "pointer",
} as const;
