import { randInt } from "../../../core/random.ts";
import type { Asking, Question, QuestionDrill } from "../types.ts";

export function soundcheckQuestion({ tier, random }: Pick<Asking, "tier" | "random">): Question {
  const limit = tier <= 2 ? 6 : tier <= 4 ? 10 : 12;
  const a = randInt(2, limit, random);
  const b = randInt(2, limit, random);
  const isDivision = tier >= 5 && random() < 0.4;
  return isDivision
    ? { words: `${a * b} ÷ ${a}`, answer: { by: "typing", right: b } }
    : { words: `${a} × ${b}`, answer: { by: "typing", right: a * b } };
}

export const tablesSoundcheck: QuestionDrill = {
  length: {
    rounds: 25,
    clock: 6,
    target: (level) => Math.min(24, 18 + Math.floor((level - 1) / 2)),
  },
  ruleSentence:
    "25 questions, *6 seconds* each — just like the real Tables Check. Score {target} to level up!",
  scoreStyle: "small",
  header: ["Q {round} / {rounds}", "*Score {score}*"],
  tones: { right: [740, 70] },
  ask: soundcheckQuestion,
};
