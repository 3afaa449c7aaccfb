import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { type Bank, type Extras, filled, namedWords, type Rule } from "../forms.ts";

const CONJUNCTIONS: Rule = {
  ruleId: "joining-clauses",
  rule: "A conjunction is a word that joins two parts of a sentence and shows how they belong together.",
  concept:
    "“Because” gives a reason and “but” a surprise, so the joining word carries part of the meaning.",
};

/** What each conjunction tells the reader. */
const CONJUNCTION_JOBS: Record<string, string> = {
  and: "adds something",
  but: "shows a surprise or a difference",
  or: "gives a choice",
  so: "shows a result",
  because: "gives a reason",
  when: "shows the time",
  if: "shows what has to be true first",
  until: "shows when something ends",
  before: "shows what comes later",
  although: "shows something surprising",
  while: "shows two things at the same time",
  unless: "means “if not”",
  since: "gives a reason, or a starting time",
  whenever: "means every time that",
  whereas: "sets two facts side by side to show a difference",
};

/** A sentence with its conjunction in the gap, and conjunctions that do not make sense there. */
const JOINED: Bank<readonly [sentence: string, wrong: string]> = [
  [
    ["I put on my coat {because} it was cold.", "or but"],
    ["We can go by bus {or} we can walk.", "so because"],
    ["The soup was hot, {so} I blew on it.", "or but"],
    ["I like apples {but} I do not like pears.", "so because"],
    ["She opened the door {and} walked in.", "but or"],
    ["Leo was sad {because} he lost his teddy.", "or but"],
    ["It was raining, {so} we stayed inside.", "or but"],
    ["The puppy is small {but} it is very loud.", "so or"],
    ["Do you want milk {or} do you want juice?", "so because"],
    ["I washed my hands {because} they were dirty.", "or but"],
    ["My tower fell down, {so} I built a new one.", "or because"],
    ["Hold my hand {or} you will get lost.", "so because"],
    ["He kicked the ball {and} it flew over the fence.", "or because"],
    ["I looked everywhere {but} I could not find my sock.", "because or"],
  ],
  [
    ["You can play outside {when} you have finished your lunch.", "or although"],
    ["We will miss the bus {if} we do not hurry.", "although until"],
    ["Stay in the car {until} I come back.", "although so"],
    ["Brush your teeth {before} you go to bed.", "although because"],
    ["The plant will die {if} nobody waters it.", "although before"],
    ["She waited at the gate {until} her friend arrived.", "although so"],
    ["He laughed {when} he saw my hat.", "although unless"],
    ["Take an umbrella {because} it is going to rain.", "although until"],
    ["Look both ways {before} you cross the road.", "although because"],
    ["The lights went out {while} we were eating.", "so unless"],
  ],
  [
    ["We went for a swim {although} the sea was freezing.", "because if"],
    ["You will not hear the birds {unless} you keep quiet.", "if because"],
    ["My cat hides {whenever} the doorbell rings.", "although whereas"],
    ["Mina loves maths, {whereas} her twin prefers art.", "because if"],
    ["She kept running {although} her legs were aching.", "because unless"],
    ["The game will go ahead {unless} it snows.", "because whereas"],
    ["Dad cooked the pasta {while} I set the table.", "unless although"],
    ["Nobody has lived there {since} the roof fell in.", "unless whereas"],
    ["I still felt nervous {although} I had practised for weeks.", "because unless"],
    ["Frogs have smooth skin, {whereas} toads are bumpy.", "because if"],
  ],
];

export function conjunctions(level: Level, random: Random): MadeQuestion {
  const [line, wrong] = pick(JOINED[level], random);
  const [first, word, second] = line.split(/[{}]/) as [string, string, string];
  const sentence = filled(line);
  const visual = namedWords(sentence, [[word, CONJUNCTION_JOBS[word] as string]]);
  const extras: Extras = {
    hint: "Read both parts. Is the second one a reason, a surprise, a choice, a time or a result?",
    ...taught({
      ...CONJUNCTIONS,
      steps: [
        { say: "Read the two parts alone.", expr: `${first.trim()} … ${second.trim()}` },
        { say: `Take the word that ${CONJUNCTION_JOBS[word]}.`, value: word },
      ],
      visual,
    }),
  };
  if (level > 0 && random() < 0.35) {
    const main = first.trim().replace(/,$/, "");
    const clause = `${word}${second.replace(/\.$/, "")}`;
    return choice(
      `${sentence}\nWhich part is the subordinate clause?`,
      clause,
      [
        [main, "This part makes sense alone, so it is the main clause."],
        [
          second.trim().replace(/\.$/, ""),
          `Nearly! The clause begins with its conjunction, “${word}”.`,
        ],
        [`${main} ${word}`, "A clause goes with the conjunction in front of it, not after it."],
        [
          `${main.split(" ").at(-1)} ${clause}`,
          "One word too many: that one still belongs to the main clause.",
        ],
      ],
      random,
      {
        ...extras,
        hint: "Which part cannot stand alone as a sentence?",
        ...taught({
          ...CONJUNCTIONS,
          steps: [
            { say: "Find the part that makes sense alone: the main clause.", value: main },
            { say: "The other part begins with the conjunction.", value: clause },
          ],
          visual,
        }),
      },
    );
  }
  return choice(
    `${first}___${second}\nWhich word joins the two parts best?`,
    word,
    wrong
      .split(" ")
      .map((other) => [
        other,
        `“${other}” ${CONJUNCTION_JOBS[other]}. Does that fit the second part?`,
      ]),
    random,
    extras,
  );
}
