import { pick } from "../../../../src/core/random.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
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

/** Statements about literature that are there to be argued with, and words that show a sound answer. */
const CRITICAL_CLAIMS = [
  "“A poem means whatever its reader wants it to mean.”",
  "“We should not read the books of authors who behaved badly.”",
  "“The life of an author has nothing to do with the work.”",
  "“Great literature is always about conflict.”",
  "“Popular books cannot be great literature.”",
  "“A translation is a new book by a second author.”",
] as const;

export function criticalReadings(level: Level, random: Random): MadeQuestion {
  if (level < 2 || random() < 0.6) return nameTerm(READINGS, READINGS_FRAME, level, random);
  const claim = pick(CRITICAL_CLAIMS, random);
  const model =
    "At first sight this claim is attractive, because every reader brings a different life to the page. A Marxist critic, for example, notices the servants whom others overlook. However, a text also sets limits: it gives evidence, and not every reading can be supported by it. The claim is therefore only partly true. What matters is whether an interpretation makes us see more of the text than we saw before, and whether it can be defended with the words on the page.";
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
            kind: "meaning",
            terms: [
              "~agree/disagree/partly/partially/largely/mostly/extent/depends/conclusion/conclude/therefore/convincing/overall/judgement/snobbish | ~on_balance | up_to point | in_part | ~support/claim/attractive/nonsense/yes/no/wrong/right | ~statement/claim/this true/false/right/wrong/far/fair | far/true/false/wrong/right claim/statement/word | my_view/my_opinion/my_answer | id/i/would say/call/argue/leave | shouldnt/should stop/read",
            ],
          },
        ),
        point(
          "other-side",
          "Both sides of the question",
          "Find the strongest point against your own view.",
          {
            kind: "meaning",
            terms: [
              "~however/nevertheless/although/though/yet/whereas/while/but/still/admittedly/despite | ~could/might/may/would argue/say | ~true/course | other_hand | some/others people/critics/say/argue",
            ],
            isForm: true,
          },
        ),
        point(
          "approach",
          "A text or a critical approach",
          "Name a text, an author or a way of reading, and use it.",
          { kind: "named" },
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
