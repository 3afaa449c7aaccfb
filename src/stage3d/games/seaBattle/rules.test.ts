import { expect, test } from "vitest";
import { type Random, randInt, seededRandom } from "../../../core/random.ts";
import type { GameQuestion } from "../../contract.ts";
import {
  afloat,
  type Battle,
  type Hand,
  newBattle,
  seaStep,
  shipInAim,
  shotReach,
  turnTo,
} from "./rules.ts";

const DT = 1 / 30;
const STILL: Hand = { x: 0, y: 0, fire: false, pick: null };
const ask = (): GameQuestion => ({ prompt: "7 × 8 = ?", opts: [54, 56, 63, 48], ans: 56 });

/** Reads, picks a gun, then swings and loads by whole presses until a ship is in the aim. */
function child(random: Random, thinks: () => number, choose: (battle: Battle) => number) {
  let question: GameQuestion | null = null;
  let [ready, due] = [0, 0];
  let hand = STILL;
  return (battle: Battle, seconds: number): Hand => {
    if (battle.question !== question) {
      question = battle.question;
      ready = seconds + thinks();
    }
    if (seconds < due) return { ...hand, fire: false, pick: null };
    due = seconds + 0.2 + 0.15 * random();
    const [ship] = afloat(battle).sort(
      (a, b) => Math.abs(turnTo(battle.aim, a.bearing)) - Math.abs(turnTo(battle.aim, b.bearing)),
    );
    const aside = ship ? turnTo(battle.aim, ship.bearing) : 0;
    const short = ship ? ship.range - shotReach(battle.powder) : 0;
    hand = {
      x: Math.abs(aside) > 0.25 ? -Math.sign(aside) : 0,
      y: Math.abs(short) > 18 ? Math.sign(short) : 0,
      fire: seconds > ready && !!shipInAim(battle),
      pick: seconds > ready ? choose(battle) : null,
    };
    return hand;
  };
}

function play(battle: Battle, hand: (battle: Battle, seconds: number) => Hand, most = 900) {
  for (let i = 0; i < most / DT && !battle.end; i++) seaStep(battle, hand(battle, i * DT), DT);
  return battle.end;
}

function wins(level: number, knows: boolean) {
  return Array.from({ length: 100 }, (_, seed) => {
    const random = seededRandom(seed + 1000 * level);
    const thinks = () => (knows ? (level > 3 ? 4 : 4.6) + 0.4 * random() : 0.2);
    const hand = child(random, thinks, ({ guns }) =>
      knows ? guns.findIndex(({ ok }) => ok) : randInt(0, 3, random),
    );
    return play(newBattle({ level, ask, random }), hand);
  }).filter((end) => end === "won").length;
}

test.each([1, 4, 8])(
  "level %i: who thinks sinks them all, who guesses or sleeps loses",
  (level) => {
    expect(wins(level, true)).toBeGreaterThanOrEqual(88);
    expect(wins(level, false)).toBeLessThanOrEqual(level === 1 ? 16 : 10);
    expect(play(newBattle({ level, ask, random: seededRandom(level) }), () => STILL)).toBe("lost");
  },
);

test("how far the powder reaches", () => {
  expect([0.05, 0.55, 1].map((powder) => Math.round(shotReach(powder)))).toEqual([38, 102, 186]);
});

function aimed(ok: boolean): Battle {
  const battle = newBattle({ level: 1, ask, random: seededRandom(4) });
  const [ship] = battle.ships;
  Object.assign(ship!, { bearing: 0, range: 120, orbit: 0 });
  battle.selected = battle.guns.findIndex((gun) => gun.ok === ok);
  return battle;
}
const HELD: Hand = { ...STILL, fire: true };

test("a question is decided by its first shot, also while fire is held", () => {
  const battle = aimed(true);
  for (let i = 0; i < 26; i++) seaStep(battle, HELD, DT);
  expect(battle).toMatchObject({ right: 1, wrong: 0, wasted: 0 });
  expect(battle.news.filter(({ kind }) => kind === "answer")).toHaveLength(1);
  for (let i = 0; i < 4; i++) seaStep(battle, STILL, DT);
  expect(battle.ships[0]).toMatchObject({ hp: 1 });
});

test("a wrong gun costs the child a point and the ship none; a shot at nothing is no answer", () => {
  const battle = aimed(false);
  seaStep(battle, HELD, DT);
  expect(battle).toMatchObject({ wrong: 1, hp: 3 });
  const { question } = battle;
  for (let i = 0; i < 30; i++) seaStep(battle, { ...STILL, x: -1 }, DT);
  expect(battle.ships[0]!.hp).toBe(2);
  expect(battle.question).not.toBe(question);
  battle.news = [];
  battle.powder = 0.05;
  seaStep(battle, HELD, DT);
  expect(battle).toMatchObject({ wasted: 1, wrong: 1, news: [{ kind: "shot" }] });
});

test("the right key swings right, and the fifth digit picks the last gun", () => {
  const battle = aimed(true);
  seaStep(battle, { ...STILL, x: 1, pick: 4 }, DT);
  // The camera looks along +z, where −x is on the right.
  expect(Math.sin(battle.aim)).toBeLessThan(0);
  expect(battle.selected).toBe(3);
});

test("an empty gun neither fires nor loses the question", () => {
  const short = (): GameQuestion => ({ prompt: "Is 7 odd?", opts: ["yes", "no"], ans: "yes" });
  const battle = newBattle({ level: 1, ask: short });
  battle.selected = 3;
  seaStep(battle, HELD, DT);
  expect(battle).toMatchObject({ loading: 0, wasted: 0, guns: [{}, {}, { value: "-" }, {}] });
});
