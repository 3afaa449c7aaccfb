import { expect, test } from "vitest";
import { skillsOf } from "../../../../backend/questions/bank.ts";
import { gameQuestion } from "../../../../backend/questions/gameQuestion.ts";
import { pick, type Random, seededRandom } from "../../../core/random.ts";
import { GameTime, thinkingSeconds } from "../../../core/thinkingTime.ts";
import type { GameQuestion } from "../../contract.ts";
import { type FuelDrum, type Hand, newRun, type Row, type Run, step } from "./rules.ts";

const DT = 1 / 120;
const ask = (): GameQuestion => {
  return { prompt: "7 × 8 = ?", opts: [54, 56, 63, 48, 49], ans: 56 };
};
const LEVELS = [1, 4, 8];

/** Steers towards a drum by whole presses, a quarter of a second late. */
function driver(
  random: Random,
  thinks: (question?: GameQuestion) => number,
  choose: (row: Row) => FuelDrum,
) {
  let row: Row | null = null;
  let [ready, turn, due] = [0, 0, 0];
  let aim: FuelDrum | undefined;
  return (run: Run, seconds: number): Hand => {
    if (run.next !== row)
      [row, ready, aim] = [run.next, seconds + thinks(run.next?.question), undefined];
    if (row && !aim && seconds > ready) aim = choose(row);
    if (seconds > due) {
      due = seconds + 0.15 + 0.2 * random();
      const off = aim ? aim.z - run.z : 0;
      turn = Math.abs(off) < 1.7 ? 0 : Math.sign(off);
    }
    // Whoever presses lets go when the drum is straight ahead.
    if (aim && turn && (aim.z - run.z) * turn < 0.6) turn = 0;
    return { x: turn, up: true, down: false };
  };
}

function play(run: Run, drive: (run: Run, seconds: number) => Hand): Run {
  for (let i = 0; i < 300 / DT && !run.end; i++) step(run, drive(run, i * DT), DT);
  return run;
}

/** How many of a hundred runs end at the depot. */
function wins(level: number, isQuick: boolean, choose: (row: Row, random: Random) => FuelDrum) {
  const runs = Array.from({ length: 100 }, (_, seed) => {
    const random = seededRandom(seed + 1000 * level);
    const thinks = () => (isQuick ? 0.3 : 4 + random());
    const drive = driver(random, thinks, (row) => choose(row, random));
    return play(newRun({ level, ask, random }), drive);
  });
  return runs.filter(({ end }) => end === "arrived").length;
}

test.each(LEVELS)("level %i: who thinks arrives, who guesses does not", (level) => {
  const thinking = wins(level, false, ({ drums }) => drums.find(({ ok }) => ok)!);
  const guessing = wins(level, true, ({ drums }, random) => pick(drums, random));
  expect(thinking).toBeGreaterThanOrEqual(88);
  expect(guessing).toBeLessThanOrEqual(level === 1 ? 16 : 10);
});

/** What passes in the game while somebody reads for so many seconds. */
function passed(question: GameQuestion, seconds: number): number {
  const time = new GameTime();
  time.asked(question);
  let sum = 0;
  for (let t = 0; t < seconds; t += 1 / 30) sum += time.pass(1 / 30);
  return sum;
}

// The tightest of all games against the clock: who has time here has it everywhere.
test.each([
  [1, 1],
  [3, 2],
  [5, 4],
  [8, 6],
  [10, 7],
])("year %i has time for what it is really asked", (year, level) => {
  const random = seededRandom(year);
  const call = { region: "uk", random } as const;
  const skills = skillsOf("uk").filter((skill) => skill.year === year);
  const ends = skills.flatMap((skill) => {
    const stock = Array.from({ length: 8 }, () => {
      const made = gameQuestion(call, skill, 1, "numeric", year);
      if (!made) return [];
      const { prompt, options: opts, correct } = made;
      const thinking = thinkingSeconds({ prompt, opts }, year);
      return [{ prompt, opts, ans: opts[correct]!, thinking }];
    }).flat();
    if (stock.length < 8) return [];
    let asked = 0;
    const ask = () => ({ ...stock[asked++ % 8]! });
    // What the measure says is enough for nearly everybody: most are quicker.
    const thinks = (question?: GameQuestion) =>
      question ? passed(question, question.thinking! * (0.5 + 0.5 * random())) : 0;
    const drive = driver(random, thinks, ({ drums }) => drums.find(({ ok }) => ok)!);
    return play(newRun({ level, ask, random }), drive).end;
  });
  expect(ends.length, "skills to ask about").toBeGreaterThan(10);
  expect(ends.filter((end) => end === "arrived").length / ends.length).toBeGreaterThan(0.85);
});

test.each(LEVELS)("level %i: who sleeps runs out of fuel", (level) => {
  const run = play(newRun({ level, ask }), () => ({ x: 0, up: false, down: false }));
  expect(run).toMatchObject({ end: "out-of-fuel", speed: 9, fuel: 0 });
});

test("what a level brings", () => {
  const facts = LEVELS.map((level) => newRun({ level, ask }));
  expect(facts.map(({ rivals }) => rivals.length)).toEqual([1, 3, 4]);
  expect(facts.map(({ goal }) => goal)).toEqual([1320, 2580, 4260]);
  expect(facts.map(({ accuracy }) => accuracy.toFixed(2))).toEqual(["0.44", "0.71", "0.92"]);
});

test("a row holds the answer and three others, and the next comes when it is passed", () => {
  const run = newRun({ level: 4, ask });
  const first = run.next!;
  expect(first.drums.map(({ value }) => value).toSorted()).toEqual(["48", "54", "56", "63"]);
  run.x = 322;
  step(run, { x: 0, up: true, down: false }, DT);
  expect(run.next).toBe(first);
  run.x = 323;
  step(run, { x: 0, up: true, down: false }, DT);
  expect(run.next?.x).toBe(640);
});

function beforeRow(more: Partial<Run>, ok: boolean): Run {
  const run = newRun({ level: 1, ask });
  const drum = run.next!.drums.find((each) => each.ok === ok)!;
  return Object.assign(run, { x: 319, z: drum.z, speed: 45, ...more });
}
const hold = { x: 0, up: true, down: false };

test("a full tank holds no more, and a spilled one ends the run in the next step", () => {
  const full = beforeRow({ fuel: 90 }, true);
  step(full, hold, DT);
  expect(full).toMatchObject({ fuel: 100, right: 1 });
  const spilled = beforeRow({ fuel: 5 }, false);
  step(spilled, hold, DT);
  expect(spilled).toMatchObject({ fuel: 0, wrong: 1, end: null });
  step(spilled, hold, DT);
  expect(spilled.end).toBe("out-of-fuel");
});

test("a rival who is there in the same step has the drum, and after the end none counts", () => {
  const run = beforeRow({}, true);
  Object.assign(run.rivals[0]!, { x: 319, z: run.z, targetZ: run.z });
  step(run, hold, DT);
  expect(run).toMatchObject({ right: 0, taken: 0, stolen: 1 });
  const late = beforeRow({ end: "arrived" }, true);
  step(late, hold, DT);
  expect(late.taken).toBe(0);
});

test("no rival is in front when a row comes, and each is seen", () => {
  const run = newRun({ level: 8, ask, goal: 3000, random: seededRandom(5) });
  const ahead = new Set<string>();
  play(run, () => {
    run.fuel = 100;
    for (const { name, x } of run.rivals) {
      if (x > run.x + 3) ahead.add(name);
      if (run.next && run.next.x - run.x < 40) expect(x).toBeLessThan(run.x - 5);
    }
    return hold;
  });
  expect(ahead.size).toBe(4);
});

test("a wreck is hit once", () => {
  const run = newRun({ level: 1, ask, wrecks: 1 });
  const { x, z } = run.wrecks[0]!;
  Object.assign(run, { x: x - 3, z, speed: 40, rows: [], next: null, goal: 9000 });
  for (let i = 0; i < 30; i++) step(run, hold, DT);
  expect(run.clipped).toBe(1);
});
