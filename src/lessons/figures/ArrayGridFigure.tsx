import { counted } from "../../core/text.ts";
import { ArrayGridPicture } from "../../questions/visuals/numbers/ArrayGridPicture.tsx";
import type { PictureProps } from "../../questions/visuals/types.ts";
import { SideLabel, SpanLabel } from "./brackets.tsx";
import { formatFigureAmount, numberOr } from "./figureNumbers.ts";

/** The widest that a column of counters gets. */
const COLUMN = 22;

export function ArrayGridFigure({ params, accent }: PictureProps) {
  const { sym, group, showTotal } = params;
  const [rows, cols] = [numberOr(params.rows), numberOr(params.cols)];
  return (
    <div
      style={{
        display: "grid",
        gridTemplateColumns: `auto minmax(0, ${cols * COLUMN}px)`,
        justifyContent: "center",
        gap: "4px 6px",
      }}
    >
      <span />
      <SpanLabel>{cols} in each row</SpanLabel>
      <SideLabel>{counted(rows, "row")}</SideLabel>
      <ArrayGridPicture params={params} accent={accent} />
      {showTotal !== false && (
        <strong style={{ gridColumn: "1 / -1", fontSize: 15 }}>
          {rows} × {cols} = {formatFigureAmount(rows * cols, sym, group !== false)}
        </strong>
      )}
    </div>
  );
}
