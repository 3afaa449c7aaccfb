import { expect, test } from "vitest";
import { pick, type Random, seededRandom } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { type Hand, landingOf, newTrek, type Stone, step, type Trek } from "./rules.ts";

const DT = 1 / 60;
const STILL: Hand = { side: 0, isHeld: false };
const ask = (): GameQuestion => ({ prompt: "7 × 8 = ?", opts: [54, 56, 63, 48, 49], ans: 56 });

/** Chooses a stone, lines up roughly, holds, and lets go up to a sixth of a second off. */
function child(random: Random, thinks: () => number, choose: (stones: Stone[]) => Stone) {
  let stones: Stone[] | null = null;
  let [ready, off] = [0, 0];
  let aim: Stone | undefined;
  return (trek: Trek, seconds: number): Hand => {
    if (trek.stones !== stones) {
      stones = trek.stones;
      ready = seconds + thinks();
      off = (random() - 0.5) * 5;
      aim = choose(stones);
    }
    if (seconds < ready || trek.leap || trek.falling) return STILL;
    const aside = aim!.z - trek.z;
    if (trek.charge === 0 && Math.abs(aside) > 1.8)
      return { side: Math.sign(aside), isHeld: false };
    return { side: 0, isHeld: trek.charge < 1 && landingOf(trek) < aim!.x + off };
  };
}

function play(trek: Trek, hand: (trek: Trek, seconds: number) => Hand) {
  for (let i = 0; i < 300 / DT && !trek.end; i++) step(trek, hand(trek, i * DT), DT);
  return trek.end;
}

function wins(level: number, knows: boolean) {
  return Array.from({ length: 100 }, (_, seed) => {
    const random = seededRandom(seed + 1000 * level);
    const thinks = () => (knows ? (level > 3 ? 4 : 4.6) + 0.4 * random() : 0.3);
    const hand = child(random, thinks, (stones) =>
      knows ? stones.find(({ ok }) => ok)! : pick(stones, random),
    );
    return play(newTrek({ level, ask, random }), hand);
  }).filter((end) => end === "won").length;
}

test.each([1, 4, 8])("level %i: who thinks crosses, who guesses or sleeps does not", (level) => {
  expect(wins(level, true)).toBeGreaterThanOrEqual(88);
  expect(wins(level, false)).toBeLessThanOrEqual(level === 1 ? 16 : 10);
  const asleep = newTrek({ level, ask });
  expect(play(asleep, () => STILL)).toBe("lost");
  expect(asleep).toMatchObject({ falls: 3, asked: 0 });
});

test("whoever has just arrived has time to look round, later there is less", () => {
  const trek = newTrek({ level: 8, ask });
  const falls: number[] = [];
  for (let i = 0; !trek.end; i++) {
    step(trek, STILL, DT);
    if (trek.falls > falls.length) falls.push(Math.round(i * DT));
  }
  expect(falls).toEqual([14, 22, 31]);
});

test("how far a charge leaps, and that a tap is kept for the next press", () => {
  const trek = newTrek({ level: 1, ask });
  trek.charge = 0.04;
  step(trek, STILL, DT);
  expect(trek).toMatchObject({ charge: 0.04, leap: null });
  trek.charge = 0.3;
  step(trek, STILL, DT);
  expect(trek.leap?.x).toBeCloseTo(18.8);
  while (trek.leap) step(trek, STILL, DT);
  const [answer] = trek.news.filter(({ kind }) => kind === "answer");
  expect(answer).toMatchObject({ stone: { x: 19.5 } });
});

test("a leap into a gap is a fall but no answer, and what is still held then charges nothing", () => {
  const trek = newTrek({ level: 1, ask });
  const { question } = trek;
  trek.charge = 1;
  step(trek, STILL, DT);
  for (let i = 0; i < 240; i++) step(trek, { side: 0, isHeld: true }, DT);
  expect(trek).toMatchObject({ falls: 1, asked: 0, x: 0, charge: 0 });
  expect(trek.question).not.toBe(question);
  step(trek, STILL, DT);
  step(trek, { side: 0, isHeld: true }, DT);
  expect(trek.charge).toBeGreaterThan(0);
});
