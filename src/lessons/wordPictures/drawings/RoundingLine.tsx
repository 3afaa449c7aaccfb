import type { CSSProperties } from "react";
import { COLORS, ELEVATION, INK } from "../../../core/design/tokens.ts";
import { formatFigureNumber } from "../../figures/figureNumbers.ts";
import { popAfter } from "../motion.ts";
import { roundsTo } from "../pictureTexts.ts";
import type { DrawingProps } from "../types.ts";

/** Centres a mark on its place along the line. */
function at(place: number): CSSProperties {
  return { position: "absolute", left: `${place * 100}%`, transform: "translateX(-50%)" };
}

const LABEL: CSSProperties = { fontSize: 15, fontWeight: 800, whiteSpace: "nowrap" };

export function RoundingLine({ picture, revealed }: DrawingProps<"roundline">) {
  const { v, lo, hi } = picture;
  const place = (v - lo) / (hi - lo);
  return (
    <div style={{ position: "relative", height: 84, margin: "0 32px" }}>
      <div
        style={{
          position: "absolute",
          top: 44,
          left: 0,
          right: 0,
          height: 3,
          background: COLORS.dim,
        }}
      />
      {[lo, hi].map((end, i) => {
        const isResult = revealed && end === roundsTo(picture);
        return (
          <div key={end}>
            <div
              style={{
                ...at(i),
                top: 36,
                width: isResult ? 5 : 3,
                height: 19,
                background: isResult ? COLORS.success : COLORS.dim,
              }}
            />
            <div
              style={{ ...at(i), ...LABEL, top: 60, color: isResult ? INK.success : COLORS.text }}
            >
              {formatFigureNumber(end)}
            </div>
          </div>
        );
      })}
      <div style={{ ...at(place), ...LABEL, top: 8, color: INK.warning }}>
        {formatFigureNumber(v)}
      </div>
      <div style={{ ...at(place), top: 36 }}>
        <div
          {...popAfter(0.6, {
            width: 19,
            height: 19,
            borderRadius: "50%",
            border: "3px solid #ffffff",
            background: COLORS.warning,
            boxShadow: ELEVATION.sm,
          })}
        />
      </div>
    </div>
  );
}
