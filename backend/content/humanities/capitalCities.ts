import { shuffled } from "../../../src/core/random.ts";
import type { RegionId } from "../../../src/core/region.ts";
import { choice, taught } from "../make.ts";
import { HOMES } from "../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";
import { askFact, type Fact, type Lesson } from "./facts.ts";

/** The countries around a child's own. */
const NEIGHBOURS: Record<RegionId, string> = {
  uk: `France = Paris, Spain = Madrid, Italy = Rome, Germany = Berlin, Greece = Athens,
    Portugal = Lisbon, Poland = Warsaw, Ireland = Dublin, Sweden = Stockholm, Norway = Oslo,
    Denmark = Copenhagen, Austria = Vienna, Belgium = Brussels, Finland = Helsinki,
    Hungary = Budapest, Czechia = Prague`,
  us: `Canada = Ottawa, Cuba = Havana, Jamaica = Kingston, the Bahamas = Nassau,
    Costa Rica = San José, Colombia = Bogotá, Venezuela = Caracas, Peru = Lima, Ecuador = Quito,
    Chile = Santiago, Argentina = Buenos Aires, Brazil = Brasília, France = Paris, Japan = Tokyo,
    Italy = Rome, Egypt = Cairo`,
  in: `Nepal = Kathmandu, Bhutan = Thimphu, Bangladesh = Dhaka, Pakistan = Islamabad,
    Afghanistan = Kabul, the Maldives = Malé, Myanmar = Naypyidaw, China = Beijing,
    Thailand = Bangkok, Vietnam = Hanoi, Japan = Tokyo, Iran = Tehran, Saudi Arabia = Riyadh,
    France = Paris, Russia = Moscow, Egypt = Cairo`,
};

function capitalsOf(region: RegionId): Fact[] {
  return NEIGHBOURS[region].split(",").map((pair) => {
    const [country = "", capital = ""] = pair.trim().split(" = ");
    return [country, capital, `${capital} is the capital of ${country}.`];
  });
}

/** The largest city is the answer that most people give. */
const NOT_THE_LARGEST = [
  ["Australia", "Canberra", "Sydney", "Melbourne"],
  ["Canada", "Ottawa", "Toronto", "Vancouver"],
  ["Brazil", "Brasília", "São Paulo", "Rio de Janeiro"],
  ["Turkey", "Ankara", "Istanbul", "Izmir"],
  ["India", "New Delhi", "Mumbai", "Kolkata"],
  ["the USA", "Washington, D.C.", "New York", "Los Angeles"],
  ["Morocco", "Rabat", "Casablanca", "Marrakesh"],
  ["New Zealand", "Wellington", "Auckland", "Christchurch"],
  ["Switzerland", "Bern", "Zurich", "Geneva"],
  ["China", "Beijing", "Shanghai", "Guangzhou"],
  ["Pakistan", "Islamabad", "Karachi", "Lahore"],
  ["Nigeria", "Abuja", "Lagos", "Kano"],
  ["Vietnam", "Hanoi", "Ho Chi Minh City", "Da Nang"],
  ["Kazakhstan", "Astana", "Almaty", "Shymkent"],
] as const;

const CAPITAL_LESSON: Omit<Lesson, "visual"> = {
  hint: "A capital is where the government works. It need not be the largest city.",
  method: "Ask where the government of the country works.",
  rule: "The capital is the city of the government, not always the largest city.",
  ruleId: "city-of-the-government",
  concept:
    "Some countries chose a smaller city on purpose, so that two great cities would not quarrel about it.",
};

const WORLD = {
  places: ["Washington", "Paris", "Cairo", "New Delhi", "Tokyo"],
  land: "world",
  xs: [26, 48, 56, 69, 86],
  ys: [75, 81, 70, 69, 73],
};
const EUROPE = {
  places: ["London", "Paris", "Madrid", "Rome", "Berlin"],
  land: "europe",
  xs: [28, 34, 20, 58, 60],
  ys: [61, 51, 20, 26, 65],
};

export function capitalCities(level: Level, random: Random, { region } = HOMES.uk): MadeQuestion {
  const map = { ...(region === "uk" ? EUROPE : WORLD), compass: true, title: "Some capitals" };
  const lesson: Lesson = { ...CAPITAL_LESSON, visual: { kind: "map", params: map } };
  if (level < 2) {
    const ask = (given: string) =>
      level === 0
        ? `What is the capital of ${given}?`
        : `${given} is the capital of which country?`;
    return askFact(capitalsOf(region), level === 0 ? 1 : 0, ask, lesson, random);
  }
  const [[country, capital, largest, other], [, elsewhere, ,]] = shuffled(
    NOT_THE_LARGEST,
    random,
  ) as [(typeof NOT_THE_LARGEST)[number], (typeof NOT_THE_LARGEST)[number]];
  const { hint, method, ...teach } = lesson;
  return choice(
    `What is the capital of ${country}?`,
    capital,
    [
      [largest, `${largest} is a larger city, but the government works in ${capital}.`],
      [other, `${other} is a well-known city there, but not the capital.`],
      [elsewhere, `${elsewhere} is the capital of another country.`],
    ],
    random,
    {
      hint,
      ...taught({
        ...teach,
        steps: [{ say: method }, { say: `${capital} is the capital of ${country}.` }],
      }),
    },
  );
}
