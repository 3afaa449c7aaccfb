import { fetchArcadeFit } from "../../arcade/feed/skillLanes.ts";
import { apiRequest } from "../../core/api.ts";
import type { TownContext } from "../context.ts";
import type { HeroPower, InstrumentCategory } from "../data/heroes.ts";
import type { ScreenCard, TownRoom, TownSkill } from "../records.ts";
import type { HeroLadder, HeroTraining } from "./records.ts";

interface Skilled {
  skills?: readonly TownSkill[];
}

const HIGHEST = 3;
/** At most so many kinds of questions are mixed in a game: those of a rung. */
const KINDS = 3;
const turnsOf = (own: readonly TownSkill[]) => Math.min(KINDS, own.length);

/** The rung that is next, or the last one when all are cleared. */
export const nextRung = (ladder: HeroLadder | null) =>
  ladder?.rungs?.find(({ cleared }) => !cleared) ?? ladder?.rungs?.at(-1) ?? null;

/**
 * What is practised, and what it goes on with when that has no new question left: ten answers are ten
 * questions, and the youngest have few of a kind.
 */
export function withSpares(
  own: readonly TownSkill[],
  { ladder, step, halls }: { ladder?: HeroLadder | null; step: number; halls: readonly Skilled[] },
): TownSkill[] {
  if (own.length === 0) return [];
  const away = ({ index }: HeroLadder["rungs"][number]) => Math.abs(index - step);
  const rungs = (ladder?.rungs ?? []).toSorted((one, other) => away(one) - away(other));
  const all = [...own, ...[...rungs, ...halls].flatMap(({ skills }) => skills ?? [])];
  return all.filter(({ id }, i) => all.findIndex((other) => other.id === id) === i);
}

/** The game on pad 1, to be pressed on the card as well. */
export const menuOf = (label?: string): Pick<ScreenCard, "items" | "isMenu"> =>
  label ? { items: [label], isMenu: true } : {};

/** What stands before the name of a game on its pad. */
export const PAD_MARKS = { dojo: "🥋 ", workshop: "🔧 " };

function padOf(training: HeroTraining, kind: "dojo" | "workshop", id: string): TownRoom | null {
  const { gameName, step, skills } = training;
  if (skills.length === 0) return null;
  // Which of its skills can be asked is known by the time that the child stands on the pad.
  void fetchArcadeFit("any", skills).then((fit) => {
    training.fit = fit;
  });
  const label = `${gameName} · ${kind === "dojo" ? "rung" : "level"} ${step}`;
  return { id: `${kind}:${id}`, label, training };
}

/** The rung that is next, and the pad that opens its game. */
export async function offerRung(
  { halls }: TownContext,
  power: HeroPower,
  taught: readonly TownSkill[],
) {
  const { id, game, gameName } = power;
  const path = `/hero/ladder/${encodeURIComponent(id)}`;
  const ladder = await apiRequest<HeroLadder>("GET", path).catch(() => null);
  const rung = nextRung(ladder);
  const step = rung?.index ?? 1;
  const own = rung?.skills?.length ? rung.skills : taught;
  const skills = withSpares(own, { ladder, step, halls });
  const training = { game, gameName, power, step, skills, turns: turnsOf(own) };
  return { rung, room: padOf(training, "dojo", id) };
}

export const nextLevel = (level: number) => Math.min(HIGHEST, level + 1);

/** The level of an instrument that is next. */
export function offerLevel(
  { halls }: TownContext,
  category: InstrumentCategory,
  { skills: taught, level }: { skills: readonly TownSkill[]; level: number },
) {
  const { id, game, gameName } = category;
  const step = nextLevel(level);
  const skills = withSpares(taught, { step, halls });
  const training = { game, gameName, category, step, skills, turns: turnsOf(taught) };
  return padOf(training, "workshop", id);
}
