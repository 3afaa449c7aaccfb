import { Object3D } from "three";
import { expect, test } from "vitest";
import { type Random, randInt, seededRandom } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import { type Fighter, makeHitFx } from "../../kit/hitFx.ts";
import { aim, newQuest, type Quest, step, strike } from "./rules.ts";

const DT = 1 / 60;
const ask = (): GameQuestion => ({ prompt: "6 × 7 = ?", opts: [42, 36, 48, 40, 49], ans: 42 });

/** Somebody without a model. */
function puppet(): Fighter {
  const root = new Object3D();
  return { root, position: root.position, play() {}, locomote() {} };
}

const start = (level: number, random: Random = seededRandom(7)): Quest =>
  newQuest({ level, ask, random, hero: puppet(), cast: puppet, fx: makeHitFx() });

/** Reads each wave, then taps towards a beast three times a second, and strikes. */
function child(random: Random, thinks: () => number, choose: (quest: Quest) => number) {
  let question: GameQuestion | null = null;
  let [due, wanted] = [0, 0];
  return (quest: Quest, seconds: number) => {
    if (quest.question !== question) {
      question = quest.question;
      due = seconds + thinks();
      wanted = choose(quest);
    }
    if (seconds < due || quest.melee || quest.isAdvancing) return;
    due = seconds + 0.25 + 0.2 * random();
    if (wanted !== quest.target) aim(quest, quest.target + Math.sign(wanted - quest.target));
    else {
      strike(quest);
      wanted = choose(quest);
    }
  };
}

function play(quest: Quest, act: (quest: Quest, seconds: number) => void = () => {}) {
  for (let i = 0; i < 400 / DT && !quest.end; i++) {
    act(quest, i * DT);
    step(quest, DT);
  }
  return quest.end;
}

function wins(level: number, knows: boolean) {
  return Array.from({ length: 50 }, (_, seed) => {
    const random = seededRandom(seed + 1000 * level);
    const thinks = () => (knows ? (level > 3 ? 4 : 4.6) + 0.4 * random() : 0.2);
    const act = child(random, thinks, ({ wave }) =>
      knows ? wave.findIndex(({ ok }) => ok) : randInt(0, wave.length - 1, random),
    );
    return play(start(level, random), act);
  }).filter((end) => end === "won").length;
}

test.each([1, 4, 8])("level %i: who thinks arrives, who guesses or sleeps does not", (level) => {
  expect(wins(level, true)).toBeGreaterThanOrEqual(44);
  expect(wins(level, false)).toBeLessThanOrEqual(level === 1 ? 8 : 5);
  const asleep = start(level);
  expect(play(asleep)).toBe("lost");
  expect(asleep).toMatchObject({ mauled: 4, asked: 0 });
});

function strikeAt(quest: Quest, ok: boolean) {
  aim(
    quest,
    quest.wave.findIndex((beast) => beast.ok === ok),
  );
  strike(quest);
  while (quest.melee) step(quest, DT);
}

test.each([1, 8])("level %i: the first attack comes about 13 s after the deal", (level) => {
  const quest = start(level);
  let seconds = 0;
  for (; quest.mauled === 0; seconds += DT) step(quest, DT);
  expect(seconds).toBeCloseTo(13, 0);
});

test("a wrong strike costs a point, is no mauling, and leaves question and beasts", () => {
  const quest = start(1);
  const { question } = quest;
  strikeAt(quest, false);
  expect(quest).toMatchObject({ hp: 3, mauled: 0, asked: 1, right: 0, question });
  expect(quest.wave).toHaveLength(3);
  for (let i = 0; i < 2.2 / DT; i++) step(quest, DT);
  expect(quest.mauled).toBe(0);
});

test("the quest is won at the temple, not at the last strike", () => {
  const quest = start(1);
  Object.assign(quest, { stage: 5, x: 5 * 42 });
  strikeAt(quest, true);
  strike(quest);
  expect(quest).toMatchObject({ end: null, isAdvancing: true, asked: 1 });
  play(quest);
  expect(quest).toMatchObject({ end: "won", x: 252 });
});
