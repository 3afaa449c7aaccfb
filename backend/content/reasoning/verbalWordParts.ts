import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, type Mistake, taught, typed } from "../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import { SAME_LINK } from "./rules.ts";

/**
 * What joins on to a first half: the words that children know, then others that exist as well and
 * so can never stand as a wrong option.
 */
const COMPOUNDS: Record<string, readonly [known: string, rare: string]> = {
  sun: ["flower shine light set rise", "bow room proof beam fish bird"],
  rain: ["bow coat drop fall storm", "proof bird"],
  foot: ["ball path print step", "light fall man way mark work mat rise"],
  snow: ["ball flake storm man", "drop fall bird shoe"],
  tooth: ["brush paste ache", "pick"],
  book: ["case mark shelf worm", "man work craft shop bag"],
  water: ["fall melon proof", "man side way mark craft bird mill ball weed horse worm fly light"],
  fire: ["work place fly man", "light ball storm side weed worm proof bird ship"],
  butter: ["fly cup", "ball fish milk"],
  air: ["port craft", "drop man way bag brush time ship light ball fly"],
  tea: ["pot spoon cup bag time", "light room cake shop set"],
  head: ["light ache", "set man way case room work ship mark shake"],
  grand: ["father mother", "child son"],
  class: ["room mate", "work time man"],
  eye: ["lid lash", "ball cup ache light shine brush"],
  finger: ["print nail", "mark tip ring"],
  gold: ["fish", "work mine flower"],
  earth: ["worm quake", "shine light man work fall ball"],
  sea: ["side shell weed horse", "man way mark port bird quake craft ship bed fish fly worm room"],
  play: ["ground time mate", "room ball book work mat"],
  bed: ["room time", "side mate rock step"],
  hand: ["bag shake", "set ball work craft print rise light"],
  home: ["work", "room time side mate port craft ground"],
  cup: ["cake", "ful"],
  space: ["ship craft", "man time port room walk"],
  pan: ["cake", "ache fish pot lid"],
  arm: ["chair", "rest lock bag"],
  door: ["bell step mat", "man way nail case"],
};

const FIRST_HALVES = Object.keys(COMPOUNDS);

function known(first: string): string[] {
  return COMPOUNDS[first]?.[0].split(" ") ?? [];
}

function joins(first: string, second: string): boolean {
  return known(first).includes(second) || !!COMPOUNDS[first]?.[1].split(" ").includes(second);
}

const SECOND_HALVES = [...new Set(FIRST_HALVES.flatMap(known))];

function compoundTeaching(pairs: readonly (readonly [string, string])[]) {
  const [first, second] = pairs[0] as readonly [string, string];
  return taught({
    steps: pairs.map(([a, b]) => ({
      say: "Say the two halves together, without a gap.",
      expr: `${a} + ${b}`,
      value: a + b,
    })),
    rule: "Two short words can join into one new word, with no letter lost.",
    ruleId: "two-words-make-one",
    concept:
      "The new word has a meaning of its own. It often grows out of the old ones: a raincoat is a coat for the rain.",
    visual: {
      kind: "text-parts",
      params: {
        text: first + second,
        spans: [first, second],
        roles: ["first word", "second word"],
      },
    },
  });
}

function compoundWords(level: Level, random: Random): MadeQuestion {
  if (level === 2) return compoundPairs(random);
  if (level === 1) {
    const firsts = FIRST_HALVES.filter((first) => known(first).length > 1);
    const right = pick(firsts, random);
    const [a = "", b = ""] = shuffled(known(right), random);
    const wrong = shuffled(FIRST_HALVES, random)
      .filter((first) => !joins(first, a) || !joins(first, b))
      // A word that takes one of the two is the better trap.
      .sort((x, y) => Number(joins(y, a) || joins(y, b)) - Number(joins(x, a) || joins(x, b)));
    return choice(
      `Which word can stand in front of both “${a}” and “${b}” to make two new words?`,
      right,
      wrong.map((first): Mistake => {
        const fails = joins(first, a) ? b : a;
        return [first, `“${first}${fails}” is not a word. The answer must work with both.`];
      }),
      random,
      {
        hint: `Think of words that end in “${a}”. Then try the same beginning with “${b}”.`,
        ...compoundTeaching([
          [right, a],
          [right, b],
        ]),
      },
    );
  }
  const first = pick(FIRST_HALVES, random);
  const second = pick(known(first), random);
  const wrong = shuffled(SECOND_HALVES, random).filter((half) => !joins(first, half));
  return choice(
    `Which word joins on to the end of “${first}” to make one new word?`,
    second,
    wrong.map((half): Mistake => {
      const partner = FIRST_HALVES.find((other) => known(other).includes(half));
      return [half, `“${first}${half}” is not a word. But “${partner}${half}” is one.`];
    }),
    random,
    {
      hint: `Say “${first}” aloud, then each option straight after it.`,
      ...compoundTeaching([[first, second]]),
    },
  );
}

/** Four first halves and four second halves that fit together in one way only. */
function compoundPairs(random: Random): MadeQuestion {
  const pairs: (readonly [string, string])[] = [];
  for (const first of shuffled(FIRST_HALVES, random)) {
    const second = pick(known(first), random);
    const clash = pairs.some(([a, b]) => joins(a, second) || joins(first, b));
    if (!clash) pairs.push([first, second]);
    if (pairs.length === 4) break;
  }
  return {
    type: "matching",
    question: "Join the halves to make four new words. Use every half once.",
    answer: pairs.map((pair) => pair.join("::")).join("|"),
    payload: {
      left: pairs.map(([first]) => first),
      right: shuffled(
        pairs.map(([, second]) => second),
        random,
      ),
    },
    hint: "Start with a half that goes with only one of the others.",
    ...compoundTeaching(pairs),
  };
}

/** "/" marks the gap that hides the word. No other gap of the sentence hides one. */
const HIDDEN: readonly (readonly [sentence: string, hidden: string, means: string])[] = [
  ["The king lost/all his money.", "tall", "the opposite of short"],
  ["A famous/king lived here.", "skin", "what covers your body"],
  ["The old horse/ate my carrot.", "seat", "something to sit on"],
  ["My sister/opened a present.", "rope", "a thick, strong string"],
  ["The teacher/dropped his pen.", "herd", "a group of cows"],
  ["The children/took turns.", "rent", "money paid to live in a house"],
  ["The quiet/artist smiled.", "tart", "a small open pie"],
  ["Our new/tiger roared loudly.", "newt", "a small animal that lives in ponds"],
  ["A wizard/ate breakfast.", "date", "a day of the month"],
  ["The doctor/needed help.", "torn", "ripped"],
  ["They found/old coins.", "undo", "to open a knot or a button"],
  ["Hold the/rope tightly.", "hero", "a very brave person"],
  ["My mother/baked bread.", "herb", "a plant such as mint"],
  ["Ask the/adult first.", "head", "the top part of your body"],
  ["She cleaned the/attic.", "heat", "what a fire gives off"],
  ["The kitten/took my sock.", "tent", "something to sleep in when camping"],
  ["Ali/only eats rice.", "lion", "a big wild cat"],
  ["He made/errors in maths.", "deer", "an animal with antlers"],
  ["They want to/adopt a kitten.", "toad", "an animal like a frog"],
  ["They searched the/area.", "hear", "what you do with your ears"],
  ["Horses grab/oats quickly.", "boat", "something that floats on water"],
  ["He peeled his/potato.", "spot", "a small round mark"],
  ["Its/top fell off.", "stop", "to end a movement"],
  ["Dinner is/now ready.", "snow", "what falls on cold winter days"],
  ["They lived in a big/old house.", "gold", "a precious metal"],
  ["Some/alarms ring twice.", "meal", "breakfast, lunch or dinner"],
  ["A white/ambulance arrived.", "team", "people who play on the same side"],
  ["The hotel/and beach were lovely.", "land", "the part of the Earth that is not sea"],
  ["They ate fish/and chips.", "hand", "the part of your body with fingers"],
  ["The/astronaut slept well.", "east", "where the sun rises"],
  ["Emma likes beans/and toast.", "sand", "what beaches are made of"],
  ["The comic/old man laughed.", "cold", "the opposite of hot"],
  ["The clever/baker shared cakes.", "verb", "a word for an action"],
  ["My dog/ate everything.", "gate", "a door in a fence"],
  ["Letters arrive from/other towns.", "moth", "an insect that flies at night"],
  ["These/all belong here.", "seal", "a sea animal with flippers"],
  ["He was/wandering home.", "swan", "a large white water bird"],
  ["A magic/rabbit vanished.", "crab", "a sea animal with claws"],
  ["They will go/at noon.", "goat", "a farm animal with horns and a beard"],
  ["His memo/left us puzzled.", "mole", "an animal that digs tunnels"],
  ["He mixed her/ingredients.", "ring", "a band worn on a finger"],
  ["Snow/and rain fell.", "wand", "what a magician waves"],
];

function hiddenWord(level: Level, random: Random): MadeQuestion {
  const [marked, hidden, means] = pick(HIDDEN, random);
  const sentence = marked.replace("/", " ");
  const words = sentence.replace(/[.,]/g, "").split(" ");
  const [left = "", right = ""] = (/[^ ]+\/[^ .,]+/.exec(marked)?.[0] ?? "").split("/");
  const pair = `${left} ${right}`;
  const from = (left + right).toLowerCase().indexOf(hidden);
  const acrossGap = pair.slice(from, from + hidden.length + 1);
  const notes = {
    hint:
      level === 0
        ? "Look at the last letters of each word together with the first letters of the next."
        : `The hidden word means: ${means}.`,
    ...taught({
      steps: [
        { say: "Take one gap between two words at a time." },
        {
          say: "Read across the gap: the last one, two or three letters, then the first letters of the next word.",
          expr: acrossGap,
          value: hidden,
          why: `The hidden word means: ${means}.`,
        },
      ],
      rule: "Slide a window of four letters across each gap, from left to right.",
      ruleId: "read-across-the-gap",
      concept:
        "Your eyes read whole words and skip the gaps. Looking at single letters makes hidden words appear.",
      visual: {
        kind: "text-parts",
        params: { text: sentence, spans: [acrossGap], roles: [hidden] },
      },
      exam: {
        archetype: "Hidden four-letter word",
        trap: "Finding a word inside a single word. It must use letters of both neighbours.",
        check: "Count the letters: exactly four, in order, with the gap somewhere between them.",
        marks: 1,
      },
    }),
  };
  if (level === 2) {
    return typed(
      `A four-letter word is hidden across the gap between two words. Which word is it?\n“${sentence}”`,
      hidden,
      notes,
    );
  }
  const wrong = words
    .slice(0, -1)
    .map((word, i) => `${word} ${words[i + 1]}`)
    .filter((other) => other !== pair);
  return choice(
    level === 0
      ? `A four-letter word that means “${means}” is hidden across a gap. Between which two words?\n“${sentence}”`
      : `A four-letter word is hidden across the gap between two words. Which two?\n“${sentence}”`,
    pair,
    shuffled(wrong, random).map((other) => [
      other,
      `Read across the gap of “${other}” once more: no four letters in a row make a word.`,
    ]),
    random,
    notes,
  );
}

/**
 * Which letters finish the word, and which begin it: first those that make a word every child
 * knows, then those that make another word. Every other letter makes none.
 */
const ENDINGS: Record<string, readonly [string, string]> = {
  mil: ["dekl", "fost"],
  boo: ["kmt", "bnrs"],
  sin: ["gk", "ehs"],
  war: ["dmnt", "epsy"],
  plu: ["gms", "r"],
  har: ["demp", "klt"],
  pai: ["dnr", "l"],
  for: ["kmt", "ade"],
  lam: ["bp", "aes"],
  win: ["degk", "osy"],
  fil: ["elm", "aos"],
  lea: ["dfkp", "lns"],
  sea: ["lt", "mrs"],
  coo: ["kl", "mnpst"],
  gol: ["df", ""],
  min: ["det", "aikx"],
  hea: ["dprt", "l"],
  bar: ["ekn", "bdfms"],
  ste: ["mpw", "rt"],
  roo: ["fmt", "dk"],
  fla: ["gpt", "bkmnwxy"],
  bea: ["dknrt", "mu"],
};

const BEGINNINGS: Record<string, readonly [string, string]> = {
  ing: ["krsw", "dhlptz"],
  ind: ["fkmw", "bhr"],
  ish: ["dfw", "kp"],
  ark: ["bdmp", "chln"],
  oat: ["bcg", "m"],
  all: ["bcfhtw", "gmpr"],
  ent: ["bdstw", "cghklprv"],
  ace: ["fpr", "dlmt"],
  ame: ["cgnst", "dfhklw"],
  ook: ["bclt", "ghjknr"],
  ate: ["dghl", "bcfmprs"],
  old: ["cghst", "bfmw"],
  eat: ["bhmns", "fpt"],
  est: ["bnrtvw", "fghjlpyz"],
  ice: ["dmnr", "blpv"],
  ail: ["mnrst", "bfhjkpvw"],
  oon: ["mns", "bcglpz"],
  ump: ["bdjlp", "hmrs"],
};

type Gap = readonly [start: string, end: string];

function lettersFor([start, end]: Gap): { known: string[]; all: string[] } {
  const [endKnown, endRare] = ENDINGS[start] as readonly [string, string];
  const [startKnown, startRare] = BEGINNINGS[end] as readonly [string, string];
  const all = [...(endKnown + endRare)].filter((letter) =>
    (startKnown + startRare).includes(letter),
  );
  return { known: all.filter((l) => endKnown.includes(l) && startKnown.includes(l)), all };
}

const GAPS: Gap[] = Object.keys(ENDINGS).flatMap((start) =>
  Object.keys(BEGINNINGS).map((end): Gap => [start, end]),
);

/** Gaps that only one letter fills, with two well-known words. */
const SINGLE = GAPS.filter((gap) => {
  const { known: good, all } = lettersFor(gap);
  return good.length === 1 && all.length === 1;
});

function sharedLetter(level: Level, random: Random): MadeQuestion {
  let gaps = [pick(SINGLE, random)];
  let letter = lettersFor(gaps[0] as Gap).known[0] as string;
  if (level === 2) {
    // Each pair alone has several answers; only one letter fills both.
    const fits = (one: Gap, two: Gap) => {
      const others = lettersFor(two).all;
      return lettersFor(one).all.filter((l) => others.includes(l));
    };
    const open = shuffled(
      GAPS.filter((gap) => lettersFor(gap).all.length > 1 && lettersFor(gap).known.length > 0),
      random,
    );
    for (const one of open) {
      const two = open.find((gap) => {
        const both = fits(one, gap);
        const isGood = [one, gap].every((g) => lettersFor(g).known.includes(both[0] as string));
        return gap[0] !== one[0] && gap[1] !== one[1] && both.length === 1 && isGood;
      });
      if (two) {
        gaps = [one, two];
        letter = fits(one, two)[0] as string;
        break;
      }
    }
  }
  const show = ([start, end]: Gap) => `${start} ( ? ) ${end}`;
  const lure = (l: string) =>
    gaps.flatMap(([start, end]) => [
      ENDINGS[start]?.join("").includes(l) ? "" : start + l,
      BEGINNINGS[end]?.join("").includes(l) ? "" : l + end,
    ]);
  const wrong = shuffled([..."bcdfghklmnprstwy"], random)
    .filter((l) => l !== letter && lure(l).some(Boolean))
    .sort((a, b) => lure(a).filter(Boolean).length - lure(b).filter(Boolean).length);
  const question =
    level === 2
      ? `The same letter ends the first word and begins the second, in both rows.\n${gaps.map(show).join("\n")}`
      : `One letter ends the first word and begins the second. Which letter is it?\n${gaps.map(show).join("\n")}`;
  const notes = {
    hint: "Try a letter on the first word. If it makes a word, test it on the second.",
    ...taught({
      steps: gaps.map(([start, end]) => ({
        say: "Put the letter into the gap and read both words.",
        expr: show([start, end]),
        value: `${start}${letter}, ${letter}${end}`,
      })),
      rule: "A letter counts only when every word around the gap is a real word.",
      ruleId: "fits-every-word",
      concept: "Testing one word at a time throws out most letters quickly.",
      visual: {
        kind: "text-parts",
        params: {
          text: gaps.map(([start, end]) => `${start}${letter} ${letter}${end}`).join("   "),
          spans: gaps.flatMap(([start, end]) => [start + letter, letter + end]),
        },
      },
    }),
  };
  if (level === 1) return typed(question, letter, notes);
  return choice(
    question,
    letter,
    wrong.map((l) => [l, `“${lure(l).find(Boolean)}” is not a word.`]),
    random,
    notes,
  );
}

interface WordRule {
  says: string;
  change: (word: string) => string;
  words: string;
}

const WORD_RULES: readonly (readonly WordRule[])[] = [
  [
    {
      says: "The first letter is taken away.",
      change: (word) => word.slice(1),
      words:
        "plate brain stone cloud train chair clock smile snail place share bring scare price crate block spark steam start table beach small",
    },
  ],
  [
    {
      says: "The last letter is taken away.",
      change: (word) => word.slice(0, -1),
      words:
        "paint plant camel heart scarf crown brown comet swamp think start model panel clamp easel dozen china",
    },
    {
      says: "The word is read backwards.",
      change: (word) => [...word].reverse().join(""),
      words:
        "pots part doom draw loop flow live keep pans star snip straw reed bats smart spot tub net",
    },
  ],
  [
    {
      says: "The middle letter is taken away.",
      change: (word) => word.slice(0, 2) + word.slice(3),
      words:
        "house coast beast heard chain clean cheat paint mouth burst first found horse medal noise shout table coral cream float",
    },
    {
      says: "The first letter moves to the end.",
      change: (word) => word.slice(1) + word.slice(0, 1),
      words:
        "tea near range plum heart grin flea sword stone low ship spear stop smile snail route space",
    },
  ],
];

function wordRule(level: Level, random: Random): MadeQuestion {
  const rule = pick(WORD_RULES[level] ?? [], random);
  const [one = "", two = "", asked = ""] = shuffled(rule.words.split(" "), random);
  const answer = rule.change(asked);
  // A pair stays on one line.
  const pair = (word: string, partner = rule.change(word)) => `(${word},\u00a0${partner})`;
  return typed(
    `The second word is made from the first by the same rule each time. Which word is missing?\n${pair(one)}  ${pair(two)}  ${pair(asked, "?")}`,
    answer,
    {
      hint: "Write the two words of the first pair under each other. What has happened to the letters?",
      ...taught({
        steps: [
          { say: "Compare the first pair letter by letter.", expr: one, value: rule.change(one) },
          { say: `Put the change into words. ${rule.says}`, expr: two, value: rule.change(two) },
          { say: "Do the same to the new word.", expr: asked, value: answer },
        ],
        ...SAME_LINK,
        concept:
          "A rule that fits one pair may be chance. A rule that fits two is the one to trust.",
        visual: {
          kind: "cycle",
          params: { linear: true, stages: ["Compare", "Say the rule", "Test it", "Use it"] },
        },
      }),
    },
  );
}

export const wordPartsTopic: Topic = {
  id: "verbal-words-inside-words",
  title: "Words inside words",
  year: 4,
  emoji: "🧩",
  intro:
    "Words are built from pieces. Join them, take them apart, or find one word hiding inside two others.",
  skills: [
    {
      id: "verbal-compound-words",
      label: "Compound words",
      year: 3,
      emoji: "🔗",
      make: compoundWords,
    },
    {
      id: "verbal-shared-letter",
      label: "One letter for two words",
      year: 4,
      emoji: "🔤",
      make: sharedLetter,
    },
    {
      id: "verbal-word-rules",
      label: "Make a word by the same rule",
      year: 5,
      emoji: "⚙️",
      needs: ["verbal-shared-letter"],
      make: wordRule,
    },
    {
      id: "verbal-hidden-words",
      label: "Hidden words",
      year: 5,
      emoji: "🕵️",
      needs: ["verbal-shared-letter"],
      make: hiddenWord,
    },
  ],
};
