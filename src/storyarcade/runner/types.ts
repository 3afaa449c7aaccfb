import type { WorldHandle } from "../../stage3d/contract.ts";

/** Fields of a world's status or of its end, as they come. */
// biome-ignore lint/suspicious/noExplicitAny: each world has fields of its own
export type Fields = Record<string, any>;

export interface WorldOutcome {
  won: boolean;
  score: number;
  line: string;
}

export type WorldFactory = (
  canvas: HTMLCanvasElement,
  // biome-ignore lint/suspicious/noExplicitAny: each world narrows what it is asked and told
  options: any,
) => Promise<
  Pick<WorldHandle, "dispose" | "setSpeed" | "keepClear"> & { status(): Fields; focus?: () => void }
>;

/** A button of the touch pad: the code of its key, and what stands on it. */
export type PadKey = readonly [code: string, label: string];

/** How one world is played; it tells how it stands (`Status`), and how it ended (`End`). */
export interface WorldRunner<Status = Fields, End = Fields> {
  /** What its questions must fit: a profile of the feed. Missing where a world asks none. */
  questions?: "numeric" | "short" | "quick" | "detailed";
  /** A page in a frame. */
  iframe?: true;
  /** A town or a lab: nothing is asked over it, and what it reports are tasks. */
  world?: true;
  town?: true;
  /** It shows its questions by itself, as a book does: no bar repeats them. */
  asksItself?: true;
  /** A picture for its card. */
  cover?: string;
  /** What is pressed in the world itself: no touch pad lies over it. */
  isTouched?: true;
  /** Keys that it needs besides the arrows and its action. Shift is there only where `keys` tells what it does. */
  padKeys?: readonly PadKey[];
  /** What stands on the action button; "GO" where nothing is said, and "" where it has nothing to do. */
  action?: string | ((childLevel: number) => string);
  /** Milliseconds in which who has won sees the world celebrate, before the card lies over it. */
  triumph?: number;
  /** Files that are on the device once it was opened there: without a network it needs them. */
  needs: readonly string[];
  load: () => Promise<WorldFactory>;
  /** The words behind "You:" on the card before it. */
  keys: string | ((tier: number, childLevel: number) => string);
  /** The same for who plays by touch, where `keys` speaks of a mouse or of keys that the touch pad lacks. */
  thumbs?: string;
  /** The pills above the world; empty ones are left out. */
  hud: (status: Status) => string[];
  end: (record: End) => WorldOutcome;
}
