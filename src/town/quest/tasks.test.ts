import { expect, test } from "vitest";
import { inWordsOf } from "../../core/wording.ts";
import { EXHIBITS } from "../exhibits/choose.ts";
import type { HallTopic, TownBuilding } from "../records.ts";
import { QUESTS } from "./quests.ts";
import { hallsOf, makeTasks, moveToQuestions, placeOf, tickTasks } from "./tasks.ts";

const house = (name: string, label: string, skills = [{ id: name, label: name }]) =>
  ({
    topic: { id: name, display: name, skills } as Partial<HallTopic>,
    kind: "hall",
    exhibit: { label, caption: "" },
    opened: false,
    door: { x: name.length, z: 0, turn: 0 },
  }) as TownBuilding;

const shop = house("__shop", "the shop", []);
const closed = house("Closed", "A clock", []);
const halls = [house("Forces", "The heart"), house("Light", "Both sides are equal")];
const town = [shop, closed, ...halls];

test("each kind of task is done where it says, once, and only by enough", () => {
  const quest = {
    tasks: [
      { kind: "visit", text: "Find the {exhibit} at {building}" },
      { kind: "answer", n: 2, text: "Get {n} right in {building}" },
      { kind: "tour", n: 2, text: "Go into {n} buildings" },
    ] as const,
  };
  const tasks = makeTasks({ tasks: [...quest.tasks] }, hallsOf(town, 5));
  const [visit, answer, tour] = tasks;
  expect(halls).toEqual(expect.arrayContaining(tasks.map(({ building }) => building)));
  expect([visit!.text, answer!.text]).toEqual(
    visit!.building === halls[0]
      ? ["Find the heart at Forces", "Get 2 right in Light"]
      : ["Find “Both sides are equal” at Light", "Get 2 right in Forces"],
  );

  expect(tickTasks(tasks, "visit", answer!.building, 1)).toEqual([]);
  expect(tickTasks(tasks, "learn", visit!.building, 1)).toEqual([]);
  expect(tickTasks(tasks, "visit", visit!.building, 1)).toEqual([visit]);
  expect(tickTasks(tasks, "visit", visit!.building, 1)).toEqual([]);
  expect(tickTasks(tasks, "answer", visit!.building, 2)).toEqual([]);
  expect(tickTasks(tasks, "answer", answer!.building, 1)).toEqual([]);
  expect(tickTasks(tasks, "answer", answer!.building, 2)).toEqual([answer]);
  // Any house will do, and the light moves on to one that is new.
  tour!.building.opened = true;
  expect(placeOf(tour!, town, { x: 0, z: 0 }).opened).toBe(false);
  expect(tickTasks(tasks, "tour", shop, 2)).toEqual([tour]);
});

test("a town where nothing is taught asks for nothing", () => {
  expect(makeTasks(QUESTS.maths![0]!, hallsOf([shop, closed], 5))).toEqual([]);
});

test("who is to answer is sent where something is asked", async () => {
  const quest = QUESTS.maths![0]!;
  const [silent, asking, spare] = ["Nets", "Sums", "Angles"].map((name) => house(name, "A clock"));
  const tasks = makeTasks(quest, [silent!, silent!, asking!]);
  await moveToQuestions(quest, tasks, [silent!, asking!, spare!], async (hall) => hall !== silent);
  const { building, text } = tasks.find(({ kind }) => kind === "answer")!;
  expect(building).toBe(spare);
  expect(text).toMatch("Get 2 right in Angles");
});

test("every task can be read in every hall, and every line heard in its time", () => {
  const quests = Object.values(QUESTS).flat();
  for (const { label } of Object.values(EXHIBITS))
    for (const quest of quests)
      for (const { text } of makeTasks(quest, [house("Forces", label)]))
        expect(text).not.toMatch(/[{}]|the (the|a|an|“)\b/i);
  for (const { open, end } of quests) {
    for (const line of open) expect(line.split(" ").length, line).toBeLessThanOrEqual(20);
    expect(end.split(" ").length, end).toBeLessThanOrEqual(24);
  }
});

test.each(["us", "in"] as const)("%s: other words, the same quests", (region) => {
  for (const quest of Object.values(QUESTS).flat()) {
    const told = inWordsOf(region, quest);
    expect([told.tutor, told.tasks.map(({ kind, n }) => [kind, n])]).toEqual([
      quest.tutor,
      quest.tasks.map(({ kind, n }) => [kind, n]),
    ]);
    for (const { text } of told.tasks) expect(text).toMatch(/\{(building|n)\}.*: /);
  }
});
