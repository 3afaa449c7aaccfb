import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import {
  askFact,
  type DatedEvent,
  type Fact,
  IN_ORDER,
  type Lesson,
  matchFacts,
  orderEvents,
  type Reasoned,
  sortInto,
  timelineOf,
  WORD_MEANINGS,
} from "../facts.ts";
import { WARS_AS_LIVED } from "./warsAsLived.ts";

const WARS = {
  "First World War": [
    ["the murder of Franz Ferdinand in Sarajevo", "It set off the war in 1914."],
    ["years in the trenches of the Western Front", "Neither side could move forward for long."],
    ["the Treaty of Versailles at its end", "It was signed in 1919."],
  ],
  "Second World War": [
    ["the Holocaust", "The Nazis murdered six million Jewish people, and many others."],
    ["the D-Day landings", "Allied soldiers landed in Normandy in 1944."],
    ["atomic bombs on two Japanese cities", "They were dropped in August 1945."],
  ],
} as const satisfies Record<string, readonly Reasoned[]>;

const ROAD_TO_WAR: readonly Fact[] = [
  [
    "militarism",
    "building up large armies and navies",
    "Militarism means building up armies and navies and being ready to use them.",
  ],
  [
    "alliances",
    "promises to fight for each other",
    "Alliances turned a quarrel between two countries into a war between many.",
  ],
  [
    "imperialism",
    "competing for colonies",
    "Imperialism made the great powers compete for land overseas.",
  ],
  [
    "nationalism",
    "believing that one's own nation comes first",
    "Nationalism made people put their own nation above all others.",
  ],
];

const WAR_WORDS: readonly Fact[] = [
  ...ROAD_TO_WAR,
  ["armistice", "an agreement to stop fighting", "An armistice is an agreement to stop fighting."],
  ["conscription", "the duty to join the army", "Conscription is the duty to join the army."],
  [
    "appeasement",
    "giving in to demands in the hope of peace",
    "Appeasement means giving in to demands in the hope of peace.",
  ],
  [
    "propaganda",
    "one-sided messages to win people over",
    "Propaganda tells only one side, to win people over.",
  ],
  [
    "rationing",
    "a fixed share of food for everybody",
    "With rationing everybody got a fixed share of food.",
  ],
  [
    "reparations",
    "money that the losers had to pay",
    "Reparations are what the losers of a war have to pay.",
  ],
];

const WAR_EVENTS: readonly DatedEvent[] = [
  [1919, "The Treaty of Versailles is signed"],
  [1933, "Hitler becomes chancellor of Germany"],
  [1939, "Germany invades Poland"],
  [1944, "Allied soldiers land in Normandy"],
  [1945, "The Second World War ends"],
];

const WAR_LESSON: Omit<Lesson, "visual"> = {
  hint: "The First World War was fought from 1914 to 1918, the Second World War from 1939 to 1945.",
  method: "Place each event on the line between 1914 and 1945.",
  rule: "Tell the spark from the causes: a spark sets off what has been building up.",
  ruleId: "spark-and-causes",
  concept:
    "Wars do not begin on one day. Fears, promises and ambitions build up for years before one event sets them off.",
};

export function worldWars(level: Level, random: Random, { region } = HOMES.uk): MadeQuestion {
  const { first, second, words, events: own } = WARS_AS_LIVED[region];
  const events = [...WAR_EVENTS, ...own].sort(([a], [b]) => a - b);
  const lesson: Lesson = { ...WAR_LESSON, visual: timelineOf(events) };
  if (level === 0) {
    const wars = {
      "First World War": [...WARS["First World War"], ...first],
      "Second World War": [...WARS["Second World War"], ...second],
    };
    return sortInto("Which war does each belong to?", wars, 5, lesson, random);
  }
  if (level === 1) {
    return random() < 0.5
      ? askFact(
          [...WAR_WORDS, ...words],
          0,
          (means) => `Which word from the time of the world wars means “${means}”?`,
          { ...lesson, ...WORD_MEANINGS },
          random,
        )
      : matchFacts(
          "Match these causes of the First World War with their meanings.",
          ROAD_TO_WAR,
          4,
          { ...lesson, ...WORD_MEANINGS },
          random,
        );
  }
  return orderEvents("Put these events in order.", events, 5, { ...lesson, ...IN_ORDER }, random);
}
