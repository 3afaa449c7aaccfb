import { beforeEach, expect, test, vi } from "vitest";
import type { TownContext } from "../context.ts";
import { quietCalls } from "../quietCalls.ts";
import { installQuiz } from "./quiz.ts";
import { installStudyHall } from "./studyHall.ts";

const question = (n: number, more = {}) => ({
  prompt: `Question ${n}`,
  opts: ["1", "2"],
  ans: "2",
  n,
  ...more,
});
let town: TownContext;
let stock: ReturnType<typeof question>[];
const report = vi.fn();
const cards = vi.fn();
const done = vi.fn();

vi.mock("../../core/progress.ts", () => ({ postDone: (path: string) => done(path) }));

/** Questions of a skill that has two, and a hall without walls. */
beforeEach(() => {
  vi.clearAllMocks();
  stock = [question(1), question(2)];
  const building = { right: 0, kind: "hall", topic: {} };
  const calls = quietCalls({ paintScreen: cards });
  town = {
    calls,
    halls: [],
    homework: [{ id: "set-1", skillIds: ["adding"] }],
    subject: "maths",
    buildingKinds: {},
    roomFields: {},
    modes: {},
    settings: { name: "Maths Town" },
    steps: { inside: [] },
    disposed: false,
    hasPad: true,
    seconds: 0,
    ends: [],
    player: { x: 0, z: 0, body: null },
    pads: { isArmed: true },
    interior: {
      room: { id: "adding", label: "Adding" },
      building,
      quiz: null,
      mode: "lecture",
      asked: 0,
      right: 0,
      wrong: 0,
      sheets: 0,
    },
  } as unknown as TownContext;
  const feed = {
    ready: async () => stock.length > 0,
    nextReady: () => stock.shift() ?? null,
    dead: () => true,
    report,
    stop() {},
  };
  const newFeed = () => feed as never;
  Object.assign(calls, installQuiz(town), installStudyHall(town), { newFeed, roomFeed: newFeed });
});

const settle = () => new Promise((next) => setTimeout(next));
const act = async () => {
  town.modes[town.interior.mode]!.act!();
  await settle();
};

test("each question counts once, and where no more come the screen says so", async () => {
  stock.push(question(1, { _again: true }));
  await town.calls.startQuiz();
  town.calls.answerOption(1);
  town.calls.answerOption(0);
  expect(report).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ n: 1 }), true);
  // Two quick presses ask one question.
  town.modes.quiz!.act!();
  await act();
  expect(town.interior).toMatchObject({ asked: 2, right: 1, quiz: { q: { n: 2 } } });
  town.calls.answerOption(1);
  // What comes again is for practice.
  await act();
  town.calls.answerOption(1);
  expect(town.interior).toMatchObject({ asked: 2, right: 2, building: { right: 2 } });
  await act();
  expect(town.interior).toMatchObject({ asked: 2, right: 2, quiz: null });
  expect(cards).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: "No questions here yet" }),
  );
});

test("a question that comes after the child has left is dropped", async () => {
  const asked = town.calls.startQuiz();
  town.interior.quiz = null;
  await asked;
  expect(town.interior).toMatchObject({ asked: 0, quiz: null });
});

test("a sheet counts what the back-end counts, and ends with the last new question", async () => {
  stock.push(question(1, { _again: true }));
  done.mockResolvedValue({});
  const sheet = { title: "Adding", skillIds: ["adding"], from: "", total: 5, hwId: "set-1" };
  town.roomFields.sheet!({ id: "adding", label: "Adding", sheet });
  await settle();
  for (const option of [1, 0]) {
    town.calls.answerOption(option);
    await act();
  }
  expect(report.mock.calls.map(([{ n }, ok]) => [n, ok])).toEqual([
    [1, true],
    [2, false],
  ]);
  expect(done).toHaveBeenCalledExactlyOnceWith("/kid/homework/set-1/done");
  expect(cards.mock.lastCall![0]).toMatchObject({
    title: "1 out of 2",
    text: expect.stringContaining("The sheet is handed in."),
  });
  expect(town).toMatchObject({ homework: [], interior: { mode: "sheetdone", sheets: 1 } });
});
