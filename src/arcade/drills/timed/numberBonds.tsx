import { useRef } from "react";
import { COLORS, GHOST_BUTTON, INK, primaryButton } from "../../../core/design/tokens.ts";
import { randInt, shuffle } from "../../../core/random.ts";
import { useFresh } from "../boards/useFresh.ts";
import type { Asking, BoardProps, Question, QuestionDrill } from "../types.ts";

interface NumberBondsPuzzle extends Question {
  /** The total to make, and the numbers on offer. */
  T: number;
  nums: number[];
}

export function numberBondsPuzzle({
  tier,
  random,
}: Pick<Asking, "tier" | "random">): NumberBondsPuzzle {
  const T = tier <= 2 ? 10 : tier <= 4 ? 20 : tier <= 6 ? 50 : 100;
  const count = tier <= 3 ? 6 : tier <= 5 ? 8 : 9;
  const first = randInt(1, T - 1, random);
  const others = Array.from({ length: count - 2 }, () => randInt(1, T - 1, random));
  const nums = shuffle([first, T - first, ...others], random);
  return { lead: "make", words: String(T), T, nums, answer: { by: "own" } };
}

/** The second tap of a double tap would pick a number of the puzzle that has just come. */
const DOUBLE_TAP_MS = 250;

function BondsBoard({ question, answer }: BoardProps<NumberBondsPuzzle>) {
  const { T, nums } = question;
  // Places, not numbers: the same number may be there twice.
  const [picks, setPicks] = useFresh<readonly number[]>(question, []);
  const solvedAt = useRef(0);
  const numbers = picks.map((place) => nums[place]!);

  const tap = (place: number) => {
    if (picks.includes(place) || Date.now() - solvedAt.current < DOUBLE_TAP_MS) return;
    const sum = numbers.reduce((total, number) => total + number, nums[place]!);
    if (sum < T) {
      setPicks([...picks, place]);
      return;
    }
    setPicks([]);
    if (sum === T) solvedAt.current = Date.now();
    answer(sum === T);
  };

  return (
    <>
      <div style={{ display: "grid", gridTemplateColumns: "repeat(3, 1fr)", gap: 10 }}>
        {nums.map((number, place) => {
          const isPicked = picks.includes(place);
          return (
            <button
              key={place}
              type="button"
              aria-pressed={isPicked}
              onClick={() => tap(place)}
              style={{
                ...(isPicked ? primaryButton(COLORS.accent) : GHOST_BUTTON),
                border: `1px solid ${isPicked ? COLORS.accent : COLORS.dim}`,
                minHeight: 56,
                fontSize: 22,
                fontWeight: 800,
              }}
            >
              {number}
            </button>
          );
        })}
      </div>
      <p role="status" style={{ margin: "12px 0 0", color: INK.muted }}>
        picked: {numbers.join(" + ") || "—"}
      </p>
    </>
  );
}

const MOST_BONDS = 10;

export const numberBonds: QuestionDrill<NumberBondsPuzzle> = {
  length: {
    seconds: 30,
    target: (level) => Math.min(MOST_BONDS, 5 + level),
    maxScore: MOST_BONDS,
  },
  staysWhenWrong: true,
  ruleSentence: "Tap numbers that add up to the target. Make {target} bonds to level up!",
  unitWord: "bonds",
  header: ["Bonds {score}", ""],
  ask: numberBondsPuzzle,
  Board: BondsBoard,
};
