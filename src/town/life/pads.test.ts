import { beforeEach, expect, test, vi } from "vitest";
import type { TownContext } from "../context.ts";
import type { TownRoom } from "../records.ts";
import { timePads } from "./pads.ts";

const room = (id: string): TownRoom => ({ id, label: id });
const [adding, halves] = [room("adding"), room("halves")];
let town: TownContext;

/** The hall's floor without the hall: two answers at 0 and 4, two rooms, the way out, a game. */
beforeEach(() => {
  const calls = {
    answerOption: vi.fn(),
    openRoom: vi.fn(),
    leaveBuilding: vi.fn(() => {
      town.isInside = false;
    }),
  };
  town = {
    calls,
    hooks: {},
    options: { launchGame: vi.fn() },
    subject: "maths",
    isInside: true,
    player: { x: 0, z: 2 },
    interior: { mode: "lobby", quiz: null, room: adding, rooms: [adding, halves], world: null },
    pads: {
      answers: [0, 4, 8, 12].map((x) => ({ x, z: 0 })),
      rooms: [adding, halves].map((own, i) => ({ x: 4 * i, z: 10, room: own })),
      exit: { x: 0, z: 20 },
      play: { x: 9, z: 20 },
    },
    steps: { inside: [] },
  } as unknown as TownContext;
  timePads(town);
});

function stand(x: number, z: number, seconds: number) {
  Object.assign(town.player, { x, z });
  for (let i = 0; i < seconds * 60; i++) for (const step of town.steps.inside) step(1 / 60);
}

const ask = () => {
  town.interior.mode = "quiz";
  town.interior.quiz = { q: { prompt: "", opts: ["1", "2", "3"], ans: "1" }, picked: null };
};

test("a question is answered by standing on a letter, never by still standing there", () => {
  stand(4, 0, 1);
  ask();
  stand(4, 0, 2);
  expect(town.calls.answerOption).not.toHaveBeenCalled();
  stand(2, 3, 0.1);
  stand(12, 0, 1);
  stand(4, 0, 0.4);
  stand(0, 0, 0.4);
  expect(town.calls.answerOption).not.toHaveBeenCalled();
  stand(4, 0, 0.7);
  expect(town.calls.answerOption).toHaveBeenCalledExactlyOnceWith(1);
});

test("a room opens once, and the one that is open never does", () => {
  stand(0, 10, 2);
  expect(town.calls.openRoom).not.toHaveBeenCalled();
  stand(4, 10, 2);
  expect(town.calls.openRoom).toHaveBeenCalledExactlyOnceWith(halves);
});

test("the amber pad goes on counting after a step aside, and takes the skill along", () => {
  stand(9, 20, 0.5);
  stand(9, 23, 1);
  expect(town.options.launchGame).not.toHaveBeenCalled();
  stand(9, 20, 0.3);
  expect(town.calls.leaveBuilding).toHaveBeenCalledOnce();
  expect(town.options.launchGame).toHaveBeenCalledExactlyOnceWith(
    "grand-prix",
    expect.objectContaining({ id: "adding", subject: "maths", alternates: [halves] }),
  );
});
