import { shuffled } from "../../../../src/core/random.ts";
import { choice, type Mistake, taught, typed } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, chain, type Extras, fillTable, type Rule } from "../forms.ts";

const PAST: Rule = {
  ruleId: "past-tense",
  rule: "The past tense is the form of a verb for what has already happened. Most verbs add ed.",
  concept: "The verbs we use most are the oldest ones, and they keep their own old past forms.",
};

/** The verb now, in the past, and how children write the past. */
const PAST_FORMS: Bank<readonly [now: string, past: string, slips: string]> = [
  [
    ["walk", "walked", "walkt walken"],
    ["play", "played", "playd plaid"],
    ["go", "went", "gone goed"],
    ["see", "saw", "see seen"],
    ["eat", "ate", "eat eated"],
    ["run", "ran", "run runned"],
    ["come", "came", "come comed"],
    ["make", "made", "make maked"],
    ["sit", "sat", "sit sitted"],
    ["tell", "told", "tell telled"],
    ["get", "got", "get getted"],
    ["say", "said", "say sayed"],
  ],
  [
    ["swim", "swam", "swim swum"],
    ["drink", "drank", "drink drunk"],
    ["buy", "bought", "buyed boughted"],
    ["bring", "brought", "bring bringed"],
    ["catch", "caught", "catch catched"],
    ["write", "wrote", "write writed"],
    ["fall", "fell", "fall falled"],
    ["keep", "kept", "keep keeped"],
    ["draw", "drew", "draw drawed"],
    ["teach", "taught", "teach teached"],
    ["throw", "threw", "throw throwed"],
    ["begin", "began", "begin begun"],
  ],
  [
    ["fight", "fought", "fight fighted"],
    ["fly", "flew", "fly flown"],
    ["freeze", "froze", "freeze frozen"],
    ["think", "thought", "thinked thoughted"],
    ["steal", "stole", "steal stealed"],
    ["tear", "tore", "tear torn"],
    ["shake", "shook", "shake shaked"],
    ["creep", "crept", "creep creeped"],
    ["drive", "drove", "drive drived"],
    ["spend", "spent", "spend spended"],
    ["wear", "wore", "wear worn"],
    ["speak", "spoke", "speak spoken"],
  ],
];

function adviceOn(slip: string, now: string, isRegular: boolean): string {
  if (isRegular) return "You can hear a t or d at the end, but it is written ed.";
  if (slip === now) return `“${now}” is for today.`;
  return slip.endsWith("ed")
    ? `“${now}” does not follow the ed rule. Try it again after “Yesterday I …”.`
    : `“${slip}” needs a “have” in front: I have ${slip}.`;
}

export function pastTense(level: Level, random: Random): MadeQuestion {
  const verbs = shuffled(PAST_FORMS[level], random);
  const [now, past, slips] = verbs[0] as (typeof verbs)[number];
  const isRegular = past.endsWith("ed");
  const extras: Extras = {
    hint: "Say a sentence with “yesterday” in it. Which form sounds right?",
    ...taught({
      ...PAST,
      steps: [
        { say: "Put the verb after “Yesterday I …”.", expr: now },
        {
          say: isRegular ? "This verb is regular: add ed." : "This verb has its own past form.",
          value: past,
        },
      ],
      visual: chain([`today: ${now}`, `yesterday: ${past}`]),
    }),
  };
  const form = random();
  if (form < 0.4) {
    return choice(
      `Today I ${now}. Yesterday I …`,
      past,
      slips.split(" ").map((slip): Mistake => [slip, adviceOn(slip, now, isRegular)]),
      random,
      extras,
    );
  }
  if (form < 0.75)
    return typed(`Today I ${now}. Yesterday I … Write the missing verb.`, past, extras);
  return fillTable(
    "Write each verb in the past tense.",
    ["Today I …", "Yesterday I …"],
    verbs.slice(0, 3).map(([present, before]) => [present, `*${before}`]),
    extras,
  );
}
