import { alpha } from "../../core/design/colour.ts";
import { RADII, textInk } from "../../core/design/tokens.ts";
import { segmentByTerms } from "./findTerms.ts";
import { glossaryFor } from "./lexicon.ts";

interface DefinitionTextProps {
  text: string;
  term: string;
  subject?: string | null;
  col: string;
}

/** A definition in which the word itself stands out. */
export function DefinitionText({ text, term, subject, col }: DefinitionTextProps) {
  return segmentByTerms(text, [term], glossaryFor(subject)).map((segment, i) =>
    segment.term ? (
      <b
        key={i}
        style={{
          color: textInk(col),
          background: alpha(col, 0.12),
          borderRadius: RADII.sm,
          padding: "0 3px",
        }}
      >
        {segment.text}
      </b>
    ) : (
      segment.text
    ),
  );
}
