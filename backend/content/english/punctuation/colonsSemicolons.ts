import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import {
  type Bank,
  type Extras,
  type Rule,
  sentenceParts,
  some,
  someWith,
  sortInto,
} from "../forms.ts";

const COLONS: Rule = {
  ruleId: "colon-semicolon",
  rule: "A colon introduces a list or an explanation. A semi-colon joins two sentences that belong together.",
  concept: "A colon says “here it comes”; a semi-colon says “and this goes with it”.",
};

const JOINING_MARKS = {
  ":": "A colon comes after a whole sentence and introduces a list or an explanation.",
  ";": "A semi-colon joins two whole sentences that belong together.",
  ",": "A comma is too weak to join two whole sentences or to announce what follows.",
} as const;

const JOINED_BY_MARKS: Bank<readonly [first: string, mark: ":" | ";", second: string]> = [
  [
    ["You will need three things", ":", "a pen, some glue and an old sock."],
    ["There are four seasons", ":", "spring, summer, autumn and winter."],
    ["Only one thing was missing", ":", "the key."],
    ["I have two hobbies", ":", "chess and climbing."],
    ["She packed the essentials", ":", "a map, water and chocolate."],
    ["My sister loves cats", ";", "my brother prefers dogs."],
    ["The sun set", ";", "the stars came out."],
    ["Some people like tea", ";", "others drink coffee."],
    ["Monday was sunny", ";", "Tuesday was wet."],
    ["The front door was locked", ";", "the back door was open."],
  ],
  [
    ["He had one great fear", ":", "spiders."],
    ["The reason was simple", ":", "nobody had told him."],
    ["Three teams reached the final", ":", "Rome, Cairo and Lima."],
    ["At last she saw what it was", ":", "a baby owl."],
    ["I know why the plant died", ":", "it had no water."],
    ["The old road is slow", ";", "the new one is dangerous."],
    ["He writes the words", ";", "she writes the music."],
    ["The film was long", ";", "the book was even longer."],
    ["Ben plays the drums", ";", "Asha plays the harp."],
    ["The days grow shorter", ";", "the nights grow colder."],
  ],
  [
    ["The message was clear", ":", "they were not welcome."],
    ["The house had everything he wanted", ":", "silence, space and a view of the sea."],
    ["She made her decision", ":", "she would go alone."],
    ["There was only one explanation", ":", "the map was upside down."],
    ["The walls are thick", ";", "the windows are small."],
    ["To ask is easy", ";", "to wait is hard."],
    ["The experiment failed twice", ";", "however, the third attempt worked."],
    ["Some inherit talent", ";", "most of us have to work for it."],
    ["The tide had turned", ";", "therefore, the boats could not leave."],
    ["Summer brings the crowds", ";", "winter brings the storms."],
  ],
];

export function colonsSemicolons(level: Level, random: Random): MadeQuestion {
  const line = pick(JOINED_BY_MARKS[level], random);
  const [first, mark, second] = line;
  const name = mark === ":" ? "colon" : "semi-colon";
  const extras: Extras = {
    hint: "Does the second part explain or list what the first part promised? Or are they two equal partners?",
    ...taught({
      ...COLONS,
      steps: [
        {
          say: "Check that the first part is a whole sentence.",
          expr: first,
          ruleRef: "whole-sentence",
        },
        {
          say:
            mark === ":"
              ? "The second part gives what the first part promised."
              : "The second part is a whole sentence too, and just as important.",
          value: name,
        },
      ],
      visual: sentenceParts(`${first}${mark} ${second}`, [
        [first, "whole sentence"],
        [second, mark === ":" ? "what was promised" : "whole sentence"],
      ]),
      exam: {
        archetype: "Choose between a colon, a semi-colon and a comma",
        trap: "Joining two whole sentences with a comma.",
        check: "Read each side alone. Two whole, equal sentences take a semi-colon.",
        marks: 1,
        commandWord: "Choose",
        earns: ["The one mark that shows how the parts belong together"],
      },
    }),
  };
  if (random() < 0.7) {
    return choice(
      `${first} ▢ ${second}\nWhich mark belongs in the box?`,
      `${name} ${mark}`,
      [
        mark === ":"
          ? [
              "semi-colon ;",
              "The second part gives what the first part promised. A colon does that.",
            ]
          : [
              "colon :",
              "The second part does not explain or list anything. The two are equal partners.",
            ],
        ["comma ,", JOINING_MARKS[","]],
        ["no mark at all", "Read it aloud. You stop after the first part, so a mark must show it."],
      ],
      random,
      extras,
    );
  }
  const bins = { ":": "colon", ";": "semi-colon" } as const;
  const items = (Object.keys(bins) as (keyof typeof bins)[]).flatMap((bin) => {
    const lines = JOINED_BY_MARKS[level].filter((other) => other[1] === bin);
    const shown = bin === mark ? someWith(line, lines, 2, random) : some(lines, 2, random);
    return shown.map(([one, , two]): [string, string] => [`${one} ▢ ${two}`, bins[bin]]);
  });
  return sortInto("Which mark belongs in each box?", Object.values(bins), items, random, extras);
}
