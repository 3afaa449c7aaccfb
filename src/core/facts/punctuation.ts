import { pick, type Random, shuffle } from "../random.ts";

type PunctuationCategory = "caps" | "question" | "commas" | "apostrophe" | "speech";

interface PunctuationItem {
  good: string;
  /** The same sentence with one fault each. */
  bad: readonly [string, string, string];
}

// biome-ignore format: a sentence and its versions are compared best close together
export const PUNCTUATION_BANK: Readonly<Record<PunctuationCategory, readonly PunctuationItem[]>> = {
  caps: [
    { good: "The cat is asleep.",
      bad: ["the cat is asleep.", "The cat is asleep", "The cat is Asleep."] },
    { good: "We like to play outside.",
      bad: ["we like to play outside.", "We like to play outside", "We like to Play outside."] },
    { good: "My bike has a loud bell.",
      bad: ["my bike has a loud bell.", "My bike has a loud bell", "My Bike has a loud bell."] },
    { good: "It is raining today.",
      bad: ["it is raining today.", "It is raining today", "It is Raining today."] },
    { good: "Our dog ate the cake.",
      bad: ["our dog ate the cake.", "Our dog ate the cake", "Our dog ate the Cake."] },
    { good: "Frogs can jump very far.",
      bad: ["frogs can jump very far.", "Frogs can jump very far", "Frogs can jump Very far."] },
  ],
  question: [
    { good: "Where is my other shoe?",
      bad: ["Where is my other shoe.", "where is my other shoe?", "Where is my other shoe"] },
    { good: "Can we go to the park?",
      bad: ["Can we go to the park.", "can we go to the park?", "Can we go to the park"] },
    { good: "What time is lunch?",
      bad: ["What time is lunch.", "what time is lunch?", "What time is lunch"] },
    { good: "Do fish ever sleep?",
      bad: ["Do fish ever sleep.", "do fish ever sleep?", "Do fish ever sleep"] },
    { good: "How old is your brother?",
      bad: ["How old is your brother.", "how old is your brother?", "How old is your brother"] },
  ],
  // No version has a comma before the "and" alone: some books are printed that way.
  commas: [
    { good: "I packed socks, shorts and a hat.",
      bad: [
        "I packed socks shorts and a hat.",
        "I packed socks, shorts, and, a hat.",
        "I packed, socks shorts and a hat.",
      ] },
    { good: "We saw lions, zebras and monkeys.",
      bad: [
        "We saw lions zebras and monkeys.",
        "We saw lions, zebras, and, monkeys.",
        "We saw lions zebras and, monkeys.",
      ] },
    { good: "You need eggs, milk and flour.",
      bad: [
        "You need eggs milk and flour.",
        "You need eggs, milk, and, flour.",
        "You need, eggs milk and flour.",
      ] },
    { good: "The soup was hot, thick and tasty.",
      bad: [
        "The soup was hot thick and tasty.",
        "The soup was hot, thick, and, tasty.",
        "The soup was, hot thick and tasty.",
      ] },
    { good: "Cats, dogs and rabbits make good pets.",
      bad: [
        "Cats dogs and rabbits make good pets.",
        "Cats, dogs, and, rabbits make good pets.",
        "Cats dogs and rabbits, make good pets.",
      ] },
  ],
  apostrophe: [
    { good: "I can't find my coat.",
      bad: ["I cant find my coat.", "I ca'nt find my coat.", "I can't find my coat"] },
    { good: "We're late for school.",
      bad: ["Were late for school.", "Wer'e late for school.", "We're late for school"] },
    { good: "It's a sunny day.",
      bad: ["Its a sunny day.", "Its' a sunny day.", "It's a sunny day"] },
    { good: "The children's coats are wet.",
      bad: [
        "The childrens coats are wet.",
        "The childrens' coats are wet.",
        "The childrens coat's are wet.",
      ] },
    { good: "Somebody's phone is ringing.",
      bad: [
        "Somebodys phone is ringing.",
        "Somebodys' phone is ringing.",
        "Somebody's phone is ringing",
      ] },
  ],
  speech: [
    { good: "“The last train leaves at nine,” said the guard.",
      bad: [
        "“The last train leaves at nine” said the guard.",
        "The last train leaves at nine, said the guard.",
        "“the last train leaves at nine,” said the guard.",
      ] },
    { good: "“Let's go home,” said Mum.",
      bad: ["“Let's go home, said” Mum.", "Let's go home, said Mum.", "“Let's go home,” said Mum"] },
    { good: "“Somebody has eaten my porridge,” growled the bear.",
      bad: [
        "“Somebody has eaten my porridge, growled the bear.",
        "Somebody has eaten my porridge, growled the bear.",
        "“somebody has eaten my porridge,” growled the bear.",
      ] },
    { good: "“My tooth is wobbly,” whispered Sam.",
      bad: [
        "“My tooth is wobbly, whispered” Sam.",
        "My tooth is wobbly, whispered Sam.",
        "“My tooth is wobbly,” whispered Sam",
      ] },
    { good: "The captain shouted, “There is land ahead!”",
      bad: [
        "The captain shouted, “There is land ahead!",
        "The captain shouted, There is land ahead!",
        "The captain shouted, “there is land ahead!”",
      ] },
  ],
};

export function punctuationCategories(tier: number): PunctuationCategory[] {
  if (tier <= 2) return ["caps", "question"];
  if (tier <= 4) return ["caps", "question", "commas"];
  return tier <= 6 ? ["question", "commas", "apostrophe"] : ["commas", "apostrophe", "speech"];
}

interface PunctuationQuestion {
  good: string;
  options: string[];
}

export function punctuationQuestion(
  categories: readonly PunctuationCategory[],
  random: Random = Math.random,
): PunctuationQuestion {
  const { good, bad } = pick(PUNCTUATION_BANK[pick(categories, random)], random);
  return { good, options: shuffle([good, ...bad], random) };
}
