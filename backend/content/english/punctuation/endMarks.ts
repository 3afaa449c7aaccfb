import { shuffled } from "../../../../src/core/random.ts";
import { choice, type Mistake, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, fillGaps, type Rule, sentenceParts } from "../forms.ts";

const END_MARKS: Rule = {
  ruleId: "end-marks",
  rule: "A sentence ends with a full stop, a question mark or an exclamation mark.",
  concept: "The last mark tells the reader which voice to use.",
};

const MARKS = {
  ".": ["full stop", "It calmly tells you something, so it ends with a full stop."],
  "?": ["question mark", "It asks for an answer, so it ends with a question mark."],
  "!": [
    "exclamation mark",
    "It starts with What or How and shows a strong feeling, or it is a shout.",
  ],
} as const;

type Mark = keyof typeof MARKS;

const SENTENCES_TO_END: Bank<string> = [
  [
    "Where is my coat?",
    "I can see a duck.",
    "Who ate my bun?",
    "We went to the shop.",
    "Can you hop?",
    "The sun is behind a cloud.",
    "What is your name?",
    "My cat has a black tail.",
    "Is it time to go?",
    "The bus was full.",
    "When is your party?",
    "I have two sisters.",
  ],
  [
    "What a lovely surprise!",
    "How tall you are!",
    "Why did the baby cry?",
    "We sat on the carpet.",
    "What a noise that was!",
    "What time is it?",
    "How do you spell your name?",
    "How funny that clown is!",
    "My uncle is a doctor.",
    "Have you seen my glove?",
    "Has it stopped raining?",
    "The lake was frozen.",
  ],
  [
    "I wonder what is in the box.",
    "What an amazing goal that was!",
    "What makes the sea salty?",
    "She asked me where I lived.",
    "How quickly the summer went!",
    "How quickly can you run?",
    "Nobody knows why he left.",
    "What strange shoes he is wearing!",
    "Did you ask how old she is?",
    "I can guess what you saw.",
    "How many legs does a spider have?",
    "What big eyes you have!",
  ],
];

export function endMarks(level: Level, random: Random): MadeQuestion {
  const sentences = shuffled(SENTENCES_TO_END[level], random);
  const sentence = sentences[0] as string;
  const mark = sentence.slice(-1) as Mark;
  const [name, why] = MARKS[mark];
  const extras: Extras = {
    hint: "Read it aloud. Are you telling, asking or calling out?",
    ...taught({
      ...END_MARKS,
      steps: [
        { say: "Read the sentence aloud and listen to your voice.", expr: sentence.slice(0, -1) },
        { say: why, value: mark },
      ],
      visual: sentenceParts(sentence, [[mark, name]], 0),
    }),
  };
  if (random() < 0.6) {
    return choice(
      `${sentence.slice(0, -1)}\nHow should this sentence end?`,
      `${name} ${mark}`,
      [
        ...(Object.keys(MARKS) as Mark[])
          .filter((other) => other !== mark)
          .map((other): Mistake => [`${MARKS[other][0]} ${other}`, why]),
        ["comma ,", "A comma stands inside a sentence. It never ends one."],
      ],
      random,
      extras,
    );
  }
  const second = sentences.find((other) => !other.endsWith(mark)) as string;
  return fillGaps(
    "Choose the mark that ends each sentence.",
    [sentence, second].map((text) => `${text.slice(0, -1)} {${text.slice(-1)}}`).join(" "),
    [".", "?", "!", ","],
    random,
    extras,
  );
}
