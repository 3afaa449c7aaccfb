import { pick } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { inOrder, point, type Rule, written } from "../forms.ts";

const SENTENCE: Rule = {
  ruleId: "whole-sentence",
  rule: "A sentence is a group of words that tells a whole thought. It begins with a capital and ends with a mark.",
  concept: "A sentence needs someone or something, and what they do or are.",
};

/** Sentences whose words fit together in one order only. */
const SENTENCES_TO_BUILD: readonly (readonly string[])[] = [
  [
    "My hat is red.",
    "I can see a frog.",
    "We went to the park.",
    "She fed the ducks.",
    "It is my turn.",
    "The bus was late.",
    "Ben can ride a bike.",
    "Look at my tower.",
    "Mum made some soup.",
    "You are my friend.",
    "Dad lost his keys.",
    "They ran up the hill.",
  ],
  [
    "We had jam sandwiches for our lunch.",
    "I wore my boots because it rained.",
    "My sister can swim like a fish.",
    "There are six eggs in the box.",
    "After lunch we played in the park.",
    "Grandpa told me a funny story.",
    "You can come with us tomorrow.",
    "Our cat likes to sleep on my bed.",
    "The film had started when we arrived.",
    "It was too dark to see the path.",
    "Nobody knows where the treasure is hidden.",
    "She never forgets to feed her goldfish.",
  ],
];

const SENTENCE_IDEAS = [
  ["a dog", "because", "The dog is wet because it jumped in the pond."],
  ["the sea", "and", "The sea is blue and the waves are big."],
  ["your breakfast", "but", "I like toast but I do not like eggs."],
  ["a dragon", "when", "The dragon smiles when it eats soup."],
  ["a friend", "because", "I like Sam because he is kind."],
  ["the weather today", "so", "It is cold today so I have a hat on."],
  ["a monster", "but", "The monster is big but it is not scary."],
  ["a birthday party", "and", "We played games and we ate cake."],
  ["a lost sock", "because", "I have one cold foot because my sock is lost."],
  ["a bird", "when", "The bird sings when the sun comes up."],
  ["a train", "so", "The train was late so we sat on a bench."],
  ["a robot", "but", "The robot has a nose but it has no ears."],
] as const;

export function buildSentences(level: Level, random: Random): MadeQuestion {
  if (level === 2) {
    const [topic, link, model] = pick(SENTENCE_IDEAS, random);
    return written(
      {
        question: `Write one sentence about ${topic}. Use the word “${link}”.`,
        model,
        guidance: "Start with a capital letter. Say your sentence aloud before you write it.",
        rows: 3,
        criteria: [
          point("link", `The word “${link}”`, `Join two ideas with the word “${link}”.`, {
            kind: "joined",
            link,
          }),
          point("whole", "A whole sentence, with at least six words", "Say a little more.", {
            kind: "length",
            minWords: 6,
          }),
          point("mark", "A mark at the end", "Put a full stop at the end.", {
            kind: "writing-quality",
            trait: "punctuation-range",
            min: 1,
          }),
        ],
      },
      {
        hint: `Say something about ${topic}. Then say “${link}” and add more.`,
        ...taught({
          ...SENTENCE,
          steps: [
            { say: "Say one idea." },
            { say: "Join a second idea to it.", expr: link },
            { say: "Write it down and read it aloud.", value: model },
          ],
        }),
      },
    );
  }
  const sentence = pick(SENTENCES_TO_BUILD[level] ?? [], random);
  const words = sentence.split(" ");
  return inOrder("Put the words in order to make a sentence.", words, random, {
    hint: "Which word has a capital letter? Which one has a full stop?",
    ...taught({
      ...SENTENCE,
      steps: [
        { say: "The word with the capital letter comes first.", value: words[0] as string },
        { say: "The word with the full stop comes last.", value: words.at(-1) as string },
        { say: "Read the words in between aloud until they sound right.", value: sentence },
      ],
    }),
  });
}
