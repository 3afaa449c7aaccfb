import type { ReactNode } from "react";
import { mixColor, readableInk } from "../../../core/design/colour.ts";
import { COLORS } from "../../../core/design/tokens.ts";

/** A text whose numbers stand out: they are what a child looks for. */
export function litNumbers(text: string, colour: string): ReactNode {
  const ground = mixColor(COLORS.surface, colour, 0.1);
  const look = {
    padding: "0 3px",
    borderRadius: 5,
    fontWeight: 800,
    color: readableInk(colour, 4.6, ground),
    background: ground,
  };
  return text.split(/(\d+(?:[.,/]\d+)*)/).map((part, i) =>
    i % 2 === 1 ? (
      <b key={i} style={look}>
        {part}
      </b>
    ) : (
      part
    ),
  );
}
