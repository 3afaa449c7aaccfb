import { type KeyboardEvent, type PointerEvent, useRef, useState } from "react";
import { clamp } from "../../core/numbers.ts";
import { ARROWS } from "../frame/arrows.ts";
import type { Frame } from "./paintWorld.ts";
import { PATTERNS, type PatternName, placed } from "./patterns.ts";
import { ageAt, type Cell, type World } from "./world.ts";

interface Brush {
  world: World;
  /** The part of the world that is on view. */
  frame: Frame;
  /** What is set down with one press; without one, single cells are painted. */
  pattern: PatternName | null;
  /** Quarter turns of the pattern. */
  quarters: number;
  /** Whether everything is set down four times. */
  isMirrored: boolean;
  set: (cells: readonly Cell[], isAlive: boolean) => void;
}

/** The cells on the way from one to another. */
function between([x, y]: Cell, to: Cell): Cell[] {
  const [dx, dy] = [to[0] - x, to[1] - y];
  const steps = Math.max(Math.abs(dx), Math.abs(dy));
  return Array.from({ length: steps }, (_, i): Cell => {
    const part = (i + 1) / steps;
    return [Math.round(x + dx * part), Math.round(y + dy * part)];
  });
}

/** Cells and patterns are set down with a finger, a mouse or the arrow keys. */
export function useBrush({ world, frame, pattern, quarters, isMirrored, set }: Brush) {
  const { width, height } = world;
  /** Where the mouse or the keyboard's cross is. */
  const [cross, setCross] = useState<Cell | null>(null);
  /** While a pointer paints: whether it gives life, and where it was last. */
  const stroke = useRef<{ isAlive: boolean; last: Cell } | null>(null);

  const mirrored = (cells: readonly Cell[]) =>
    isMirrored
      ? cells.flatMap(([x, y]): Cell[] => [
          [x, y],
          [width - 1 - x, y],
          [x, height - 1 - y],
          [width - 1 - x, height - 1 - y],
        ])
      : cells;
  const under = (at: Cell) =>
    mirrored(pattern ? placed(PATTERNS[pattern].cells, quarters, at) : [at]);
  const press = (at: Cell) => {
    const isAlive = pattern !== null || ageAt(world, ...at) <= 0;
    set(under(at), isAlive);
    return isAlive;
  };
  const cellAt = (x: number, y: number): Cell => [
    clamp(Math.floor((x / 800) * frame.columns), 0, frame.columns - 1) + frame.left,
    clamp(Math.floor((y / 800) * frame.columns), 0, frame.rows - 1) + frame.top,
  ];

  return {
    /** The cells that a press would set. */
    preview: cross ? under(cross) : [],
    leave: () => setCross(null),
    drop() {
      stroke.current = null;
    },
    onPointerDown(x: number, y: number) {
      const at = cellAt(x, y);
      const isAlive = press(at);
      stroke.current = pattern ? null : { isAlive, last: at };
    },
    onPointerMove(x: number, y: number, event: PointerEvent) {
      const at = cellAt(x, y);
      if (event.pointerType === "mouse") setCross(at);
      if (!stroke.current) return;
      const { isAlive, last } = stroke.current;
      // A quick finger skips cells: all that lie between are painted too.
      const line = between(last, at);
      if (line.length === 0) return;
      set(mirrored(line), isAlive);
      stroke.current.last = at;
    },
    onKeyDown(event: KeyboardEvent) {
      const way = ARROWS.get(event.key);
      const [x, y] = cross ?? [width / 2, height / 2];
      if (way)
        setCross([
          clamp(x + way[0], frame.left, frame.left + frame.columns - 1),
          clamp(y + way[1], frame.top, frame.top + frame.rows - 1),
        ]);
      else if (event.key === "Enter" || event.key === " ") press([x, y]);
      else return;
      event.preventDefault();
    },
  };
}
