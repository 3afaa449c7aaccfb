import type { TypingResult } from "./types.ts";

/** Phones write curly quotation marks, also where a line has straight ones. */
function straight(character = ""): string {
  return character.replace(/[‘’]/, "'").replace(/[“”]/, '"');
}

/** Whether the character at a position of the line is typed as it stands there. */
export function isTyped(line: string, typed: string, position: number): boolean {
  return straight(typed[position]) === line[position];
}

/** Per cent of the line. After a character left out, everything stands in a wrong place. */
export function accuracyOf(line: string, typed: string): number {
  const right = Array.from(line).filter((_, i) => isTyped(line, typed, i)).length;
  return Math.round((100 * right) / line.length);
}

function wordCount(line: string): number {
  return line.trim().split(/\s+/).length;
}

export function wordsPerMinute(words: number, seconds: number): number {
  return Math.round((words * 60) / seconds);
}

export function lineResult(line: string, typed: string, seconds: number): TypingResult {
  return {
    wpm: wordsPerMinute(wordCount(line), Math.max(1, seconds)),
    accuracy: accuracyOf(line, typed),
  };
}

/** How a lesson went: its lines count alike, however long they are. */
export function lessonResult(lines: TypingResult[]): TypingResult {
  const mean = (values: number[]) =>
    Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);
  return {
    wpm: mean(lines.map(({ wpm }) => wpm)),
    accuracy: mean(lines.map(({ accuracy }) => accuracy)),
  };
}

const PASS_ACCURACY = 90;

export function isPassed({ wpm, accuracy }: TypingResult, target: number): boolean {
  return wpm >= target && accuracy >= PASS_ACCURACY;
}
