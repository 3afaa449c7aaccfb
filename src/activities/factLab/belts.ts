interface FactBelt {
  /** Mastered facts from which it is held. */
  n: number;
  name: string;
  e: string;
}

export const FACT_BELTS: readonly FactBelt[] = [
  { n: 0, name: "White belt", e: "⚪" },
  { n: 25, name: "Yellow belt", e: "🟡" },
  { n: 65, name: "Orange belt", e: "🟠" },
  { n: 130, name: "Green belt", e: "🟢" },
  { n: 210, name: "Blue belt", e: "🔵" },
  { n: 290, name: "Purple belt", e: "🟣" },
  { n: 345, name: "Brown belt", e: "🟤" },
  { n: 373, name: "Black belt", e: "⚫" },
];

export function beltFor(count: number): FactBelt {
  return FACT_BELTS.findLast(({ n }) => n <= count) ?? FACT_BELTS[0]!;
}

export function nextBelt(count: number): FactBelt | undefined {
  return FACT_BELTS.find(({ n }) => n > count);
}
