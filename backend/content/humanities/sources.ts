import type { RegionId } from "../../../src/core/region.ts";
import { HOMES } from "../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../types.ts";
import { askFact, type Fact, type Lesson, type Reasoned, sortInto } from "./facts.ts";

/** A time that people at home remember, and what it has left behind. */
interface Study {
  of: string;
  primary: readonly Reasoned[];
  secondary: readonly Reasoned[];
  /** A source, what it is best for, and why. */
  useful: readonly Fact[];
}

const LETTER_OF_A_SOLDIER: Fact = [
  "a letter from a soldier in 1944",
  "what a soldier wanted his family to know",
  "A letter shows what its writer chose to tell.",
];

const STUDIES: Record<RegionId, Study> = {
  uk: {
    of: "the Second World War",
    primary: [
      ["a letter that a child wrote to a soldier in 1940", "It was written at the time."],
      ["a ration book from 1942", "A family used it in the war."],
      ["a photograph of a bombed street, taken in 1941", "It was taken at the time."],
      ["a diary kept while the city was bombed", "The writer was there."],
      ["a poster that the government printed in 1939", "It was made for people of that time."],
    ],
    secondary: [
      ["a school book about the war, printed in 2015", "Its writer used older sources."],
      ["a film about the bombing, made in 2010", "Actors play what happened long before."],
      ["a museum website about rationing", "It was written long after the war."],
      ["a novel set in the war, written in 1973", "The story was made up later."],
      ["a model of a shelter, built by pupils last year", "It shows what the pupils found out."],
    ],
    useful: [
      [
        "a diary that a child kept in 1940",
        "how it felt to sleep in an air-raid shelter",
        "A diary tells about feelings.",
      ],
      [
        "a ration book from 1942",
        "how much sugar a person could buy in a week",
        "A ration book shows amounts of food.",
      ],
      [
        "a map that the fire service drew in 1941",
        "which streets of a town were bombed",
        "A map shows where something happened.",
      ],
      [
        "a government poster from 1940",
        "what the government wanted people to do",
        "A poster shows what its maker wanted people to think or do.",
      ],
      [
        "a school register from 1939",
        "how many children left a school that autumn",
        "A register lists the pupils of a school.",
      ],
      [
        "a leaflet with recipes from 1943",
        "what families could cook when food was short",
        "Recipes show what people had to cook with.",
      ],
      [
        "a film that cinemas showed in 1944",
        "which pictures of the war people saw at the time",
        "An old film shows what people saw then.",
      ],
      [
        "a photograph of a class in 1941",
        "what children wore to school in the war",
        "A photograph shows how things looked.",
      ],
      [
        "a railway timetable from 1939",
        "how long a journey to the coast took",
        "A timetable gives the hours of the trains.",
      ],
      LETTER_OF_A_SOLDIER,
    ],
  },
  us: {
    of: "the Second World War",
    primary: [
      ["a letter that a soldier wrote home in 1944", "It was written at the time."],
      ["a ration book from 1943", "A family used it in the war."],
      ["a photograph of Pearl Harbor, taken in 1941", "It was taken at the time."],
      ["a diary kept in a camp for Japanese Americans", "The writer was there."],
      ["a poster that the government printed in 1942", "It was made for people of that time."],
    ],
    secondary: [
      ["a school book about the war, printed in 2015", "Its writer used older sources."],
      ["a movie about Pearl Harbor, made in 2001", "Actors play what happened long before."],
      ["a museum website about rationing", "It was written long after the war."],
      ["a novel set in the war, written in 1973", "The story was made up later."],
      ["a model of a ship, built by students last year", "It shows what the students found out."],
    ],
    useful: [
      LETTER_OF_A_SOLDIER,
      [
        "a diary that a girl kept in 1942",
        "how it felt when a father went to war",
        "A diary tells about feelings.",
      ],
      [
        "a ration book from 1943",
        "how much sugar a family could buy in a week",
        "A ration book shows amounts of food.",
      ],
      [
        "a newspaper of December 8, 1941",
        "what people were first told about Pearl Harbor",
        "A newspaper tells what was known on that day.",
      ],
      [
        "a government poster from 1942",
        "what the government wanted people to do",
        "A poster shows what its maker wanted people to think or do.",
      ],
      [
        "a payroll of a shipyard from 1943",
        "how many women worked in a shipyard",
        "A payroll lists everybody who is paid.",
      ],
      [
        "a photograph of a class in 1943",
        "what children wore to school in the war",
        "A photograph shows how things looked.",
      ],
    ],
  },
  in: {
    of: "India's struggle for freedom",
    primary: [
      ["a letter that Gandhi wrote in 1930", "It was written at the time."],
      ["a photograph of the Salt March, taken in 1930", "It was taken at the time."],
      ["a newspaper of 16 August 1947", "It was printed for people of that time."],
      ["a diary kept in a prison cell in 1942", "The writer was there."],
      ["a police report on a protest in 1921", "It was written by people who saw it."],
    ],
    secondary: [
      ["a school book about the Salt March, printed in 2015", "Its writer used older sources."],
      ["a film about Gandhi, made in 1982", "Actors play what happened long before."],
      ["a museum website about the Quit India Movement", "It was written long after."],
      ["a novel set in 1947, written in 1981", "The story was made up later."],
      ["a model of a prison, built by students last year", "It shows what the students found out."],
    ],
    useful: [
      LETTER_OF_A_SOLDIER,
      [
        "a diary kept in prison in 1942",
        "how it felt to be locked up for a protest",
        "A diary tells about feelings.",
      ],
      [
        "a shopkeeper's price list from 1929",
        "how much people paid for salt",
        "A price list shows what things cost.",
      ],
      [
        "a map that was drawn for the marchers in 1930",
        "which villages the Salt March passed",
        "A map shows where something happened.",
      ],
      [
        "a leaflet from 1942",
        "what the leaders asked people to do",
        "A leaflet shows what its maker wanted people to do.",
      ],
      [
        "a police list from 1921",
        "how many people of a town were arrested",
        "A list gives names and numbers.",
      ],
      [
        "a photograph of a march in 1930",
        "what the marchers wore",
        "A photograph shows how things looked.",
      ],
    ],
  },
};

const SOURCE_LESSON: Lesson = {
  hint: "Who made it, and when? Was that person there?",
  method: "Ask when it was made: at the time, or later?",
  rule: "A primary source was made at the time. A secondary source was made later.",
  ruleId: "made-then-or-made-later",
  concept:
    "No source tells everything. A primary source is close to the events but sees only a part. A secondary source can compare many.",
  visual: {
    kind: "timeline",
    params: {
      start: 1930,
      end: 2030,
      years: [1941, 2015],
      events: ["diary: primary", "school book: secondary"],
      bandFrom: 1939,
      bandTo: 1945,
      bandLabel: "that time",
    },
  },
  exam: {
    archetype: "How useful is this source?",
    trap: "Calling a source useless because it shows only one side. One side can be what you need.",
    check: "Have you said who made it, when and why?",
    marks: 4,
    commandWord: "How useful",
    earns: ["what the source shows", "how its maker or its time affects it"],
  },
};

export function sources(level: Level, random: Random, { region } = HOMES.uk): MadeQuestion {
  const { of, primary, secondary, useful } = STUDIES[region];
  if (level === 2) {
    return askFact(
      useful,
      0,
      (aim) => `You want to find out ${aim}. Which source helps you most?`,
      {
        ...SOURCE_LESSON,
        hint: "What exactly do you want to know: a feeling, a number, a place or an aim?",
        method: "Say what kind of thing you want to find out.",
        rule: "A source is useful when it answers your question.",
        ruleId: "useful-for-what",
      },
      random,
    );
  }
  return sortInto(
    `You are studying ${of}. Is each source primary (made at the time) or secondary?`,
    { "primary source": primary, "secondary source": secondary },
    level === 0 ? 3 : 5,
    SOURCE_LESSON,
    random,
  );
}
