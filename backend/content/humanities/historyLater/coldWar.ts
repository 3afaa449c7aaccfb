import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import {
  askFact,
  type DatedEvent,
  type Fact,
  IN_ORDER,
  type Lesson,
  orderEvents,
  type Reasoned,
  sortInto,
  timelineOf,
  WORD_MEANINGS,
} from "../facts.ts";

const SIDES = {
  "with the USA (NATO)": [
    ["the United Kingdom", "It was a founder of NATO in 1949."],
    ["West Germany", "It joined NATO in 1955."],
    ["Canada", "It was a founder of NATO in 1949."],
    ["Italy", "It was a founder of NATO in 1949."],
  ],
  "with the USSR (Warsaw Pact)": [
    ["Poland", "The Warsaw Pact is named after its capital."],
    ["East Germany", "It joined the Warsaw Pact."],
    ["Hungary", "Soviet tanks put down its uprising in 1956."],
    ["Czechoslovakia", "Warsaw Pact troops ended the Prague Spring in 1968."],
    ["Bulgaria", "It was a founder of the Warsaw Pact in 1955."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const NOT_ALIGNED: readonly Reasoned[] = [
  ["India", "Nehru was one of the founders of the Non-Aligned Movement."],
  ["Egypt", "Nasser was one of the founders of the Non-Aligned Movement."],
  ["Yugoslavia", "The Non-Aligned Movement first met there, in Belgrade, in 1961."],
  ["Indonesia", "Countries of Asia and Africa met there, in Bandung, in 1955."],
];

const COLD_WAR_WORDS: readonly Fact[] = [
  [
    "containment",
    "stopping communism from spreading",
    "Containment was the US aim of stopping communism from spreading.",
  ],
  [
    "Iron Curtain",
    "the border between communist East and West",
    "The Iron Curtain divided Europe into East and West.",
  ],
  ["détente", "a time with less tension", "Détente was a time with less tension, in the 1970s."],
  [
    "arms race",
    "each side trying to have more weapons",
    "In the arms race each side tried to have more weapons.",
  ],
  [
    "proxy war",
    "a war in which the superpowers back opposite sides",
    "In a proxy war the superpowers back opposite sides instead of fighting each other.",
  ],
  ["glasnost", "Gorbachev's policy of openness", "Glasnost was Gorbachev's policy of openness."],
  [
    "perestroika",
    "Gorbachev's rebuilding of the economy",
    "Perestroika was Gorbachev's rebuilding of the economy.",
  ],
  [
    "superpower",
    "a state far stronger than most others",
    "The USA and the USSR were superpowers, far stronger than most others.",
  ],
  [
    "satellite state",
    "a country controlled by a stronger neighbour",
    "A satellite state is controlled by a stronger neighbour.",
  ],
  [
    "deterrence",
    "keeping an enemy from attacking by the threat to strike back",
    "Deterrence keeps an enemy from attacking by the threat to strike back.",
  ],
  [
    "airlift",
    "supplying a city by plane",
    "In the Berlin Airlift planes brought food and coal to West Berlin.",
  ],
  [
    "defector",
    "a person who leaves one side for the other",
    "A defector leaves one side for the other.",
  ],
];

const COLD_WAR_EVENTS: readonly DatedEvent[] = [
  [1945, "The Allies meet at Yalta"],
  [1948, "The Berlin Blockade begins"],
  [1949, "NATO is founded"],
  [1955, "The Warsaw Pact is signed"],
  [1961, "The Berlin Wall is built"],
  [1962, "The Cuban Missile Crisis"],
  [1968, "Troops end the Prague Spring"],
  [1985, "Gorbachev becomes Soviet leader"],
  [1989, "The Berlin Wall is opened"],
  [1991, "The Soviet Union ends"],
];

const COLD_WAR_LESSON: Lesson = {
  hint: "Tension rose until 1962, eased in the 1970s and ended after 1985.",
  method: "Ask how each step changed the tension between the two sides.",
  rule: "Tension rises when one side's safety looks like a threat to the other.",
  ruleId: "safety-looks-like-threat",
  concept:
    "Both superpowers said that they were only defending themselves. Each new weapon or alliance made the other side answer.",
  visual: timelineOf(
    [1948, 1955, 1962, 1989, 1991].flatMap((year) => COLD_WAR_EVENTS.filter(([y]) => y === year)),
  ),
  exam: {
    archetype: "Write an account of a crisis",
    trap: "Listing events without saying how each one raised or lowered the tension.",
    check: "Does every event begin with a link to the one before?",
    marks: 8,
    commandWord: "Write an account",
    earns: ["events in order", "how one event led to the next"],
  },
};

export function coldWar(level: Level, random: Random, { region } = HOMES.uk): MadeQuestion {
  if (level === 0)
    return sortInto(
      "On which side were these countries?",
      region === "in" ? { ...SIDES, "with neither (Non-Aligned)": NOT_ALIGNED } : SIDES,
      5,
      {
        ...COLD_WAR_LESSON,
        hint: "Picture a map of Europe with the Iron Curtain through Germany. Who lay east of it?",
        method: "Ask who lay east of the Iron Curtain.",
      },
      random,
    );
  if (level === 1) {
    return askFact(
      COLD_WAR_WORDS,
      0,
      (means) => `Which term from the Cold War means “${means}”?`,
      { ...COLD_WAR_LESSON, ...WORD_MEANINGS },
      random,
    );
  }
  return orderEvents(
    "Put these events of the Cold War in order.",
    COLD_WAR_EVENTS,
    5,
    { ...COLD_WAR_LESSON, ...IN_ORDER },
    random,
  );
}
