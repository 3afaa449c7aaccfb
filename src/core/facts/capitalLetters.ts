import { pick, type Random } from "../random.ts";

type CapitalCategory = "name" | "place" | "iword" | "start" | "day";

interface CapitalSentence {
  /** All in lower case, without the full stop. */
  w: readonly string[];
  /** The place, from 0, of the one word that needs a capital. */
  cap: number;
  why: string;
}

/**
 * Only the answer is written with its capital. But for the first word, no other needs one: there is no
 * "Mum", and no "Sun", which some books write so.
 */
const SENTENCES: Readonly<Record<CapitalCategory, readonly string[]>> = {
  name: [
    "my friend Zara likes chess",
    "our dog Rex can swim",
    "we played football with Omar",
    "yesterday Emily lost a tooth",
    "this book belongs to Daniel",
    "her brother Callum plays the drums",
    "the winner was Priya",
    "a rabbit called Pablo ran away",
  ],
  place: [
    "we went to London by train",
    "my aunt lives in Wales",
    "sushi comes from Japan",
    "the train to Scotland was late",
    "her cousin in Spain has a boat",
    "his family moved here from Poland",
    "lions live in Africa",
    "Paris has a very tall tower",
  ],
  iword: [
    "my sister and I built a den",
    "when it rains I stay inside",
    "today I feel very tired",
    "sometimes I forget my lunch",
    "he asked if I was ready",
    "you know that I can swim",
  ],
  start: [
    "The soup is hot",
    "My bike is red",
    "We like to sing",
    "Birds can fly",
    "Some frogs are green",
    "It is time for bed",
  ],
  day: [
    "we have swimming on Monday",
    "last Tuesday it was foggy",
    "please come on Saturday morning",
    "my birthday is in August",
    "in October we picked apples",
    "school starts again in September",
  ],
};

function reasonFor(category: CapitalCategory, word: string, place: number): string {
  switch (category) {
    case "name":
      return `${word} is a name`;
    case "place":
      return `${word} is a place${place === 0 ? ", and it starts the sentence" : ""}`;
    case "iword":
      return "“I” is always a capital";
    case "start":
      return "the first word always starts with a capital";
    case "day":
      return `${word} is a ${word.endsWith("day") ? "day of the week" : "month"}`;
  }
}

function sentencesOf(category: CapitalCategory): CapitalSentence[] {
  return SENTENCES[category].map((sentence) => {
    const words = sentence.split(" ");
    const cap = words.findIndex((word) => /^[A-Z]/.test(word));
    const why = reasonFor(category, words[cap]!, cap);
    return { w: words.map((word) => word.toLowerCase()), cap, why };
  });
}

export const CAPITAL_LETTER_BANK: Readonly<Record<CapitalCategory, readonly CapitalSentence[]>> = {
  name: sentencesOf("name"),
  place: sentencesOf("place"),
  iword: sentencesOf("iword"),
  start: sentencesOf("start"),
  day: sentencesOf("day"),
};

export function capitalCategories(tier: number): CapitalCategory[] {
  if (tier <= 1) return ["name", "start"];
  if (tier <= 2) return ["name", "place", "start"];
  return tier <= 4
    ? ["name", "place", "iword", "start"]
    : ["name", "place", "iword", "start", "day"];
}

interface CapitalQuestion {
  words: readonly string[];
  cap: number;
  why: string;
}

export function capitalQuestion(tier: number, random: Random = Math.random): CapitalQuestion {
  const { w, cap, why } = pick(CAPITAL_LETTER_BANK[pick(capitalCategories(tier), random)], random);
  return { words: w, cap, why };
}
