import type { CodeFunction, CodeScope, RunResult } from "./language/runProgram.ts";
import type { TurtleLine, TurtleState, TurtleStroke } from "./language/turtle.ts";

interface Place {
  x: number;
  y: number;
}

/** What a program has done, as the checks see it. */
interface CheckInput {
  /** The printed lines. */
  out: string[];
  draw: TurtleStroke[];
  turtle: TurtleState;
  start: Place;
  env: CodeScope;
  funcs: Map<string, CodeFunction>;
}

export interface ChallengeVerdict {
  pass: boolean;
  /** What is still missing. */
  why: string;
}

export interface CodeChallenge {
  id: string;
  title: string;
  brief: string;
  teaches: string;
  /** Already meets the check: the child changes it and sees what happens. */
  starter: string;
  check(input: CheckInput): ChallengeVerdict;
}

function nearlyEqual(a: number, b: number, tolerance = 2): boolean {
  return Math.abs(a - b) <= tolerance;
}

function linesOnly(strokes: TurtleStroke[]): TurtleLine[] {
  return strokes.filter((stroke): stroke is TurtleLine => !stroke.circle);
}

function strokeLength({ x1, y1, x2, y2 }: TurtleLine): number {
  return Math.hypot(x2 - x1, y2 - y1);
}

const lengthsOf = (strokes: TurtleStroke[]) => linesOnly(strokes).map(strokeLength);

const countOfLines = (count: number) => `${count} ${count === 1 ? "line" : "lines"}`;

function isClosed({ turtle, start }: CheckInput): boolean {
  return nearlyEqual(turtle.x, start.x, 3) && nearlyEqual(turtle.y, start.y, 3);
}

const printed = (out: string[]) => out.map((line) => line.trim()).filter((line) => line !== "");

type Condition = [holds: boolean, otherwise: string];

/** The first condition that does not hold says what to mend. */
function judge(conditions: Condition[]): ChallengeVerdict {
  const missed = conditions.find(([holds]) => !holds);
  return { pass: !missed, why: missed?.[1] ?? "" };
}

/** That each line says what it should; texts are shown in quotes, numbers are not. */
function linesAre(lines: string[], expected: string[], quote: '"' | ""): Condition {
  const wrong = expected.findIndex((text, i) => lines[i] !== text);
  const wanted = `${quote}${expected[wrong]}${quote}`;
  return [wrong < 0, `Line ${wrong + 1} is "${lines[wrong]}" — it should be ${wanted}.`];
}

const oneTo = (last: number) => Array.from({ length: last }, (_, i) => i + 1);

const TABLE_OF_7 = oneTo(12).map((k) => String(7 * k));
const ODD_OR_EVEN = oneTo(10).map((k) => `${k} ${k % 2 === 0 ? "even" : "odd"}`);

export const CODE_CHALLENGES: CodeChallenge[] = [
  {
    id: "square",
    title: "Draw a square",
    brief: "Use a loop to draw a square with sides of 70. The turtle must finish where it started.",
    teaches: "repeat",
    starter: `repeat 4 {
  forward 70
  turn 90
}`,
    check(input) {
      const sides = lengthsOf(input.draw);
      const [first = 0] = sides;
      return judge([
        [sides.length > 0, "Nothing was drawn. The pen draws when you move forward."],
        [sides.length === 4, `You drew ${countOfLines(sides.length)} — a square needs exactly 4.`],
        [
          sides.every((side) => nearlyEqual(side, first, 1)),
          "The four sides are not the same length.",
        ],
        [
          nearlyEqual(first, 70),
          `Your sides are about ${Math.round(first)} long — the task asks for 70.`,
        ],
        [
          isClosed(input),
          "The turtle did not finish where it started, so the shape is not closed. Check your turn.",
        ],
      ]);
    },
  },
  {
    id: "times-table",
    title: "The 7 times table",
    brief: "Print the 7 times table from 7 up to 84 — one number per line, twelve lines.",
    teaches: "repeat + change",
    starter: `set n to 7
repeat 12 {
  print n
  change n by 7
}`,
    check({ out }) {
      const lines = printed(out);
      return judge([
        [lines.length === 12, `You printed ${countOfLines(lines.length)} — the table has 12.`],
        linesAre(lines, TABLE_OF_7, ""),
      ]);
    },
  },
  {
    id: "sum-list",
    title: "Add up a list",
    brief: "Given the list [12, 7, 30, 5, 46], print ONLY the total.",
    teaches: "for … in",
    starter: `set scores to [12, 7, 30, 5, 46]
set total to 0
for score in scores {
  change total by score
}
print total`,
    check({ out }) {
      const lines = printed(out);
      return judge([
        [lines.length > 0, "Nothing was printed."],
        [lines.length <= 1, `You printed ${lines.length} lines — print only the total.`],
        [
          lines[0] === "100",
          `You printed ${lines[0]}. Add the five numbers again: 12 + 7 + 30 + 5 + 46.`,
        ],
      ]);
    },
  },
  {
    id: "odd-even",
    title: "Odd or even",
    brief: 'For each number 1 to 10, print the number, then "odd" or "even" — like "3 odd".',
    teaches: "if / else",
    starter: `set n to 1
repeat 10 {
  if n % 2 == 0 {
    print n + " even"
  } else {
    print n + " odd"
  }
  change n by 1
}`,
    check({ out }) {
      const lines = printed(out).map((line) => line.toLowerCase());
      return judge([
        [
          lines.length === 10,
          `You printed ${countOfLines(lines.length)} — there should be 10, one per number.`,
        ],
        linesAre(lines, ODD_OR_EVEN, '"'),
      ]);
    },
  },
  {
    id: "triangle-function",
    title: "A function that draws",
    brief:
      "Define a function called triangle(size) that draws a triangle, then call it once with 80.",
    teaches: "define",
    starter: `define triangle(size) {
  repeat 3 {
    forward size
    turn 120
  }
}

triangle(80)`,
    check(input) {
      const sides = lengthsOf(input.draw);
      const [first = 0] = sides;
      return judge([
        [
          input.funcs.has("triangle"),
          'No function called "triangle" was defined. Use: define triangle(size) { … }',
        ],
        [
          input.funcs.get("triangle")?.params.length === 1,
          "triangle needs exactly one input, the size.",
        ],
        [sides.length > 0, "The function was defined but never called. Add: triangle(80)"],
        [sides.length === 3, `You drew ${countOfLines(sides.length)} — a triangle has 3.`],
        [
          nearlyEqual(first, 80),
          `The sides are about ${Math.round(first)} long — call it with 80.`,
        ],
        [
          isClosed(input),
          "The triangle is not closed — check the turn. Three turns must add up to a full circle.",
        ],
      ]);
    },
  },
  {
    id: "spiral",
    title: "A growing spiral",
    brief: "Draw a spiral of 36 lines where each line is longer than the one before it.",
    teaches: "loops that change",
    starter: `set i to 4
repeat 36 {
  forward i
  turn 80
  change i by 3
}`,
    check({ draw }) {
      const lengths = lengthsOf(draw);
      const short = lengths.findIndex(
        (length, i) => i > 0 && !(length - (lengths[i - 1] as number) > 0.5),
      );
      return judge([
        [lengths.length === 36, `You drew ${countOfLines(lengths.length)} — the spiral needs 36.`],
        [
          short < 0,
          `Line ${short + 1} is not longer than the one before it. Each step must grow — try "change" inside the loop.`,
        ],
      ]);
    },
  },
];

interface ChallengeRun {
  res: RunResult | null;
  out?: string[];
  draw?: TurtleStroke[];
  start: Place;
}

export function checkChallenge(
  challenge: CodeChallenge | null,
  { res, out = [], draw = [], start }: ChallengeRun,
): ChallengeVerdict {
  if (!challenge) return { pass: false, why: "No challenge selected." };
  if (!res?.ok) {
    const why = res?.error ? `The program did not run: ${res.error}` : "The program did not run.";
    return { pass: false, why };
  }
  const { turtle, env, funcs } = res;
  try {
    return challenge.check({ out, draw, turtle, start, env, funcs });
  } catch (failure) {
    const text = String(failure instanceof Error ? failure.message : failure).slice(0, 80);
    return { pass: false, why: `The checker could not read this program (${text}).` };
  }
}
