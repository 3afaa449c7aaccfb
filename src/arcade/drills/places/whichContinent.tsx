import {
  CONTINENT_COUNTRIES,
  CONTINENT_NAMES,
  type ContinentCountry,
} from "../../../core/facts/countries.ts";
import { Flag } from "../../../core/facts/Flag.tsx";
import { shuffle } from "../../../core/random.ts";
import type { Asking, PictureProps, Question, QuestionDrill, Setting } from "../types.ts";

type Deck = readonly ContinentCountry[];

interface ContinentQuestion extends Question {
  country: string;
}

const ROUNDS = 10;

/** The countries of a game: none comes twice. */
export function continentDeck({ tier, random }: Setting): Deck {
  const pool = CONTINENT_COUNTRIES.filter(({ hard }) => tier >= 4 || !hard);
  return shuffle(pool, random).slice(0, ROUNDS);
}

function continentQuestion({ round, game }: Asking<Deck>): ContinentQuestion {
  const { country, continent } = game[round]!;
  return {
    country,
    answer: { by: "choosing", right: continent, from: CONTINENT_NAMES, optionLook: "markedOnly" },
  };
}

function Country({ question: { country } }: PictureProps<ContinentQuestion>) {
  return (
    <div style={{ display: "grid", justifyItems: "center", gap: 8, marginBottom: 14 }}>
      which continent?
      <Flag country={country} width={108} />
      <strong style={{ fontSize: 22 }}>{country}</strong>
    </div>
  );
}

export const whichContinent: QuestionDrill<ContinentQuestion, Deck> = {
  length: { rounds: ROUNDS, base: 7 },
  delay: 850,
  tones: { wrong: [200, 130] },
  ruleSentence:
    "Which continent is each country in? {rounds} rounds — get {target} right to level up!",
  scoreStyle: "small",
  deal: continentDeck,
  ask: continentQuestion,
  Above: Country,
};
