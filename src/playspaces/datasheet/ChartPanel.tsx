import { COLORS, INPUT } from "../../core/design/tokens.ts";
import { Choice, Panel, Row } from "../frame/parts.tsx";
import { Chart } from "./Chart.tsx";
import { type Cells, COLUMNS } from "./cells.ts";
import type { Sheet } from "./sheets.ts";
import { seriesOf } from "./table.ts";
import type { workOut } from "./workOut.ts";

const CHARTS = [
  ["bars", "Bars"],
  ["line", "Line"],
  ["pie", "Pie"],
] as const;

interface ChartPanelProps {
  chart: Sheet["chart"];
  setChart: (chart: Sheet["chart"]) => void;
  cells: Cells;
  value: ReturnType<typeof workOut>;
}

/** One column of the sheet as a picture, and the choice of both. */
export function ChartPanel({ chart, setChart, cells, value }: ChartPanelProps) {
  const columns = COLUMNS.filter((letter) => seriesOf(cells, letter, value).points.length > 0);
  return (
    <Panel title="Chart">
      <Row>
        <Choice
          label="Kind of chart"
          options={CHARTS}
          value={chart.kind}
          set={(kind) => setChart({ ...chart, kind })}
        />
        <select
          aria-label="Column of the chart"
          value={chart.column}
          onChange={(event) => setChart({ ...chart, column: event.currentTarget.value })}
          style={{
            ...INPUT,
            flex: "1 1 110px",
            width: "auto",
            minHeight: 44,
            color: COLORS.text,
          }}
        >
          {[...new Set([...columns, chart.column])].map((letter) => (
            <option key={letter} value={letter}>
              {seriesOf(cells, letter, value).heading}
            </option>
          ))}
        </select>
      </Row>
      <Chart kind={chart.kind} series={seriesOf(cells, chart.column, value)} />
    </Panel>
  );
}
