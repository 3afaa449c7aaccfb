import { shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, pairUp, type Rule, tickAll } from "../forms.ts";

const ROOTS: Rule = {
  ruleId: "word-roots",
  rule: "A root is a part of a word, often from Latin or Greek, that carries its main meaning.",
  concept: "One root lives in many words, so it helps you to guess words you have never seen.",
};

/** A root, its meaning, and words that are built on it. */
const WORD_ROOTS: Bank<readonly [root: string, meaning: string, words: string]> = [
  [
    ["tele", "far", "telephone telescope television"],
    ["aqua", "water", "aquarium aquatic aquamarine"],
    ["port", "carry", "transport portable export"],
    ["micro", "very small", "microchip microscope microsecond"],
    ["bi", "two", "bicycle biplane bilingual"],
    ["tri", "three", "triangle tricycle triathlon"],
    ["vis", "see", "visible vision invisible"],
    ["aud", "hear", "audience audio audible"],
    ["auto", "self", "autograph automatic autobiography"],
    ["photo", "light", "photograph photocopy photosynthesis"],
  ],
  [
    ["struct", "build", "construct structure instructor"],
    ["rupt", "break", "interrupt erupt rupture"],
    ["dict", "say", "predict dictate contradict"],
    ["spect", "look", "inspect spectator spectacles"],
    ["scribe", "write", "describe inscribe subscribe"],
    ["therm", "heat", "thermometer thermal thermostat"],
    ["hydr", "water", "hydrate hydrant dehydrated"],
    ["ped", "foot", "pedal pedestrian centipede"],
    ["manu", "hand", "manual manuscript manufacture"],
    ["geo", "earth", "geography geology geologist"],
  ],
  [
    ["bene", "good", "benefit benevolent benefactor"],
    ["mal", "bad", "malfunction malice malnourished"],
    ["chron", "time", "chronological synchronise chronicle"],
    ["cred", "believe", "credible incredible discredit"],
    ["magn", "great", "magnify magnificent magnitude"],
    ["path", "feeling", "sympathy empathy sympathetic"],
    ["voc", "voice or call", "vocal vocation advocate"],
    ["terr", "land", "territory terrain terrestrial"],
    ["mort", "death", "mortal immortal mortality"],
    ["flex", "bend", "flexible reflex inflexible"],
  ],
];

export function wordRoots(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(WORD_ROOTS[level], random);
  const [chosen, ...others] = rows as [(typeof rows)[number], ...typeof rows];
  const [root, meaning, list] = chosen;
  const words = list.split(" ");
  const extras: Extras = {
    hint: "Think of one word you know with this part in it. What does it have to do with the others?",
    ...taught({
      ...ROOTS,
      steps: [
        { say: `Find the part that these words share: ${words.join(", ")}.`, value: root },
        { say: "Ask what all these words have in common.", value: meaning },
      ],
      visual: {
        kind: "text-parts",
        params: { text: words[0], spans: [root], roles: [meaning] },
        highlight: 0,
      },
    }),
  };
  const form = random();
  if (form < 0.5) {
    return choice(
      `${words.join(", ")}\nWhat does “${root}” mean in these words?`,
      meaning,
      others
        .slice(0, 3)
        .map(([otherRoot, other, otherWords]) => [
          other,
          `That is “${otherRoot}”, as in “${otherWords.split(" ")[0]}”.`,
        ]),
      random,
      extras,
    );
  }
  if (form < 0.75) {
    return tickAll(
      `Choose the two words with a part that means “${meaning}”.`,
      words.slice(0, 2),
      others.slice(0, 2).map(([, , otherWords]) => otherWords.split(" ")[0] as string),
      random,
      { ...extras, hint: "Which words share a part that you know?" },
    );
  }
  return pairUp(
    "Match each root to its meaning.",
    rows.slice(0, 4).map(([left, right]) => [left, right]),
    random,
    extras,
  );
}
