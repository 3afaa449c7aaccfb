import { expect, test } from "vitest";
import { type Random, randInt, seededRandom } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { type Crossing, type Hand, hopOnto, newCrossing, step } from "./rules.ts";

const DT = 1 / 60;
const STILL: Hand = { side: 0, hop: false };
const ask = (): GameQuestion => ({ prompt: "7 × 8 = ?", opts: [54, 56, 63, 48], ans: 56 });

/** Reads each row, chooses a stone, and taps towards it three times a second. */
function child(random: Random, thinks: () => number, choose: (row: Crossing["row"]) => number) {
  let row: Crossing["row"] | null = null;
  let [due, aim] = [0, 0];
  return (crossing: Crossing, seconds: number): Hand => {
    if (crossing.row !== row) {
      row = crossing.row;
      due = seconds + thinks();
      aim = choose(row);
    }
    if (crossing.hop || seconds < due) return STILL;
    due = seconds + 0.25 + 0.2 * random();
    const side = Math.sign(aim - crossing.chosen);
    if (side === 0 && row[aim]!.isSunk) aim = choose(row);
    return { side, hop: side === 0 };
  };
}

function play(crossing: Crossing, hand: (crossing: Crossing, seconds: number) => Hand) {
  for (let i = 0; i < 120 / DT && !crossing.end; i++) step(crossing, hand(crossing, i * DT), DT);
  return crossing.end;
}

function wins(level: number, knows: boolean) {
  return Array.from({ length: 100 }, (_, seed) => {
    const random = seededRandom(seed + 1000 * level);
    const thinks = () => (knows ? 4 + random() : 0.3);
    const hand = child(random, thinks, (row) =>
      knows ? row.findIndex(({ ok }) => ok) : randInt(0, row.length - 1, random),
    );
    return play(newCrossing({ level, ask, random }), hand);
  }).filter((end) => end === "won").length;
}

test.each([1, 4, 8])("level %i: who thinks crosses, who guesses or sleeps does not", (level) => {
  expect(wins(level, true)).toBeGreaterThanOrEqual(88);
  expect(wins(level, false)).toBeLessThanOrEqual(level === 1 ? 16 : 10);
  expect(play(newCrossing({ level, ask }), () => STILL)).toBe("tide");
});

function hop(crossing: Crossing, ok: boolean) {
  hopOnto(
    crossing,
    crossing.row.findIndex((stone) => stone.ok === ok && !stone.isSunk),
  );
  for (let i = 0; i < 30; i++) step(crossing, STILL, DT);
}

test("a wrong stone sinks, the next press finds one that stands, and the third soaking is the last", () => {
  const crossing = newCrossing({ level: 1, ask });
  const { row } = crossing;
  for (const wet of [1, 2]) {
    hop(crossing, false);
    expect(crossing).toMatchObject({ wet, asked: wet, right: 0, x: 0, row });
    expect(row[crossing.chosen]!.isSunk).toBe(false);
  }
  hop(crossing, true);
  hop(crossing, false);
  expect(crossing).toMatchObject({ wet: 3, right: 1, end: "wet" });
});

test("who lands in the step in which the tide wins has crossed", () => {
  const crossing = newCrossing({ level: 1, ask });
  crossing.step = 4;
  hopOnto(
    crossing,
    crossing.row.findIndex(({ ok }) => ok),
  );
  Object.assign(crossing.hop!, { share: 0.999 });
  crossing.tide = 3.2;
  step(crossing, STILL, DT);
  expect(crossing).toMatchObject({ end: "won", right: 1 });
});

test("a tap that was meant for the last row does not hop in the next", () => {
  const crossing = newCrossing({ level: 1, ask });
  hop(crossing, true);
  step(crossing, { side: 0, hop: true }, DT);
  expect(crossing.hop).toBeNull();
});
