import { isRecord } from "../../core/fields.ts";
import { ownKey } from "../../core/ownKey.ts";
import { readJson, writeJson } from "../../core/storage.ts";

/** Where a child reads comfortably, as far as a quick check can tell. */
export interface ReadingLevel {
  /** 1 to 6. */
  level: number;
  /** The books to begin with. */
  phase: number;
  year: string;
}

export interface PlacementPassage extends ReadingLevel {
  text: string;
  q: string;
  opts: string[];
  /** The place of the right answer in `opts`. */
  answer: number;
}

/** From the easiest to the hardest. */
export const PLACEMENT_PASSAGES: PlacementPassage[] = [
  {
    level: 1,
    phase: 2,
    year: "Reception–Year 1",
    text: "The red hen is in Dad's hat. The fat dog naps in the mud.",
    q: "Where is the hen?",
    opts: ["In Dad's hat", "In Dad's bed", "In the mud", "On the bus"],
    answer: 0,
  },
  {
    level: 2,
    phase: 3,
    year: "Year 1",
    text: "The thing in the shed is not a ship. It is a big, sharp hook for a fish.",
    q: "What is the thing in the shed?",
    opts: ["A hook", "A ship", "A fish", "A boot"],
    answer: 0,
  },
  {
    level: 3,
    phase: 5,
    year: "Year 2",
    text: "Kate woke up late and the bus had gone, so she rode her bike to school. She smiled as she raced past the wide blue lake.",
    q: "Why did Kate ride her bike?",
    opts: [
      "She had missed the bus",
      "She had a brand new bike",
      "She was going to the lake",
      "She was in a race",
    ],
    answer: 0,
  },
  {
    level: 4,
    phase: 6,
    year: "Year 3–4",
    text: "Deep in the cave, the two explorers heard the water rising behind them. Amina tied her scarf to a rock and lowered it, so that Ben could climb to safety.",
    q: "How did Amina help Ben?",
    opts: [
      "She gave him something to climb",
      "She lifted him on to her back",
      "She showed him another way out",
      "She called for help from outside",
    ],
    answer: 0,
  },
  {
    level: 5,
    phase: 6,
    year: "Year 5–6",
    text: "Although the villagers had quarrelled for years, the approaching flood left them no choice but to cooperate. Through the night they stacked sandbags side by side, and by sunrise even the bitterest enemies were sharing blankets and soup.",
    q: "Why did the villagers work together?",
    opts: [
      "They all faced the same danger",
      "They had settled their old quarrel",
      "They were paid to stack the bags",
      "They had run out of blankets and soup",
    ],
    answer: 0,
  },
  {
    level: 6,
    phase: 6,
    year: "Year 7 and beyond",
    text: "Her congratulations were impeccable, yet her smile arrived a moment too late and departed before her rival had finished lifting the trophy into the light.",
    q: "What does this suggest about her?",
    opts: [
      "She was unhappy about losing",
      "She was happy for the winner",
      "She had not noticed who won",
      "She was late for the prizes",
    ],
    answer: 0,
  },
];

/** Each child's own: brothers and sisters read other books. */
const levelKey = () => ownKey("zq_reading_level");

/** The level of the child's last check on this device; null when there is none that makes sense. */
export function readReadingLevel(): ReadingLevel | null {
  const stored = readJson<unknown>("local", levelKey());
  if (!isRecord(stored)) return null;
  const { level, phase, year } = stored;
  const isOne = (value: unknown, low: number): value is number =>
    Number.isInteger(value) && Number(value) >= low && Number(value) <= 6;
  if (!isOne(level, 1) || !isOne(phase, 2) || typeof year !== "string" || !year) return null;
  return { level, phase, year };
}

export const storeReadingLevel = (level: ReadingLevel) => writeJson("local", levelKey(), level);

/** How far a check has come. */
interface CheckState {
  /** The place of the passage. */
  at: number;
  /** The level of the last right answer; 0 before the first. */
  best: number;
  /** Wrong answers in a row. */
  misses: number;
}

export const CHECK_START: CheckState = { at: 0, best: 0, misses: 0 };

const MOST_MISSES = 2;

/** The state after an answer; the level once the child has come as far as they can. */
export function afterAnswer(state: CheckState, isRight: boolean): CheckState | ReadingLevel {
  const { at } = state;
  const best = isRight ? PLACEMENT_PASSAGES[at]!.level : state.best;
  const misses = isRight ? 0 : state.misses + 1;
  if (at + 1 < PLACEMENT_PASSAGES.length && misses < MOST_MISSES)
    return { at: at + 1, best, misses };
  const { level, phase, year } = PLACEMENT_PASSAGES[Math.max(best, 1) - 1]!;
  return { level, phase, year };
}
