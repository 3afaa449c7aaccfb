import { pick, shuffled } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, namedWords, pairUp, type Rule, tickAll } from "../forms.ts";

const SYNONYMS: Rule = {
  ruleId: "synonyms",
  rule: "A synonym is a word that means the same, or nearly the same, as another word.",
  concept: "No two words are quite the same, so the one you choose changes the picture a little.",
};

/**
 * A sentence with the word, two synonyms that fit, its opposite, a word that only looks near,
 * and one that fits the sentence and changes its meaning.
 */
const SYNONYM_WORDS: Bank<
  readonly [sentence: string, synonyms: string, opposite: string, near: string, fits: string]
> = [
  [
    ["The giant was {big}.", "large huge", "small", "bag", "friendly"],
    ["I was {glad} to see her.", "happy pleased", "sad", "late", "surprised"],
    ["The {little} mouse hid.", "small tiny", "large", "light", "frightened"],
    ["We {shouted} for help.", "yelled called", "whispered", "looked", "searched"],
    ["The {quick} fox ran off.", "fast speedy", "slow", "quiet", "clever"],
    ["The {angry} bull snorted.", "furious raging", "calm", "hungry", "enormous"],
    ["The water was {cold}.", "chilly freezing", "hot", "clean", "delicious"],
    ["What a {pretty} garden!", "beautiful lovely", "ugly", "private", "peaceful"],
    ["The film was {scary}.", "frightening spooky", "funny", "long", "interesting"],
    ["She is a {clever} girl.", "bright smart", "foolish", "clean", "friendly"],
    ["The {brave} boy dived in.", "bold fearless", "timid", "brown", "youngest"],
    ["I {like} this song.", "enjoy love", "hate", "know", "remember"],
  ],
  [
    ["She {noticed} a tiny door.", "spotted saw", "missed", "needed", "opened"],
    ["The old man was {weary}.", "tired exhausted", "lively", "worried", "kind"],
    ["They {built} a tall tower.", "made constructed", "destroyed", "bought", "climbed"],
    ["It was a {terrible} mistake.", "dreadful awful", "wonderful", "terrific", "surprising"],
    ["The {entire} class laughed.", "whole complete", "half", "noisy", "older"],
    ["He gave a {brief} answer.", "short quick", "lengthy", "brave", "polite"],
    ["We {hurried} to the station.", "rushed dashed", "strolled", "hurt", "cycled"],
    ["The soup was {delicious}.", "tasty scrumptious", "disgusting", "delicate", "hot"],
    ["The path was {dangerous}.", "unsafe risky", "safe", "distant", "muddy"],
    ["Her answer was {correct}.", "right accurate", "wrong", "polite", "funny"],
    ["The children were {excited}.", "thrilled eager", "bored", "exhausted", "outside"],
    ["Her desk is always {tidy}.", "neat orderly", "messy", "tiny", "wooden"],
  ],
  [
    ["Her reply was {courteous}.", "polite respectful", "rude", "courageous", "late"],
    ["The guard was {vigilant}.", "watchful alert", "careless", "violent", "tall"],
    ["He was {reluctant} to jump.", "unwilling hesitant", "eager", "relaxed", "ready"],
    ["The {abundant} harvest fed the village.", "plentiful ample", "scanty", "absent", "early"],
    ["The judge was {impartial}.", "fair unbiased", "prejudiced", "impatient", "old"],
    ["She {concealed} the letter.", "hid covered", "revealed", "cancelled", "burned"],
    ["It was a {tedious} journey.", "boring dull", "fascinating", "tidy", "fast"],
    ["He gave a {candid} answer.", "honest frank", "dishonest", "cautious", "loud"],
    ["The plan was {feasible}.", "possible workable", "impossible", "feeble", "secret"],
    ["The {frail} old dog lay down.", "weak feeble", "strong", "fearful", "wet"],
    ["Her {peculiar} hat made us stare.", "odd strange", "ordinary", "particular", "red"],
    [
      "The {jubilant} fans sang all the way home.",
      "joyful overjoyed",
      "miserable",
      "juvenile",
      "local",
    ],
  ],
];

/** A new word may need "an" where the old one had "a". */
function withRightArticle(sentence: string): string {
  return sentence.replace(/\ba (?=[aeiou]|honest)/g, "an ");
}

export function synonyms(level: Level, random: Random): MadeQuestion {
  const rows = shuffled(SYNONYM_WORDS[level], random);
  const [line, list, opposite, near, fits] = rows[0] as (typeof rows)[number];
  const [start, word, end] = line.split(/[{}]/) as [string, string, string];
  const sentence = start + word + end;
  const right = list.split(" ");
  const synonym = pick(right, random);
  const extras: Extras = {
    hint: `Take “${word}” out and try each word in its place. When does the meaning stay the same?`,
    ...taught({
      ...SYNONYMS,
      steps: [
        { say: `What does “${word}” mean in this sentence?`, expr: sentence },
        {
          say: "Swap it for another word and keep the meaning.",
          value: withRightArticle(start + synonym + end),
        },
      ],
      visual: namedWords(sentence, [[word, synonym]]),
      exam: {
        archetype: "Find a word closest in meaning",
        trap: "Choosing a word that looks like the first one, or its opposite.",
        check: "Read the sentence with your word in it. Has the meaning changed?",
        marks: 1,
        commandWord: "Find",
        earns: ["A word that could take the place of the first one"],
      },
    }),
  };
  const form = random();
  if (form < 0.5) {
    return choice(
      `${sentence}\nWhich word means nearly the same as “${word}”?`,
      synonym,
      [
        [opposite, `“${opposite}” is the opposite of “${word}”.`],
        [near, `“${near}” changes the meaning. Try it in the sentence.`],
        [fits, `“${fits}” fits the sentence, but then it says something else.`],
      ],
      random,
      extras,
    );
  }
  if (form < 0.8) {
    return tickAll(
      `${sentence}\nChoose the two words that could take the place of “${word}”.`,
      right,
      [opposite, near],
      random,
      extras,
    );
  }
  return pairUp(
    "Match the words that mean nearly the same.",
    rows
      .slice(0, 4)
      .map(([other, others]) => [other.split(/[{}]/)[1] as string, others.split(" ")[0] as string]),
    random,
    { ...extras, hint: "Start with the pair that you are sure about." },
  );
}
