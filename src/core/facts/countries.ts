import { CONTINENTS, COUNTRY_TABLE, type Country } from "./countryTable.ts";

export const CONTINENT_NAMES = [...CONTINENTS, "Antarctica"] as const;

type ContinentName = (typeof CONTINENT_NAMES)[number];

/** Asked about here alone. */
const TONGA: Country = { name: "Tonga", flag: "🇹🇴", capital: "Nukuʻalofa", continent: "Oceania" };

const BY_NAME = new Map([...COUNTRY_TABLE, TONGA].map((country) => [country.name, country]));

/** What is true of a country of the list. */
export const factsOf = (name: string): Country => BY_NAME.get(name)!;

export interface FlagCountry {
  country: string;
  flag: string;
  capital: string;
  /** 1 for the best-known countries, up to 3. */
  fame: number;
}

/** Flags that children can tell apart, the best-known countries first. */
// biome-ignore format: a table reads best with one row a line
const BY_FAME = [
  [
    "Australia", "Brazil", "Canada", "China", "France", "Germany",
    "India", "Ireland", "Italy", "Japan", "United Kingdom", "United States",
  ],
  [
    "Argentina", "Denmark", "Greece", "Jamaica", "Morocco", "Netherlands",
    "New Zealand", "Nigeria", "Norway", "Poland", "Sweden", "Turkey",
  ],
  ["Bangladesh", "Colombia", "Cuba", "Finland", "Ghana", "Peru", "Thailand", "Vietnam"],
];

export const FLAG_COUNTRIES: readonly FlagCountry[] = BY_FAME.flatMap((countries, i) =>
  countries.map((country) => {
    const { flag, capital } = factsOf(country);
    return { country, flag, capital, fame: i + 1 };
  }),
);

export interface ContinentCountry {
  country: string;
  continent: ContinentName;
  flag: string;
  hard?: true;
}

/**
 * Countries that lie on one continent only: no Turkey, and no France with its overseas parts. Nor
 * one that names its continent, as South Africa does.
 */
// biome-ignore format: a table reads best with one row a line
const ON_ONE_CONTINENT = {
  ordinary: [
    "Germany", "Ireland", "Italy", "Poland", "United Kingdom",
    "China", "India", "Japan",
    "Ghana", "Morocco", "Nigeria", "Tanzania",
    "Argentina", "Brazil", "Peru",
    "Canada", "Cuba", "Jamaica",
    "Australia", "New Zealand",
  ],
  hard: [
    "Finland", "Sweden",
    "Bangladesh", "Thailand", "Vietnam",
    "Botswana", "Senegal",
    "Colombia", "Guyana",
    "Tonga",
  ],
};

const continentOf = (country: string): ContinentCountry => {
  const { flag, continent } = factsOf(country);
  return { country, continent: continent!, flag };
};

export const CONTINENT_COUNTRIES: readonly ContinentCountry[] = [
  ...ON_ONE_CONTINENT.ordinary.map(continentOf),
  ...ON_ONE_CONTINENT.hard.map((country) => ({ ...continentOf(country), hard: true as const })),
];
