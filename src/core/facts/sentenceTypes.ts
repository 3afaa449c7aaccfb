import { pick, type Random, shuffle } from "../random.ts";

type SentenceType = "statement" | "question" | "command" | "exclamation";

export const SENTENCE_TYPES: Readonly<Record<SentenceType, { label: string; why: string }>> = {
  statement: {
    label: "Statement",
    why: "It tells you something and ends with a full stop.",
  },
  question: {
    label: "Question",
    why: "It asks something and ends with a question mark.",
  },
  command: {
    label: "Command",
    why: "It tells you to do something (an imperative).",
  },
  exclamation: {
    label: "Exclamation",
    why: "It shows strong feeling and ends with an exclamation mark.",
  },
};

interface Sentence {
  s: string;
  t: SentenceType;
  band: number;
}

type Row = readonly [band: number, sentence: string];

/**
 * The end mark alone never tells: commands end with a full stop, like statements. A statement may tell
 * of a question or of a command, and a command may open with something else than its verb.
 */
const ROWS: Readonly<Record<SentenceType, readonly Row[]>> = {
  statement: [
    [1, "The dog is brown."],
    [1, "I like pizza."],
    [1, "We walk to school."],
    [2, "It snowed last night."],
    [2, "My sister plays the drums."],
    [2, "Bees make honey."],
    [3, "The library opens at nine o'clock."],
    [4, "You need a ticket to get in."],
    [5, "He wondered what was in the box."],
    [6, "I told you to tidy your room."],
    [7, "What I need is a good night's sleep."],
    [8, "How the magician escaped is still a mystery."],
  ],
  question: [
    [1, "What is your name?"],
    [1, "Are you hungry?"],
    [2, "Where do penguins live?"],
    [2, "Can you ride a bike?"],
    [3, "Who left the door open?"],
    [3, "Would you like some water?"],
    [5, "Have you ever seen a shooting star?"],
    [6, "You have fed the cat, haven't you?"],
    [7, "Which of these keys opens the shed?"],
    [8, "If it rains, what shall we do instead?"],
  ],
  command: [
    [3, "Close the door."],
    [3, "Wash your hands."],
    [3, "Please sit down."],
    [4, "Put your coat on the hook."],
    [4, "Mix the flour and the eggs."],
    [5, "Don't touch the hot pan."],
    [6, "Turn left at the traffic lights."],
    [7, "Before you cross the road, look both ways."],
    [8, "Never swim here alone."],
    [8, "If the alarm rings, leave the building calmly."],
  ],
  exclamation: [
    [4, "What a huge spider that is!"],
    [4, "How cold it is today!"],
    [4, "What big teeth you have!"],
    [5, "How fast she can run!"],
    [6, "What a mess you have made!"],
    [6, "How brave the firefighters were!"],
    [7, "What an extraordinary story he told us!"],
    [8, "How quickly the holidays have gone by!"],
  ],
};

const TYPES = Object.keys(SENTENCE_TYPES) as SentenceType[];

export const SENTENCE_BANK: readonly Sentence[] = TYPES.flatMap((t) =>
  ROWS[t].map(([band, s]) => ({ s, t, band })),
);

interface SentenceTypeQuestion {
  sentence: string;
  ans: SentenceType;
  opts: SentenceType[];
  why: string;
}

export function sentenceTypeQuestion(
  tier: number,
  random: Random = Math.random,
): SentenceTypeQuestion {
  const pool = SENTENCE_BANK.filter(({ band }) => band <= Math.max(2, tier));
  const { s, t } = pick(pool, random);
  return { sentence: s, ans: t, opts: shuffle(TYPES, random), why: SENTENCE_TYPES[t].why };
}
