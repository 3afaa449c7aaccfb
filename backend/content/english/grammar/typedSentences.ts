import type { Bank } from "../forms.ts";
import type { SentenceType } from "./sentenceTypes.ts";

/** Sentences without their last mark, which would give the type away. */
export const TYPED_SENTENCES: Record<SentenceType, Bank<string>> = {
  statement: [
    ["The bus is late", "I like pears", "My shoe is wet", "Dogs can swim", "We have two cats"],
    [
      "Our team won the cup",
      "The moon is bright tonight",
      "My cousin lives in Rome",
      "Snails have no legs",
    ],
    [
      "I wonder where my glove is",
      "She asked me to close the door",
      "Nobody knows what time it is",
      "The sign tells you to stop",
    ],
  ],
  question: [
    ["Where is my hat", "Can you swim", "Who is at the door", "Is it raining", "What is your name"],
    [
      "How old is your brother",
      "What time does the film start",
      "Did you feed the fish",
      "Why is the sky blue",
    ],
    [
      "Have you seen my glove",
      "What kind of dog is that",
      "How far is it to the station",
      "Would you pass me the salt",
    ],
  ],
  command: [
    ["Close the door", "Sit down", "Wash your hands", "Stop that noise", "Open your book"],
    [
      "Please pass the butter",
      "Mix the flour and the eggs",
      "Do not feed the ducks",
      "Turn left at the shop",
    ],
    [
      "Before you eat, wash your hands",
      "Never run near the pool",
      "Ask your teacher for help",
      "Tell me what happened",
    ],
  ],
  exclamation: [
    [
      "What a big dog that is",
      "How fast you are",
      "What fun we had",
      "How cold it is",
      "What a mess you made",
    ],
    [
      "What a brilliant goal that was",
      "How kind you are",
      "What sharp teeth it has",
      "How loudly he snores",
    ],
    [
      "What strange weather we are having",
      "How far away the stars are",
      "What a long time you took",
      "How she has grown",
    ],
  ],
};
