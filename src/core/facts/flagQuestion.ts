import { pick, type Random, shuffle } from "../random.ts";
import { FLAG_COUNTRIES, type FlagCountry } from "./countries.ts";

interface FlagQuestion {
  answer: FlagCountry;
  /** Four countries in random order, the answer among them. */
  opts: readonly FlagCountry[];
  /** The capital is asked for, not the country. */
  byCapital: boolean;
}

export function flagPool(tier: number): FlagCountry[] {
  const most = tier <= 2 ? 1 : tier <= 5 ? 2 : 3;
  return FLAG_COUNTRIES.filter(({ fame }) => fame <= most);
}

export function flagQuestion(tier: number, random: Random = Math.random): FlagQuestion {
  const pool = flagPool(tier);
  const answer = pick(pool, random);
  const byCapital = tier >= 3 && random() < Math.min(0.6, 0.1 * tier);
  const others = pool.filter(({ country }) => country !== answer.country);
  const opts = shuffle([answer, ...shuffle(others, random).slice(0, 3)], random);
  return { answer, opts, byCapital };
}
