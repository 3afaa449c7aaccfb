import { codeError } from "./codeError.ts";

/** Calls, blocks and lists inside each other. A browser's stack holds twice as many at the least. */
const MOST_DEPTH = 1500;
/** Values worked out, list items looked at and letters copied: well under a second on any phone. */
const MOST_WORK = 10_000_000;
const MOST_LETTERS = 100_000;
/** One run of 200,000 steps cannot fill a list; many presses of a key could. */
const MOST_ITEMS = 200_000;
/** What all lists of a program together may have been given, in units of a few bytes. */
const MOST_KEPT = 10_000_000;

/** What a run may still do. It is the same on every device: no program ends by the clock. */
export class Limits {
  private steps = 0;
  private work = 0;
  private depth = 0;
  private kept = 0;

  constructor(private readonly maxSteps: number) {}

  /** A handler that fires has as much ahead of it as the program had; what is kept stays kept. */
  startAgain(): void {
    this.steps = 0;
    this.work = 0;
    this.depth = 0;
  }

  step(): void {
    this.steps += 1;
    if (this.steps > this.maxSteps)
      throw codeError("this program ran too long (a loop that never ends?)");
  }

  spend(work: number): void {
    this.work += work;
    if (this.work > MOST_WORK)
      throw codeError("this program is too much work for me (try smaller numbers)");
  }

  enter(levels = 1): void {
    this.depth += levels;
    if (this.depth > MOST_DEPTH)
      throw codeError("this program went too deep (a function that never stops calling itself?)");
  }

  /** Only a failure skips it, and that ends the run. */
  leave(levels = 1): void {
    this.depth -= levels;
  }

  checkText(text: string): string {
    if (text.length > MOST_LETTERS) throw codeError("this text has grown too long for me to keep");
    return text;
  }

  keepItem(item: unknown, place: number): void {
    this.kept += typeof item === "string" ? 1 + (item.length >> 3) : 1;
    if (place >= MOST_ITEMS || this.kept > MOST_KEPT)
      throw codeError("your lists have grown too long for me to keep");
  }
}
