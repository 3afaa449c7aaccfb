import { shuffled } from "../../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { chain, type Extras, type Rule, sortInto } from "../forms.ts";

const REGISTER: Rule = {
  ruleId: "formal-informal",
  rule: "Formal words suit people you do not know well. Informal words suit friends.",
  concept: "Readers hear a voice in your words, and they expect it to fit the occasion.",
};

const CONNOTATION: Rule = {
  ruleId: "connotation",
  rule: "A connotation is the feeling that a word brings with it, on top of its meaning.",
  concept: "Two words can name the same thing, yet one praises and the other blames.",
};

/** Informal words, their formal partners, and a sentence from a formal letter. */
const FORMAL_WORDS: readonly (readonly [informal: string, formal: string, sentence: string])[] = [
  ["ask for", "request", "I am writing to ___ a refund."],
  ["buy", "purchase", "Visitors may ___ tickets at the desk."],
  ["help", "assist", "Our staff will gladly ___ you."],
  ["sort out", "resolve", "We hope to ___ the problem soon."],
  ["start", "commence", "The concert will ___ at seven o'clock."],
  ["tell", "inform", "We regret to ___ you that the pool is closed."],
  ["find out", "discover", "We were surprised to ___ that the clock was broken."],
  ["say sorry", "apologise", "I wish to ___ for the delay."],
  ["go up", "increase", "Prices will ___ in April."],
  ["put up with", "tolerate", "We cannot ___ such noise."],
  ["look into", "investigate", "Please ___ this matter at once."],
  ["get", "receive", "You will ___ a reply within a week."],
  ["enough", "sufficient", "Please allow ___ time for your journey."],
  ["get rid of", "remove", "Please ___ all litter from the beach."],
];

/** What someone does, and the words of a friend and of a critic for it. */
const LOADED_WORDS: readonly (readonly [does: string, kind: string, unkind: string])[] = [
  ["asks many questions", "curious", "nosy"],
  ["is careful with money", "thrifty", "stingy"],
  ["is sure of their skills", "confident", "arrogant"],
  ["does not give up", "determined", "stubborn"],
  ["takes things easy", "relaxed", "lazy"],
  ["says exactly what they think", "honest", "tactless"],
  ["keeps everything tidy", "neat", "fussy"],
  ["loves games and jokes", "playful", "childish"],
  ["takes risks", "daring", "reckless"],
  ["thinks before acting", "careful", "timid"],
  ["spends a lot on presents", "generous", "wasteful"],
  ["talks a lot", "sociable", "long-winded"],
];

function formalWords(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(FORMAL_WORDS, random);
  const [informal, formal, sentence] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: "Imagine the word on an official notice. Then imagine it in a text to a friend.",
    ...taught({
      ...REGISTER,
      steps: [
        { say: "Who is going to read it? Somebody you do not know needs a formal word." },
        { say: `“${informal}” is what you would say to a friend.`, value: formal },
      ],
      visual: chain([informal, formal]),
    }),
  };
  if (level === 0) {
    return sortInto(
      "Sort the words: everyday or formal?",
      ["everyday", "formal"],
      rows.slice(0, 2).flatMap(([casual, polite]): [string, string][] => [
        [casual, "everyday"],
        [polite, "formal"],
      ]),
      random,
      extras,
    );
  }
  return choice(
    `${sentence}\nThis is from a formal letter. Which of the words that fit is the most formal?`,
    formal,
    [
      [informal, `“${informal}” means the same, but it is less formal.`],
      ...rows
        .slice(1, 3)
        .map(
          ([casual, other]): Mistake => [other, `“${other}” is formal, but it means “${casual}”.`],
        ),
    ],
    random,
    extras,
  );
}

export function wordChoice(level: Level, random: Random): MadeQuestion {
  if (level < 2) return formalWords(level, random);
  const rows = shuffled(LOADED_WORDS, random);
  const [does, kind, unkind] = rows[0] as (typeof rows)[number];
  const extras: Extras = {
    hint: "Which word would you like to hear about yourself?",
    ...taught({
      ...CONNOTATION,
      steps: [
        { say: `Both words are for someone who ${does}.`, expr: `${kind}, ${unkind}` },
        { say: `The word “${kind}” praises the person, and “${unkind}” finds fault.` },
      ],
      visual: chain([unkind, kind]),
      exam: {
        archetype: "Explain the effect of a word",
        trap: "Saying only what the word means, and not how it makes the reader feel.",
        check: "Swap the word for a plain one. What is lost?",
        marks: 2,
        commandWord: "Explain",
        earns: ["The meaning of the word", "The feeling it gives the reader"],
      },
    }),
  };
  if (random() < 0.6) {
    const isPraise = random() < 0.5;
    const answer = isPraise ? kind : unkind;
    return choice(
      `Dana ${does}. Which word would ${isPraise ? "an admirer" : "a critic"} use for Dana?`,
      answer,
      [
        [isPraise ? unkind : kind, `This word ${isPraise ? "finds fault" : "praises"}.`],
        ...rows
          .slice(1, 3)
          .map(
            (row): Mistake => [isPraise ? row[1] : row[2], `This is for someone who ${row[0]}.`],
          ),
      ],
      random,
      extras,
    );
  }
  return sortInto(
    "Does each word praise or criticise?",
    ["praises", "criticises"],
    rows.slice(0, 3).flatMap(([, good, bad]): [string, string][] => [
      [good, "praises"],
      [bad, "criticises"],
    ]),
    random,
    extras,
  );
}
