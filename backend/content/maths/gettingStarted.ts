import { pick } from "../../../src/core/random.ts";
import { ANSWER_EXAMPLES } from "../../../src/questions/interactions/examples.ts";
import { taught } from "../make.ts";
import type { Strand } from "../types.ts";

/** The same three steps get a child through a kind of question that they have never met. */
const { teach, teachTier } = taught({
  steps: [
    {
      say: "Read the question, then the small line by the answer: it says what to do there.",
      why: "The line tells you whether to tick one thing, several things or none.",
    },
    {
      say: "Answer, and look at what changed on the screen.",
      why: "A mark, a colour or a number shows what will be sent.",
    },
    {
      say: "Put right what is wrong before you press Check.",
      why: "Until then every answer can be changed as often as you like.",
    },
  ],
  rule: "Read the small line, answer, look, and only then press Check.",
  ruleId: "read-answer-look-check",
  concept: "What goes wrong with a new kind of question is mostly how to answer, not what.",
});

const EXAMPLES = Object.values(ANSWER_EXAMPLES).map(({ question }) => ({
  ...question,
  teach,
  teachTier,
}));

/** A child meets every kind of answer here before a test asks for it. */
export const gettingStartedStrand: Strand = {
  strand: "Getting started",
  topics: [
    {
      id: "ways-to-answer",
      title: "Ways to answer",
      year: 6,
      emoji: "🧭",
      intro:
        "Some questions are ticked, some are typed, some are drawn. Try each kind once, and no test will surprise you.",
      skills: [
        {
          id: "every-way-to-answer",
          label: "Every way to answer",
          year: 6,
          emoji: "🧭",
          make: (_level, random) => ({ ...pick(EXAMPLES, random) }),
        },
      ],
    },
  ],
};
