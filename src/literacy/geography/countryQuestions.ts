import { CONTINENTS, COUNTRY_TABLE, type Country } from "../../core/facts/countryTable.ts";
import { type Random, shuffle } from "../../core/random.ts";
import type { RoundQuestion } from "../rounds/round.ts";
import type { StateSet } from "./states.ts";

const ROUND = 10;

interface GeoOption {
  key: string;
  label: string;
}

interface GeoQuestion extends RoundQuestion {
  options: readonly GeoOption[];
}

interface CountryQuestion extends GeoQuestion {
  country: Country;
  prompt: string;
}

interface GeoMode {
  title: string;
  emoji: string;
  blurb: string;
  pool: readonly Country[];
}

export const GEO_MODES = {
  capitals: {
    title: "Capitals",
    emoji: "🏛️",
    blurb: "Name the capital city",
    pool: COUNTRY_TABLE,
  },
  flags: { title: "Flags", emoji: "🚩", blurb: "Spot the country", pool: COUNTRY_TABLE },
  continents: {
    title: "Continents",
    emoji: "🗺️",
    blurb: "Which continent is it on?",
    pool: COUNTRY_TABLE.filter(({ continent }) => continent),
  },
} satisfies Record<string, GeoMode>;

export type GeoModeId = keyof typeof GEO_MODES;

/** A continent, or "all". */
export function countriesIn(region: string): readonly Country[] {
  if (region === "all") return COUNTRY_TABLE;
  return COUNTRY_TABLE.filter(({ continent }) => continent === region);
}

/** Flags that nobody can tell apart: only the shade of a colour or a tiny badge differs. */
const TWIN_FLAGS = [
  ["Chad", "Romania"],
  ["Luxembourg", "Netherlands"],
  ["El Salvador", "Nicaragua"],
];

const areTwins = (one: Country, other: Country) =>
  TWIN_FLAGS.some((pair) => pair.includes(one.name) && pair.includes(other.name));

function promptOf(mode: GeoModeId, { name }: Country): string {
  if (mode === "flags") return "Which country is this?";
  return mode === "capitals" ? `What is the capital of ${name}?` : `Which continent is ${name} on?`;
}

function optionsOf(
  mode: GeoModeId,
  country: Country,
  pool: readonly Country[],
  random: Random,
): GeoOption[] {
  if (mode === "continents") {
    const others = CONTINENTS.filter((continent) => continent !== country.continent);
    const continents = [country.continent!, ...shuffle(others, random).slice(0, 3)];
    return continents.map((continent) => ({ key: continent, label: continent }));
  }
  const others = pool.filter((other) => other !== country && !areTwins(country, other));
  return [country, ...shuffle(others, random).slice(0, 3)].map(({ name, capital }) => ({
    key: name,
    label: mode === "capitals" ? capital : name,
  }));
}

export function countryRound(
  mode: GeoModeId,
  region: string,
  random: Random = Math.random,
): CountryQuestion[] {
  const { title, pool: all } = GEO_MODES[mode];
  const pool = mode === "continents" ? all : countriesIn(region);
  return shuffle(pool, random)
    .slice(0, ROUND)
    .map((country) => ({
      topic: title,
      answer: mode === "continents" ? country.continent! : country.name,
      country,
      prompt: promptOf(mode, country),
      options: shuffle(optionsOf(mode, country, pool, random), random),
    }));
}

interface StateQuestion extends GeoQuestion {
  state: string;
}

export function stateRound({ title, pool }: StateSet, random: Random = Math.random) {
  const capitals = [...new Set(pool.map(({ capital }) => capital))];
  return shuffle(pool, random)
    .slice(0, ROUND)
    .map(({ name, capital }): StateQuestion => {
      const others = shuffle(capitals, random).filter((other) => other !== capital);
      const options = shuffle([capital, ...others.slice(0, 3)], random);
      return {
        topic: title,
        answer: capital,
        state: name,
        options: options.map((option) => ({ key: option, label: option })),
      };
    });
}
