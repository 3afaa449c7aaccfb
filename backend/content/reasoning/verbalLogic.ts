import { capitalise } from "../../../src/core/facts/capitalise.ts";
import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import { SAME_LINK } from "./rules.ts";

const NAMES = ["Amir", "Bella", "Chen", "Dara", "Ella", "Finn", "Grace", "Hassan", "Isla", "Jay"];

/** Pairs linked in one way; `lure` goes with the first word as well, but in another way. */
interface Link {
  /** Reads on from the first word to the second. */
  says: string;
  pairs: readonly (readonly [word: string, linked: string, lure: string])[];
}

const LINKS: readonly (readonly Link[])[] = [
  [
    {
      says: "lives in a",
      pairs: [
        ["bird", "nest", "feather"],
        ["bee", "hive", "flower"],
        ["rabbit", "burrow", "carrot"],
        ["spider", "web", "leg"],
        ["horse", "stable", "saddle"],
        ["bear", "den", "honey"],
      ],
    },
    {
      says: "is the parent of a",
      pairs: [
        ["dog", "puppy", "bark"],
        ["cat", "kitten", "whiskers"],
        ["cow", "calf", "milk"],
        ["sheep", "lamb", "wool"],
        ["horse", "foal", "hoof"],
        ["duck", "duckling", "pond"],
      ],
    },
    {
      says: "is the opposite of",
      pairs: [
        ["hot", "cold", "sun"],
        ["up", "down", "ladder"],
        ["day", "night", "week"],
        ["full", "empty", "cup"],
        ["early", "late", "morning"],
        ["win", "lose", "prize"],
      ],
    },
  ],
  [
    {
      says: "works with a",
      pairs: [
        ["painter", "brush", "picture"],
        ["carpenter", "saw", "table"],
        ["gardener", "spade", "flower"],
        ["tailor", "needle", "suit"],
        ["photographer", "camera", "album"],
        ["conductor", "baton", "music"],
      ],
    },
    {
      says: "is a part of a",
      pairs: [
        ["petal", "flower", "colour"],
        ["page", "book", "word"],
        ["branch", "tree", "bird"],
        ["brick", "wall", "builder"],
        ["toe", "foot", "sock"],
        ["key", "piano", "tune"],
      ],
    },
    {
      says: "is made by a",
      pairs: [
        ["bread", "baker", "butter"],
        ["web", "spider", "fly"],
        ["poem", "poet", "rhyme"],
        ["statue", "sculptor", "museum"],
        ["suit", "tailor", "tie"],
        ["house", "builder", "garden"],
      ],
    },
  ],
  [
    {
      says: "is a weaker word than",
      pairs: [
        ["warm", "scorching", "coat"],
        ["hungry", "starving", "plate"],
        ["tired", "exhausted", "bed"],
        ["big", "enormous", "tiny"],
        ["damp", "soaked", "towel"],
        ["scared", "terrified", "ghost"],
      ],
    },
    {
      says: "measures",
      pairs: [
        ["thermometer", "temperature", "fever"],
        ["protractor", "angles", "triangle"],
        ["ruler", "length", "pencil"],
        ["clock", "time", "wall"],
        ["compass", "direction", "hiker"],
        ["speedometer", "speed", "car"],
      ],
    },
    {
      says: "is needed to make",
      pairs: [
        ["flour", "bread", "mill"],
        ["clay", "pottery", "mud"],
        ["wood", "paper", "forest"],
        ["cocoa", "chocolate", "cup"],
        ["sand", "glass", "beach"],
        ["milk", "cheese", "cow"],
      ],
    },
  ],
];

function analogy(level: Level, random: Random): MadeQuestion {
  const { says, pairs } = pick(LINKS[level] ?? [], random);
  const [asked, example, ...others] = shuffled(pairs, random) as [
    Link["pairs"][number],
    Link["pairs"][number],
    ...Link["pairs"][number][],
  ];
  const [word, answer, lure] = asked;
  const sentence = (a: string, b: string) => `“${a}” ${says} “${b}”`;
  return choice(
    `${capitalise(example[0])} is to ${example[1]} as ${word} is to …`,
    answer,
    [
      [lure, `“${lure}” has to do with “${word}”, but the link is a different one.`],
      ...others.map(
        ([a, b]): Mistake => [b, `This answer belongs to another word: ${sentence(a, b)}.`],
      ),
    ],
    random,
    {
      hint: `Make a sentence that links “${example[0]}” and “${example[1]}”.`,
      ...taught({
        steps: [
          { say: `Say how the first two words are linked: ${sentence(example[0], example[1])}.` },
          {
            say: "Use the same sentence for the new word.",
            expr: `“${word}” ${says} …`,
            value: answer,
          },
        ],
        ...SAME_LINK,
        concept:
          "Many words have something to do with each other. An analogy asks for one exact link, not for any link.",
        visual: {
          kind: "text-parts",
          params: {
            text: `${example[0]} → ${example[1]}, ${word} → ${answer}`,
            spans: [`${example[0]} → ${example[1]}`, `${word} → ${answer}`],
          },
          caption: "Both arrows mean the same.",
        },
        exam: {
          archetype: "Word analogies",
          trap: "Choosing a word that goes well with the third word, whatever the link.",
          check: "Read your sentence aloud with both pairs. Does it stay true?",
          marks: 1,
        },
      }),
    },
  );
}

const SCALES = [
  { more: "taller", most: "tallest", least: "shortest" },
  { more: "older", most: "oldest", least: "youngest" },
  { more: "faster", most: "fastest", least: "slowest" },
  { more: "louder", most: "loudest", least: "quietest" },
];

function putInOrder(level: Level, random: Random): MadeQuestion {
  const scale = pick(SCALES, random);
  // From the most to the least; the clues link neighbours, so they allow only this order.
  const people = shuffled(NAMES, random).slice(0, 3 + level);
  const links = people.slice(1).map((name, i) => `${people[i]} is ${scale.more} than ${name}.`);
  const clues = shuffled(links, random);
  const notes = {
    hint: "Write the names on a line and move them as you read each clue.",
    ...taught({
      steps: [
        { say: "Start with one clue and write its two names in order.", expr: links[0] },
        {
          say: "Look for a clue with a name you already have, and add the new name.",
          expr: `${scale.most} to ${scale.least}`,
          value: people.join(", "),
        },
      ],
      rule: "Clues that share a name can be joined into one line.",
      ruleId: "join-the-clues",
      concept: `If Amir is ${scale.more} than Bella and Bella is ${scale.more} than Chen, then Amir is ${scale.more} than Chen.`,
      visual: {
        kind: "cycle",
        params: { linear: true, stages: people },
        caption: `From the ${scale.most} to the ${scale.least}.`,
      },
    }),
  };
  if (level === 2) {
    let items = shuffled(people, random);
    if (items.join() === people.join()) items = [...items.slice(1), items[0] as string];
    return {
      type: "drag-order",
      question: `${clues.join("\n")}\nPut them in order, starting with the ${scale.most}.`,
      answer: people.join("|"),
      payload: { items, leftLabel: scale.most, rightLabel: scale.least },
      ...notes,
    };
  }
  const asksMost = random() < 0.5;
  const ordered = asksMost ? people : [...people].reverse();
  return choice(
    `${clues.join("\n")}\nWho is the ${asksMost ? scale.most : scale.least}?`,
    ordered[0] as string,
    ordered.slice(1).map((name, i): Mistake => {
      const above = ordered[i] as string;
      const clue = asksMost
        ? `${above} is ${scale.more} than ${name}`
        : `${name} is ${scale.more} than ${above}`;
      return [name, `Read the clues again: ${clue}.`];
    }),
    random,
    notes,
  );
}

const GROUPS = [
  {
    group: "in the chess club",
    does: "wears a badge",
    not: "does not wear a badge",
    all: "wear badges",
  },
  {
    group: "in the choir",
    does: "has a red folder",
    not: "does not have a red folder",
    all: "have red folders",
  },
  {
    group: "in the swimming team",
    does: "gets up early",
    not: "does not get up early",
    all: "get up early",
  },
  { group: "in the garden club", does: "owns boots", not: "does not own boots", all: "own boots" },
  {
    group: "in the school play",
    does: "has a costume",
    not: "does not have a costume",
    all: "have costumes",
  },
];

function mustBeTrue(level: Level, random: Random): MadeQuestion {
  const [{ group, does, not, all }, second] = shuffled(GROUPS, random) as [
    (typeof GROUPS)[number],
    (typeof GROUPS)[number],
  ];
  const [one = "", two = ""] = shuffled(NAMES, random);
  const rule = `Everyone ${group} ${does}.`;
  const reversed: Mistake = [
    `Everyone who ${does} is ${group}.`,
    `That turns the rule round. Other people may ${all} as well.`,
  ];
  let facts: string[];
  let answer: string;
  let mistakes: Mistake[];
  let because: string;
  if (level === 0) {
    facts = [rule, `${one} is ${group}.`, `${two} ${does}.`];
    // Often the longer sentence: its length must not tell which one is true.
    answer = random() < 0.7 ? `${one} ${does}, and ${two} does too.` : `${one} ${does}.`;
    because = `${one} is ${group}, so the rule holds for ${one}.`;
    mistakes = [
      [`${two} is ${group}.`, `${two} ${does}, but people outside the group may ${all} too.`],
      reversed,
      [`${two} is not ${group}.`, `We cannot know. ${two} may be in the group or not.`],
    ];
  } else if (level === 1) {
    facts = [rule, `${one} ${not}.`, `${two} ${does}.`];
    answer = `${one} is not ${group}.`;
    because = `If ${one} were ${group}, the rule would make the second fact false.`;
    mistakes = [
      [`${two} is ${group}.`, `${two} ${does}, but people outside the group may ${all} too.`],
      reversed,
      [`${one} is ${group}.`, `Then the rule would not be true for ${one}.`],
    ];
  } else {
    facts = [
      rule,
      `Everyone who ${does} is also ${second.group}.`,
      `${one} is ${group}.`,
      `${two} is ${second.group}.`,
    ];
    answer = `${one} is ${second.group}.`;
    because = `${one} ${does} because of the first rule, so the second rule holds too.`;
    mistakes = [
      [`${two} is ${group}.`, "The rules lead from the first group to the second, not back."],
      [`${two} ${does}.`, `The rules do not say that everyone ${second.group} ${does}.`],
      [
        `Everyone ${second.group} is ${group}.`,
        "That turns the rules round. The second group may have other members as well.",
      ],
    ];
  }
  return choice(`${facts.join("\n")}\nWhich sentence must be true?`, answer, mistakes, random, {
    hint: "For each sentence ask: could it be false while all the facts stay true?",
    ...taught({
      steps: [
        { say: `Find the rule and see for whom it holds: ${rule}` },
        { say: `Follow it in the right direction. ${because}` },
      ],
      rule: "“Everyone in the group does it” does not mean “everyone who does it is in the group”.",
      ruleId: "rules-run-one-way",
      concept: "All squares have four sides, but not everything with four sides is a square.",
      visual: {
        kind: "venn",
        params: {
          a: `people who ${all}`,
          b: group.replace("in the ", "the "),
          onlyA: 7,
          both: 12,
          onlyB: 0,
        },
        caption: "Everyone in the group is in the overlap too. Others may be outside it.",
      },
      exam: {
        archetype: "Which statement must be true?",
        trap: "Choosing what is likely, or what would be true if the rule ran backwards.",
        check: "Try to imagine a case that keeps all the facts and breaks your answer.",
        marks: 1,
      },
    }),
  });
}

const THINGS = [
  { things: ["a cat", "a dog", "a fish", "a rabbit"], verb: "has" },
  { things: ["chess", "football", "tennis", "hockey"], verb: "plays" },
  { things: ["an apple", "a banana", "a pear", "a plum"], verb: "eats" },
  { things: ["the drum", "the flute", "the harp", "the violin"], verb: "plays" },
];

function orders<T>(list: readonly T[]): T[][] {
  if (list.length < 2) return [[...list]];
  return list.flatMap((item, i) =>
    orders([...list.slice(0, i), ...list.slice(i + 1)]).map((rest) => [item, ...rest]),
  );
}

function whoHasWhat(level: Level, random: Random): MadeQuestion {
  const size = level === 0 ? 3 : 4;
  const { things: all, verb } = pick(THINGS, random);
  const things = shuffled(all, random).slice(0, size);
  const people = shuffled(NAMES, random).slice(0, size).sort();
  const isNot = verb === "has" ? "does not have" : `does not ${verb.slice(0, -1)}`;
  type Clue = readonly [person: number, thing: number, isTheirs: boolean];
  const solutions = (clues: Clue[]) =>
    orders(things.map((_, t) => t)).filter((order) =>
      clues.every(([p, t, isTheirs]) => (order[p] === t) === isTheirs),
    );
  const noes = people.flatMap((_, p) =>
    things.flatMap((_, t): Clue[] => (p === t ? [] : [[p, t, false]])),
  );
  let clues: Clue[] = level === 2 ? noes : [[0, 0, true], ...noes];
  // Every clue that the others make needless is left out.
  for (const clue of shuffled(noes, random)) {
    const rest = clues.filter((other) => other !== clue);
    if (solutions(rest).length === 1) clues = rest;
  }
  const told = shuffled(clues, random).map(
    ([p, t, isTheirs]) => `${people[p]} ${isTheirs ? verb : isNot} ${things[t]}.`,
  );
  return {
    type: "matching",
    question: `Each of these children ${verb} something different. Work out who ${verb} what.\n${told.join("\n")}`,
    answer: people.map((name, i) => `${name}::${things[i]}`).join("|"),
    payload: { left: people, right: shuffled(things, random) },
    hint: "Draw a table with the names down the side. Cross out what a clue rules out.",
    ...taught({
      steps: [
        { say: "Draw a table: one row for each name, one column for each thing." },
        { say: "Cross out a box for every clue that says “not”." },
        {
          say: "A row or column with one box left gives an answer. Cross out the rest of its row and column, then look again.",
          why: people.map((name, i) => `${name} ${verb} ${things[i]}`).join(", "),
        },
      ],
      rule: "When only one box is left in a row or a column, it must be the answer.",
      ruleId: "cross-out-until-one-is-left",
      concept: "Every “not” is useful: it takes one possibility away until only the truth is left.",
      visual: {
        kind: "cycle",
        params: { linear: true, stages: ["Draw table", "Cross out", "One left?", "Repeat"] },
      },
    }),
  };
}

export const logicTopic: Topic = {
  id: "verbal-links-and-logic",
  title: "Links and logic",
  year: 5,
  emoji: "🧠",
  intro:
    "Good thinkers ask two questions: how are these things linked, and what follows from what I know?",
  skills: [
    {
      id: "verbal-word-analogies",
      label: "Word analogies",
      year: 5,
      emoji: "⚖️",
      needs: ["verbal-closest-meaning"],
      make: analogy,
    },
    {
      id: "verbal-logic-in-order",
      label: "Logic: put them in order",
      year: 4,
      emoji: "📏",
      make: putInOrder,
    },
    {
      id: "verbal-logic-who-has-what",
      label: "Logic: who has what?",
      year: 5,
      emoji: "🗂️",
      needs: ["verbal-logic-in-order"],
      make: whoHasWhat,
    },
    {
      id: "verbal-logic-must-be-true",
      label: "Logic: what must be true?",
      year: 6,
      emoji: "✅",
      needs: ["verbal-logic-in-order"],
      make: mustBeTrue,
    },
  ],
};
