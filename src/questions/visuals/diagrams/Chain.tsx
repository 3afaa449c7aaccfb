import { COLORS, RADII } from "../../../core/design/tokens.ts";
import { BlockPicture } from "../drawing.tsx";
import { popAfter } from "../motion.ts";
import { DIAGRAM_PALETTE, tinted } from "../palette.ts";

const MOST_LINKS = 20;

interface ChainProps {
  label: string;
  links: string[];
  /** The link that is marked. */
  pick?: number;
}

/** Things in a row with arrows between them. A long row goes on in the next line. */
export function Chain({ label, links, pick }: ChainProps) {
  const shown = links.slice(0, MOST_LINKS);
  return (
    <BlockPicture
      label={label}
      style={{ display: "flex", flexWrap: "wrap", justifyContent: "center", gap: "10px 6px" }}
    >
      {shown.map((link, i) => (
        <span
          key={i}
          {...popAfter(0.1 + 0.14 * i, { display: "flex", alignItems: "center", gap: 6 })}
        >
          <span
            style={{
              minWidth: 34,
              padding: "7px 10px",
              border: `2px solid ${i === pick ? DIAGRAM_PALETTE.mark : COLORS.text}`,
              borderRadius: RADII.pill,
              ...(i === pick
                ? tinted(DIAGRAM_PALETTE.mark, 0.16)
                : { background: COLORS.surface, color: COLORS.text }),
              fontSize: 13,
              fontWeight: 700,
              lineHeight: 1.2,
            }}
          >
            {link}
          </span>
          {i < shown.length - 1 && (
            <span style={{ color: COLORS.text, fontSize: 17, fontWeight: 800 }}>→</span>
          )}
        </span>
      ))}
    </BlockPicture>
  );
}
