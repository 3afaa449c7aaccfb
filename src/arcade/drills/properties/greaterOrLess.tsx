import { INK } from "../../../core/design/tokens.ts";
import { randInt } from "../../../core/random.ts";
import type { Draw, PictureProps, Question, QuestionDrill } from "../types.ts";

type Fraction = readonly [numerator: number, denominator: number];

/** Most at this tier; in tier 4 they are tenths, in tier 5 they also lie below zero. */
const LARGEST = [20, 20, 100, 100, 20];

function numberPair(isSame: boolean, { tier, random }: Draw): Fraction[] {
  const most = LARGEST[tier - 1]!;
  const number = () => randInt(tier === 5 ? -most : 0, most, random);
  const left = number();
  const denominator = tier === 4 ? 10 : 1;
  return [left, isSame ? left : number()].map((n) => [n, denominator]);
}

function fractionPair(isSame: boolean, { tier, random }: Draw): Fraction[] {
  const fraction = (): Fraction => [randInt(1, 9, random), randInt(2, tier === 6 ? 6 : 9, random)];
  const left = fraction();
  if (!isSame) return [left, fraction()];
  const times = randInt(1, 3, random);
  return [left, left[0] * times > 11 ? left : [left[0] * times, left[1] * times]];
}

interface ComparisonQuestion extends Question {
  left: string;
  right: string;
  rel: string;
}

export function comparisonQuestion(draw: Draw): ComparisonQuestion {
  const { tier, random } = draw;
  const isSame = random() < 0.25;
  const pair = tier >= 6 ? fractionPair(isSame, draw) : numberPair(isSame, draw);
  const [a, b] = pair as [Fraction, Fraction];
  const text = ([top, bottom]: Fraction) => {
    if (tier >= 6) return `${top}/${bottom}`;
    return tier === 4 ? (top / bottom).toFixed(1) : String(top);
  };
  const difference = a[0] * b[1] - b[0] * a[1];
  const rel = difference === 0 ? "=" : difference > 0 ? ">" : "<";
  const [left, right] = [text(a), text(b)];
  return {
    left,
    right,
    rel,
    tip: "which is bigger?",
    praise: "correct!",
    reveal: `it's ${left} ${rel} ${right}`,
    answer: { by: "choosing", right: rel, from: [">", "<", "="], columns: 3, fontSize: 26 },
  };
}

function Pair({ question: { left, right }, outcome }: PictureProps<ComparisonQuestion>) {
  const colour = outcome ? (outcome.right ? INK.success : INK.danger) : INK.dim;
  return (
    <div
      style={{
        display: "grid",
        gridTemplateColumns: "1fr auto 1fr",
        gap: 12,
        margin: "10px 0",
        fontSize: 36,
        fontWeight: 800,
      }}
    >
      <span>{left}</span>
      <span style={{ color: colour }}>{outcome?.given ?? "?"}</span>
      <span>{right}</span>
    </div>
  );
}

export const greaterOrLess: QuestionDrill<ComparisonQuestion> = {
  length: { rounds: 12, base: 9 },
  delay: 650,
  ruleSentence:
    "Tap *>*, *<* or *=* to compare the two numbers. {rounds} rounds — get {target} right to level up!",
  scoreStyle: "small",
  ask: comparisonQuestion,
  Picture: Pair,
};
