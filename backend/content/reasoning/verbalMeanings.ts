import { pick, shuffled } from "../../../src/core/random.ts";
import { choice, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";

type Meaning = readonly [word: string, closest: string, opposite: string, means: string];

/**
 * By level, then by kind of word: wrong options come from the same group, so that all of them could
 * stand in the same sentence. No word of a group comes close to the meaning of another.
 */
const MEANINGS: readonly (readonly (readonly Meaning[])[])[] = [
  [
    [
      ["big", "large", "small", "great in size"],
      ["happy", "glad", "sad", "feeling good"],
      ["quick", "fast", "slow", "taking little time"],
      ["noisy", "loud", "quiet", "making a lot of sound"],
      ["angry", "cross", "calm", "annoyed with somebody"],
      ["tricky", "difficult", "easy", "hard to do"],
      ["wealthy", "rich", "poor", "having a lot of money"],
      ["damp", "wet", "dry", "with some water in it"],
      ["neat", "tidy", "messy", "with everything in its place"],
      ["unwell", "ill", "healthy", "not feeling fit"],
    ],
    [
      ["begin", "start", "finish", "to do the first part of something"],
      ["shout", "yell", "whisper", "to call out loudly"],
      ["shut", "close", "open", "to block the way in"],
      ["mend", "repair", "break", "to make something work again"],
      ["join", "connect", "separate", "to put two things together"],
    ],
  ],
  [
    [
      ["ancient", "old", "modern", "from long ago"],
      ["brave", "courageous", "cowardly", "ready to face danger"],
      ["rapid", "swift", "sluggish", "moving at great speed"],
      ["empty", "vacant", "occupied", "with nobody inside"],
      ["scarce", "rare", "plentiful", "hard to find"],
      ["polite", "courteous", "rude", "showing good manners"],
      ["fragile", "delicate", "sturdy", "easily broken"],
      ["cautious", "careful", "reckless", "taking no risks"],
      ["weary", "tired", "energetic", "needing a rest"],
    ],
    [
      ["purchase", "buy", "sell", "to get something for money"],
      ["reveal", "show", "hide", "to let others see something"],
      ["assist", "help", "hinder", "to make a task easier for somebody"],
      ["permit", "allow", "forbid", "to say that something may be done"],
      ["expand", "grow", "shrink", "to become larger"],
      ["collect", "gather", "scatter", "to bring things together"],
    ],
  ],
  [
    [
      ["abundant", "plentiful", "scarce", "more than enough"],
      ["concise", "brief", "long-winded", "using few words"],
      ["diligent", "hard-working", "lazy", "taking care over work"],
      ["hostile", "unfriendly", "welcoming", "behaving like an enemy"],
      ["tranquil", "peaceful", "turbulent", "quiet and still"],
      ["vague", "unclear", "precise", "not exact"],
      ["trivial", "unimportant", "crucial", "of little value"],
      ["humble", "modest", "arrogant", "not boastful"],
      ["reluctant", "unwilling", "eager", "not wanting to do something"],
    ],
    [
      ["conceal", "hide", "reveal", "to keep something out of sight"],
      ["hasten", "hurry", "dawdle", "to go faster"],
      ["demolish", "destroy", "construct", "to pull a building down"],
      ["ascend", "climb", "descend", "to go up"],
      ["diminish", "decrease", "increase", "to become less"],
      ["praise", "compliment", "criticise", "to say that something was done well"],
    ],
  ],
];

const MEANING_CONCEPT =
  "Words with nearly the same meaning are called synonyms. Words that mean the reverse are called antonyms.";

function meaningQuestion(kind: "closest" | "opposite", level: Level, random: Random): MadeQuestion {
  const group = pick(MEANINGS[level] ?? [], random);
  const [asked, ...others] = shuffled(group, random) as [Meaning, ...Meaning[]];
  const [word, closest, opposite, means] = asked;
  const [right, trap] = kind === "closest" ? [closest, opposite] : [opposite, closest];
  const trapSays =
    kind === "closest"
      ? `“${trap}” means the reverse of “${word}”. You need a word that means nearly the same.`
      : `“${trap}” means nearly the same as “${word}”. You need a word that means the reverse.`;
  const other = ([w, near, far, says]: Meaning): [string, string] =>
    kind === "closest"
      ? [near, `“${near}” is close to “${w}”: ${says}.`]
      : [far, `“${far}” is the opposite of “${w}”, not of “${word}”.`];
  return choice(
    kind === "closest"
      ? `Which word is closest in meaning to “${word}”?`
      : `Which word means the opposite of “${word}”?`,
    right,
    [[trap, trapSays], ...others.map(other)],
    random,
    {
      hint: `Say a sentence with “${word}” in it. Which word ${kind === "closest" ? "could take its place" : "would turn it round"}?`,
      ...taught({
        steps: [
          { say: `Say what “${word}” means: ${means}.` },
          {
            say: `Put each option in its place and see which one ${kind === "closest" ? "keeps the meaning" : "turns the meaning round"}.`,
            expr: `${kind === "closest" ? "closest to" : "opposite of"} “${word}”`,
            value: right,
          },
        ],
        rule:
          kind === "closest"
            ? "The closest word can take the place of the first without changing the sentence."
            : "The opposite word turns the meaning of the sentence round.",
        ruleId: kind === "closest" ? "synonyms-swap" : "antonyms-turn-round",
        concept: MEANING_CONCEPT,
        visual: {
          kind: "text-parts",
          params: {
            text: `${word} = ${closest} ≠ ${opposite}`,
            spans: [word, closest, opposite],
            roles: ["the word", "closest meaning", "opposite meaning"],
          },
        },
        ...(kind === "opposite"
          ? {
              exam: {
                archetype: "Word most opposite in meaning",
                trap: "Choosing the synonym. It stands among the options on purpose.",
                check: "Read the question again: does it ask for closest or for opposite?",
                marks: 1,
              },
            }
          : {}),
      }),
    },
  );
}

interface WordFamily {
  are: string;
  words: string;
  /** Words that seem to belong but do not. */
  strays: string;
  straysAre: string;
}

const FAMILIES: readonly (readonly WordFamily[])[] = [
  [
    {
      are: "fruits",
      words: "apple pear plum cherry peach",
      strays: "carrot potato leek onion",
      straysAre: "a vegetable",
    },
    {
      are: "colours",
      words: "blue green yellow purple brown",
      strays: "paint brush crayon pencil",
      straysAre: "something to colour with, not a colour",
    },
    {
      are: "shapes",
      words: "circle square triangle hexagon oval",
      strays: "ruler pencil paper scissors",
      straysAre: "something you use to make a shape",
    },
    {
      are: "tools",
      words: "hammer saw chisel drill screwdriver",
      strays: "nail wood wall shelf",
      straysAre: "something you use a tool on",
    },
    {
      are: "baby animals",
      words: "puppy kitten lamb calf foal",
      strays: "sheep cow horse goat",
      straysAre: "a grown-up animal",
    },
  ],
  [
    {
      are: "kinds of fish",
      words: "cod salmon trout tuna herring",
      strays: "whale dolphin seal crab",
      straysAre: "a sea animal, but not a fish",
    },
    {
      are: "instruments with strings",
      words: "guitar violin cello harp banjo",
      strays: "drum flute trumpet recorder",
      straysAre: "an instrument without strings",
    },
    {
      are: "metals",
      words: "iron copper silver gold tin",
      strays: "glass rubber wood cotton",
      straysAre: "a material, but not a metal",
    },
    {
      are: "planets",
      words: "Mars Venus Saturn Jupiter Neptune",
      strays: "Moon Sun comet rocket",
      straysAre: "something in space, but not a planet",
    },
    {
      are: "ways of walking",
      words: "stroll march stride trudge wander",
      strays: "sprint swim gallop float",
      straysAre: "a way of moving, but not of walking",
    },
  ],
  [
    {
      are: "ways of speaking quietly",
      words: "whisper murmur mutter mumble",
      strays: "bellow yell shriek roar",
      straysAre: "a way of being loud",
    },
    {
      are: "shades of red",
      words: "scarlet crimson burgundy maroon",
      strays: "emerald indigo navy amber",
      straysAre: "a shade of another colour",
    },
    {
      are: "units of length",
      words: "metre mile inch yard centimetre",
      strays: "litre gram minute kilogram",
      straysAre: "a unit, but not of length",
    },
    {
      are: "names for groups of animals",
      words: "herd flock pack swarm shoal",
      strays: "stable burrow hive nest",
      straysAre: "a home of animals",
    },
    {
      are: "words for very small",
      words: "tiny miniature minuscule microscopic",
      strays: "vast immense colossal gigantic",
      straysAre: "a word for very large",
    },
  ],
];

function oddWordsOut(level: Level, random: Random): MadeQuestion {
  const family = pick(FAMILIES[level] ?? [], random);
  const strayCount = level === 0 ? 1 : 2;
  const members = shuffled(family.words.split(" "), random).slice(0, 3);
  const strays = shuffled(family.strays.split(" "), random).slice(0, strayCount);
  const notes = {
    hint: "Find the words that surely belong together. What would you call them?",
    ...taught({
      steps: [
        {
          say: "Find a name for the words that belong together.",
          expr: members.join(", "),
          value: family.are,
        },
        ...strays.map((stray) => ({
          say: `Test the others against that name: “${stray}” is ${family.straysAre}.`,
        })),
      ],
      rule: "Name the group first. What the name does not fit is the odd one out.",
      ruleId: "name-the-group",
      concept: "Words can be linked by topic and still not belong to the same group.",
      visual: {
        kind: "text-parts" as const,
        params: {
          text: [...members, ...strays].join(", "),
          spans: [members.join(", "), strays.join(", ")],
          roles: [family.are, `not ${family.are}`],
        },
      },
    }),
  };
  if (level === 0) {
    const [stray = ""] = strays;
    return choice(
      "Which word does not belong with the others?",
      stray,
      members.map((word) => [word, `“${word}” belongs to the group: ${family.are}.`]),
      random,
      notes,
    );
  }
  return {
    type: "multi-select",
    question: "Three of these words belong together. Choose the two words that do not.",
    answer: [...strays].sort().join("|"),
    ...notes,
    payload: { options: shuffled([...members, ...strays], random) },
  };
}

type DoubleMeaning = readonly [
  word: string,
  first: string,
  second: string,
  onlyFirst: string,
  onlySecond: string,
];

const DOUBLE_MEANINGS: readonly (readonly DoubleMeaning[])[] = [
  [
    ["bark", "the noise a dog makes", "the outside of a tree", "yap", "trunk"],
    ["bat", "an animal that flies at night", "what you hit a ball with", "owl", "racket"],
    ["ring", "a band worn on a finger", "the sound of a bell", "bracelet", "chime"],
    ["wave", "to move your hand to say hello", "a ridge of water at sea", "greet", "tide"],
    ["match", "a game between two teams", "a small stick that makes fire", "contest", "lighter"],
    ["light", "not heavy", "what a lamp gives", "slim", "glow"],
    ["nail", "the hard end of a finger", "a metal pin to hammer in", "claw", "screw"],
    ["jam", "fruit cooked with sugar", "a long line of cars that cannot move", "jelly", "row"],
    ["fly", "a small insect", "to move through the air", "ant", "glide"],
    [
      "watch",
      "something that tells the time",
      "to look at something for a while",
      "clock",
      "stare",
    ],
    ["park", "a green place to play in", "to leave a car somewhere", "garden", "stop"],
    ["orange", "a round, juicy fruit", "a colour between red and yellow", "melon", "amber"],
    ["duck", "a bird that swims on ponds", "to bend down quickly", "swan", "crouch"],
    ["left", "the opposite of right", "went away", "wrong", "departed"],
  ],
  [
    ["spring", "a season of the year", "a coil that bounces back", "autumn", "elastic"],
    ["trunk", "an elephant's nose", "a large box for travelling", "snout", "suitcase"],
    ["palm", "the inside of a hand", "a tree in hot countries", "wrist", "oak"],
    ["bank", "the side of a river", "a place that looks after money", "shore", "safe"],
    ["fair", "just and equal", "a place with rides and stalls", "honest", "circus"],
    ["row", "a line of things", "to move a boat with oars", "rank", "paddle"],
    ["seal", "a sea animal with flippers", "to close tightly", "walrus", "lock"],
    ["kind", "gentle and helpful", "a type of something", "caring", "sort"],
    ["swallow", "a bird with a forked tail", "to make food go down your throat", "swift", "gulp"],
    [
      "stamp",
      "a small picture stuck on a letter",
      "to bring your foot down hard",
      "sticker",
      "stomp",
    ],
    ["crane", "a machine that lifts heavy things", "a bird with long legs", "forklift", "heron"],
    ["letter", "a part of the alphabet", "a message sent in an envelope", "vowel", "card"],
    ["tie", "a strip of cloth worn round the neck", "an equal score", "scarf", "draw"],
    ["train", "a line of carriages on rails", "to practise for a sport", "tram", "exercise"],
  ],
  [
    ["current", "happening now", "the flow of water in a river", "modern", "stream"],
    ["pitch", "how high or low a note is", "to put up a tent", "tone", "build"],
    ["novel", "a long story in a book", "new and unusual", "tale", "fresh"],
    [
      "pound",
      "a unit of weight, just under half a kilogram",
      "to beat again and again",
      "ounce",
      "hammer",
    ],
    ["bolt", "to run away suddenly", "a bar that locks a door", "flee", "latch"],
    ["sound", "what you hear", "healthy and in good condition", "noise", "fit"],
    ["tender", "soft and easy to chew", "gentle and loving", "juicy", "caring"],
    ["club", "a heavy stick", "a group that meets for a hobby", "cane", "team"],
    ["scale", "a part of a fish", "musical notes played in order", "fin", "tune"],
    ["charge", "to ask for payment", "to rush forward in attack", "bill", "storm"],
    ["plot", "the events of a story", "a small piece of land", "storyline", "field"],
    ["figure", "a number", "the shape of a person", "digit", "outline"],
    ["press", "newspapers and their reporters", "to push firmly", "media", "squeeze"],
    ["stern", "strict and serious", "the back part of a ship", "severe", "rear"],
  ],
];

function doubleMeaning(level: Level, random: Random): MadeQuestion {
  const [asked, other] = shuffled(DOUBLE_MEANINGS[level] ?? [], random) as [
    DoubleMeaning,
    DoubleMeaning,
  ];
  const [word, first, second, onlyFirst, onlySecond] = asked;
  return choice(
    `Which one word has both of these meanings?\n1. ${first}\n2. ${second}`,
    word,
    [
      [onlyFirst, `“${onlyFirst}” has to do with the first meaning, but not with “${second}”.`],
      [onlySecond, `“${onlySecond}” has to do with the second meaning, but not with “${first}”.`],
      [other[0], `“${other[0]}” has two meanings too, but other ones.`],
    ],
    random,
    {
      hint: "Think of several words for one of the meanings. Then test each on the other.",
      ...taught({
        steps: [
          { say: "Find a word that says the first meaning exactly.", expr: first, value: word },
          { say: "Test it on the second meaning.", expr: second, value: word },
        ],
        rule: "The word must fit both meanings, not only one.",
        ruleId: "one-word-two-meanings",
        concept:
          "Many short words have grown more than one meaning. Only the words around them tell which one is meant.",
        visual: {
          kind: "cycle",
          params: { linear: true, stages: ["Meaning 1", word, "Meaning 2"], pick: 1 },
        },
        exam: {
          archetype: "One word for two groups of meanings",
          trap: "Stopping at a word that fits the first meaning perfectly.",
          check: "Say two sentences with your word, one for each meaning.",
          marks: 1,
        },
      }),
    },
  );
}

export const meaningsTopic: Topic = {
  id: "verbal-word-meanings",
  title: "What words mean",
  year: 5,
  emoji: "📖",
  intro:
    "Words have neighbours and opposites, and some lead a double life. The more words you know, the more exactly you can say what you mean.",
  skills: [
    {
      id: "verbal-closest-meaning",
      label: "Synonyms: closest meaning",
      year: 4,
      emoji: "🤝",
      make: (level, random) => meaningQuestion("closest", level, random),
    },
    {
      id: "verbal-opposite-meaning",
      label: "Antonyms: opposite meaning",
      year: 4,
      emoji: "↔️",
      needs: ["verbal-closest-meaning"],
      make: (level, random) => meaningQuestion("opposite", level, random),
    },
    {
      id: "verbal-odd-words-out",
      label: "Odd one out: words",
      year: 5,
      emoji: "🚪",
      make: oddWordsOut,
    },
    {
      id: "verbal-double-meanings",
      label: "One word, two meanings",
      year: 6,
      emoji: "🎭",
      needs: ["verbal-closest-meaning"],
      make: doubleMeaning,
    },
  ],
};
