import type { MadeQuestion } from "../../types.ts";
import type { Slip } from "../numberTools/makers.ts";
import { grouped } from "../numberTools/words.ts";
import type { Extras } from "./pictures.ts";

/** How an answer is written on a button, and what else a child may type for it. */
interface Writing {
  show: (value: number) => string;
  also: (value: number) => string[];
}

const PLAIN: Writing = {
  show: grouped,
  also: (value) => [String(value)],
};

/** An amount with its unit after it; the bare number counts as well. */
export function measured(unit: string): Writing {
  const gap = unit.startsWith("°") ? "" : " ";
  return {
    show: (value) => grouped(value) + gap + (value === 1 && unit === "hours" ? "hour" : unit),
    also: (value) => [grouped(value), String(value), grouped(value) + unit],
  };
}

/** Leaves out slips whose sum happens to give no positive whole number: nobody would choose those. */
export function wholeSlips(...slips: Slip[]): Slip[] {
  return slips.filter(([value]) => Number.isInteger(value) && value > 0);
}

/** Things to sort: every item goes into one of the bins. */
export function sortInto(
  question: string,
  bins: readonly string[],
  items: readonly (readonly [item: string, bin: string])[],
  extras: Extras,
): MadeQuestion {
  return {
    type: "categorize",
    question,
    answer: items.map(([item, bin]) => `${item}::${bin}`).join("|"),
    payload: { items: items.map(([item]) => item), bins: [...bins] },
    ...extras,
  };
}

/** An area or a volume. */
export function powerOf(unit: string, index: 2 | 3) {
  return measured(unit + (index === 2 ? "²" : "³"));
}

const FIXED = [0, 1, 2, 3].map(
  (places) =>
    new Intl.NumberFormat("en-GB", {
      minimumFractionDigits: places,
      maximumFractionDigits: places,
    }),
);

/** Rounded answers keep their last 0 ("7.0 cm"), and a child may write it or leave it out. */
export function toPlaces(places: 1 | 2 | 3, { show, also }: Writing = PLAIN): Writing {
  const full = (text: string, value: number) =>
    text.replace(grouped(value), FIXED[places]!.format(value));
  return {
    show: (value) => full(show(value), value),
    also: (value) => {
      const short = [show(value), ...also(value)];
      const all = new Set([...short, ...short.map((text) => full(text, value))]);
      all.delete(full(show(value), value));
      return [...all];
    },
  };
}
