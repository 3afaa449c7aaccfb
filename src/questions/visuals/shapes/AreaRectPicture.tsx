import { mixColor } from "../../../core/design/colour.ts";
import { COLORS } from "../../../core/design/tokens.ts";
import { numberOf, textOf } from "../../../core/fields.ts";
import { BlockPicture } from "../drawing.tsx";
import { growAfter } from "../motion.ts";
import { withUnit } from "../texts.ts";
import type { PictureProps } from "../types.ts";

const WIDEST = 190;
const HIGHEST = 110;

/** The size of the drawn rectangle; a very long or thin one keeps room to be seen. */
function areaRectSize(base: number, height: number): { w: number; h: number } {
  return base >= height
    ? { w: WIDEST, h: Math.max(46, (HIGHEST * height) / base) }
    : { w: Math.max(60, (WIDEST * base) / height), h: HIGHEST };
}

export function AreaRectPicture({ params, accent }: PictureProps) {
  const [base, height] = [numberOf(params.base), numberOf(params.height)];
  if (!(base > 0 && height > 0)) return null;
  const unit = textOf(params.unit);
  const { w, h } = areaRectSize(base, height);
  const inside = mixColor(COLORS.surface, accent, 0.16);
  // The lower left half, and the slanted side that cuts it off.
  const half = `linear-gradient(to top right, ${inside} calc(50% - 1px), ${accent} calc(50% - 1px),
    ${accent} calc(50% + 1px), ${COLORS.surface} calc(50% + 1px))`;
  const sides = `${withUnit(base, unit)} long and ${withUnit(height, unit)} high`;
  return (
    <BlockPicture
      label={
        params.half
          ? `A right-angled triangle, half of a rectangle ${sides}`
          : `A rectangle ${sides}`
      }
      style={{
        display: "grid",
        gridTemplateColumns: `minmax(0, ${w}px) auto`,
        justifyContent: "center",
        alignItems: "center",
        gap: "2px 8px",
        paddingTop: 6,
        fontSize: 12,
        fontWeight: 700,
      }}
    >
      <span
        {...growAfter(0, {
          height: h,
          border: `2px solid ${accent}`,
          borderRadius: 6,
          background: params.half ? half : inside,
        })}
      />
      <span>{withUnit(height, unit)}</span>
      <span>{withUnit(base, unit)}</span>
    </BlockPicture>
  );
}
