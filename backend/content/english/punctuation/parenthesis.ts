import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, type Rule, sentenceParts } from "../forms.ts";

const PARENTHESIS: Rule = {
  ruleId: "parenthesis",
  rule: "A parenthesis is extra information put into a sentence between two brackets, two dashes or two commas.",
  concept: "The marks come in pairs, like doors: one to go in and one to come out.",
};

/** Sentences with extra information in the middle. */
const WITH_EXTRAS: Bank<readonly [before: string, extra: string, after: string]> = [
  [
    ["Mr Bell", "our new neighbour", "plays the tuba."],
    ["The blue whale", "the largest animal on Earth", "feeds on tiny krill."],
    ["Our cat", "a fluffy grey thing", "sleeps all day."],
    ["Mount Everest", "the highest mountain", "is in Asia."],
    ["My cousin", "a strong swimmer", "won two medals."],
    ["The museum", "closed on Mondays", "has a mummy."],
    ["Ottawa", "the capital of Canada", "is very cold in winter."],
    ["The cake", "a gift from Gran", "was gone by noon."],
  ],
  [
    ["Amelia", "who hates heights", "climbed the tower."],
    ["The old clock", "made in 1820", "still keeps perfect time."],
    ["My best friend", "a girl called Suki", "moved to Paris."],
    ["The concert", "due to start at three", "was called off."],
    ["Tomatoes", "which are really fruits", "grow well in pots."],
    ["The footbridge", "closed since May", "is open again."],
    ["Our dog", "usually so brave", "hid under the bed."],
    ["The soup", "thick and green", "tasted better than it looked."],
  ],
  [
    ["The inventor", "a quiet woman from Cairo", "never became rich."],
    ["The final chapter", "by far the saddest", "made me cry."],
    ["The comet", "last seen in 1986", "will return in 2061."],
    ["Her answer", "to everyone's surprise", "was no."],
    ["Honey bees", "unlike wasps", "die after they sting a person."],
    ["The north tower", "the oldest part of the castle", "is said to be haunted."],
    ["His first painting", "sold for next to nothing", "now hangs in a gallery."],
    ["The volcano", "silent for centuries", "began to smoke."],
  ],
];

const PAIRS_OF_MARKS: Bank<readonly [name: string, open: string, close: string]> = [
  [["brackets", " (", ") "]],
  [
    ["brackets", " (", ") "],
    ["commas", ", ", ", "],
  ],
  [
    ["dashes", " – ", " – "],
    ["commas", ", ", ", "],
    ["brackets", " (", ") "],
  ],
];

export function parenthesis(level: Level, random: Random): MadeQuestion {
  const [before, extra, after] = pick(WITH_EXTRAS[level], random);
  const [name, open, close] = pick(PAIRS_OF_MARKS[level], random);
  const right = `${before}${open}${extra}${close}${after}`;
  const extras: Extras = {
    hint: "Which words could you take out and still have a whole sentence?",
    ...taught({
      ...PARENTHESIS,
      steps: [
        {
          say: "Read the sentence without the extra words. It must still work.",
          expr: `${before} ${after}`,
        },
        { say: `Put one of the ${name} before the extra words and one after them.`, value: right },
      ],
      visual: sentenceParts(right, [[extra, "extra information"]], 0),
    }),
  };
  if (random() < 0.35) {
    const [start, ...rest] = after.replace(/\.$/, "").split(" ");
    return choice(
      `${before} ${extra} ${after}\nWhich words are extra information and belong between ${name}?`,
      extra,
      [
        [
          `${before} ${extra}`,
          `Without these words nothing is left to do the action. Keep “${before}”.`,
        ],
        [`${extra} ${start}`, `The sentence needs “${start}”.`],
        [
          [start, ...rest].join(" "),
          "Without these words the sentence stops before it says anything.",
        ],
      ],
      random,
      extras,
    );
  }
  const [firstOfAfter, ...restOfAfter] = after.split(" ");
  return choice(
    `Which sentence uses ${name} correctly?`,
    right,
    [
      [
        `${before}${open}${extra} ${after}`,
        "These marks come in pairs, and the second one is missing.",
      ],
      [
        `${before} ${extra}${close}${after}`,
        "These marks come in pairs, and the first one is missing.",
      ],
      [
        `${before}${open}${extra} ${firstOfAfter}${close}${restOfAfter.join(" ")}`,
        `Take the extra words out: “${before} ${restOfAfter.join(" ")}” is no longer a sentence.`,
      ],
    ],
    random,
    extras,
  );
}
