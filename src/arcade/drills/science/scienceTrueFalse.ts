import { COLORS } from "../../../core/design/tokens.ts";
import { factDeck, type ScienceFact } from "../../../core/facts/scienceFacts.ts";
import type { Asking, Option, Question, QuestionDrill } from "../types.ts";

type Deck = readonly ScienceFact[];

const ROUNDS = 12;

const OPTIONS: readonly Option[] = [
  { key: "True", label: "✓ True", colour: COLORS.success },
  { key: "False", label: "✗ False", colour: COLORS.danger },
];

function factAsked({ round, game }: Asking<Deck>): Question {
  const { s, isTrue } = game[round]!;
  const right = isTrue ? "True" : "False";
  return {
    symbol: "🔬",
    words: s,
    praise: "Correct! ✓",
    reveal: `Nope — that was ${right}`,
    answer: { by: "choosing", right, from: OPTIONS, optionLook: "allFaded" },
  };
}

export const scienceTrueFalse: QuestionDrill<Question, Deck> = {
  length: { rounds: ROUNDS, base: 9 },
  delay: 750,
  tones: { right: [740, 70] },
  ruleSentence:
    "Read each science fact and tap *True* or *False*. {rounds} rounds — get {target} right to level up!",
  scoreStyle: "small",
  deal: ({ tier, random }) => factDeck(tier, ROUNDS, random),
  ask: factAsked,
};
