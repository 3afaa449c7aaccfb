import { capitalise } from "../../../../src/core/facts/capitalise.ts";
import { pick } from "../../../../src/core/random.ts";
import { choice, taught, typed } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, eitherOr, type Rule, sentenceParts } from "../forms.ts";

const VOICE: Rule = {
  ruleId: "active-passive",
  rule: "In the active voice the subject does the action. In the passive voice the action is done to the subject.",
  concept: "The passive is made with a form of be, and it lets you leave out who did it.",
};

/** Who does it, the verb in the past and after “was”, and what it is done to. */
const DEEDS: Bank<readonly [doer: string, past: string, done: string, target: string]> = [
  [
    ["the dog", "chased", "chased", "the cat"],
    ["the chef", "cooked", "cooked", "the meal"],
    ["the storm", "damaged", "damaged", "the roof"],
    ["the pirates", "buried", "buried", "the treasure"],
    ["the nurse", "cleaned", "cleaned", "the cut"],
    ["the spider", "trapped", "trapped", "the fly"],
    ["the girl", "painted", "painted", "the fence"],
    ["the goalkeeper", "saved", "saved", "the penalty"],
  ],
  [
    ["the mouse", "ate", "eaten", "the cheese"],
    ["the wind", "broke", "broken", "the branch"],
    ["the thief", "stole", "stolen", "the painting"],
    ["the mayor", "opened", "opened", "the new bridge"],
    ["the twins", "wrote", "written", "the play"],
    ["the eagle", "caught", "caught", "the fish"],
    ["the artist", "drew", "drawn", "the portrait"],
    ["the farmer", "drove", "driven", "the tractor"],
  ],
  [
    ["the committee", "chose", "chosen", "the winner"],
    ["the flood", "swept away", "swept away", "the footpath"],
    ["the detective", "found", "found", "the missing key"],
    ["the queen", "wore", "worn", "the golden crown"],
    ["the scientists", "began", "begun", "the experiment"],
    ["the frost", "froze", "frozen", "the pond"],
    ["the crowd", "sang", "sung", "the anthem"],
    ["the builders", "took down", "taken down", "the old wall"],
  ],
];

export function activePassive(level: Level, random: Random): MadeQuestion {
  const [doer, past, done, target] = pick(DEEDS[level], random);
  const active = `${capitalise(doer)} ${past} ${target}.`;
  const passive = `${capitalise(target)} was ${done} by ${doer}.`;
  const whoDoesIt = { say: "Who or what does the action?", value: doer };
  const extras: Extras = {
    hint: "Find who does the action. Does that person or thing stand before the verb?",
    ...taught({
      ...VOICE,
      steps: [
        whoDoesIt,
        { say: "Who or what is it done to? In the passive this comes first.", value: target },
        {
          say: "Use “was” and the form of the verb that goes with it.",
          value: `was ${done}`,
          ruleRef: "past-tense",
        },
      ],
      visual: sentenceParts(passive, [
        [capitalise(target), "subject"],
        [`was ${done}`, "passive verb"],
        [`by ${doer}`, "who did it"],
      ]),
      exam: {
        archetype: "Change a sentence from active to passive",
        trap: "Changing the tense as well, or using the simple past after “was”.",
        check: "Does your sentence still tell the same story?",
        marks: 1,
        commandWord: "Rewrite",
        earns: [
          "“was” or “were” with the right form of the verb",
          "The same meaning and the same tense",
        ],
      },
    }),
  };
  const form = random();
  if (level === 0 && form < 0.6) {
    const isActive = random() < 0.5;
    const why = isActive
      ? `${capitalise(doer)} comes first and does the action.`
      : `The action is done to ${target}, which comes first.`;
    const answer = isActive ? "active" : "passive";
    return eitherOr(
      `${isActive ? active : passive}\nIs this sentence active or passive?`,
      ["active", "passive"],
      answer,
      why,
      {
        hint: extras.hint,
        ...taught({ ...VOICE, steps: [whoDoesIt, { say: why, value: answer }] }),
      },
    );
  }
  if (form < 0.75) {
    return choice(
      `${active}\nWhich sentence says the same in the passive voice?`,
      passive,
      [
        [
          `${capitalise(target)} ${past} ${doer}.`,
          "This swaps the roles: now the wrong one does the action.",
        ],
        [
          `${capitalise(target)} ${pick(["is", "is being", "will be", "had never been"], random)} ${done} by ${doer}.`,
          "This is passive, but it tells of another time.",
        ],
        [
          `${capitalise(doer)} had ${done} ${target}.`,
          `Here the subject, “${doer}”, does the action, so it is active.`,
        ],
      ],
      random,
      extras,
    );
  }
  return typed(
    `${active}\nComplete the passive sentence: ${capitalise(target)} … by ${doer}. Write the missing verb words.`,
    `was ${done}`,
    extras,
  );
}
