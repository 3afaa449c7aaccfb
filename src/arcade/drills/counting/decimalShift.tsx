import { COLORS, INK } from "../../../core/design/tokens.ts";
import { randInt } from "../../../core/random.ts";
import type { Asking, PictureProps, Question, QuestionDrill } from "../types.ts";

interface DecimalShiftQuestion extends Question {
  q: string;
  op: "×" | "÷";
  shift: number;
  /** The result as it is written. */
  a: string;
  /** By how many places the digits slide. */
  s: number;
}

/** The whole number digits × 10 to the power e, without the rounding of computer decimals. */
export function decimalText(digits: number, e: number): string {
  if (e >= 0) return digits + "0".repeat(e);
  const padded = String(digits).padStart(1 - e, "0");
  return `${padded.slice(0, e)}.${padded.slice(e)}`;
}

export function decimalShiftQuestion({
  tier,
  random,
}: Pick<Asking, "tier" | "random">): DecimalShiftQuestion {
  const between = (low: number, high: number) => randInt(low, high, random);
  let digits = tier <= 2 ? between(2, 99) : tier <= 5 ? between(11, 999) : between(11, 9999);
  while (digits % 10 === 0) digits += between(1, 9);
  const s = between(1, tier <= 6 ? 2 : 3);
  const op = tier > 2 && random() < 0.5 ? "÷" : "×";
  let e = between(0, 1);
  if (tier > 4) e = between(-3, 1);
  // In these tiers the result of a division is a whole number.
  else if (op === "÷") e = between(s, s + 1);
  const a = decimalText(digits, op === "×" ? e + s : e - s);
  const q = decimalText(digits, e);
  const shift = 10 ** s;
  return {
    q,
    op,
    shift,
    a,
    s,
    tip: "What does it become?",
    praise: `✔ ${a} — nice shift!`,
    reveal: `${q} ${op} ${shift} = *${a}*`,
    answer: { by: "typing", right: Number(a), keys: "decimal", submit: "Check ↵" },
  };
}

const PLACE_HEADS = ["Th", "H", "T", "O", ".", "t", "h", "th"];

function DecimalShiftHint({ question }: { question: DecimalShiftQuestion }) {
  const { op, shift, s } = question;
  const way = op === "×" ? "LEFT ⬅ (bigger)" : "RIGHT ➡ (smaller)";
  return (
    <div role="status" style={{ marginTop: 12, fontSize: 15, lineHeight: 1.6 }}>
      <div aria-hidden="true" style={{ display: "flex", justifyContent: "center", gap: 12 }}>
        {PLACE_HEADS.map((head) => (
          <span
            key={head}
            style={
              head === "."
                ? { color: COLORS.accent, fontWeight: 900 }
                : { textDecoration: "underline" }
            }
          >
            {head}
          </span>
        ))}
      </div>
      <div style={{ color: INK.danger }}>
        {op}
        {shift}: digits slide {s} {s > 1 ? "places" : "place"} {way}
      </div>
    </div>
  );
}

function Shift({ question, outcome }: PictureProps<DecimalShiftQuestion>) {
  const { q, op, shift } = question;
  return (
    <>
      <div
        style={{
          display: "flex",
          flexWrap: "wrap",
          justifyContent: "center",
          alignItems: "center",
          gap: 10,
          fontSize: 26,
          fontWeight: 800,
        }}
      >
        <span>{q}</span>
        <span
          style={{
            padding: "2px 12px",
            borderRadius: 999,
            background: COLORS.surfaceHi,
            color: INK.primary,
            fontSize: 20,
          }}
        >
          {op} {shift}
        </span>
        <span>= 🚀</span>
      </div>
      {outcome?.right === false && <DecimalShiftHint question={question} />}
    </>
  );
}

export const decimalShift: QuestionDrill<DecimalShiftQuestion> = {
  length: { rounds: 8, base: 5 },
  delay: [850, 2200],
  tones: { right: [740, 70] },
  ruleSentence:
    "🚀 Slide the digits! Multiply and divide by 10, 100 and 1000. {rounds} rounds — get {target} right to level up.",
  unitWord: "shifted",
  scoreStyle: "small",
  ask: decimalShiftQuestion,
  Picture: Shift,
};
