import { shuffled } from "../../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, chain, type Extras, pairUp, type Rule, typedWords } from "../forms.ts";

const CONTRACTIONS: Rule = {
  ruleId: "apostrophe-contraction",
  rule: "In a contraction, an apostrophe stands exactly where letters have been left out.",
  concept: "The apostrophe is a tiny gravestone for the missing letters.",
};

/** The long form, the contraction, and how children write it. */
const CONTRACTED: Bank<readonly [long: string, short: string, slips: string]> = [
  [
    ["I am", "I'm", "Im/I'am"],
    ["it is", "it's", "its/its'"],
    ["is not", "isn't", "is'nt/isnt"],
    ["cannot", "can't", "ca'nt/cant"],
    ["did not", "didn't", "did'nt/didnt"],
    ["we are", "we're", "were/wer'e"],
    ["you are", "you're", "your/youre"],
    ["I will", "I'll", "Ill/Il'l"],
    ["she is", "she's", "shes/shes'"],
    ["do not", "don't", "do'nt/dont"],
    ["let us", "let's", "lets/lets'"],
    ["has not", "hasn't", "has'nt/hasnt"],
  ],
  [
    ["they are", "they're", "their/theyre"],
    ["could not", "couldn't", "could'nt/couldnt"],
    ["I have", "I've", "Ive/Iv'e"],
    ["we will", "we'll", "well/wel'l"],
    ["who is", "who's", "whose/whos"],
    ["that is", "that's", "thats/thats'"],
    ["would not", "wouldn't", "would'nt/wouldnt"],
    ["they have", "they've", "theyve/theyv'e"],
    ["he will", "he'll", "hel'l/he'l"],
    ["does not", "doesn't", "does'nt/doesnt"],
    ["where is", "where's", "wheres/wheres'"],
    ["she would", "she'd", "shed/sh'ed"],
  ],
  [
    ["will not", "won't", "willn't/wont"],
    ["should not", "shouldn't", "should'nt/shouldnt"],
    ["should have", "should've", "should of/shouldve"],
    ["could have", "could've", "could of/couldve"],
    ["might have", "might've", "might of/mightve"],
    ["of the clock", "o'clock", "oclock/o,clock/of'clock"],
    ["there is", "there's", "theirs/theres"],
    ["must not", "mustn't", "must'nt/mustnt"],
    ["were not", "weren't", "were'nt/werent"],
    ["who would", "who'd", "whod/wh'od"],
    ["you have", "you've", "youve/youv'e"],
    ["they would", "they'd", "theyd/the'yd"],
  ],
];

function contractionSlip(slip: string, long: string): string {
  if (slip.replace("'", " ") === long)
    return "All the letters are still there. Say it fast: which ones go?";
  if (slip.endsWith(" of")) return "It sounds like “of”, but the word is “have”.";
  if (slip.endsWith("lln't")) return "This one is odd: its letters change before “n't”.";
  return slip.includes("'")
    ? "The apostrophe is in the wrong place. Where were letters left out?"
    : "Letters were left out, so there must be an apostrophe to show where.";
}

export function contractions(level: Level, random: Random): MadeQuestion {
  const items = shuffled(CONTRACTED[level], random);
  const [long, short, slips] = items[0] as (typeof items)[number];
  const extras: Extras = {
    hint: "Say it fast. Which letters disappear?",
    ...taught({
      ...CONTRACTIONS,
      steps: [
        { say: "Say it quickly and hear what is left out.", expr: long },
        { say: "Put the apostrophe in the gap that the letters leave.", value: short },
      ],
      visual: chain([long, short]),
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `Which is the short form of “${long}”?`,
      short,
      [...slips.split("/"), long.replace(" ", "'")].map(
        (slip): Mistake => [slip, contractionSlip(slip, long)],
      ),
      random,
      extras,
    );
  }
  if (form < 0.75) return typedWords(`Write the short form of “${long}”.`, short, extras);
  return pairUp(
    "Match each long form to its short form.",
    items.slice(0, 4).map(([left, right]) => [left, right]),
    random,
    extras,
  );
}
