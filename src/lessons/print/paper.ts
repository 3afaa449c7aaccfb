export interface Paper {
  size: string;
  margin: string;
  label: string;
  /** What the margins leave, in pixels. */
  room: { w: number; h: number };
}

const A4: Paper = { size: "A4", margin: "14mm", label: "A4", room: { w: 688, h: 1016 } };

const PAPER_BY_REGION = new Map<string, Paper>([
  ["uk", A4],
  ["in", A4],
  ["us", { size: "Letter", margin: "0.6in", label: "US Letter", room: { w: 701, h: 940 } }],
]);

export function paperOf(region: string): Paper {
  return PAPER_BY_REGION.get(region) ?? A4;
}
