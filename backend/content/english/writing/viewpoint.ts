import { pick } from "../../../../src/core/random.ts";
import { choice, taught } from "../../make.ts";
import type { Level, MadeQuestion, Random } from "../../types.ts";
import { termOf } from "../../ways.ts";
import { chain, pairUp, point, type Rule, some, written } from "../forms.ts";
import { ARGUMENTS } from "./arguments.ts";

const VIEWPOINT: Rule = {
  ruleId: "viewpoint-writing",
  rule: "State your view, support it with reasons and examples, and answer the other side.",
  concept: "Readers trust a writer who knows the other side and has an answer.",
};

const ARGUMENT_PARTS = [
  "view",
  "reason",
  "example",
  "other side",
  "answer to the other side",
] as const;

/** Words that an argument about anything may hold. */
const COMMON = new Set(
  "every everyone should need needs their learn more during stay teach things keep open close many some people that have last year first said says says useful with from there home".split(
    " ",
  ),
);

/** Whoever argues says what should be, or asks why it is not. Whoever tells of a Sunday or of hens does neither. */
const STANCE = termOf([
  "~should/shouldnt/must/mustnt/need/ought/deserve/let/lets/why/against/agree/disagree/think/believe/imagine",
  "~want/would/wouldnt/id/stop/ban/please/important/unfair/fair/better/problem/wrong/could/count_me/picture_this/cost/worth/moan",
]);

/** What an argument is about: the words of the view and of its reason. */
function subjectOf(...sentences: string[]): string {
  const words =
    sentences
      .join(" ")
      .toLowerCase()
      .match(/[a-z]{4,}/g) ?? [];
  return words.filter((word) => !COMMON.has(word)).join("/");
}

export function viewpoint(level: Level, random: Random): MadeQuestion {
  const argument = pick(ARGUMENTS, random);
  const [view, reason, example, otherSide, reply] = argument;
  const teaching = taught({
    ...VIEWPOINT,
    steps: [
      { say: "Say what you think.", expr: view },
      { say: "Give a reason and prove it.", expr: `${reason} ${example}` },
      { say: "Name the other side and answer it.", expr: `${otherSide} ${reply}` },
    ],
    visual: chain(["view", "reason", "example", "but some say", "answer"]),
    exam: {
      archetype: "Write to present a point of view",
      trap: "Saying the same thing three times in different words.",
      check: "Cover your first paragraph. Do your reasons still prove it?",
      marks: 7,
      commandWord: "Argue",
      earns: [
        "A clear view",
        "Reasons with examples",
        "An answer to the other side",
        "Varied sentences and accurate marks",
      ],
    },
  });
  if (level === 0) {
    const shown = some([0, 1, 2, 3, 4], 4, random).sort();
    return pairUp(
      "Match each sentence to its job in the argument.",
      shown.map((i): [string, string] => [argument[i] as string, ARGUMENT_PARTS[i] as string]),
      random,
      { hint: "The view is the sentence that all the others talk about.", ...teaching },
    );
  }
  if (level === 1) {
    return random() < 0.5
      ? choice(
          `${view}\n${otherSide}\nWhich sentence answers the other side?`,
          reply,
          [
            [reason, "This is a reason for your own view. It does not answer what others say."],
            [example, "This is an example. It does not answer what others say."],
            ["That is just silly.", "An insult is not an answer. It makes readers trust you less."],
          ],
          random,
          {
            hint: "Which sentence talks about the same thing as the other side?",
            ...teaching,
          },
        )
      : choice(
          `${view} ${reason}\nWhich sentence proves this with an example?`,
          example,
          [
            [otherSide, "This is what the other side says."],
            [
              "Everybody who thinks about it for a minute knows that this is true.",
              "This only sounds like proof. What exactly do they know?",
            ],
            ["This is really, really important.", "Saying it louder does not prove it."],
          ],
          random,
          { hint: "Look for a place, a number or something that happened.", ...teaching },
        );
  }
  const claim = view.charAt(0).toLowerCase() + view.slice(1);
  const model = `I believe that ${claim} Who could be against that?\n\n${reason} ${example} That is why we should act now, and not wait until somebody else does it for us.\n\n${otherSide} However, that argument is weak. ${reply} So what are we waiting for?`;
  return written(
    {
      question: `“${view}” Write an article for your school's website in which you argue for or against this view.`,
      model,
      guidance:
        "Plan for five minutes: your view, two reasons, the other side and your answer to it.",
      minWords: 60,
      maxWords: 350,
      rows: 14,
      about: subjectOf(...argument),
      criteria: [
        point("view", "A clear view", "Say in your first paragraph whether you agree.", {
          kind: "thought",
          min: 8,
          says: STANCE,
          isNeeded: true,
        }),
        point(
          "reasons",
          "Reasons that support your view",
          "Give each reason an example that the reader can picture.",
          {
            kind: "judged",
            criterion: "Reasons support the view",
          },
          2,
        ),
        point(
          "other-side",
          "An answer to the other side",
          "Name what others say, and answer it with “however”.",
          {
            kind: "meaning",
            terms: [
              termOf([
                "~however/but/yet/nevertheless/although/though/still/even_so/besides/obviously/admittedly",
                "~what_about/what_if/why_not",
                "~of_course/thats_true/fair_enough",
                "~some/others/critics/people/folk/parents/teachers/drivers say/reckon/moan/worry/complain/argue/ask",
              ]),
            ],
            isForm: true,
            isNeeded: true,
          },
        ),
        point(
          "paragraphs",
          "At least three paragraphs",
          "Start a new line where a new point begins.",
          { kind: "lines", min: 3 },
        ),
        point(
          "variety",
          "Short and long sentences",
          "Follow a long sentence with a very short one.",
          {
            kind: "writing-quality",
            trait: "sentence-variety",
            min: 4,
          },
        ),
        point(
          "punctuation",
          "Three different marks or more",
          "Try a question mark, a colon or a pair of dashes.",
          {
            kind: "writing-quality",
            trait: "punctuation-range",
            min: 3,
          },
        ),
      ],
    },
    {
      hint: "Which of your reasons would convince somebody who disagrees? Put that one last.",
      ...teaching,
    },
  );
}
