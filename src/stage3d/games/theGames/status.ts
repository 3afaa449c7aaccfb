import type { ScreenPoint } from "../../contract.ts";
import type { EventId } from "./eventTable.ts";
import type { Programme } from "./kit/programme.ts";
import type { EventStatus, Match } from "./rules/match.ts";

/** What sports say of what they do not have. */
const NOTHING = {
  angle: 0,
  force: 0,
  range: 0,
  lane: 0,
  airborne: false,
  aim: { x: 0, y: 0 },
  holdT: 0,
  sway: 0,
} satisfies Partial<EventStatus>;

const tenths = (value: number) => Math.round(value * 10) / 10;

interface Told {
  event: EventId;
  title: string;
  match: Match;
  programme: Programme;
  /** Where the question stands in the picture. */
  stem: ScreenPoint | null;
  /** Seconds since the game began. */
  since: number;
}

/** How a game stands, whatever the sport. */
export function statusOf({ event, title, match, programme, stem, since }: Told) {
  const { level, sport, question, values, rightAt, clock } = match;
  const targets = sport.targets.slice(0, values.length).map(({ x }, i) => {
    return { v: values[i]!, ok: i === rightAt, at: tenths(x) };
  });
  return {
    ...NOTHING,
    game: "olympics",
    event,
    title,
    score: match.score,
    toWin: level.toWin,
    misses: match.wrong + match.slips,
    attemptsLeft: match.attemptsLeft,
    asked: match.asked,
    phase: sport.isOpen ? "ready" : "done",
    prompt: question?.prompt,
    options: values,
    n: question?.n,
    wind: tenths(match.wind),
    windMax: level.WIND_MAX,
    isWindy: !!sport.isWindy,
    tolerance: tenths(level.TOLERANCE),
    targetCount: level.TARGET_N,
    targets,
    clock: Number.isFinite(clock) ? tenths(Math.max(0, Math.min(clock, level.clock))) : null,
    aimingAt: targets[sport.aimedAt] ?? null,
    stem,
    isOn: programme.isOn,
    isJoy: match.isAftermath,
    thought: match.thought,
    since,
    ...sport.status(),
  };
}
