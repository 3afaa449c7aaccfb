import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, type Rule, sentenceParts } from "../forms.ts";

const RELATIVE: Rule = {
  ruleId: "relative-clauses",
  rule: "A relative clause is a part of a sentence that tells more about a noun. It starts with who, which, that, whose, where or when.",
  concept: "It works like a long adjective that comes after the noun.",
};

/** A noun, its relative pronoun, the rest of the clause, the rest of the sentence, wrong words. */
const RELATIVE_CLAUSES: Bank<
  readonly [noun: string, link: string, clause: string, rest: string, wrong: string]
> = [
  [
    ["The girl", "who", "lives next door", "plays the drums", "which where"],
    ["The sign", "that", "stands by the pool", "says “No running”", "who where"],
    ["The park", "where", "we play football", "is closed today", "which who"],
    ["The man", "who", "drives the school bus", "tells good jokes", "which where"],
    ["The tree", "that", "fell down last night", "was very old", "who where"],
    ["The beach", "where", "we found the shells", "is near my house", "which who"],
    ["The boy", "who", "won the race", "is my cousin", "which where"],
    ["The bike", "that", "I got for my birthday", "is red", "who where"],
  ],
  [
    ["The author", "who", "wrote this story", "grew up in Peru", "which whose"],
    ["The boy", "whose", "shoe was missing", "hopped home", "who which"],
    ["The cave", "where", "the bats sleep", "is deep and dark", "which who"],
    ["The day", "when", "we moved house", "was the hottest of the year", "which where"],
    ["The house", "that", "stands on the hill", "has nine chimneys", "where who"],
    ["The singer", "whose", "voice you can hear", "is only twelve", "who which"],
    ["The year", "when", "I was born", "had a very snowy winter", "which where"],
    ["The clock", "that", "hangs in the hall", "has stopped", "where whose"],
  ],
  [
    ["My uncle,", "who", "is afraid of heights,", "climbed the tower", "which that"],
    ["The castle,", "which", "was built in 1350,", "has secret tunnels", "that where"],
    ["Dr Shah,", "whose", "dog is famous,", "lives in Bath", "who which"],
    ["Lake Morra,", "where", "the swans nest,", "freezes every winter", "which that"],
    ["Our teacher,", "who", "speaks four languages,", "is learning a fifth", "which that"],
    ["The comet,", "which", "returns every 76 years,", "was bright last night", "that who"],
    ["My sister,", "whose", "room is next to mine,", "snores loudly", "who which"],
    ["The old mill,", "where", "my gran worked,", "is a museum now", "which that"],
  ],
];

const RELATIVE_JOBS: Record<string, string> = {
  who: "stands for a person and is followed by what that person does",
  which: "stands for a thing or an animal",
  where: "stands for a place in which something happens",
  whose: "shows that something belongs to the noun",
  when: "stands for a time",
  that: "stands for a person or a thing, but never between commas",
};

export function relativeClauses(level: Level, random: Random): MadeQuestion {
  const [noun, link, clause, rest, wrong] = pick(RELATIVE_CLAUSES[level], random);
  const sentence = `${noun} ${link} ${clause} ${rest}.`;
  const whole = `${link} ${clause.replace(/,$/, "")}`;
  const plainNoun = noun.replace(/,$/, "");
  const extras: Extras = {
    hint: "Find the noun first. Is it a person, a thing, a place or a time? Or does it own something?",
    ...taught({
      ...RELATIVE,
      steps: [
        { say: "Find the noun that the clause tells you more about.", value: plainNoun },
        { say: `“${link}” ${RELATIVE_JOBS[link]}.`, value: whole },
        {
          say: "Check: without the clause the sentence still works.",
          expr: `${plainNoun} ${rest}.`,
        },
      ],
      visual: sentenceParts(sentence, [
        [plainNoun, "noun"],
        [whole, "relative clause"],
      ]),
      exam: {
        archetype: "Find or complete a relative clause",
        trap: "Leaving out the first word of the clause, or taking the verb of the main clause with it.",
        check: "Cross out your clause. A whole sentence must be left.",
        marks: 1,
        commandWord: "Underline",
        earns: ["The whole clause, from its first word to its last"],
      },
    }),
  };
  if (random() < 0.55) {
    return choice(
      `${noun} ___ ${clause} ${rest}.\nWhich word is missing?`,
      link,
      wrong.split(" ").map((other) => [other, `“${other}” ${RELATIVE_JOBS[other]}.`]),
      random,
      extras,
    );
  }
  return choice(
    `${sentence}\nWhich part is the relative clause?`,
    whole,
    [
      [
        `${plainNoun} ${whole}`,
        `The clause tells more about “${plainNoun}”, but the noun is not part of it.`,
      ],
      [rest, "This belongs to the main clause: it tells what the sentence is mostly about."],
      [clause.replace(/,$/, ""), `Nearly! The clause starts with “${link}”.`],
    ],
    random,
    extras,
  );
}
