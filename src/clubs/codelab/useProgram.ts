import { useRef, useState } from "react";
import type { BlockNode } from "./language/nodes.ts";
import { type RunHost, type RunResult, runProgram } from "./language/runProgram.ts";
import type { TurtleStroke } from "./language/turtle.ts";
import { lastLines } from "./outputLines.ts";
import { PANE_SIZE, type Painter } from "./painter.ts";
import { playNote } from "./playNote.ts";

interface ProgramError {
  msg: string;
  line?: number;
}

/** What one run, or one handler, has put out. */
interface Output {
  lines: string[];
  strokes: TurtleStroke[];
  /** Also what earlier handlers have drawn is gone. */
  isCleared: boolean;
}

/** Runs programs: their lines, their drawing, and the handlers of the latest one. */
export function useProgram(painter: { current: Painter | null }) {
  const [lines, setLines] = useState<string[]>([]);
  const [error, setError] = useState<ProgramError | null>(null);
  const latest = useRef<RunResult | null>(null);
  const output = useRef<Output>({ lines: [], strokes: [], isCleared: false });
  const host = useRef<RunHost>({
    print: (text) => output.current.lines.push(text),
    draw: (stroke) => output.current.strokes.push(stroke),
    clear() {
      output.current.strokes = [];
      output.current.isCleared = true;
    },
    play: playNote,
  });

  /** Draws and prints what has come, after what the screen shows already. */
  const show = (before: string[]): Output => {
    const made = output.current;
    output.current = { lines: [], strokes: [], isCleared: false };
    if (made.isCleared) painter.current?.wipe();
    painter.current?.paint(made.strokes);
    setLines(lastLines(before.concat(made.lines)));
    return made;
  };

  const run = (code: string) => {
    painter.current?.wipe();
    const result = runProgram(code, host.current, { w: PANE_SIZE, h: PANE_SIZE });
    latest.current = result;
    setError(result.ok ? null : { msg: result.error, line: result.line });
    const { lines: out, strokes: draw } = show([]);
    return { result, out, draw };
  };

  const fire = (block: BlockNode | null | undefined): boolean => {
    const result = latest.current;
    if (!block || !result?.events) return false;
    const fired = result.fireEvent(block);
    if (!fired.ok) setError({ msg: fired.error });
    show(lines);
    return true;
  };

  return {
    lines,
    error,
    forgetError: () => setError(null),
    run,
    /** The keys that the latest program waits for. */
    keys: [...(latest.current?.events?.keys.keys() ?? [])],
    pressKey: (key: string) => fire(latest.current?.events?.keys.get(key)),
    click: () => fire(latest.current?.events?.click),
  };
}
