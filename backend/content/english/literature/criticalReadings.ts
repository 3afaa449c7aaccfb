import { pick } from "../../../../src/core/random.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { termOf } from "../../ways.ts";
import { point } from "../forms.ts";
import { nameTerm, type TermFrame } from "../nameTerm.ts";
import { examWriting } from "./examWriting.ts";
import { READINGS } from "./readings.ts";

const READINGS_FRAME: TermFrame = {
  kind: "critical reading",
  concept:
    "No reading sees everything. Each asks its own question, and a good essay lets several of them meet.",
  trap: "Listing theories instead of using one to see something new in the text.",
  check: "Could you have made this point without the theory? Then sharpen it.",
};

/** Statements about literature that are there to be argued with, and a good answer to each. */
const CRITICAL_CLAIMS: readonly (readonly [claim: string, model: string])[] = [
  [
    "“A poem means whatever its reader wants it to mean.”",
    "At first sight this claim is attractive, because every reader brings a different life to the page. A Marxist critic, for example, notices the servants whom others overlook. However, a text also sets limits: it gives evidence, and not every reading can be supported by it. The claim is therefore only partly true. What matters is whether an interpretation makes us see more of the text than we saw before, and whether it can be defended with the words on the page.",
  ],
  [
    "“We should not read the books of authors who behaved badly.”",
    "There is some sense in this claim. Whoever buys a new book gives money to its author, and I would not reward a living writer for cruelty. However, a book is not the same as the person who wrote it. Dickens treated his wife badly, and still “Oliver Twist” made thousands of readers care about poor children. If we threw such books away, we would lose what they teach us. I therefore disagree: we should read them, and know who wrote them.",
  ],
  [
    "“The life of an author has nothing to do with the work.”",
    "The claim is half true. The New Critics looked only at the words on the page, and a good poem must be able to stand without a biography. However, Wilfred Owen had been a soldier, and knowing this makes his anger in “Dulce et Decorum Est” harder to ignore. The life does not tell us what the poem means, but it can explain where it comes from. “Nothing” is therefore too strong a word: the life is one useful piece of evidence among others.",
  ],
  [
    "“Great literature is always about conflict.”",
    "I agree to a large extent. In “Macbeth” there are battles, but the greatest conflict is inside one man, between his ambition and his conscience. Without it there would be no play. However, the word “always” goes too far. Wordsworth's “Daffodils” is a poem about joy and memory, and nobody fights in it. Conflict drives most plots, but great poems can live without one.",
  ],
  [
    "“Popular books cannot be great literature.”",
    "I disagree with this claim. Dickens was the most popular writer of his time, and today “Great Expectations” is still studied in schools. It is true that many bestsellers are forgotten after a year, because they only repeat what readers already like. However, that is a fault of those books and not of their sales. A Marxist critic would also ask who decides what is great. Popularity proves nothing either way.",
  ],
  [
    "“A translation is a new book by a second author.”",
    "This claim is partly true. A translator has to choose every word, and two translations of Homer's “Odyssey” can sound as if they came from different centuries. Jokes and rhymes have to be invented again. However, the story, the characters and the ideas are still Homer's, and no translator is free to change the ending. I would therefore call a translator a musician who plays another person's song, and not a second author.",
  ],
];

export function criticalReadings(level: Level, random: Random): MadeQuestion {
  if (level < 2 || random() < 0.6) return nameTerm(READINGS, READINGS_FRAME, level, random);
  const [claim, model] = pick(CRITICAL_CLAIMS, random);
  return examWriting(
    null,
    {
      question: `${claim} How far do you agree? Refer to a text you have studied or to a critical approach.`,
      model,
      guidance: "State your view, test it against an example, and come to a judgement.",
      minWords: 60,
      maxWords: 400,
      rows: 14,
      criteria: [
        point(
          "judgement",
          "A clear judgement",
          "Say how far you agree, and do not only list both sides.",
          {
            kind: "thought",
            min: 4,
            says: termOf([
              "~agree/disagree/partly/extent/claim/statement/convincing/true/wrong/right/nonsense/rubbish/answer/halfway/mostly/depend/should/shouldnt/problem",
              "~however/nevertheless/but/still/yet/though/although/then_again/mind_you",
              "~id/i/would say/call/argue/go/think/read/love",
              "~made me",
            ]),
            isNeeded: true,
          },
        ),
        point(
          "other-side",
          "Both sides of the question",
          "Find the strongest point against your own view.",
          {
            kind: "meaning",
            terms: [
              termOf([
                "~however/nevertheless/although/though/yet/whereas/while/but/still/admittedly/despite/sure/okay/just/then_again/mind_you/than/not/only/at_least",
                "~could/might/may/would argue/say",
                "~true/course",
                "other_hand",
                "some/others people/critics/say/argue",
              ]),
            ],
            isForm: true,
          },
        ),
        point(
          "approach",
          "A text or a critical approach",
          "Name a text, an author or a way of reading, and use it.",
          { kind: "named", isNeeded: true },
        ),
        point(
          "argument",
          "A line of argument",
          "Let each sentence follow from the one before.",
          {
            kind: "human",
            why: "The quality of an argument needs a reader who can follow it.",
          },
          2,
        ),
      ],
    },
    {
      ruleId: "critical-argument",
      rule: "Test a claim: say what supports it, what speaks against it, and how far you agree.",
      concept: "A judgement is worth reading when it has met the best argument against it.",
    },
    "Think of one text that proves the claim and of one that does not.",
  );
}
