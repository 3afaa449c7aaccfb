import { useLayoutEffect, useRef, useState } from "react";
import { gridCellProps, gridProps } from "../../../core/access/grid.ts";
import { COLORS, INK } from "../../../core/design/tokens.ts";
import { type Random, shuffle } from "../../../core/random.ts";
import { AnswerField } from "../boards/AnswerField.tsx";
import { PlayCard } from "../cards/PlayCard.tsx";
import type { OwnDrill, PlayProps } from "../types.ts";
import { blankFace, useBlanks } from "./useBlanks.ts";

interface TimesTableGrid {
  size: number;
  /** The factors at the head of the rows and of the columns, ascending. */
  rows: number[];
  cols: number[];
  /** Cells to fill: row × size + column. */
  blanks: number[];
}

const BLANKS = 8;

export function timesTableGrid(tier: number, random: Random = Math.random): TimesTableGrid {
  const size = tier <= 2 ? 4 : tier <= 4 ? 5 : tier <= 6 ? 6 : 7;
  const largest = tier <= 2 ? 5 : tier <= 4 ? 8 : tier <= 6 ? 10 : 12;
  const factors = Array.from({ length: largest - 1 }, (_, i) => i + 2);
  const heads = () =>
    shuffle(factors, random)
      .slice(0, size)
      .sort((a, b) => a - b);
  const cells = Array.from({ length: size * size }, (_, cell) => cell);
  return { size, rows: heads(), cols: heads(), blanks: shuffle(cells, random).slice(0, BLANKS) };
}

const GRID = "timestable";

function GridPlay({ tier, finish }: PlayProps) {
  const [{ size, rows, cols, blanks }] = useState(() => timesTableGrid(tier));
  const grid = useRef<HTMLTableElement>(null);
  const factorsOf = (cell: number) => [rows[Math.floor(cell / size)]!, cols[cell % size]!] as const;
  const numberAt = (cell: number) => factorsOf(cell)[0] * factorsOf(cell)[1];
  const { results, selected, outcome, select, fill } = useBlanks(blanks, numberAt, (filled) => {
    const score = [...filled.values()].filter(Boolean).length;
    // Not cleared on leaving: all blanks are filled, so the game counts.
    setTimeout(() => finish({ score }), 350);
  });
  const tabStop = blanks.find((cell) => !results.has(cell));
  const score = [...results.values()].filter(Boolean).length;

  useLayoutEffect(() => {
    // The field is gone, and the keyboard would have to start at the top of the page.
    if (results.size > 0) grid.current?.querySelector<HTMLElement>('[tabindex="0"]')?.focus();
  }, [results]);

  const cellView = (cell: number) => {
    if (!blanks.includes(cell)) {
      return (
        <td key={cell} style={{ ...CELL, color: INK.dim }}>
          {numberAt(cell)}
        </td>
      );
    }
    const [row, column] = factorsOf(cell);
    const { words, style } = blankFace(numberAt(cell), selected === cell, results.get(cell));
    const props = gridCellProps(GRID, cell, size, size * size, () => select(cell), {
      label: `${row} times ${column}`,
      disabled: results.has(cell),
      tabStop,
    });
    return (
      <td key={cell} {...props} style={{ ...CELL, ...style, cursor: "pointer", fontWeight: 800 }}>
        {words}
      </td>
    );
  };

  return (
    <PlayCard
      left={`Filled ${results.size} / ${BLANKS}`}
      right={<strong>Score {score}</strong>}
      outcome={outcome}
    >
      <table ref={grid} {...gridProps(GRID, { label: "Times-tables grid" })} style={TABLE}>
        <thead>
          <tr>
            <th style={HEAD}>×</th>
            {cols.map((factor) => (
              <th key={factor} scope="col" style={HEAD}>
                {factor}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map((factor, row) => (
            <tr key={factor}>
              <th scope="row" style={HEAD}>
                {factor}
              </th>
              {cols.map((_, column) => cellView(row * size + column))}
            </tr>
          ))}
        </tbody>
      </table>
      {selected === null ? (
        <p style={{ color: INK.muted }}>
          Tap a <strong>?</strong> cell to fill it in
        </p>
      ) : (
        <>
          <p>
            What is <strong style={{ color: INK.primary }}>{factorsOf(selected)[0]}</strong> ×{" "}
            <strong style={{ color: INK.primary }}>{factorsOf(selected)[1]}</strong>?
          </p>
          <AnswerField question={selected} onSubmit={fill} />
        </>
      )}
    </PlayCard>
  );
}

const TABLE = {
  width: "100%",
  maxWidth: 440,
  margin: "0 auto",
  tableLayout: "fixed",
  borderCollapse: "separate",
  borderSpacing: 3,
} as const;

const CELL = {
  height: 44,
  padding: 0,
  boxSizing: "border-box",
  border: `1px solid ${COLORS.border}`,
  borderRadius: 8,
  fontSize: 14,
  textAlign: "center",
} as const;

const HEAD = { fontSize: 15, color: INK.primary } as const;

export const tablesGrid: OwnDrill = {
  rounds: BLANKS,
  target: ({ level }) => Math.min(BLANKS - 1, 6 + Math.floor(level / 2)),
  ruleSentence:
    "Fill the blank cells in the times-table grid. Get {target} of 8 right to level up!",
  scoreStyle: "small",
  Play: GridPlay,
};
