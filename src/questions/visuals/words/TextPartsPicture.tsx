import { COLORS, RADII } from "../../../core/design/tokens.ts";
import { textList, textOf } from "../../../core/fields.ts";
import { BlockPicture } from "../drawing.tsx";
import { seriesColours, tinted } from "../palette.ts";
import type { PictureProps } from "../types.ts";
import { PicturedThings } from "./PicturedThings.tsx";
import { splitSpans } from "./splitSpans.ts";

/** A single word is as large as a small child needs it. */
const SHORT = 16;

/** A sentence with its parts in colour, and a chip for the role of each. */
export function TextPartsPicture({ params, accent, highlight }: PictureProps) {
  const text = textOf(params.text);
  const spans = textList(params.spans);
  const roles = textList(params.roles).slice(0, spans.length);
  if (!text) return null;
  const colours = seriesColours(accent);
  const colourOf = (span: number) => colours[span % colours.length] as string;
  const described = roles.flatMap((role, i) => (role ? `“${spans[i]?.trim()}”: ${role}` : []));
  const label = [text, ...described].join("; ");
  if (!/[\p{L}\d]/u.test(text) && spans.length > 0) {
    return (
      <BlockPicture label={label}>
        <PicturedThings things={spans} names={roles} />
      </BlockPicture>
    );
  }
  return (
    <BlockPicture label={label}>
      <p
        style={{
          margin: 0,
          fontSize: text.length <= SHORT ? 30 : 15,
          lineHeight: text.length <= SHORT ? 1.4 : 1.8,
          fontWeight: 600,
          color: COLORS.text,
          overflowWrap: "anywhere",
        }}
      >
        {splitSpans(text, spans).map((piece, i) => {
          if (piece.span === undefined) return piece.text;
          const colour = colourOf(piece.span);
          return (
            <span
              key={i}
              style={{
                // Narrow sides: a part of a word must not look cut off from the rest.
                padding: "1px 2px",
                borderRadius: 5,
                boxDecorationBreak: "clone",
                WebkitBoxDecorationBreak: "clone",
                borderBottom: `2px solid ${colour}`,
                ...tinted(colour, piece.span === highlight ? 0.28 : 0.16),
                fontWeight: 800,
              }}
            >
              {piece.text}
            </span>
          );
        })}
      </p>
      {roles.some(Boolean) && (
        <div
          style={{
            display: "flex",
            flexWrap: "wrap",
            justifyContent: "center",
            gap: 6,
            marginTop: 10,
          }}
        >
          {roles.map(
            (role, i) =>
              role && (
                <span
                  key={i}
                  style={{
                    padding: "3px 9px",
                    borderRadius: RADII.pill,
                    ...tinted(colourOf(i), 0.12),
                    fontSize: 11.5,
                    fontWeight: 700,
                  }}
                >
                  {role}
                </span>
              ),
          )}
        </div>
      )}
    </BlockPicture>
  );
}
