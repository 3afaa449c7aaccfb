/** What a lift knows when it decides. Floors are numbered from 0 at the door. */
export interface LiftSight {
  /** Which lift it is, from 1 on. */
  lift: number;
  floor: number;
  top: number;
  direction: "up" | "down" | null;
  inside: number;
  room: number;
  /** Floors that people inside want to go to. */
  wishes: number[];
  /** How many people wait on each floor. */
  waiting: number[];
  /** The floor on which somebody has waited longest. */
  oldest: number | null;
  /** Floors that other lifts are on their way to. */
  taken: number[];
}

type Test = (sight: LiftSight) => boolean;
type Value = (sight: LiftSight) => number;
/** A floor; null when there is none of that kind. */
type Place = (sight: LiftSight) => number | null;

interface Rule {
  test: Test;
  go: Place;
}

type Parsed = { rules: Rule[] } | { error: string; line: number };

const callsOf = ({ waiting }: LiftSight) => waiting.flatMap((n, floor) => (n > 0 ? [floor] : []));
const stopsOf = (sight: LiftSight) => [
  ...sight.wishes,
  // A full lift has nothing to stop for but its own people.
  ...(sight.inside < sight.room ? callsOf(sight) : []),
];

function nearest({ floor }: LiftSight, floors: number[]): number | null {
  const byWay = [...floors].sort((a, b) => Math.abs(a - floor) - Math.abs(b - floor));
  return byWay[0] ?? null;
}

/** The places that a lift can be sent to, in a child's words. */
const PLACES: Record<string, Place> = {
  "nearest call": (sight) => nearest(sight, callsOf(sight)),
  "free call": (sight) =>
    nearest(
      sight,
      callsOf(sight).filter((floor) => !sight.taken.includes(floor)),
    ),
  "oldest call": ({ oldest }) => oldest,
  "busiest call": ({ waiting }) => {
    const most = Math.max(...waiting);
    return most > 0 ? waiting.indexOf(most) : null;
  },
  "nearest wish": (sight) => nearest(sight, sight.wishes),
  "nearest stop": (sight) => nearest(sight, stopsOf(sight)),
  "next stop up": (sight) =>
    nearest(
      sight,
      stopsOf(sight).filter((floor) => floor >= sight.floor),
    ),
  "next stop down": (sight) =>
    nearest(
      sight,
      stopsOf(sight).filter((floor) => floor <= sight.floor),
    ),
  top: ({ top }) => top,
  bottom: () => 0,
};

const TESTS: Record<string, Test> = {
  full: ({ inside, room }) => inside >= room,
  empty: ({ inside }) => inside === 0,
  called: (sight) => callsOf(sight).length > 0,
  "going up": ({ direction }) => direction === "up",
  "going down": ({ direction }) => direction === "down",
};

const VALUES: Record<string, Value> = {
  lift: ({ lift }) => lift,
  floor: ({ floor }) => floor,
  inside: ({ inside }) => inside,
  waiting: ({ waiting }) => waiting.reduce((sum, n) => sum + n, 0),
};

const COMPARE: Record<string, (a: number, b: number) => boolean> = {
  is: (a, b) => a === b,
  "=": (a, b) => a === b,
  ">": (a, b) => a > b,
  "<": (a, b) => a < b,
};

/** Names that can be used after "go to", and in conditions. */
export const PLACE_NAMES = Object.keys(PLACES);
export const TEST_NAMES = Object.keys(TESTS);

function findValue(words: string): Value | null {
  if (/^\d+$/.test(words)) return () => Number(words);
  const floor = /^waiting at (\d+)$/.exec(words)?.[1];
  if (floor) return ({ waiting }) => waiting[Number(floor)] ?? 0;
  return Object.hasOwn(VALUES, words) ? (VALUES[words] as Value) : null;
}

/** A condition: "full", "not empty", "waiting at 0 > 3", and these joined by "and" or "or". */
function readTest(words: string): Test {
  for (const [joint, join] of [
    [
      " or ",
      (parts: Test[]): Test =>
        (sight) =>
          parts.some((part) => part(sight)),
    ],
    [
      " and ",
      (parts: Test[]): Test =>
        (sight) =>
          parts.every((part) => part(sight)),
    ],
  ] as const) {
    if (words.includes(joint)) return join(words.split(joint).map((part) => readTest(part.trim())));
  }
  if (words.startsWith("not ")) {
    const test = readTest(words.slice(4));
    return (sight) => !test(sight);
  }
  if (Object.hasOwn(TESTS, words)) return TESTS[words] as Test;
  const [, left = "", sign = "", right = ""] = /^(.+?)\s*( is |[=<>])\s*(.+)$/.exec(words) ?? [];
  const [a, b] = [findValue(left.trim()), findValue(right.trim())];
  const compare = COMPARE[sign.trim()];
  if (a && b && compare) return (sight) => compare(a(sight), b(sight));
  throw new Error(`A lift cannot tell "${words}".`);
}

function readPlace(words: string): Place {
  if (words === "wait") return ({ floor }) => floor;
  const [, name = ""] = /^go to (?:the )?(?:floor )?(.+)$/.exec(words) ?? [];
  if (Object.hasOwn(PLACES, name)) return PLACES[name] as Place;
  if (/^\d+$/.test(name)) return ({ top }) => Math.min(top, Number(name));
  throw new Error(
    name ? `A lift does not know where "${name}" is.` : `A line says "go to" a place, or "wait".`,
  );
}

/** Reads a program: one rule a line, "if …, go to …" or only "go to …". */
export function parseLifts(text: string): Parsed {
  const rules: Rule[] = [];
  for (const [i, line] of text.split("\n").entries()) {
    const words = line.replace(/#.*/, "").trim().toLowerCase().replace(/\s+/g, " ");
    if (!words) continue;
    try {
      const [, condition, action] = /^if (.+?)\s*[,:]\s*(.+)$/.exec(words) ?? [];
      if (words.startsWith("if ") && !action)
        throw new Error('After "if …" comes a comma, then "go to …".');
      rules.push({
        test: condition ? readTest(condition) : () => true,
        go: readPlace(action ?? words),
      });
    } catch (error) {
      return { error: (error as Error).message, line: i + 1 };
    }
  }
  return { rules };
}

/** Where a lift goes: the first rule that holds, and whose place there is. Without one it stays. */
export function decide(rules: readonly Rule[], sight: LiftSight): number {
  for (const { test, go } of rules) {
    const floor = test(sight) ? go(sight) : null;
    if (floor !== null) return floor;
  }
  return sight.floor;
}

export type Rules = readonly Rule[];
