import { pick, shuffled } from "../../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Extras, type Rule, sentenceParts, some, someWith, sortInto } from "../forms.ts";
import { TYPED_SENTENCES } from "./typedSentences.ts";

const SENTENCE_TYPES: Rule = {
  ruleId: "sentence-types",
  rule: "A statement tells, a question asks, a command gives an order, and an exclamation starts with What or How.",
  concept: "The job of a sentence decides its word order and its last mark.",
};

const TYPE_TESTS = {
  statement: "A statement tells you something.",
  question: "A question asks for an answer.",
  command: "A command tells someone to do something, and usually starts with its verb or “please”.",
  exclamation: "An exclamation starts with “What” or “How” and is full of feeling.",
} as const;

export type SentenceType = keyof typeof TYPE_TESTS;

export function sentenceTypes(level: Level, random: Random): MadeQuestion {
  const types = shuffled(Object.keys(TYPE_TESTS) as SentenceType[], random);
  const [type, ...others] = types as [SentenceType, ...SentenceType[]];
  const sentence = pick(TYPED_SENTENCES[type][level], random);
  const extras: Extras = {
    hint: "What does the speaker want: to tell, to ask, to give an order, or to show a strong feeling?",
    ...taught({
      ...SENTENCE_TYPES,
      steps: [
        { say: "Look at the first words and ask what the sentence is for.", expr: sentence },
        { say: TYPE_TESTS[type], value: type },
      ],
      visual: sentenceParts(sentence, [[sentence.split(" ")[0] as string, "first word"]], 0),
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `${sentence}\nThe last mark is missing. What type of sentence is this?`,
      type,
      others.map((other) => [other, TYPE_TESTS[other]]),
      random,
      extras,
    );
  }
  if (form < 0.75) {
    return choice(
      `Which of these is ${type === "exclamation" ? "an" : "a"} ${type}?`,
      sentence,
      others.map(
        (other): Mistake => [
          pick(TYPED_SENTENCES[other][level], random),
          `That is ${other === "exclamation" ? "an" : "a"} ${other}. ${TYPE_TESTS[other]}`,
        ],
      ),
      random,
      extras,
    );
  }
  const bins = types.slice(0, 2);
  const sentencesOf = (bin: SentenceType) =>
    bin === type
      ? someWith(sentence, TYPED_SENTENCES[bin][level], 2, random)
      : some(TYPED_SENTENCES[bin][level], 2, random);
  return sortInto(
    "What type of sentence is each of these?",
    bins,
    bins.flatMap((bin) => sentencesOf(bin).map((item): [string, string] => [item, bin])),
    random,
    extras,
  );
}
