import { HERO_CLEARED } from "../../src/core/heroGame.ts";
import {
  HERO_POWER_BY_ID,
  HERO_POWERS,
  type HeroPower,
  INSTRUMENT_CATEGORIES,
} from "../../src/town/data/heroes.ts";
import { notFound } from "../core/http.ts";
import type { Call } from "../core/router.ts";
import { type Child, childRecords } from "../core/store.ts";
import { earnStudyPoints } from "../rewards/studyPoints.ts";

export const RUNGS = 10;
const LEVELS = 3;
const POINTS = 10;

/** What a child is in Hero City. */
export const hero = childRecords("hero", () => ({
  power: null as string | null,
  /** Power or category → rungs or levels that are cleared. */
  levels: {} as Record<string, number>,
  /** When a game was judged last: its answers don't count for the next one. */
  judgedAt: 0,
}));

const levelOf = (child: Child, id: string) => {
  const { levels } = hero(child);
  return Object.hasOwn(levels, id) ? levels[id]! : 0;
};

export function needPower(id: string): HeroPower {
  const power = HERO_POWER_BY_ID.get(id);
  if (!power) throw notFound("This power");
  return power;
}

/** Powers and instruments, as far as they are honed. */
export function heroStatus(child: Child) {
  const { power } = hero(child);
  return {
    chosen: power && needPower(power).name,
    powers: HERO_POWERS.map(({ id, name, emoji }) => {
      return { id, name, emoji, level: levelOf(child, id), chosen: id === power };
    }),
    instruments: INSTRUMENT_CATEGORIES.map(({ id, instruments, emoji, help }) => {
      const level = levelOf(child, id);
      // There are more instruments than levels: the best one waits at the last.
      const instrument = level === LEVELS ? instruments.at(-1) : instruments[level];
      return { id, instrument, emoji, level, help };
    }),
  };
}

interface Heard {
  at: number;
  correct: boolean;
}

interface Honed extends Pick<Call, "now" | "doneAt"> {
  /** How many questions were answered. */
  total: number;
  heard: readonly Heard[];
}

/** What a game has honed, judged by the answers that the back-end has heard of. */
export function hone(
  child: Child,
  game: { powerId: string; rung: number } | { categoryId: string; difficulty: number },
  { total, heard, now, doneAt }: Honed,
) {
  const own = hero(child);
  const isPower = "powerId" in game;
  const id = isPower ? needPower(game.powerId).id : game.categoryId;
  if (!isPower && !INSTRUMENT_CATEGORIES.some((category) => category.id === id)) {
    throw notFound("This workshop");
  }
  const [step, highest] = isPower ? [game.rung, RUNGS] : [game.difficulty, LEVELS];
  const answers = heard.filter(({ at }) => at > own.judgedAt).slice(-total);
  own.judgedAt = now;
  const isEnough = answers.filter(({ correct }) => correct).length >= HERO_CLEARED;
  const before = levelOf(child, id);
  // No rung can be left out.
  const cleared = isEnough && step <= before + 1;
  const isNew = cleared && step > before;
  if (isNew) own.levels[id] = step;
  const awarded = isNew ? earnStudyPoints(child, POINTS, "Honed a power", doneAt) : 0;
  const level = levelOf(child, id);
  return { cleared, master: cleared && level === highest, level, awarded };
}

export const clearedRungs = levelOf;
