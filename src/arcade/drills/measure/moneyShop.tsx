import { GHOST_BUTTON, INK } from "../../../core/design/tokens.ts";
import { beep } from "../../../core/media/sound.ts";
import { randInt } from "../../../core/random.ts";
import { useFresh } from "../boards/useFresh.ts";
import type { BoardProps, Draw, Question, QuestionDrill } from "../types.ts";
import { coinLook, moneyText, UK_COINS } from "./coins.ts";

interface MoneyShopTask extends Question {
  /** What the coins must make, in pence. */
  goal: number;
}

const HIGHEST_PRICES = [20, 50, 99];

export function moneyShopTask({ tier, random }: Draw): MoneyShopTask {
  const asked = (goal: number, prompt: string, sub: string): MoneyShopTask => ({
    goal,
    words: prompt,
    ink: "primary",
    tip: sub,
    answer: { by: "own" },
  });
  const highest = HIGHEST_PRICES[tier - 1];
  if (highest) {
    const goal = randInt(1, highest, random);
    return asked(goal, `Pay exactly ${moneyText(goal)}`, "Tap coins to make the price");
  }
  const [paid, lowestCost] = tier <= 5 ? [100, 5] : [500, 50];
  const cost = randInt(lowestCost, paid - 5, random);
  const goal = paid - cost;
  const prompt = `Costs ${moneyText(cost)} · paid ${moneyText(paid)}`;
  return asked(goal, prompt, `Give ${moneyText(goal)} change`);
}

function Till({ question, outcome, answer }: BoardProps<MoneyShopTask>) {
  const { goal } = question;
  const [{ sum, isSpilt }, fill] = useFresh(question, { sum: 0, isSpilt: false });
  // Too much money stays in the tray as long as the slip shows.
  const tray = isSpilt && !outcome ? 0 : sum;

  const tap = (coin: number) => {
    if (outcome) return;
    const next = tray + coin;
    const isTooMuch = next > goal;
    fill({ sum: isTooMuch ? tray : next, isSpilt: isTooMuch });
    if (next < goal) beep(560, 50);
    else answer(!isTooMuch);
  };
  const clear = () => {
    if (!outcome) fill({ sum: 0, isSpilt: false });
  };

  return (
    <>
      <p
        role="status"
        style={{
          margin: "0 0 12px",
          fontWeight: 700,
          color: outcome?.right === false ? INK.danger : undefined,
        }}
      >
        in tray: {moneyText(tray)} · need {moneyText(goal - tray)} more
      </p>
      <div
        style={{
          display: "grid",
          gridTemplateColumns: "repeat(4, 1fr)",
          justifyItems: "center",
          gap: 10,
        }}
      >
        {UK_COINS.map(({ value, label, face }) => (
          <button key={value} type="button" onClick={() => tap(value)} style={coinLook(face, 57)}>
            {label}
          </button>
        ))}
      </div>
      <button
        type="button"
        onClick={clear}
        style={{ ...GHOST_BUTTON, width: "100%", marginTop: 14 }}
      >
        ↺ Clear coins
      </button>
    </>
  );
}

export const moneyShop: QuestionDrill<MoneyShopTask> = {
  length: { rounds: 8, base: 5 },
  delay: [350, 300],
  endDelay: 470,
  // Too much money is no answer: the tray is emptied, and the child goes on.
  staysWhenWrong: true,
  tones: { wrong: [200, 130] },
  ruleSentence: "Tap the right coins for {rounds} prices. Get {target} right to level up!",
  header: ["Score {score}", "*🛒 {round}/{rounds}*"],
  ask: moneyShopTask,
  Board: Till,
};
