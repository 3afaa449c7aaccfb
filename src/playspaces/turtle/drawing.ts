import { lerp } from "../../core/numbers.ts";
import type { MarkOf, ProgramNews } from "./types.ts";

/** What stays on the paper. */
export type Drawn = MarkOf<"line" | "dot" | "write" | "stamp" | "fill">;
export type Turtle = MarkOf<"turtle">;

/** The paper of a program, and what the program has done that the child has yet to see. */
export interface Drawing {
  waiting: ProgramNews[];
  /** How much of the first thing that waits is done already, from 0 to 1. */
  part: number;
  drawn: Drawn[];
  /** Goes up whenever something is wiped off. */
  wipes: number;
  turtles: Map<number, Turtle>;
  ground: string;
  output: string;
}

export const newDrawing = (): Drawing => ({
  waiting: [],
  part: 0,
  drawn: [],
  wipes: 0,
  turtles: new Map(),
  ground: "white",
  output: "",
});

/** How far a turtle of speed 1 walks in a second. */
const STEPS_A_SECOND = 80;
const DEGREES_A_SECOND = 160;
/** What a phone can draw between two pictures. */
const MOST_AT_ONCE = 1500;

/** The seconds that a mark takes at the turtle's own speed. */
function lengthOf({ turtles }: Drawing, mark: MarkOf<"line" | "turtle">): number {
  const pace = mark[2];
  if (pace === 0) return 0;
  if (mark[0] === "line") {
    const [, , , x1, y1, x2, y2] = mark;
    return Math.hypot(x2 - x1, y2 - y1) / (STEPS_A_SECOND * pace);
  }
  const before = turtles.get(mark[1])?.[5] ?? mark[5];
  const turn = Math.abs(((mark[5] - before + 540) % 360) - 180);
  return turn / (DEGREES_A_SECOND * pace);
}

/** Puts a turtle on its way along a line, `part` of which is done. */
function walk(drawing: Drawing, [, id, , x1, y1, x2, y2]: MarkOf<"line">, part: number): void {
  const turtle = drawing.turtles.get(id);
  if (!turtle) return;
  const moved: Turtle = [...turtle];
  moved[3] = lerp(x1, x2, part);
  moved[4] = lerp(y1, y2, part);
  drawing.turtles.set(id, moved);
}

function put(drawing: Drawing, news: ProgramNews): void {
  if (!("mark" in news)) return;
  const { mark } = news;
  if (mark[0] === "print") drawing.output += mark[1];
  else if (mark[0] === "turtle") drawing.turtles.set(mark[1], mark);
  else if (mark[0] === "ground") drawing.ground = mark[3];
  else if (mark[0] === "clear") {
    // Without a turtle's number, the whole paper.
    drawing.drawn = drawing.drawn.filter(([, id]) => mark[1] !== 0 && id !== mark[1]);
    drawing.wipes += 1;
  } else if (mark[0] !== "frame") {
    if (mark[0] === "line") walk(drawing, mark, 1);
    drawing.drawn.push(mark);
  }
}

interface Progress {
  /** Marks of turtles that are done: the program may go on. */
  seen: number;
  /** A question or the end of the program, as soon as all before it has been seen. */
  turn?: Exclude<ProgramNews, { mark: unknown }>;
}

/** Shows what the program did in the next `seconds`, which are longer for a child in a hurry. */
export function advance(drawing: Drawing, seconds: number): Progress {
  const { waiting } = drawing;
  let left = seconds;
  let seen = 0;
  let done = 0;
  let turn: Progress["turn"];
  while (done < waiting.length && done < MOST_AT_ONCE && !turn) {
    const news = waiting[done] as ProgramNews;
    const mark = "mark" in news ? news.mark : null;
    if (mark?.[0] === "line" || mark?.[0] === "turtle") {
      const length = lengthOf(drawing, mark);
      const needed = length * (1 - drawing.part);
      if (needed > left) {
        drawing.part += left / length;
        if (mark[0] === "line") walk(drawing, mark, drawing.part);
        break;
      }
      left -= needed;
    }
    drawing.part = 0;
    put(drawing, news);
    done += 1;
    if (mark && mark[0] !== "print") seen += 1;
    if (!("mark" in news)) turn = news;
    // What was drawn since the last `update()` is seen in one piece.
    if (mark?.[0] === "frame") break;
  }
  waiting.splice(0, done);
  return { seen, turn };
}

/** The line that is being drawn; null when none is. */
export function lineInHand({ waiting, part }: Drawing): MarkOf<"line"> | null {
  const [first] = waiting;
  if (part === 0 || !first || !("mark" in first) || first.mark[0] !== "line") return null;
  const [kind, id, pace, x1, y1, x2, y2, pen, width] = first.mark;
  return [kind, id, pace, x1, y1, lerp(x1, x2, part), lerp(y1, y2, part), pen, width];
}

/** Half the width of the paper: it grows in steps when a drawing runs out of it. */
export function reachOf(drawn: readonly Drawn[], from = 200): number {
  let reach = from;
  for (const mark of drawn) {
    if (mark[0] !== "line") continue;
    const far = Math.max(Math.abs(mark[5]), Math.abs(mark[6]));
    while (far > reach && reach < 1600) reach *= 2;
  }
  return reach;
}
