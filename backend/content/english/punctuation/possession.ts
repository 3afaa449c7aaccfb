import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import {
  type Bank,
  clickWords,
  type Extras,
  type Rule,
  sentenceParts,
  typedWords,
} from "../forms.ts";

const POSSESSION: Rule = {
  ruleId: "apostrophe-possession",
  rule: "Write the owner first. Add 's; if the owner already ends in a plural s, add only the apostrophe.",
  concept:
    "Everything before the apostrophe is the owner, so its place shows how many owners there are.",
};

/** The owner and what is owned; a plural owner is marked by its level. */
const OWNERS: Bank<readonly [owner: string, thing: string]> = [
  [
    ["girl", "bike"],
    ["dog", "lead"],
    ["teacher", "mug"],
    ["baby", "blanket"],
    ["king", "crown"],
    ["spider", "web"],
    ["farmer", "tractor"],
    ["boy", "scarf"],
    ["robot", "helmet"],
    ["pirate", "map"],
    ["nurse", "watch"],
    ["tiger", "cubs"],
  ],
  [
    ["girls", "coats"],
    ["dogs", "baskets"],
    ["teachers", "car park"],
    ["babies", "bottles"],
    ["kings", "castles"],
    ["players", "boots"],
    ["farmers", "fields"],
    ["boys", "tent"],
    ["birds", "nests"],
    ["pirates", "ship"],
    ["twins", "kites"],
    ["visitors", "badges"],
  ],
  [
    ["children", "playground"],
    ["men", "choir"],
    ["women", "team"],
    ["people", "bags"],
    ["mice", "hole"],
    ["geese", "pond"],
    ["ladies", "hats"],
    ["wolves", "den"],
    ["sheep", "wool"],
    ["oxen", "cart"],
    ["grandchildren", "photos"],
    ["families", "cars"],
  ],
];

export function possession(level: Level, random: Random): MadeQuestion {
  const [owner, thing] = pick(OWNERS[level], random);
  const isPlural = level > 0;
  const takesOnlyApostrophe = isPlural && owner.endsWith("s");
  const owning = takesOnlyApostrophe ? `${owner}'` : `${owner}'s`;
  const belongs = /s$/.test(thing) ? "belong" : "belongs";
  const why = takesOnlyApostrophe
    ? `There is more than one owner and “${owner}” ends in s, so add only an apostrophe.`
    : `The owner is “${owner}”, which does not end in a plural s, so add 's.`;
  const extras: Extras = {
    hint: "Write the owner first, all of it. Only then think about the apostrophe.",
    ...taught({
      ...POSSESSION,
      steps: [
        { say: "Who owns it?", value: `the ${owner}` },
        { say: why, value: `the ${owning} ${thing}`, ruleRef: "plural-endings" },
      ],
      visual: sentenceParts(`the ${owning} ${thing}`, [
        [owner, "owner"],
        [thing, "what is owned"],
      ]),
      exam: {
        archetype: "Place an apostrophe that shows who owns something",
        trap: "Putting an apostrophe into every word that ends in s.",
        check: "Cover the apostrophe and what follows it. What is left must be the owner.",
        marks: 1,
        commandWord: "Insert",
        earns: ["The apostrophe in exactly the right place"],
      },
    }),
  };
  const form = random();
  if (form < 0.4) {
    const singular = owner.replace(/ies$/, "y").replace(/ves$/, "f").replace(/s$/, "");
    return choice(
      `The ${thing} ${belongs} to the ${owner}. How do you write that?`,
      `the ${owning} ${thing}`,
      [
        takesOnlyApostrophe
          ? [`the ${singular}'s ${thing}`, `This means that there is only one ${singular}.`]
          : [`the ${owner}s' ${thing}`, why],
        [
          `the ${owner}${owner.endsWith("s") ? "" : "s"} ${thing}`,
          "Without an apostrophe nobody can see that something is owned.",
        ],
        [`the ${owner} ${thing}'s`, `The apostrophe belongs to the owner, not to “${thing}”.`],
      ],
      random,
      extras,
    );
  }
  if (form < 0.7) {
    return typedWords(
      `The ${thing} ${belongs} to the ${owner}.\nComplete it: the … ${thing}. Write the missing word.`,
      owning,
      extras,
    );
  }
  const place = pick(
    ["near the shops", "behind the trees", "between two rocks", "by the steps"],
    random,
  );
  return clickWords(
    "One apostrophe is missing. Click the word that needs it.",
    `We found the *${owning.replace("'", "")} ${thing} ${place}.`,
    extras,
  );
}
