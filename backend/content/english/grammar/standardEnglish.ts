import { pick } from "../../../../src/core/random.ts";
import { taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import {
  type Bank,
  clickWords,
  type Extras,
  eitherOr,
  namedWords,
  type Rule,
  typedWords,
} from "../forms.ts";

const STANDARD: Rule = {
  ruleId: "verb-agrees",
  rule: "Standard English has one form for each job: we were, she did, those books, he sings well.",
  concept:
    "Standard English is the form that everyone shares in writing. What you say at home is not wrong there.",
};

/** A sentence with the right word, what some people say instead, and other right words; and why. */
const STANDARD_ENGLISH: Bank<readonly [sentence: string, why: string]> = [
  [
    [
      "We {were/was} late for the film.",
      "“Was” goes with I, he, she and it; “were” goes with we, you and they.",
    ],
    ["You {were/was} very brave.", "“You” always takes “were”."],
    ["They {were/was} in the garden.", "“They” takes “were”."],
    ["I {did/done} my homework.", "“Done” needs a helper: I have done. Alone, use “did”."],
    ["She {saw/seen} a fox last night.", "“Seen” needs a helper: she has seen. Alone, use “saw”."],
    ["He {doesn't/don't/does not} like peas.", "“He” takes “does not”, or “doesn't”."],
    ["The dogs {are/is} hungry.", "“Dogs” means more than one, so the verb is “are”."],
    ["My friends {play/plays} outside.", "“Friends” means more than one: they play."],
    ["I {came/come} home at six yesterday.", "“Yesterday” needs the past: came."],
    ["It {was/were} raining this morning.", "“It” takes “was”."],
  ],
  [
    ["Can I have {those/them/these} pencils?", "“Them” cannot stand before a noun. Use “those”."],
    ["I don't need {any/no} help.", "Two negatives cancel out. Use one: don't … any."],
    ["She sings really {well/good}.", "How does she sing? You need the adverb “well”."],
    ["He ran as {quickly/quick} as he could.", "How did he run? You need an adverb in -ly."],
    ["We should {have/of} left earlier.", "It sounds like “of”, but the verb is “have”."],
    [
      "The book {that/what/which} I read was funny.",
      "“What” cannot point back to “the book”. Use “that”.",
    ],
    ["My sister and {I/me} went swimming.", "Take your sister away: “I went swimming”."],
    ["He has {gone/went} home already.", "After “has” you need “gone”."],
    ["I didn't see {anybody/nobody/anyone}.", "Use one negative only: didn't … anybody."],
    ["She has {broken/broke} her arm.", "After “has” you need “broken”."],
  ],
  [
    ["The box of toys {is/are} heavy.", "The subject is “the box”, not “toys”."],
    ["Each of the players {has/have} a number.", "The subject is “each”, and each is one."],
    [
      "Neither answer {is/are} right.",
      "“Neither” means not one and not the other, so it is single.",
    ],
    ["There {were/was} six eggs in the nest.", "Look after the verb: six eggs were there."],
    ["Please give the tickets to Ben and {me/I}.", "Take Ben away: “give the tickets to me”."],
    ["If I had {known/knew}, I would have called.", "After “had” you need “known”."],
    [
      "He {lay/laid} on the sofa all afternoon.",
      "You lay something down; alone, the past of “lie” is “lay”.",
    ],
    ["There were {fewer/less} people than last year.", "You can count people, so use “fewer”."],
    ["The news {was/were} good.", "“News” looks like more than one, but it is single."],
    ["I could {have/of} danced all night.", "It sounds like “of”, but the verb is “have”."],
  ],
];

export function standardEnglish(level: Level, random: Random): MadeQuestion {
  const [line, why] = pick(STANDARD_ENGLISH[level], random);
  const [start, pair, end] = line.split(/[{}]/) as [string, string, string];
  const [right, slip, ...alsoRight] = pair.split("/") as [string, string, ...string[]];
  const sentence = `${start}${right}${end}`;
  const extras: Extras = {
    hint: "Read it aloud like a newsreader. Which word would you change?",
    ...taught({
      ...STANDARD,
      steps: [
        { say: "Find the word that people say in different ways.", expr: `${slip} or ${right}?` },
        { say: why, value: right },
      ],
      visual: namedWords(sentence, [[right, "standard"]]),
      exam: {
        archetype: "Choose the Standard English form",
        trap: "Writing what you would say to a friend.",
        check: "Would a newsreader say it like this?",
        marks: 1,
        commandWord: "Underline",
        earns: ["The one form that belongs in Standard English"],
      },
    }),
  };
  const form = random();
  // Either of two negatives could go, so there is no single word to click.
  const hasOneFault = !/n't/.test(start);
  if (form < 0.4) {
    return eitherOr(
      `${start}___${end}\nWhich word belongs in Standard English?`,
      random() < 0.5 ? [right, slip] : [slip, right],
      right,
      why,
      extras,
    );
  }
  if (form < 0.7 && hasOneFault) {
    return clickWords(
      "One word is not Standard English. Click it.",
      `${start}*${slip}${end}`,
      extras,
    );
  }
  return typedWords(
    `${start}${slip}${end}\n“${slip}” is not Standard English here. Write the word that should be there, in the same tense.`,
    right,
    { ...extras, accept: alsoRight },
  );
}
