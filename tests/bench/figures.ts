export interface Figure {
  what: string;
  value: number;
  budget: number;
  unit: "ms" | "%" | "";
}

export function median(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

/** What is not a number was not measured: that is no success. */
const isOver = ({ value, budget }: Figure) => !(value <= budget);

/** Prints a table and gives how many of its rows are over budget. */
export function printFigures(title: string, figures: Figure[]): number {
  console.log(`\n${title.padEnd(58)}  measured    budget`);
  for (const figure of figures) {
    const { what, value, budget, unit } = figure;
    const digits = budget < 100 && unit === "ms" ? 1 : 0;
    const cell = (n: number) => `${n.toFixed(digits)} ${unit}`.trim().padStart(10);
    console.log(
      `  ${what.padEnd(56)}${cell(value)}${cell(budget)}${isOver(figure) ? "  ← over" : ""}`,
    );
  }
  return figures.filter(isOver).length;
}
