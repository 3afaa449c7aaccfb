import type { Choosing, Option, Outcome } from "../types.ts";
import { optionStyle } from "./optionLooks.ts";

interface ChoosingBoardProps {
  choosing: Choosing;
  outcome: Outcome | null;
  answer: (right: boolean, given: string) => void;
}

/** So that the longest word fits its button on a phone 320 pixels wide, and is not broken in two. */
function fittingSize(options: readonly Option[], columns: number, most: number): number {
  const words = options.flatMap(({ key, label = key }) => label.split(/[\s-]/));
  const longest = Math.max(...words.map((word) => word.length));
  const room = (260 - 10 * (columns - 1)) / columns - 16;
  return Math.max(13, Math.min(most, Math.floor(room / (0.6 * longest))));
}

/** One button for each option. */
export function ChoosingBoard({ choosing, outcome, answer }: ChoosingBoardProps) {
  const { right, from, optionLook = "marked", columns = 2, align = "center" } = choosing;
  const { Face } = choosing;
  const options = from.map(
    (option): Option => (typeof option === "string" ? { key: option } : option),
  );
  // A number on its own has room to be large: small children answer with it.
  const isShort = options.every(({ key, label = key, e }) => !e && label.length <= 6);
  // No hole beside the last button.
  const isLastAlone = options.length % columns === 1;
  const { fontSize = isShort ? 24 : 18 } = choosing;
  const size = fittingSize(options, columns, fontSize);
  return (
    <div
      style={{
        display: "grid",
        gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`,
        gap: 10,
      }}
    >
      {options.map(({ key, label = key, e, colour }, i) => (
        <button
          // The buttons stay when the question changes, and with them the focus of a keyboard.
          key={i}
          type="button"
          // Not disabled, which would lose the focus.
          aria-disabled={outcome !== null}
          onClick={() => answer(key === right, key)}
          style={{
            ...optionStyle(
              optionLook,
              { isRight: key === right, isTapped: key === outcome?.given, colour },
              outcome,
            ),
            gridColumn: isLastAlone && i === options.length - 1 ? "1 / -1" : undefined,
            flexDirection: "column",
            alignItems: align === "left" ? "flex-start" : "center",
            gap: 2,
            minHeight: isShort ? 60 : 52,
            padding: align === "left" ? "8px 10px" : "8px 6px",
            fontSize: size,
            lineHeight: 1.3,
            textAlign: align,
            overflowWrap: "anywhere",
          }}
        >
          {e && (
            <span style={{ fontSize: label ? 28 : 36, lineHeight: 1.2 }}>
              {Face ? <Face e={e} /> : e}
            </span>
          )}
          {label}
        </button>
      ))}
    </div>
  );
}
