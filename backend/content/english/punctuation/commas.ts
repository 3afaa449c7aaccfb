import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import { HOMES } from "../../moneyAndRulers.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { clickWords, type Extras, type Rule, sentenceParts } from "../forms.ts";
import { SENTENCES_WITH_COMMAS } from "./sentencesWithCommas.ts";

const COMMAS: Rule = {
  ruleId: "commas",
  rule: "A comma separates the things in a list, and it separates an opening phrase from the main sentence.",
  concept: "Commas group the words that belong together, so nobody has to read the sentence twice.",
};

/** American schools teach a comma before the last “and” of a list as well. */
function americanList(sentence: string): string {
  return sentence.replace(/(, .*?[^,]) and /, "$1, and ");
}

export function commas(level: Level, random: Random, { region } = HOMES.uk): MadeQuestion {
  const [reason, sentences] = pick(SENTENCES_WITH_COMMAS[level], random);
  const chosen = pick(sentences, random);
  const isAmericanList = region === "us" && level === 0;
  const why = isAmericanList ? reason.replace("but not before", "also before") : reason;
  const sentence = isAmericanList ? americanList(chosen) : chosen;
  const words = sentence.split(" ");
  const first = words.findIndex((word) => word.endsWith(","));
  const before = words.slice(0, first + 1).join(" ");
  const extras: Extras = {
    hint: "Which words belong together? The comma stands where one group ends.",
    ...taught({
      ...COMMAS,
      steps: [
        { say: "Find the words that belong together.", expr: before.slice(0, -1) },
        { say: why, value: sentence },
      ],
      visual: sentenceParts(sentence, [[before, "comma here"]], 0),
      exam: {
        archetype: "Put in the missing commas",
        trap: "Putting a comma wherever you would breathe.",
        check: "Read only the words between your commas. Do they belong together?",
        marks: 1,
        commandWord: "Insert",
        earns: ["Every comma in its place, and no extra one"],
      },
    }),
  };
  if (random() < 0.55) {
    const marked = words.map((word) => (word.endsWith(",") ? `*${word.slice(0, -1)}` : word));
    return clickWords(
      marked.filter((word) => word.startsWith("*")).length > 1
        ? "The commas are missing. Click every word that needs a comma after it."
        : "A comma is missing. Click the word that needs a comma after it.",
      marked.join(" "),
      extras,
    );
  }
  const bare = words.map((word) => word.replace(/,$/, ""));
  const shifted = bare.map((word, i) => (words[i - 1]?.endsWith(",") ? `${word},` : word));
  const early = bare.map((word, i) => (words[i + 1]?.endsWith(",") ? `${word},` : word));
  const extraAt = words.at(-2)?.endsWith(",") ? words.length - 3 : words.length - 2;
  return choice(
    "Which sentence has its commas in the right places?",
    sentence,
    [
      // After a short opening many good writers leave the comma out.
      level === 1
        ? [early.join(" "), `The comma comes a word too early. ${why}`]
        : [bare.join(" "), `There is no comma at all. ${why}`],
      [shifted.join(" ").replace(/,$|,(?=[.?!]$)/, ""), `The comma comes a word too late. ${why}`],
      [
        words.map((word, i) => (i === extraAt ? `${word},` : word)).join(" "),
        `There is one comma too many. ${why}`,
      ],
    ],
    random,
    extras,
  );
}
