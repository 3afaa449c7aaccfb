import type { ReactNode } from "react";
import { type Palette, RADII } from "../../core/design/tokens.ts";
import { markInk, Sign } from "./parts.tsx";
import { boxOf, PictureDiagram } from "./puzzles/PictureDiagram.tsx";
import { type HotspotRegion, regionsOf } from "./regions.ts";
import type { Mark } from "./types.ts";

interface RegionPictureProps {
  diagram: unknown;
  regions: unknown;
  markOf: (region: HotspotRegion) => Mark;
  colors: Palette;
  /** What lies over a region, as large as it. */
  children: (region: HotspotRegion, mark: Mark) => ReactNode;
}

/** A picture on its panel, with a control over each of its regions. */
export function RegionPicture(props: RegionPictureProps) {
  const { diagram, regions, markOf, colors, children } = props;
  return (
    <div style={{ padding: 5, background: colors.surfaceHi, borderRadius: RADII.md }}>
      <div
        style={{
          position: "relative",
          isolation: "isolate",
          width: boxOf(diagram).width,
          maxWidth: "100%",
          margin: "0 auto",
        }}
      >
        <PictureDiagram diagram={diagram} colors={colors} />
        {regionsOf(regions).map((region, i) => {
          const mark = markOf(region);
          const { x, y, w, h } = region;
          return (
            <div
              key={i}
              style={{
                position: "absolute",
                left: `${x}%`,
                top: `${y}%`,
                width: `${w}%`,
                height: `${h}%`,
              }}
            >
              {children(region, mark)}
              {(mark === "right" || mark === "wrong") && (
                <span
                  style={{
                    position: "absolute",
                    top: -10,
                    right: -6,
                    width: 20,
                    height: 20,
                    lineHeight: "20px",
                    textAlign: "center",
                    // The sign starts with a space.
                    textIndent: "-0.25em",
                    borderRadius: "50%",
                    background: colors.surface,
                    color: markInk(mark, colors),
                    fontSize: 14,
                    fontWeight: 800,
                  }}
                >
                  <Sign mark={mark} />
                </span>
              )}
            </div>
          );
        })}
      </div>
    </div>
  );
}
