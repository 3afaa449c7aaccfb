import { pick, randInt, shuffled } from "../../../core/random.ts";
import type { Asking, Question } from "../types.ts";

/** Squares along a side of the map. */
export const SIDE = 6;

const TREASURE_EMOJI = ["💎", "👑", "🏴‍☠️", "🗝️", "💰", "🪙", "⚱️", "🧭"];
const SCENERY_EMOJI = ["🌴", "⛰️", "🏠", "🌊", "🐚", "🌲"];

interface Decoy {
  c: number;
  r: number;
  e: string;
}

export interface GridReferenceTask extends Question {
  /** The numbers of the first lines, at the bottom left. */
  e0: number;
  n0: number;
  /** The treasure's square, from the left and from the bottom. */
  col: number;
  row: number;
  treasure: string;
  decoys: readonly Decoy[];
  round: number;
}

const twoDigits = (number: number) => String(number).padStart(2, "0");

export function formatGridRef(easting: number, northing: number): string {
  return twoDigits(easting) + twoDigits(northing);
}

type Squares = Pick<Asking, "random"> & { col: number; row: number };

/** Things on the map that are no treasure, each in a square of its own. */
function scenery({ col, row, random }: Squares): Decoy[] {
  const squares = Array.from({ length: SIDE * SIDE }, (_, i) => ({
    c: i % SIDE,
    r: Math.floor(i / SIDE),
  }));
  const free = squares.filter(({ c, r }) => c !== col || r !== row);
  return shuffled(free, random)
    .slice(0, randInt(3, 5, random))
    .map((square) => ({ ...square, e: pick(SCENERY_EMOJI, random) }));
}

export function gridReferenceTask({ tier, round, random }: Asking): GridReferenceTask {
  const firstLine = () => (tier <= 3 ? 0 : randInt(1, 4, random) * 10);
  const [e0, n0] = [firstLine(), firstLine()];
  const col = randInt(0, SIDE - 1, random);
  const row = randInt(0, SIDE - 1, random);
  const [E, N] = [e0 + col, n0 + row];
  const right = formatGridRef(E, N);
  const treasure = pick(TREASURE_EMOJI, random);
  const wrong = [
    formatGridRef(N, E),
    formatGridRef(E + 1, N),
    formatGridRef(E, N + 1),
    formatGridRef(col > 0 ? E - 1 : E + 2, N),
    formatGridRef(E, row > 0 ? N - 1 : N + 2),
  ].filter((reference) => reference !== right);
  return {
    e0,
    n0,
    col,
    row,
    treasure,
    decoys: scenery({ col, row, random }),
    round,
    words: `Which square is the ${treasure} in?`,
    answer:
      tier <= 4
        ? {
            by: "choosing",
            right,
            from: shuffled([right, ...shuffled(wrong, random).slice(0, 3)], random),
            optionLook: "rightOnlyBold",
            fontSize: 22,
          }
        : {
            by: "typing",
            right,
            maxLength: 4,
            sendable: /^\d{4}$/,
            waits: true,
            placeholder: "e.g. 2413",
            submit: "Check ↵",
          },
  };
}
