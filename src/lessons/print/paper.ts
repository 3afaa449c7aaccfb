export interface Paper {
  size: string;
  margin: string;
  label: string;
}

const A4: Paper = { size: "A4", margin: "14mm", label: "A4" };

export const PAPER_BY_REGION = new Map<string, Paper>([
  ["uk", A4],
  ["in", A4],
  ["us", { size: "Letter", margin: "0.6in", label: "US Letter" }],
]);

export function paperOf(region: string): Paper {
  return PAPER_BY_REGION.get(region) ?? A4;
}
