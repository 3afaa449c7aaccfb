/** For slices, and for the cells that a formula names. */
const SHEET_COLOURS = [
  "#15803d",
  "#ea7a15",
  "#2563eb",
  "#db2777",
  "#0d9488",
  "#7c3aed",
  "#ca8a04",
  "#64748b",
];

export const sheetColour = (n: number) => SHEET_COLOURS[n % SHEET_COLOURS.length] as string;
