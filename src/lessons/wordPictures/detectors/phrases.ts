import { type Problem, parsePlainNumber } from "../problemNumbers.ts";
import type { ProblemModel } from "../types.ts";

/** Looks for one kind of arithmetic in a problem. */
export type Detector = (problem: Problem) => ProblemModel | null;

/** How patterns write a number: of up to 2 or 3 digits, whole, or an amount of money. */
const NUMBERS = {
  D2: String.raw`\d{1,2}`,
  D3: String.raw`\d{1,3}`,
  N: String.raw`\d+(?:,\d{2,3})*`,
  M: String.raw`[£$₹]?\d+(?:,\d{2,3})*(?:\.\d{1,2})?`,
};

/**
 * A pattern with numbers in it: "<D2> rows of <D2>". A number stands for itself, never for a piece of
 * another; a blank stands for any blanks, and "~" for blanks that may be missing.
 */
export function phrase(text: string): RegExp {
  const source = text
    .replace(/ /g, String.raw`\s+`)
    .replace(/~/g, String.raw`\s*`)
    .replace(
      /<(D2|D3|N|M)>/g,
      (_, kind: keyof typeof NUMBERS) => `(?<![\\d.,])(${NUMBERS[kind]})(?!\\d|[.,]\\d)`,
    );
  return new RegExp(source, "gi");
}

interface Found {
  phrase: string;
  numbers: number[];
  /** The first currency sign of its numbers. */
  sym: string;
}

export function findAll(text: string, pattern: RegExp): Found[] {
  return Array.from(text.matchAll(pattern), ([whole, ...parts]) => ({
    phrase: whole,
    numbers: parts.flatMap((part) => parsePlainNumber(part) ?? []),
    sym: currencyIn(parts.join("")),
  }));
}

/** What the first pattern that matches finds: the others are not tried. */
export function findFirst(text: string, patterns: RegExp[]): Found | undefined {
  const pattern = patterns.find((candidate) => text.search(candidate) >= 0);
  return pattern && findAll(text, pattern)[0];
}

export function currencyIn(text: string): string {
  return /[£$₹]/.exec(text)?.[0] ?? "";
}
