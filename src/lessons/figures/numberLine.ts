import { isMissing, isRecord } from "../../core/fields.ts";
import { withMinus } from "../../core/numbers.ts";
import { textWidth } from "../../questions/visuals/texts.ts";
import { figureNumber, formatFigureAmount, formatFigureNumber, numberOr } from "./figureNumbers.ts";

type Params = Record<string, unknown>;

/** A place on the line, with what stands over it. */
interface Mark {
  at: number;
  /** A circle that is not filled: the value itself does not count. */
  open: boolean;
  label: string;
}

export interface Jump {
  from: number;
  to: number;
  label: string;
}

/** What a record draws on a number line. */
interface NumberLine {
  min: number;
  max: number;
  /** 0 for a line without steps. */
  step: number;
  marks: Mark[];
  jumps: Jump[];
  band: { from: number; to: number; label: string } | null;
  write: (value: number) => string;
}

function recordsIn(value: unknown): Params[] {
  return Array.isArray(value) ? value.filter(isRecord) : [];
}

/** With a true minus sign. */
function signed(text: string): string {
  return withMinus(text);
}

export function numberLineOf(params: Params): NumberLine {
  const { mark, marks, jumps, band, sym, group } = params;
  const write = (value: number) => signed(formatFigureAmount(value, sym, group !== false));
  const change = (by: number) => signed(`${by < 0 ? "" : "+"}${formatFigureNumber(by)}`);
  const points = [...(isMissing(mark) ? [] : [{ at: mark }]), ...recordsIn(marks)] as Params[];
  return {
    min: numberOr(params.min),
    max: numberOr(params.max),
    step: numberOr(params.step),
    marks: points
      .map(({ at, open, label }) => ({
        at: numberOr(at),
        open: !!open,
        label: String(label || write(numberOr(at))),
      }))
      .sort((a, b) => a.at - b.at),
    jumps: recordsIn(jumps)
      .map(({ from, to, label }) => ({
        from: figureNumber(from),
        to: figureNumber(to),
        label: String(label || change(numberOr(to) - numberOr(from))),
      }))
      .filter(({ from, to }) => Number.isFinite(from + to)),
    band: isRecord(band)
      ? {
          from: Math.min(numberOr(band.from), numberOr(band.to)),
          to: Math.max(numberOr(band.from), numberOr(band.to)),
          label: String(band.label || ""),
        }
      : null,
    write,
  };
}

interface Tick {
  value: number;
  /** A longer stroke, with its number. */
  major: boolean;
}

/** More would be a grey stripe, or never end. */
const MOST_STEPS = 200;
const EVERY = [1, 2, 5, 10, 20, 50, 100];

/** A third is 0.33 only nearly: such a number under a stroke would be wrong. */
function isExact(value: number): boolean {
  return Math.abs(100 * value - Math.round(100 * value)) < 1e-6;
}

/** The strokes of a line that is so long, with as many numbers as have room. */
export function lineTicks(line: NumberLine, length: number, size: number): Tick[] {
  const { min, max, step, write } = line;
  // A little more, for 0.3 ÷ 0.1 is just under 3 in a computer.
  const last = Math.floor((max - min) / step + 1e-9);
  if (!(step > 0) || last < 1 || last > MOST_STEPS) {
    return [min, max].map((value) => ({ value, major: true }));
  }
  const values = Array.from({ length: last + 1 }, (_, k) => min + k * step);
  const widest = Math.max(...values.filter(isExact).map((value) => textWidth(write(value), size)));
  /** How many steps a number needs for itself. */
  const room = ((widest + 2) / length) * ((max - min) / step);
  const every = EVERY.find((count) => count >= room) ?? last;
  // Counted from 0, so that the numbers are round and 0 is one of them.
  const start = Math.round(min / step);
  const hasNumber = (k: number) => {
    if (k === 0 || k === last) return true;
    return (start + k) % every === 0 && k >= room && last - k >= room && isExact(values[k]!);
  };
  return values.map((value, k) => ({ value, major: hasNumber(k) }));
}
