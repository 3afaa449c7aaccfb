import { pick, randInt, shuffled } from "../../../src/core/random.ts";
import type { VisualSpec } from "../../../src/questions/types.ts";
import { choice, type Mistake, taught } from "../make.ts";
import type { Level, MadeQuestion, Random, Topic } from "../types.ts";
import { SAME_CHANGE, SAME_LINK, SAME_MEANING, UNDO } from "./rules.ts";

const ALPHABET = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

/** The letter at a place, going round from Z to A. */
function letterAt(place: number): string {
  return ALPHABET[((place % 26) + 26) % 26] as string;
}

function shift(word: string, steps: (place: number) => number): string {
  return [...word].map((letter, i) => letterAt(ALPHABET.indexOf(letter) + steps(i))).join("");
}

function onAlphabet(letter: string): VisualSpec {
  return {
    kind: "number-line",
    params: { min: 1, max: 26, mark: ALPHABET.indexOf(letter) + 1 },
    caption: `A is letter 1 and Z is letter 26. ${letter} is letter ${ALPHABET.indexOf(letter) + 1}.`,
  };
}

function jump(size: number): string {
  const letters = `${Math.abs(size)} letter${Math.abs(size) === 1 ? "" : "s"}`;
  return `${letters} ${size > 0 ? "forward" : "back"}`;
}

/** Each row of letters moves by its own rule: `jumps` are the steps between its terms. */
function letterSequence(level: Level, random: Random): MadeQuestion {
  const steady = (size: number) => [size, size, size, size];
  const sizes = shuffled([1, 2, 3, -1, -2], random);
  const rows =
    level === 0
      ? [steady(randInt(1, 3, random))]
      : level === 1
        ? sizes.slice(0, 2).map(steady)
        : [[1, 2, 3, 4], steady(sizes[0] as number)];
  const letters = rows.map((jumps) => {
    const total = jumps.reduce((sum, size) => sum + size, 0);
    let place = total > 0 ? randInt(0, 25 - total, random) : randInt(-total, 25, random);
    return [place, ...jumps.map((size) => (place += size))].map(letterAt);
  });
  const terms = [0, 1, 2, 3, 4].map((i) => letters.map((row) => row[i]).join(""));
  const answer = terms[4] as string;
  const places = rows.length === 1 ? ["The letter"] : ["The first letter", "The second letter"];
  const mistakes = [0, 1].flatMap((row): Mistake[] => {
    const jumps = rows[row];
    if (!jumps) return [];
    const off = (by: number) =>
      letters.map((list, i) => (i === row ? shift(list[4] as string, () => by) : list[4])).join("");
    const which = rows.length === 1 ? "" : ` with ${places[row]?.toLowerCase()}`;
    return [
      [off(-1), `You stopped one letter too early${which}.`],
      [off(1), `You went one letter too far${which}.`],
    ];
  });
  return choice(
    `Which ${level === 0 ? "letter comes" : "letters come"} next?\n${terms.slice(0, 4).join("   ")}   ?`,
    answer,
    [
      ...shuffled(mistakes, random),
      [terms[3] as string, "This repeats the last term. The letters keep moving."],
    ],
    random,
    {
      hint:
        level === 0
          ? "Write out the alphabet and count the jump between two neighbours."
          : "Cover the second letters and look only at the first ones. Then swap.",
      ...taught({
        steps: rows.map((jumps, row) => ({
          say:
            jumps[0] === jumps[1]
              ? `${places[row]} moves ${jump(jumps[0] as number)} each time.`
              : `${places[row]} moves by one more each time: ${jumps.slice(0, 3).join(", ")}, then ${jumps[3]}.`,
          expr: `${letters[row]?.[3]}, ${jump(jumps[3] as number)}`,
          value: letters[row]?.[4],
        })),
        ...SAME_CHANGE,
        concept: "Letters have a fixed order, so they can follow number patterns.",
        visual: onAlphabet(answer[0] as string),
        exam: {
          archetype: "Letter sequences",
          trap: "Counting the letter you start on. A jump starts with the next letter.",
          check: "Test your jump on every pair of neighbours, not only on the last one.",
          marks: 1,
        },
      }),
    },
  );
}

const CODE_WORDS: readonly (readonly string[])[] = [
  ["CAT", "DOG", "SUN", "BED", "HAT", "PIG", "CUP", "BUS", "MAP", "FOX", "JAM", "LEG"],
  ["FISH", "BIRD", "TREE", "MILK", "LAMP", "FROG", "CAKE", "DUCK", "SHIP", "STAR", "GOLD"],
  ["HOUSE", "BREAD", "TIGER", "PLANT", "CHAIR", "WATER", "CLOUD", "HORSE", "LEMON", "TRAIN"],
];

interface Cipher {
  says: string;
  steps: (place: number) => number;
}

function cipherFor(level: Level, random: Random): Cipher {
  if (level < 2) {
    const size = level === 0 ? 1 : pick([2, 3, -1, -2], random);
    return { says: `Every letter moves ${jump(size)}.`, steps: () => size };
  }
  const up = randInt(1, 2, random);
  const down = -randInt(1, 2, random);
  return {
    says: `The letters take turns: ${jump(up)}, then ${jump(down)}.`,
    steps: (place) => (place % 2 === 0 ? up : down),
  };
}

function letterCode(level: Level, random: Random): MadeQuestion {
  const { says, steps } = cipherFor(level, random);
  // A move past A or Z would need a rule of its own.
  const staysInside = (word: string) =>
    [...word].every((letter, i) => ALPHABET[ALPHABET.indexOf(letter) + steps(i)]);
  const [example = "", word = ""] = shuffled((CODE_WORDS[level] ?? []).filter(staysInside), random);
  const isReading = level > 0 && random() < 0.5;
  const code = shift(word, steps);
  const [given, answer] = isReading ? [code, word] : [word, code];
  const back = (place: number) => -steps(place);
  const shared = (other: string) => [...other].filter((letter, i) => letter === word[i]).length;
  const mistakes: Mistake[] = isReading
    ? // Anything but a word would be seen to be wrong without the code.
      shuffled(CODE_WORDS[level] ?? [], random)
        .filter((other) => other !== word && other !== example)
        .sort((a, b) => shared(b) - shared(a))
        .map((other) => [other, `${other} would be written ${shift(other, steps)}.`])
    : [
        [shift(word, back), "You moved the letters the wrong way."],
        [shift(code, (i) => (i === word.length - 1 ? 1 : 0)), "Check the last letter again."],
        [shift(code, (i) => (i === 1 ? -1 : 0)), "Check the second letter again."],
      ];
  return choice(
    isReading
      ? `In a code, ${example} is written ${shift(example, steps)}. Which word is written ${given}?`
      : `In a code, ${example} is written ${shift(example, steps)}. How is ${given} written?`,
    answer,
    mistakes,
    random,
    {
      hint: `Write ${shift(example, steps)} under ${example}. How far does each letter move?`,
      ...taught({
        steps: [
          {
            say: `Compare the example letter by letter. ${says}`,
            expr: example,
            value: shift(example, steps),
          },
          {
            say: isReading
              ? "To read a code, make the same moves backwards."
              : "Make the same moves with the new word.",
            expr: given,
            value: answer,
          },
        ],
        ...(isReading ? UNDO : SAME_LINK),
        concept:
          "A code works both ways. Whoever knows the rule can go forward to hide a message and back to read it.",
        visual: onAlphabet(answer[0] as string),
      }),
    },
  );
}

/**
 * Words made from the letters of one word, in which no letter comes twice. None stands in that word
 * as it is: its code could be copied.
 */
const SPELL_FROM: readonly (readonly [from: string, words: string])[] = [
  ["STREAM", "TEAM MEAT STAR EAST SEAT TEAR RATE ARMS REST SAME STEAM SMART"],
  ["PLANTS", "SLAP PAST SALT LAST SNAP NAPS PANTS SLANT SPLAT"],
  ["FRIEND", "FIND FIRE RIDE FINE DINE FERN FRIED DINER FIRED"],
  ["BREAKS", "BAKE BEAR RAKE BEAK BARK BASE SEAR BRAKE BAKER"],
  ["GARDEN", "DEAR READ GEAR NEAR EARN DARE RANGE ANGER GRAND"],
  ["POINTS", "SPIN SPOT STOP POST PINT INTO SNIP TOPS PINTS"],
  ["CHORES", "SHOE HERO ROSE CORE HOSE HORSE SHORE"],
];

/** Two words without a common letter, and words that need letters of both. */
const SPELL_FROM_TWO: readonly (readonly [one: string, two: string, words: string])[] = [
  ["STAR", "LINE", "TRAIN SNAIL TRIAL ALERT LEARN STALE"],
  ["FISH", "DOVE", "HIDE DIVE SIDE FIVE SHOVE VOID"],
  ["CAMP", "TIDE", "MATE TAPE TEAM PACE ACTED TIMED"],
  ["ROSE", "LAMP", "REAL MOLE SLOPE POLAR PEARL SOLAR"],
];

function numberCode(level: Level, random: Random): MadeQuestion {
  const digits = shuffled([1, 2, 3, 4, 5, 6, 7, 8], random);
  const [keys, list] =
    level === 2
      ? (([one, two, words]) => [[one, two], words] as const)(pick(SPELL_FROM_TWO, random))
      : (([from, words]) => [[from], words] as const)(pick(SPELL_FROM, random));
  const letters = keys.join("");
  const encode = (word: string) => [...word].map((l) => digits[letters.indexOf(l)]).join("");
  const words = shuffled(list.split(" "), random);
  const word = words[0] as string;
  const given = keys.map((key) => `${key} is ${encode(key)}`).join(" and ");
  const swap = (text: string, i: number) =>
    text.slice(0, i) + text[i + 1] + text[i] + text.slice(i + 2);
  const same = words.filter((other) => other !== word && other.length === word.length);
  const isReading = level > 0 && same.length > 2 && random() < 0.6;
  const mistakes: Mistake[] = isReading
    ? same.map((other) => [other, `${other} would be written ${encode(other)}.`])
    : [
        [swap(encode(word), 1), "These are the right digits, but two of them have changed places."],
        [swap(encode(word), 0), "Check the first two digits: they are the wrong way round."],
        [
          [...encode(word)].reverse().join(""),
          "This is the code read backwards. Write the digits in the order of the letters.",
        ],
      ];
  return choice(
    isReading
      ? `In a number code, ${given}. Which word is ${encode(word)}?`
      : `In a number code, ${given}. What is the code for ${word}?`,
    isReading ? word : encode(word),
    mistakes,
    random,
    {
      hint: "Write each digit under its letter first.",
      ...taught({
        steps: [
          {
            say: "Write the digits under the letters. Each letter keeps its digit.",
            expr: [...letters].join(" "),
            value: [...encode(letters)].join(" "),
          },
          {
            say: isReading ? "Look up each digit." : "Look up each letter.",
            expr: isReading ? encode(word) : word,
            value: isReading ? word : encode(word),
          },
        ],
        ...SAME_MEANING,
        concept: "A key turns a long puzzle into looking things up, one at a time.",
        visual: {
          kind: "text-parts",
          params: {
            text: `${word} = ${encode(word)}`,
            spans: [word, encode(word)],
            roles: ["word", "code"],
          },
        },
      }),
    },
  );
}

export const codesTopic: Topic = {
  id: "verbal-codes-and-sequences",
  title: "Letter patterns and codes",
  year: 5,
  emoji: "🔐",
  intro:
    "The alphabet has an order, and that makes secret messages possible. Find the rule and you can read them.",
  skills: [
    {
      id: "verbal-letter-sequences",
      label: "Letter sequences",
      year: 4,
      emoji: "🔡",
      make: letterSequence,
    },
    {
      id: "verbal-number-codes",
      label: "Number codes for words",
      year: 4,
      emoji: "🔢",
      make: numberCode,
    },
    {
      id: "verbal-letter-codes",
      label: "Letter codes",
      year: 5,
      emoji: "🗝️",
      needs: ["verbal-letter-sequences"],
      make: letterCode,
    },
  ],
};
