import { pick } from "../../../../src/core/random.ts";
import { choice, type Mistake, taught, typed } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, pairUp, type Rule, sentenceParts, some } from "../forms.ts";

const PREFIX: Rule = {
  ruleId: "prefix-meaning",
  rule: "A prefix is a group of letters at the start of a word that changes its meaning.",
  concept: "The spelling of the main word stays the same: mis + spell keeps both of its s’s.",
};

const PREFIX_JOBS: Record<string, string> = {
  un: "not, or the opposite",
  dis: "not, or the opposite",
  mis: "wrongly",
  re: "again or back",
  pre: "before",
  in: "not",
  im: "not, before m or p",
  il: "not, before l",
  ir: "not, before r",
  sub: "under",
  super: "over or beyond",
  inter: "between",
  anti: "against",
  auto: "self",
};

/** What the word means, its parts, and prefixes that do not go with it. */
const PREFIXED: Bank<readonly [meaning: string, sum: string, others: string]> = [
  [
    ["not happy", "un + happy", "dis mis im"],
    ["not kind", "un + kind", "dis re"],
    ["to open a lock", "un + lock", "dis mis re"],
    ["not fair", "un + fair", "dis mis im"],
    ["to do again", "re + do", "mis dis un"],
    ["to fill again", "re + fill", "un mis"],
    ["to play again", "re + play", "un im"],
    ["to not like", "dis + like", "re mis"],
    ["to not agree", "dis + agree", "un mis"],
    ["to write again", "re + write", "un dis im"],
    ["to open what is zipped up", "un + zip", "dis mis re"],
    ["to build again", "re + build", "un dis im"],
  ],
  [
    ["to vanish", "dis + appear", "un mis"],
    ["to not obey", "dis + obey", "un mis"],
    ["to spell wrongly", "mis + spell", "dis un"],
    ["to behave badly", "mis + behave", "dis un"],
    ["to understand wrongly", "mis + understand", "dis un"],
    ["to lead someone the wrong way", "mis + lead", "dis un"],
    ["not honest", "dis + honest", "un mis"],
    ["to judge wrongly", "mis + judge", "dis un"],
    ["to visit again", "re + visit", "mis un"],
    ["to come into view again", "re + appear", "un mis"],
    ["not necessary", "un + necessary", "dis in"],
    ["to tell again", "re + tell", "un dis"],
  ],
  [
    ["not possible", "im + possible", "in un"],
    ["not patient", "im + patient", "in un"],
    ["not legal", "il + legal", "in un"],
    ["not regular", "ir + regular", "in un"],
    ["not responsible", "ir + responsible", "in un"],
    ["not correct", "in + correct", "un im"],
    ["not active", "in + active", "un im"],
    ["a boat that travels under water", "sub + marine", "auto inter"],
    ["between nations", "inter + national", "auto mis"],
    ["your own name, written by yourself", "auto + graph", "sub anti"],
    ["working against germs in a cut", "anti + septic", "auto sub"],
    ["a hero with powers beyond all others", "super + hero", "sub inter"],
  ],
];

/** Two prefixes for “not” differ only in the words they go with; any other says something else. */
function remarkOn(other: string, prefix: string, root: string): string {
  const isNot = [other, prefix].every((one) => PREFIX_JOBS[one]?.startsWith("not"));
  return isNot
    ? `“${other}-” does not go with “${root}”.`
    : `“${other}-” means: ${PREFIX_JOBS[other]}.`;
}

export function prefixes(level: Level, random: Random): MadeQuestion {
  const [meaning, sum, others] = pick(PREFIXED[level], random);
  const [prefix, root] = sum.split(" + ") as [string, string];
  const whole = prefix + root;
  const extras: Extras = {
    hint: "Which little word part gives the meaning? The main word does not change.",
    ...taught({
      ...PREFIX,
      steps: [
        { say: `Find the prefix for the meaning “${PREFIX_JOBS[prefix]}”.`, value: prefix },
        { say: "Put it in front. Keep every letter of the main word.", expr: sum, value: whole },
      ],
      visual: sentenceParts(whole, [
        [prefix, PREFIX_JOBS[prefix] as string],
        [root, "main word"],
      ]),
    }),
  };
  const form = random();
  if (form < 0.5) {
    return choice(
      `Which word means “${meaning}”?`,
      whole,
      others
        .split(" ")
        .map(
          (other): Mistake => [
            other + root,
            `${remarkOn(other, prefix, root)} You need “${prefix}-”: ${PREFIX_JOBS[prefix]}.`,
          ],
        ),
      random,
      extras,
    );
  }
  if (form < 0.75) {
    return typed(
      `Add a prefix to “${root}” to make a word that means “${meaning}”.`,
      whole,
      extras,
    );
  }
  return pairUp(
    "Match each word to its meaning.",
    some(PREFIXED[level], 4, random).map(([about, parts]) => [parts.replace(" + ", ""), about]),
    random,
    extras,
  );
}
