export const COLUMNS = 4;
export const ROWS = 5;

/** Pegs are counted from 0, row by row. */
export type Peg = number;

const KINDS = ["wire", "battery", "bulb", "switch", "resistor", "ammeter", "voltmeter"] as const;
export type Kind = (typeof KINDS)[number];

/** What lies between two pegs that are neighbours. A battery's plus is at `to`. */
export interface Part {
  kind: Kind;
  from: Peg;
  to: Peg;
  /** Volts of a battery, ohms of a resistor. */
  value: number;
  isOpen: boolean;
}

export type Parts = readonly Part[];

const START_VALUES: Partial<Record<Kind, number>> = { battery: 3, resistor: 10 };

const isBetween = ({ from, to }: Part, a: Peg, b: Peg) =>
  (from === a && to === b) || (from === b && to === a);

/** The way from one peg to another: along the row first, then along the column. */
function wayBetween(from: Peg, to: Peg): Peg[] {
  const way = [from];
  let at = from;
  while (at !== to) {
    const across = (to % COLUMNS) - (at % COLUMNS);
    at += across ? Math.sign(across) : COLUMNS * Math.sign(to - at);
    way.push(at);
  }
  return way;
}

/** Lays a part between two pegs. Where they lie apart, wires lead to it; what lay there already stays. */
export function lay(parts: Parts, kind: Kind, from: Peg, to: Peg): Parts {
  const way = wayBetween(from, to);
  const steps = way.slice(1).map((peg, i) => [way[i] as Peg, peg] as const);
  const middle = Math.floor((steps.length - 1) / 2);
  let laid = [...parts];
  for (const [i, [a, b]] of steps.entries()) {
    const there = laid.find((part) => isBetween(part, a, b));
    // A long wire is a way through; a short one takes the place of what it is laid on.
    const isIt = kind === "wire" ? steps.length === 1 : i === middle;
    if (there && !isIt) continue;
    laid = laid.filter((part) => part !== there);
    const newKind = isIt ? kind : "wire";
    laid.push({
      kind: newKind,
      from: a,
      to: b,
      value: START_VALUES[newKind] ?? 0,
      isOpen: newKind === "switch",
    });
  }
  return laid;
}

export const change = (parts: Parts, at: number, next: Partial<Part>): Parts =>
  parts.map((part, i) => (i === at ? { ...part, ...next } : part));

/** Whether what was kept is a board. */
export function isBoard(kept: unknown): boolean {
  const isPeg = (peg: unknown) =>
    Number.isInteger(peg) && Number(peg) >= 0 && Number(peg) < COLUMNS * ROWS;
  return (
    Array.isArray(kept) &&
    kept.every(
      (part) => KINDS.includes(part?.kind) && isPeg(part.from) && isPeg(part.to) && part.value >= 0,
    )
  );
}

const part = (kind: Kind, from: Peg, to: Peg): Part => ({
  kind,
  from,
  to,
  value: START_VALUES[kind] ?? 0,
  isOpen: false,
});

/** A bulb and a battery, and a gap between them. */
export const START: Parts = [
  part("battery", 9, 5),
  part("wire", 5, 1),
  part("wire", 1, 2),
  part("bulb", 6, 10),
  part("wire", 2, 6),
  part("wire", 9, 13),
  part("wire", 13, 14),
];
