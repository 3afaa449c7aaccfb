import { shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, pairUp, type Rule } from "../forms.ts";

const OPPOSITES: Rule = {
  ruleId: "antonyms",
  rule: "An antonym is a word that means the opposite of another word.",
  concept: "Opposites are about the same thing, such as heat, but they stand at its two ends.",
};

/** A word, its opposite, a word that means nearly the same, and one that only goes with it. */
const OPPOSITE_WORDS: Bank<readonly [string, string, string, string]> = [
  [
    ["hot", "cold", "warm", "sun"],
    ["big", "small", "huge", "elephant"],
    ["happy", "sad", "glad", "smile"],
    ["fast", "slow", "quick", "run"],
    ["wet", "dry", "damp", "rain"],
    ["up", "down", "above", "stairs"],
    ["open", "shut", "wide", "door"],
    ["day", "night", "morning", "clock"],
    ["full", "empty", "packed", "cup"],
    ["old", "new", "ancient", "grandpa"],
    ["loud", "quiet", "noisy", "drum"],
    ["long", "short", "tall", "snake"],
  ],
  [
    ["begin", "end", "start", "race"],
    ["clean", "dirty", "washed", "soap"],
    ["rough", "smooth", "bumpy", "bark"],
    ["brave", "scared", "bold", "knight"],
    ["noisy", "silent", "loud", "crowd"],
    ["wide", "narrow", "broad", "river"],
    ["sweet", "sour", "sugary", "honey"],
    ["strong", "weak", "powerful", "muscle"],
    ["arrive", "leave", "come", "station"],
    ["kind", "mean", "gentle", "friend"],
    ["asleep", "awake", "dozing", "bed"],
    ["remember", "forget", "know", "brain"],
  ],
  [
    ["heavy", "light", "solid", "stone"],
    ["thick", "thin", "fat", "book"],
    ["near", "far", "close", "map"],
    ["early", "late", "soon", "clock"],
    ["laugh", "cry", "giggle", "joke"],
    ["push", "pull", "shove", "swing"],
    ["lose", "find", "drop", "key"],
    ["sink", "float", "drown", "boat"],
    ["whisper", "shout", "murmur", "secret"],
    ["tidy", "messy", "neat", "room"],
    ["shallow", "deep", "low", "paddle"],
    ["always", "never", "often", "day"],
  ],
];

export function opposites(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(OPPOSITE_WORDS[level], random);
  const [word, opposite, same, related] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: `When would you say “${word}”? What would you say if it were the other way round?`,
    ...taught({
      ...OPPOSITES,
      steps: [
        { say: `Think of a moment when you would say “${word}”.` },
        { say: "Now turn it round completely.", value: opposite },
      ],
      visual: { kind: "cycle", params: { stages: [word, opposite] } },
    }),
  };
  if (random() < 0.7) {
    return choice(
      `What is the opposite of “${word}”?`,
      opposite,
      [
        [same, `“${same}” is close in meaning to “${word}”. Look for the other end.`],
        [related, `“${related}” makes you think of “${word}”, but it is not its opposite.`],
      ],
      random,
      extras,
    );
  }
  return pairUp(
    "Match each word to its opposite.",
    rows.slice(0, 4).map(([left, right]) => [left, right]),
    random,
    { ...extras, hint: "Start with the pair you are sure about." },
  );
}
