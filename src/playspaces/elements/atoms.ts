import { PERIODIC_TABLE } from "../../core/facts/elements.ts";

/** Kinds of room for electrons, which are also the blocks of the table. */
export type Kind = "s" | "p" | "d" | "f";

const ROOM: Record<Kind, number> = { s: 2, p: 6, d: 10, f: 14 };

/** The rooms in the order in which atoms fill them. */
const FILLING = "1s 2s 2p 3s 3p 4s 3d 4p 5s 4d 5p 6s 4f 5d 6p 7s 5f 6d 7p".split(" ");

/** Atoms that keep some electrons elsewhere: from which room, to which, and how many. */
const MOVED = new Map(
  Object.entries({
    Cr: ["4s", "3d", 1],
    Cu: ["4s", "3d", 1],
    Nb: ["5s", "4d", 1],
    Mo: ["5s", "4d", 1],
    Ru: ["5s", "4d", 1],
    Rh: ["5s", "4d", 1],
    Pd: ["5s", "4d", 2],
    Ag: ["5s", "4d", 1],
    La: ["4f", "5d", 1],
    Ce: ["4f", "5d", 1],
    Gd: ["4f", "5d", 1],
    Pt: ["6s", "5d", 1],
    Au: ["6s", "5d", 1],
    Ac: ["5f", "6d", 1],
    Th: ["5f", "6d", 2],
    Pa: ["5f", "6d", 1],
    U: ["5f", "6d", 1],
    Np: ["5f", "6d", 1],
    Cm: ["5f", "6d", 1],
    Lr: ["6d", "7p", 1],
  } as const),
);

/** Electrons of one kind in one shell. */
interface Subshell {
  shell: number;
  kind: Kind;
  electrons: number;
}

/** Where the electrons of an atom are, from the inner shell to the outer one. */
export function configuration(number: number): Subshell[] {
  const filled = new Map<string, number>();
  let left = number;
  for (const room of FILLING) {
    const taken = Math.min(left, ROOM[room[1] as Kind]);
    filled.set(room, taken);
    left -= taken;
  }
  const [from, to, count] = MOVED.get(PERIODIC_TABLE[number - 1]?.symbol ?? "") ?? [];
  if (from && to && count) {
    filled.set(from, (filled.get(from) ?? 0) - count);
    filled.set(to, (filled.get(to) ?? 0) + count);
  }
  const kinds = Object.keys(ROOM);
  return [...filled]
    .filter(([, electrons]) => electrons > 0)
    .map(([room, electrons]) => ({ shell: Number(room[0]), kind: room[1] as Kind, electrons }))
    .sort((a, b) => a.shell - b.shell || kinds.indexOf(a.kind) - kinds.indexOf(b.kind));
}

/** How many electrons each shell has, from the inner one on. */
export function shellsOf(number: number): number[] {
  const shells: number[] = [];
  for (const { shell, electrons } of configuration(number))
    shells[shell - 1] = (shells[shell - 1] ?? 0) + electrons;
  return shells;
}

/** A place in the table. The two rows below it are 8 and 9. */
interface Place {
  row: number;
  column: number;
  kind: Kind;
}

/** The numbers of the noble gases, which end the rows. */
const ROW_ENDS = [0, 2, 10, 18, 36, 54, 86, 118];

export function placeOf(number: number): Place {
  const row = ROW_ENDS.findIndex((end) => number <= end);
  if (number === 2) return { row, column: 18, kind: "s" };
  const fromStart = number - (ROW_ENDS[row - 1] as number);
  if (fromStart <= 2) return { row, column: fromStart, kind: "s" };
  const toEnd = (ROW_ENDS[row] as number) - number;
  if (toEnd < 6) return { row, column: 18 - toEnd, kind: "p" };
  if (toEnd < 16) return { row, column: 18 - toEnd, kind: "d" };
  return { row: row + 2, column: fromStart, kind: "f" };
}

const PLACES = PERIODIC_TABLE.map((_, i) => placeOf(i + 1));

/** The number of the element at a place, or null where the table is empty. */
export function elementAt(row: number, column: number): number | null {
  const found = PLACES.findIndex((place) => place.row === row && place.column === column);
  return found < 0 ? null : found + 1;
}

/** The next element in a direction, over the gaps; the same one at the edge. */
export function neighbour(number: number, right: number, down: number): number {
  let { row, column } = PLACES[number - 1] as Place;
  do {
    row += down;
    column += right;
    const found = elementAt(row, column);
    if (found) return found;
  } while (row > 0 && row < 10 && column > 0 && column < 19);
  return number;
}
